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

  constructor(status: number, message?: string, errorRecord?: ErrorRecord) {
    super(message);
    this.status_code = status;
    this.errorRecord = errorRecord;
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

const UNCONFIRMED = 'We couldn’t confirm this.';

/** A server that failed has been reached: nobody needs to check the connection. */
const wordsFor = (cause: unknown, code?: string) =>
  code || cause instanceof FetchError
    ? { why: 'Something went wrong on our side', remedy: 'Please try again.' }
    : { why: 'No answer has reached us', remedy: 'Please check your connection and try again.' };

/**
 * A request that must happen once got no answer, or that of a server in trouble. It may have happened, so nobody says that it
 * failed.
 */
export class UnconfirmedError extends ClientError {
  /** What the phone saw in place of the answer. */
  override readonly cause: unknown;
  /** How the server has named its trouble, if it did. */
  readonly code?: string;
  /** What the member can do about it. */
  readonly remedy: string;

  constructor(cause: unknown, code?: string, message?: string, details?: NotificationDetails) {
    const { why, remedy } = wordsFor(cause, code);
    super(message ?? `${why}. ${remedy}`, {
      user_friendly: true,
      notification_details: { title: UNCONFIRMED, ...details },
    });
    this.cause = cause;
    this.code = code;
    this.remedy = remedy;
  }

  /** Whoever tries another amount or shop instead may pay for both. */
  ofMoney(kind: MovementKind): UnconfirmedError {
    const { why } = wordsFor(this.cause, this.code);
    // A one-time card stands in the history only once it has been used.
    const place = kind === 'purchaseVirtualCard' ? 'cards' : 'history';
    return new UnconfirmedError(
      this.cause,
      this.code,
      `${why}, but it may have gone through. Please look at your ${place} before you pay anything else.`,
      // Whoever has not read it to its end may pay twice.
      { auto_dismiss: false },
    );
  }
}
