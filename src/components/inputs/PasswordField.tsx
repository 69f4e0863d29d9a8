/*
 * Draws a text field that hides its text, with an eye button that appears once the field holds
 * something. The hiding is governed either by the field's own state or by the page, through
 * `secureTextEntry` and `onEyePress`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { securityAndPrivacy } from '@/components/icons/icons';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { layout } from '@/theme/layout';
import { TextInput, type TextInputProps } from './TextInput';

const { CloseEye, Eye } = securityAndPrivacy;

/**
 * The two props belong together: when the page gives `secureTextEntry`, the eye changes what is
 * shown only through `onEyePress`.
 */
interface PasswordFieldProps extends TextInputProps {
  /** For a page that keeps `secureTextEntry` itself. */
  onEyePress?: () => void;
}

/** A hidden text. Once there is one, an eye beside it shows it. */
export function PasswordField({
  value,
  placeholder,
  secureTextEntry,
  onEyePress,
  ...rest
}: PasswordFieldProps) {
  // Starts hidden, and counts only while `secureTextEntry` is not given.
  const [isOwnHidden, setIsOwnHidden] = useState(true);
  // `??` and not `||`, so that a `false` from the page shows the text instead of falling back to
  // the own state.
  const isHidden = secureTextEntry ?? isOwnHidden;
  // `rest` comes after the label and content type and can replace them, but before `style`, so a
  // caller's `style` has no effect.
  return (
    <View {...replayPrivate} style={styles.row}>
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        textContentType="password"
        secureTextEntry={isHidden}
        value={value}
        {...rest}
        style={styles.field}
      />
      {!!value && (
        <Touchable
          accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
          onPress={onEyePress ?? (() => setIsOwnHidden(!isHidden))}
          style={styles.eye}
        >
          {isHidden ? <CloseEye /> : <Eye />}
        </Touchable>
      )}
    </View>
  );
}

/**
 * Both the eye's width and the field's right padding, so that a long password ends before the eye.
 */
const EYE = 50;

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  field: { width: '100%', paddingRight: EYE },
  eye: { ...layout.center, position: 'absolute', right: 0, width: EYE, height: EYE },
});
