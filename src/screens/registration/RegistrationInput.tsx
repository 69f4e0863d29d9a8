/*
 * Draws the centred text field of the typed sign-up steps, with an optional eye button for
 * passwords. The caller owns both the text and its visibility: changes go up through callbacks and
 * come back as props. A parent that passes a `ref` gets a small handle for focusing, not the inner
 * field itself.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { icons } from '@/components/icons/icons';
import { ZeltoTextInput } from '@/components/inputs/ZeltoTextInput';
import { replayPrivate } from '@/components/replayPrivacy';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  ref?: Ref<{ focus(): void }>;
  placeHolder: string;
  /** For screen readers, where the placeholder is only an example. */
  label?: string;
  inputText?: string;
  handleInputChange: (text: string) => void;
  /**
   * The autofill hint for iOS; Android takes its own from `autoCompleteType`, so a step that wants
   * autofill on both passes both.
   */
  textContentType?: TextInputProps['textContentType'];
  autoCompleteType?: TextInputProps['autoComplete'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  secureTextEntry?: boolean;
  keyboardType?: TextInputProps['keyboardType'];
  inputStyle?: StyleProp<TextStyle>;
  /** Offers an eye beside the text. */
  secureIcon?: boolean;
  /**
   * Has to flip `secureTextEntry` in the caller's state, since pressing the eye changes nothing in
   * here.
   */
  passwordVisibility?: () => void;
  autoFocus?: boolean;
  /** Keeps the text out of session replays. */
  privacy?: boolean;
}

/** The one field of a sign-up step. */
export function RegistrationInput({
  ref,
  placeHolder,
  label = placeHolder,
  inputText = '',
  handleInputChange,
  textContentType,
  autoCompleteType = 'off',
  autoCapitalize = 'none',
  secureTextEntry = false,
  keyboardType = 'default',
  inputStyle,
  secureIcon = false,
  passwordVisibility,
  autoFocus = false,
  privacy = false,
}: Props) {
  const field = useRef<ZeltoTextInput>(null);
  // The empty dependency list is enough because `field.current` is read at the time of the call,
  // not when the handle is made.
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);
  const { CloseEye, Eye } = icons.securityAndPrivacy;
  // The icon shows the present state and the button's label the action: hidden text has a closed
  // eye and the label 'Show password'.
  const EyeIcon = secureTextEntry ? CloseEye : Eye;

  return (
    <View {...(privacy && replayPrivate)} style={styles.row}>
      {secureIcon && !!inputText && (
        <CircleButton
          accessibilityLabel={secureTextEntry ? 'Show password' : 'Hide password'}
          onPress={passwordVisibility}
          style={styles.eye}
        >
          <EyeIcon width="100%" height="100%" />
        </CircleButton>
      )}
      <ZeltoTextInput
        ref={field}
        testID="text-input"
        accessibilityLabel={label}
        placeholder={placeHolder}
        value={inputText}
        onChangeText={handleInputChange}
        textContentType={textContentType}
        autoComplete={autoCompleteType}
        autoCapitalize={autoCapitalize}
        autoCorrect={false}
        secureTextEntry={secureTextEntry}
        keyboardType={keyboardType}
        autoFocus={autoFocus}
        style={[styles.field, inputStyle]}
      />
    </View>
  );
}

/**
 * The eye is positioned absolutely and so takes no width in the row. It comes before the field in
 * the tree, hence the `zIndex` that keeps it on top, where it can be pressed.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, minHeight: size.footer },
  eye: { position: 'absolute', left: 0, zIndex: 1, padding: 5 },
  // As much room on either side keeps the text in the middle, with the eye and without it.
  field: {
    ...typo.subtitle1,
    flex: 1,
    minWidth: 0,
    paddingHorizontal: size.fixed.large,
    textAlign: 'center',
  },
});
