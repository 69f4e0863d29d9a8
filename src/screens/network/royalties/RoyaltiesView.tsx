/*
 * Builds the main page on referral royalties from two independent sources: useRoyalty for the
 * earnings and the eligibility, and useInMyNetworkList for the people. Each part has its own
 * fallback, so a missing list does not hide the eligibility. ThisMonth loads its transactions by
 * itself once it is mounted, and hands each one to Earning. The card on eligibility and the people
 * lead on to their own pages.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { royaltiesImages } from '@/components/images/royalties';
import { Label } from '@/components/labels/Label';
import { AvatarListItem } from '@/components/lists/AvatarListItem';
import { ListItemSideElement } from '@/components/lists/ListItemSideElement';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { RowNotKnown } from '@/components/notKnown/NotKnown';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { isRoyaltyLocked } from '@/components/wallet/transactionTexts';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { mapRoyalty } from '@/hooks/network/royalty';
import { useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { useRoyalty } from '@/hooks/network/useRoyalty';
import { profileOf } from '@/hooks/social/profileOf';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { useNetworkTransactions } from '@/hooks/wallet/transactionHooks';
import { transactionState } from '@/hooks/wallet/transactionStates';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { formatRoyaltyAmount } from '@/utils/money';
import { joinNames } from '@/utils/names';
import { upperCase } from '@/utils/text';
import { newYorkMonthStart } from '@/utils/wallClock';
import { ArticleHeaderCard } from './ArticleHeaderCard';
import { EditorialCard } from './EditorialCard';
import { NetworkUsersCard } from './NetworkUsersCard';
import { RoyaltiesEligibilityCard } from './RoyaltiesEligibilityCard';
import { RoyaltiesInfoBox } from './RoyaltiesInfoBox';
import { LearnButton, RoyaltyPage } from './RoyaltyPage';

/**
 * Used twice, for how many to ask for and for how many to show.
 */
const LATEST = 5;
const learnUrl = settings.royaltyArticlesUrl;

/** What the network's purchases earn the member, this month and lately. */
export function RoyaltiesView() {
  const { navigate } = useNavigation();
  // A new month changes the second argument, and with it which earnings are asked for; useByClock
  // brings that about while the page stays open.
  const { data, loading, failed, royaltyData, refetchRoyalty } = useRoyalty(1, useByClock(newYorkMonthStart));
  const { list, networkData, total, loading: isNetworkLoading, isBeingMade } = useInMyNetworkList();
  const royalty = mapRoyalty(royaltyData);
  // Either number is enough. With none unlocked and two more to come, ThisMonth shows although the
  // box in the head, which asks for unlocked ones, does not.
  const hasActivity = (royalty.unlocked_so_far ?? 0) > 0 || (royalty.more_royalties ?? 0) > 0;
  // Asks only for what is lacking, so a retry after one source has failed leaves the other alone.
  // An empty list is truthy and counts as loaded.
  function askAtOnce() {
    if (!data) void refetchRoyalty();
    if (!list.rows) list.onRefresh?.();
  }
  // A list that is still being made does not hold up the page, since RowNotKnown stands in for it
  // further down. Only a failed royalty request replaces the whole page; a list that fails to come
  // gets its own NotLoaded among the content.
  return (
    <RoyaltyPage
      loading={(loading && !data) || (isNetworkLoading && !isBeingMade)}
      hasFailed={failed}
      onRetry={askAtOnce}
      rightButton={<LearnButton url={learnUrl} />}
    >
      <ArticleHeaderCard
        theme="multi3"
        title="Referral Royalties"
        leftButton={<BackButton />}
        rightButton={<LearnButton url={learnUrl} presentation="light" />}
        hasBottomComponent={(royalty.unlocked_so_far ?? 0) > 0}
        bottomComponent={
          <RoyaltiesInfoBox
            unlockedSoFar={royalty.unlocked_so_far}
            unlockedRoyalties={formatRoyaltyAmount(royalty.monthly_royalty_amount ?? 0)}
          />
        }
      />
      {hasActivity ? <ThisMonth /> : null}
      <PageContainer style={styles.section}>
        <Text accessibilityRole="header" style={typo.h7}>
          My network
        </Text>
        {list.rows ? (
          <Touchable onPress={() => navigate('MyNetwork')}>
            <NetworkUsersCard title="People in my network" network={networkData} total={total} />
          </Touchable>
        ) : isBeingMade ? (
          <RowNotKnown />
        ) : (
          <NotLoaded onRetry={list.onRefresh} />
        )}
        {data ? (
          <RoyaltiesEligibilityCard
            userExemptionValidUntil={royalty.user_event_exemption_valid_until}
            userExemptionCreatedAt={royalty.user_event_exemption_created_at}
            levelName={royalty.user_membership_level_name}
            onPress={() => navigate('RoyaltiesEligibilityView')}
          />
        ) : (
          <NotLoaded onRetry={() => void refetchRoyalty()} />
        )}
      </PageContainer>
      <RuleDivider size="lg" />
      <PageContainer style={styles.section}>
        <ReferBannerCard />
        <EditorialCard
          title="Earn referral royalties"
          bodyText="Launch your network & earn referral royalties every time your friends spend with Zelto"
          buttonText="How it works"
          direction="heavy"
          image={royaltiesImages.FeatureImage}
          backgroundColor={colors.quarla.functional.black_500}
          onPress={() => navigate('RoyaltiesDescription')}
        />
      </PageContainer>
    </RoyaltyPage>
  );
}

/** The latest earnings, also from before this month. Those whose purchase has not settled are still held back. */
function ThisMonth() {
  // Mounted only when there is activity, so a member without any causes no request for
  // transactions from here.
  const { navigate } = useNavigation();
  const { networkTransactionList, fetchNetworkTransactions } = useNetworkTransactions(LATEST);
  // Runs once for each mount. The void matters: React takes what an effect returns for its
  // clean-up, and a promise is not one.
  useEffect(() => void fetchNetworkTransactions(), []);
  return (
    <>
      <PageContainer style={styles.section}>
        <Text accessibilityRole="header" style={typo.h7}>
          This month
        </Text>
        {/* More of the same list is held once its own page has shown it. */}
        {networkTransactionList.slice(0, LATEST).map((earning, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two earnings can be alike
          <Earning key={index} earning={earning} />
        ))}
        <RoundedButton
          presentation="subtle"
          size="button3"
          buttonText="See all"
          onPress={() => navigate('TransactionHistory', { initialTab: 'NETWORK' })}
        />
      </PageContainer>
      <RuleDivider size="lg" />
    </>
  );
}

/** What the member earned on somebody's purchase. Whoever hides is not told. */
function Earning({ earning }: { earning: TransactionHistoryItem }) {
  // Pressing a row leads to the buyer's profile, so it needs their user id.
  const { navigate } = useNavigation();
  const { dateTime, earnedAmount, isPrivate, status } = earning;
  // A locked royalty reads LOCKED whatever the state of its transaction. A status without a known
  // state gives an empty string, and then no label is drawn.
  const label = isRoyaltyLocked(earning) ? 'LOCKED' : upperCase(transactionState(status)?.label ?? '');
  // For a private purchase the bracket is false, and without an owner it is empty; both fall back
  // to an empty object. Name, picture and id are then undefined together, so the row reads "A
  // Zelto member", and with no id it cannot be pressed. Anything else taken from the owner should
  // come through here too, or it would give away who hides.
  const { userId, firstName, lastName, thumb } = (!isPrivate && earning.owner) || {};
  // Each part has its own fallback: no date leaves the subtitle out, and no amount is formatted as
  // zero.
  return (
    <Touchable onPress={userId ? () => navigate(...profileOf(userId)) : undefined}>
      <AvatarListItem
        socialAvatar={
          <SocialAvatar size={32} primaryUrl={thumb} primaryName={firstName} primaryUserId={userId} />
        }
        leftElement={
          <ListItemSideElement
            title={joinNames(firstName, lastName) || 'A Zelto member'}
            subtitle={dateTime ? formatDate(dateTime, 'MMM DD') : undefined}
          />
        }
        rightElement={
          <ListItemSideElement
            align="right"
            title={formatRoyaltyAmount(earnedAmount ?? 0)}
            subtitle={
              label ? (
                <Label
                  size="label5"
                  presentation="dynamic"
                  text={label}
                  backgroundColor={colors.quarla.gradient.purple_300}
                />
              ) : null
            }
          />
        }
      />
    </Touchable>
  );
}

/**
 * The one gap shared by the sections of this page.
 */
const styles = StyleSheet.create({ section: { gap: size.fixed.small } });
