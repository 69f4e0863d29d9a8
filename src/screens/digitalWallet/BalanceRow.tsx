/*
 * Shows the member's balance with a switch that applies it to a card, and a sheet that explains
 * the balance. The wallet's figures come from one hook and feed both the line of text and the
 * sheet. The switch belongs to the parent, while whether the sheet is open is the row's own state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Icon } from '@/components/icons/Icon';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { WalletModal } from '@/components/wallet/WalletModal';
import { WalletModalType } from '@/constants/appEnums';
import { getPaymentMethodIconFromPaymentMethod } from '@/hooks/funding/methodTitles';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { useAreRewardsLocked } from '@/store/known';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

interface Props {
  /**
   * The row keeps no copy of this: after `onChange` the switch shows the new position only if the
   * parent passes it back in.
   */
  isApplied: boolean;
  /**
   * Affects the switch alone; the explanation can still be opened.
   */
  disabled?: boolean;
  onChange: (isApplied: boolean) => void;
}

/** The member's balance as something that a card charges first. */
export function BalanceRow({ isApplied, disabled, onChange }: Props) {
  // Until the figures are known, both the text and the sheet get undefined instead of the stats,
  // so that a placeholder amount is never passed on as the member's balance.
  const { walletStats, isKnown } = useWalletStats(true);
  // Locked rewards do not change the row itself; they only tell the sheet that the rewards balance
  // cannot be used.
  const isLocked = useAreRewardsLocked();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View style={styles.row}>
      <Thumbnail size={30} uri={getPaymentMethodIconFromPaymentMethod('VIDAZAVU')} />
      <View style={styles.texts}>
        <Text style={typo.title5}>Apply Zelto balance</Text>
        <View style={styles.line}>
          <Figure
            width={120}
            style={styles.small}
            text={isKnown ? `Available: ${formatCurrency(walletStats.totalBalance)}` : undefined}
          />
          <Icon
            type="Zelto"
            name="InfoOutline"
            size={12}
            color={colors.quarla.functional.black_250}
            aria-label="About your balance"
            onPress={() => setIsExplained(true)}
          />
        </View>
      </View>
      <LabelledSwitch label="Apply Zelto balance" value={isApplied} disabled={disabled} onChange={onChange} />
      <WalletModal
        type={WalletModalType.AVAILABLE_ZELTO_BALANCE}
        visible={isExplained}
        close={() => setIsExplained(false)}
        canUseRewardsBalance={!isLocked}
        walletStats={isKnown ? walletStats : undefined}
      />
    </View>
  );
}

/**
 * The texts take up all the room that is left, which pushes the switch to the far edge.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  texts: { flex: 1, gap: 4 },
  line: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  small: { ...typo.cardBody2, color: colors.secondaryText },
});
