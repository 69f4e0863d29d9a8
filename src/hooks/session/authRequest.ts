import { appClientAuthorization } from '@/api/appClient';
import fetchRest from '@/api/rest';
import { SessionOverError } from '@/api/sessionState';
import { claim, getAccessToken } from '@/api/tokens';
import { settings } from '@/constants/settings';

/** What the sign-in calls answer. */
export interface AuthPayload {
  success?: boolean;
  accessToken?: string;
  refreshToken?: string;
  /** "2fa", "change-password" or "Register" name the next step; any other text is for the member's eyes. */
  msg?: string;
  /** Allows the next step. */
  token?: string;
  /** A hint at where a code went: "o…@new.test", or the end of a phone number. */
  sentTo?: string;
  /** What a social provider knows of somebody who is no member yet. */
  socialAuth?: Record<string, unknown>;
}

interface AuthRequest {
  body?: object;
  /** A token in place of the app's own credential. */
  bearer?: string | null;
  /** Asks the server not to log the request: for passwords, codes and credentials. */
  omitLogging?: boolean;
  retryLimit?: number;
}

/** Whose session the phone holds. Its number would not tell: the rest of a logout changes it while the next member signs in. */
const memberOnPhone = () => claim(getAccessToken(), 'user_id');

function requireNobodyElse(before: unknown): void {
  const now = memberOnPhone();
  if (now && now !== before) throw new SessionOverError();
}

/**
 * One POST to the sign-in service, with headers of its own: no call's authorisation reaches the next. Its answer is nobody's
 * when somebody else has signed in meanwhile.
 */
export async function authRequest(path: string, request: AuthRequest = {}): Promise<AuthPayload> {
  const before = memberOnPhone();
  try {
    return await send(path, request);
  } finally {
    requireNobodyElse(before);
  }
}

async function send(
  path: string,
  { body, bearer, omitLogging, retryLimit }: AuthRequest,
): Promise<AuthPayload> {
  const response = await fetchRest(
    `${settings.apiHost}/api/v2${path}`,
    {
      method: 'POST',
      cache: 'no-cache',
      headers: {
        'Content-Type': 'application/json',
        Authorization: bearer === undefined ? appClientAuthorization() : `Bearer ${bearer}`,
        ...(omitLogging && { 'omit-logging': 'true' }),
      },
      ...(body && { body: JSON.stringify(body) }),
    },
    retryLimit,
  );
  return response.json();
}
