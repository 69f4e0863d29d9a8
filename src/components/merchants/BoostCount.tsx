/*
 * Writes the number of usable boosts into a sentence, or keeps its place while the number is
 * unknown.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import { layout } from '@/theme/layout';

/** "You have 3 boosts", with a grey bar in place of the number until it is known. */
export function BoostCount({ style }: { style: TextStyle }) {
  // Undefined means not known yet. Zero is a known count and reads "You have 0 boosts".
  const count = useBoosts()?.usable.length;
  if (count !== undefined) {
    return <Text style={style}>{`You have ${count} boost${count === 1 ? '' : 's'}`}</Text>;
  }
  // The plural stands here because one is the only count without it.
  return (
    <View style={styles.line}>
      <Text style={style}>{'You have '}</Text>
      <Figure style={style} width={16} text={undefined} />
      <Text style={style}>{' boosts'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { ...layout.row.init, ...layout.row.vCenter } });
