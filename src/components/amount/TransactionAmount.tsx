import type { Ref } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { SelectedBankAccount } from '@/components/limits/SelectedBankAccount';
import { TransactionLimit } from '@/components/limits/TransactionLimit';
import type { TransactionType } from '@/constants/appEnums';
import { type AmountEntry, type TypedAmount, useDigits } from '@/hooks/limits/typedAmount';
import { colors } from '@/theme/colors';
import { isExtraSmall, size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { addCommasToValue } from '@/utils/numbers';
import { NumPadAmountDisplay, type NumPadAmountDisplayProps } from './NumPadAmountDisplay';
import { type ShakeHandle, useShake } from './useShake';

export type TransactionAmountHandle = ShakeHandle;

export interface TransactionAmountProps {
  ref?: Ref<TransactionAmountHandle>;
  /** As typed: "0", "12." or "1234.5". */
  displayedAmount: string;
  /** Draws the digits with each key, before the page has followed. */
  typed?: TypedAmount;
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

const { black_100, black_350 } = colors.quarla.functional;

/** The amount of a keypad screen, with its limits under it. */
export function TransactionAmount({
  ref,
  displayedAmount,
  typed,
  enteredAmount,
  transactionType,
  customTheme = 'dual1',
  isDisabled = false,
  selectedBankAccount,
  isParty = false,
}: TransactionAmountProps) {
  const shaking = useShake(ref);
  return (
    <Animated.View style={[!isExtraSmall && styles.roomy, shaking]}>
      <Digits
        typed={typed}
        held={displayedAmount}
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

interface DigitsProps extends Omit<NumPadAmountDisplayProps, 'amount'> {
  typed?: TypedAmount;
  held: string;
}

const Digits = ({ typed, held, ...look }: DigitsProps) => (
  <NumPadAmountDisplay {...look} amount={addCommasToValue(useDigits(typed, held))} />
);

const styles = StyleSheet.create({
  roomy: { flex: 1, paddingTop: size.fixed.extraSmall },
});
