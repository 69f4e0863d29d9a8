import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View } from 'react-native';
import { Text } from './Text';

interface AccountNameProps {
  /** Such as "Everyday Checking ••••4821". */
  name: string;
  /** Stands after the name, and is never cut either. */
  after?: string;
  style?: StyleProp<TextStyle>;
  /** The app's own text, unless a list has another. */
  as?: ComponentType<TextProps>;
  /** There is room for a second line: the digits go there before the name is cut. */
  canWrap?: boolean;
}

const lastDigits = /\s*[•*]{4}\d+$/;

export const endsInDigits = (name: unknown): name is string =>
  typeof name === 'string' && lastDigits.test(name);

/** An account, mostly on one line. A long name gives way to the digits behind it: they tell two accounts apart. */
export function AccountName({ name, after = '', style, as: Line = Text, canWrap = false }: AccountNameProps) {
  const digits = name.match(lastDigits)?.[0] ?? '';
  // A blank at the start of a text is not drawn in a browser.
  const end = (digits + after).replace(/^ /, canWrap ? '' : '\u00a0');
  return (
    <View style={[styles.row, canWrap && styles.wrapping]}>
      <Line numberOfLines={1} style={[style, styles.name]}>
        {name.slice(0, name.length - digits.length)}
      </Line>
      {!!end && (
        <Line numberOfLines={1} style={[style, styles.end]}>
          {end}
        </Line>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap', columnGap: 4 },
  name: { flexShrink: 1 },
  end: { flexShrink: 0 },
});
