import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { promptPinOnTransition } from '@/store/actions';
import { type StoreState, store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { setPreferredPaymentMethod } from '../funding/preferredPaymentMethod';
import type { BankLinkResult } from './usePlaid';

/**
 * What follows a link: the account becomes the member's primary payment method, and a member without a PIN is asked
 * for one at the next transaction. `chosen` shows at once, `saved` once the backend has agreed, and neither once the member has
 * removed the account.
 */
export function usePrimaryAfterLink(response: BankLinkResult | undefined, fileName: string) {
  const navigation = useNavigation();
  const accounts = useSelector(({ payment }: StoreState) => payment.achAccounts);
  const [chosenId, setChosenId] = useState<string>();
  const [savedId, setSavedId] = useState<string>();
  const heldAs = (id?: string) => (id ? accounts.find((account) => account.bankAccountId === id) : undefined);

  useEffect(() => {
    if (!store.getState().user.user.hasPinCode) store.dispatch(promptPinOnTransition(true));
  }, []);

  const selectBankAccount = useEffectEvent(async () => {
    // The page stays below the ones that follow, on which the member may prefer another account.
    if (!navigation.isFocused()) return;
    // The wallet may come later. Until then no other account takes its place.
    const id = response?.bankAccountId ?? undefined;
    const account = heldAs(id);
    if (!account) return;
    setChosenId(id);
    try {
      await setPreferredPaymentMethod(account, 'PRIMARY');
      setSavedId(id);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName, functionName: 'selectBankAccount' }, isAwaited: true });
    }
  });
  useEffect(() => void selectBankAccount(), [response, accounts]);

  return { chosen: heldAs(chosenId), saved: heldAs(savedId) };
}
