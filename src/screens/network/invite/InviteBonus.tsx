import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Avatar } from '@/components/avatars/Avatar';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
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

interface Bonuses {
  myVoucherArray: PendingVoucherInvitee[];
}

const statuses = ['EXPIRED', 'PENDING'];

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
  return (
    <PageSafeArea style={plainPage.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} stickyHeaderIndices={[0]}>
        <InviteBonusNav />
        <Loader loading={isLoading} style={styles.loader}>
          {hasFailed ? (
            <NotLoaded onRetry={() => void refetch()} />
          ) : (
            <>
              <InviteBonusHeader myVoucherArray={mappedArray} />
              <InviteBonusList myVoucherArray={mappedArray} />
            </>
          )}
        </Loader>
      </ScrollView>
    </PageSafeArea>
  );
}

function InviteBonusNav() {
  const { navigate } = useNavigation();
  return (
    <NavBarTop
      accessoryRight={
        <TextLink
          title="Bonus History"
          onPress={() => navigate('TransactionHistory', { initialTab: 'BONUS' })}
        />
      }
    />
  );
}

const TextLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" hitSlop={10} onPress={onPress}>
    <Text textColor={colors.linkText} style={typo.title5}>
      {title}
    </Text>
  </Touchable>
);

const withStatus = (bonuses: PendingVoucherInvitee[], status: string) =>
  bonuses.filter(({ voucherStatus }) => voucherStatus === status);

function InviteBonusHeader({ myVoucherArray }: Bonuses) {
  const { length } = withStatus(myVoucherArray, 'PENDING');
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={typo.h5}>
        Invite Bonuses
      </Text>
      <Text style={typo.title3}>{`Total pending: ${bonusTotal(length)}`}</Text>
      <Text style={typo.cardBody1}>
        {`You have ${length} pending bonuses. Every time an invite makes 2 purchases that total at least $25, you’ll earn a $5 bonus.`}
      </Text>
      <TextLink
        title="Learn more"
        onPress={() => void intercom.showArticle(HelpCenterArticle.$5_INVITE_BONUS)}
      />
    </View>
  );
}

function InviteBonusList({ myVoucherArray }: Bonuses) {
  const pending = withStatus(myVoucherArray, 'PENDING');
  const expired = withStatus(myVoucherArray, 'EXPIRED');
  if (pending.length + expired.length === 0) {
    return <Text style={[typo.cardBody1, styles.none]}>You have no Invites.</Text>;
  }
  const card = (bonus: PendingVoucherInvitee, isExpired: boolean) => (
    <BonusCard key={bonus.invitedSeatId} bonus={bonus} expired={isExpired} />
  );
  return (
    <View style={styles.list}>
      {pending.map((bonus) => card(bonus, false))}
      {expired.length > 0 ? (
        <Text accessibilityRole="header" style={[typo.h8, styles.expired]}>
          Expired
        </Text>
      ) : null}
      {expired.map((bonus) => card(bonus, true))}
    </View>
  );
}

function BonusCard({ bonus, expired }: { bonus: PendingVoucherInvitee; expired: boolean }) {
  const { navigate } = useNavigation();
  const { firstName, lastName, userId, avartarUrl, expiryDate } = bonus;
  const isUrgent = useByClock(() => !expired && !!expiryDate && expiresSoon(expiryDate));
  return (
    <View style={styles.row}>
      <Avatar firstName={firstName} lastName={lastName} userId={userId} uri={avartarUrl} size={32} />
      <View style={styles.who}>
        <Text numberOfLines={1} style={typo.title5}>
          {joinNames(firstName, lastName)}
        </Text>
        {expiryDate ? (
          <Text textColor={colors.secondaryText} style={typo.cardBody3}>
            {expiryText(expiryDate, expired)}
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
  loader: { padding: size.fixed.extraLarge, ...layout.center },
  header: { alignItems: 'flex-start', gap: size.fixed.small, padding: size.fixed.regular },
  none: { padding: size.fixed.regular },
  list: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.large },
  expired: { marginTop: size.fixed.regular, marginBottom: size.fixed.extraSmall },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.quarla.functional.black_500,
  },
  who: { flex: 1, gap: 2 },
});
