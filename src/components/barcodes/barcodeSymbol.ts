import bwip from 'bwip-js/generic';

export type BarcodeKind = 'CODE128' | 'QRCODE' | 'PDF417';

/** A barcode as its dark places, in modules: the width of its thinnest bar. */
export interface BarcodeSymbol {
  columns: number;
  rows: number;
  /** SVG path data; one unit is one module. */
  path: string;
}

/**
 * By kind: the encoder, and how many modules must stay white around the code for a scanner to find it. The package's other
 * encoders are left out of the app: a new one is named in `plugins/barcodeKinds.cjs` too.
 */
const kinds = {
  CODE128: { encoder: 'code128', quietX: 10, quietY: 0 },
  QRCODE: { encoder: 'qrcode', quietX: 4, quietY: 4 },
  PDF417: { encoder: 'pdf417', quietX: 2, quietY: 2 },
} as const;

const LINEAR_ROWS = 1;

interface Run {
  x: number;
  width: number;
}

/** The dark stretches of a row of modules. */
function runsOf(modules: readonly number[]): Run[] {
  const runs: Run[] = [];
  for (const [x, isDark] of modules.entries()) {
    if (!isDark) continue;
    const last = runs.at(-1);
    if (last && last.x + last.width === x) last.width += 1;
    else runs.push({ x, width: 1 });
  }
  return runs;
}

/** Bars and spaces by turns, as a row of modules. */
const modulesOf = (widths: readonly number[]): number[] =>
  widths.flatMap((width, index) => Array<number>(width).fill(index % 2 === 0 ? 1 : 0));

/** Throws for a text that the kind cannot hold. */
export function barcodeSymbol(kind: BarcodeKind, value: string): BarcodeSymbol {
  const { encoder, quietX, quietY } = kinds[kind];
  const [code] = bwip.raw(encoder, value, {});
  if (!code) throw new Error(`No ${kind} came of a gift card's code.`);

  const isLinear = 'sbs' in code;
  const modules = isLinear ? modulesOf(code.sbs) : code.pixs;
  const columns = isLinear ? modules.length : code.pixx;
  const rows = isLinear ? LINEAR_ROWS : code.pixy;
  // A row of a stacked code is given once and stands for several.
  const given = modules.length / columns;
  const height = rows / given;
  const bars = Array.from({ length: given }, (_, row) =>
    runsOf(modules.slice(row * columns, (row + 1) * columns))
      .map(({ x, width }) => `M${x + quietX} ${row * height + quietY}h${width}v${height}h-${width}z`)
      .join(''),
  );
  return { columns: columns + 2 * quietX, rows: rows + 2 * quietY, path: bars.join('') };
}
