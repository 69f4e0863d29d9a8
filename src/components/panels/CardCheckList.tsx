/*
 * Draws a titled card with one row per entry, each with a tick or a cross before its text. The
 * whole list decides the background, while each entry decides its own icon, colour and spoken
 * label. Nothing is stored here, so a changed entry shows once the caller passes a new list.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';

export interface CardCheckListProps {
  title?: string;
  checklist?: { checked?: boolean; text: string }[];
}

/** What is done and what is not. Pink as long as nothing is. */
export function CardCheckList({ title, checklist = [] }: CardCheckListProps) {
  // An empty list counts as untouched too, since `every` is true when there is nothing to test.
  // One ticked entry among several is enough to leave pink.
  const isUntouched = checklist.every(({ checked }) => checked === false);
  const backgroundColor = isUntouched ? colors.pastel.pink : colors.pastel.armyLight;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Text style={styles.title}>{title}</Text>
      {checklist.map(({ checked, text }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: rows are told apart by their position.
          key={index}
          accessible
          accessibilityLabel={`${text}, ${checked ? 'done' : 'not done'}`}
          style={styles.row}
        >
          <Icon
            name={checked ? 'check' : 'close'}
            size={16}
            color={checked ? colors.primary.color2 : colors.primary.color1}
            containerStyle={styles.mark}
          />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: '6%', paddingVertical: 20, marginVertical: 5 },
  title: { ...bodyFont, fontSize: 18 },
  row: { flexDirection: 'row' },
  mark: { marginTop: 1, alignSelf: 'flex-start' },
  text: { flex: 1, ...bodyFont, fontSize: 15, marginLeft: 5 },
});
