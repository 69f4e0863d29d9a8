import { memberRequest } from '@/api/memberRequest';
import { forgetTry } from '@/api/openTries';
import { parseError } from '@/api/parseError';

/** All fields are missing when nobody knows the outcome; the member has been told then. */
export interface CIPVerifyResponse {
  success?: boolean;
  /** Why the right digits were not enough. Other values, and none, mean that something did not match. */
  status?: 'REVIEW' | 'DOCUMENT_VERIFICATION_REQUIRED' | 'INTERNATIONAL_ADDRESS_DETECTED' | (string & {});
  remaining_attempts?: number;
}

const path = '/user/cip/verify';

/** The member has changed what the digits are compared with: an answer that got lost before is of no use any more. */
export const forgetLostCheck = (): void => forgetTry('POST', path);

/** Has the backend compare the digits with the name, birthday and legal address that it holds. Never rejects. */
export async function verifyCIPDetails({ last4SSN }: { last4SSN: string }): Promise<CIPVerifyResponse> {
  try {
    return await memberRequest<CIPVerifyResponse>(path, {
      method: 'POST',
      // Each check uses up one of a few tries.
      retryLimit: 0,
      headers: { 'omit-logging': 'true' },
      body: { last4SSN },
    });
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'idology',
        functionName: 'verifyCIPDetails',
        loggerMsg: 'Unable to verify CIP Details!',
      },
    });
    return {};
  }
}
