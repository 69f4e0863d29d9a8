/*
 * Lifts a single glyph out of a parsed TrueType font and refits it to another font's size. The
 * character code leads through the character map to a glyph index, the index to a byte range, and
 * the bytes there to points, which are then scaled and shifted. Tables are looked up by tag on
 * demand, and a missing table, an unmapped code or a composite glyph throws instead of giving an
 * empty drawing.
 */
import type { GlyphPoint } from './outline.ts';
import type { Glyph } from './trueType.ts';

type Tables = Map<string, Buffer>;

const table = (font: Tables, tag: string): Buffer => {
  const found = font.get(tag);
  if (!found) throw new Error(`The font has no table "${tag}".`);
  return found;
};

/** Where the character map's wide subtable (format 12) or its narrow one (format 4) leads. */
export function glyphIndex(font: Tables, code: number): number {
  const map = table(font, 'cmap');
  const subtables = Array.from({ length: map.readUInt16BE(2) }, (_, index) =>
    map.subarray(map.readUInt32BE(8 + index * 8)),
  );
  // Subtables are tried in file order, and one without a matching range hands over to the next.
  for (const subtable of subtables) {
    const format = subtable.readUInt16BE(0);
    if (format === 12) {
      for (let group = 0; group < subtable.readUInt32BE(12); group++) {
        const at = 16 + group * 12;
        const first = subtable.readUInt32BE(at);
        if (code >= first && code <= subtable.readUInt32BE(at + 4)) {
          return subtable.readUInt32BE(at + 8) + code - first;
        }
      }
    } else if (format === 4) {
      const bytes = subtable.readUInt16BE(6);
      // Segments are sorted by their last code, so the first that ends at or after the code is the
      // only candidate.
      for (let at = 14; at < 14 + bytes; at += 2) {
        if (code > subtable.readUInt16BE(at)) continue;
        const first = subtable.readUInt16BE(at + 2 + bytes);
        if (code < first) break;
        const delta = subtable.readUInt16BE(at + 2 + bytes * 2);
        const rangeAt = at + 2 + bytes * 3;
        const range = subtable.readUInt16BE(rangeAt);
        if (!range) return (code + delta) & 0xffff;
        const found = subtable.readUInt16BE(rangeAt + range + (code - first) * 2);
        return found && (found + delta) & 0xffff;
      }
    }
  }
  return 0;
}

export function glyphData(font: Tables, index: number): Buffer {
  // An entry and its successor bound a glyph, so equal entries mean no data. The short form stores
  // halved offsets.
  const places = table(font, 'loca');
  const isLong = table(font, 'head').readUInt16BE(50) === 1;
  const place = (at: number) => (isLong ? places.readUInt32BE(at * 4) : places.readUInt16BE(at * 2) * 2);
  return table(font, 'glyf').subarray(place(index), place(index + 1));
}

function simpleContours(data: Buffer, count: number): GlyphPoint[][] {
  const ends = Array.from({ length: count }, (_, index) => data.readUInt16BE(10 + index * 2));
  const points = (ends.at(-1) ?? -1) + 1;
  let at = 10 + count * 2;
  at += 2 + data.readUInt16BE(at);
  const flags: number[] = [];
  while (flags.length < points) {
    const flag = data.readUInt8(at++);
    const repeats = flag & 8 ? data.readUInt8(at++) : 0;
    for (let time = 0; time <= repeats; time++) flags.push(flag);
  }
  // Both axes read on from the shared `at`, so all x steps must be read before the y steps. With
  // the short bit set, the other bit gives the sign of one byte; without it, that bit means no
  // change and no bytes.
  const axis = (short: number, positiveOrSame: number) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & positiveOrSame ? data.readUInt8(at++) : -data.readUInt8(at++);
      else if (!(flag & positiveOrSame)) {
        value += data.readInt16BE(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = axis(2, 16);
  const ys = axis(4, 32);
  const all = flags.map((flag, index) => ({
    x: xs[index] ?? 0,
    y: ys[index] ?? 0,
    onCurve: (flag & 1) === 1,
  }));
  return ends.map((end, index) => all.slice((ends[index - 1] ?? -1) + 1, end + 1));
}

function contoursOf(font: Tables, index: number): GlyphPoint[][] {
  const data = glyphData(font, index);
  if (!data.length) return [];
  const count = data.readInt16BE(0);
  // None of the icons is made up of others.
  if (count < 0) throw new Error('Composite glyphs cannot be cut out.');
  return simpleContours(data, count);
}

/** Takes a glyph out of a published font, to stand in the middle of the line in a font of another size. */
export function cutGlyph(
  font: Tables,
  code: number,
  to: { code: number; em: number; ascent: number },
): Glyph {
  const index = glyphIndex(font, code);
  if (!index) throw new Error(`The font has no glyph ${code.toString(16)}.`);
  const lines = table(font, 'hhea');
  const scale = to.em / table(font, 'head').readUInt16BE(18);
  const middle = (scale * (lines.readInt16BE(4) + lines.readInt16BE(6))) / 2;
  // A font with em 2048, ascent 1900 and descent -148, cut to em 1024 and ascent 896, has scale
  // 0.5 and middle 438 against a wanted 384, so its glyphs move by -54.
  const raise = to.ascent - to.em / 2 - middle;
  const widths = table(font, 'hmtx');
  // Glyphs past the last full entry share its advance.
  const widthAt = Math.min(index, lines.readUInt16BE(34) - 1) * 4;
  return {
    code: to.code,
    advance: Math.round(widths.readUInt16BE(widthAt) * scale),
    contours: contoursOf(font, index).map((contour) =>
      contour.map(({ x, y, onCurve }) => ({
        x: Math.round(x * scale),
        y: Math.round(y * scale + raise),
        onCurve,
      })),
    ),
  };
}
