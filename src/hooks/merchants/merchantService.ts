import { logError } from '@/api/logger';
import { memberFetch } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { currentSession } from '@/api/sessionState';
import { AlertType } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { MerchantListRecord } from '@/store/records/merchants';

interface MerchantPage {
  merchants?: MerchantListRecord[];
  total_count?: number;
}

/** A question to the merchant service. It is never repeated: whoever needs the answer asks again. */
export async function askMerchantService<Answer>(
  path: '/merchant/data' | '/merchant/rates',
  body: object,
  messageForCreated: string,
): Promise<Answer | null> {
  const response = await memberFetch(path, { method: 'POST', body: { ...body }, retryLimit: 0 });
  if (response.status !== 200) throw new ClientError(messageForCreated, { user_friendly: true });
  return response.json();
}

const pagesWithRates = ['HomePage', 'TabPay', 'PayMerchantsFullList', 'MerchantDetails'] as const;

/**
 * The member reads it in a native dialog, unless the backend's own record asks for something else. Who is elsewhere, on the
 * PIN pad perhaps, is not interrupted for rates that load behind it.
 */
export function tellOfMissingRates(error: unknown, isTold: boolean) {
  parseError(error, {
    loggerDetails: { fileName: 'getMerchants', functionName: 'getMerchantsAndOffersRS' },
    showNotification: !isTold && pagesWithRates.some((page) => NavigationService.isInFront(page)),
    fallbackError: {
      message: 'Something went wrong, please try again.',
      user_friendly: true,
    },
    notificationOptions: { type: AlertType.ALERT_DIALOG },
  });
}

/** Merchants by their ids, or a page of a search. Undefined when the request failed: the list that they are for says so. */
export async function getMerchantData(
  wanted: { merchantsIds: string[] } | { limit: number; offset: number; keyword: string },
): Promise<MerchantPage | undefined> {
  const session = currentSession();
  try {
    const page = await askMerchantService<MerchantPage>(
      '/merchant/data',
      wanted,
      'Server error while getting merchants list. Please try again.',
    );
    return page ?? undefined;
  } catch (error) {
    if (session === currentSession()) {
      logError(error, { fileName: 'useMerchants', functionName: '_getMerchantsAndCount' });
    }
    return undefined;
  }
}
