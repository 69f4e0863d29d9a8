import { useRef, useState } from 'react';
import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { closePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useInsteadOfBack } from '@/hooks/app/useInsteadOfBack';
import { LONGEST_ABSENCE_MS, useLongAbsence } from '@/hooks/app/useLongAbsence';
import { useWhenSeen } from '@/hooks/app/useWhenSeen';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { identityFlowOf, identityPages, showIdentityResult } from '@/hooks/verification/identityFlow';
import { type CIPVerifyResponse, verifyCIPDetails } from '@/hooks/verification/verifyCIPDetails';
import { tellAddressAbroad } from './addressAbroad';

/** With fewer tries left the member is shown the other way. */
const ENOUGH_TRIES = 3;

export const DIGITS = 4;

function tellMismatch({ success, remaining_attempts: left }: CIPVerifyResponse): void {
  // Of digits that could not be checked the member has heard.
  if (success === undefined) return;
  showAlert({
    level: ZeltoNotificationLevel.DANGER,
    title: 'Information mismatch',
    message: `These digits don’t match your details.${left ? ` You have ${left} more attempts.` : ''}`,
  });
}

/** The digits as they are typed, and what their check leads to. */
export function useDigitCheck() {
  const navigation = useNavigation();
  const whenSeen = useWhenSeen();
  const [digits, setDigits] = useState('');
  const [progress, setProgress] = useState<'typing' | 'checking' | 'over'>('typing');
  const [isOtherWayOpen, setIsOtherWayOpen] = useState(false);
  useLongAbsence(LONGEST_ABSENCE_MS, () => setDigits(''));
  // Two presses can come before the first one is drawn.
  const isSent = useRef(false);
  const flow = identityFlowOf(useRoute<'VerifyCIPEnterSSN'>().params);

  // Whoever went back while a try is on its way would not learn that it is used up.
  useInsteadOfBack(progress === 'checking' ? () => {} : undefined);

  function release() {
    isSent.current = false;
    setProgress('typing');
  }

  function act(answer: CIPVerifyResponse) {
    const { success, status, remaining_attempts: left } = answer;
    if (success) {
      release();
      showIdentityResult(navigation, { statusType: 'SUCCESS', ...flow });
    } else if (status === 'REVIEW' || status === 'DOCUMENT_VERIFICATION_REQUIRED') {
      // More digits would not help: the pad stays off.
      setProgress('over');
      setIsOtherWayOpen(true);
    } else if (status === 'INTERNATIONAL_ADDRESS_DETECTED') {
      tellAddressAbroad(5000);
      release();
      setIsOtherWayOpen(true);
    } else {
      release();
      // Nobody knows whether digits without an answer were right: they stay, to be sent again.
      if (success === false) setDigits('');
      if (left !== undefined && left < ENOUGH_TRIES) setIsOtherWayOpen(true);
      else tellMismatch(answer);
    }
  }

  async function submit() {
    if (digits.length !== DIGITS || isSent.current) return;
    isSent.current = true;
    setProgress('checking');
    const answer = await verifyCIPDetails({ last4SSN: digits });
    void getAndUpdateUserToRedux();
    // Unaware of it, the member would send the same digits again and lose another try.
    whenSeen(() => act(answer));
  }

  return {
    digits,
    setDigits,
    isLocked: progress !== 'typing',
    isChecking: progress === 'checking',
    isOver: progress === 'over',
    submit,
    flow,
    isOtherWayOpen,
    closeOtherWay: () => setIsOtherWayOpen(false),
    leaveFlow: () => closePages(navigation, identityPages),
  };
}
