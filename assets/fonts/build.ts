/**
 * Writes the app's font files: `node assets/fonts/build.ts`.
 *
 * The app's own icon font is drawn from `glyphShapes.ts`; the other one holds what the app needs of published icon fonts. The
 * text faces are open-licence stand-ins under the names that the
 * text styles ask for; the phone finds a face by the names inside its file, so these are written anew.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { glyphCodes, publishedGlyphs } from '../../src/components/icons/publishedGlyphs.ts';
import { zeltoicons } from '../../src/components/icons/zeltoicons.ts';
import { cutGlyph } from './cutGlyph.ts';
import { glyphShapes } from './glyphShapes.ts';
import { outlines } from './outline.ts';
import { fontFile, iconFont, namesOf, nameTable, tablesOf } from './trueType.ts';

const EM = 1000;
const ASCENT = 850;
const GRID = 24;
const narrower = ['boosted', 'payments', 'secure'];

const { resolve } = createRequire(import.meta.url);
const file = (name: string) => new URL(`./${name}.ttf`, import.meta.url);

const glyphs = zeltoicons.glyphs.map(({ css, code }) => ({
  code,
  advance: narrower.includes(css) ? 994 : EM,
  contours: outlines(glyphShapes[css] ?? {}).map((contour) =>
    contour.map(({ x, y, onCurve }) => ({
      x: Math.round((x * EM) / GRID),
      y: Math.round(ASCENT - (y * EM) / GRID),
      onCurve,
    })),
  ),
}));
writeFileSync(file(zeltoicons.name), iconFont(zeltoicons.name, EM, ASCENT, glyphs));

const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';
/** Where a font's file or glyph table is not named as the font is. */
const files: Record<string, string> = { FontAwesome5: 'FontAwesome5_Solid' };
const maps: Record<string, string> = { FontAwesome5: 'FontAwesome5Free' };
/** Names that the publishers have since changed. */
const renamed: Record<string, string> = {
  'AntDesign/checkcircle': 'check-circle',
  'AntDesign/clockcircle': 'clock-circle',
  'AntDesign/questioncircleo': 'question-circle',
  'Octicons/primitive-dot': 'dot-fill',
};
const PUBLISHED_EM = 1024;
const PUBLISHED_ASCENT = 896;

const cut = Object.entries(publishedGlyphs).flatMap(([font, names]) => {
  const tables = tablesOf(readFileSync(resolve(`${vendor}/Fonts/${files[font] ?? font}.ttf`)));
  const codes = JSON.parse(readFileSync(resolve(`${vendor}/glyphmaps/${maps[font] ?? font}.json`), 'utf8'));
  return names.map((name) => {
    const glyph = `${font}/${name}`;
    const code = glyphCodes[glyph] ?? 0;
    return cutGlyph(tables, codes[renamed[glyph] ?? name], {
      code,
      em: PUBLISHED_EM,
      ascent: PUBLISHED_ASCENT,
    });
  });
});
writeFileSync(
  file('published'),
  iconFont('published', PUBLISHED_EM, PUBLISHED_ASCENT, cut, Object.keys(glyphCodes).join(' ')),
);

/** Face, then its family. Upright and slanted faces are apart: a phone picks within a family by weight. */
const faces = [
  ['Area-Semibold', 'Area', 'figtree/600SemiBold/Figtree_600SemiBold'],
  ['Area-Bold', 'Area', 'figtree/700Bold/Figtree_700Bold'],
  ['Area-Extrabold', 'Area', 'figtree/800ExtraBold/Figtree_800ExtraBold'],
  ['Area-Black', 'Area', 'figtree/900Black/Figtree_900Black'],
  ['Area-SemiboldItalic', 'Area Italic', 'figtree/600SemiBold_Italic/Figtree_600SemiBold_Italic'],
  ['Area-BoldItalic', 'Area Italic', 'figtree/700Bold_Italic/Figtree_700Bold_Italic'],
  ['Area-ExtraboldItalic', 'Area Italic', 'figtree/800ExtraBold_Italic/Figtree_800ExtraBold_Italic'],
  ['Area-BlackItalic', 'Area Italic', 'figtree/900Black_Italic/Figtree_900Black_Italic'],
  ['Greed-SemiBold', 'Greed', 'archivo/600SemiBold/Archivo_600SemiBold'],
  ['Greed-CondensedSemiBold', 'Greed Condensed', 'barlow-condensed/600SemiBold/BarlowCondensed_600SemiBold'],
] as const;

/**
 * Headings stand in lines as tall as the type size, and a phone cuts off what reaches beyond the line. So these
 * faces are drawn smaller until everything from $ to g fits. The first also labels the buttons: its capitals stand
 * in the very middle of the line.
 */
const fitted: Record<string, { scale: number; ascent: number }> = {
  'Greed-SemiBold': { scale: 0.94, ascent: 0.824 },
  'Greed-CondensedSemiBold': { scale: 0.98, ascent: 0.784 },
};

/** Makes the face as tall as its em: `ascent` of it above the base line, the rest below. */
function fitToEm(tables: Map<string, Buffer>, { scale, ascent }: { scale: number; ascent: number }) {
  const head = Buffer.from(tables.get('head') as Buffer);
  const em = Math.round(head.readUInt16BE(18) / scale);
  head.writeUInt16BE(em, 18);
  tables.set('head', head);
  const above = Math.round(em * ascent);
  const below = em - above;
  const write = (table: string, offset: number, values: number[]) => {
    const changed = Buffer.from(tables.get(table) as Buffer);
    values.forEach((value, index) => {
      changed.writeInt16BE(value, offset + index * 2);
    });
    tables.set(table, changed);
  };
  write('hhea', 4, [above, -below, 0]);
  // The last two are for Windows, which counts downwards.
  write('OS/2', 68, [above, -below, 0, above, below]);
}

for (const [face, family, source] of faces) {
  const tables = tablesOf(readFileSync(resolve(`@expo-google-fonts/${source}.ttf`)));
  const names = namesOf(tables.get('name') as Buffer);
  const style = face.slice(face.indexOf('-') + 1);
  names.set(1, `${family} ${style}`).set(2, 'Regular').set(3, face).set(4, `${family} ${style}`).set(6, face);
  names.set(16, family).set(17, style);
  tables.set('name', nameTable(names));
  const size = fitted[face];
  if (size) fitToEm(tables, size);
  writeFileSync(file(face), fontFile(tables));
}
