/*
 * Asks for a new password, hidden until the eye is pressed. The typed text stays in this component
 * until the check passes and then goes to the store as the step's answer. A change of focus wipes
 * the field, so whoever comes back types it again.
 */
import { useEffect, useState } from 'react';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { registrationError } from '@/hooks/registration/registrationErrors';
import { SHORTEST_PASSWORD } from '@/utils/typedText';
import { RegistrationField } from './RegistrationField';
import { RegistrationInput } from './RegistrationInput';

export function Password() {
  const isFocused = useIsFocused();
  const [password, setPassword] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  // It never waits in a screen that nobody looks at.
  useEffect(() => {
    // Happens on mount and on both gaining and losing focus. Hiding is restored as well, or the
    // next password would start out readable.
    setPassword('');
    setIsHidden(true);
  }, [isFocused]);

  // The length is taken without trimming, so blanks count as characters and are kept.
  const assertPassword = async () =>
    password.length < SHORTEST_PASSWORD ? registrationError('PasswordError') : { password };

  return (
    <RegistrationField
      name="REGPassword"
      title="Set your password"
      input={
        <RegistrationInput
          autoFocus
          privacy
          secureIcon
          placeHolder="Your Password"
          inputText={password}
          handleInputChange={setPassword}
          secureTextEntry={isHidden}
          passwordVisibility={() => setIsHidden(!isHidden)}
          textContentType="newPassword"
          autoCompleteType="password"
        />
      }
      text="Must be at least 6 characters"
      isLocalValidated={password.length >= SHORTEST_PASSWORD}
      beforeDispatch={assertPassword}
      setPercent={100}
      goBackButton
    />
  );
}
