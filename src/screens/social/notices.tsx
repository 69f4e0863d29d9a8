/*
 * Draws the two messages that stand where there is nothing to list: a card with an icon beside its
 * text, and plain centred text. Both get their wording from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** In the place of what its owner lets nobody see. */
export const HiddenNotice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Icon type="Feather" name="eye-off" size={25} color={colors.black_300} />
    <Text style={[typo.cardBody1, { flex: 1 }]}>{text}</Text>
  </View>
);

/** In the place of a list that holds nothing. */
export const EmptyText = ({ text }: { text: string }) => (
  <Text center textColor={colors.secondaryText} style={styles.empty}>
    {text}
  </Text>
);

/**
 * The shared layout and type styles are spread first, so a key written after them wins where both
 * set it.
 */
const styles = StyleSheet.create({
  notice: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    margin: size.fixed.regular,
    padding: size.fixed.regular,
    borderRadius: 15,
    backgroundColor: colors.black_600,
  },
  empty: { ...typo.cardBody1, padding: size.fixed.large },
});
