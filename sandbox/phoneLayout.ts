import { act, type fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { loadYoga, type Node } from 'yoga-layout/load';

type TestInstance = Parameters<typeof fireEvent>[0];
// biome-ignore lint/suspicious/noExplicitAny: the engine's setters and constants are found by their names
type ByName = Record<string, any>;

const LETTER_WIDTH = 0.55;
const LINE_HEIGHT = 1.2;
const FRAME_MS = 20;

/** How the engine calls the constants of a style whose name does not tell. */
const kinds: ByName = { position: 'POSITION_TYPE', flexWrap: 'WRAP', justifyContent: 'JUSTIFY' };
const side = /^(margin|padding|border|)(horizontal|vertical|left|right|top|bottom|start|end|)(width|)$/i;
const setter = (name: string) => `set${name.charAt(0).toUpperCase()}${name.slice(1)}`;

function setStyle(yoga: ByName, node: ByName, style: ByName) {
  for (const [name, value] of Object.entries(style)) {
    const [, box, edge] = side.exec(name) ?? [];
    const kind = kinds[name] ?? name.replace(/^align.*/, 'align').replace('D', '_D');
    const constant = yoga[`${kind}_${value}`.toUpperCase().replace('-', '_')];
    if (constant !== undefined) node[setter(name === 'position' ? 'positionType' : name)](constant);
    else if (box || edge) {
      node[setter(box || 'position')](yoga[`EDGE_${(edge || 'all').toUpperCase()}`], value);
    } else if (name === 'gap') node.setGap(yoga.GUTTER_ALL, value);
    else node[setter(name)]?.(value);
  }
}

const textOf = (element: TestInstance | string): string =>
  typeof element === 'string' ? element : element.children.map(textOf).join('');

/** What the phone's own views are besides their style. */
const ownStyles: ByName = {
  RCTScrollView: { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
  Modal: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
};

/**
 * Lays out what a test has rendered with the engine that phones use, and tells each element its size, frame by
 * frame: for what measures itself, folds, or takes percentages in an absolute frame. The width of letters is guessed.
 * Answers how large an element is, and where it lies in the window unless something has been scrolled or moved.
 */
export async function phoneLayout({ width = 390, height = 844, frames = 30 } = {}) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL);
  const nodes = new Map<TestInstance, Node>();

  const build = (element: TestInstance, forced: ByName = {}): Node => {
    const { style, contentContainerStyle, jestAnimatedStyle } = element.props;
    const own: ByName = {
      ...ownStyles[element.type],
      ...StyleSheet.flatten(style),
      ...jestAnimatedStyle?.value,
      ...forced,
    };
    const node = yoga.Node.create(config);
    nodes.set(element, node);
    setStyle(yoga, node, own);
    if (element.type === 'Text') {
      const { fontSize = 14, lineHeight = fontSize * LINE_HEIGHT } = own;
      const line = textOf(element).length * fontSize * LETTER_WIDTH;
      node.setMeasureFunc((room, widthMode, most, heightMode) => {
        const wide = widthMode === yoga.MEASURE_MODE_UNDEFINED ? line : Math.min(line, room);
        const high = Math.ceil(line / Math.max(wide, 1)) * lineHeight;
        return {
          width: wide,
          height: heightMode === yoga.MEASURE_MODE_UNDEFINED ? high : Math.min(high, most),
        };
      });
      return node;
    }
    const content = element.type === 'RCTScrollView' ? StyleSheet.flatten(contentContainerStyle) : undefined;
    for (const child of element.children) {
      if (typeof child !== 'string') node.insertChild(build(child, content), node.getChildCount());
    }
    return node;
  };

  const layOut = () => {
    nodes.clear();
    build(screen.container, { width, height }).calculateLayout(width, height);
  };

  for (let frame = 0; frame < frames; frame++) {
    layOut();
    const layouts = [...nodes].map(([element, node]) => [element, node.getComputedLayout()] as const);
    await act(async () => {
      for (const [{ props }, { left, top, ...measured }] of layouts) {
        props.onLayout?.({ persist() {}, nativeEvent: { layout: { x: left, y: top, ...measured } } });
      }
      await new Promise((next) => setTimeout(next, FRAME_MS));
    });
  }
  layOut();
  return (element: TestInstance) => {
    const node = nodes.get(element);
    if (!node) throw new Error('This element is not on the screen.');
    let { left, top, width, height } = node.getComputedLayout();
    for (let outer = element.parent; outer; outer = outer.parent) {
      left += nodes.get(outer)?.getComputedLeft() ?? 0;
      top += nodes.get(outer)?.getComputedTop() ?? 0;
    }
    return { left, top, width, height };
  };
}

/** Texts that stand in less room than their first line takes: phones draw nothing of what lies outside. */
export function cutTexts(layout: Awaited<ReturnType<typeof phoneLayout>>): string[] {
  const isHidden = (element: TestInstance | null): boolean => {
    if (!element) return false;
    const { height, display } = StyleSheet.flatten(element.props.style) ?? {};
    return height === 0 || display === 'none' || isHidden(element.parent);
  };
  const texts = screen.container.queryAll(({ type, parent }) => type === 'Text' && parent?.type !== 'Text');
  return texts.flatMap((text) => {
    const { fontSize = 14, lineHeight = fontSize } = StyleSheet.flatten(text.props.style) ?? {};
    const { height } = layout(text);
    return height + 1 < lineHeight && !isHidden(text) ? `${textOf(text)}: ${height} of ${lineHeight}` : [];
  });
}
