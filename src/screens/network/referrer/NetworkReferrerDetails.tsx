/*
 * Shows who referred the selected seat, with figures about that person and about who referred them
 * in turn. The seat id comes from the store and feeds a query; the first seat of the answer goes
 * through getReferrerDetails, and the flat result is spread into Referrer as its props. Until
 * there is a referrer to show, the page offers a loader and a way to retry instead. A referrer
 * known by id alone triggers another look at the data before the page settles for a name that is
 * missing.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Avatar } from '@/components/avatars/Avatar';
import { Banner } from '@/components/cards/Banner';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { ButtonLink } from '@/components/widgets/ButtonLink';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import { useLookOnceMore } from '@/hooks/generic/useLookOnceMore';
import { useQuery } from '@/hooks/generic/useQuery';
import { besideMoves, GET_SEATS_BY_ACCOUNT } from '@/hooks/network/useCanMoveNode';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatNumber } from '@/utils/numbers';
import { networkScreenConstants } from '../lists/networkScreenConstants';
import { getReferrerDetails, type ReferrerDetails } from './referrerDetails';

/** Who invited the member. */
export function NetworkReferrerDetails() {
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  // Runs once, when the page mounts. The void keeps the effect from returning anything, because
  // React takes a returned value for a cleanup function.
  useEffect(() => void updateCashBackVouchers(), []);
  // Nothing is asked while there is no seat id. With notifyOnNetworkStatusChange, loading turns
  // true again during a refetch, and the check before Referrer relies on that to tell a running
  // second look from a finished one.
  const { data, loading, refetch } = useQuery(GET_SEATS_BY_ACCOUNT, {
    variables: { seatId },
    skip: !seatId,
    context: besideMoves,
    notifyOnNetworkStatusChange: true,
  });
  // A missing or empty list leaves seat undefined, which ends in the loader branch below.
  const seat = data?.getSeatsByAccount?.[0];
  // Right after the seat was moved, the referrer may be known by id only.
  const isNameMissing = !!seat?.referrerSeatId && !seat.seatByReferrerSeatId;
  // The flag tells the hook when a second look is wanted, and refetch is how it gets one.
  useLookOnceMore(isNameMissing, refetch);
  // An id with its seat shows the details at once. An id without its seat waits while a request is
  // running, and once none is, the details appear anyway with the fallback name. With no referrer
  // id at all, the loader with its retry is returned.
  if (seat?.referrerSeatId && !(isNameMissing && loading)) return <Referrer {...getReferrerDetails(seat)} />;
  return (
    <Loader loading={loading} onRetry={() => void refetch()}>
      <NotLoaded onRetry={() => void refetch()} />
    </Loader>
  );
}

/**
 * Both null and undefined give a dash, so an unknown count is not mistaken for zero. Only exactly
 * 1 takes the singular: with 'invite' and 'total invites', a count of 1 reads as an invite and 0
 * as total invites.
 */
const counted = (count: number | null | undefined, one: string, many: string) =>
  count == null ? '–' : `${formatNumber(count)} ${count === 1 ? one : many}`;

/**
 * Takes values that getReferrerDetails has already worked out, most of which may be missing. It
 * therefore needs no query or store access, only the navigation for the voucher button.
 */
function Referrer(details: ReferrerDetails) {
  const { navigate } = useNavigation();
  const { referralShortname, referralOfTheReferral: theirs } = details;
  return (
    <ScrollView>
      <View style={styles.band} />
      <View style={styles.head}>
        <Avatar
          firstName={details.referralFirstName}
          lastName={details.referralLastName}
          userId={details.referralUserId}
          uri={details.referralThumb}
          size={84}
          containerStyle={styles.avatar}
        />
        <Text textColor={colors.secondaryText} style={typo.subtitle3}>
          You were referred by:
        </Text>
        <Text style={typo.title2}>{referralShortname}</Text>
      </View>
      <View style={styles.panel}>
        <View style={[styles.column, styles.left]}>
          <Fact title="Date joined">{details.referralCreatedAt}</Fact>
          <Fact title="Total network">{counted(details.referralFullNetwork, 'member', 'members')}</Fact>
        </View>
        <View style={styles.rule} />
        <View style={styles.column}>
          <Fact title="Referred by">
            {theirs ? (
              <View style={styles.theirs}>
                <Avatar
                  firstName={theirs.firstName}
                  lastName={theirs.lastName}
                  userId={theirs.userId}
                  uri={theirs.thumb}
                  size={26}
                />
                <Text style={typo.title5}>{theirs.shortName}</Text>
              </View>
            ) : (
              'Has no referral'
            )}
          </Fact>
          <Fact title="Invite count">
            {counted(details.referralDirectInvites, 'invite', 'total invites')}
          </Fact>
        </View>
      </View>
      <View style={styles.rewards}>
        <Text accessibilityRole="header" style={typo.title3}>
          Referred by rewards
        </Text>
        <Banner
          isRounded
          title="You earned 2 Vouchers"
          subTitle={`from ${referralShortname}`}
          action={<ButtonLink title="Pay now" color={colors.white} onPress={() => navigate('TabPay')} />}
        />
      </View>
    </ScrollView>
  );
}

/**
 * A title over its value. A string gets a Text, since a bare string inside a View is an error in
 * React Native; elements, such as the avatar with a name, are placed as they are. A missing value
 * leaves just the title, with minHeight holding the space.
 */
function Fact({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.fact}>
      <Text textColor={colors.secondaryText} style={typo.cardBody3}>
        {title}
      </Text>
      {typeof children === 'string' ? <Text style={typo.title5}>{children}</Text> : children}
    </View>
  );
}

/**
 * Some of these numbers depend on the avatar. Its size is 84, so the top margin of -42 lifts the
 * head by half of it onto the coloured band, and the radius of 45 is that half plus the border of
 * 3. A new avatar size calls for changing both.
 */
const styles = StyleSheet.create({
  band: { height: 70, backgroundColor: colors.primary.color1 },
  head: { alignItems: 'center', gap: 4, marginTop: -42, marginBottom: size.fixed.regular },
  avatar: { borderWidth: 3, borderColor: colors.white, borderRadius: 45 },
  panel: {
    ...layout.row.init,
    marginHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.small,
    borderRadius: 12,
    backgroundColor: colors.black_500,
  },
  column: { flex: 1, gap: size.fixed.small, paddingHorizontal: size.fixed.small },
  left: { alignItems: 'flex-end' },
  rule: { width: 1, backgroundColor: colors.black_400 },
  fact: { minHeight: 48, gap: 4 },
  theirs: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  rewards: {
    gap: size.fixed.small,
    paddingHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.regular,
  },
});
