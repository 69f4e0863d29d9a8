/**
 * Writes the app's font files: `node assets/fonts/build.ts`.
 *
 * The icon font is drawn from `glyphShapes.ts`. The text faces are open-licence stand-ins under the names that the
 * text styles ask for; the phone finds a face by the names inside its file, so these are written anew.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { zeltoicons } from '../../src/components/icons/zeltoicons.ts';
import { glyphShapes } from './glyphShapes.ts';
import { outlines } from './outline.ts';
import { fontFile, iconFont, namesOf, nameTable, tablesOf } from './trueType.ts';

const EM = 1000;
const ASCENT = 850;
const GRID = 24;
const narrower = ['boosted', 'payments', 'secure'];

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

const { resolve } = createRequire(import.meta.url);
for (const [face, family, source] of faces) {
  const tables = tablesOf(readFileSync(resolve(`@expo-google-fonts/${source}.ttf`)));
  const names = namesOf(tables.get('name') as Buffer);
  const style = face.slice(face.indexOf('-') + 1);
  names.set(1, `${family} ${style}`).set(2, 'Regular').set(3, face).set(4, `${family} ${style}`).set(6, face);
  names.set(16, family).set(17, style);
  tables.set('name', nameTable(names));
  writeFileSync(file(face), fontFile(tables));
}
