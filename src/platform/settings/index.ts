/**
 * What the adapters of the phone and of outside services are told from outside. Each name stands in
 * `.env.example`. A service without its key stays off.
 *
 * Metro replaces `process.env.EXPO_PUBLIC_…` only where the whole name is written out.
 */
const SANDBOX = 'http://localhost:4600';

/** "same-origin" lets one server hand out the web build and answer its requests. */
export function host(value: string | undefined): string {
  if (value === 'same-origin') return globalThis.location.origin;
  return (value || SANDBOX).replace(/\/+$/, '');
}

export const apiHost = host(process.env.EXPO_PUBLIC_API_HOST);
