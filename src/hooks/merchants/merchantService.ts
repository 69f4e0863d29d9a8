import { memberFetch } from '@/api/memberRequest';
import { type ParseErrorOptions, parseError } from '@/api/parseError';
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
): Promise<Answer> {
  const response = await memberFetch(path, { method: 'POST', body: { ...body }, retryLimit: 0 });
  if (response.status !== 200) throw new ClientError(messageForCreated, { user_friendly: true });
  return response.json();
}

const pagesWithShops = ['TabPay', 'PayMerchantsFullList', 'MerchantDetails'] as const;

/**
 * The member reads it in a native dialog, unless the backend's own record asks for something else. Who is elsewhere, on the
 * PIN pad perhaps, is not interrupted for shops that load behind it.
 */
export function reportMerchantFailure(error: unknown, loggerDetails: ParseErrorOptions['loggerDetails']) {
  parseError(error, {
    loggerDetails,
    showNotification: pagesWithShops.some((page) => NavigationService.isInFront(page)),
    fallbackError: {
      message: 'Something went wrong, please try again.',
      user_friendly: true,
    },
    notificationOptions: { type: AlertType.ALERT_DIALOG },
  });
}

/** Merchants by their ids, or a page of a search. Nothing when the request failed; the member knows by then. */
export async function getMerchantData(
  wanted: { merchantsIds: string[] } | { limit: number; offset: number; keyword: string },
): Promise<MerchantPage | undefined> {
  const session = currentSession();
  try {
    return await askMerchantService<MerchantPage>(
      '/merchant/data',
      wanted,
      'Server error while getting merchants list. Please try again.',
    );
  } catch (error) {
    if (session === currentSession()) {
      reportMerchantFailure(error, { fileName: 'useMerchants', functionName: '_getMerchantsAndCount' });
    }
    return undefined;
  }
}
