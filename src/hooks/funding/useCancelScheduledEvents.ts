import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import type { PaymentMethodType } from '@/constants/appEnums';
import { useRunning } from '../generic/useRunning';

/** Rejects when it is not certain that nothing will be taken from the source any more. */
async function cancelScheduledEvents(fundingSourceId: string, type: PaymentMethodType): Promise<unknown> {
  try {
    return await memberRequest(`/cancel-scheduled-events/${fundingSourceId}/${type}`, {
      method: 'DELETE',
      headers: { 'app-version': LOCAL_APP_VERSION },
    });
  } catch (error) {
    parseError(error, {
      loggerDetails: { fileName: 'useCancelScheduledEvents', functionName: 'cancelScheduledEvents' },
    });
    throw error;
  }
}

/** Calls off what was to be paid from a funding source later. */
export function useCancelScheduledEvents() {
  const [loading, run] = useRunning();
  return {
    loading,
    cancelScheduledEventsByFundingSourceId: (...which: Parameters<typeof cancelScheduledEvents>) =>
      run(() => cancelScheduledEvents(...which)),
  };
}
