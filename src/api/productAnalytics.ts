import { settings } from '@/constants/settings';
import { asyncStore } from '@/platform/asyncStore';
import { deviceInfo } from '@/platform/deviceInfo';
import { productAnalytics } from '@/platform/productAnalytics';
import { logError } from './logger';
import { getAttributionData } from './marketingAttribution';
import { failureJson } from './redact';
import fetchRest from './rest';
import { getToken } from './tokens';

/** The only events that the app itself tracks. */
export const SegmentEventName = {
  APPLICATION_INSTALLED: 'Application Installed',
  APPLICATION_OPENED: 'Application Opened',
  APPLICATION_UPDATED: 'Application Updated',
} as const;

export type SegmentEvent = (typeof SegmentEventName)[keyof typeof SegmentEventName];

const IDENTIFIED_KEY = 'user-identified-segment';

/** Events that tell the affiliate network which click they came from. */
export const isImpactEvent = (event: string): boolean => event === SegmentEventName.APPLICATION_INSTALLED;

async function identifiedUser(): Promise<string | null> {
  try {
    return await asyncStore.get(IDENTIFIED_KEY);
  } catch (error) {
    logError(`Error loading user-identified-segment from storage. Error: ${error}`);
    return null;
  }
}

async function linkUser(userId: string, token: string | null): Promise<Response | undefined> {
  try {
    const answer = await fetchRest(`${settings.apiHost}/api/v2/user/segment/identify`, {
      method: 'POST',
      cache: 'no-cache',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ userId }),
    });
    await asyncStore.set(IDENTIFIED_KEY, userId);
    return answer;
  } catch (error) {
    logError(`Error Identifying user in segment: ${failureJson(error)}`);
    return undefined;
  }
}

async function flush() {
  try {
    await productAnalytics.flush();
  } catch (error) {
    logError(`segment.flush Error: ${error}`);
    logError(error, { fileName: 'segment', functionName: 'flush' });
  }
}

export const segment = {
  /** Also has the backend link the member to the service, once for each member on this phone. */
  async identify(userId: string): Promise<Response | undefined> {
    try {
      await productAnalytics.identify(userId);
      const token = await getToken();
      if ((await identifiedUser()) !== userId) {
        const answer = await linkUser(userId, token);
        if (answer) return answer;
      }
      await flush();
    } catch (error) {
      logError(error, { fileName: 'segment', functionName: 'identify' });
    }
    return undefined;
  },

  async screen(name: string, properties?: Record<string, unknown>): Promise<void> {
    try {
      await productAnalytics.screen(name, properties);
    } catch (error) {
      logError(error, { fileName: 'segment', functionName: 'screen' });
    }
  },

  /** The caller's properties take the place of the attribution data. */
  track(event: SegmentEvent, properties?: Record<string, unknown>): void {
    const { ImpactClickId, ...campaign } = getAttributionData() ?? {};
    const attribution = isImpactEvent(event) && ImpactClickId ? { ...campaign, ImpactClickId } : campaign;
    productAnalytics
      .track(event, { build: deviceInfo.build, version: deviceInfo.version, ...(properties ?? attribution) })
      .catch((error) =>
        logError(error, {
          fileName: 'segment/events',
          functionName: 'trackApplicationLifecycleEvent',
          loggerMsg: `Unable to track segment ${event} lifecycle event!`,
        }),
      );
  },
};
