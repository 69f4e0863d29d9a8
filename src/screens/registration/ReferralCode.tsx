/*
 * Takes an inviter's code, checks that it exists and keeps it in upper case. Editing or skipping
 * drops the code kept earlier, so it cannot outlive a change of mind. An accepted code does not
 * open the next step as other answers do, because `RegistrationField` holds back for it.
 */
import { useState } from 'react';
import { checkReferralCode } from '@/hooks/members/existenceChecks';
import { referralUnchecked, registrationError } from '@/hooks/registration/registrationErrors';
import { store } from '@/store/store';
import { RegistrationField } from './RegistrationField';
import { RegistrationInput } from './RegistrationInput';

/**
 * Counted after trimming: ' a ' has length 1 and leaves the step unready, 'ab' is enough.
 */
const SHORTEST_CODE = 2;

export function ReferralCode() {
  const [code, setCode] = useState(() => store.getState().registration.registrationObject.referralCode ?? '');

  /** An inviter whose code was taken back, or left out after all, gets nobody. */
  function forgetKept() {
    store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: { referralCode: null } });
  }

  const referralCode = code.trim().toUpperCase();

  async function validateReferralCode() {
    const exists = await checkReferralCode(referralCode);
    // `undefined` means there was no verdict and has to be told apart from `false`, a code that
    // matches nobody. A plain falsy test would merge the two.
    if (exists === undefined) return referralUnchecked();
    return exists ? { referralCode } : registrationError('ReferralCodeNoMatch');
  }

  return (
    <RegistrationField
      name="REGReferralCode"
      title="Got a friend on Zelto? Enter their refer code to earn a boost."
      input={
        <RegistrationInput
          autoFocus
          placeHolder="Enter refer code..."
          inputText={code}
          handleInputChange={(text) => {
            setCode(text);
            forgetKept();
          }}
          textContentType="none"
        />
      }
      isLocalValidated={referralCode.length >= SHORTEST_CODE}
      beforeDispatch={validateReferralCode}
      goNextButton={false}
      getBoost
      buttonText="Get a boost"
      hasSkip
      onSkip={forgetKept}
    />
  );
}
