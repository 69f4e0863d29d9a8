/*
 * Builds the first-name and last-name steps from one component and a table of their differences.
 * The `field` prop picks the table row, the stored answer that fills the input, and the key under
 * which the new answer is handed back.
 */
import { useState } from 'react';
import { registrationError } from '@/hooks/registration/registrationErrors';
import { store } from '@/store/store';
import { isRegisteredName } from './isRegisteredName';
import { RegistrationField } from './RegistrationField';
import { RegistrationInput } from './RegistrationInput';

/**
 * The keys must be field names of the registration object. `as const` keeps routes and error names
 * as literal types, where a plain `string` would not pass for a known step.
 */
const names = {
  firstName: {
    route: 'REGFirstName',
    title: 'First name',
    placeHolder: 'First Name',
    textContentType: 'givenName',
    autoComplete: 'given-name',
    error: 'FirstNameInvalid',
    percent: 45,
  },
  lastName: {
    route: 'REGLastName',
    title: 'Last name',
    placeHolder: 'Last Name',
    textContentType: 'familyName',
    autoComplete: 'family-name',
    error: 'LastNameInvalid',
    percent: 60,
  },
} as const;

function NameStep({ field }: { field: keyof typeof names }) {
  const { route, title, placeHolder, textContentType, autoComplete, error, percent } = names[field];
  const [text, setText] = useState(() => store.getState().registration.registrationObject[field] ?? '');
  // Used for the check and the answer alike: three blanks become an empty string and leave the
  // step unready, while ' Lee ' is submitted as 'Lee'.
  const name = text.trim();

  return (
    <RegistrationField
      name={route}
      title={title}
      input={
        <RegistrationInput
          autoFocus
          placeHolder={placeHolder}
          inputText={text}
          handleInputChange={setText}
          textContentType={textContentType}
          autoCompleteType={autoComplete}
        />
      }
      isLocalValidated={!!name}
      beforeDispatch={async () => (isRegisteredName(name) ? { [field]: name } : registrationError(error))}
      setPercent={percent}
      goBackButton
    />
  );
}

export const FirstName = () => <NameStep field="firstName" />;
export const LastName = () => <NameStep field="lastName" />;
