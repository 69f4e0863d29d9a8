/*
 * Draws a wrapping row of tags, one for each name, and hands the pressed name to its owner, who
 * holds the choice.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/components/widgets/Tag';
import { size } from '@/theme/size';

/** One of several, for trying a page out. */
export function ChoiceRow<Name extends string>({
  names,
  chosen,
  onChoose,
}: {
  names: readonly Name[];
  /**
   * Wider than `Name`, so that an owner can pass '' while nothing is chosen.
   */
  chosen: string;
  onChoose: (name: Name) => void;
}) {
  return (
    <View style={styles.row}>
      {names.map((name) => (
        <Tag key={name} name={name} isActive={name === chosen} onPress={() => onChoose(name)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size.fixed.extraSmall / 2 },
});
