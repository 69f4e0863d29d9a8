/*
 * Plays the bank-linking service in a browser. Each opening is recorded and a scripted answer is
 * taken first: "fail" rejects, while "cancel", or having no page to draw on, ends in onExit.
 * Otherwise a frame shows the sandbox's page for the token, and its end decides which callback is
 * called.
 */
import { apiHost } from '../settings';
import { openFrame } from '../standIns/frame';
import { record, takeScripted } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { BankLink } from './types';

/** Shows the sandbox's bank. A test can let it stay shut ("fail") or close it ("cancel"); nothing here invents a link. */
export const bankLink: BankLink = {
  async open({ token, onSuccess, onExit }) {
    record('bankLink', 'open');
    const scripted = takeScripted('bankLink');
    if (scripted === 'fail') throw new Error('The bank’s pages did not open.');
    if (scripted === 'cancel' || !hasPage) {
      onExit();
      return;
    }
    const query = new URLSearchParams({ token, origin: window.location.origin });
    const page = openFrame<{ publicToken: string; linkSessionId: string }>({
      facility: 'bankLink',
      title: 'Link your bank',
      url: `${apiHost}/sandbox/bank-link?${query}`,
      endsWith: 'zelto-bank-link',
    });
    // Not awaited, so open settles while the frame is still up. An end without a result counts as
    // the member leaving, without an error code.
    void page.ended.then((result) => {
      if (result) onSuccess({ publicToken: result.publicToken, linkSessionId: result.linkSessionId });
      else onExit();
    });
  },
};
