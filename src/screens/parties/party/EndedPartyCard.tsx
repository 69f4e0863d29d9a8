/*
 * Lays out a dark rounded card: a row with a left and a right element, then a title and a body
 * beneath it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_100, black_400, powder } = colors.quarla.functional;

export interface EndedPartyCardProps {
  /**
   * Both elements share the first row. The right one is wrapped only if it is given, and its
   * automatic margin pushes it to the far edge even when nothing stands on the left.
   */
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /**
   * A plain text is set in the card's heading style. FollowCard passes an element instead, to
   * limit its lines to two.
   */
  title?: ReactNode;
  body?: ReactNode;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** One thing that a party which is over has to tell. Texts get the card's look, anything else keeps its own. */
export const EndedPartyCard = ({ leftElement, rightElement, title, body, style }: EndedPartyCardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.row}>
      {leftElement}
      {!!rightElement && <View style={styles.right}>{rightElement}</View>}
    </View>
    {isPlainText(title) ? <Text style={styles.title}>{title}</Text> : title}
    {isPlainText(body) ? <Text style={styles.body}>{body}</Text> : body}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: size.fixed.extraSmall, padding: 20, borderRadius: 15, backgroundColor: black_100 },
  row: { ...layout.row.init, ...layout.row.vCenter },
  right: { marginLeft: 'auto' },
  title: { ...typo.h6, color: powder },
  body: { ...typo.c3, color: black_400 },
});
