/*
 * Checks the code sent to the phone number and records the number as verified. Submitting runs
 * `verifyAuthCode`, whose result `RegistrationField` stores; from then on `isProven` lets the
 * person pass without a code, until the phone number step stores `false` again. Resending is a
 * separate path with its own countdown and error handling, and it leaves the typed code alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { CodeInput } from '@/components/inputs/CodeInput';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { UnconfirmedError } from '@/errors';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useSecondsLeft } from '@/hooks/generic/useSecondsLeft';
import { registrationError } from '@/hooks/registration/registrationErrors';
import { useMFA } from '@/hooks/signIn/useMFA';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RegistrationField } from './RegistrationField';

/**
 * The length handed to the input, not the least that may be submitted: with four characters the
 * step is ready, with three it is not.
 */
const CODE_LENGTH = 6;
/** The server decides how long a code really is. */
const SHORTEST_CODE = 4;
const WAIT_SECONDS = 60;

export function PhoneNumberVerification() {
  const navigation = useNavigation();
  const { verifyCode, resendCode } = useMFA();
  const { phoneNumber, phoneNumberVerified: isProven } = useSelector(
    ({ registration }: RootState) => registration.registrationObject,
  );
  const { secondsLeft, restart } = useSecondsLeft(WAIT_SECONDS);
  const [code, setCode] = useState('');
  const [isSending, runAlone] = useOneAtATime();
  // Two locks that follow each other: `isSending` covers the request, the countdown the time after
  // it. With the countdown alone, a slow request would leave the button open, because the restart
  // comes after the answer.
  const mayResend = secondsLeft === 0 && !isSending;

  async function resendPhoneCode() {
    try {
      await resendCode();
      // Reached only when the resend has succeeded. A failure skips it, so the person can try
      // again at once instead of waiting another 60 seconds.
      restart();
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'PhoneNumberVerification', functionName: 'resendPhoneCode' },
        isAwaited: true,
      });
    }
  }

  // Returning `undefined` counts as success in `RegistrationField`, which then stores an empty set
  // of fields and opens the next step.
  async function verifyAuthCode() {
    // Whoever comes by again on the way forwards: the code counted once and would be refused now.
    if (isProven) return undefined;
    try {
      await verifyCode(code);
    } catch (error) {
      logError(error, { fileName: 'PhoneNumberVerification', functionName: 'verifyAuthCode' });
      // An unconfirmed outcome says nothing about the code and is passed on as it is; other
      // failures are shown as a code error.
      return error instanceof UnconfirmedError ? error : registrationError('AuthCodeError');
    }
    // Placed after the `try`, so that it reports successes alone. A later visit with a proven
    // number has returned before this and is not reported again.
    riskifiedLogRequest(RISKIFIED_ACTION.PHONE_VERIFY);
    return { phoneNumberVerified: true };
  }

  return (
    <RegistrationField
      name="REGPhoneNumberVerification"
      title="Enter 6-digit code"
      input={<CodeInput autoFocused codeLength={CODE_LENGTH} value={code} onChangeText={setCode} />}
      text={
        <>
          <Text center style={styles.text}>
            {'A 6-digit verification code has been sent to\n'}
            <Text {...(replayPrivate as object)}>{phoneNumber}</Text>. Please enter it here to proceed.
          </Text>
          <View style={styles.resend}>
            <Text style={styles.text}>Didn’t receive code?</Text>
            <Touchable
              disabled={!mayResend}
              hitSlop={size.fixed.extraSmall}
              accessibilityHint="Sends another code"
              onPress={() => runAlone(resendPhoneCode)}
              style={!mayResend && styles.waiting}
            >
              <Text style={typo.p3Bold}>
                {secondsLeft > 0 ? `Please wait (${secondsLeft})` : 'Resend code'}
              </Text>
            </Touchable>
          </View>
          <Touchable
            hitSlop={size.fixed.extraSmall}
            onPress={() => navigation.goBack()}
            style={styles.change}
          >
            <Text style={styles.link}>Change your number</Text>
          </Touchable>
        </>
      }
      isLocalValidated={!!isProven || code.length >= SHORTEST_CODE}
      beforeDispatch={verifyAuthCode}
      setPercent={15}
      goBackButton
    />
  );
}

const styles = StyleSheet.create({
  text: { ...typo.p3, color: colors.secondaryText },
  resend: { ...layout.row.init, ...layout.row.hCenter, gap: 5 },
  waiting: { opacity: 0.5 },
  change: { alignSelf: 'center' },
  link: { ...typo.p3Bold, textDecorationLine: 'underline' },
});
