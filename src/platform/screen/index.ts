import { Fragment } from 'react';
import { record } from '../standIns/script';
import type { Screen } from './types';

/** The browser keeps its own chrome; what the app asked for is noted. */
export const screen: Screen = {
  hideStatusBar: () => record('screen', 'hideStatusBar'),
  showStatusBar: (background) => record('screen', 'showStatusBar', background),
  setStatusBarText: (shade) => record('screen', 'setStatusBarText', shade),
  Frame: Fragment,
  lockPortrait: async () => record('screen', 'lockPortrait'),
  lockLandscape: async () => record('screen', 'lockLandscape'),
  allowTurning: async () => record('screen', 'allowTurning'),
  requestTracking: async () => record('screen', 'requestTracking'),
};
