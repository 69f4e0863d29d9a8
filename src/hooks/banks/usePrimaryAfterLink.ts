import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { PaymentMethodType } from '@/constants/appEnums';
import { promptPinOnTransition } from '@/store/actions';
import { type StoreState, store } from '@/store/store';
import { saveRole, setPreferredPaymentMethod } from '../funding/preferredPaymentMethod';
import type { BankLinkResult } from './usePlaid';

/**
 * What follows a link: the account becomes the member's primary payment method, and a member without a PIN is asked
 * for one at the next transaction. `chosen` shows at once, `saved` once the backend has agreed, and neither once the member has
 * removed the account.
 */
export function usePrimaryAfterLink(response: BankLinkResult | undefined, fileName: string) {
  const id = response?.bankAccountId;
  const account = useSelector(({ payment }: StoreState) =>
    id ? payment.achAccounts.find(({ bankAccountId }) => bankAccountId === id) : undefined,
  );
  const [savedId, setSavedId] = useState<string>();

  useEffect(() => {
    if (!store.getState().user.user.hasPinCode) store.dispatch(promptPinOnTransition(true));
  }, []);

  const makePrimary = useEffectEvent(async () => {
    if (!id) return;
    try {
      if (account) await setPreferredPaymentMethod(account, 'PRIMARY');
      // The wallet may come when the member has long left.
      else await saveRole({ id, payment_method_type: PaymentMethodType.BANK_ACCOUNT }, 'PRIMARY');
      setSavedId(id);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName, functionName: 'selectBankAccount' }, isAwaited: true });
    }
  });
  useEffect(() => void makePrimary(), [id]);

  return { chosen: account, saved: savedId === id ? account : undefined };
}
