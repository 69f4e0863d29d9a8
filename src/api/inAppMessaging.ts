import { settings } from '@/constants/settings';
import { ClientError } from '@/errors';
import { inAppMessaging } from '@/platform/inAppMessaging';
import { delay } from '@/utils/dates';
import { withoutLinkSecrets } from '@/utils/linkSecrets';
import { EventName, emitEvent, type LinkParams } from './eventBus';
import { logError, logInfo } from './logger';
import { extractAndStoreAttributionInfo } from './marketingAttribution';
import { memberRequest } from './memberRequest';
import { redactText } from './redact';

/** A new member first gets to know the app. */
const NEW_MEMBER_WAIT_MS = 10_000;

let starting: Promise<void> | undefined;
let initialised = false;
let hasEmail = false;

export const isDeepLink = (address: string): boolean => /(?:zelto|zizavuvu):\/\//.test(address);

/** A value with commas becomes the list of its parts; a name without "=" gets null. */
export function parseQueryParams(address: string): LinkParams | undefined {
  try {
    const query = address.slice(address.indexOf('?') + 1);
    const decode = (text: string) => decodeURIComponent(text.replace(/\+/g, ' '));
    return Object.fromEntries(
      query
        .split('&')
        .filter(Boolean)
        .map((part) => {
          const [name = '', ...rest] = part.split('=');
          const value = rest.length > 0 ? decode(rest.join('=')) : null;
          return [decode(name), value?.includes(',') ? value.split(',') : value];
        }),
    );
  } catch (error) {
    logError(
      `Error parsing query parameters for url ${withoutLinkSecrets(redactText(address))}. Error: ${error}`,
    );
    return undefined;
  }
}

/** A button in a message asks the app for something; whoever serves that name listens on the event bus. */
export function inAppMessageActionHandler({ type }: { type: string }): boolean {
  emitEvent({ name: type });
  return true;
}

/** True when the app takes the link, false when the service opens it. */
export function urlHandler(url: string): boolean {
  const params = parseQueryParams(url);
  extractAndStoreAttributionInfo(params);
  if (!isDeepLink(url)) return false;
  emitEvent({ name: EventName.DEEP_LINK, data: { params, source: 'iterable', url } });
  return true;
}

/** The service asks again later when it gets nothing. */
export async function getIterableToken(): Promise<string | undefined> {
  try {
    const answer = await memberRequest<{ token?: string }>('/gateway/iterable/token', { retryLimit: 4 });
    if (!answer?.token) throw new ClientError('Response missing Iterable JWT Token!');
    return answer.token;
  } catch (error) {
    logError(error, { fileName: 'iterable/auth', functionName: 'getIterableToken' });
    return undefined;
  }
}

async function initialise(isNewUser: boolean) {
  if (isNewUser) await delay(NEW_MEMBER_WAIT_MS);
  await inAppMessaging.initialize(settings.inAppMessagingKey, {
    customActionHandler: inAppMessageActionHandler,
    urlHandler,
    authHandler: getIterableToken,
    inAppDisplayInterval: 2,
    allowedProtocols: ['tel', 'zelto'],
    useInMemoryStorageForInApps: true,
    expiringAuthTokenRefreshPeriod: 300,
    logApiCalls: false,
  });
  initialised = true;
  logInfo('iterable:initialize completed', {}, true);
}

/** Starts the service once, however many calls come while it starts. After a failure the next call tries again. */
function whenInitialised(isNewUser: boolean): Promise<void> {
  starting ??= initialise(isNewUser).catch((error) => {
    starting = undefined;
    throw error;
  });
  return starting;
}

export function trackScreenVisited(screenName: string): void {
  try {
    inAppMessaging.track('User Visited Screen', { screenName });
  } catch (error) {
    logError(error, { fileName: 'iterable', functionName: 'trackScreenVisited' });
  }
}

/** The service takes visits only once it knows the member. */
export function onScreenVisited(screenName: string): void {
  if (initialised && hasEmail) trackScreenVisited(screenName);
}

export const iterable = {
  async setEmail(email: string | null = null, isNewUser = false): Promise<void> {
    try {
      logInfo('iterable:setEmail triggered', { email, isNewUser }, true);
      await whenInitialised(isNewUser);
      inAppMessaging.setEmail(email || null);
      hasEmail = !!email;
      logInfo('iterable:setEmail completed', { email, isNewUser }, true);
    } catch (error) {
      logInfo(`IterableZelto Received error while initializing Iterable SDK: ${error}`);
    }
  },
  onScreenVisited,
};
