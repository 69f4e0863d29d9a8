import { asyncStore } from '@/platform/asyncStore';
import { deviceInfo } from '@/platform/deviceInfo';
import { productAnalytics } from '@/platform/productAnalytics';
import { logError } from './logger';
import { getAttributionData } from './marketingAttribution';
import { memberFetch } from './memberRequest';
import { failureJson } from './redact';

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

async function linkUser(userId: string): Promise<Response | undefined> {
  if ((await identifiedUser()) === userId) return undefined;
  try {
    const answer = await memberFetch('/user/segment/identify', { method: 'POST', body: { userId } });
    await asyncStore.set(IDENTIFIED_KEY, userId);
    return answer;
  } catch (error) {
    logError(`Error Identifying user in segment: ${failureJson(error)}`);
    return undefined;
  }
}

const linking = new Map<string, ReturnType<typeof linkUser>>();

/** A sign-in names the member twice at once. */
function linkOnce(userId: string) {
  const link = linking.get(userId) ?? linkUser(userId).finally(() => linking.delete(userId));
  linking.set(userId, link);
  return link;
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
  /** Also has the backend link the member to the service, once for each member who signs in. */
  async identify(userId: string): Promise<Response | undefined> {
    try {
      await productAnalytics.identify(userId);
      const answer = await linkOnce(userId);
      if (answer) return answer;
      await flush();
    } catch (error) {
      logError(error, { fileName: 'segment', functionName: 'identify' });
    }
    return undefined;
  },

  /** The member has left this phone. */
  async forget(): Promise<void> {
    await asyncStore.remove(IDENTIFIED_KEY);
    await productAnalytics.reset();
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
