import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HomeArticlesFlatList } from '@/components/articles/HomeArticlesFlatList';
import { RewardStatusCard } from '@/components/challenges/RewardStatusCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PARTIES } from '@/constants/campaignNames';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import {
  useAccountSetupData,
  useInitFiveDollarChallenge,
  useShowFiveDollarChallengeComplete,
} from '@/hooks/challenges/accountSetup';
import { useHasDeviceWallet } from '@/hooks/digitalWallet/useHasDeviceWallet';
import { useBriefWait } from '@/hooks/generic/useBriefWait';
import { useIsBusinessAccount } from '@/hooks/session/useIsBusinessAccount';
import type { HomePageData } from '@/store/records/home';
import { AccountSetupCard, AccountSetupNotKnown } from './AccountSetupCard';
import { DigitalWalletCardWrapper } from './DigitalWalletCard';
import { HomeSection } from './HomeSection';
import { MoreSection } from './MoreSection';
import { GiftCardSection } from './merchants/GiftCardSection';
import { NextUpSection } from './NextUpSection';
import { PendingActions } from './PendingActions';
import { ReferSection } from './ReferSection';

const YOUNG_DAYS = 30;
const BEGINNER_PURCHASES = 2;

/** For what decides which sections there are. */
const LONGEST_WAIT_MS = 3000;

interface HomePageContentProps {
  homePageData: HomePageData;
  isLoading: boolean;
  /** Nothing has come, and this asks again. */
  onRetry?: () => void;
}

/** The sections in their order. Each gets what it shows: none loads for itself what the page has loaded. */
export function HomePageContent({ homePageData, isLoading, onRetry }: HomePageContentProps) {
  const { navigate } = useNavigation();
  const { challengesLoading } = useInitFiveDollarChallenge();
  const { fiveDollar, challengeIsCompleted, percentComplete, completeCount, totalCount } =
    useAccountSetupData();
  useShowFiveDollarChallengeComplete();

  const { userInfo, userPurchaseCount, rewardStatusUserChallenge } = homePageData;
  // The page's own figures are from when it was loaded: a boost may have run out since.
  const boosts = useBoosts();
  const boostCount = boosts?.usable.length ?? homePageData.boostCount;
  const isBusiness = useIsBusinessAccount();
  const isYoung = (userInfo?.ageOfAccount ?? YOUNG_DAYS) < YOUNG_DAYS;
  const areChallengesKnown = !isLoading && !challengesLoading;
  // What always stands here waits for what comes above it, or it would slide away under the finger.
  const isWaiting = useBriefWait(challengesLoading, LONGEST_WAIT_MS);
  // What ran out before it was complete pays nothing any more, and stands in the way of nothing.
  const isSetUp = challengeIsCompleted || percentComplete === 100 || fiveDollar.status === 'EXPIRED';

  return (
    <View>
      {onRetry ? (
        <NotLoaded onRetry={onRetry} />
      ) : (
        <>
          <PendingActions isLoading={isLoading} pendingActions={homePageData.pendingActions} />
          {/* Only newcomers have one. */}
          {isYoung && isWaiting ? <AccountSetupNotKnown /> : null}
          {areChallengesKnown && fiveDollar.status && !isSetUp ? (
            <AccountSetupCard
              theme="dual3"
              percentComplete={percentComplete}
              completeCount={completeCount}
              totalCount={totalCount}
              onPress={() => navigate('ChallengeDetailPage')}
            />
          ) : null}
          <GiftCardSection
            isLoading={isLoading}
            purchaseCount={userPurchaseCount}
            isReferred={homePageData.isPurchaserReferred}
            homePageMerchants={homePageData.merchants}
            boostCount={boostCount}
            boostExpiredCount={boosts?.expired.length ?? homePageData.boostExpiredCount}
            highestNonBoostedRate={homePageData.highestNonBoostedRate}
          />
        </>
      )}
      {(!isLoading && !isWaiting) || onRetry ? (
        <Settled isLoaded={!onRetry}>
          {rewardStatusUserChallenge ? (
            <>
              <RuleDivider size="lg" />
              <HomeSection title="Rewards">
                <RewardStatusCard
                  rewardStatusUserChallenge={rewardStatusUserChallenge}
                  isBusiness={isBusiness}
                />
              </HomeSection>
            </>
          ) : null}
          <DigitalWalletCardWrapper />
          {isYoung ? <ReferSection isAccountUnder30DaysOld /> : null}
          {areChallengesKnown ? (
            <NextUpSection partyData={homePageData.nextUpParty} isFiveDollarChallengeComplete={isSetUp} />
          ) : null}
          <RuleDivider size="lg" />
          <MoreSection boostCount={boostCount} />
          {isYoung ? null : <ReferSection isAccountUnder30DaysOld={false} />}
          {userPurchaseCount != null && userPurchaseCount < BEGINNER_PURCHASES ? (
            <>
              <RuleDivider size="lg" />
              <HomeHowItWorks />
            </>
          ) : null}
        </Settled>
      ) : null}
    </View>
  );
}

/** The phone's wallet and the member's campaigns open sections between the others, which would slide away under the finger. */
function Settled({ isLoaded, children }: { isLoaded: boolean; children: ReactNode }) {
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const isOpen = useHasDeviceWallet() === undefined || hasCampaignAccessActive(PARTIES) === null;
  return useBriefWait(isLoaded && isOpen, LONGEST_WAIT_MS) ? null : children;
}

const HomeHowItWorks = () => (
  <HomeSection isWide title="How it works">
    <HomeArticlesFlatList />
  </HomeSection>
);
