/*
 * Wraps `Field` with defaults for the app: no capitals, correction or autofill, and a selection
 * colour taken from the ground. The caller's `style` comes after the pill and wins over it. Other
 * props are spread last, so they replace the defaults, as `autoComplete="tel"` does for a phone
 * number.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { typo } from '@/theme/typo';
import { Field, type FieldProps } from './Field';

export interface TextInputProps extends FieldProps {
  /** The kit look: a grey pill. */
  defaultStyle?: boolean;
  /**
   * Changes the radius from 25 to 4, and has no effect when `defaultStyle` is false.
   */
  isLessRounded?: boolean;
}

export function TextInput({
  defaultStyle = true,
  isLessRounded = false,
  selectionColor,
  style,
  ...rest
}: TextInputProps) {
  const ground = useGround();
  const isDark = ground.name === 'dark';
  return (
    <Field
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      selectionColor={selectionColor ?? ground.text}
      style={[
        defaultStyle && styles.pill,
        defaultStyle && isLessRounded && styles.lessRounded,
        defaultStyle && isDark && { backgroundColor: ground.panel },
        style,
      ]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    ...typo.p4,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.black_600,
    paddingHorizontal: 20,
  },
  lessRounded: { borderRadius: 4 },
});
