import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { StartPicture } from './types';

/** A start that has come to nothing by then may have a question or an error to show. */
const LONGEST_MS = 6000;

export const startPicture: StartPicture = {
  keep() {
    void preventAutoHideAsync();
    setTimeout(hide, LONGEST_MS);
  },
  hide,
};
