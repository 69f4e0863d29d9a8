/*
 * Plays the phone's system in a browser, and without a page in tests. App state, addresses and the
 * back button arrive as outside events, whether the browser or a test caused them, and handlers
 * subscribe to those. Dialogs and settings pages become questions through `ask`, which a script
 * can answer.
 */
import { standIns } from '../standIns';
import { ask } from '../standIns/ask';
import { coverApp, emitOutside, onOutside } from '../standIns/outside';
import { answerEveryPermission } from '../standIns/permissions';
import { record } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { System } from './types';

/**
 * A set keeps the order of registration, which the back button relies on, and holds the same
 * function only once.
 */
const backHandlers = new Set<() => boolean>();

/**
 * Without a page there is no visibility to read, so the app counts as active from the start.
 */
let isActive = !hasPage || document.visibilityState === 'visible';
// The first to hear of it: whoever else does may ask.
onOutside('appState', ({ state }) => {
  isActive = state === 'active';
});

onOutside('hardwareBack', () => {
  // The newest handler is asked first, until one takes the press.
  [...backHandlers].reverse().some((handler) => handler());
});

if (hasPage) {
  // Sent as an outside event and not written to `isActive` directly, so that the flag and the
  // subscribers change together.
  document.addEventListener('visibilitychange', () => {
    emitOutside({
      type: 'appState',
      state: document.visibilityState === 'visible' ? 'active' : 'background',
    });
  });
  // Escape serves as the back button, whatever system is set.
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') emitOutside({ type: 'hardwareBack' });
  });
}

async function answerSettings(title: string) {
  const answer = await ask({
    facility: 'settings',
    title,
    text: "The phone's settings page for the app.",
    choices: [
      { answer: 'back', label: 'Back to the app' },
      { answer: 'allow', label: 'Allow everything' },
      { answer: 'deny', label: 'Allow nothing', destructive: true },
    ],
    backdrop: 'back',
  });
  // `back` changes no permission.
  if (answer === 'allow') answerEveryPermission('granted');
  if (answer === 'deny') answerEveryPermission('blocked');
}

/**
 * Passing true reports `background` on either system. The permissions are changed before `active`
 * is announced, so a handler that checks them on return sees the new ones.
 */
const settingsPage = (title: string) => coverApp(() => answerSettings(title), true);

export const system: System = {
  async openUrl(url) {
    // Noted even without a page, where no window opens.
    record('system', 'openUrl', url);
    if (hasPage) window.open(url, '_blank', 'noopener');
  },
  // A page cannot tell which apps there are.
  canOpenUrl: async (url) => /^https?:/i.test(url),
  launchUrl: async () => standIns.get('launchUrl'),
  openSettings: () => settingsPage('Zelto settings'),
  openNotificationSettings: () => settingsPage('Zelto notifications'),
  dialog(title, message, buttons = [{ text: 'OK' }], options) {
    record('system', 'dialog', title, message);
    // The text of a button is also its answer, so a script names a button by what it says. If two
    // share a text, the first is pressed.
    const choices = buttons.map(({ text, style }) => ({
      answer: text,
      label: text,
      destructive: style === 'destructive',
    }));
    const backdrop = options?.cancelable ? '' : undefined;
    ask({ facility: 'dialog', title, text: message, choices, backdrop, unattended: '', isInApp: true }).then(
      (answer) => {
        const pressed = buttons.find(({ text }) => text === answer);
        // A button without `onPress` still counts as pressed. `onDismiss` is left for answers that
        // match no button.
        if (pressed) pressed.onPress?.();
        else options?.onDismiss?.();
      },
    );
  },
  isActive: () => isActive,
  onAppState: (handler) => onOutside('appState', ({ state }) => handler(state)),
  onAddress: (handler) => onOutside('address', ({ url }) => handler(url)),
  onHardwareBack(handler) {
    backHandlers.add(handler);
    return () => {
      backHandlers.delete(handler);
    };
  },
  dismissKeyboard() {
    // The focused element can be missing or not an HTML element, hence the check before `blur`.
    if (hasPage && document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
