/*
 * Takes TrueType files apart and puts them together, either from existing tables or from drawn
 * glyphs. A font travels as a map from tag to bytes, so a caller can swap single tables between
 * reading and writing. An icon font gets its tables computed from one glyph list, whose order
 * fixes the glyph indices that the character map, metrics and offsets rely on. Numbers are
 * big-endian, and joining the file comes last because its checksum covers the whole of it.
 */
import type { GlyphPoint } from './outline.ts';

/** Where a name table says what its font is for. */
export const DESCRIPTION = 10;

/**
 * Contours are in whole font units with y pointing up. The code must fit 16 bits and stay below
 * 0xffff, which ends the character map.
 */
export interface Glyph {
  code: number;
  advance: number;
  contours: GlyphPoint[][];
}

/**
 * The mask lets negative numbers through as two's complement: -100 is written as 0xff9c.
 */
const u16 = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 2);
  values.forEach((value, index) => {
    bytes.writeUInt16BE(value & 0xffff, index * 2);
  });
  return bytes;
};
const u32 = (...values: number[]) => {
  const bytes = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => {
    bytes.writeUInt32BE(value >>> 0, index * 4);
  });
  return bytes;
};

/**
 * Fills up to a multiple of four: 10 bytes get 2 more, 12 get none.
 */
const padded = (table: Buffer) => Buffer.concat([table, Buffer.alloc(-table.length & 3)]);

function checksum(table: Buffer) {
  let sum = 0;
  // Reads whole words, so an unpadded table would run past its end and throw.
  for (let index = 0; index < table.length; index += 4) sum = (sum + table.readUInt32BE(index)) >>> 0;
  return sum;
}

/** Joins tables into a font file. */
export function fontFile(tables: Map<string, Buffer>) {
  // The directory must be in tag order, because readers search it by halves.
  const tags = [...tables.keys()].sort();
  const power = Math.floor(Math.log2(tags.length));
  const head = Buffer.from(tables.get('head') ?? Buffer.alloc(0));
  // The file's checksum is worked out with this field at zero. The write goes to a copy, so the
  // caller's table stays as it was.
  head.writeUInt32BE(0, 8);
  const contents = tags.map((tag) => padded(tag === 'head' ? head : (tables.get(tag) as Buffer)));
  let offset = 12 + tags.length * 16;
  const directory = tags.map((tag, index) => {
    const content = contents[index] as Buffer;
    // The directory holds the true length, while the next offset counts the padding too.
    const length = (tables.get(tag) as Buffer).length;
    const entry = Buffer.concat([Buffer.from(tag, 'latin1'), u32(checksum(content), offset, length)]);
    offset += content.length;
    return entry;
  });
  const search = 2 ** power * 16;
  const file = Buffer.concat([
    u32(0x00010000),
    u16(tags.length, search, power, tags.length * 16 - search),
    ...directory,
    ...contents,
  ]);
  const headAt = directory[tags.indexOf('head')]?.readUInt32BE(8) ?? 0;
  // Makes the words of the finished file add up to the format's fixed sum. It must follow the
  // joining, since it covers the directory as well.
  file.writeUInt32BE((0xb1b0afba - checksum(file)) >>> 0, headAt + 8);
  return file;
}

/**
 * The tables are views into the file's memory, so copy one before changing it.
 */
export function tablesOf(file: Buffer) {
  const tables = new Map<string, Buffer>();
  for (let index = 0; index < file.readUInt16BE(4); index++) {
    const entry = 12 + index * 16;
    const offset = file.readUInt32BE(entry + 8);
    tables.set(
      file.toString('latin1', entry, entry + 4),
      file.subarray(offset, offset + file.readUInt32BE(entry + 12)),
    );
  }
  return tables;
}

/** A name table for Windows and Apple readers, from texts by name id. */
export function nameTable(names: Map<number, string>) {
  const texts = [...names].sort(([one], [other]) => one - other);
  let offset = 0;
  const records = texts.map(([id, text]) => {
    const record = u16(3, 1, 0x409, id, text.length * 2, offset);
    offset += text.length * 2;
    return record;
  });
  const strings = texts.map(([, text]) => Buffer.from(text, 'utf16le').swap16());
  return Buffer.concat([u16(0, texts.length, 6 + texts.length * 12), ...records, ...strings]);
}

/** The English texts of a name table. */
export function namesOf(table: Buffer) {
  const names = new Map<number, string>();
  const strings = table.readUInt16BE(4);
  for (let index = 0; index < table.readUInt16BE(2); index++) {
    const [platform, , language, id = 0, length = 0, offset = 0] = [0, 2, 4, 6, 8, 10].map((at) =>
      table.readUInt16BE(6 + index * 12 + at),
    );
    if (platform !== 3 || language !== 0x409) continue;
    // The copy matters: `swap16` works in place and would change the font's own bytes.
    const text = Buffer.from(table.subarray(strings + offset, strings + offset + length));
    names.set(id, text.swap16().toString('utf16le'));
  }
  return names;
}

/** Steps from point to point: one byte where it suffices, with the flags that say so. */
function steps(values: number[], short: number, positiveOrSame: number) {
  const flags: number[] = [];
  const bytes = values.map((value, index) => {
    // Values of 100, 100 and -300 become one byte, no bytes and two bytes. Steps run on from one
    // contour into the next, as the format has it.
    const step = value - (values[index - 1] ?? 0);
    if (step === 0) flags.push(positiveOrSame);
    else if (Math.abs(step) < 256) flags.push(short | (step > 0 ? positiveOrSame : 0));
    else flags.push(0);
    if (step === 0) return Buffer.alloc(0);
    return Math.abs(step) < 256 ? Buffer.from([Math.abs(step)]) : u16(step);
  });
  return { flags, data: Buffer.concat(bytes) };
}

function glyphData({ contours }: Glyph) {
  const points = contours.flat();
  // No bytes at all is how an empty glyph is stored; its two offsets are then equal.
  if (!points.length) return Buffer.alloc(0);
  const xs = points.map((point) => point.x);
  const ys = points.map((point) => point.y);
  const ends: number[] = [];
  // Last point numbers, counted through the glyph: contours of 12 and 4 points give 11 and 15.
  for (const contour of contours) ends.push((ends.at(-1) ?? -1) + contour.length);
  const across = steps(xs, 0x02, 0x10);
  const up = steps(ys, 0x04, 0x20);
  const flags = points.map(
    (point, index) => (point.onCurve ? 1 : 0) | (across.flags[index] ?? 0) | (up.flags[index] ?? 0),
  );
  // Says that outlines overlap, so that every renderer joins them.
  flags[0] = (flags[0] ?? 0) | 0x40;
  return padded(
    Buffer.concat([
      u16(contours.length, Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)),
      u16(...ends, 0),
      Buffer.from(flags),
      across.data,
      up.data,
    ]),
  );
}

function characterMap(glyphs: Glyph[]) {
  // Each code is a segment of its own, and the format wants them ascending with 0xffff last, so
  // the icons must come sorted.
  const codes = [...glyphs.map((glyph) => glyph.code), 0xffff];
  const power = Math.floor(Math.log2(codes.length));
  const search = 2 ** power * 2;
  // The delta turns a code into its glyph index modulo 65536: a first icon at 0xe001 gets 1 -
  // 0xe001, so the sum is 1. The closing 0xffff wraps to glyph 0.
  const format4 = Buffer.concat([
    u16(codes.length * 2, search, power, codes.length * 2 - search),
    u16(...codes, 0, ...codes),
    u16(...codes.map((code, index) => (code === 0xffff ? 1 : index + 1 - code))),
    u16(...codes.map(() => 0)),
  ]);
  return Buffer.concat([u16(0, 1, 3, 1), u32(12), u16(4, format4.length + 6, 0), format4]);
}

/** An icon font: one glyph a code point, ordered by it, and an empty glyph for everything else. */
export function iconFont(family: string, unitsPerEm: number, ascent: number, icons: Glyph[], about = '') {
  // Glyph 0 stands for codes the font lacks, so the first icon is glyph 1, as the character map
  // assumes.
  const glyphs = [{ code: 0, advance: unitsPerEm, contours: [] }, ...icons];
  const descent = ascent - unitsPerEm;
  const outlines = glyphs.map(glyphData);
  const points = icons.flatMap((icon) => icon.contours.flat());
  const box = [
    Math.min(...points.map((point) => point.x)),
    Math.min(...points.map((point) => point.y)),
    Math.max(...points.map((point) => point.x)),
    Math.max(...points.map((point) => point.y)),
  ];
  // One entry more than there are glyphs, so that the last one has an end too.
  const offsets = [0];
  for (const outline of outlines) offsets.push((offsets.at(-1) ?? 0) + outline.length);
  const widest = Math.max(...glyphs.map((glyph) => glyph.advance));
  const leftOf = (glyph: Glyph) => Math.min(...glyph.contours.flat().map((point) => point.x));
  const codes = icons.map((icon) => icon.code);
  const most = (of: (glyph: Glyph) => number) => Math.max(...glyphs.map(of));
  return fontFile(
    new Map([
      [
        'head',
        Buffer.concat([
          u32(0x00010000, 0x00010000, 0, 0x5f0f3cf5),
          u16(0b1011, unitsPerEm),
          Buffer.alloc(16),
          u16(...box, 0, 8, 2, 1, 0),
        ]),
      ],
      [
        'hhea',
        Buffer.concat([
          u32(0x00010000),
          u16(ascent, descent, 0, widest, 0, 0, box[2] ?? 0, 1),
          u16(...Array(7).fill(0)),
          u16(glyphs.length),
        ]),
      ],
      [
        'maxp',
        Buffer.concat([
          u32(0x00010000),
          u16(
            glyphs.length,
            most((glyph) => glyph.contours.flat().length),
            most((glyph) => glyph.contours.length),
          ),
          u16(0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0),
        ]),
      ],
      [
        'OS/2',
        Buffer.concat([
          u16(4, widest, 400, 5, 0, 650, 700, 0, 140, 650, 700, 0, 480, 50, 260, 0),
          Buffer.alloc(10),
          u32(0, 1 << 28, 0, 0),
          Buffer.from('ZLTO'),
          u16(0x40, codes[0] ?? 0, codes.at(-1) ?? 0, ascent, descent, 0, ascent, -descent),
          u32(0, 0),
          u16(0, 0, 0, 32, 0),
        ]),
      ],
      ['hmtx', u16(...glyphs.flatMap((glyph) => [glyph.advance, glyph.contours.length ? leftOf(glyph) : 0]))],
      ['cmap', characterMap(icons)],
      ['loca', u32(...offsets)],
      ['glyf', Buffer.concat(outlines)],
      [
        'name',
        nameTable(
          new Map([
            [1, family],
            [2, 'Regular'],
            [3, family],
            [4, family],
            [5, 'Version 1.0'],
            [6, family],
            ...(about ? [[DESCRIPTION, about] as const] : []),
          ]),
        ),
      ],
      ['post', Buffer.concat([u32(0x00030000, 0), u16(-100, 50), u32(0, 0, 0, 0, 0)])],
    ]),
  );
}
