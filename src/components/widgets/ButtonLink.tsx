/*
 * Draws a text as a link, with the bottom border of its touchable as the underline in the same
 * colour. The remaining props follow the built-in `style`, so one from the caller takes its place.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface ButtonLinkProps extends TouchableProps {
  title: string;
  /** For a ground on which its own cannot be read. */
  color?: string;
}

export function ButtonLink({ title, color = colors.primary.color1, ...rest }: ButtonLinkProps) {
  return (
    <Touchable style={[styles.link, { borderBottomColor: color }]} {...rest}>
      <Text textColor={color} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * `flex-start` keeps the underline as wide as the title; a column would otherwise stretch it.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', borderBottomWidth: 2 },
  title: { ...typo.button3, height: 20 },
});
