/*
 * Finds the font component and the glyph name for an icon that is asked for by font and name.
 * Glyphs of the public icon fonts sit together in one cut font, under keys made of font and name,
 * while `Custom` has a font file of its own. `defaultNames` does two jobs: it gives the glyph for
 * a missing name, and its keys decide which types count as fonts at all. A caller checks the type
 * with `isIconFont` first, then asks `findGlyph`, and has to be ready for no result.
 */
import createIconSet from '@expo/vector-icons/createIconSet';
import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { glyphCodes, type PublishedFont } from './publishedGlyphs';
import { zeltoicons } from './zeltoicons';

type IconSet = ComponentType<{
  name: string;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  'aria-hidden'?: boolean;
}>;

const published = createIconSet(
  glyphCodes,
  'published',
  require('../../../assets/fonts/published.ttf'),
) as IconSet;

/**
 * Turns the list of glyphs into the map from name to code point that `createIconSet` takes. If a
 * name stood twice, the later code would win.
 */
const ownCodes = Object.fromEntries(zeltoicons.glyphs.map(({ css, code }) => [css, code]));
const own = createIconSet(
  ownCodes,
  zeltoicons.name,
  require('../../../assets/fonts/zeltoicons.ttf'),
) as IconSet;

/**
 * A font added here passes `isIconFont` at once, so its glyphs have to be in the cut font as well.
 */
const defaultNames: Record<PublishedFont | 'Custom', string> = {
  Entypo: 'dots-three-horizontal',
  EvilIcons: 'check',
  Feather: 'activity',
  AntDesign: 'checkcircle',
  FontAwesome: 'music',
  FontAwesome5: 'music',
  Custom: 'heart-empty',
  MaterialCommunityIcons: 'border-color',
  Octicons: 'primitive-dot',
  Ionicons: 'close-circle',
  MaterialIcons: 'toll',
};

export type IconFontName = keyof typeof defaultNames;

/**
 * `hasOwn` keeps inherited names such as `toString` from passing as fonts. The case counts.
 */
export const isIconFont = (type: string): type is IconFontName => Object.hasOwn(defaultNames, type);

/** The font's component and the glyph's name in it; nothing when the font lacks the glyph. */
export function findGlyph(type: IconFontName, name: string | undefined) {
  // `||` and not `??`, so that an empty name takes the default too.
  const wanted = name || defaultNames[type];
  if (type === 'Custom') return Object.hasOwn(ownCodes, wanted) ? { Glyph: own, glyph: wanted } : undefined;
  // For example, `Feather` without a name becomes `Feather/activity`.
  const glyph = `${type}/${wanted}`;
  // Checked here because an icon set draws a question mark for a name that it does not know.
  return Object.hasOwn(glyphCodes, glyph) ? { Glyph: published, glyph } : undefined;
}
