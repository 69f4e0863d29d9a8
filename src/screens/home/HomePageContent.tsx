import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { HomeArticlesFlatList } from '@/components/articles/HomeArticlesFlatList';
import { RewardStatusCard } from '@/components/challenges/RewardStatusCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import {
  useAccountSetupData,
  useInitFiveDollarChallenge,
  useSetUpRoom,
  useShowFiveDollarChallengeComplete,
} from '@/hooks/challenges/accountSetup';
import { useHasDeviceWallet } from '@/hooks/digitalWallet/useHasDeviceWallet';
import { SECTIONS_WAIT_MS, useBriefWait } from '@/hooks/generic/useBriefWait';
import { useIsBusinessAccount } from '@/hooks/session/useIsBusinessAccount';
import type { HomePageData } from '@/store/records/home';
import { areCampaignsKnown } from '@/store/slices/campaigns';
import type { RootState } from '@/store/store';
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
  const { percentComplete, completeCount, totalCount } = useAccountSetupData();
  useShowFiveDollarChallengeComplete();

  const { userInfo, userPurchaseCount, rewardStatusUserChallenge } = homePageData;
  // The page's own figures are from when it was loaded: a boost may have run out since.
  const boosts = useBoosts();
  const boostCount = boosts?.usable.length ?? homePageData.boostCount;
  const isBusiness = useIsBusinessAccount();
  const isYoung = (userInfo?.ageOfAccount ?? YOUNG_DAYS) < YOUNG_DAYS;
  const areChallengesKnown = !isLoading && !challengesLoading;
  // What always stands here waits for what comes above it, or it would slide away under the finger.
  const isWaiting = useBriefWait(!isLoading && challengesLoading, SECTIONS_WAIT_MS);
  // Newcomers mostly have one.
  const { isSetUp, ...setUp } = useSetUpRoom(isYoung || undefined);
  const areShopsAwaited = isLoading || setUp.waits;

  return (
    <View>
      {onRetry ? (
        <NotLoaded onRetry={onRetry} />
      ) : (
        <>
          <PendingActions isLoading={isLoading} pendingActions={homePageData.pendingActions} />
          {!areChallengesKnown && setUp.isThere ? <AccountSetupNotKnown /> : null}
          {areChallengesKnown && !isSetUp ? (
            <AccountSetupCard
              theme="dual3"
              percentComplete={percentComplete}
              completeCount={completeCount}
              totalCount={totalCount}
              onPress={() => navigate('ChallengeDetailPage')}
            />
          ) : null}
          <GiftCardSection
            isLoading={areShopsAwaited}
            purchaseCount={userPurchaseCount}
            isReferred={homePageData.isPurchaserReferred}
            homePageMerchants={areShopsAwaited ? undefined : homePageData.merchants}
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
  const areAllKnown = useSelector(({ campaigns }: RootState) => areCampaignsKnown(campaigns));
  const isOpen = useHasDeviceWallet() === undefined || !areAllKnown;
  return useBriefWait(isLoaded && isOpen, SECTIONS_WAIT_MS) ? null : children;
}

const HomeHowItWorks = () => (
  <HomeSection isWide title="How it works">
    <HomeArticlesFlatList />
  </HomeSection>
);
