import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { securityAndPrivacy } from '@/components/icons/icons';
import { TextInput } from '@/components/inputs/TextInput';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { SimpleLoadingIndicator } from '@/components/pin/SimpleLoadingIndicator';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { usePinAuth } from '@/hooks/security/usePinAuth';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { barStyle, pageStyle } from './pageStyle';

const { CloseEye, Eye } = securityAndPrivacy;

/** Proves a forgotten PIN's owner with the account's password. */
export function ResetPinPasswordClass({ navigation }: { navigation: PinNavigation }) {
  const { pinAuth } = usePinAuth();
  const [password, setPassword] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  const [isSubmitting, setIsSubmitting] = useState(false);

  async function submit() {
    if (!password || isSubmitting) return;
    setIsSubmitting(true);
    riskifiedLogRequest(RISKIFIED_ACTION.PIN_CODE_RESET);
    try {
      await pinAuth({ password, command: 'reset' });
      if (navigation.isFocused()) navigation.navigate('CreatePin', { command: 'reset' });
    } catch (error) {
      // `pinAuth` has told the member.
      const loggerDetails = { fileName: 'ResetPinPassword', functionName: 'handleSubmit' };
      parseError(error, { loggerDetails, showNotification: false });
    }
    setIsSubmitting(false);
  }

  return (
    <SafeAreaView style={pageStyle}>
      <NavBarTop hasHelp containerStyle={barStyle} />
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <Text center accessibilityRole="header" style={typo.h5}>
          Forgot your PIN?
        </Text>
        <View {...replayPrivate} style={styles.row}>
          <TextInput
            autoFocus
            accessibilityLabel="Your Password"
            placeholder="Your Password"
            autoComplete="current-password"
            textContentType="password"
            secureTextEntry={isHidden}
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={submit}
            returnKeyType="done"
            style={styles.field}
          />
          {password !== '' && (
            <Touchable
              accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
              onPress={() => setIsHidden(!isHidden)}
              style={styles.eye}
            >
              {isHidden ? <CloseEye /> : <Eye />}
            </Touchable>
          )}
        </View>
        <Text center style={styles.text}>
          Enter your password to proceed
        </Text>
        <View style={styles.button}>
          <RoundedButton
            isFullWidth
            size="button1"
            presentation="gradient-horizontal"
            theme="dual6"
            buttonText="Continue"
            disabled={!password}
            onPress={submit}
          />
        </View>
      </KeyboardAvoidingView>
      <SimpleLoadingIndicator isVisible={isSubmitting} />
    </SafeAreaView>
  );
}

const EYE = 50;

const styles = StyleSheet.create({
  body: { flex: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  row: { justifyContent: 'center' },
  field: { width: '100%', paddingRight: EYE },
  eye: { ...layout.center, position: 'absolute', right: 0, width: EYE, height: EYE },
  text: { ...typo.p3, color: colors.quarla.functional.black_200 },
  button: { marginTop: 'auto' },
});
