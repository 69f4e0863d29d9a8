/*
 * Stacks up to three pieces of content in a dark box that can be pressed. Each place has its own
 * text style, and a small helper decides for each piece whether that style is applied.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface SmallBoxContainerProps {
  topElement?: ReactNode;
  middleElement?: ReactNode;
  bottomElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const { black_100, black_500 } = colors.quarla.functional;

/** One figure between its name and what it counts. What is not a text stands there unchanged. */
export function SmallBoxContainer({
  topElement,
  middleElement,
  bottomElement,
  style,
  onPress,
}: SmallBoxContainerProps) {
  // A bare string has to stand in a `Text` in React Native, so plain text is wrapped here. An
  // element brings its own look, and `look` does not reach it.
  const line = (content: ReactNode, look: object) =>
    isPlainText(content) ? <Text style={look}>{content}</Text> : content;
  // The caller's `style` comes last and so wins over the box's own padding, radius or colour.
  return (
    <Touchable onPress={onPress} style={[styles.box, style]}>
      {line(topElement, styles.top)}
      {line(middleElement, styles.middle)}
      {line(bottomElement, styles.bottom)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: black_500,
  },
  top: { ...typo.label5, color: colors.secondaryText },
  middle: { ...typo.h5, color: black_100 },
  bottom: { ...typo.cardBody4, color: colors.secondaryText },
});
