/*
 * Draws a white rounded pill with a text and a green check mark, inside a live region that is
 * handed the same text, so that a screen reader can announce a pill that turns up without a press.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Says that something is done. It may appear by itself. */
export function DonePill({ text }: { text: string }) {
  // The text goes in twice, once to be spoken and once to be seen.
  return (
    <LiveRegion says={text} role="status" style={styles.pill}>
      <Text style={typo.title5}>{text}</Text>
      <Icon type="Zelto" name="CheckmarkCircle2" size={20} color={colors.quarla.functional.green} />
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    borderRadius: 30,
    backgroundColor: colors.white,
  },
});
