import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_120, black_300, white } = colors.quarla.functional;

export interface PartyInfoCardProps {
  image: ReactNode;
  title: ReactNode;
  body: ReactNode;
  footer?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text gets the look of its place; an element has its own. */
const inPlace = (content: ReactNode, style: TextStyle, isHeading = false) =>
  typeof content === 'string' ? (
    <Text accessibilityRole={isHeading ? 'header' : undefined} style={style}>
      {content}
    </Text>
  ) : (
    content
  );

/** A question about parties with its answer. */
export const PartyInfoCard = ({ image, title, body, footer, containerStyle }: PartyInfoCardProps) => (
  <View style={[styles.card, containerStyle]}>
    {image}
    {inPlace(title, styles.title, true)}
    {inPlace(body, styles.body)}
    {footer && inPlace(footer, styles.footer)}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 40, paddingVertical: 60, borderRadius: 15, backgroundColor: black_120 },
  title: { ...typo.h6, marginTop: size.fixed.regular, color: white },
  body: { ...typo.cardBody1, marginTop: size.fixed.extraSmall, color: black_300 },
  footer: { ...typo.cardBody1, color: white },
});
