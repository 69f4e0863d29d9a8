import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isPlainText } from '@/components/primitives/isPlainText';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface ListItemSideElementProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  align?: 'left' | 'center' | 'right';
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** A title over a subtitle, for the slots of an `AvatarListItem`. What is not a text stands there unchanged. */
export function ListItemSideElement({
  title,
  subtitle,
  align = 'left',
  numberOfLines = 1,
  style,
}: ListItemSideElementProps) {
  const line = (content: ReactNode, look: TextStyle) =>
    isPlainText(content) ? (
      <Text numberOfLines={numberOfLines || 1} ellipsizeMode="tail" style={[look, { textAlign: align }]}>
        {content}
      </Text>
    ) : (
      content
    );
  return (
    <View style={style}>
      {line(title, styles.title)}
      {line(subtitle, styles.subtitle)}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.title6, color: colors.quarla.functional.black_100 },
  subtitle: { ...typo.cardBody4, color: colors.quarla.functional.black_150 },
});
