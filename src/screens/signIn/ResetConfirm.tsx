import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { securityAndPrivacy } from '@/components/icons/icons';
import { Field } from '@/components/inputs/Field';
import { TextInput } from '@/components/inputs/TextInput';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { useAuth, useNavigation, useRoute } from '@/hooks';
import { leaveSession } from '@/hooks/signIn/leaveSession';
import { system } from '@/platform/system';
import { layout } from '@/theme/layout';
import { delay } from '@/utils/dates';
import { ResetForm } from './ResetForm';

const { CloseEye, Eye } = securityAndPrivacy;

const SHORTEST_PASSWORD = 6;

/** A phone shows no dialog while the window of the loading indicator is still closing. */
const WINDOW_CLOSES_MS = 400;

/** Takes the new password, and leads back to the login screen. */
export function ResetConfirm() {
  const { username } = (useRoute().params ?? {}) as { username?: string };
  const navigation = useNavigation();
  const { changePassword } = useAuth();
  const [password, setPassword] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  const [isLoading, setIsLoading] = useState(false);

  function openLogin() {
    leaveSession();
    navigation.reset({ index: 1, routes: [{ name: 'Entry' }, { name: 'loginWithEmail' }] });
  }

  async function submit() {
    if (isLoading) return;
    if (password.length < SHORTEST_PASSWORD) {
      system.dialog('Invalid Password', 'Your password needs to be 6 characters long.');
      return;
    }
    riskifiedLogRequest(RISKIFIED_ACTION.RESET_PASSWORD);
    setIsLoading(true);
    try {
      await changePassword(password);
      setIsLoading(false);
      await delay(WINDOW_CLOSES_MS);
      // A reply with tokens has opened the session already.
      if (!navigation.isFocused()) return;
      system.dialog('Success!', 'Your new password has been created', [{ text: 'OK', onPress: openLogin }], {
        cancelable: false,
      });
    } catch (error) {
      parseError(error, {
        loggerDetails: {
          fileName: 'ResetConfirm',
          functionName: 'handleSubmit',
          loggerMsg: 'Change password update.',
        },
        notificationOptions: { delayAlertMs: WINDOW_CLOSES_MS },
      });
      setIsLoading(false);
    }
  }

  return (
    <ResetForm
      title="Set your new password"
      input={
        <View {...replayPrivate} style={styles.row}>
          {/* The phone's password manager files the new password under the name that it finds here. */}
          <View aria-hidden pointerEvents="none" style={styles.outside}>
            <Field
              value={username}
              tabIndex={-1}
              textContentType="username"
              autoComplete="username"
              autoCapitalize="none"
              autoCorrect={false}
            />
          </View>
          <TextInput
            autoFocus
            accessibilityLabel="New password"
            placeholder="New password"
            textContentType="password"
            autoComplete="new-password"
            secureTextEntry={isHidden}
            value={password}
            onChangeText={setPassword}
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
      }
      subTitle="Must be at least 6 characters"
      buttonText="Reset password"
      isValid={password.length >= SHORTEST_PASSWORD}
      isLoading={isLoading}
      onSubmit={submit}
    />
  );
}

const EYE = 50;

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  outside: { position: 'absolute', left: -1000 },
  field: { width: '100%', paddingRight: EYE },
  eye: { ...layout.center, position: 'absolute', right: 0, width: EYE, height: EYE },
});
