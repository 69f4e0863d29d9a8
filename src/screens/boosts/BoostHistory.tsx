/*
 * Sums up what boosts have earned and lists the purchases that used one. The vouchers and the
 * account statistics come from separate sources, so the total waits for both, while the count and
 * the rows need only the vouchers. Each row reads its merchant, date, amount and rate from the
 * purchase nested in the voucher.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/labels/Label';
import { AvatarListItem } from '@/components/lists/AvatarListItem';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useAccountStatistics } from '@/hooks/wallet/useAccountStatistics';
import { useKnownBoosts } from '@/store/known';
import type { CashbackVoucher } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { addAmounts, formatCurrency, percentOf } from '@/utils/money';
import { boostLines } from './boostTexts';

/** What a purchase with a boost earned. Here its reward is a rate. */
function earnedWith({ userPurchaseByPurchaseId }: CashbackVoucher): number {
  const { purchaseAmount, seatRewardValue } = userPurchaseByPurchaseId ?? {};
  // A missing rate becomes NaN and a zero rate 0; both are falsy and count as no earnings. A
  // purchase of '40.00' at '5.00' earns 2. The fixed 5% that the rows print before the plus is not
  // part of this.
  const rate = Number(seatRewardValue);
  return rate ? percentOf(purchaseAmount ?? 0, rate) : 0;
}

/** The boosts that went into purchases. */
export function BoostHistory() {
  const used = useKnownBoosts(({ usedVouchers }) => usedVouchers);
  const { bonusEarned, isKnown, getAccountStatisticsDataLoading, refreshBalance } = useAccountStatistics();
  // The condition is false while the statistics are loading, so a request under way gives no
  // reason to ask again.
  useAskAgain(!isKnown && !getAccountStatisticsDataLoading, refreshBalance);
  // Undefined means not yet known and is kept apart from 0, which the tile prints as a dash. An
  // empty list counts as known, so a bonus of 5 alone gives 5; with a boost worth 2 it gives 7.
  const total = used && isKnown ? addAmounts(bonusEarned, ...used.map(earnedWith)) : undefined;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h8}>
        Boost history
      </Text>
      <View style={styles.tiles}>
        <Tile label="Redeemed" value={used && String(used.length)} />
        <Tile
          label="Total Earnings"
          value={total === undefined ? undefined : total ? formatCurrency(total) : '-'}
        />
      </View>
      {used?.map((boost) => (
        <UsedBoost key={boost.cashbackVoucherId} boost={boost} />
      ))}
    </View>
  );
}

const Tile = ({ label, value }: { label: string; value: string | undefined }) => (
  <View style={styles.tile}>
    <Text style={styles.muted}>{label}</Text>
    <Figure style={typo.h7} text={value} />
  </View>
);

function UsedBoost({ boost }: { boost: CashbackVoucher }) {
  const navigation = useNavigation();
  const purchase = boost.userPurchaseByPurchaseId;
  // Without a merchant name the row falls back to the boost's own lines. They get no challenges
  // here, so a milestone is named without its challenge, as in "For completing Silver".
  const merchant = purchase?.offerByPurchaseOfferId?.merchantByOfferingMerchantId;
  // Number drops the spare decimals, so '5.00' reads "5% + 5%". Only a missing rate hides the
  // label; a zero would still show.
  const rate = purchase?.seatRewardValue;
  return (
    <AvatarListItem
      icon={merchant?.logoUrl ?? undefined}
      onPress={() => navigation.navigate('TransactionHistory', { initialTab: 'PURCHASE' })}
      leftElement={
        <View>
          <Text numberOfLines={1} ellipsizeMode="tail" style={typo.title5}>
            {merchant?.name ?? boostLines(boost, {}).join(' ')}
          </Text>
          <Text style={styles.muted}>
            {purchase?.processedDate && formatDate(purchase.processedDate, 'MMM DD, YYYY')}
          </Text>
        </View>
      }
      rightElement={
        <View style={styles.amount}>
          <Text style={typo.title5}>{formatCurrency(purchase?.purchaseAmount)}</Text>
          {rate != null && (
            <Label theme="dual6" size="label5" presentation="gradient" text={`5% + ${Number(rate)}%`} />
          )}
        </View>
      }
      styleOverride={{ container: styles.row }}
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular },
  tiles: { ...layout.row.init, gap: size.fixed.extraSmall },
  tile: { flex: 1, gap: 5, padding: size.fixed.small, borderRadius: 15, backgroundColor: colors.black_500 },
  muted: { ...typo.cardBody3, color: colors.secondaryText },
  amount: { alignItems: 'flex-end', gap: 5 },
  row: {
    paddingVertical: size.fixed.extraSmall,
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.black_500,
  },
});
