import type { StartPicture } from './types';

/** A browser shows nothing before the page. */
export const startPicture: StartPicture = { keep() {}, hide() {} };
