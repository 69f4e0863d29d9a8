/*
 * Asks for an email address and accepts it only if no member has it yet. The typed text lives
 * here, while the accepted address lives in the store and flows back into the field whenever it
 * changes there.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { checkEmail } from '@/hooks/members/existenceChecks';
import { registrationError } from '@/hooks/registration/registrationErrors';
import type { RootState } from '@/store/store';
import { isEmailAddress } from '@/utils/isEmailAddress';
import { RegistrationField } from './RegistrationField';
import { RegistrationInput } from './RegistrationInput';

export function EmailAddress() {
  const held =
    useSelector(({ registration }: RootState) => registration.registrationObject.emailAddress) ?? '';
  const [text, setText] = useState(held);
  // Runs on mount and when the stored address changes, but not while typing, since `held` stays
  // the same then. After a success the field thus shows the trimmed address.
  useEffect(() => setText(held), [held]);
  // Keyboards that complete an address add a blank to it.
  const emailAddress = text.trim();

  // Returns the error rather than throwing it, as `RegistrationField` does the throwing. A
  // rejected `checkEmail` ends there too, with nothing stored.
  const verifyEmail = async () =>
    (await checkEmail(emailAddress)) ? registrationError('EmailAddressTaken') : { emailAddress };

  return (
    <RegistrationField
      name="REGEmailAddress"
      title="Enter your email"
      input={
        <RegistrationInput
          autoFocus
          privacy
          placeHolder="name@example.com"
          label="Email address"
          inputText={text}
          handleInputChange={setText}
          textContentType="emailAddress"
          autoCompleteType="email"
          keyboardType="email-address"
        />
      }
      text="Your email stays between us, Zelto will never share this with Marketers."
      isLocalValidated={isEmailAddress(emailAddress)}
      beforeDispatch={verifyEmail}
      setPercent={30}
      goBackButton
    />
  );
}
