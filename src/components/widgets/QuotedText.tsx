/*
 * Draws a quotation as a shaded block with a coloured bar on its left.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface QuotedTextProps {
  /**
   * Passed without quotation marks, since they are added here.
   */
  text: string;
  /**
   * Colours the left side alone, the only one with a border width.
   */
  borderColor?: string;
}

export function QuotedText({ text, borderColor = colors.primary.color1 }: QuotedTextProps) {
  return (
    <View style={[styles.block, { borderLeftColor: borderColor }]}>
      <Text style={styles.text}>{`"${text}"`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    borderLeftWidth: 3,
    backgroundColor: colors.black_500,
    paddingHorizontal: 20,
    paddingVertical: 25,
    marginBottom: 25,
  },
  text: { ...typo.h5, fontStyle: 'italic', lineHeight: 25, letterSpacing: -0.3 },
});
