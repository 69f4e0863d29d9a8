/*
 * Draws reasons as rows in the order of the array: an icon at the left, and beside it the title
 * over its description, in a column that takes the rest of the width. It keeps no state, and an
 * empty array leaves an empty box.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';

export interface Reason {
  /** One of the app's own icons. */
  icon: string;
  /**
   * Also the key of its row, so no two reasons in one list may share a title.
   */
  title: string;
  description: string;
}

/** Why it is safe and worth it to do what a page asks for. */
export const Reasons = ({ reasons }: { reasons: Reason[] }) => (
  <View style={styles.list}>
    {reasons.map(({ icon, title, description }) => (
      <View key={title} style={styles.row}>
        <Icon type="Zelto" name={icon} size={32} />
        <View style={styles.texts}>
          <Text style={typo.title4}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: size.fixed.regular },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: size.fixed.small },
  texts: { flex: 1, gap: 2 },
  description: { ...typo.cardBody1, color: colors.secondaryText },
});
