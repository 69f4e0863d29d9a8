/*
 * Lists the theme's text styles by group, each with a sample and its names, size, line height and
 * weight, and then the font faces. The rows are derived from the theme itself, so a new style
 * whose name fits a group's pattern appears unasked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { size } from '@/theme/size';
import { type TextStyleName, typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_100, black_200, black_400 } = colors.quarla.functional;

/** Styles that are one record under several names stand in one row. */
function stylesByName() {
  // The key is the style object itself, compared by identity: two equal but separate records stay
  // two rows.
  const names = new Map<(typeof typo)[TextStyleName], string[]>();
  for (const [name, style] of Object.entries(typo)) names.set(style, [...(names.get(style) ?? []), name]);
  // The first name in the theme's order leads, and the rest become aliases.
  return [...names].map(([style, [name = '', ...aliases]]) => ({ style, name, aliases }));
}

/**
 * Only the leading name is tested. A style that fits no pattern is not shown, and its aliases
 * don't help it.
 */
const groups: [title: string, names: RegExp][] = [
  ['Headings', /^(h\d+|inboxTitle)$/],
  ['Buttons', /^button/],
  ['Titles', /^title/],
  ['Subtitles', /^subtitle/],
  ['Labels', /^label/],
  ['Paragraphs', /^p\d/],
  ['Captions', /^caption/],
  ['Cards', /^card/],
  ['Large text and amounts', /^(text1|amountDisplay)/],
];

export function TextStyles() {
  return (
    <>
      {groups.map(([title, names]) => (
        <Group key={title} title={title}>
          {stylesByName()
            .filter(({ name }) => names.test(name))
            .map(({ style, name, aliases }) => (
              <View key={name} style={styles.row}>
                <Text numberOfLines={1} style={[style, styles.sample]}>
                  {name.startsWith('amount') ? '$25.40' : 'Pay & earn'}
                </Text>
                <Text style={styles.facts}>
                  {[name, ...aliases].join(', ')} · {style.fontSize}/{style.lineHeight}
                  {'fontWeight' in style ? ` · ${style.fontWeight}` : ''}
                </Text>
              </View>
            ))}
        </Group>
      ))}
      <Group title="Faces" note="As text fields and legacy texts name them, without a weight">
        {[...Object.values(fontFamilies.greed), ...Object.values(fontFamilies.area)].map((face) => (
          <Text key={face} style={[styles.face, { fontFamily: face }]}>
            {face}
          </Text>
        ))}
      </Group>
    </>
  );
}

/**
 * "sample" comes after the theme style in the array, so its colour wins.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: size.fixed.extraSmall, borderBottomWidth: 1, borderBottomColor: black_400 },
  sample: { color: black_100 },
  facts: { ...typo.caption2, color: black_200 },
  face: { fontSize: typo.h7.fontSize, color: black_100 },
});
