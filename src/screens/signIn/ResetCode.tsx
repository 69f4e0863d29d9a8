import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { parseError } from '@/api/parseError';
import { CodeInput } from '@/components/inputs/CodeInput';
import { ResetForm } from '@/components/page/ResetForm';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useMFA, useRoute } from '@/hooks';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const CODE_LENGTH = 6;

/** Takes the code from the message. The right one opens the screen for the new password. */
export function ResetCode() {
  const { username = '' } = (useRoute().params ?? {}) as { username?: string };
  const { verifyCode, resendCode } = useMFA();
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const isComplete = code.length === CODE_LENGTH;

  async function submit() {
    if (!isComplete || isLoading) return;
    setIsLoading(true);
    try {
      await verifyCode(code, username);
    } catch (error) {
      parseError(error, { loggerDetails: { fileName: 'ResetCode', functionName: 'handleSubmit' } });
    }
    setIsLoading(false);
  }

  async function resend() {
    try {
      await resendCode();
      system.dialog('Success', 'New verification code sent.');
    } catch (error) {
      parseError(error, { loggerDetails: { fileName: 'ResetCode', functionName: 'resendVerificationCode' } });
    }
  }

  return (
    <ResetForm
      title="Enter 6-digit code"
      input={
        <CodeInput
          autoFocused
          codeLength={CODE_LENGTH}
          value={code}
          onChangeText={setCode}
          onFilled={submit}
        />
      }
      subTitle={`A 6-digit reset code has been sent to ${username} Please enter it here to proceed.`}
      resend={
        <Touchable onPress={resend} style={styles.resend}>
          <Text center style={typo.p3}>
            {'Didn’t receive code? '}
            <Text style={styles.action}>Resend SMS</Text>
          </Text>
        </Touchable>
      }
      buttonText="Submit"
      isValid={isComplete}
      isLoading={isLoading}
      onSubmit={submit}
    />
  );
}

const styles = StyleSheet.create({
  resend: { alignSelf: 'center', paddingVertical: size.fixed.extraSmall },
  action: { ...typo.p3, color: colors.quarla.functional.black_200, textDecorationLine: 'underline' },
});
