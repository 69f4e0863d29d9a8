import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Avatar } from '@/components/avatars/Avatar';
import { PagedList } from '@/components/lists/PagedList';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { INVITE_BONUS_CONDITION } from '@/constants/inviteBonus';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { type PendingVoucherInvitee, usePendingVouchers } from '@/hooks/boosts/usePendingVouchers';
import { profileOf } from '@/hooks/social/profileOf';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { bonusTotal, expiresSoon, expiryText } from './inviteBonuses';

export interface InviteBonusesParams {
  /** Shows the bonuses of this seat only. */
  seatId?: string;
}

const statuses = ['EXPIRED', 'PENDING'];

/** The heading between those that still can be earned and those that were missed. */
const EXPIRED = 'Expired' as const;
type Row = PendingVoucherInvitee | typeof EXPIRED;

/** What the member earns once those whom they invited have shopped, and what they missed. */
export function InviteBonus() {
  const { seatId } = useRoute<'InviteBonuses'>().params ?? {};
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { mappedArray, isLoading, hasFailed, refetch } = usePendingVouchers(
    accountId,
    seatId,
    'CASH',
    statuses,
  );
  const { navigate } = useNavigation();
  const pending = withStatus(mappedArray, 'PENDING');
  const expired = withStatus(mappedArray, 'EXPIRED');
  return (
    <PlainPage
      accessoryRight={
        <TextLink
          title="Bonus History"
          onPress={() => navigate('TransactionHistory', { initialTab: 'BONUS' })}
        />
      }
    >
      <PagedList<Row>
        rows={
          isLoading || hasFailed
            ? undefined
            : [...pending, ...(expired.length > 0 ? [EXPIRED] : []), ...expired]
        }
        keyOf={(row) => (row === EXPIRED ? row : (row.invitedSeatId ?? row.userId))}
        renderRow={renderRow}
        failed={hasFailed ? 'rows' : undefined}
        onRefresh={() => void refetch()}
        top={isLoading || hasFailed ? null : <InviteBonusHeader pendingCount={pending.length} />}
        empty={<Text style={[typo.cardBody1, styles.inset]}>You have no Invites.</Text>}
        contentContainerStyle={styles.list}
      />
    </PlainPage>
  );
}

const renderRow = (row: Row) =>
  row === EXPIRED ? (
    <Text accessibilityRole="header" style={[typo.h8, styles.inset, styles.expired]}>
      {EXPIRED}
    </Text>
  ) : (
    <BonusCard bonus={row} expired={row.voucherStatus === 'EXPIRED'} />
  );

const TextLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" hitSlop={10} onPress={onPress}>
    <Text textColor={colors.linkText} style={typo.title5}>
      {title}
    </Text>
  </Touchable>
);

const withStatus = (bonuses: PendingVoucherInvitee[], status: string) =>
  bonuses.filter(({ voucherStatus }) => voucherStatus === status);

function InviteBonusHeader({ pendingCount }: { pendingCount: number }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={typo.h5}>
        Invite Bonuses
      </Text>
      <Text style={typo.title3}>{`Total pending: ${bonusTotal(pendingCount)}`}</Text>
      <Text style={typo.cardBody1}>
        {`You have ${pendingCount} pending bonuses. Every time an invite makes ${INVITE_BONUS_CONDITION}, you’ll earn a $5 bonus.`}
      </Text>
      <TextLink
        title="Learn more"
        onPress={() => void intercom.showArticle(HelpCenterArticle.$5_INVITE_BONUS)}
      />
    </View>
  );
}

function BonusCard({ bonus, expired }: { bonus: PendingVoucherInvitee; expired: boolean }) {
  const { navigate } = useNavigation();
  const { firstName, lastName, userId, avartarUrl, expiryDate } = bonus;
  const expiry = useByClock(() => expiryDate && expiryText(expiryDate, expired));
  const isUrgent = useByClock(() => !expired && !!expiryDate && expiresSoon(expiryDate));
  return (
    <View style={styles.row}>
      <Avatar firstName={firstName} lastName={lastName} userId={userId} uri={avartarUrl} size={32} />
      <View style={styles.who}>
        <Text numberOfLines={1} style={typo.title5}>
          {joinNames(firstName, lastName)}
        </Text>
        {expiry ? (
          <Text textColor={colors.secondaryText} style={typo.cardBody3}>
            {expiry}
            {isUrgent ? (
              <Text textColor={colors.orange_100} style={typo.title7}>
                {' Expires Soon'}
              </Text>
            ) : null}
          </Text>
        ) : null}
      </View>
      {expired ? null : <TextLink title="Profile" onPress={() => navigate(...profileOf(userId))} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', gap: size.fixed.small, padding: size.fixed.regular },
  list: { paddingBottom: size.fixed.large },
  inset: { paddingHorizontal: size.fixed.regular },
  expired: { marginTop: size.fixed.regular, marginBottom: size.fixed.extraSmall },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    marginHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.quarla.functional.black_500,
  },
  who: { flex: 1, gap: 2 },
});
