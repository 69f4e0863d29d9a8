import { crc32, deflateSync } from 'node:zlib';

const SIZE = 96;

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

/** A house with columns, as banks like to show themselves. In units of a hundredth of the picture. */
function isMark(x: number, y: number): boolean {
  if (y >= 27 && y < 43) return Math.abs(x - 50) < (y - 25) * 1.6;
  if (y >= 47 && y < 66) return [32, 50, 68].some((column) => Math.abs(x - column) < 4);
  return y >= 69 && y < 75 && Math.abs(x - 50) < 27;
}

/** The logo of a made-up bank: a white mark on its colour. A PNG in Base64. */
function bankLogo(colour: [red: number, green: number, blue: number]): string {
  const rows = Array.from({ length: SIZE }, (_, y) => {
    const row = Array.from({ length: SIZE }, (_, x) =>
      isMark((x * 100) / SIZE, (y * 100) / SIZE) ? [255, 255, 255] : colour,
    );
    return [0, ...row.flat()];
  });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIZE, 0);
  header.writeUInt32BE(SIZE, 4);
  header.set([8, 2], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}

/** The banks of this world. */
export const bankLogos = {
  'First Harbor Bank': bankLogo([20, 82, 140]),
  'Cascade Credit Union': bankLogo([24, 120, 90]),
  'Union Prairie Bank': bankLogo([150, 60, 40]),
};
