/*
 * Shows the total balance with its cash and rewards parts, each on a row of its own, and a button
 * that goes back. The amounts are read from the store separately, so one row can be filled while
 * another is still unknown. As long as the total is missing, a waiting element stands below the
 * rows, and its retry loads the balance.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { Awaited } from '@/components/lists/Awaited';
import { Figure } from '@/components/notKnown/NotKnown';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { loadBalance } from '@/hooks/wallet/useBalance';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { useAreRewardsLocked, useKnownBalance } from '@/store/known';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

/** Of what the balance consists, and which part cannot be used yet. */
export function AvailableBalances() {
  const navigation = useNavigation();
  // The return value is not used: the rows take their amounts from the store.
  useWalletStats(true);
  // Undefined means not known, which differs from zero. This total alone decides whether the retry
  // appears; a missing cash or rewards amount does not bring it up.
  const available = useKnownBalance('totalAvailableBalance');
  const cash = useKnownBalance('availableCashBalance');
  const rewards = useKnownBalance('availableRewardsBalance');
  // Adds a lock to the rewards row but does not hide its amount.
  const areRewardsLocked = useAreRewardsLocked();
  return (
    <PlainPage title="Available Balance" alignment="center">
      <View style={styles.rows}>
        <BalanceRow isMain title="Available Balance" amount={available} />
        <BalanceRow title="Cash Balance" amount={cash} />
        <BalanceRow title="Rewards Balance" amount={rewards} isLocked={areRewardsLocked} />
        {available === undefined && <Awaited onRetry={() => void loadBalance()} />}
      </View>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button title="Got it" theme="primary2" onPress={navigation.goBack} />
      </SafeAreaView>
    </PlainPage>
  );
}

interface BalanceRowProps {
  title: string;
  amount: number | undefined;
  isMain?: boolean;
  isLocked?: boolean;
}

/**
 * Zero is formatted like other amounts, because the check is against undefined and not for
 * truthiness. For an unknown amount Figure gets no text and settles by itself what to draw.
 */
function BalanceRow({ title, amount, isMain = false, isLocked = false }: BalanceRowProps) {
  return (
    <>
      <View style={styles.row}>
        {isLocked && (
          <Icon type="FontAwesome" name="lock" size={14} color={colors.quarla.functional.black_300} />
        )}
        <Text style={[styles.title, isMain ? typo.title4 : styles.part]}>{title}</Text>
        <Figure
          style={isMain ? typo.title4 : typo.title5}
          text={amount === undefined ? undefined : formatCurrency(amount)}
        />
      </View>
      <RuleDivider size="sm" />
    </>
  );
}

/**
 * The title takes the free width of its row, which pushes the figure to the far edge.
 */
const styles = StyleSheet.create({
  rows: { flex: 1, paddingHorizontal: size.fixed.regular },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.extraSmall / 2,
    paddingVertical: size.fixed.small,
  },
  title: { flex: 1 },
  part: { ...typo.subtitle4, color: colors.secondaryText },
  footer: { padding: size.fixed.regular },
});
