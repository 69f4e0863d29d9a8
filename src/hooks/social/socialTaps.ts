import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { currentSession, ofSession } from '@/api/sessionState';
import { getErrorStatus } from '@/errors/errorRecords';
import { haptics } from '@/platform/haptics';
import { inOrder } from '../generic/inOrder';

const sendInOrder = inOrder();

interface Switched {
  /** What the service holds, as far as it has answered. */
  saved: boolean;
  shown: boolean;
  /** The number of the last tap on it. */
  latest: number;
}

const memberTaps = ofSession(() => ({ made: 0, switches: new Map<string, Switched>() }));

const isAnswered = (error: unknown) => CombinedGraphQLErrors.is(error) || !!getErrorStatus(error);

/**
 * Whatever got no answer may have been carried out: a post could be public by now and still be shown as private. Everything
 * here may happen twice, so it is sent once more, and its answer tells.
 */
async function sendUntilKnown<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const session = currentSession();
  try {
    return await send();
  } catch (error) {
    if (isAnswered(error) || session !== currentSession()) throw error;
    return send();
  }
}

/** For what the member changes about profiles and posts: the service hears of it in the order of the taps. */
export function sendTap<Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> {
  memberTaps().made += 1;
  return sendInOrder(() => sendUntilKnown(send));
}

/**
 * Loads what taps change. An answer from before a tap would undo it on the screen, so the service hears of all taps first,
 * and is asked again when another one came meanwhile.
 */
export async function loadAfterTaps<Answer>(load: () => Promise<Answer>): Promise<Answer> {
  const session = currentSession();
  await sendInOrder(async () => {});
  const { made } = memberTaps();
  const answer = await load();
  const isOutdated = session === currentSession() && made !== memberTaps().made;
  return isOutdated ? loadAfterTaps(load) : answer;
}

interface SwitchTap {
  /** What is switched, such as the like of one post. */
  of: string;
  isOn: boolean;
  /** Tells all pages. */
  show: (isOn: boolean) => void;
  /** Answers whether the service has accepted it. */
  send: () => Promise<boolean>;
}

/**
 * Shows a follow or a like at once, and what holds again when the service refuses it. Only the last of several quick taps
 * can turn back. Answers whether what shows is what the member wants.
 */
export async function switchAtOnce({ of, isOn, show, send }: SwitchTap): Promise<boolean> {
  const taps = memberTaps();
  const switched = taps.switches.get(of) ?? { saved: !isOn, shown: !isOn, latest: 0 };
  // The second tap of a double tap, which no drawing came before.
  if (switched.shown === isOn) return true;
  switched.shown = isOn;
  taps.switches.set(of, switched);
  show(isOn);
  haptics.success();
  const answer = sendTap(send).catch(() => false);
  const own = taps.made;
  switched.latest = own;
  const isAccepted = await answer;
  // The member has left: nothing of it may show to the next one.
  if (taps !== memberTaps()) return true;
  if (isAccepted) switched.saved = isOn;
  if (switched.latest !== own) return true;
  taps.switches.delete(of);
  if (switched.saved === isOn) return true;
  show(!isOn);
  haptics.failure();
  return false;
}
