/*
 * Lists the accounts that can receive a payout, grouped as PayPal, Venmo and banks, with the gift
 * card row at the end, all narrowed by `withdrawTypes`. The accounts come from the store, and
 * comparing payout ids finds the one to mark as selected. The functions that update or remove an
 * account are obtained once here and passed to each account row. A row can also raise the loading
 * flag kept here, which replaces the whole list with a loader.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Loader } from '@/components/panels/Loader';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { type PayoutAccount, payoutIdOf } from '@/hooks/transfers/payoutAccounts';
import { useBTPaypal } from '@/hooks/transfers/useBTPaypal';
import { useNaiveVenmo } from '@/hooks/transfers/useNaiveVenmo';
import { useKnownSources } from '@/store/known';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { ConnectedAccountItem } from './ConnectedAccountItem';

interface Props {
  /** Changes nothing: the balance is asked for where it is needed. */
  accountBalanceData?: object;
  /** The account to which money goes at the moment. By its name alone it is the one that was chosen last. */
  selectedAccountName?: string;
  /**
   * Takes precedence over the name whenever it is neither null nor undefined.
   */
  selectedAccountId?: string | null;
  withdrawTypes: readonly string[];
  isFailedStatusWithdraw: boolean;
}

/** Every place to which the member's money can go. */
export function WithdrawOptionsList({
  selectedAccountName,
  selectedAccountId,
  withdrawTypes,
  isFailedStatusWithdraw,
}: Props) {
  // While this is true the rows are unmounted, including the one that set it. The state lives here
  // so that the row's pending work can still switch it off.
  const [isLoading, setIsLoading] = useState(false);
  const sources = useKnownSources((known) => known);
  const picked = useSelector(
    ({ payment }: RootState) => payment.fundingSources.WITHDRAW.selectedFundingSource,
  );
  const { updateAchAccountStatus } = useUpdateAchAccountStatus();
  const { deletePaypalAccount } = useBTPaypal();
  const { removeNaiveVenmo } = useNaiveVenmo();
  // Without an id, a name means the source last picked for a withdrawal. With neither, the result
  // is null and no row is marked.
  const selectedId = selectedAccountId ?? (selectedAccountName ? payoutIdOf(picked) : null);

  // Has to stay below all hooks, since React needs the same hooks in each render. Sources that are
  // not known yet show the loader, not an empty list.
  if (!sources || isLoading) return <Loader applyDefaultStyle={false} style={styles.loader} />;
  const { achAccounts, paypalAccounts, venmoAccounts, naiveVenmo } = sources;
  // This order is the one on the screen. Venmo accounts are listed only if `naiveVenmo` is set as
  // well; otherwise their group is empty.
  const accounts: [type: string, accounts: PayoutAccount[]][] = [
    [PaymentMethodType.PAYPAL, paypalAccounts],
    [PaymentMethodType.VENMO, naiveVenmo ? venmoAccounts : []],
    [PaymentMethodType.BANK_ACH, achAccounts],
  ];

  return (
    <View style={styles.list}>
      {accounts
        .filter(([type]) => withdrawTypes.includes(type))
        .flatMap(([type, ofType]) =>
          ofType.map((account) => (
            <ConnectedAccountItem
              key={payoutIdOf(account)}
              type={type}
              paymentMethodDetails={account}
              isFailedStatusWithdraw={isFailedStatusWithdraw}
              setIsLoading={setIsLoading}
              isSelected={selectedId !== null && payoutIdOf(account) === selectedId}
              paymentMethodInteractions={{ updateAchAccountStatus, deletePaypalAccount, removeNaiveVenmo }}
            />
          )),
        )}
      {withdrawTypes.includes(TransactionType.GIFT_CARD) && (
        <ConnectedAccountItem type={TransactionType.GIFT_CARD} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size.fixed.small },
  loader: { alignItems: 'center', padding: size.fixed.large },
});
