import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';

interface PersonRowProps extends ViewProps {
  picture?: ReactNode;
  name?: string | null;
  /** Right behind the name. */
  mark?: ReactNode;
  /** A line of text below the name. */
  detail?: ReactNode;
  /** What can be done about this person, at the end of the row. */
  children?: ReactNode;
}

/** Somebody in a list, with a line below. */
export const PersonRow = ({ picture, name, mark, detail, children, style, ...view }: PersonRowProps) => (
  <View {...view} style={[styles.row, style]}>
    {picture}
    <View style={styles.texts}>
      <View style={styles.name}>
        <Text numberOfLines={1} style={[typo.title5, styles.shrinks]}>
          {name}
        </Text>
        {mark}
      </View>
      {detail ? (
        <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody3}>
          {detail}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    minHeight: 64,
    borderBottomWidth: 1,
    borderBottomColor: colors.quarla.functional.black_500,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  shrinks: { flexShrink: 1 },
});
