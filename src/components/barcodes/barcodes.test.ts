/*
 * Checks the drawn barcodes by reading them back, with no snapshot of the path. `rowsOf` paints a
 * symbol's path onto a grid of modules, and the tests look at that grid alone. For Code 128,
 * `scan` goes on from the grid to bar widths, sign values and text, which must equal the text put
 * in. The QR code and the stacked code are checked by their fixed marks and white margins, not
 * decoded.
 */
import { type BarcodeSymbol, barcodeSymbol } from './barcodeSymbol';

/** The widths of bars and spaces of each sign of Code 128, by its value. */
const signs =
  `212222 222122 222221 121223 121322 131222 122213 122312 132212 221213 221312 231212 112232 122132 122231 113222
  123122 123221 223211 221132 221231 213212 223112 312131 311222 321122 321221 312212 322112 322211 212123 212321
  232121 111323 131123 131321 112313 132113 132311 211313 231113 231311 112133 112331 132131 113123 113321 133121
  313121 211331 231131 213113 213311 213131 311123 311321 331121 312113 312311 332111 314111 221411 431111 111224
  111422 121124 121421 141122 141221 112214 112412 122114 122411 142112 142211 241211 221114 413111 241112 134111
  111242 121142 121241 114212 124112 124211 411212 421112 421211 212141 214121 412121 111143 111341 131141 114113
  114311 411113 411311 113141 114131 311141 411131 211412 211214 211232 2331112`.split(/\s+/);

/**
 * Values 99 and 100 switch sets only while the other set is active. In set C, 99 is the digit pair
 * "99".
 */
const toB = 100;
const toC = 99;
const starts = { 104: 'B', 105: 'C' } as Record<number, 'B' | 'C'>;

/** The dark modules of each row, as a scanner sees them. */
function rowsOf({ columns, rows, path }: BarcodeSymbol): boolean[][] {
  const grid = Array.from({ length: rows }, () => Array<boolean>(columns).fill(false));
  // Each dark box is matched whole: "M10 0h2v1h-2z" darkens columns 10 and 11 of row 0. The
  // pattern takes whole numbers only, so a box with a fraction in it would stay white and fail the
  // tests.
  for (const [, ...numbers] of path.matchAll(/M(\d+) (\d+)h(\d+)v(\d+)h-\d+z/g)) {
    const [x = 0, y = 0, width = 0, height = 0] = numbers.map(Number);
    for (let row = y; row < y + height; row += 1) grid[row]?.fill(true, x, x + width);
  }
  return grid;
}

/** What a scanner reads from a linear code: it looks for a quiet place, then takes sign after sign. */
function scan(symbol: BarcodeSymbol): string {
  const [row = []] = rowsOf(symbol);
  const line = row.map((isDark) => (isDark ? '#' : ' ')).join('');
  // Ten white modules on both sides, with a bar right after and right before them.
  expect(line).toMatch(/^ {10}#.*# {10}$/);
  // Trimming drops the quiet places, so the first width belongs to a bar. The widths in `signs`
  // are single digits, which lets them be joined without a separator.
  const widths = (line.trim().match(/#+| +/g) ?? []).map(({ length }) => length).join('');
  // A sign is six widths. The stop sign alone has a seventh, the closing "2", which the optional
  // group adds at the end of the line.
  const values = (widths.match(/.{6}(?:2$)?/g) ?? []).map((sign) => signs.indexOf(sign));
  const [start = 0, ...data] = values.slice(0, -2);
  // The check value weighs each sign by its place, and the start sign counts once. For "7" in set
  // B: 104 + 23 * 1 = 127, and 127 % 103 = 24. The last value, 106, is the stop sign's index in
  // `signs`.
  const sum = data.reduce((total, value, index) => total + value * (index + 1), start);
  expect([sum % 103, 106]).toEqual(values.slice(-2));

  let set = starts[start];
  let text = '';
  for (const value of data) {
    // A switch adds no text. In set C a value is two digits, so 7 must become "07"; in set B it is
    // a character code less 32, so 23 is "7".
    if (set === 'B' && value === toC) set = 'C';
    else if (set === 'C' && value === toB) set = 'B';
    else text += set === 'C' ? String(value).padStart(2, '0') : String.fromCharCode(value + 32);
  }
  return text;
}

test.each(['6006491259384420', 'PDG-7KQ2-94tx', 'A1234567B', '7'])('a scanner reads %s', (code) => {
  expect(scan(barcodeSymbol('CODE128', code))).toBe(code);
});

test('a QR code has its three corners and room around them', () => {
  const grid = rowsOf(barcodeSymbol('QRCODE', 'PDG-7KQ2-94TX'));
  // The side includes four white modules at each end. A corner mark is seven wide, so the far ones
  // start at side - 4 - 7: in a grid of 29, at 18.
  const side = grid.length;
  const corner = ['#######', '#     #', '# ### #', '# ### #', '# ### #', '#     #', '#######'];
  const at = (x: number, y: number) =>
    corner.map((_, row) =>
      (grid[y + row] ?? [])
        .slice(x, x + 7)
        .map((isDark) => (isDark ? '#' : ' '))
        .join(''),
    );
  expect([at(4, 4), at(side - 11, 4), at(4, side - 11)]).toEqual([corner, corner, corner]);
  expect(grid.slice(0, 4).flat()).not.toContain(true);
});

test('a stacked code stands between its start and its stop bars in every row', () => {
  // The first and last two rows are the white margin, which has no start or stop bars.
  const grid = rowsOf(barcodeSymbol('PDF417', 'RCC9920417736155')).slice(2, -2);
  const lines = grid.map((row) => row.map((isDark) => (isDark ? '1' : '0')).join(''));
  // Rows that repeat to give a bar its height count once in the set.
  expect(new Set(lines).size).toBeGreaterThan(5);
  // The "00" at either end is the white margin at the sides; the start and stop patterns stand
  // just inside it.
  for (const line of lines) expect(line).toMatch(/^0011111111010101000[01]+11111110100010100100$/);
});
