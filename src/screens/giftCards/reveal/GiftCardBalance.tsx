/*
 * Draws the choices for a card's balance in two groups at the bottom of the space it is given,
 * with the actions above and the way out below. It keeps no state: a tap goes straight to a
 * callback of the caller, which also has to hide the sheet and open whatever follows. The status
 * of the card changes one title, and a missing callback takes its choice away.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { GiftCardStatus } from '@/hooks/giftCards/zeltoCards';
import type { GiftCard } from '@/store/records/giftCards';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  selectedGiftCardInWallet: GiftCard;
  /**
   * Serves both directions: an archived card calls it under the title "Undo", so the caller has to
   * look at the status itself.
   */
  archive: () => void;
  /** True for an amount that was spent, false for what remains. */
  editBalance: (isSpent: boolean) => void;
  /** Missing where the merchant does not tell. */
  checkBalance?: () => void;
  close: () => void;
}

/** What a member can do about the balance of a card. */
export function GiftCardBalance({
  selectedGiftCardInWallet,
  archive,
  editBalance,
  checkBalance,
  close,
}: Props) {
  const isArchived = selectedGiftCardInWallet.status === GiftCardStatus.ARCHIVED;
  return (
    <View style={styles.sheet}>
      <View style={styles.group}>
        <Choice title={isArchived ? 'Undo' : 'Mark As Spent'} color={colors.zeltoOrange} onPress={archive} />
        <Choice hasLine title="Enter Amount Spent" onPress={() => editBalance(true)} />
        <Choice hasLine title="Enter Remaining Balance" onPress={() => editBalance(false)} />
        {checkBalance && <Choice hasLine title="Check Balance" onPress={checkBalance} />}
      </View>
      <View style={styles.group}>
        <Choice title="Cancel" onPress={close} />
      </View>
    </View>
  );
}

interface ChoiceProps {
  title: string;
  color?: string;
  /**
   * Draws a rule along the top edge. The first choice of a group goes without, as the group begins
   * there.
   */
  hasLine?: boolean;
  onPress: () => void;
}

const Choice = ({ title, color, hasLine = false, onPress }: ChoiceProps) => (
  <Touchable onPress={onPress} style={[styles.choice, hasLine && styles.line]}>
    <Text center style={[typo.title4, !!color && { color }]}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.extraSmall,
    paddingBottom: size.fixed.extraSmall,
  },
  group: { borderRadius: 14, backgroundColor: colors.white },
  choice: { ...layout.center, minHeight: 48 },
  line: { borderTopWidth: 1, borderTopColor: colors.black_500 },
});
