import { clipboard } from '@/platform/clipboard';
import { sessionReplay } from '@/platform/sessionReplay';
import { ask } from '../standIns/ask';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import { prepare } from './prepare';
import type { Share } from './types';

/** Undefined where the browser has no share sheet, or refuses to open it. */
async function inBrowser(data: ShareData): Promise<boolean | undefined> {
  // A program that steers the browser cannot press the system's sheet, so it gets ours.
  if (!hasPage || !('share' in navigator) || navigator.webdriver) return undefined;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    // Browsers reject with AbortError when the member closes the sheet. That false passes through
    // `??`, so nobody who has just dismissed one sheet is shown another.
    return (error as Error).name === 'AbortError' ? false : undefined;
  }
}

async function byCopying(title: string | undefined, text: string): Promise<boolean> {
  const answer = await ask({
    facility: 'share',
    title: title ?? 'Share',
    text,
    choices: [
      { answer: 'succeed', label: 'Copy' },
      { answer: 'cancel', label: 'Cancel' },
    ],
    backdrop: 'cancel',
  });
  if (answer === 'succeed') await clipboard.setText(text);
  return answer === 'succeed';
}

export const share: Share = async (content) => {
  const { subject, message, url, text } = prepare(content);
  record('share', 'share', { subject, text });
  try {
    return (
      (await inBrowser({ title: subject, text: message, url })) ?? (await byCopying(content.title, text))
    );
  } catch (error) {
    sessionReplay.log('error', `Nothing was shared: ${error}`);
    return false;
  }
};
