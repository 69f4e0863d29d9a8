/*
 * Draws the app's pictures as a grid of named tiles, one group per family and a last group for the
 * older table. That table is nested, so it is first flattened into pairs of name and picture, the
 * same form that Object.entries gives for a family. Each pair becomes a tile, drawn as a component
 * or as an image depending on its type.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { IconDrawing } from '@/components/icons/Drawing';
import { images } from '@/components/images';
import { legacyImages } from '@/components/legacyImages';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_200, black_500 } = colors.quarla.functional;
/**
 * The icons are split off, so the loop over the families doesn't show them.
 */
const { icons, ...families } = images;

type Picture = ImageSourcePropType | IconDrawing;

/** The nested groups and lists of the older table, as one list. */
function flat(table: object, path = ''): [string, Picture][] {
  return Object.entries(table).flatMap(([key, value]) => {
    const name = path ? `${path}.${key}` : key;
    // An object with a uri is a picture and ends the descent; numbers and functions do too. The
    // value must not be null, because typeof calls it an object and the in operator throws on it.
    const isGroup = Array.isArray(value) || (typeof value === 'object' && !('uri' in value));
    return isGroup ? flat(value, name) : [[name, value as Picture] satisfies [string, Picture]];
  });
}

/**
 * The prop is renamed with a capital because JSX reads a lower-case tag as a built-in element.
 * Functions are drawings and are rendered as components; the rest goes to Image.
 */
function Show({ picture: Shown }: { picture: Picture }) {
  if (typeof Shown === 'function') return <Shown style={styles.drawing} />;
  return <Image source={Shown as ImageSourcePropType} resizeMode="contain" style={styles.picture} />;
}

function Cells({ entries }: { entries: [string, Picture][] }) {
  return entries.map(([name, picture]) => (
    <View key={name} style={styles.cell}>
      <View style={styles.tile}>
        <Show picture={picture} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  ));
}

export function Pictures() {
  return (
    <>
      {Object.entries(families).map(([family, members]) => (
        <Group key={family} row title={family}>
          <Cells entries={Object.entries(members)} />
        </Group>
      ))}
      <Group row title="First generation">
        <Cells entries={flat(legacyImages)} />
      </Group>
    </>
  );
}

const styles = StyleSheet.create({
  cell: { width: '30%' },
  tile: {
    ...layout.center,
    height: 86,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: black_500,
    marginBottom: 5,
  },
  picture: { width: '100%', height: '100%' },
  drawing: { width: 70, height: 50 },
  name: { ...typo.caption4, color: black_200 },
});
