/** Hands a view's style over to the engine that works out its place. */
import { loadYoga } from 'yoga-layout/load';

export const yoga = await loadYoga();
const config = yoga.Config.create();
// React Native keeps to what its engine once did.
config.setErrata(yoga.ERRATA_ALL);

const kinds = { position: 'POSITION_TYPE', flexWrap: 'WRAP', justifyContent: 'JUSTIFY' };
const side = /^(margin|padding|border|)(horizontal|vertical|left|right|top|bottom|start|end|)(width|)$/i;
const setter = (name) => `set${name.charAt(0).toUpperCase()}${name.slice(1)}`;

/** What the engine is asked for by one entry of a style, if anything. */
function orderOf(name, value) {
  if (typeof value !== 'number' && typeof value !== 'string') return undefined;
  const [, box, edge] = side.exec(name) ?? [];
  const kind = kinds[name] ?? name.replace(/^align.*/, 'align').replace('D', '_D');
  const constant = yoga[`${kind}_${value}`.toUpperCase().replaceAll('-', '_')];
  if (constant !== undefined) return [setter(name === 'position' ? 'positionType' : name), constant];
  if (box || edge) return [setter(box || 'position'), yoga[`EDGE_${(edge || 'all').toUpperCase()}`], value];
  if (name === 'gap') return ['setGap', yoga.GUTTER_ALL, value];
  const isSize = /^(flex|aspectRatio$|(min|max)?(Width|Height)$|width$|height$)/i.test(name);
  return isSize ? [setter(name), value] : undefined;
}

/** Each layout asks for the same again: a view that stays keeps its style. */
const orders = new WeakMap();

export function setStyle(node, style) {
  if (!orders.has(style)) {
    const all = Object.entries(style).map(([name, value]) => orderOf(name, value));
    const known = all.filter((order) => order && order[0] in node);
    orders.set(style, known);
  }
  for (const [method, ...values] of orders.get(style)) node[method](...values);
}

/** `scale` is how many pixels a point has: places are rounded to whole ones. */
export function createNode(style, scale) {
  config.setPointScaleFactor(scale);
  const node = yoga.Node.create(config);
  setStyle(node, style);
  return node;
}

const edges = [
  ['Top', 'Vertical'],
  ['Bottom', 'Vertical'],
];

/** A view that keeps clear of what the system covers adds that to its own padding or margin. */
export function keepClear(node, props, insets) {
  const box = props.mode === 'margin' ? 'margin' : 'padding';
  for (const [name, axis] of edges) {
    const edge = name.toLowerCase();
    const own = props[box + name] ?? props[box + axis] ?? props[box] ?? 0;
    const all = { off: own, maximum: Math.max(own, insets[edge]) }[props.edges?.[edge]];
    node[setter(box)](yoga[`EDGE_${edge.toUpperCase()}`], all ?? own + insets[edge]);
  }
}

const textEdges = [yoga.EDGE_LEFT, yoga.EDGE_TOP, yoga.EDGE_RIGHT];

/** The room that a text has within its box. */
export function textRoomOf(node, { left, top, width }) {
  const [before, above, after] = textEdges.map(
    (edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge),
  );
  return { left: left + before, top: top + above, width: width - before - after };
}
