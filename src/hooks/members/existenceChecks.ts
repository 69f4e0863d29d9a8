import { authRequest } from '../session/authRequest';

/** What is asked for is somebody else's data: nothing of it, and no failure, goes to the log. */
async function exists(kind: string, fields: Record<string, string>): Promise<boolean | undefined> {
  try {
    // Somebody waits for the answer while they sign up, and can go on without one.
    const answer = await authRequest(`/check-existence/${kind}`, { body: fields, retryLimit: 1 });
    return (answer as { exists?: boolean }).exists;
  } catch {
    return undefined;
  }
}

/** Whether the backend knows a value already; nothing when it gave no answer. */
export const checkEmail = (email: string) => exists('email', { email });
export const checkPhoneNumber = (phone: string) => exists('phone-number', { phone });
export const checkReferralCode = (code: string) => exists('referral', { code });
export const checkReferralId = (referralLinkId: string) => exists('referral', { referralLinkId });
