/*
 * Shows the app's icons by kind, each in a tile with its name below. The drawings, wordmarks and
 * pictures come from the icon tables, and the font glyphs from their own lists, so new entries
 * appear by themselves. Icons maps these sources to groups and wraps every item in Cell, which
 * gives them a common size and caption. The kinds differ in how they are drawn: as a component, as
 * an image or through Icon by name.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { IconDrawing } from '@/components/icons/Drawing';
import { Icon, type IconMark } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { publishedGlyphs } from '@/components/icons/publishedGlyphs';
import { zeltoicons } from '@/components/icons/zeltoicons';
import { images } from '@/components/images';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

const { black_100, black_130, black_200, black_500 } = colors.quarla.functional;

/**
 * The keys are the group titles, and their order is the order on the page. satisfies checks that
 * each family holds drawings, yet keeps the exact type of the object.
 */
const drawingFamilies = {
  'Tab bar': icons.primary,
  Navigation: icons.navigation,
  Status: icons.status,
  Actions: icons.actions,
  Library: icons.libraryIcons,
  Expressive: icons.expressiveIcons,
  'Security and privacy': icons.securityAndPrivacy,
  Others: icons.otherIcons,
} satisfies Record<string, Record<string, IconDrawing>>;

/**
 * Later keys win in a spread, so Apple and Zelto here would replace entries of the same name from
 * virtualCardIcons.
 */
const wordmarks = { ...icons.virtualCardIcons, Apple: icons.socialIcons.Apple, Zelto: images.logos.Zelto };
/**
 * A name found in both tables yields a single cell, with the picture from wallet.
 */
const pictures = { ...icons.fullColor, ...icons.wallet };

/**
 * When dark is false, the style array contains false, which React Native ignores. When it is true,
 * black_130 comes later and replaces the light ground of the tile.
 */
function Cell({ name, dark = false, children }: { name: string; dark?: boolean; children: ReactNode }) {
  return (
    <View style={styles.cell}>
      <View style={[styles.tile, dark && styles.dark]}>{children}</View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

/**
 * QuestionWhite alone gets the dark tile, chosen by name, so renaming that drawing would also lose
 * its ground. For the published fonts, Object.entries separates a type from its names, and
 * TypeScript can no longer tell that they belong together; the cast to IconMark restores this.
 */
export function Icons() {
  // The last group takes its colours by position: sizes 12, 18, 25 and 40 use the first four
  // values of the functional palette, so reordering that palette changes them.
  return (
    <>
      {Object.entries(drawingFamilies).map(([title, family]) => (
        <Group key={title} row title={title}>
          {Object.entries<IconDrawing>(family).map(([name, Drawing]) => (
            <Cell key={name} name={name} dark={name === 'QuestionWhite'}>
              <Drawing width={28} height={28} />
            </Cell>
          ))}
        </Group>
      ))}
      <Group row title="Wordmarks">
        {Object.entries<IconDrawing>(wordmarks).map(([name, Drawing]) => (
          <Cell key={name} name={name}>
            <Drawing style={styles.wordmark} />
          </Cell>
        ))}
      </Group>
      <Group row title="Pictures">
        {Object.entries(pictures).map(([name, source]) => (
          <Cell key={name} name={name}>
            <Image source={source} style={styles.picture} />
          </Cell>
        ))}
      </Group>
      <Group row title="Icon font" note="Type “Custom”">
        {zeltoicons.glyphs.map(({ css }) => (
          <Cell key={css} name={css}>
            <Icon type="Custom" name={css} color={black_100} />
          </Cell>
        ))}
      </Group>
      {Object.entries(publishedGlyphs).map(([type, names]) => (
        <Group key={type} row title={type}>
          {names.map((name) => (
            <Cell key={name} name={name}>
              <Icon {...({ type, name } as IconMark)} color={black_100} />
            </Cell>
          ))}
        </Group>
      ))}
      <Group row title="Sizes and colours">
        {[12, 18, 25, 40].map((size, index) => (
          <Cell key={size} name={`${size}`}>
            <Icon
              type="Zelto"
              name="HeartFill"
              size={size}
              color={Object.values(colors.quarla.functional)[index]}
            />
          </Cell>
        ))}
      </Group>
    </>
  );
}

/**
 * Three cells of 30% fill 90% of a row and leave the rest for gaps.
 */
const styles = StyleSheet.create({
  cell: { width: '30%', alignItems: 'center' },
  tile: {
    ...layout.center,
    width: '100%',
    height: 64,
    borderRadius: 12,
    backgroundColor: black_500,
    marginBottom: 5,
  },
  dark: { backgroundColor: black_130 },
  name: { ...typo.caption3, color: black_200, textAlign: 'center' },
  wordmark: { width: 53, height: 24 },
  picture: { width: 40, height: 40 },
});
