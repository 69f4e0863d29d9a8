/*
 * Draws a dollar sign and a numeric field over one line, and hands each edit to the caller as
 * plain text. Nothing is parsed here, so the caller has to expect an empty text or one that is no
 * number.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Field, type FieldProps } from './Field';

/**
 * `onChange` takes the text instead of the native event. An `onChangeText` passed as well would
 * replace it.
 */
export interface TextInputForAmountProps extends Omit<FieldProps, 'onChange'> {
  containerStyle?: StyleProp<ViewStyle>;
  onChange?: (text: string) => void;
}

/** A "$" before a numeric field. */
export function TextInputForAmount({ containerStyle, style, onChange, ...rest }: TextInputForAmountProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={styles.sign}>$</Text>
      <Field
        accessibilityLabel="Amount in dollars"
        keyboardType="numeric"
        selectionColor={colors.primary.color1}
        onChangeText={onChange}
        style={[styles.field, style]}
        {...rest}
      />
    </View>
  );
}

/**
 * `field` is out of the layout flow, so the sign gives the row its height.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, borderBottomWidth: 3, borderBottomColor: colors.black_100 },
  sign: { ...typo.h3, color: colors.black_100, width: 25 },
  field: { ...typo.h3, color: colors.black_100, position: 'absolute', left: 23, right: 0, padding: 0 },
});
