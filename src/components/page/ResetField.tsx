import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { CodeInput } from '@/components/inputs/CodeInput';
import { PasswordField } from '@/components/inputs/PasswordField';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { TextInput } from '@/components/inputs/TextInput';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const CODE_LENGTH = 6;

/** The one value that a step asks for, for a page that only says of which kind it is. */
export interface ResetFieldProps {
  authParam: string;
  setAuthParam: (value: string, field?: 'password') => void;
  placeHolder?: string;
  resetWithPhone?: boolean;
  /** Told the country of the phone number, as "US". */
  selectCountry?: (country: { cca2: string }) => void;
  sixDigitCode?: boolean;
  isPassword?: boolean;
  /** Has no effect: a password that is typed once more has the field of any password. */
  isPasswordConfirm?: boolean;
  secureTextEntry?: boolean;
  showHidePassword?: () => void;
  textContentType?: TextInputProps['textContentType'];
}

export interface ResendProps {
  isCode?: boolean;
  sixDigitCodeText?: ReactNode;
  /** By what the code comes: "SMS". */
  messageType?: string;
  resendVerificationCode?: () => void;
}

export function ResetField(props: ResetFieldProps) {
  if (props.resetWithPhone) return <PhoneField {...props} />;
  const { authParam, setAuthParam, sixDigitCode, placeHolder, textContentType = 'none' } = props;
  const take = (text: string) => setAuthParam(text, 'password');
  if (sixDigitCode) {
    return <CodeInput autoFocused codeLength={CODE_LENGTH} value={authParam} onChangeText={take} />;
  }
  const { isPassword, secureTextEntry = false, showHidePassword } = props;
  const field = {
    accessibilityLabel: placeHolder,
    placeholder: placeHolder,
    textContentType,
    secureTextEntry,
    value: authParam,
    onChangeText: take,
  };
  return (
    <View {...replayPrivate} style={styles.row}>
      {isPassword ? <PasswordField {...field} onEyePress={showHidePassword} /> : <TextInput {...field} />}
    </View>
  );
}

function PhoneField({ authParam, setAuthParam, selectCountry }: ResetFieldProps) {
  const phone = usePhoneNumber(authParam);
  return (
    <PhoneInput
      phone={{
        ...phone,
        changeText: (typed) => {
          phone.changeText(typed);
          setAuthParam(typed);
        },
        selectCountry: (country) => {
          phone.selectCountry(country);
          selectCountry?.({ cca2: country });
        },
      }}
    />
  );
}

/** The way to another code. */
export function ResendLine({ isCode, sixDigitCodeText, messageType, resendVerificationCode }: ResendProps) {
  if (!isCode) return null;
  return (
    <Text center accessibilityRole="button" style={typo.p3} onPress={resendVerificationCode}>
      {sixDigitCodeText} {['Resend', messageType].filter(Boolean).join(' ')}
    </Text>
  );
}

const styles = StyleSheet.create({ row: { marginVertical: size.fixed.extraSmall } });
