import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { CodeInput } from '@/components/inputs/CodeInput';
import { PasswordField } from '@/components/inputs/PasswordField';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { TextInput } from '@/components/inputs/TextInput';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { deviceInfo } from '@/platform/deviceInfo';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { emptyPhone, movePhone, type PhoneEntry, typePhone } from '@/utils/phoneNumber';

const CODE_LENGTH = 6;

/** The one value that a step asks for, for a page that only says of which kind it is. */
export interface ResetFieldProps {
  authParam: string;
  setAuthParam: (value: string, field?: 'password') => void;
  placeHolder?: string;
  resetWithPhone?: boolean;
  /** Told the country of the phone number with each change, as "US". */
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

/** The number is the page's, which may write it in its own way or set another. */
function PhoneField({ authParam, setAuthParam, selectCountry }: ResetFieldProps) {
  const [country, setCountry] = useState(() => emptyPhone(deviceInfo.country()).country);
  const phone = { ...typePhone({ text: '', country }, authParam), text: authParam };

  /** The page reads the number as one of this country, so it hears of that first. */
  function take(next: PhoneEntry) {
    setCountry(next.country);
    selectCountry?.({ cca2: next.country });
    if (next.text !== authParam) setAuthParam(next.text);
  }
  return (
    <PhoneInput
      phone={{
        ...phone,
        changeText: (typed) => take(typePhone(phone, typed)),
        selectCountry: (chosen) => take({ ...movePhone(phone, chosen), country: chosen }),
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
