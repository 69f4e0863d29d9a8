/*
 * Draws the login fields, the password toggle and the buttons for signing in or resetting the
 * password. The texts and the loading flag belong to the parent: each keystroke goes up through a
 * callback and comes back as a prop. Only the focus and the visibility of the password are handled
 * here. A press on the login button passes through a local check before the parent hears of it,
 * while the Apple and reset buttons call the parent directly.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { MainButton } from '@/components/buttons/MainButton';
import { Icon } from '@/components/icons/Icon';
import type { FieldRef } from '@/components/inputs/Field';
import { TextInput } from '@/components/inputs/TextInput';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { appleSignIn } from '@/platform/appleSignIn';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * The parent has to feed each changed text back in through userLogin and password, because both
 * inputs are controlled and would otherwise not show what was typed.
 */
interface LoginFormProps {
  userLogin: string;
  password: string;
  /**
   * Blocks both ways of signing in while either one runs. The fields and the reset link stay
   * usable.
   */
  isLoading: boolean;
  onChangeLogin: (text: string) => void;
  onChangePassword: (text: string) => void;
  onSubmit: () => void;
  /**
   * Can be called only where appleSignIn reports that it is available, since the button is not
   * drawn elsewhere.
   */
  onApple: () => void;
  onReset: () => void;
}

export function LoginForm({
  userLogin,
  password,
  isLoading,
  onChangeLogin,
  onChangePassword,
  onSubmit,
  onApple,
  onReset,
}: LoginFormProps) {
  // Serves two steps: the "next" key of the login field moves the focus here, and submitting takes
  // the focus away again.
  const passwordField = useRef<FieldRef>(null);
  // Starts hidden on each mount. The flag drives secureTextEntry, the visible word and the
  // accessibility label together, so the three cannot disagree.
  const [isHidden, setIsHidden] = useState(true);
  // Checks for presence only, not for form: a login of 'a' with a password of 'b' is ready, and an
  // empty text in either field is not. Wrong values are left to the sign-in itself.
  const isReady = !!userLogin && !!password && !isLoading;

  // Drops the press without a message if a text is missing or a sign-in is running. The blur comes
  // first, so that the keyboard closes before the parent starts to work.
  function submit() {
    if (!isReady) return;
    passwordField.current?.blur();
    onSubmit();
  }

  // With keyboardShouldPersistTaps="handled" a button reacts to the first tap while the keyboard
  // is open; by default that tap would only close the keyboard. With submitBehavior="submit" the
  // login field does not blur itself on "next", so the keyboard stays up while the focus moves to
  // the password. Both rows are spread with replayPrivate because they hold what the member types.
  return (
    <KeyboardRoom>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text center accessibilityRole="header" style={typo.h5}>
          Login
        </Text>
        <View>
          <View {...replayPrivate} style={[styles.row, styles.divider]}>
            <TextInput
              testID="email-input"
              autoFocus
              defaultStyle={false}
              accessibilityLabel="Your email or phone number"
              placeholder="Your email or phone number"
              keyboardType="email-address"
              textContentType="username"
              autoComplete="email"
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordField.current?.focus()}
              value={userLogin}
              onChangeText={onChangeLogin}
              style={styles.field}
            />
          </View>
          <View {...replayPrivate} style={styles.row}>
            <TextInput
              ref={passwordField}
              testID="pwd-input"
              defaultStyle={false}
              accessibilityLabel="Your password"
              placeholder="Your password"
              textContentType="password"
              autoComplete="current-password"
              returnKeyType="go"
              secureTextEntry={isHidden}
              value={password}
              onChangeText={onChangePassword}
              style={styles.field}
            />
            <Touchable
              accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
              hitSlop={size.fixed.small}
              onPress={() => setIsHidden(!isHidden)}
            >
              <Text style={styles.toggle}>{isHidden ? 'SHOW' : 'HIDE'}</Text>
            </Touchable>
          </View>
        </View>
        <View style={styles.buttons}>
          <View style={styles.fill}>
            <MainButton buttonText="Login" disabled={!isReady} loading={isLoading} onPress={submit} />
          </View>
          {appleSignIn.isAvailable() && (
            <CircleButton
              size="xl"
              hasBackground
              accessibilityLabel="Sign in with Apple"
              disabled={isLoading}
              onPress={onApple}
            >
              <Icon type="FontAwesome" name="apple" size={30} color={colors.quarla.functional.black_100} />
            </CircleButton>
          )}
        </View>
        <Touchable testID="resetpwd-link" onPress={onReset} style={styles.reset}>
          <Text center style={typo.p3}>
            {'Forgot your password? '}
            <Text style={styles.underlined}>Reset here</Text>
          </Text>
        </Touchable>
      </ScrollView>
    </KeyboardRoom>
  );
}

/**
 * In a row, flex: 1 gives the input the room that the toggle leaves, and minWidth: 0 lets it
 * shrink below the width of its text, so a long entry does not push the toggle out. The content
 * has flexGrow instead of flex, so it fills the page but can still grow longer and scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  divider: { borderBottomWidth: 1, borderBottomColor: colors.quarla.functional.black_500 },
  field: { ...typo.subtitle2, flex: 1, minWidth: 0, height: size.fixed.extraLarge, padding: 0 },
  toggle: { ...typo.label4, color: colors.secondaryText },
  buttons: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  reset: { alignSelf: 'center', paddingVertical: size.fixed.extraSmall },
  underlined: { ...typo.p3Bold, textDecorationLine: 'underline' },
});
