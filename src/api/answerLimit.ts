import { settings } from '@/constants/settings';

/** Longer than any of our services takes. Whatever it would still answer, the member has given up. */
export const ANSWER_LIMIT_MS = 35_000;
/** Pictures leave a phone slowly. */
const UPLOAD_LIMIT_MS = 4 * ANSWER_LIMIT_MS;
const LONGEST_TEXT = 100_000;

const ownHosts = () =>
  Object.entries(settings).flatMap(([name, host]) =>
    name.endsWith('Host') && name !== 'siteHost' ? host : [],
  );

/** How long to wait for an answer. Only our own hosts are held to it: what outside services do is theirs. */
export function answerLimit(input: RequestInfo | URL, body: BodyInit | null | undefined): number | undefined {
  const url = input instanceof Request ? input.url : String(input);
  if (!ownHosts().some((host) => url.startsWith(`${host}/`))) return undefined;
  const isUpload = !!body && (typeof body !== 'string' || body.length > LONGEST_TEXT);
  return isUpload ? UPLOAD_LIMIT_MS : ANSWER_LIMIT_MS;
}
