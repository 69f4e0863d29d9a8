/** What the app's font files say of their letters, so that texts are as wide and as high here as on a phone. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { glyphData, glyphIndex } from '../assets/fonts/cutGlyph.ts';
import { tablesOf } from '../assets/fonts/trueType.ts';
import { fonts } from '../plugins/fonts.ts';

const folder = join(import.meta.dirname, '..');
const { fonts: families } = fonts.android;
/** Stands in for the phone's own font, which is about as wide. */
const BODY = 'Area-Semibold';
/** What no font of the app holds, such as an emoji, is drawn by the phone's own. */
const foreign = { width: 1, top: 0.8, bottom: -0.2 };

function readFace(path) {
  const font = tablesOf(readFileSync(join(folder, path)));
  const [head, line, widths] = ['head', 'hhea', 'hmtx'].map((name) => font.get(name));
  const em = head.readUInt16BE(18);
  const count = line.readUInt16BE(34);
  const letters = new Map();
  const read = (letter) => {
    const glyph = glyphIndex(font, letter.codePointAt(0));
    if (glyph === 0) return foreign;
    const width = widths.readUInt16BE(Math.min(glyph, count - 1) * 4) / em;
    const outline = glyphData(font, glyph);
    if (outline.length === 0) return { width, top: 0, bottom: 0 };
    return { width, top: outline.readInt16BE(8) / em, bottom: outline.readInt16BE(4) / em };
  };
  return {
    /** How far a line of it reaches above and below the letters' foot, for a size of 1. */
    ascent: line.readInt16BE(4) / em,
    descent: -line.readInt16BE(6) / em,
    /** How wide a letter is, and where what is drawn of it begins and ends. */
    letter(one) {
      if (!letters.has(one)) letters.set(one, read(one));
      return letters.get(one);
    },
  };
}

const faces = new Map();
const faceAt = (path) => {
  if (!faces.has(path)) faces.set(path, readFace(path));
  return faces.get(path);
};

/** The face that a phone takes for a text of this style. */
export function faceOf(family, weight) {
  if (family === 'published' || family === 'zeltoicons') return faceAt(`assets/fonts/${family}.ttf`);
  const named = families.find(({ fontFamily }) => fontFamily === family);
  const { fontDefinitions } = named ?? families.find(({ fontFamily }) => fontFamily === BODY);
  const wanted = weight === 'bold' ? 700 : Number.parseInt(weight, 10) || 400;
  const distance = (one) => Math.abs(one.weight - wanted);
  return faceAt(fontDefinitions.reduce((best, one) => (distance(one) < distance(best) ? one : best)).path);
}
