/*
 * Asks for a birthday through a picker that reports two things upwards, the date and the verdict
 * on it. That verdict decides whether the step may be submitted. On submission `validateDOB`
 * judges the date once more and returns either the answer to keep or an error to show.
 */
import { useState } from 'react';
import { DateOfBirthPicker } from '@/components/inputs/DateOfBirthPicker';
import { ClientError } from '@/errors';
import { store } from '@/store/store';
import { type DateOfBirthCheck, validateDateOfBirth } from '@/utils/dates';
import { RegistrationField } from './RegistrationField';

export function DateOfBirth() {
  // Read once on mount, without a subscription, so the picker's starting point stays the same when
  // a new answer is stored.
  const [answer] = useState(() => store.getState().registration.registrationObject.dateOfBirth);
  const [dateOfBirth, setDateOfBirth] = useState('');
  const [{ isValid, errorMsg }, setValidation] = useState<DateOfBirthCheck>({
    isValid: false,
    errorMsg: null,
  });

  async function validateDOB() {
    const { isValid, errorMsg } = validateDateOfBirth(dateOfBirth);
    return isValid ? { dateOfBirth } : new ClientError(errorMsg ?? '', { user_friendly: true });
  }

  return (
    <RegistrationField
      name="REGDateOfBirth"
      title="Enter your birthday"
      input={
        <DateOfBirthPicker answer={answer} setValidation={setValidation} setDateOfBirth={setDateOfBirth} />
      }
      text="You must be over the age of 18 to use Zelto."
      // Nobody has told the date at which the wheels begin. What is wrong with another one is said after the press.
      isLocalValidated={isValid || !!errorMsg}
      beforeDispatch={validateDOB}
      setPercent={75}
      goBackButton
    />
  );
}
