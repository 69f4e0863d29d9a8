import { screen, userEvent } from '@testing-library/react-native';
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
  const field = screen.getByLabelText('Your Password');
  await userEvent.type(field, 'secret');
  expect(field.props.secureTextEntry).toBe(true);
  await userEvent.press(button('Show password'));
  expect(screen.getByLabelText('Your Password').props.secureTextEntry).toBe(false);
  await userEvent.press(button('Continue'));
  expect(submit).toHaveBeenCalledTimes(1);
});
