import { showAlert } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientErrorCode, FetchError, RozazEzuzodError } from '@/errors';
import { getErrorRecord } from '@/errors/errorRecords';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { getAndUpdateUserToRedux, noteSaved } from '../session/loadMember';
import { securityRequest } from './securityRequest';

export type PinCommand = 'check' | 'create' | 'update' | 'reset';

export interface PinRequest {
  command?: PinCommand;
  /** The typed PIN; for "create" and the end of a reset, the new one. */
  pin?: string;
  password?: string;
  newPin?: string;
  /** Stands in for the PIN after the phone's own check of face or finger, and only then. */
  deviceId?: string;
  authCode?: string;
  mfaToken?: string;
}

interface PinAnswer {
  token?: string;
  success?: boolean;
  msg?: string;
}

const loggerDetails = { fileName: 'usePinAuth', functionName: 'pinAuth', loggerMsg: 'user-pin-auth.' };

/**
 * What was written for the member. What the phone says of a broken answer is for nobody's eyes, and neither is a record that does
 * not say it is: the server's own words beside it are.
 */
function wordsOf(cause: unknown): string | undefined {
  const { msg } = (cause ?? {}) as PinAnswer;
  if (msg || !(cause instanceof Error)) return msg;
  const record = getErrorRecord(cause);
  const isMeant = record ? record.user_friendly : cause instanceof FetchError;
  return isMeant ? cause.message : undefined;
}

/** Tells the member, and gives what the caller gets to see. */
function reportFailure(cause: unknown): RozazEzuzodError {
  const pinError = new RozazEzuzodError(ClientErrorCode.Pin.UNABLE_TO_VERIFY_PIN, {
    overrideMessage: wordsOf(cause),
    cause,
  });
  if (cause instanceof Error) parseError(cause, { fallbackError: pinError, loggerDetails });
  else parseError(pinError, { loggerDetails });
  return pinError;
}

async function sendPin({ command = 'check', ...fields }: PinRequest): Promise<string | undefined> {
  const { pin, password, newPin, deviceId, authCode, mfaToken } = fields;
  const answer = await securityRequest<PinAnswer>(`pin-code/${command}`, 'POST', {
    pin,
    password,
    newPin,
    deviceId,
    authCode,
    mfaToken,
  });
  if (answer.token) {
    if (command === 'check') riskifiedLogRequest(RISKIFIED_ACTION.PIN_CODE_CHECK);
    store.dispatch({ type: 'SET_PINAUTH_TOKEN', pinAuthToken: answer.token });
    return answer.token;
  }
  if (answer.success !== true) throw answer;
  if (answer.msg) {
    if (command !== 'reset') {
      const message = answer.msg.replace('passcode', 'PIN');
      showAlert({ level: ZeltoNotificationLevel.SUCCESS, message });
    }
    if (command === 'create') noteSaved({ hasPinCode: true });
    if (command !== 'check') await soon(getAndUpdateUserToRedux());
  }
  return undefined;
}

/** Answers the token that money-moving requests carry, where the command brings one. */
export async function pinAuth(request: PinRequest): Promise<string | undefined> {
  try {
    return await sendPin(request);
  } catch (cause) {
    throw reportFailure(cause);
  }
}

/**
 * Checks a PIN without a word to the member, and answers its token; nothing for a wrong one, which uses up a try. Rejects
 * when the server does not say.
 */
export async function provePin(pin: string): Promise<string | undefined> {
  try {
    return await sendPin({ pin });
  } catch (cause) {
    if (cause instanceof Error) throw cause;
    return undefined;
  }
}

const operations = { pinAuth, provePin };

/** The one way to the member's PIN on the server. */
export const usePinAuth = () => operations;
