import type { MovementKind } from '@zelto/backend-constants/sentOnce';
import type { ClientErrorCode } from './clientErrorCode';
import { getErrorPayloadByCode } from './getErrorPayloadByCode';
import type { ErrorRecord, NotificationDetails } from './types';

/** A failure found on the phone and described by a client code. */
export class RozazEzuzodError extends Error {
  override readonly name = 'RozazEzuzodError';
  readonly user_friendly?: boolean;
  readonly transparent?: boolean;
  readonly notification_details?: NotificationDetails;

  constructor(
    code: ClientErrorCode,
    options: { overrideMessage?: string; appendMessage?: string; cause?: unknown } = {},
  ) {
    const record = getErrorPayloadByCode(code);
    const message = options.overrideMessage || record.message;
    super(options.appendMessage ? `${message} ${options.appendMessage}` : message);
    this.cause = options.cause;
    this.user_friendly = record.user_friendly;
    this.transparent = record.transparent;
    this.notification_details = record.notification_details;
  }
}

/** A REST answer other than 200 and 201. */
export class FetchError extends Error {
  override readonly name = 'FetchError';
  readonly status_code: number;
  readonly errorRecord?: ErrorRecord;
  /** The server's own words, beside a record or without one. */
  readonly msg?: string;
  /** What a refusal without a record says to the member. */
  readonly words?: string;

  constructor(status: number, message?: string, errorRecord?: ErrorRecord, msg?: string) {
    super(message);
    this.status_code = status;
    this.errorRecord = errorRecord;
    this.msg = msg;
    this.words = status < 500 && !errorRecord ? msg : undefined;
  }
}

export interface ClientErrorOptions {
  user_friendly?: boolean;
  notification_details?: NotificationDetails;
  transparent?: boolean;
}

/** A failure found on the phone and described on the spot. Without options it is logged and never shown. */
export class ClientError extends Error {
  override readonly name = 'ClientError';
  readonly user_friendly?: boolean;
  readonly notification_details?: NotificationDetails;
  readonly transparent?: boolean;

  constructor(
    message: string,
    options: ClientErrorOptions = { user_friendly: false, notification_details: {}, transparent: false },
  ) {
    super(message);
    this.user_friendly = options.user_friendly;
    this.notification_details = options.notification_details;
    this.transparent = options.transparent;
  }
}

/** The member has learnt that it was paid already, by an earlier payment or by this very one, and wants no other now. */
export class NotPaidAgain extends ClientError {
  /** Nothing was made of what they were paying now, and they may want it yet. */
  readonly isStillOpen: boolean;

  constructor(isStillOpen = false) {
    super('The member has left it at what was paid already.');
    this.isStillOpen = isStillOpen;
  }
}

/** The server has said no in an answer like any other: { success: false }. */
export class RefusedError extends ClientError {}

export const UNCONFIRMED = 'We couldn’t confirm this.';

/** What the server has said in place of a clear answer. */
interface SaidInstead {
  /** The agreed code of its trouble. */
  code?: string;
  /** Its own words for the member. */
  words?: string;
}

/** A server that failed has been reached: nobody needs to check the connection. */
function wordsFor(cause: unknown, { code, words }: SaidInstead) {
  const isAnswer = code || words || cause instanceof FetchError || 'errors' in Object(cause);
  if (!isAnswer)
    return { why: 'No answer has reached us', remedy: 'Please check your connection and try again.' };
  return {
    why: words?.replace(/\.$/, '') ?? 'Something went wrong on our side',
    remedy: 'Please try again.',
  };
}

/** Where a member finds what was paid. A virtual card stands in the history only once it has been used. */
export const placeOf = (kind: MovementKind) =>
  kind === 'purchaseVirtualCard' || kind === 'createVirtualCard' ? 'cards' : 'history';

/**
 * A request that must happen once got no answer, or that of a server in trouble. It may have happened, so nobody says that it
 * failed.
 */
export class UnconfirmedError extends ClientError {
  /** What the phone saw in place of the answer. */
  override readonly cause: unknown;
  readonly said: SaidInstead;
  /** The decline sheet goes by it. */
  readonly code?: string;
  /** What the member can do about it. */
  readonly remedy: string;

  constructor(cause: unknown, said: SaidInstead = {}, message?: string, details?: NotificationDetails) {
    const { why, remedy } = wordsFor(cause, said);
    super(message ?? `${why}. ${remedy}`, {
      user_friendly: true,
      notification_details: { title: UNCONFIRMED, ...details },
    });
    this.cause = cause;
    this.said = said;
    this.code = said.code;
    this.remedy = remedy;
  }

  /** Whoever tries another amount or shop instead may pay for both. */
  ofMoney(kind: MovementKind, what = 'it'): UnconfirmedError {
    const { why } = wordsFor(this.cause, this.said);
    return new UnconfirmedError(
      this.cause,
      this.said,
      `${why}, but ${what} may have gone through. Please look at your ${placeOf(kind)} before you pay anything else.`,
      // Whoever has not read it to its end may pay twice.
      { auto_dismiss: false },
    );
  }
}
