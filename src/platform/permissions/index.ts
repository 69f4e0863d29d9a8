import { standIns } from '../standIns';
import { ask } from '../standIns/ask';
import { coverApp } from '../standIns/outside';
import { answeredPermission, answerPermission } from '../standIns/permissions';
import { takeScripted } from '../standIns/script';
import { hasPage } from '../standIns/storage';
import type { Permission, PermissionState, Permissions } from './types';

const NOTIFICATIONS = 'notifications';

type Name = Permission | typeof NOTIFICATIONS;

const subjects: Record<Name, string> = {
  'ios.locationAlways': 'your location',
  'ios.locationWhenInUse': 'your location while you use it',
  'ios.contacts': 'your contacts',
  'ios.calendars': 'your calendar',
  'ios.camera': 'the camera',
  'android.fineLocation': 'your location',
  'android.coarseLocation': 'roughly where you are',
  'android.backgroundLocation': 'your location all the time',
  'android.readContacts': 'your contacts',
  'android.readCalendar': 'your calendar',
  'android.writeCalendar': 'your calendar',
  'android.camera': 'the camera',
  notifications: 'notifications',
};

/** Whoever may know more may know less. */
const included: Partial<Record<Name, Name>> = {
  'ios.locationWhenInUse': 'ios.locationAlways',
  'android.coarseLocation': 'android.fineLocation',
};

/**
 * From the browser's words to the app's, which differ: its 'denied' is final for the page and
 * becomes 'blocked', while 'prompt' can still be asked and becomes 'denied'.
 */
const states: Record<string, PermissionState> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

/** The browser's own permission, where it has one of that kind. */
const real: Partial<Record<Name, { name: PermissionName; request(): Promise<unknown> }>> = {};

if (hasPage) {
  const location = {
    name: 'geolocation' as const,
    // Asking for a position makes the browser put its question. Success and failure both resolve,
    // since only the permission counts and `check` reads that afterwards.
    request: () =>
      new Promise((done) => navigator.geolocation.getCurrentPosition(done, done, { timeout: 10000 })),
  };
  real['ios.locationAlways'] = location;
  real['android.fineLocation'] = location;
  real[NOTIFICATIONS] = { name: 'notifications', request: () => Notification.requestPermission() };
}

function belongsElsewhere(name: Name) {
  // With 'ios' as the system, 'android.camera' belongs elsewhere. Notifications carry no prefix
  // and exist on both.
  return name !== NOTIFICATIONS && !name.startsWith(`${standIns.get('os')}.`);
}

async function check(name: Name): Promise<PermissionState> {
  if (belongsElsewhere(name)) return 'unavailable';
  const answered = answeredPermission(name);
  // A choice of only some contacts is remembered as 'limited' but told as 'granted'.
  if (answered) return answered === 'limited' ? 'granted' : answered;
  const wider = included[name];
  // Only a granted wider permission decides. Otherwise the narrower one goes on to its own answer,
  // so it can still be asked for by itself.
  if (wider && (await check(wider)) === 'granted') return 'granted';
  const own = real[name];
  if (!own) return 'denied';
  const { state } = await navigator.permissions.query({ name: own.name });
  return states[state] ?? 'denied';
}

async function askMember(name: Name, before: PermissionState): Promise<PermissionState> {
  const scripted = takeScripted('permissions');
  if (scripted) {
    // A scripted answer comes before the checks below, so it replaces even an earlier 'blocked'.
    answerPermission(name, scripted as PermissionState);
    return check(name);
  }
  // A phone asks once; afterwards only its settings page changes the answer.
  if (answeredPermission(name) === 'blocked') return 'blocked';
  // Only 'denied' leaves something to ask. What is granted already, or blocked by the browser, is
  // returned without a question.
  if (before !== 'denied') return before;
  const own = real[name];
  if (own) {
    // The browser keeps this answer itself, so nothing is noted here.
    await own.request();
    return check(name);
  }
  const answer = await ask<PermissionState>({
    facility: 'permissions',
    title: `“Zelto” would like to use ${subjects[name]}`,
    choices: [
      { answer: 'granted', label: 'Allow' },
      ...(name === 'ios.contacts' ? [{ answer: 'limited' as const, label: 'Only some contacts' }] : []),
      { answer: 'blocked', label: 'Don’t allow' },
    ],
  });
  answerPermission(name, answer);
  return check(name);
}

async function request(name: Name): Promise<PermissionState> {
  const before = await check(name);
  return before === 'unavailable' ? before : coverApp(() => askMember(name, before));
}

export const permissions: Permissions = {
  check,
  request,
  async requestMany(names) {
    const answers: Partial<Record<Permission, PermissionState>> = {};
    for (const name of names) answers[name] = await request(name);
    return answers;
  },
  checkNotifications: () => check(NOTIFICATIONS),
  requestNotifications: () => request(NOTIFICATIONS),
};
