import { type OpenFrame, openFrame } from '../standIns/frame';
import { record, takeScripted } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { AuthBrowser, AuthBrowserResult } from './types';

let page: OpenFrame<{ url: string }> | undefined;

/** A script answers "cancel", "dismiss", "fail" or the whole return address; the portal echoes our state. */
function scriptedResult(answer: string, opened: string): AuthBrowserResult {
  if (answer === 'fail') throw new Error('The browser session failed.');
  if (answer === 'cancel' || answer === 'dismiss') return { type: answer };
  const state = new URL(opened).searchParams.get('state');
  const echo = state && !answer.includes('state=') ? `&state=${encodeURIComponent(state)}` : '';
  return { type: 'success', url: answer + echo, isFromPage: true };
}

export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  async open(url, returnUrl) {
    record('authBrowser', 'open', url);
    const answer = takeScripted('authBrowser');
    if (answer !== undefined) return scriptedResult(answer, url);
    if (!hasPage) return { type: 'cancel' };
    // A page cannot go to the app's own scheme, so it hands the return address over in a message.
    const address = `${url}&returnTo=web&origin=${encodeURIComponent(window.location.origin)}`;
    page = openFrame({
      facility: 'authBrowser',
      title: 'Sign in',
      url: address,
      endsWith: 'zelto-portal-return',
    });
    const end = await page.ended;
    if (!end) return { type: 'cancel' };
    if (!end.url.startsWith(returnUrl))
      throw new Error('The page returned to an address that is not the app.');
    return { type: 'success', url: end.url, isFromPage: true };
  },
  close() {
    page?.close();
    page = undefined;
  },
};
