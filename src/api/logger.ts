/*
 * Reports errors to the crash reporter, the session log and the server, and plain lines to the
 * session log, with an upload only on request. Both ways meet in `logToServer`, which is started
 * without waiting, so logging does not hold up the caller. Loading the module also registers
 * `logError` with the errors module.
 */
import { settings } from '@/constants/settings';
import { setErrorLog } from '@/errors/errorLog';
import { crashReporter } from '@/platform/crashReporter';
import { sessionReplay } from '@/platform/sessionReplay';
import { store } from '@/store/store';
import { getDevice } from '@/utils/deviceDetails';
import { appClientAuthorization } from './appClient';
import { errorText, redactedJson, redactText } from './redact';

/** Where an error was caught. */
export interface LoggerDetails {
  fileName?: string;
  functionName?: string;
  loggerMsg?: string;
}

type Facts = Record<string, unknown>;

/**
 * Absent parts are left out, and the trailing space stays: file "a" and function "b" give "Error
 * caught in File: a | Function: b. ". Without details the result is an empty text.
 */
function caughtIn({ loggerMsg, fileName, functionName }: LoggerDetails): string {
  let message = '';
  if (loggerMsg) message += `${loggerMsg} `;
  if (fileName) message += `Error caught in File: ${fileName} | `;
  if (functionName) message += `Function: ${functionName}. `;
  return redactText(message);
}

/** A log that fails has nobody left to tell, and must not bring down what it reports on. */
function quietly(write: () => void) {
  // This catches only what is thrown at once. A promise started inside could still reject later,
  // so `logToServer` has to deal with its own failures.
  try {
    write();
  } catch {}
}

/** One attempt. It never rejects and never logs its own failure, which would start it again. */
export async function logToServer(
  message: string,
  error?: unknown,
  additionalDetails?: Facts,
): Promise<Response | undefined> {
  try {
    const { userId } = store.getState().user.user;
    // Later spreads win: the caller's facts may replace `userId`, and the device's facts replace
    // both. A missing user becomes null, because JSON would drop an undefined field.
    const additional_details = { userId: userId || null, ...additionalDetails, ...(await getDevice()) };
    // Null and undefined both mean that there is no error, and the field is then left out of the
    // upload.
    const body = error == null ? { message } : { message, error: errorText(error) };
    return await fetch(`${settings.apiHost}/api/v2/app-client/logger`, {
      method: 'POST',
      headers: {
        Authorization: appClientAuthorization(),
        'Content-Type': 'application/json',
        'x-zelto-logger': 'true',
        'cache-control': 'no-cache',
      },
      body: redactedJson({ ...body, additional_details }),
    });
  } catch {
    return undefined;
  }
}

export function logError(error: unknown, details: LoggerDetails = {}, additionalDetails: Facts = {}): void {
  quietly(() => {
    const message = caughtIn(details);
    const text = errorText(error);
    // Wrapped separately, so that a crash reporter that throws does not stop the upload and the
    // session log below.
    quietly(() => crashReporter.recordError(new Error(text)));
    void logToServer(message, error, additionalDetails);
    // Unlike the upload, the session line keeps the field and says `error: null`.
    const line = { message, error: error == null ? null : text, additionalDetails };
    sessionReplay.log('error', redactedJson(line) ?? message);
  });
}

export function logErrorMessage(details: LoggerDetails): void {
  logError(null, details);
}

/**
 * Nothing here runs inside `quietly`: what throws while the line is built or written reaches the
 * caller, and the upload is then not started.
 */
function log(level: 'info' | 'debug', message: string, data: Facts, sendToServer: boolean) {
  sessionReplay.log(level, redactedJson({ message, data }) ?? message);
  if (sendToServer) void logToServer(redactText(message), undefined, data);
}

/** The data must be convertible to JSON. */
export function logInfo(message: string, data: Facts = {}, sendToServer = false): void {
  log('info', message, data, sendToServer);
}

/** The data must be convertible to JSON. */
export function logDebug(message: string, data: Facts = {}, sendToServer = false): void {
  log('debug', message, data, sendToServer);
}

setErrorLog(logError);
