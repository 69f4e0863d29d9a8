import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import isEmail from 'validator/lib/isEmail';
import { checkEmail } from '@/hooks/members/existenceChecks';
import { registrationError } from '@/hooks/registration/registrationErrors';
import type { RootState } from '@/store/store';
import { RegistrationField } from './RegistrationField';
import { RegistrationInput } from './RegistrationInput';

export function EmailAddress() {
  const held =
    useSelector(({ registration }: RootState) => registration.registrationObject.emailAddress) ?? '';
  const [emailAddress, setEmailAddress] = useState(held);
  useEffect(() => setEmailAddress(held), [held]);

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
          inputText={emailAddress}
          handleInputChange={setEmailAddress}
          textContentType="emailAddress"
          autoCompleteType="email"
          keyboardType="email-address"
        />
      }
      text="Your email stays between us, Zelto will never share this with Marketers."
      isLocalValidated={isEmail(emailAddress, { allow_utf8_local_part: false })}
      beforeDispatch={verifyEmail}
      setPercent={30}
      goBackButton
    />
  );
}
