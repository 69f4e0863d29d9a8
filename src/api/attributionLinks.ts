import { attribution } from '@/platform/attribution';
import { setBranchParams } from '@/store/actions';
import type { AppDispatch } from '@/store/store';
import { withoutLinkSecrets } from '@/utils/linkSecrets';
import { EventName, emitEvent, type LinkParams } from './eventBus';
import { logError, logInfo } from './logger';
import { extractAndStoreAttributionInfo } from './marketingAttribution';
import { errorText, failureJson } from './redact';

/** The service's standard names of the events that the app logs. */
export const BranchEvent = { Purchase: 'PURCHASE', CompleteRegistration: 'COMPLETE_REGISTRATION' } as const;

/** Each text with commas becomes the list of its parts. */
export function formatParams(params: LinkParams): LinkParams {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'string' && value.includes(',') ? value.split(',') : value,
    ]),
  );
}

/** An opening without a link is reported too, with nothing but the service's own marks. */
export const isLink = (params: LinkParams) => Object.keys(params).some((name) => !name.startsWith('+'));

function openLink(params: LinkParams | undefined, dispatch: AppDispatch) {
  const text = withoutLinkSecrets(JSON.stringify(params ?? {}));
  const safe: LinkParams = JSON.parse(text);
  logInfo(`branch params: ${text}`);
  // What an invitation brought has to last until its visitor signs up.
  if (params && isLink(params)) dispatch(setBranchParams(text));
  extractAndStoreAttributionInfo(safe);
  // Changing the phone number needs its token; it travels in this event and nowhere else.
  const jwtToken = params?.jwtToken;
  emitEvent({
    name: EventName.DEEP_LINK,
    data: {
      params: formatParams(jwtToken === undefined ? safe : { ...safe, jwtToken }),
      source: 'branch',
      url: safe['~referring_link'] as string | undefined,
    },
  });
}

let stop: (() => void) | undefined;

/** Links that open the app, and the service that tells where they came from. */
export const branch = {
  /** Every opening of the app is reported, also one without a link. A second call takes the first one's place. */
  initiateBranchSDK(dispatch: AppDispatch): void {
    stop?.();
    stop = attribution.subscribe(({ error, params }) => {
      if (error) logError(`Error from Branch: ${failureJson(error)}`);
      else openLink(params, dispatch);
    });
  },
  setIdentity(userId: string): void {
    try {
      attribution.setIdentity(userId);
    } catch (error) {
      logError(error, { fileName: 'branch', functionName: 'setIdentity' });
    }
  },
  async logout(): Promise<void> {
    try {
      await attribution.logout();
    } catch (error) {
      logError(errorText(error), { fileName: 'branch', functionName: 'logout' });
    }
  },
  /** The caller logs events on the object and releases it. */
  createBranchUniversalObject: (identifier: string) => attribution.createObject(identifier),
};
