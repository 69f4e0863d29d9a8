/*
 * Shows the theme palette as swatches, a coloured box above its name and value. The palette is
 * split once, when the module loads: functional and gradient are read from quarla, and the other
 * entries are sorted into single colours and nested groups. Colours hands these sets to Swatches
 * as name and value pairs, so a colour added to one of them appears without a change here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { quarla, ...legacy } = colors;

/**
 * The type guard lets filter narrow the pairs to string values, the shape that Swatches accepts.
 */
const isColor = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';
const singles = Object.entries(legacy).filter(isColor);
/**
 * The cast asserts that what is not a string is a flat record of strings. Nothing checks this at
 * run time, so a deeper level would reach backgroundColor as an object.
 */
const groups = Object.entries(legacy).filter((entry) => !isColor(entry)) as [
  string,
  Record<string, string>,
][];

function Swatches({ entries }: { entries: [string, string][] }) {
  return entries.map(([name, value]) => (
    <View key={name} style={styles.swatch}>
      <View style={[styles.color, { backgroundColor: value }]} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </View>
  ));
}

export function Colours() {
  return (
    <>
      <Group row title="Functional" note="Text, surfaces, borders and accents">
        <Swatches entries={Object.entries(quarla.functional)} />
      </Group>
      <Group row title="Gradient" note="The stops of the gradients">
        <Swatches entries={Object.entries(quarla.gradient)} />
      </Group>
      <Group row title="First generation">
        <Swatches entries={singles} />
      </Group>
      {groups.map(([name, members]) => (
        <Group row key={name} title={name}>
          <Swatches entries={Object.entries(members)} />
        </Group>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  swatch: { width: '30%', flexGrow: 0 },
  color: {
    height: 52,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: quarla.functional.black_400,
    marginBottom: 5,
  },
  name: { ...typo.caption2, color: quarla.functional.black_100 },
  value: { ...typo.caption3, color: quarla.functional.black_200 },
});
