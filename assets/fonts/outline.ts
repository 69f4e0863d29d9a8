/*
 * Turns SVG path data into closed contours that a glyph can hold. Paths are first flattened into
 * straight-sided trails; a line trail then becomes one round-ended capsule a segment, while a fill
 * trail becomes a contour whose direction depends on how deeply it is nested. Capsules and solid
 * areas turn the same way, so overlaps add up instead of cutting holes. Coordinates stay on the
 * shape's grid, with y pointing down.
 */
import type { Shape } from '../../src/components/icons/shapes.ts';

type XY = [x: number, y: number];
interface Trail {
  points: XY[];
  closed: boolean;
}
export interface GlyphPoint {
  x: number;
  y: number;
  onCurve: boolean;
}

const STROKE = 1.8;
/**
 * Ten degrees, so a quarter circle takes nine steps.
 */
const STEP = Math.PI / 18;

function arc([x1, y1]: XY, values: number[], [x2, y2]: XY): XY[] {
  const [radiusX = 0, radiusY = 0, , large, sweep] = values;
  const dx = (x1 - x2) / 2;
  const dy = (y1 - y2) / 2;
  // Radii too small to span the ends are enlarged until they just do: radius 1 between points 4
  // apart becomes 2.
  const tooSmall = Math.sqrt(Math.max(1, (dx / radiusX) ** 2 + (dy / radiusY) ** 2));
  const rx = radiusX * tooSmall;
  const ry = radiusY * tooSmall;
  const area = (rx * dy) ** 2 + (ry * dx) ** 2;
  const offset = Math.sqrt(Math.max(0, ((rx * ry) ** 2 - area) / area)) * (large === sweep ? -1 : 1);
  const cx = (offset * rx * dy) / ry + (x1 + x2) / 2;
  const cy = (-offset * ry * dx) / rx + (y1 + y2) / 2;
  const from = Math.atan2((y1 - cy) / ry, (x1 - cx) / rx);
  let turn = Math.atan2((y2 - cy) / ry, (x2 - cx) / rx) - from;
  if (sweep && turn < 0) turn += 2 * Math.PI;
  if (!sweep && turn > 0) turn -= 2 * Math.PI;
  const steps = Math.ceil(Math.abs(turn) / STEP);
  // The start is left out because the trail already ends there.
  return Array.from({ length: steps }, (_, index) => {
    const angle = from + (turn * (index + 1)) / steps;
    return [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)];
  });
}

function cubic(from: XY, [x1 = 0, y1 = 0, x2 = 0, y2 = 0]: number[], to: XY): XY[] {
  const steps = 10;
  return Array.from({ length: steps }, (_, index) => {
    const t = (index + 1) / steps;
    const u = 1 - t;
    const mix = (a: number, b: number, c: number, d: number) =>
      u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * d;
    return [mix(from[0], x1, x2, to[0]), mix(from[1], y1, y2, to[1])];
  });
}

const operands: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, a: 7, z: 0 };

/** Turns an SVG path into straight steps. Knows the commands that the drawings use. */
function trails(path: string): Trail[] {
  const tokens = path.match(/[a-z]|-?(?:\d+\.?\d*|\.\d+)/gi) ?? [];
  const found: Trail[] = [];
  let command = '';
  let at: XY = [0, 0];
  let handle: XY = at;
  let index = 0;
  while (index < tokens.length) {
    if (/[a-z]/i.test(tokens[index] ?? '')) command = tokens[index++] ?? '';
    const kind = command.toLowerCase();
    const count = operands[kind];
    if (count === undefined) throw new Error(`Unknown path command ${command} in ${path}`);
    const values = tokens.slice(index, index + count).map(Number);
    index += count;
    const trail = found.at(-1);
    if (kind === 'z') {
      if (trail) trail.closed = true;
      at = trail?.points[0] ?? at;
      continue;
    }
    // Relative values are offset by the current point, x and y by turns; the single value of `v`
    // takes y. An arc's radii and flags are no positions, so only its end is moved, further down.
    if (command === kind && kind !== 'a') {
      for (let i = 0; i < values.length; i++)
        values[i] = (values[i] ?? 0) + at[kind === 'v' ? 1 : ((i % 2) as 0 | 1)];
    }
    const [x = 0, y = 0] = values.slice(-2);
    const to: XY = kind === 'h' ? [x, at[1]] : kind === 'v' ? [at[0], x] : [x, y];
    if (command === 'a') {
      to[0] += at[0];
      to[1] += at[1];
    }
    if (kind === 'm') {
      found.push({ points: [to], closed: false });
      // Further pairs after a move count as lines.
      command = command === 'm' ? 'l' : 'L';
    } else if (kind === 'c' || kind === 's') {
      const mirrored = [2 * at[0] - handle[0], 2 * at[1] - handle[1]];
      const handles = kind === 'c' ? values : [...mirrored, ...values];
      trail?.points.push(...cubic(at, handles, to));
      handle = [handles[2] ?? 0, handles[3] ?? 0];
    } else {
      trail?.points.push(...(kind === 'a' ? arc(at, values, to) : [to]));
    }
    at = to;
    // After anything but a curve the handle is the current point, so an `s` that follows mirrors
    // it onto itself.
    if (kind !== 'c' && kind !== 's') handle = at;
  }
  return found;
}

/** One stroked step with round ends. Neighbours overlap, which a TrueType fill joins into one line. */
function capsule(from: XY, to: XY): GlyphPoint[] {
  const radius = STROKE / 2;
  const heading = Math.atan2(to[1] - from[1], to[0] - from[0]);
  // The four off-curve points lie outside the circle so that the midpoints between them, which
  // TrueType takes as on-curve, fall exactly on the radius: 0.9 / cos 22.5° gives a reach of
  // 0.974.
  const end = (centre: XY, middle: number) =>
    [-90, -67.5, -22.5, 22.5, 67.5, 90].map((degrees) => {
      const angle = middle + (degrees * Math.PI) / 180;
      const onCurve = Math.abs(degrees) === 90;
      const reach = onCurve ? radius : radius / Math.cos(Math.PI / 8);
      return { x: centre[0] + reach * Math.cos(angle), y: centre[1] + reach * Math.sin(angle), onCurve };
    });
  return [...end(to, heading), ...end(from, heading + Math.PI)];
}

const areaOf = (points: XY[]) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] as XY;
    return sum + x * nextY - nextX * y;
  }, 0);

function contains(outline: XY[], [x, y]: XY) {
  let inside = false;
  outline.forEach(([x1, y1], index) => {
    const [x2, y2] = outline[(index + 1) % outline.length] as XY;
    // Comparing both ends the same way counts a shared corner once and skips level edges, which
    // would divide by zero.
    if (y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1) inside = !inside;
  });
  return inside;
}

/** A shape's outlines on its own grid, all turning one way except where a hole is cut. */
export function outlines({ line = '', fill = '' }: Shape): GlyphPoint[][] {
  const strokes = trails(line).flatMap(({ points, closed }) => {
    // A lone point draws nothing unless closed; then it gives a zero-length capsule, a dot.
    const stops = closed ? [...points, points[0] as XY] : points;
    return stops.slice(1).map((to, index) => capsule(stops[index] as XY, to));
  });
  const areas = trails(fill).map((trail) => trail.points);
  const solids = areas.map((points) => {
    // Even depth is solid and odd depth is a hole. Testing only the first point relies on outlines
    // that do not cross.
    const depth = areas.filter((other) => other !== points && contains(other, points[0] as XY)).length;
    const turnsRight = areaOf(points) > 0;
    const ordered = turnsRight === (depth % 2 === 0) ? points : points.toReversed();
    return ordered.map(([x, y]) => ({ x, y, onCurve: true }));
  });
  return [...strokes, ...solids];
}
