import { ScrollView, StyleSheet } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { size } from '@/theme/size';

export interface ScrollComboProps<Value extends string> {
  list: readonly { label: string; value: Value }[];
  selected: Value;
  onSelect: (value: Value) => void;
}

/** One of several values, as chips in a row. */
export const ScrollCombo = <Value extends string>({ list, selected, onSelect }: ScrollComboProps<Value>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {list.map(({ label, value }) => (
      <RoundedButton
        key={label}
        buttonText={label}
        size="button3"
        presentation={value === selected ? 'heavy' : 'light'}
        accessibilityState={{ selected: value === selected }}
        onPress={() => onSelect(value)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
});
