/*
 * Holds the login and password for LoginForm and offers three ways into a session: password, Apple
 * and a sign-in portal. All three go through signIn, which turns on the shared loading state and
 * reports errors, so none of them throws to its caller while signing in. Route parameters can fill
 * in the login or start the portal or Apple as soon as the screen mounts.
 */
import { useEffect, useState } from 'react';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { RegistrationHeader } from '@/components/headers/RegistrationHeader';
import { CoinLoadingIndicator } from '@/components/overlays/CoinLoadingIndicator';
import { Page } from '@/components/page/Page';
import { getErrorStatus } from '@/errors/errorRecords';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useRunning } from '@/hooks/generic/useRunning';
import { setToken } from '@/hooks/session/openSession';
import { login } from '@/hooks/session/signIn';
import { openSignInPortal } from '@/hooks/session/signInPortal';
import { socialLogin } from '@/hooks/signIn/socialLogin';
import { LoginForm } from './LoginForm';

/**
 * All are optional. userLogin is only the first value of the field, so changing the parameter
 * later does not alter what is typed.
 */
export interface LoginWithEmailParams {
  userLogin?: string;
  /** Any text counts as set. */
  openAuthPortal?: unknown;
  loginWithApple?: unknown;
}

/** A password manager fills both fields at once, and the password may come first. */
const FILLED_TOGETHER_MS = 500;

/** Signs in with a password, on iPhones also with Apple. */
export function LoginWithEmail() {
  const params = useRoute<'loginWithEmail'>().params ?? {};
  const navigation = useNavigation();
  const [userLogin, setUserLogin] = useState(params.userLogin ?? '');
  // The time of the last change is kept beside the text for changeLogin to compare. Zero means
  // that nothing was entered yet.
  const [password, setPassword] = useState({ text: '', since: 0 });
  const [isLoading, run] = useRunning();

  /** Whatever fails has been reported where it failed, and is reported here once more. */
  async function signIn(functionName: string, loggerMsg: string, work: () => Promise<void>) {
    // The loading state covers the work alone; the error leaves run before it is reported.
    try {
      await run(work);
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'loginWithEmail', functionName, loggerMsg },
        isAwaited: true,
      });
    }
  }

  const changePassword = (text: string) => setPassword({ text, since: Date.now() });

  // Example: if the password came at 1000 ms and the login at 1200 ms, 200 is within the 500 and
  // both stay. With the login at 1600 ms the gap is 600, and the password is cleared.
  function changeLogin(text: string) {
    setUserLogin(text);
    // It belongs to the login that stood there before.
    if (Date.now() - password.since > FILLED_TOGETHER_MS) changePassword('');
  }

  const signInWithPassword = () =>
    signIn('handleSubmit', 'Traditional auth error.', async () => {
      try {
        await login(userLogin.toLowerCase(), password.text);
      } catch (error) {
        // Only a refused login clears the password. After other errors, such as a lost connection,
        // it stays for another try.
        if (getErrorStatus(error) === 401) changePassword('');
        // Thrown on so that signIn can report it; without this the failure would pass for a
        // success.
        throw error;
      }
    });

  const signInWithApple = () => signIn('loginWithSocial', 'Social auth error.', () => socialLogin('apple'));

  // The loading state starts only after the portal has answered. Closing it without an answer ends
  // here with no message.
  async function signInThroughPortal() {
    const answer = await openSignInPortal();
    if (!answer) return;
    await signIn('handleMoreOptionSubmit', 'New registration auth error.', () =>
      setToken(answer.accessToken, answer.refreshToken),
    );
  }

  // A login without '@' is handed over as the phone number, so the member need not type it twice.
  // With '@' the next screen starts empty.
  function resetPassword() {
    riskifiedLogRequest(RISKIFIED_ACTION.FORGOT_PASSWORD);
    // An e-mail address brings no code.
    const isPhone = !userLogin.includes('@');
    navigation.navigate('ResetPassword', isPhone ? { phoneNumber: userLogin } : undefined);
  }

  // Reads the parameters once, on mount. Their promises are not awaited, as an effect cannot wait.
  useEffect(() => {
    if (params.openAuthPortal) void signInThroughPortal();
    if (params.loginWithApple) void signInWithApple();
  }, []);

  return (
    <Page>
      <RegistrationHeader />
      <LoginForm
        userLogin={userLogin}
        password={password.text}
        isLoading={isLoading}
        onChangeLogin={changeLogin}
        onChangePassword={changePassword}
        onSubmit={signInWithPassword}
        onApple={signInWithApple}
        onReset={resetPassword}
      />
      <CoinLoadingIndicator isVisible={isLoading} text="Logging in..." />
    </Page>
  );
}
