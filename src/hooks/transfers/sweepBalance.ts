import { movementText } from '@zelto/backend-constants/sentOnce';
import { showAlert } from '@/api/alerts';
import { isPinNeeded } from '@/api/isRefusal';
import { logErrorMessage } from '@/api/logger';
import { endAttempt, ownAttempts } from '@/api/movementAttempts';
import { currentSession, ofSession, requireSession } from '@/api/sessionState';
import { PaymentMethodType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { NotPaidAgain } from '@/errors';
import { store } from '@/store/store';
import { findMovement } from '../payments/findMovement';
import type { TransactionHistoryItem } from '../wallet/transactionHistory';
import { isUndone } from '../wallet/transactionStates';
import { destinationOf, scheduleWithdrawal } from './withdrawMoney';

type Scheduled = Awaited<ReturnType<typeof scheduleWithdrawal>>;

const sweep = ofSession((): { running?: Promise<boolean>; accepted?: TransactionHistoryItem } => ({}));

/** The transfer that is under way: whoever offers one waits for it. */
export const runningSweep = () => sweep().running;

/** The transfer that the backend has accepted last, as long as the history need not know of it. */
export function acceptedSweep(
  history: readonly TransactionHistoryItem[],
): TransactionHistoryItem | undefined {
  const { accepted } = sweep();
  const [latest] = history;
  const isKnown =
    accepted &&
    (history.some(({ transactionId }) => transactionId === accepted.transactionId) ||
      Date.parse(latest?.dateTime ?? '') > Date.parse(accepted.dateTime ?? ''));
  return isKnown ? undefined : accepted;
}

function rowOf({ withdrawId, displayStatus, createdAt }: Scheduled, bankAccountId: string) {
  // What has failed at once is no transfer to come.
  if (isUndone(displayStatus)) return undefined;
  const bank = store.getState().payment.achAccounts.find((each) => each.bankAccountId === bankAccountId);
  return {
    transactionType: 'WITHDRAW',
    transactionId: withdrawId ?? '',
    dateTime: createdAt,
    status: 'PENDING',
    withdrawMethod: PaymentMethodType.BANK_ACH,
    bankAccountName: bank?.accountName,
    bankLastFourDigits: bank?.lastFour,
    paymentMethodSubType: bank?.payment_method_sub_type,
    bankLogo: bank?.bank?.logo,
  } as const;
}

/**
 * The last destination wins, also over one whose answer was lost. Money that has left by itself is no part of that: the member
 * still hears of it.
 */
async function endOtherSweeps(wanted: string): Promise<void> {
  const session = currentSession();
  for (const attempt of ownAttempts()) {
    if (attempt.kind !== 'withdrawMoney' || attempt.movement === wanted) continue;
    const made = await findMovement('withdrawMoney', attempt).catch(() => undefined);
    requireSession(session);
    if (!made || made.isToCome) endAttempt(attempt.key);
  }
}

async function schedule(bankAccountId: string): Promise<boolean> {
  const session = currentSession();
  try {
    const input = {
      ...destinationOf(PaymentMethodType.BANK_ACH, { bankAccountId }),
      amount: Number(store.getState().wallet.availableCashBalance),
    };
    if (input.amount <= 0) {
      tellOfNewBalance();
      return false;
    }
    await endOtherSweeps(movementText('withdrawMoney', input));
    sweep().accepted = rowOf(await scheduleWithdrawal(input), bankAccountId);
    return true;
  } catch (error) {
    // The answer got lost, and the member has read that it is scheduled.
    if (error instanceof NotPaidAgain) return true;
    // The client has told the member what the server says.
    logErrorMessage({ fileName: 'ConnectedAccountItem', functionName: 'submitPendingWithdrawal' });
    if (isPinNeeded(error) && session === currentSession()) tellOfNewBalance();
    return false;
  }
}

/**
 * All of the cash, and nothing else, leaves without a PIN. A paused account has no page that would take one. The new figure is
 * being loaded, as after every refusal.
 */
function tellOfNewBalance(): void {
  showAlert({
    level: ZeltoNotificationLevel.WARNING,
    title: 'Your balance has changed',
    message: 'Please check the new amount, and choose the account again.',
  });
}

/**
 * Schedules the whole cash balance of a paused account for one of its banks. This needs no PIN, so the backend takes it
 * for a paused account alone. Answers whether it is scheduled; a call while another one runs does nothing.
 */
export async function sweepBalance(bankAccountId: string): Promise<boolean> {
  const own = sweep();
  if (own.running) return false;
  own.running = schedule(bankAccountId);
  try {
    return await own.running;
  } finally {
    own.running = undefined;
  }
}
