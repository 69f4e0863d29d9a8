import { emitOutside, type OutsideEvent } from './outside';
import { clearScript, recorded, scriptNext } from './script';
import { changeSetting, type StandInSettings, setting } from './settings';
import { clearStorage, hasPage } from './storage';

/**
 * Steers the browser versions of the phone's facilities. A journey in a browser finds it as
 * `window.zeltoStandIns`.
 */
export const standIns = {
  /** What the facility answers at its next question, without asking. Several calls queue up. */
  next: scriptNext,
  /** What the outside services were told so far. */
  calls: recorded,
  get: setting,
  set: changeSetting,
  /** A push message, a link, a press on the back button: whatever comes from outside the app. */
  send(event: OutsideEvent) {
    emitOutside(event);
  },
  /** A fresh phone: nothing stored, scripted or recorded. */
  reset() {
    clearScript();
    clearStorage();
  },
};

export type { OutsideEvent, StandInSettings };

declare global {
  interface Window {
    zeltoStandIns: typeof standIns;
  }
}

if (hasPage) window.zeltoStandIns = standIns;
