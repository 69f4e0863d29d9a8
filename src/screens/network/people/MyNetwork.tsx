/*
 * Builds the network page from several independent queries: the people, those at risk, the royalty
 * record and the pending vouchers. Their results go down to NetworkHeader as props, while the
 * smaller cards for newly qualified invites and lifetime royalties fetch their own figures. The
 * list of people is asked for once and used three times, for the avatar stack, the top performers
 * and the first rows of the list. While the network is still being made, placeholders stand in for
 * the parts that depend on it, instead of the loading state of the whole page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { openExternal } from '@/api/openExternal';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { BottomModal } from '@/components/modals/BottomModal';
import { NobodyYet } from '@/components/network/NobodyYet';
import { ListNotKnown, PictureNotKnown } from '@/components/notKnown/NotKnown';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { usePendingVouchers } from '@/hooks/boosts/usePendingVouchers';
import { useFirstWait } from '@/hooks/generic/useBriefWait';
import { mapRoyalty } from '@/hooks/network/royalty';
import { useGetAccountQualifiedReferralCountByMonth } from '@/hooks/network/useGetAccountQualifiedReferralCountByMonth';
import { isInvitedBy, useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { useNetworkUsersAtRisk } from '@/hooks/network/useNetworkUsersAtRisk';
import { useRoyalty } from '@/hooks/network/useRoyalty';
import { profileOf } from '@/hooks/social/profileOf';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { timeFromNow } from '@/utils/dates';
import { addAmounts, formatCurrency } from '@/utils/money';
import { newYorkMonthStart } from '@/utils/wallClock';
import { AvatarStack } from '../royalties/NetworkUsersCard';
import { LearnButton, RoyaltyPage } from '../royalties/RoyaltyPage';
import { ActiveShoppersCard } from './ActiveShoppersCard';
import { NetworkHeader } from './NetworkHeader';
import { GrayRectangleInfoCard, SmallRectangleCard } from './networkCards';
import { NetworkUserRow } from './UsersNetworkList';

/**
 * Taken from the head of networkData, so it means the leaders only as long as the list is asked
 * for in descending order of spending.
 */
const TOP_PERFORMERS = 3;

/** The whole list has a page of its own. */
const SHOWN_PEOPLE = 10;

/**
 * Handed to useFirstWait in milliseconds, so 2 seconds, together with the loading flags of the
 * queries that feed the header's cards.
 */
const CARDS_WAIT_MS = 2000;

/** The member's referral network at a glance. */
export function MyNetwork() {
  const { navigate } = useNavigation();
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  // One query serves the whole page. Another sort order here would change who appears under Top
  // Performers as well as the ten people listed below. The total can be undefined, and it is kept
  // apart from the length of networkData, which holds just the people loaded so far.
  const {
    total: networkSize,
    list,
    networkData,
    loading,
    isBeingMade,
  } = useInMyNetworkList(false, 'LIFETIME_SPENT_DESC');
  const { networkUsersAtRisk, isLoading: isRiskLoading } = useNetworkUsersAtRisk();
  // The month's start comes through useByClock rather than being worked out once. ownRoyalty tells
  // whether there is already something to show: a reload with data at hand does not count as
  // waiting in useFirstWait below.
  const {
    royaltyData,
    data: ownRoyalty,
    loading: isRoyaltyLoading,
  } = useRoyalty(1, useByClock(newYorkMonthStart));
  // Mapped on each render, even before an answer has come, so mapRoyalty must accept missing data.
  // The fields read from it here may be null.
  const royalty = mapRoyalty(royaltyData);
  // Both statuses are requested, but only the PENDING vouchers are passed on to the header, by the
  // filter further down.
  const { mappedArray, isLoading: areBonusesLoading } = usePendingVouchers(accountId, seatId, 'CASH', [
    'EXPIRED',
    'PENDING',
  ]);
  // Their cards stand above all else, and would push it away under the finger.
  const areCardsOpen = useFirstWait(
    isRiskLoading || areBonusesLoading || (isRoyaltyLoading && !ownRoyalty),
    CARDS_WAIT_MS,
  );
  // An unanswered query counts as nobody at risk, which leaves out both the header's card and the
  // Network Shuffle card at the foot of the page.
  const atRisk = networkUsersAtRisk?.getUsersNearCompression ?? [];
  const dateShuffle = royalty.next_compression_date;
  // Without a date this stays undefined, and the card at the foot gets no subtitle.
  const nextShuffle = useByClock(() =>
    dateShuffle ? `Next shuffle ${timeFromNow(dateShuffle)}` : undefined,
  );
  // profileOf returns the arguments for navigate as a tuple, the route and what goes with it,
  // hence the spread.
  const openProfile = (userId: string) => navigate(...profileOf(userId));
  const openPeople = () => navigate('NetworkListView');

  // In the people section the order of the checks matters. A network being made comes first and
  // shows placeholder rows: 25 people give 10 rows, 4 give 4, an unknown size gives 1. A failed
  // load comes next with a retry, so that it is not taken for an empty network. NobodyYet needs
  // both an empty list and a total of zero or unknown; an empty list with a total of 5 shows none
  // of the three. The rows are drawn apart from this choice, so people already loaded stay visible
  // beside a failure.
  return (
    <RoyaltyPage
      loading={(loading && !isBeingMade) || areCardsOpen}
      isRefreshing={list.isRefreshing}
      onRefresh={list.onRefresh}
      rightButton={<LearnButton url={settings.generalArticlesUrl} />}
    >
      <NetworkHeader
        theme="dual3"
        totalNetworkSize={networkSize}
        maxersAtRisk={atRisk}
        eligibilityStatus={royalty.user_event_exemption_valid_until}
        userNextNetworkCompressionDate={dateShuffle}
        myPendingInvites={mappedArray.filter(({ voucherStatus }) => voucherStatus === 'PENDING')}
        stackAvatar={
          networkData.length > 0 ? (
            <AvatarStack avatarStack={networkData} size={40} hasBorder={false} onPress={openPeople} />
          ) : null
        }
      />
      <PageContainer style={styles.section}>
        <NewlyQualified accountId={royalty.user_account_id} />
        <ReferBannerCard />
      </PageContainer>
      {networkData.length > 0 || isBeingMade ? (
        <>
          <RuleDivider size="lg" />
          <PageContainer style={styles.section}>
            <Heading text="Top Performers" />
            {isBeingMade ? (
              <PictureNotKnown height={118} radius={10} />
            ) : (
              <ActiveShoppersCard
                title="Active Shoppers"
                subtitle="Most purchases made"
                stats={networkData.slice(0, TOP_PERFORMERS)}
              />
            )}
          </PageContainer>
        </>
      ) : null}
      <RuleDivider size="lg" />
      <PageContainer style={styles.section}>
        <Heading text="Earnings from my network" />
        <LifetimeRoyalties />
      </PageContainer>
      <RuleDivider size="lg" />
      <PageContainer style={styles.section}>
        <View style={styles.ends}>
          <Heading text="People in my network" />
          {networkData.length > 0 ? (
            <RoundedButton presentation="subtle" size="button3" buttonText="See all" onPress={openPeople} />
          ) : null}
        </View>
        {isBeingMade ? (
          <ListNotKnown rows={Math.min(networkSize ?? 1, SHOWN_PEOPLE)} />
        ) : list.failed ? (
          <NotLoaded onRetry={list.onRefresh} />
        ) : networkData.length === 0 && !networkSize ? (
          <NobodyYet />
        ) : null}
        <View>
          {networkData.slice(0, SHOWN_PEOPLE).map((user) => (
            <NetworkUserRow
              key={user.userId}
              user={user}
              subtitle={isInvitedBy(accountId, user) ? 'Direct Invite' : undefined}
              onPress={openProfile}
            />
          ))}
        </View>
        {atRisk.length > 0 ? (
          <Touchable onPress={() => navigate('NetworkShuffle', { dateShuffle, maxersAtRisk: atRisk })}>
            <GrayRectangleInfoCard
              title="Network Shuffle"
              text={`${atRisk.length} ${atRisk.length === 1 ? 'person' : 'people'} at risk`}
              subtitle={nextShuffle}
            />
          </Touchable>
        ) : null}
      </PageContainer>
    </RoyaltyPage>
  );
}

/**
 * Shared by the sections of the page and marked as a header, so that screen readers can jump from
 * one section to the next.
 */
const Heading = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={typo.h7}>
    {text}
  </Text>
);

/** How many of the member's own invitations began to count this month, and what that means. */
function NewlyQualified({ accountId }: { accountId: string | null }) {
  // Passed to ModalContext as its setter too, so the background press and both buttons of the
  // sheet close it through this one state.
  const [isOpen, setIsOpen] = useState(false);
  // The account comes from the royalty record and is null until that is known, so the hook is
  // called with null at first.
  const { monthQualifed, error } = useGetAccountQualifiedReferralCountByMonth(accountId);
  // Number() turns a count that arrives as text into a number, and a missing one becomes 0. A
  // count of 3 is shown as "+3" and 0 as plain "0". The dash appears only when the query failed
  // and left no data; if an earlier answer is still held, its count stays.
  const count = Number(monthQualifed?.getAccountQualifiedReferralCountByMonth ?? 0);
  return (
    <>
      <Touchable onPress={() => setIsOpen(true)}>
        <SmallRectangleCard
          title="Newly qualified"
          // The nought stands until the answer, not when none has come.
          stat={error && !monthQualifed ? '–' : count ? `+${count}` : '0'}
          subtitle="this month"
          hasIcon
        />
      </Touchable>
      <BottomModal
        aria-label="Newly qualified this month"
        visible={isOpen}
        onBackgroundPress={() => setIsOpen(false)}
      >
        <ModalContext
          title="Newly qualified this month"
          subtitle="This is the number of direct invites who qualified their account this month. Even better, if they joined within the last 30 days, you’ll earn a $5 invite bonus!"
          articleLink={settings.royaltyLevelsArticleUrl}
          setIsModalVisible={setIsOpen}
        />
      </BottomModal>
    </>
  );
}

interface ModalContextProps {
  title: string;
  subtitle: string;
  articleLink: string;
  setIsModalVisible: (isVisible: boolean) => void;
}

/** Explains a figure, with the way to the whole article. */
function ModalContext({ title, subtitle, articleLink, setIsModalVisible }: ModalContextProps) {
  // Shared by both buttons, so that dismissing the sheet and leaving for the article end in the
  // same state.
  const close = () => setIsModalVisible(false);
  return (
    <View style={styles.context}>
      <Text center accessibilityRole="header" style={typo.h7}>
        {title}
      </Text>
      <Text center textColor={colors.secondaryText} style={typo.cardBody1}>
        {subtitle}
      </Text>
      <RoundedButton
        presentation="heavy"
        size="button1"
        isFullWidth
        buttonText="Learn more"
        onPress={() => {
          // Closed before the article opens, so that the sheet is not still standing over the page
          // when the member comes back.
          close();
          openExternal(articleLink);
        }}
      />
      <RoundedButton presentation="subtle" size="button1" isFullWidth buttonText="Dismiss" onPress={close} />
    </View>
  );
}

/**
 * Adds up what the network and the invites have brought in over the member's lifetime. It is a
 * component of its own, so its wallet query and the renders that follow stay out of MyNetwork.
 */
function LifetimeRoyalties() {
  const { walletStats, areEarningsKnown } = useWalletStats(true);
  // Either part may be missing and then counts as 0: nothing from the network and 5 from invites
  // gives the sum of 0 and 5. This holds only once areEarningsKnown is true; before that a dash is
  // shown, so that an unknown sum does not look like no earnings.
  const { earningFromNetwork, earningFromInvites } = walletStats.inviteEarningStats;
  return (
    <SmallRectangleCard
      title="Royalties"
      stat={
        areEarningsKnown ? formatCurrency(addAmounts(earningFromNetwork ?? 0, earningFromInvites ?? 0)) : '–'
      }
      subtitle="earned lifetime"
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  ends: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  context: { gap: size.fixed.regular, paddingTop: size.fixed.small },
});
