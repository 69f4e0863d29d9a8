import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { securityAndPrivacy } from '@/components/icons/icons';
import { CodeInput } from '@/components/inputs/CodeInput';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { TextInput } from '@/components/inputs/TextInput';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { CloseEye, Eye } = securityAndPrivacy;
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
  return (
    <View {...replayPrivate} style={styles.row}>
      <TextInput
        accessibilityLabel={placeHolder}
        placeholder={placeHolder}
        autoCapitalize="none"
        autoCorrect={false}
        textContentType={textContentType}
        secureTextEntry={secureTextEntry}
        value={authParam}
        onChangeText={take}
        style={styles.field}
      />
      {isPassword && !!authParam && (
        <Touchable
          accessibilityLabel={secureTextEntry ? 'Show password' : 'Hide password'}
          onPress={showHidePassword}
          style={styles.eye}
        >
          {secureTextEntry ? <CloseEye /> : <Eye />}
        </Touchable>
      )}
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

const EYE = 50;

const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginVertical: size.fixed.extraSmall },
  field: { width: '100%', paddingRight: EYE },
  eye: { ...layout.center, position: 'absolute', right: 0, width: EYE, height: EYE },
});
