/*
 * Passes log lines, page names and the member's identity on to FullStory, each call first checking
 * that the replay setting has a value. In development the log also goes to the console, with or
 * without a replay.
 */
import FullStory, { FSPage } from '@fullstory/react-native';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import { consoleLevel } from './consoleLevel';
import type { SessionReplay } from './types';

const on = () => isOn('Session replay', serviceSettings.sessionReplayOrg, 'EXPO_PUBLIC_SESSION_REPLAY_ORG');

const levels = { error: 'Error', info: 'Info', debug: 'Debug' } as const;

export const sessionReplay: SessionReplay = {
  log(level, text, fatal) {
    // biome-ignore lint/suspicious/noConsole: without a replay this is where a developer reads the app's log
    if (__DEV__) console[consoleLevel(level, fatal)](text);
    // A fatal error has no level of its own: log('error', 'x', true) arrives as "FATAL x" at level
    // Error.
    if (on()) FullStory.log(FullStory.LogLevel[levels[level]], fatal ? `FATAL ${text}` : text);
  },
  startPage(name) {
    if (on()) new FSPage(name).start();
  },
  identify(userId, traits) {
    if (on()) FullStory.identify(userId, traits);
  },
  anonymize() {
    if (on()) FullStory.anonymize();
  },
};
