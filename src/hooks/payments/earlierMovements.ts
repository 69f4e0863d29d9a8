import { type MovementKind, movementText } from '@zelto/backend-constants/sentOnce';
import { hideAlert, showAlert } from '@/api/alerts';
import { askAgainLater, lookAgainLater } from '@/api/askAgain';
import { endUnclearDecline } from '@/api/declineAlerts';
import { logError } from '@/api/logger';
import {
  endAttempt,
  endKnownAttempt,
  failureSeen,
  isEndKnown,
  isUntold,
  ownAttempts,
  placedSeen,
} from '@/api/movementAttempts';
import { serverNow } from '@/api/serverClock';
import { currentSession, ofSession, requireSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { NotPaidAgain, placeOf, UNCONFIRMED } from '@/errors';
import { store } from '@/store/store';
import { DAY_MS, formatDate } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { within } from '@/utils/within';
import { endPaid, type IsOwn } from '../app/closePages';
import { askInDialog } from '../generic/askInDialog';
import { isUndone, transactionState } from '../wallet/transactionStates';
import { findMovement } from './findMovement';
import type { MadeMovement } from './madeMovements';
import { movementKinds } from './movementKinds';
import { renewAfterPayment } from './renewAfterPayment';
import { isPaying, noteToldMade } from './runningPayments';

type OpenAttempt = ReturnType<typeof ownAttempts>[number];

const LONGEST_ON_ITS_WAY_MS = DAY_MS;

/**
 * What is not in the history after so long will not come any more, and the history need not be read back to it for ever. The
 * same purchase is a new one by then: under the old key the backend would answer with the old card, which may be cancelled.
 */
const isOverdue = ({ sentAt }: OpenAttempt) => serverNow() - sentAt > LONGEST_ON_ITS_WAY_MS;

/** It may have been sent once more while it was looked for, and is young again. */
function endOverdue({ key }: OpenAttempt): void {
  if (ownAttempts().some((attempt) => attempt.key === key && isOverdue(attempt))) endAttempt(key);
}

/** A slow server may still be at it, and the history lag behind. */
const USUALLY_ON_ITS_WAY_MS = 120_000;

const mayStillCome = ({ sentAt }: OpenAttempt) => serverNow() - sentAt < USUALLY_ON_ITS_WAY_MS;

const FAILED = 'did not go through';

function outcomeOf({ kind }: OpenAttempt, { status, isRunning }: MadeMovement): string {
  if (isRunning) return 'is being processed';
  const told = transactionState(status)?.told;
  return told ?? (isUndone(status) ? FAILED : `was ${movementKinds[kind].done}`);
}

/** "10:12 AM", with the day when that was not today. */
export function timeOf(at: Date | number | string): string {
  const isToday = formatDate(at, 'YYYY-MM-DD') === formatDate(Date.now(), 'YYYY-MM-DD');
  return formatDate(at, isToday ? 'h:mm A' : 'MMM D, h:mm A');
}

/** "Your $25.00 card from 10:12 AM" */
function nameOf({ kind, movement, startedAt }: OpenAttempt, at: string | null | undefined = null): string {
  const { noun, isAmountHidden } = movementKinds[kind];
  const amount = isAmountHidden ? '' : `${formatCurrency(Number(JSON.parse(movement)[1]))} `;
  const sentAt = startedAt + (Date.now() - serverNow());
  return `Your ${amount}${noun} from ${timeOf(at ?? sentAt)}`;
}

/** The last button is the way on. */
const ask = (title: string, message: string, ...buttons: string[]) =>
  askInDialog({ title, message, buttons: buttons.map((text) => ({ text })) });

const SEE_IT = 'See it';
const OK = 'OK';
const NOT_NOW = 'Not now';
const GO_ON = 'Go on';

/** What the member is reading of at this moment. */
const beingRead = ofSession(() => new Map<string, Promise<unknown>>());

/**
 * Tells how an attempt ended, which ends it. What is still being processed is told once more at its end. Answers whether the
 * member wants to go on with what they were doing. They read of it once: who asks meanwhile waits, and goes on with nothing.
 */
async function tellOutcome(attempt: OpenAttempt, made: MadeMovement, goOn: string): Promise<boolean> {
  const reading = beingRead();
  const first = reading.get(attempt.key);
  if (first) {
    await first;
    return false;
  }
  const answer = tellNow(attempt, made, goOn);
  reading.set(attempt.key, answer);
  return answer.finally(() => reading.delete(attempt.key));
}

async function tellNow(attempt: OpenAttempt, made: MadeMovement, goOn: string): Promise<boolean> {
  // What the pages below show is from before it.
  renewAfterPayment();
  const isAsked = goOn !== OK;
  const told = [made.counterpart, isAsked && 'Nothing was charged now'].filter(Boolean);
  const answer = await ask(
    `${nameOf(attempt, made.at)} ${outcomeOf(attempt, made)}`,
    told.map((each) => `${each}.`).join(' '),
    ...(made.open ? [SEE_IT] : isAsked ? [NOT_NOW] : []),
    goOn,
  );
  (made.isRunning ? placedSeen : endKnownAttempt)(attempt.key, [attempt.madeId, ...made.ids]);
  if (made.isRunning) lookAgainLater(tellOnceBack);
  if (attempt.kind === 'purchaseGiftCard') endUnclearDecline();
  // What was said of the lost answer no longer holds: the same again is another payment from now on. Others stay.
  if (store.getState().alerts.alert?.title === UNCONFIRMED) hideAlert();
  if (answer === SEE_IT) made.open?.();
  return answer === goOn;
}

/** The pages on which each movement was last made. */
const pagesOf = ofSession(() => new Map<string, IsOwn>());

/** Call it when a payment begins: its pages would make it once more. */
export const notePages = (kind: MovementKind, input: object, pages: IsOwn): void =>
  void pagesOf().set(movementText(kind, { ...input }), pages);

/**
 * The member has read that this was made. Whatever else would make the same once more closes: call it when the payment's own pages
 * have ended.
 */
export function endReviews(kind: MovementKind, movement: string, shop?: string | null): void {
  const { transactionType } = movementKinds[kind];
  const [, amount, , ...accounts] = JSON.parse(movement);
  // The history names an account otherwise than the page does.
  const payee = kind === 'withdrawMoney' ? accounts.find(Boolean) : shop;
  noteToldMade({ amount, transactionType, payee });
}

/** Nobody has seen the end of it. */
const unendedAttempts = () => ownAttempts().filter(({ state }) => state !== 'refused');

/** Sent or answered, and the member has not read what became of it. */
const openAttempts = () => unendedAttempts().filter(({ state }) => state !== 'placed');

const isUnended = ({ key }: OpenAttempt) => unendedAttempts().some((attempt) => attempt.key === key);

async function tellOutcomes(): Promise<void> {
  const session = currentSession();
  for (const attempt of unendedAttempts()) {
    try {
      const made = await findMovement(attempt.kind, attempt);
      requireSession(session);
      const isNews = made && !(made.isRunning && attempt.state === 'placed');
      // Whoever pays is asked on the way whether they still want to. A page may have shown it meanwhile.
      if (isNews && !isPaying() && isUnended(attempt)) {
        await tellOutcome(attempt, made, OK);
        // They may have stood before them since the answer got lost. Whoever knew that it was on its way wants another one.
        if (attempt.state !== 'placed' && !isUndone(made.status)) {
          const pages = pagesOf().get(attempt.movement);
          if (pages && !isPaying()) endPaid(pages);
          endReviews(attempt.kind, attempt.movement, made.counterpart);
        }
      } else if (!isNews) {
        if (!attempt.state) await tellUntold(attempt);
        endOverdue(attempt);
      }
      requireSession(session);
    } catch (error) {
      if (session !== currentSession()) return;
      logError(error, { fileName: 'earlierMovements', functionName: 'tellEarlierOutcomes' });
      askAgainLater(tellOnceBack);
    }
  }
  for (const attempt of ownAttempts().filter(({ state }) => state === 'refused')) {
    if (isUntold(attempt)) await tellUntold(attempt);
    else endOverdue(attempt);
    if (session !== currentSession()) return;
  }
  if (unendedAttempts().length > 0) lookAgainLater(tellOnceBack);
}

/**
 * What was refused, or is not there: its alert may have waited behind another app when the phone ended this one, or there was
 * no time for any.
 */
async function tellUntold(attempt: OpenAttempt): Promise<void> {
  if (!isUntold(attempt) || isPaying()) return;
  const isRefused = attempt.state === 'refused';
  await ask(
    `${nameOf(attempt)} ${isRefused ? FAILED : 'couldn’t be confirmed'}`,
    isRefused ? 'No money was moved.' : wordsForMissing(attempt),
    OK,
  );
  failureSeen(attempt.key);
}

/** What is not in the history may have been made all the same. */
function wordsForMissing(attempt: OpenAttempt): string {
  const look = `Please look at your ${placeOf(attempt.kind)}`;
  if (isOverdue(attempt)) return `We couldn’t find it. ${look}.`;
  return movementKinds[attempt.kind].isKeyKept
    ? 'We can’t find it yet. If you still want it, make it once more: it counts only once.'
    : `We can’t find it yet. ${look} before you make it once more.`;
}

/** The line is back, or some time has gone by. A payment that runs by then tells its end by itself, and is not looked for. */
function tellOnceBack(): void {
  if (isPaying()) lookAgainLater(tellOnceBack);
  else void tellEarlierOutcomes();
}

/** A good line needs less. Meanwhile the page still shows that the payment runs. */
const LONGEST_LOOK_MS = 5000;

const lookNow = (attempt: OpenAttempt) => within(LONGEST_LOOK_MS, findMovement(attempt.kind, attempt));

/**
 * At the end of a payment to which no clear answer has come: whether the account's history holds it all the same, which the
 * member is then told. Answers nothing while nobody can say: it could not be looked for, or may still come. What has not been
 * found is looked for again.
 */
export async function tellIfMade(key: string, isRefused = false): Promise<boolean | 'undone' | undefined> {
  const session = currentSession();
  const attempt = openAttempts().find((each) => each.key === key);
  // They may have read so by another way, such as a second try of the same.
  if (!attempt) return isEndKnown(key);
  try {
    const made = await lookNow(attempt);
    requireSession(session);
    // What was refused just now may stand there as failed. The refusal itself says more.
    if (made && !(isRefused && isUndone(made.status))) {
      await tellOutcome(attempt, made, OK);
      return isUndone(made.status) ? 'undone' : true;
    }
    lookAgainLater(tellOnceBack);
    return mayStillCome(attempt) ? undefined : false;
  } catch (error) {
    if (session !== currentSession()) return undefined;
    logError(error, { fileName: 'earlierMovements', functionName: 'tellIfMade' });
    askAgainLater(tellOnceBack);
    return undefined;
  }
}

/**
 * Before something is changed by which an attempt would find what it has made. The member has it in front of them, and knows:
 * the same again is another one.
 */
export async function endAttemptAt(madeId: string): Promise<void> {
  for (const attempt of openAttempts().filter((each) => !each.madeId)) {
    const made = await lookNow(attempt).catch(() => undefined);
    if (made?.ids.includes(madeId)) endKnownAttempt(attempt.key, made.ids);
  }
}

/** The tries of which the member has read that they are open, and wanted to go on. One that is sent again is another. */
const acceptedTries = ofSession(() => new Set<string>());

const tryOf = ({ key, sentAt }: OpenAttempt) => `${key} ${sentAt}`;

/** Before another payment, once for all that may still come. Rejects when the member would rather wait. */
async function askAboutOpen(
  kind: MovementKind,
  wanted: string,
  open: OpenAttempt[],
  isKnown: boolean,
): Promise<void> {
  // Who went on with another payment has not agreed to make the same twice.
  const unread = open.filter(
    (attempt) => attempt.movement === wanted || !acceptedTries().has(tryOf(attempt)),
  );
  if (unread.length === 0) return;
  const isOne = unread.length === 1;
  const names = unread
    .map((attempt) => nameOf(attempt))
    .join(' and ')
    .replace(/ and Your /g, ' and your ');
  const them = isOne ? 'it' : 'them';
  const why = isKnown ? `we can’t find ${them} yet` : `we can’t look ${them} up right now`;
  const get = movementKinds[kind].isAmountHidden ? 'get' : 'pay for';
  const answer = await ask(
    isOne ? 'An earlier payment is still open' : 'Earlier payments are still open',
    `${names} may have gone through, and ${why}. If you go on, you may ${get} ${isOne ? 'both' : 'all of them'}.`,
    NOT_NOW,
    GO_ON,
  );
  if (answer !== GO_ON) throw new NotPaidAgain(true);
  for (const attempt of unread) acceptedTries().add(tryOf(attempt));
}

const telling = ofSession((): { running?: Promise<void> } => ({}));

/**
 * Tells the member how the payments ended whose answer was lost, or came when nobody was there to see it. Called whenever an
 * account is entered: at the start, after a sign-in and after a change of account; and by a page that could not show what was
 * made. What is not found stays open. Each is told once, whoever asks meanwhile.
 */
export function tellEarlierOutcomes(): Promise<void> {
  const own = telling();
  own.running ??= tellOutcomes().finally(() => {
    own.running = undefined;
  });
  return own.running;
}

/**
 * Before another movement of the same kind: whoever paid already, and never heard so, may not want to pay again. Rejects with
 * `NotPaidAgain` when the member leaves it at that. They decide, too, while an earlier one may still come or cannot be looked
 * for. Another try of the same needs no question where its key keeps it from being paid twice. Nor does what the new one
 * replaces, by its id: the member has it before them.
 */
export async function settleEarlierMovements(
  kind: MovementKind,
  input: object,
  replacedId?: string,
): Promise<void> {
  const session = currentSession();
  const wanted = movementText(kind, { ...input });
  const open: OpenAttempt[] = [];
  let areKnown = true;
  for (const attempt of openAttempts().filter((each) => each.kind === kind)) {
    const isSame = attempt.movement === wanted;
    let made: MadeMovement | undefined;
    let isKnown = true;
    try {
      made = await lookNow(attempt);
    } catch (error) {
      isKnown = false;
      logError(error, { fileName: 'earlierMovements', functionName: 'settleEarlierMovements' });
    }
    requireSession(session);
    if (!openAttempts().some(({ key }) => key === attempt.key)) {
      // They have read of it while it was looked for.
      if (isEndKnown(attempt.key)) throw new NotPaidAgain(!isSame);
    } else if (made && (made.status === 'CANCELLED' || (replacedId && made.ids.includes(replacedId)))) {
      // Cancelled by the member, who may want it anew.
      endKnownAttempt(attempt.key, made.ids);
    } else if (made) {
      if (!(await tellOutcome(attempt, made, movementKinds[kind].again)))
        throw new NotPaidAgain(!isSame || isUndone(made.status));
    } else if (isKnown && isOverdue(attempt)) {
      endOverdue(attempt);
    } else if (
      isSame ? !movementKinds[kind].isKeyKept || isOverdue(attempt) : !isKnown || mayStillCome(attempt)
    ) {
      open.push(attempt);
      areKnown &&= isKnown;
    }
    requireSession(session);
  }
  await askAboutOpen(kind, wanted, open, areKnown);
  requireSession(session);
}

/** A repeat was answered with what its first try had made, which could not be looked for. */
export function tellReplay(madeAt: string): void {
  showAlert({
    level: ZeltoNotificationLevel.INFO,
    title: `Made at ${timeOf(madeAt)}.`,
    message:
      'Your first try had gone through. Nothing was charged now. If you want another one, please start again.',
    autoDismiss: false,
  });
}
