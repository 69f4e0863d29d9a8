/*
 * Shows one bank account as a card with a Remove button. A press does no more than open a prompt;
 * accepting it logs the removal and then asks for the status REMOVED. The row does not take itself
 * away. It goes when the list that renders it no longer holds the account.
 */
import { StyleSheet } from 'react-native';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { Button } from '@/components/buttons/Button';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Card, type CardProps } from '@/components/primitives/Card';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { bankPicture } from '@/hooks/funding/paymentPictures';
import { askConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import { joinNames } from '@/utils/names';
import { endingIn } from '@/utils/text';

/** What the page shows of a linked bank account. */
export interface LinkedAccount {
  /**
   * What the removal is sent with, and the key of the row in the list.
   */
  accountId: string;
  accountName?: string | null;
  accountLastFour?: string | null;
  bankName?: string | null;
  /** A PNG in Base64. */
  bankLogo?: string | null;
}

/**
 * `style` is left out of the row's props because here it styles the card around the row.
 */
interface Props extends Omit<ListItemAdvanceProps, 'style'> {
  account: LinkedAccount;
  /** Further records of the same account. */
  moreAccounts?: number;
  style?: CardProps['style'];
}

/** One linked bank account, which the member can remove. */
export function RemoveAccountsAchItem({ account, moreAccounts = 0, style, ...row }: Props) {
  const { accountId, bankName, bankLogo, accountLastFour } = account;
  const { updateAchAccountStatus, loading } = useUpdateAchAccountStatus();

  // The space after the bank's name belongs to the same branch as the name, so without one the
  // question reads "remove your account" with no gap.
  const ask = () =>
    askConfirmationPrompt({
      title: 'Are you sure?',
      description: `Are you sure you want to remove your ${bankName ? `"${bankName}" ` : ''}account${endingIn(accountLastFour)}?`,
      denyButtonText: 'Cancel',
      denyButtonType: 'cancel',
      acceptButtonText: 'Remove ',
      acceptButtonType: 'destructive',
      // The log goes out before the request and does not wait for its outcome, so a removal that
      // the backend refuses is logged too.
      onAccept: () => {
        riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
        void updateAchAccountStatus(accountId, 'REMOVED');
      },
      cancelable: false,
    });

  // `moreAccounts` of 0 shows no third line, 1 shows "+1 more account" and 2 "+2 more accounts".
  // The caller's row props are spread last and win over those set here.
  return (
    <Card style={[styles.card, style]}>
      <ListItemAdvance
        title={bankName || 'Bank account'}
        subTitle={accountLastFour ? `Account ending - ${accountLastFour} ` : undefined}
        superSubTitle={
          moreAccounts > 0 ? `+${moreAccounts} more account${moreAccounts === 1 ? '' : 's'}` : undefined
        }
        leftThumbnail={bankPicture(bankLogo)}
        leftThumbnailStyle={styles.logo}
        rightElement={
          <Button
            widthAuto
            hasShadow
            size="small"
            theme="white"
            title="Remove"
            accessibilityLabel={
              joinNames('Remove', bankName, 'account') +
              (accountLastFour ? ` ending in ${accountLastFour}` : '')
            }
            isLoading={loading}
            onPress={ask}
          />
        }
        {...row}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: '3%' },
  logo: { width: 43, height: 43 },
});
