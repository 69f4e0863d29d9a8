/*
 * Runs the form the way its pages do, with the value held by a small page component and the field
 * only named by its kind. One page asks for a password, the other for a phone number that it
 * formats itself. Both share the submit mock, so the second test looks at its last call only.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { AsYouType, type CountryCode, isValidPhoneNumber } from 'libphonenumber-js';
import { useState } from 'react';
import { button, renderRoutes } from '../../../sandbox/appRoutes';
import { ResetForm } from './ResetForm';

const submit = jest.fn();

function PasswordStep() {
  const [password, setPassword] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  return (
    <ResetForm
      isPassword
      title="Forgot your PIN?"
      subTitle="Enter your password to proceed"
      placeHolder="Your Password"
      buttonText="Continue"
      authParam={password}
      setAuthParam={setPassword}
      isAuthParamValid={password.length > 0}
      secureTextEntry={isHidden}
      showHidePassword={() => setIsHidden(!isHidden)}
      handleSubmit={submit}
    />
  );
}

test('a page that only names its field gets one that hides a password until it is asked to show it', async () => {
  await renderRoutes({ PasswordStep });
  expect(button('Continue')).toBeDisabled();
  // The placeholder doubles as the field's accessibility label, which is how it is found.
  const field = screen.getByLabelText('Your Password');
  await userEvent.type(field, 'secret');
  expect(field.props.secureTextEntry).toBe(true);
  await userEvent.press(button('Show password'));
  expect(screen.getByLabelText('Your Password').props.secureTextEntry).toBe(false);
  await userEvent.press(button('Continue'));
  expect(submit).toHaveBeenCalledTimes(1);
});

function PhoneStep() {
  // Number and country change within one event, country first. The updater functions let the
  // second change see the first; with plain values the number would be formatted for, and stored
  // with, the old country.
  const [phone, setPhone] = useState({ number: '', cca2: 'US' as CountryCode });
  return (
    <ResetForm
      resetWithPhone
      title="Forgot your password?"
      subTitle=""
      buttonText="Reset"
      authParam={phone.number}
      setAuthParam={(typed) => setPhone(({ cca2 }) => ({ cca2, number: new AsYouType(cca2).input(typed) }))}
      selectCountry={({ cca2 }) => setPhone(({ number }) => ({ number, cca2: cca2 as CountryCode }))}
      isAuthParamValid={isValidPhoneNumber(phone.number, phone.cca2)}
      handleSubmit={() => submit(phone)}
    />
  );
}

test('a page that reads the phone number itself hears of its country, and the field shows what the page makes of it', async () => {
  await renderRoutes({ PhoneStep });
  const field = screen.getByLabelText('Phone number');
  // The page starts with US, but 604 is a Canadian area code. The field reports CA, then the bare
  // digits; the page formats these as (604) 234-5678 and hands them back for display.
  await fireEvent.changeText(field, '6042345678');
  expect(field).toHaveDisplayValue('(604) 234-5678');
  expect(screen.getByLabelText('Country: Canada')).toBeOnTheScreen();
  await userEvent.press(button('Reset'));
  expect(submit).toHaveBeenLastCalledWith({ number: '(604) 234-5678', cca2: 'CA' });
});
