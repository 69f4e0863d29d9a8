/*
 * Takes the code for a password reset, checks it together with the phone number from the route,
 * and can ask for a new one. After a successful check this page is taken out of the history.
 * Errors of both requests are reported here, and the page stays open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { parseError } from '@/api/parseError';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { removePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useMFA } from '@/hooks/signIn/useMFA';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CodeForm } from './CodeForm';

/** Takes the code from the message. The right one opens the screen for the new password. */
export function ResetCode() {
  // The number goes into the check and into both texts. Without parameters it is an empty string,
  // never undefined.
  const { username = '' } = useRoute<'ResetPasswordCode'>().params ?? {};
  const navigation = useNavigation();
  const { verifyCode, resendCode } = useMFA();
  const [code, setCode] = useState('');
  // The flag covers the check only. Resending runs outside this guard, so it neither shows as
  // loading nor blocks the form.
  const [isLoading, runAlone] = useOneAtATime();

  // Removal comes after the awaited check, so a wrong code skips it and leaves the member here
  // with the typed digits to correct.
  async function submit() {
    try {
      await verifyCode(code, username);
      // A code counts once: whoever goes back from the new password asks for another one.
      removePages(navigation, ['ResetPasswordCode']);
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'ResetCode', functionName: 'handleSubmit' },
        isAwaited: true,
      });
    }
  }

  // The message keeps the "if" of the subtitle: a request that went through does not tell whether
  // the number belongs to an account. The typed code is left as it is.
  async function resend() {
    try {
      await resendCode();
      system.dialog(
        'Success',
        `If ${username} is the number of your Zelto account, a new code is on its way.`,
      );
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'ResetCode', functionName: 'resendVerificationCode' },
        isAwaited: true,
      });
    }
  }

  // CodeForm calls onSubmit from the last digit and from the button, and runAlone keeps the two
  // from checking the same code side by side.
  return (
    <CodeForm
      code={code}
      onChangeCode={setCode}
      // The backend tells nobody whether a number is a member's.
      subTitle={`If ${username} is the number of your Zelto account, a 6-digit reset code is on its way. Please enter it here to proceed. Has your number changed? Go back and try the other one, or ask our support.`}
      resend={
        <Touchable onPress={resend} style={styles.resend}>
          <Text center style={typo.p3}>
            {'Didn’t receive code? '}
            <Text style={styles.action}>Resend SMS</Text>
          </Text>
        </Touchable>
      }
      isLoading={isLoading}
      onSubmit={() => runAlone(submit)}
    />
  );
}

const styles = StyleSheet.create({
  resend: { alignSelf: 'center', paddingVertical: size.fixed.extraSmall },
  action: { ...typo.p3, color: colors.secondaryText, textDecorationLine: 'underline' },
});
