/*
 * Corrected details are saved first, then checked together with the last four digits, and the
 * answer becomes either a feedback page or an alert. Sending runs one at a time, and the answer is
 * handed to whenSeen rather than shown directly. Answers that map to a feedback type replace the
 * edit page; the others leave it open for another try.
 */
import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useWhenSeen } from '@/hooks/app/useWhenSeen';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { updateUserDetails } from '@/hooks/members/useUpdateUserDetails';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { type CIPVerifyResponse, verifyCIPDetails } from '@/hooks/verification/verifyCIPDetails';
import { tellAddressAbroad } from './addressAbroad';
import type { FeedbackType } from './feedbackPages';
import type { LegalName } from './legalName';

const ALERT_MS = 3000;

interface Details extends LegalName {
  dateOfBirth: string;
  last4SSN: string;
}

/**
 * Undefined means that no feedback page fits, and show then turns to tellWhy. Success is tested
 * first, so it wins over whatever status comes with it.
 */
function outcomeOf({ success, status }: CIPVerifyResponse): FeedbackType | undefined {
  if (success) return 'DOCUMENT_SUBMISSION_COMPLETED';
  if (status === 'REVIEW') return 'SSN_FAILURE_TRUST_STATUS_REVIEW';
  if (status === 'DOCUMENT_VERIFICATION_REQUIRED') return 'SSN_FAILURE_TRUST_STATUS_PENDING_DOCS';
  return undefined;
}

/**
 * An answer whose success is undefined, with no address abroad, gets no alert here; only a plain
 * false counts as a mismatch.
 */
function tellWhy({ success, status }: CIPVerifyResponse): void {
  if (status === 'INTERNATIONAL_ADDRESS_DETECTED') tellAddressAbroad(ALERT_MS);
  else if (success === false) {
    showAlert({
      level: ZeltoNotificationLevel.DANGER,
      duration: ALERT_MS,
      title: 'Information mismatch',
      message: 'Please verify that all your legal details are correct and re-submit.',
    });
  }
}

/** Saves the corrected details and has them checked again. */
export function useResubmission() {
  const navigation = useNavigation();
  const whenSeen = useWhenSeen();
  const [loading, runAlone] = useOneAtATime();

  function show(answer: CIPVerifyResponse) {
    const statusType = outcomeOf(answer);
    if (!statusType) tellWhy(answer);
    else {
      replacePages(navigation, ['VerifyCIPEditSubmissionDetails'], 'DocumentSubmissionFeedback', {
        statusType,
      });
    }
  }

  async function send({ last4SSN, ...details }: Details) {
    // Checked against the old details, the digits would fail and cost a try.
    if (!(await updateUserDetails(details, 'your details'))) return;
    const answer = await verifyCIPDetails({ last4SSN }, 'your details');
    // Not awaited, so a slow reload of the member doesn't hold back the answer.
    void getAndUpdateUserToRedux();
    whenSeen(() => show(answer));
  }

  return { loading, submit: (details: Details) => runAlone(() => send(details)) };
}
