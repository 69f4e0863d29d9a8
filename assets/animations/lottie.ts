/** The few parts of the Lottie format that the app's animations are made of. */

type RGB = [number, number, number];
type Value = number | number[];
/** A value, or what it is at which frame. Between two frames it eases. */
export type Motion = Value | [frame: number, value: Value][];

export interface Move {
  position: Motion;
  scale?: Motion;
  turn?: Motion;
  opacity?: Motion;
}

/**
 * Only the first entry tells the two apart: [5, 7] is a fixed point, [[0, [5, 7]]] is a list of
 * keys. An empty list counts as a value.
 */
const isMotion = (motion: Motion): motion is [number, Value][] =>
  Array.isArray(motion) && Array.isArray(motion[0]);
const list = (value: Value) => (Array.isArray(value) ? value : [value]);

/**
 * Each key carries its own value, the next key's and the easing between them; the last has nothing
 * to go to. [[0, 0], [10, 100]] becomes { t: 0, s: [0], e: [100] } with its easing, then { t: 10,
 * s: [100] }. Keys must be given in the order of their frames.
 */
function animated(motion: Motion) {
  if (!isMotion(motion)) return { a: 0, k: motion };
  const ease = { i: { x: 0.35, y: 1 }, o: { x: 0.4, y: 0 } };
  return {
    a: 1,
    k: motion.map(([t, value], index) => {
      const next = motion[index + 1];
      return next ? { t, s: list(value), e: list(next[1]), ...ease } : { t, s: list(value) };
    }),
  };
}

/**
 * Expects six digits after the sign: #ff8000 gives [1, 0.502, 0]. A short form such as #fff would
 * yield NaN.
 */
export function rgb(color: string): RGB {
  return [1, 3, 5].map(
    (at) => Math.round((Number.parseInt(color.slice(at, at + 2), 16) / 255) * 1000) / 1000,
  ) as RGB;
}

const whole = {
  p: { a: 0, k: [0, 0] },
  a: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
  o: { a: 0, k: 100 },
};

export const fill = (color: string) => ({
  ty: 'fl',
  c: { a: 0, k: [...rgb(color), 1] },
  o: { a: 0, k: 100 },
  r: 1,
});

export const gradientFill = (
  from: [number, number],
  to: [number, number],
  colors: string[],
  locations: number[],
) => ({
  ty: 'gf',
  t: 1,
  r: 1,
  o: { a: 0, k: 100 },
  s: { a: 0, k: from },
  e: { a: 0, k: to },
  g: {
    p: colors.length,
    k: { a: 0, k: colors.flatMap((color, index) => [locations[index] ?? 1, ...rgb(color)]) },
  },
});

export const disc = (radius: number, x = 0, y = 0) => ({
  ty: 'el',
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [radius * 2, radius * 2] },
});

/**
 * x and y are the middle of the plate, not its corner.
 */
export const plate = (width: number, height: number, { x = 0, y = 0, corner = 0 } = {}) => ({
  ty: 'rc',
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [width, height] },
  r: { a: 0, k: corner },
});

/** Outlines from an SVG path of absolute M, L, Q, C and z commands, moved so that `centre` becomes the origin. */
export function outlines(path: string, centre: [number, number], scale: number) {
  const round = (value: number) => Math.round(value * 100) / 100;
  const shapes: { i: number[][]; o: number[][]; v: number[][]; c: boolean }[] = [];
  for (const [, command = '', operands = ''] of path.matchAll(/([MLQCz])([^MLQCz]*)/g)) {
    const numbers = (operands.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const points: number[][] = [];
    for (let index = 0; index < numbers.length; index += 2) {
      points.push([0, 1].map((axis) => ((numbers[index + axis] ?? 0) - (centre[axis] ?? 0)) * scale));
    }
    const to = points.at(-1);
    if (command === 'M') shapes.push({ i: [], o: [], v: [], c: true });
    const shape = shapes.at(-1);
    // A z has no operands and stops here; a shape is marked as closed when it begins.
    if (!shape || !to) continue;
    const from = shape.v.at(-1) ?? to;
    // Every segment becomes a cubic curve with a handle at either end. A C brings both; a straight
    // line has them on its own ends. Each command letter must carry one set of operands, as only
    // the last point is kept as the vertex.
    let [leave = from, arrive = to] = points;
    if (command === 'M' || command === 'L') [leave, arrive] = [from, to];
    if (command === 'Q') {
      // The handles of a quadratic curve lie two thirds of the way to its control point: from 0
      // over 30 to 60 they are 20 and 40.
      const pull = (end: number[]) =>
        end.map((value, axis) => value + ((leave[axis] ?? 0) - value) * (2 / 3));
      [leave, arrive] = [pull(from), pull(to)];
    }
    const offset = (point: number[], base: number[]) =>
      point.map((value, axis) => round(value - (base[axis] ?? 0)));
    // The leaving handle belongs to the vertex before, which was stored with [0, 0] until the next
    // segment was known.
    if (command !== 'M') shape.o[shape.o.length - 1] = offset(leave, from);
    shape.v.push(to.map(round));
    shape.i.push(offset(arrive, to));
    shape.o.push([0, 0]);
  }
  return shapes.map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
}

/** Shapes that share a fill. */
export const group = (...items: object[]) => ({ ty: 'gr', it: [...items, { ty: 'tr', ...whole }] });

export interface Layer {
  shapes: object[];
  move: Move;
  /** Another layer of the document, whose moves this one goes along with. Its own are then seen from there. */
  on?: Layer;
}

/** A document that players of the format read. The first layer lies on top. */
export function animation(name: string, size: [number, number], frames: number, layers: Layer[]) {
  // Frames run at 24 a second in every document. A layer's ind counts from 1 and parent refers to
  // it, so the layer given as on must be in the same list, as the very same object.
  return {
    v: '4.8.0',
    fr: 24,
    ip: 0,
    op: frames,
    w: size[0],
    h: size[1],
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map(({ shapes, move, on }, index) => ({
      ddd: 0,
      ind: index + 1,
      ...(on && { parent: layers.indexOf(on) + 1 }),
      ty: 4,
      nm: `${name} ${index + 1}`,
      sr: 1,
      ks: {
        p: animated(move.position),
        s: animated(move.scale ?? [100, 100]),
        r: animated(move.turn ?? 0),
        o: animated(move.opacity ?? 100),
        a: { a: 0, k: [0, 0] },
      },
      ao: 0,
      shapes,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    })),
  };
}
