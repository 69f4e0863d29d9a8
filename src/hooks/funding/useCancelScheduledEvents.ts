import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import type { PaymentMethodType } from '@/constants/appEnums';
import { useRunning } from '../generic/useRunning';

/** Rejects when it is not certain that nothing will be taken from the source any more. */
async function cancelScheduledEvents(fundingSourceId: string, type: PaymentMethodType): Promise<unknown> {
  try {
    return await memberRequest(`/cancel-scheduled-events/${fundingSourceId}/${type}`, { method: 'DELETE' });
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
