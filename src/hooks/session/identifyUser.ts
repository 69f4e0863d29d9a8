/*
 * Gives the member's id to attribution, analytics and session replay, and to the help centre on
 * request, in one pass that a throw cuts short.
 */
import { branch } from '@/api/attributionLinks';
import { intercom } from '@/api/helpCentre';
import { logError } from '@/api/logger';
import { segment } from '@/api/productAnalytics';
import { sessionReplay } from '@/platform/sessionReplay';
import type { User } from '@/store/records/member';
import { joinNames } from '@/utils/names';

/** Tells the outside services who the member is. No sign-in waits for them or fails with them. */
export function identifyUser(user: User, withHelpCentre = false): void {
  const { userId, firstName, lastName, emailAddress } = user;
  // Without an id there is nothing to tie the records to, so no service is called.
  if (!userId) return;
  try {
    branch.setIdentity(userId);
    void segment.identify(userId);
    // The sign-in path in `openSession` passes true here; by default the help centre is left out.
    if (withHelpCentre) void intercom.identify(userId);
    sessionReplay.identify(userId, {
      displayName: joinNames(firstName, lastName),
      Email: emailAddress ?? '',
    });
  } catch (error) {
    logError(error, { fileName: 'useUser', functionName: 'identifyUser' });
  }
}
