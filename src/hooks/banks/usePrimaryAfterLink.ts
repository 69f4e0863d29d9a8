import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { PaymentMethodType } from '@/constants/appEnums';
import { promptPinOnTransition } from '@/store/actions';
import { type StoreState, store } from '@/store/store';
import { soon } from '@/utils/within';
import { loadFundingSources } from '../funding/loadFundingSources';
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
      else {
        // The wallet may come when the member has long left, and the answer that is on its way knows nothing of the role.
        await saveRole({ id, payment_method_type: PaymentMethodType.BANK_ACCOUNT }, 'PRIMARY');
        await soon(loadFundingSources());
      }
      setSavedId(id);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName, functionName: 'selectBankAccount' }, isAwaited: true });
    }
  });
  useEffect(() => void makePrimary(), [id]);

  return { chosen: account, saved: savedId === id ? account : undefined };
}
