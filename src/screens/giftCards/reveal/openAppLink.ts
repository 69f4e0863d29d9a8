/*
 * Tries the app first, then the store page, and shows the dialog when neither has opened.
 */
import { openExternal } from '@/api/openExternal';
import { deviceInfo } from '@/platform/deviceInfo';
import { system } from '@/platform/system';
import type { MerchantAppLink } from './merchantAppLink';

/** Opens the partner's app, or the store page where this phone gets it. */
export async function openAppLink({ deepLink, iosUrl, androidUrl }: MerchantAppLink): Promise<void> {
  // A failed check counts as not installed, so the store page still gets its turn.
  const isInstalled = !!deepLink && (await system.canOpenUrl(deepLink).catch(() => false));
  // An app that is there but doesn't open falls through to the store as well.
  if (isInstalled && (await openExternal(deepLink))) return;
  const storePage = deviceInfo.os === 'ios' ? iosUrl : androidUrl;
  if (storePage && (await openExternal(storePage))) return;
  system.dialog(
    'Problem to open URL',
    "Due to a technical issue, we're not able to open the URL. Please, copy the code directly or contact our support team.",
    [{ text: 'OK' }],
    { cancelable: false },
  );
}
