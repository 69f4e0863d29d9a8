/*
 * Draws one option as a Row with a line below it, its title, and a dot when it is active. It has
 * no press handling and no state, so the caller decides which option is active.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Row } from './Row';

export interface ListItemProps {
  title?: string;
  titleIsBold?: boolean;
  titleIsCenter?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  isActive?: boolean;
}

/** One option of a list, with a dot on the active one. Callers wrap it in a touchable. */
export function ListItem({
  title,
  titleIsBold = false,
  titleIsCenter = false,
  titleStyle,
  containerStyle,
  isActive = false,
}: ListItemProps) {
  // The caller's styles come last in both arrays and so win over the defaults.
  return (
    <Row containerStyle={[styles.row, containerStyle]} right={isActive ? <View style={styles.dot} /> : null}>
      <Text
        style={[
          titleIsBold ? typo.label1 : typo.title3,
          titleIsCenter ? styles.center : styles.auto,
          titleStyle,
        ]}
      >
        {title}
      </Text>
    </Row>
  );
}

/**
 * The dot is placed absolutely, so showing it takes no room in the row; a radius of 5 on a side of
 * 10 makes it round.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.gray.regular, paddingVertical: 17 },
  center: { textAlign: 'center' },
  auto: { textAlign: 'auto' },
  dot: {
    position: 'absolute',
    right: 20,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.primary.color1,
  },
});
