/*
 * Records what is asked of the help centre and shows a question where a phone would open a page. A
 * flag in memory says whether somebody is logged in, unidentified visitors included. The three
 * `show` calls depend on it through `open`, so one of the logins has to come first.
 */
import { ask } from '../standIns/ask';
import { record } from '../standIns/script';
import type { HelpCentre } from './types';

let isLoggedIn = false;

function logIn(call: string, ...args: unknown[]) {
  record('helpCentre', call, ...args);
  isLoggedIn = true;
}

async function open(page: string, text: string) {
  // Checked before recording, so a refused page leaves no entry.
  if (!isLoggedIn) throw new Error('Nobody is logged in to the help centre.');
  record('helpCentre', 'open', page);
  const answer = await ask({
    facility: 'helpCentre',
    title: page,
    text,
    choices: [
      { answer: 'succeed', label: 'Close' },
      { answer: 'fail', label: 'Let it fail', destructive: true },
    ],
    backdrop: 'succeed',
  });
  // The call settles only after the question is answered, and the message names the page that was
  // refused.
  if (answer === 'fail') throw new Error(`The help centre could not open "${page}".`);
}

export const helpCentre: HelpCentre = {
  // Records the call without the hash.
  setUserHash: async () => record('helpCentre', 'setUserHash'),
  loginUser: async ({ userId }) => logIn('loginUser', userId),
  loginUnidentified: async () => logIn('loginUnidentified'),
  isLoggedIn: async () => isLoggedIn,
  async logout() {
    record('helpCentre', 'logout');
    isLoggedIn = false;
  },
  showMessenger: () => open('Support messages', 'Here a phone shows the conversation with support.'),
  showHelpCenter: () => open('Help centre', 'Here a phone shows the list of help articles.'),
  showArticle: (id) => open(`Help article ${id}`, 'Here a phone shows this article of the help centre.'),
};
