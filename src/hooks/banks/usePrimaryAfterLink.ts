import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { promptPinOnTransition } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { type StoreState, store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { setPreferredPaymentMethod } from '../funding/preferredPaymentMethod';
import type { BankLinkResult } from './usePlaid';

/**
 * What follows a link: the account becomes the member's primary payment method, and a member without a PIN is asked
 * for one at the next transaction. `chosen` shows at once, `saved` once the backend has agreed.
 */
export function usePrimaryAfterLink(response: BankLinkResult | undefined, fileName: string) {
  const navigation = useNavigation();
  const accounts = useSelector(({ payment }: StoreState) => payment.achAccounts);
  const [chosen, setChosen] = useState<PaymentMethod>();
  const [saved, setSaved] = useState<PaymentMethod>();

  useEffect(() => {
    if (!store.getState().user.user.hasPinCode) store.dispatch(promptPinOnTransition(true));
  }, []);

  const selectBankAccount = useEffectEvent(async () => {
    // The page stays below the ones that follow, on which the member may prefer another account.
    if (!navigation.isFocused()) return;
    // The wallet may come later. Until then no other account takes its place.
    const account = accounts.find(
      ({ bankAccountId }) => bankAccountId && bankAccountId === response?.bankAccountId,
    );
    if (!account) return;
    setChosen(account);
    try {
      await setPreferredPaymentMethod(account, 'PRIMARY');
      setSaved(account);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName, functionName: 'selectBankAccount' }, isAwaited: true });
    }
  });
  useEffect(() => void selectBankAccount(), [response, accounts]);

  return { chosen, saved };
}
