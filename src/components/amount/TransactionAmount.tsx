import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { SelectedBankAccount } from '@/components/limits/SelectedBankAccount';
import { TransactionLimit } from '@/components/limits/TransactionLimit';
import type { TransactionType } from '@/constants/appEnums';
import type { AmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { colors } from '@/theme/colors';
import { isExtraSmall } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { addCommasToValue } from '@/utils/numbers';
import { NumPadAmountDisplay } from './NumPadAmountDisplay';

export interface TransactionAmountHandle {
  /** Plays when an entry is refused. */
  shake: () => void;
}

export interface TransactionAmountProps {
  ref?: Ref<TransactionAmountHandle>;
  /** As typed: "0", "12." or "1234.5". */
  displayedAmount: string;
  /** The last entry of the keypad, which may have been refused. */
  enteredAmount: AmountEntry;
  transactionType: TransactionType;
  customTheme?: ThemeChoice;
  /** Shows the amount greyed. */
  isDisabled?: boolean;
  /** Caps the amount by the money of the account behind a virtual card. */
  selectedBankAccount?: SelectedBankAccount;
  isParty?: boolean;
}

const SHAKE = [-5, 5, 0, -5, 5, 0];
const STEP_MS = 50;

const { black_100, black_350 } = colors.quarla.functional;

/** The amount of a keypad screen, with its limits under it. */
export function TransactionAmount({
  ref,
  displayedAmount,
  enteredAmount,
  transactionType,
  customTheme = 'dual1',
  isDisabled = false,
  selectedBankAccount,
  isParty = false,
}: TransactionAmountProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useImperativeHandle(ref, () => ({
    shake: () => {
      const steps = SHAKE.map((toValue) =>
        Animated.timing(offset, { toValue, duration: STEP_MS, useNativeDriver: true }),
      );
      Animated.sequence(steps).start();
    },
  }));

  return (
    <Animated.View style={[!isExtraSmall && styles.roomy, { transform: [{ translateX: offset }] }]}>
      <NumPadAmountDisplay
        amount={addCommasToValue(displayedAmount)}
        amountColor={isDisabled ? black_350 : black_100}
        theme={isDisabled ? undefined : customTheme}
      />
      <TransactionLimit
        transactionType={transactionType}
        enteredAmount={enteredAmount}
        selectedBankAccount={selectedBankAccount}
        isParty={isParty}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  roomy: { flex: 1, paddingTop: 10 },
});
