/*
 * Links and removes PayPal accounts at the payment gateway and keeps the store in step. Both
 * mutations answer with the member's list of accounts, which `hold` notes and merges into the
 * store. Linking sends its mutation directly, while removal goes through `changeSource`, which can
 * also judge the outcome by the accounts found. The note is dropped before a removal and after a
 * failed linking, so that an older answer does not outweigh the wallet. Failures are logged and
 * told to the member instead of being thrown.
 */
import { showAlert } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import { PaymentMethodType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { store } from '@/store/store';
import { delay } from '@/utils/dates';
import { changeSource } from '../funding/changeSource';
import { loadFundingSources } from '../funding/loadFundingSources';
import { type GatewayAccount, gatewayPaypalRecord } from '../funding/walletRecords';
import { noteHeld } from '../generic/change';
import { useRunning } from '../generic/useRunning';

export const ADD_BT_PAYMENT = graphql(`
  mutation addBTPayMethod($input: AddBTPayMethodInput!) {
    addBTPayMethod(input: $input) {
      paypal {
        status
        email
        paypalVaultId
      }
    }
  }
`);

export const DELETE_BT_PAYMENT = graphql(`
  mutation deleteBTPayMethod($input: DeleteBTPayMethodInput!) {
    deleteBTPayMethod(input: $input) {
      paypal {
        status
        email
        paypalVaultId
      }
    }
  }
`);

/** Lets the gateway's own page leave the screen first. */
const TOLD_AFTER_MS = 500;

/** These answers do not say which accounts are blocked or limited: what is known of them stays. */
function hold(accounts: readonly GatewayAccount[]): void {
  noteHeld('source/paypal', accounts);
  const held = store.getState().payment.paypalAccounts;
  // The new list is built from the answer, so a held account that the answer lacks drops out. The
  // gateway's fields are spread last and win, and the others stay: with `first` held as blocked
  // and an answer of `first` and `second`, `first` stays blocked and `second` starts from its
  // gateway record alone.
  const paypalAccounts = accounts.map((account) => ({
    ...held.find(({ id }) => id === account.paypalVaultId),
    ...gatewayPaypalRecord(account),
  }));
  store.dispatch({ type: 'SYNC_PAYPAL', paypalAccounts });
}

/** Only the wallet tells what there is now. */
const forgetHeld = () => noteHeld('source/paypal', undefined);

/**
 * Called inside the `try` of both callers, so another payment method ends as a failure told to the
 * member, before a request is sent.
 */
function requirePaypal(methodType: PaymentMethodType, message: string): void {
  if (methodType !== PaymentMethodType.PAYPAL) throw new ClientError(message);
}

const userId = () => store.getState().user.user.userId ?? '';

async function addPayment(methodType: PaymentMethodType, paymentNonce: string): Promise<boolean> {
  // Taken before the first wait, to be compared once the success message is due.
  const session = currentSession();
  try {
    requirePaypal(methodType, 'No payment method specified to add');
    const input = { userId: userId(), methodType, paymentNonce };
    const { data } = await graphqlClient.mutate({ mutation: ADD_BT_PAYMENT, variables: { input } });
    riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_ADDED);
    riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_METHOD_ADDED);
    const accounts = data?.addBTPayMethod?.paypal;
    if (!accounts) throw new ClientError('Cannot find paypal accounts from response');
    hold(accounts);
  } catch (error) {
    logError(error, {
      fileName: 'useBTQueries',
      functionName: 'addBTPayment',
      loggerMsg: 'BT-query::Error adding account.',
    });
    tellCouldNot(error, 'link your PayPal account');
    // It may have happened all the same.
    forgetHeld();
    // Not awaited: the caller learns of the failure at once, and the wallet's list follows when it
    // is loaded.
    void loadFundingSources();
    return false;
  }
  // Not awaited either, so the answer `true` and the end of `loading` do not wait for the message.
  // If the member logs out within these 500 ms, the next one does not read it.
  void delay(TOLD_AFTER_MS).then(() => {
    if (session !== currentSession()) return;
    showAlert({
      level: ZeltoNotificationLevel.SUCCESS,
      title: 'Success',
      message: 'Your Paypal account has been linked.',
      duration: 2500,
    });
  });
  return true;
}

/**
 * Resolves after a failure too, so the promise does not tell a caller whether the account is gone.
 * The store and the alert do.
 */
async function deletePayment(methodType: PaymentMethodType, vaultId: string): Promise<void> {
  try {
    requirePaypal(methodType, 'No payment method specified to delete');
    const input = { userId: userId(), methodType, vaultId };
    // Filled by `send` and read after `changeSource` has resolved. It stays undefined if the
    // removal was confirmed without an answer to the mutation.
    let left: readonly GatewayAccount[] | null | undefined;
    // It may have been linked just before.
    forgetHeld();
    await changeSource({
      of: `status/${vaultId}`,
      to: true,
      async send({ mutate }) {
        left = (await mutate(DELETE_BT_PAYMENT, { input }))?.deleteBTPayMethod?.paypal;
        // An empty list is truthy, so removing the last account counts as done. A missing list
        // says nothing either way, hence undefined and not false.
        return left ? true : undefined;
      },
      // The wanted state is "removed", so this is true when the vault id is absent from the
      // accounts found.
      found: ({ paypalAccounts }) => !paypalAccounts.some(({ id }) => id === vaultId),
    });
    riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
    riskifiedLogRequest(RISKIFIED_ACTION.WITHDRAW_METHOD_REMOVED);
    // Without a list from the gateway there is nothing to hold here. An empty one is held, and
    // clears the accounts in the store.
    if (left) hold(left);
    showAlert({
      level: ZeltoNotificationLevel.SUCCESS,
      title: 'Removed',
      message: 'Your Paypal account has been removed.',
      duration: 3500,
    });
  } catch (error) {
    logError(error, {
      fileName: 'useBTQueries',
      functionName: 'deleteBTPayment',
      loggerMsg: 'BT-query::Error deleting account.',
    });
    tellCouldNot(error, 'remove your PayPal account');
  }
}

/** What the backend keeps at the payment gateway for the member. Nothing here rejects. */
export function useBTQueries() {
  // One `run` serves both operations, so `loading` covers linking and removal alike.
  const [loading, run] = useRunning();
  return {
    loading,
    /** Answers whether the account is linked. */
    addBTPayment: (...added: Parameters<typeof addPayment>) => run(() => addPayment(...added)),
    deleteBTPayment: (...deleted: Parameters<typeof deletePayment>) => run(() => deletePayment(...deleted)),
  };
}
