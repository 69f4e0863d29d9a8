/*
 * Sends one change of a linked bank account to the backend: a removal, another status, a billing
 * address or a nickname. changeSource gets the mutation together with a way to find the wanted
 * value in the wallet, and only after it resolves is the held record changed and success told. A
 * failure ends in a message, a log entry and `false`, so callers read the outcome from a boolean.
 * The hook wraps this in a loading flag.
 */
import { tellSuccess } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { graphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { BankAccountStatus } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { tellAddressFailure } from '../addresses/tellAddressFailure';
import { changeSource } from '../funding/changeSource';
import { loadFundingSources } from '../funding/loadFundingSources';
import { useRunning } from '../generic/useRunning';

export const UPDATE_ACH_ACCOUNT_STATUS = graphql(`
  mutation updateAch($bankAccountId: UUID!, $status: String, $addressId: UUID, $nickname: String) {
    updateAchAccountStatus(
      input: { bankAccountId: $bankAccountId, status: $status, addressId: $addressId, nickname: $nickname }
    ) {
      success
    }
  }
`);

/** The given values as the held account's record has them. */
function changesOf(status?: string | null, addressId?: string | null, nickname?: string | null) {
  const { addressesBilling } = store.getState().user;
  // A value that is null, undefined or empty adds no key, so the update names only what was given.
  // An address that is not among the held billing ones is kept by its id alone.
  const changes: Partial<PaymentMethod> = {
    ...(status && { status }),
    ...(addressId && {
      address: addressesBilling.find((each) => each.addressId === addressId) ?? { addressId },
    }),
    ...(nickname && { nickname }),
  };
  return changes;
}

/** A member who finds it still there when the wallet does not load would remove it again. */
function forget(bankAccountId: string): void {
  const achAccounts = store
    .getState()
    .payment.achAccounts.filter((account) => account.bankAccountId !== bankAccountId);
  store.dispatch({ type: 'UPDATE_PAYMENT_ACCOUNTS', achAccounts });
}

async function updateAchAccountStatus(
  bankAccountId: string,
  status?: BankAccountStatus | null,
  addressId?: string | null,
  nickname?: string | null,
): Promise<boolean> {
  // Status goes before address, and address before nickname. With both a status and an address,
  // the change is keyed by `status` and only the status is looked for in the wallet.
  const field = status ? 'status' : addressId ? 'address' : 'nickname';
  const isRemoval = status === BankAccountStatus.REMOVED;
  try {
    await changeSource({
      of: `${field}/${bankAccountId}`,
      to: isRemoval || status || addressId || nickname,
      async send({ mutate }) {
        const data = await mutate(UPDATE_ACH_ACCOUNT_STATUS, { bankAccountId, status, addressId, nickname });
        // A missing answer and a null `success` both become undefined, which keeps them apart from
        // a plain false.
        return data?.updateAchAccountStatus?.success ?? undefined;
      },
      found({ achAccounts }) {
        const account = achAccounts.find((each) => each.bankAccountId === bankAccountId);
        // For a removal `to` is true, so this answers a boolean: an account that is gone counts as
        // much as one still listed as removed.
        if (isRemoval) return !account || account.status === status;
        return (field === 'address' ? account?.address?.addressId : account?.[field]) ?? null;
      },
    });
    if (addressId) riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_UPDATED);
    if (isRemoval) {
      forget(bankAccountId);
      await soon(loadFundingSources());
      tellSuccess('Bank account was successfully removed.');
    } else {
      const account = changesOf(status, addressId, nickname);
      store.dispatch({ type: 'UPDATE_ACH_ACCOUNT', achAccountId: bankAccountId, account });
      tellSuccess('Bank account was successfully updated.');
    }
    return true;
  } catch (error) {
    // The nickname is compared with undefined and not tested for being filled, so a failure to
    // empty one with '' still gets the nickname's message.
    if (addressId) tellAddressFailure(error);
    else if (nickname !== undefined) tellCouldNot(error, 'save the nickname');
    else tellCouldNot(error, isRemoval ? 'remove the bank account' : 'update the bank account');
    const loggerMsg = 'Error when updating/removing bank account.';
    logErrorMessage({
      fileName: 'useUpdateAchAccountStatus',
      functionName: 'updateAchAccountStatus',
      loggerMsg,
    });
    return false;
  }
}

/** Changes a linked bank account, tells how that went, and answers whether it worked. What is not given stays. */
export function useUpdateAchAccountStatus() {
  const [loading, run] = useRunning();
  return {
    loading,
    updateAchAccountStatus: (...change: Parameters<typeof updateAchAccountStatus>) =>
      run(() => updateAchAccountStatus(...change)),
  };
}
