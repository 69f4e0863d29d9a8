import AntDesign from '@expo/vector-icons/AntDesign';
import createIconSet from '@expo/vector-icons/createIconSet';
import Feather from '@expo/vector-icons/Feather';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import Octicons from '@expo/vector-icons/Octicons';
import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { zeltoicons } from './zeltoicons';

type IconSet = ComponentType<{
  name: string;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  'aria-hidden'?: boolean;
}> & { getRawGlyphMap(): Record<string, unknown> };

let ownSet: IconSet | undefined;

function custom() {
  ownSet ??= createIconSet(
    Object.fromEntries(zeltoicons.glyphs.map(({ css, code }) => [css, code])),
    zeltoicons.name,
    require('../../../assets/fonts/zeltoicons.ttf'),
  ) as IconSet;
  return ownSet;
}

/** Names that the publishers have since changed. */
const renamed: Record<string, string> = {
  'AntDesign/checkcircle': 'check-circle',
  'AntDesign/questioncircleo': 'question-circle',
  'Octicons/primitive-dot': 'dot-fill',
};

/** Read through functions: a font's glyph table is large and loads when its first icon is drawn. */
const iconFonts = {
  Feather: { set: () => Feather as IconSet, defaultName: 'activity' },
  AntDesign: { set: () => AntDesign as IconSet, defaultName: 'checkcircle' },
  FontAwesome: { set: () => FontAwesome as IconSet, defaultName: 'music' },
  FontAwesome5: { set: () => FontAwesome5 as IconSet, defaultName: 'music' },
  Custom: { set: custom, defaultName: 'heart-empty' },
  MaterialCommunityIcons: { set: () => MaterialCommunityIcons as IconSet, defaultName: 'border-color' },
  Octicons: { set: () => Octicons as IconSet, defaultName: 'primitive-dot' },
  Ionicons: { set: () => Ionicons as IconSet, defaultName: 'close-circle' },
  MaterialIcons: { set: () => MaterialIcons as IconSet, defaultName: 'toll' },
};

export type IconFontName = keyof typeof iconFonts;

export const isIconFont = (type: string): type is IconFontName => Object.hasOwn(iconFonts, type);

/** The font's component and the glyph's present name; nothing when the font lacks the glyph. */
export function findGlyph(type: IconFontName, name: string | undefined) {
  const wanted = name || iconFonts[type].defaultName;
  const glyph = renamed[`${type}/${wanted}`] ?? wanted;
  const Glyph = iconFonts[type].set();
  return glyph in Glyph.getRawGlyphMap() ? { Glyph, glyph } : undefined;
}
