import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import { consoleLevel } from './consoleLevel';
import type { SessionReplay } from './types';

/**
 * A request's line begins with its whole document, which would flood a terminal. What is said of it comes after the last brace. A
 * document without a name is called after its first field.
 */
const withoutDocument = (text: string) =>
  text
    .slice(text.lastIndexOf('\n') + 1)
    .replace(/^} /, '')
    .replace(/^undefined /, /\{\s*(\w+ )/.exec(text)?.[1] ?? '');

/** The page's console takes the place of the replay service's log. */
export const sessionReplay: SessionReplay = {
  log(level, text, fatal) {
    record('sessionReplay', 'log', level, text, fatal ?? false);
    // The browser itself tells what nobody has caught.
    if (!hasPage || fatal) return;
    // biome-ignore lint/suspicious/noConsole: this is where a developer reads the app's log
    console[consoleLevel(level)](level === 'debug' ? withoutDocument(text) : text);
  },
  startPage: (name) => record('sessionReplay', 'startPage', name),
  identify: (userId, traits) => record('sessionReplay', 'identify', userId, traits),
  anonymize: () => record('sessionReplay', 'anonymize'),
};
