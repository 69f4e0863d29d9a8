import dayjs, { type ManipulateType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { asyncStore } from '@/platform/asyncStore';
import type { LinkParams } from './eventBus';
import { logError } from './logger';

/** Which campaign and which affiliate click brought the member in. */
export interface AttributionInfo {
  utm_campaign?: string;
  utm_source?: string;
  utm_medium?: string;
  /** Local time. */
  receivedDateTime?: string;
  /** A number and a unit of the date library, such as "7d". */
  expires?: string;
  impact_click_id?: string;
}

const STORAGE_KEY = 'attribution-info';
const RECEIVED_PATTERN = 'MM/DD/YYYY hh:mm:ss a';
const IMPACT_PARTNER = 'a_impact_radius';

/** What a campaign needs. A longer header would make every request of the app fail, after each restart again. */
const LONGEST_VALUE = 200;

let info: AttributionInfo = {};

/** A text or a number, or a list of them as one text. Nothing else of a link can stand in a header. */
function shortText(value: unknown): string | undefined {
  const parts = (Array.isArray(value) ? value : [value]).filter(
    (part) => typeof part === 'string' || typeof part === 'number',
  );
  return parts.length > 0 ? parts.join(',').slice(0, LONGEST_VALUE) : undefined;
}

/** Links bring anything, and an earlier version may have stored it. */
function withoutExcess(record: object): AttributionInfo {
  const fields = Object.entries(record).map(([name, value]) => [name, shortText(value)] as const);
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

/** Links bring anything, and no campaign is worth a failed request: what goes wrong here ends in the log. */
function caught<Result>(doing: string, work: () => Result): Result | undefined {
  try {
    return work();
  } catch (failure) {
    logError(`Error ${doing}. Error: ${failure}`);
    return undefined;
  }
}

async function replaceInfo(next: AttributionInfo, doing: string) {
  info = next;
  try {
    await asyncStore.set(STORAGE_KEY, JSON.stringify(next));
  } catch (failure) {
    logError(`Error ${doing}. Error: ${failure}`);
  }
}

export async function loadAttributionInfo(): Promise<void> {
  const atStart = info;
  try {
    const stored = await asyncStore.get(STORAGE_KEY);
    // A link that opened the app meanwhile is newer.
    if (stored && info === atStart) info = withoutExcess(JSON.parse(stored) ?? {});
  } catch (failure) {
    logError(`Error loading attribution-info from storage. Error: ${failure}`);
  }
}

/** The affiliate click that was stored last. */
export const storedClickId = (): string | undefined => info.impact_click_id;

function extractAttributionInfo(params: LinkParams): object | undefined {
  const campaign = {
    utm_campaign: params.utm_campaign || params['~campaign'],
    utm_source: params.utm_source || params['~channel'],
    utm_medium: params.utm_medium || params['~feature'],
  };
  const hasCampaign = Object.values(campaign).some(Boolean);
  const partner = params.$3p;
  if (!hasCampaign && !partner) return undefined;
  return {
    ...(hasCampaign && {
      ...campaign,
      receivedDateTime: dayjs().format(RECEIVED_PATTERN),
      expires: String(params.expires || '7d'),
    }),
    ...(partner === IMPACT_PARTNER && { impact_click_id: params['~click_id'] }),
  };
}

/** Replaces the stored record whole: what the new link does not carry is gone. */
export function extractAndStoreAttributionInfo(params: LinkParams = {}): void {
  const extracted = caught('extracting attribution info from params', () => extractAttributionInfo(params));
  if (extracted) void replaceInfo(withoutExcess(extracted), 'storing attribution-info');
}

function hasExpired({ expires, receivedDateTime }: AttributionInfo): boolean {
  if (!expires) return false;
  const [, amount, unit] = /(\d+)(.*)/.exec(expires) ?? [];
  if (!amount) throw new Error(`no number in "${expires}"`);
  // Here, so that a start without a campaign does not read the library for it.
  dayjs.extend(customParseFormat);
  const received = dayjs(receivedDateTime, RECEIVED_PATTERN);
  return dayjs().isAfter(received.add(Number(amount), unit?.trim() as ManipulateType));
}

const filled = (fields: Record<string, string | undefined>) =>
  Object.entries(fields).flatMap(([name, value]) => (value ? [[name, value] as const] : []));

/**
 * Links bring any text, and one illegal character would make every request of the app fail. So a header carries
 * what is not printable ASCII percent-encoded; what is stored stays as it came.
 */
function headerValue(value: string): string {
  const whole = value.replace(/[\ud800-\udfff]/gu, '\ufffd');
  return whole.replace(/[^\x20-\x7e]+/g, encodeURIComponent);
}

/** Expired campaigns are still sent, until `getAttributionData` finds them. */
export function getAttributionDataHeaders(): Record<string, string> {
  const headers = filled({
    'utm-campaign': info.utm_campaign,
    'utm-source': info.utm_source,
    'utm-medium': info.utm_medium,
    'impact-click-id': info.impact_click_id,
  });
  return Object.fromEntries(headers.map(([name, value]) => [name, headerValue(value)]));
}

/** The same facts as event properties; nothing when no link ever brought any. */
export function getAttributionData(): Record<string, unknown> | undefined {
  if (Object.keys(info).length === 0) return undefined;
  if (caught('checking if attribution info is expired', () => hasExpired(info))) {
    const { impact_click_id } = info;
    void replaceInfo(impact_click_id ? { impact_click_id } : {}, 'removing attribution info');
  }
  return Object.fromEntries(
    filled({
      utmCampaign: info.utm_campaign,
      utmSource: info.utm_source,
      utmMedium: info.utm_medium,
      ImpactClickId: info.impact_click_id,
    }),
  );
}
