/*
 * Takes a new password, saves it, and then sends the member to the login screen to sign in with
 * it. The outcome is shown in a dialog, so the loading indicator has to be closed first on success
 * and on failure alike. If the session has opened by itself meanwhile, the dialog is skipped.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { Field } from '@/components/inputs/Field';
import { PasswordField } from '@/components/inputs/PasswordField';
import { ResetForm } from '@/components/page/ResetForm';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { changePassword } from '@/hooks/session/signIn';
import { leaveSession } from '@/hooks/signIn/leaveSession';
import { system } from '@/platform/system';
import { delay } from '@/utils/dates';
import { SHORTEST_PASSWORD } from '@/utils/typedText';

/** A phone shows no dialog while the window of the loading indicator is still closing. */
const WINDOW_CLOSES_MS = 400;

/** Takes the new password, and leads back to the login screen. */
export function ResetConfirm() {
  // Needed only for the hidden field that a password manager reads. The request sends nothing but
  // the password.
  const { username } = useRoute<'ResetPasswordConfirm'>().params ?? {};
  const navigation = useNavigation();
  const [password, setPassword] = useState('');
  const [isLoading, setIsLoading] = useState(false);

  // Replaces the whole history. Index 1 makes the login screen the open one and leaves Entry
  // beneath it, so going back leads there and not to the reset screens.
  function openLogin() {
    leaveSession();
    navigation.reset({ index: 1, routes: [{ name: 'Entry' }, { name: 'loginWithEmail' }] });
  }

  async function submit() {
    if (isLoading) return;
    // The button depends on the same limit, but submit checks again for itself, so no call can
    // send a shorter password.
    if (password.length < SHORTEST_PASSWORD) {
      system.dialog('Invalid Password', 'Your password needs to be 6 characters long.');
      return;
    }
    riskifiedLogRequest(RISKIFIED_ACTION.RESET_PASSWORD);
    setIsLoading(true);
    try {
      await changePassword(password);
      // The order matters: the indicator is told to close, 400 ms pass, and only then may a dialog
      // open.
      setIsLoading(false);
      await delay(WINDOW_CLOSES_MS);
      // A reply with tokens has opened the session already.
      if (!navigation.isFocused()) return;
      // OK is the only way to openLogin, so the dialog must not close by a tap beside it or by the
      // back button.
      system.dialog('Success!', 'Your new password has been created', [{ text: 'OK', onPress: openLogin }], {
        cancelable: false,
      });
    } catch (error) {
      // The alert is told to wait the same 400 ms, because the indicator only starts to close on
      // the line after this call.
      parseError(error, {
        loggerDetails: {
          fileName: 'ResetConfirm',
          functionName: 'handleSubmit',
          loggerMsg: 'Change password update.',
        },
        isAwaited: true,
        notificationOptions: { delayAlertMs: WINDOW_CLOSES_MS },
      });
      setIsLoading(false);
    }
  }

  return (
    <ResetForm
      title="Set your new password"
      input={
        <View>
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
          <PasswordField
            autoFocus
            placeholder="New password"
            autoComplete="new-password"
            value={password}
            onChangeText={setPassword}
          />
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

/**
 * Moves the username field out of sight but keeps it laid out, as a field that is not rendered
 * could not be found by the password manager.
 */
const styles = StyleSheet.create({ outside: { position: 'absolute', left: -1000 } });
