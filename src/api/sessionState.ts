import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from './alerts';

let session = 0;
let logoutsRunning = 0;

/**
 * A number for the stored pair of tokens. Whoever waits for an answer compares it before and after: work that
 * was started for one member or account must not land in the next one's session.
 */
export const currentSession = (): number => session;

const endings: (() => void)[] = [];

/**
 * What a module remembers for the signed-in member outside the store, such as `ofSession(() => new Map())`. It is
 * emptied the moment the session ends, so that no secret outlives it. Work that goes on after an await keeps the
 * record that it began with, and cannot write into the next member's.
 */
export function ofSession<State extends object>(create: () => State): () => State {
  let state: State | undefined;
  endings.push(() => {
    state = undefined;
  });
  return () => {
    state ??= create();
    return state;
  };
}

const waiting = new Set<() => void>();

/** Does something once, at the end of this session. The answer takes it back. */
export function atSessionEnd(work: () => void): () => void {
  waiting.add(work);
  return () => {
    waiting.delete(work);
  };
}

export function startNewSession(): void {
  session += 1;
  for (const end of endings) end();
  const due = [...waiting];
  waiting.clear();
  for (const work of due) work();
}

/** The member has left in the meantime: nobody is there to be told. Its cause is how the request itself failed, if it did. */
export class SessionOverError extends Error {
  constructor(cause?: unknown) {
    super('The session of this request is over.', { cause });
  }
}

/** Throws when the session is over for which some work was started. */
export function requireSession(started: number | undefined, failure?: unknown): void {
  if (started !== session) throw new SessionOverError(failure);
}

export const isLoggingOut = (): boolean => logoutsRunning > 0;

/**
 * Every logout runs in here. What was started for the member is over with its first step, a session that is still
 * loading too. Its own requests may be refused, which must not start another logout.
 */
export async function whileLoggingOut<T>(logout: () => Promise<T>): Promise<T> {
  startNewSession();
  logoutsRunning += 1;
  try {
    return await logout();
  } finally {
    logoutsRunning -= 1;
  }
}

/** For whoever finds themselves at the front door without having asked for it. */
export const tellLoggedOut = (why = 'Please sign in again.') =>
  showAlert({ level: ZeltoNotificationLevel.INFO, title: 'You’ve been logged out', message: why });

/** For whoever finds themselves in another account, which they have opened on another phone. */
export const tellSwitched = () =>
  showAlert({
    level: ZeltoNotificationLevel.INFO,
    title: 'You’ve switched accounts',
    message: 'This is the account that you opened last.',
  });

/**
 * The backend refused the session: the member is led out, and told so. Does nothing while a logout runs, or when the refused
 * request belongs to a session that is over. Answers whether the session was ended.
 */
export function forceLogout(refusedSession = session, why?: string): boolean {
  if (isLoggingOut() || refusedSession !== session) return false;
  // No page may say over it that something of the member's has failed.
  startNewSession();
  void NavigationService.throttledReset('AuthCheck', { logout: true });
  tellLoggedOut(why);
  return true;
}
