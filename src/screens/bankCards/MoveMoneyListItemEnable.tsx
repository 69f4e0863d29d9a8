/*
 * Draws one linked payout account as a list row, together with the menu that acts on it. textsOf
 * turns the account and its type into the row's props, and when it has none for a type, nothing is
 * drawn at all. The row's press and the menu's onClose share one flag, isMenuOpen. The update
 * function of useUpdateAchAccountStatus goes to the menu while the loading flag of the same hook
 * goes to BankState, so a change begun in the menu reaches the row's Relink button as isLoading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MoveMoneyListItemContextMenuModal } from '@/components/banks/MoveMoneyListItemContextMenuModal';
import { Button } from '@/components/buttons/Button';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { bankPicture, getSmallCardIcon } from '@/hooks/funding/paymentPictures';
import type { PayoutAccount } from '@/hooks/transfers/payoutAccounts';
import { useBTPaypal } from '@/hooks/transfers/useBTPaypal';
import { useNaiveVenmo } from '@/hooks/transfers/useNaiveVenmo';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { maskedDigits } from '@/utils/text';

interface Props {
  account: PayoutAccount;
  /**
   * Left out, the account is taken for a bank account; the summary page relies on this for its
   * achAccounts.
   */
  type?: PaymentMethodType;
}

/** The row of one linked account. A press opens what can be done with it. */
export function MoveMoneyListItemEnable({ account, type = PaymentMethodType.BANK_ACH }: Props) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { updateAchAccountStatus, loading } = useUpdateAchAccountStatus();
  const { deletePaypalAccount } = useBTPaypal();
  const { removeNaiveVenmo } = useNaiveVenmo();
  const texts = textsOf(account, type);
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // a type that changed between renders would break that if this return came first.
  if (!texts) return null;

  return (
    <>
      <ListItemAdvance
        {...texts}
        leftThumbnailStyle={styles.picture}
        subTitleEllipsizeMode="tail"
        rightElement={
          type === PaymentMethodType.BANK_ACH && <BankState account={account} isUpdating={loading} />
        }
        onPress={() => setIsMenuOpen(true)}
      />
      <MoveMoneyListItemContextMenuModal
        isVisible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        account={account}
        type={type}
        updateAchAccountStatus={updateAchAccountStatus}
        deletePaypalAccount={deletePaypalAccount}
        removeNaiveVenmo={removeNaiveVenmo}
      />
    </>
  );
}

function textsOf(account: PayoutAccount, type: PaymentMethodType): ListItemAdvanceProps | undefined {
  switch (type) {
    // An account whose lastFour is missing or empty is titled 'Bank account', so the row can't end
    // in 'Account ending' with nothing behind it.
    case PaymentMethodType.BANK_ACH:
      return {
        leftThumbnail: bankPicture(account.bank?.logo),
        title: account.lastFour ? `Account ending ${maskedDigits(account.lastFour)}` : 'Bank account',
        subTitle: account.accountName,
      };
    case PaymentMethodType.PAYPAL:
      return {
        leftThumbnail: getSmallCardIcon('PAYPAL'),
        title: 'PayPal account',
        subTitle: account.email,
        TextAreaContainerStyle: styles.narrow,
      };
    case PaymentMethodType.VENMO:
      return {
        leftThumbnail: getSmallCardIcon('VENMO'),
        title: 'Venmo account',
        subTitle: account.phoneNumber,
        TextAreaContainerStyle: styles.narrow,
      };
    // The caller takes undefined as the sign to draw neither row nor menu.
    default:
      return undefined;
  }
}

/** A login that the bank refuses comes before everything else: nothing works until it is renewed. */
function BankState({ account, isUpdating }: { account: PayoutAccount; isUpdating: boolean }) {
  const navigation = useNavigation();
  const { bankInstitutionAuthId } = account;
  // Tested before the status, so an account that is both expired and DISABLED shows Relink and not
  // the word Disabled.
  if (account.bank?.loginExpired) {
    return (
      <Button
        widthAuto
        hasShadow
        size="small"
        theme="orange_text"
        title="Relink"
        isLoading={isUpdating}
        onPress={() => navigation.navigate('ACHIntroduction', { bankInstitutionAuthId })}
      />
    );
  }
  // Null leaves the right side of the row empty for an account that needs no remark.
  return account.status === 'DISABLED' ? <Text style={styles.disabled}>Disabled</Text> : null;
}

const styles = StyleSheet.create({
  picture: { width: 43, height: 43 },
  narrow: { width: '60%' },
  disabled: { ...typo.cardBody2, color: colors.black_300 },
});
