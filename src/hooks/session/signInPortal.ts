import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import { settings } from '@/constants/settings';
import { authBrowser } from '@/platform/authBrowser';
import { getDeviceV2 } from '@/utils/deviceDetails';
import { confirmAccount } from './confirmAccount';
import { forgetPortalState, isPortalState, openPortalState } from './portalState';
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
  // A plus stands for itself, as in a token, and for no blank.
  return Object.fromEntries(new URLSearchParams(url.slice(RETURN_URL.length).replaceAll('+', '%2B')));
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

let isWaiting = false;

async function visitPortal(address: string) {
  isWaiting = true;
  try {
    await authBrowser.isAvailable();
    return await authBrowser.open(address, RETURN_URL);
  } finally {
    isWaiting = false;
  }
}

/**
 * A portal that does not know the key leaves it out. Where anybody can send such an address while the page is open, it may sign
 * the member in to a stranger's account: only the member can tell.
 */
async function isForMember({ accessToken, state }: PortalReturn & { state?: string }, isFromPage: boolean) {
  if (state !== undefined || isFromPage || !accessToken) return true;
  const session = currentSession();
  return (await confirmAccount(accessToken)) && session === currentSession();
}

/**
 * Opens the sign-in portal and waits for its answer; nothing when the member closed it, or left it for a look at the app.
 * `withTime` sends the time along.
 */
export async function openSignInPortal(withTime = false): Promise<PortalReturn | undefined> {
  try {
    const result = await visitPortal(await portalAddress(withTime, openPortalState()));
    if (result.type !== 'success') return undefined;
    const answer = readPortalReturn(result.url);
    if (!answer || (answer.state !== undefined && !isPortalState(answer.state))) {
      throw new Error('The portal answered a request that is not ours.');
    }
    if (!(await isForMember(answer, result.isFromPage))) return undefined;
    // After any other address the key stays: the portal's own answer may still come.
    if (answer.state || answer.accessToken) forgetPortalState();
    return answer;
  } catch (error) {
    logError(error, { fileName: 'signInPortal', functionName: 'openSignInPortal' });
    authBrowser.close();
    tellCouldNot(error, 'open the sign-in page');
    return undefined;
  }
}

/**
 * What an address says that opened the app: the answer of a portal page that was left and finished later. Anybody can write
 * such an address, so only the key of our own request makes it one that may bring tokens.
 */
export function readLateAnswer(url: string): PortalReturn | undefined {
  const answer = readPortalReturn(url);
  // Whoever waits for the page takes its answer.
  if (isWaiting || !isPortalState(answer?.state)) return undefined;
  forgetPortalState();
  return answer;
}
