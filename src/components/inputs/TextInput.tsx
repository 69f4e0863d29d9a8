import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Field, type FieldProps } from './Field';

export interface TextInputProps extends FieldProps {
  /** The kit look: a grey pill. */
  defaultStyle?: boolean;
  isLessRounded?: boolean;
}

export function TextInput({
  defaultStyle = true,
  isLessRounded = false,
  selectionColor = colors.black_100,
  style,
  ...rest
}: TextInputProps) {
  return (
    <Field
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      selectionColor={selectionColor}
      style={[defaultStyle && styles.pill, defaultStyle && isLessRounded && styles.lessRounded, style]}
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
