import { memberRequest } from '@/api/memberRequest';
import { forgetTry } from '@/api/openTries';
import { parseError } from '@/api/parseError';
import { ofSession } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import { ClientError } from '@/errors';
import { store } from '@/store/store';
import { addressLines } from '@/utils/addressLines';
import { formatStoredDay } from '@/utils/dates';
import { joinNames } from '@/utils/names';
import { loadFundingSources } from '../funding/loadFundingSources';
import { noteSaved } from '../session/loadMember';

/** All fields are missing when nobody knows the outcome; the member has been told then. */
export interface CIPVerifyResponse {
  success?: boolean;
  /** Why the right digits were not enough. Other values, and none, mean that something did not match. */
  status?: 'REVIEW' | 'DOCUMENT_VERIFICATION_REQUIRED' | 'INTERNATIONAL_ADDRESS_DETECTED' | (string & {});
  remaining_attempts?: number;
}

const path = '/user/cip/verify';

/** What the backend compares the digits with, as far as the phone knows it. */
function comparedDetails() {
  const { user, addressLegal } = store.getState().user;
  const { firstName, lastName, dateOfBirth } = user;
  return {
    name: joinNames(firstName, lastName),
    birthday: dateOfBirth ? formatStoredDay(dateOfBirth, 'YYYY-MM-DD') : '',
    address: addressLegal.addressId ? Object.values(addressLines(addressLegal)).join('\n') : '',
  };
}

const lastCheck = ofSession((): { compared?: ReturnType<typeof comparedDetails> } => ({}));

/**
 * The request reads the same as before, but asks something new once the member has corrected a detail: an answer that got
 * lost before would be about the old one.
 */
function forgetCheckOfOtherDetails(): void {
  const last = lastCheck();
  const compared = comparedDetails();
  const isChanged = (['name', 'birthday', 'address'] as const).some((detail) => {
    const before = last.compared?.[detail];
    // What was not loaded yet has not changed: asked anew, the same check would cost another try.
    return before && compared[detail] && before !== compared[detail];
  });
  if (isChanged) forgetTry('POST', path);
  last.compared = compared;
}

/** At once: what has opened for the member must not send them back to the check until their record is loaded again. */
export const noteProven = () => noteSaved({ isKycVerified: true, requireCipVerification: false });

/**
 * Has the backend compare the digits with the name, birthday and legal address that it holds. Never rejects: what could not be
 * checked is told, as `what` says it.
 */
export async function verifyCIPDetails(
  { last4SSN }: { last4SSN: string },
  what = 'your digits',
): Promise<CIPVerifyResponse> {
  forgetCheckOfOtherDetails();
  try {
    const answer = await memberRequest<CIPVerifyResponse>(path, {
      method: 'POST',
      // Each check uses up one of a few tries.
      retryLimit: 0,
      headers: { 'omit-logging': 'true' },
      body: { last4SSN },
    });
    if (!answer) throw new ClientError('The check has no outcome');
    if (answer.success) {
      noteProven();
      // Their banks may pay without a backup from now on.
      void loadFundingSources();
    }
    return answer;
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'idology',
        functionName: 'verifyCIPDetails',
        loggerMsg: 'Unable to verify CIP Details!',
      },
    });
    tellCouldNot(error, `check ${what}`);
    return {};
  }
}
