import { crc32, deflateSync } from 'node:zlib';

type Pixel = [red: number, green: number, blue: number, alpha: number];
interface Shade {
  pixel: Pixel;
  count: number;
}

const COLOURS = 256;
/** How far a channel may lie from the drawing, on average over the picture. Gradients cross it and stay as they are. */
const TOLERANCE = 0.9;

const keyOf = (data: Uint8Array, at: number) =>
  data[at + 3]
    ? (((data[at] ?? 0) << 24) |
        ((data[at + 1] ?? 0) << 16) |
        ((data[at + 2] ?? 0) << 8) |
        (data[at + 3] ?? 0)) >>>
      0
    : 0;
const pixelOf = (key: number): Pixel => [key >>> 24, (key >>> 16) & 255, (key >>> 8) & 255, key & 255];

/** The channel in which the shades lie furthest apart, and how far. */
function spread(shades: Shade[]) {
  const ranges = [0, 1, 2, 3].map((channel) => {
    let low = 255;
    let high = 0;
    for (const { pixel } of shades) {
      low = Math.min(low, pixel[channel] ?? 0);
      high = Math.max(high, pixel[channel] ?? 0);
    }
    return high - low;
  });
  const range = Math.max(...ranges);
  return { channel: ranges.indexOf(range), range };
}

/** Halves the most varied group of shades until there are as many groups as colours. */
function groups(shades: Shade[]): Shade[][] {
  const weigh = (members: Shade[]) => {
    const { channel, range } = spread(members);
    return {
      members,
      channel,
      weight: range * Math.sqrt(members.reduce((sum, { count }) => sum + count, 0)),
    };
  };
  const found = [weigh(shades)];
  while (found.length < COLOURS) {
    found.sort((one, other) => other.weight - one.weight);
    const widest = found[0];
    if (!widest?.weight) break;
    const { members, channel } = widest;
    members.sort((one, other) => (one.pixel[channel] ?? 0) - (other.pixel[channel] ?? 0));
    const half = members.reduce((sum, { count }) => sum + count, 0) / 2;
    let seen = 0;
    const cut = members.findIndex(({ count }) => {
      seen += count;
      return seen >= half;
    });
    const at = Math.min(Math.max(cut, 1), members.length - 1);
    found.splice(0, 1, weigh(members.slice(0, at)), weigh(members.slice(at)));
  }
  return found.map(({ members }) => members);
}

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** Writes flat drawings with a palette, at about a third of their size. Undefined where 256 colours do not do. */
export function smallPng(width: number, height: number, data: Uint8Array): Buffer | undefined {
  const counts = new Map<number, number>();
  for (let at = 0; at < data.length; at += 4) {
    const key = keyOf(data, at);
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const shades = [...counts].map(([key, count]) => ({ pixel: pixelOf(key), count, key }));
  const indexes = new Map<number, number>();
  let off = 0;
  const palette = groups(shades)
    .map((members) => {
      const total = members.reduce((sum, { count }) => sum + count, 0);
      const mean = [0, 1, 2, 3].map((channel) =>
        Math.round(members.reduce((sum, { pixel, count }) => sum + (pixel[channel] ?? 0) * count, 0) / total),
      );
      return { members: members as typeof shades, mean };
    })
    // Colours that let the ground through come first, since only they need an entry of their own for it.
    .sort((one, other) => (one.mean[3] ?? 0) - (other.mean[3] ?? 0));
  for (const [index, { members, mean }] of palette.entries()) {
    for (const { key, pixel, count } of members) {
      indexes.set(key, index);
      off += count * Math.max(...pixel.map((shade, channel) => Math.abs(shade - (mean[channel] ?? 0))));
    }
  }
  if (off / (width * height) > TOLERANCE) return undefined;

  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      rows[y * (width + 1) + x + 1] = indexes.get(keyOf(data, (y * width + x) * 4)) ?? 0;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(({ mean }) => mean.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map(({ mean }) => mean[3] ?? 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
