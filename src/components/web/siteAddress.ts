import { settings } from '@/constants/settings';

/** A development host without a certificate. */
const isThisMachine = (host: string) => /^(localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/.test(host);

const siteScheme = isThisMachine(settings.siteHost) ? 'http:' : 'https:';

/** The full address of a page that callers name by host and path alone. */
export const withScheme = (hostAndPath: string) => `${siteScheme}//${hostAndPath}`;

/**
 * Whether the app may show the page itself: only those of our own web site. The address is taken apart, since a
 * search for the name in it would also find it in another site's path or in the name of a look-alike.
 */
export function isSitePage(address: string): boolean {
  const url = URL.canParse(address) ? new URL(address) : undefined;
  if (url?.protocol !== siteScheme) return false;
  return url.host === settings.siteHost || url.host.endsWith(`.${settings.siteHost}`);
}

/** Nobody can listen in on this machine itself. */
export function isSecure(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host } = new URL(address);
  return protocol === 'https:' || (protocol === 'http:' && isThisMachine(host));
}
