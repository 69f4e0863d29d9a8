import { movementText } from '@zelto/backend-constants/sentOnce';
import { logErrorMessage } from '@/api/logger';
import { ofSession } from '@/api/sessionState';
import { PaymentMethodType } from '@/constants/appEnums';
import { store } from '@/store/store';
import { endOtherAttempts } from '../payments/movementAttempts';
import { destinationOf, scheduleWithdrawal } from './withdrawMoney';

const sweep = ofSession(() => ({ isRunning: false }));

/**
 * Schedules the whole cash balance of a paused account for one of its banks. This needs no PIN, so the backend takes it
 * for a paused account alone. Answers whether it is scheduled; a call while another one runs does nothing.
 */
export async function sweepBalance(bankAccountId: string): Promise<boolean> {
  const own = sweep();
  if (own.isRunning) return false;
  own.isRunning = true;
  try {
    const input = {
      ...destinationOf(PaymentMethodType.BANK_ACH, { bankAccountId }),
      amount: Number(store.getState().wallet.availableCashBalance),
    };
    // The last destination wins, also over one whose answer was lost.
    endOtherAttempts(movementText('withdrawMoney', input));
    return await scheduleWithdrawal(input);
  } catch {
    // The client has told the member what the server says.
    logErrorMessage({ fileName: 'ConnectedAccountItem', functionName: 'submitPendingWithdrawal' });
    return false;
  } finally {
    own.isRunning = false;
  }
}
