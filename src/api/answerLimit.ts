import { settings } from '@/constants/settings';

/** Longer than any of our services takes. Whatever it would still answer, the member has given up. */
export const ANSWER_LIMIT_MS = 35_000;
/** Pictures leave a phone slowly. */
const UPLOAD_LIMIT_MS = 4 * ANSWER_LIMIT_MS;
const LONGEST_TEXT = 100_000;

export const urlOf = (input: RequestInfo | URL) => (input instanceof Request ? input.url : String(input));

const isBelow = (url: string, hosts: string[]) => hosts.some((host) => url.startsWith(`${host}/`));

/** Our own services. The others that the settings name belong to somebody else, or may. */
export const isOurs = (input: RequestInfo | URL) =>
  isBelow(urlOf(input), [settings.apiHost, settings.socialHost, settings.identityHost, settings.contentHost]);

const timedHosts = () =>
  Object.entries(settings).flatMap(([name, host]) =>
    name.endsWith('Host') && name !== 'siteHost' ? host : [],
  );

/** Whether the app itself asks there, and not a library that talks to a service of its own. */
export const isKnownHost = (input: RequestInfo | URL) => isBelow(urlOf(input), timedHosts());

/** How long to wait for an answer. Only the hosts of the settings are held to it: what other services do is theirs. */
export function answerLimit(input: RequestInfo | URL, body: BodyInit | null | undefined): number | undefined {
  if (!isKnownHost(input)) return undefined;
  const isUpload = !!body && (typeof body !== 'string' || body.length > LONGEST_TEXT);
  return isUpload ? UPLOAD_LIMIT_MS : ANSWER_LIMIT_MS;
}
