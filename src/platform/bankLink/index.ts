import { apiHost } from '../settings';
import { openFrame } from '../standIns/frame';
import { record, takeScripted } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { BankLink } from './types';

async function publicToken(linkToken: string): Promise<string | null> {
  const answer = takeScripted('bankLink');
  if (answer !== undefined) return answer === 'succeed' ? `public-${linkToken}` : null;
  if (!hasPage) return null;
  const query = new URLSearchParams({ token: linkToken, origin: window.location.origin });
  const page = openFrame<{ publicToken: string }>({
    facility: 'bankLink',
    title: 'Link your bank',
    url: `${apiHost}/sandbox/bank-link?${query}`,
    endsWith: 'zelto-bank-link',
  });
  return (await page.ended)?.publicToken ?? null;
}

export const bankLink: BankLink = {
  open({ token, onSuccess, onExit }) {
    record('bankLink', 'open');
    publicToken(token).then((linked) => (linked ? onSuccess({ publicToken: linked }) : onExit()));
  },
};
