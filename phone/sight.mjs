/**
 * What somebody who looks at the screen could not read or press: texts that a box cuts, that lie over one another or under
 * something else, and what stands where nobody gets to. Scrolling counts as a way there.
 */
import { isField, isOverlay, isText, isUnseen, isWindow, propsOf, textOf } from './fabric.mjs';

/** So much may be missing of a letter before anybody notices. */
const TOLERANCE = 1;
const SMALLEST = 8;
const DENSE = 0.9;

const isScroller = ({ name }) => /Scroll(View)?$/.test(name);
const isPicture = ({ name }) => /Image|Gradient|Video|Camera|Blur/.test(name);

const opacityOf = (color) => (typeof color === 'number' ? (color >>> 24) / 255 : Number(!!color));
const densityOf = (view, { backgroundColor, colors }) => {
  if (/Gradient/.test(view.name)) return Math.min(...(colors ?? [0]).map(opacityOf));
  return isPicture(view) ? 1 : opacityOf(backgroundColor);
};
/** Amounts, sentences and the app's own words are there to be read to their end; a name may be shortened. */
const isMeantWhole = (text, isOwn) => /[$%]\s?\d|\d%|(\S+ ){3}.*[^.][.!?]$/.test(text) || isOwn(text);

const moved = ({ left, top, right, bottom }, { x, y }) => ({
  left: left + x,
  top: top + y,
  right: right + x,
  bottom: bottom + y,
});
const common = (one, other) => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
const isInLine = ({ box }, layer) => box.right > layer.left + TOLERANCE && box.left < layer.right - TOLERANCE;
const isNothing = ({ left, top, right, bottom }) => right - left <= TOLERANCE || bottom - top <= TOLERANCE;
const doMeet = (...boxes) => !isNothing(boxes.reduce(common));
const isWithin = (inner, outer) =>
  inner.left >= outer.left - TOLERANCE &&
  inner.top >= outer.top - TOLERANCE &&
  inner.right <= outer.right + TOLERANCE &&
  inner.bottom <= outer.bottom + TOLERANCE;
const around = (boxes) => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  top: Math.min(...boxes.map(({ top }) => top)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

/** Whether scrolling brings each line of a text out from under what lies over its list. */
function canEscape({ drawn, place }, layer) {
  const { shown, down } = place.list;
  return drawn.every(({ top, bottom }) => {
    const fits = (from, to) => Math.max(from, top - down) <= Math.min(to - (bottom - top), top) + TOLERANCE;
    return fits(shown.top, layer.top) || fits(layer.bottom, shown.bottom);
  });
}

/**
 * Each fault with the places of what is in it: what is at another place the next time is on its way. `isOwn` tells whether the
 * app's script holds a text as it stands.
 */
export function lookAt({ platform, screen, edges, roots, placeOf, shiftOf, linesOf }, isOwn) {
  const faults = new Map();
  const tell = ({ name, box }, fault, layer = box) =>
    faults.set(`${name} ${fault}`, [box, layer].map((one) => Object.values(one).join()).join());
  /** Where the system draws nothing. An iPhone's home line takes no room from a text. */
  const foot = platform === 'ios' ? 0 : edges.bottom;
  const free = { left: 0, top: edges.top, right: screen.width, bottom: screen.height - foot };
  /** What has been drawn so far, and nothing has covered since. */
  let texts = [];

  const frameOf = (view, at) => {
    const { left, top, width, height } = placeOf(view);
    return moved({ left, top, right: left + width, bottom: top + height }, at);
  };

  /** A page, a sheet or a button is drawn over what came before. */
  const cover = (view, frame, place, density) => {
    const layer = common(frame, place.now);
    if (isNothing(layer)) return;
    const [width, height] = [layer.right - layer.left, layer.bottom - layer.top];
    // Also what only dims a page takes it out of sight.
    if (width >= screen.width * 0.95 && height >= screen.height * 0.85) texts = [];
    if (density < DENSE) return;
    texts = texts.filter((text) => {
      // Initials stand in for a picture, and a heading stays where its list moves on.
      if (isPicture(view) && isWithin(text.box, frame)) return false;
      if (/^\p{Lu}{1,2}$/u.test(text.text)) return true;
      if (isText(view) && textOf(view) === text.text) return false;
      const isMet = doMeet(text.box, layer, text.place.now);
      const staysThere = text.place.scrollers.every((one) => place.scrollers.includes(one));
      text.isCovered ||= isMet;
      if (staysThere ? !isMet : !isInLine(text, layer) || canEscape(text, layer)) return true;
      // Such a one soon goes away again.
      if (place.isAlert) return true;
      tell(text, 'lies under something', layer);
      return false;
    });
  };

  /** Whether anything is seen of it. Tells if that is not all, and if a page ends before it. */
  const isInReach = (one) => {
    const { reach } = one.place;
    if (isNothing(reach)) return false;
    const isSeen = doMeet(one.box, reach);
    const isBelow = one.box.top > reach.bottom - TOLERANCE && reach.bottom >= free.bottom;
    if (isSeen && !isWithin(one.box, reach)) tell(one, 'is cut by the box around it', reach);
    if (isBelow && isInLine(one, reach)) tell(one, 'stands below the foot of the page');
    return isSeen;
  };

  const read = (view, place) => {
    const { at, now } = place;
    const text = isField(view) ? view.props.text || view.props.placeholder || '' : textOf(view);
    if (!text.trim() || (isField(view) && opacityOf(view.props.color) === 0)) return;
    const { lines, isSplit, isShortened, size } = linesOf(view);
    const frame = frameOf(view, at);
    const drawn = lines.map((line) => moved(line, at));
    const box = around(drawn);
    const one = { text, name: `"${text.replaceAll('\n', ' ').slice(0, 60)}"`, box, drawn, place };

    if (!isInReach(one)) return;
    // An iPhone leaves out a line that has no room.
    const end = platform === 'ios' && isText(view) ? Math.max(...lines.map((line) => line.end)) + at.y : 0;
    const [top, bottom] = [Math.min(frame.top, box.top), Math.max(box.bottom, end)];
    if (top < frame.top - TOLERANCE || bottom > frame.bottom + TOLERANCE) {
      const [needed, given] = [bottom - top, frame.bottom - frame.top].map(Math.round);
      tell(one, `needs a height of ${needed}, and has ${given}`);
    } else if (isShortened && isMeantWhole(text, isOwn)) tell(one, 'ends in dots');
    else if (isSplit && !isShortened) tell(one, 'is broken within a word');
    else if (size < SMALLEST) tell(one, `has letters of ${size.toFixed(1)}`);

    const doCross = (other) =>
      drawn.some((line) => other.drawn.some((under) => doMeet(line, under, now, other.place.now)));
    const under = texts.find((other) => !other.isCovered && doCross(other));
    if (under) tell(one, `lies over ${under.name}`, under.box);
    texts.push(one);
  };

  const walk = (view, { at, ...place }) => {
    const props = propsOf(view);
    if (isUnseen(view) || props.visible === false) return;
    const shift = shiftOf(view);
    const here = { x: at.x + shift.x, y: at.y + shift.y };
    const frame = frameOf(view, here);
    const inner = { ...place, at: here };
    const { now, reach, scrollers } = place;
    if (props.role === 'alert') inner.isAlert = true;
    // Moved out of sight, it waits to come in.
    if ((shift.x || shift.y) && !doMeet(frame, now)) return;
    const density = (props.opacity ?? 1) * densityOf(view, props);
    if (density > 0.2 || isPicture(view)) cover(view, frame, inner, density);
    if (isText(view) || isField(view)) return read(view, inner);
    // Some buttons are there for screen readers alone, and next to nothing to see.
    const { height } = placeOf(view);
    if (props.accessible && props.onClick && height > SMALLEST && !textOf(view).trim()) {
      isInReach({ name: `"${props.accessibilityLabel}"`, box: frame, place: inner });
    }

    if (isScroller(view)) {
      const { width } = placeOf(view);
      const content = placeOf(view.children.at(-1));
      const canMove = props.scrollEnabled !== false;
      const way = (all, shown) => (canMove ? Math.max(0, all - shown) : 0);
      const [across, down] = [way(content.width, width), way(content.height, height)];
      inner.now = common(frame, now);
      if (isNothing(inner.now)) return;
      const seen = common(frame, reach);
      inner.reach = { ...seen, right: seen.right + across, bottom: seen.bottom + down };
      if (across + down > 0) inner.scrollers = [...scrollers, view.tag];
      if (down > 0) inner.list = { shown: inner.now, down };
    } else if (props.overflow === 'hidden' || props.overflow === 'scroll') {
      inner.now = common(frame, now);
      inner.reach = common(frame, reach);
    } else if (props.transform && frame.right - frame.left > 2 * (reach.right - reach.left)) {
      // Such a strip runs through its window.
      inner.reach = { ...reach, left: frame.left, right: frame.right };
    }
    // What is drawn through a mask has the mask's shape.
    const parts = view.name === 'RNCMaskedView' ? view.children.slice(0, 1) : view.children;
    const order = parts.map((part) => [propsOf(part).zIndex ?? 0, part]).sort(([one], [two]) => one - two);
    for (const [, part] of order)
      if (isWindow(part) || isOverlay(part)) windows.push(part);
      else walk(part, inner);
  };

  // A window lies over all that the app has drawn, wherever it stands in there.
  const windows = roots();
  for (const one of windows) {
    if (isWindow(one)) texts = [];
    walk(one, { at: { x: 0, y: 0 }, now: free, reach: free, list: { shown: free, down: 0 }, scrollers: [] });
  }
  return faults;
}
