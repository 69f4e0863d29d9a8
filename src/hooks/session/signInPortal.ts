import { logError } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { settings } from '@/constants/settings';
import { authBrowser } from '@/platform/authBrowser';
import { randomId } from '@/platform/randomId';
import { getDeviceV2 } from '@/utils/deviceDetails';
import { getBranchParams } from './useAuth';

const RETURN_URL = 'zelto://';

/** What the portal tells. Any text counts as set, "false" included. */
export interface PortalReturn {
  accessToken?: string;
  refreshToken?: string;
  /** The member wants to sign in with a password, or with Apple, in the app. */
  loginWithPassword?: string;
  loginWithApple?: string;
}

/** Reads an address of the app's own scheme; nothing for any other. */
export function readPortalReturn(url: string): (PortalReturn & { state?: string }) | undefined {
  if (!url.startsWith(RETURN_URL)) return undefined;
  return Object.fromEntries(new URLSearchParams(url.slice(RETURN_URL.length)));
}

const LONGEST_VALUE = 200;
const LONGEST_PARAMS = 2000;

/** A link's parameters as far as an address can carry them: texts, numbers and switches. */
function shortParams(params: Record<string, unknown> = {}) {
  let left = LONGEST_PARAMS;
  const fields = Object.entries(params).flatMap(([name, value]) => {
    if (typeof value === 'object' || value === undefined) return [];
    const short = typeof value === 'string' ? value.slice(0, LONGEST_VALUE) : value;
    const length = `${name}${short}`.length;
    if (length > left) return [];
    left -= length;
    return [[name, short]];
  });
  return Object.fromEntries(fields);
}

async function portalAddress(withTime: boolean, state: string): Promise<string> {
  const query = [
    `isPower=${encodeURIComponent('false')}`,
    `mobileDeviceDetails=${encodeURIComponent(JSON.stringify(await getDeviceV2()))}`,
    `branchParams=${encodeURIComponent(JSON.stringify(shortParams(getBranchParams())))}`,
  ];
  if (withTime) query.push(`t=${new Date().toISOString()}`);
  return `${settings.signInPortalUrl}?${[...query, `state=${state}`].join('&')}`;
}

/**
 * Opens the sign-in portal and waits for its answer; nothing when the member closed it. Only this answer may bring
 * tokens, never an address that opened the app: anybody can write one of those. `withTime` sends the time along.
 */
export async function openSignInPortal(withTime = false): Promise<PortalReturn | undefined> {
  try {
    await authBrowser.isAvailable();
    const state = randomId();
    const result = await authBrowser.open(await portalAddress(withTime, state), RETURN_URL);
    if (result.type !== 'success') return undefined;
    const answer = readPortalReturn(result.url);
    // A portal that does not know the key leaves it out.
    if (!answer || (answer.state !== undefined && answer.state !== state)) {
      throw new Error('The portal answered a request that is not ours.');
    }
    return answer;
  } catch (error) {
    logError(error, { fileName: 'signInPortal', functionName: 'openSignInPortal' });
    authBrowser.close();
    tellCouldNot(error, 'open the sign-in page');
    return undefined;
  }
}
