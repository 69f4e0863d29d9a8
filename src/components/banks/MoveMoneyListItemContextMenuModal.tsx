/*
 * Lists the actions for one payout account in a bottom sheet and runs the chosen one once the
 * sheet has gone. `useEntries` builds the rows from the account's type. A tap only stores its
 * action in `chosen` and asks to close; `finish` runs it when the sheet reports that it is hidden.
 * Removals then ask for confirmation, while the other actions start straight away.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { PaymentMethodType } from '@/constants/appEnums';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { askConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import type { PayoutAccount } from '@/hooks/transfers/payoutAccounts';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { endingIn, raiseInitials, withDigits } from '@/utils/text';
import { Button } from '../buttons/Button';
import { Divider } from '../dividers/Divider';
import { BottomSheet } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

export interface AccountOperations {
  updateAchAccountStatus: (bankAccountId: string, status: 'ENABLED' | 'DISABLED' | 'REMOVED') => unknown;
  deletePaypalAccount: (paypalVaultId: string) => unknown;
  removeNaiveVenmo: () => unknown;
}

interface Props extends AccountOperations {
  isVisible: boolean;
  onClose: () => void;
  account: PayoutAccount;
  type: string;
}

interface Entry {
  text: string;
  isDanger?: boolean;
  /**
   * Called after the sheet is hidden, not at the moment of the tap.
   */
  onPress: () => void;
}

/** What can be done with a linked account. */
export function MoveMoneyListItemContextMenuModal({ isVisible, onClose, ...rest }: Props) {
  const entries = useEntries(rest);
  // Stays undefined when the sheet is left by Cancel, and `finish` then runs nothing. A ref
  // carries the choice over the renders in between without causing one.
  const chosen = useRef<() => void>(undefined);

  /** An iPhone shows no dialog over a sheet that is still leaving. */
  function finish() {
    // After a tap or Cancel this is the second call for the same closing, so `onClose` has to bear
    // being repeated.
    onClose();
    chosen.current?.();
    // Without this, opening the sheet again and cancelling would repeat the last action.
    chosen.current = undefined;
  }

  return (
    <BottomSheet aria-label="Manage" isVisible={isVisible} onClose={onClose} onModalHide={finish}>
      <Text center accessibilityRole="header" style={styles.title}>
        Manage
      </Text>
      {entries.map(({ text, isDanger, onPress }) => (
        <Touchable
          key={text}
          accessibilityRole="button"
          onPress={() => {
            // Has to be stored before `onClose`, since `finish` looks for it as soon as the sheet
            // is hidden.
            chosen.current = onPress;
            onClose();
          }}
        >
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.entry, isDanger && styles.danger]}>
            {text}
          </Text>
          <Divider reset />
        </Touchable>
      ))}
      <Button size="large" theme="black" title="Cancel" style={styles.cancel} onPress={onClose} />
    </BottomSheet>
  );
}

function useEntries({
  account,
  type,
  updateAchAccountStatus,
  deletePaypalAccount,
  removeNaiveVenmo,
}: Omit<Props, 'isVisible' | 'onClose'>): Entry[] {
  // Called ahead of the branches on `type`, as hooks must run in the same order on each render.
  const { updateACHAddress } = useUserAddress();

  // Returns a handler and opens nothing yet, so it can serve as an entry's `onPress`. The dialog
  // appears when the handler runs, and `onAccept` follows only on Yes.
  const confirm = (title: string, description: string, onAccept: () => unknown) => () =>
    askConfirmationPrompt({
      title,
      description,
      denyButtonText: 'Cancel',
      denyButtonType: 'cancel',
      acceptButtonText: 'Yes',
      acceptButtonType: 'destructive',
      onAccept: () => void onAccept(),
    });

  if (type === PaymentMethodType.PAYPAL) {
    const { email, paypalVaultId } = account;
    const warning =
      "Are you sure? You won't be able to use this PayPal account to make payments or withdraw your money.";
    const title = joinNames('Remove PayPal', email);
    const remove = confirm(title, warning, () => deletePaypalAccount(paypalVaultId ?? ''));
    return [{ text: `Remove ${email || 'PayPal'}`, isDanger: true, onPress: remove }];
  }
  if (type === PaymentMethodType.VENMO) {
    const { phoneNumber } = account;
    const warning = "Are you sure? You won't be able to use this Venmo account to withdraw your money.";
    const remove = confirm(joinNames('Remove Venmo', phoneNumber), warning, removeNaiveVenmo);
    // An empty number falls back as well, and the row reads "Remove Venmo".
    return [{ text: `Remove ${phoneNumber || 'Venmo'}`, isDanger: true, onPress: remove }];
  }
  // For other types the sheet has just its title and Cancel.
  if (type !== PaymentMethodType.BANK_ACH) return [];

  const { bankAccountId, accountName, lastFour } = account;
  const label = withDigits(raiseInitials(accountName), lastFour) || 'bank account';
  // Any other status, a missing one included, offers Enable.
  const isEnabled = account.status === 'ENABLED';
  const setStatus = (status: 'ENABLED' | 'DISABLED' | 'REMOVED') =>
    updateAchAccountStatus(bankAccountId ?? '', status);
  // The texts serve as React keys, so no two rows of one account may read the same.
  return [
    { text: 'Edit Billing Address', onPress: () => updateACHAddress(account) },
    {
      text: `${isEnabled ? 'Disable' : 'Enable'} ${label}`,
      onPress: () => void setStatus(isEnabled ? 'DISABLED' : 'ENABLED'),
    },
    {
      text: `Remove ${label}`,
      isDanger: true,
      onPress: confirm(
        'Remove Bank Account',
        `Are you sure you want to remove your bank account${endingIn(lastFour)}`,
        () => setStatus('REMOVED'),
      ),
    },
  ];
}

/**
 * The padding belongs to the text inside the touchable, so it enlarges the area that can be
 * pressed.
 */
const styles = StyleSheet.create({
  title: { ...typo.h7, marginBottom: size.fixed.small },
  entry: { ...typo.title4, paddingVertical: size.fixed.small },
  danger: { color: colors.red_100 },
  cancel: { marginTop: size.fixed.regular },
});
