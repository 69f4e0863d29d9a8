/**
 * What a screen reader finds on the phone: VoiceOver by the rules of iPhones, TalkBack by Android's. They know the native views
 * only, and many views of the app form none.
 */
import { isField, isOverlay, isText, isUnseen, isWindow, textOf } from './fabric.mjs';

/** What an iPhone has a word for. Of anything else it does not say that it can be pressed. */
const pressable =
  /^(button|togglebutton|link|imagebutton|adjustable|switch|search|keyboardkey|checkbox|radio)$/;

/** Browsers tell what these are called. */
const isGroup = /^(dialog|\w*group|\w*list)$/;

const isView = ({ name }) => name === 'RCTView' || name === 'View';
export const isPressed = ({ props }) => !!(props.onClick || props.onAccessibilityTap);

/** As React Native's `ViewShadowNode` decides it. The children of any other view lie in the view around it. */
const holdsChildren = ({ props }) =>
  props.collapsable === false ||
  ['box-only', 'none'].includes(props.pointerEvents) ||
  (props.opacity ?? 1) !== 1 ||
  (props.zIndex !== undefined && props.position !== 'static') ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  ['hidden', 'scroll'].includes(props.overflow) ||
  props.transform?.length > 0 ||
  [
    ...['accessible', 'nativeID', 'shadowColor', 'elevation', 'removeClippedSubviews'],
    ...['accessibilityElementsHidden', 'accessibilityViewIsModal'],
  ].some((name) => props[name]) ||
  Object.keys(props).some((name) => /^on(Click|Pointer|Touch|Responder|(Start|Move)Should)/.test(name));

/** What a screen reader is told to pass over, with all that lies in it. */
export const isKeptFrom = ({ props }, platform) =>
  platform === 'ios'
    ? !!props.accessibilityElementsHidden
    : props.importantForAccessibility === 'no-hide-descendants';

/** What can be pressed, and lies where nobody can press it nor scroll to it while the keyboard is up. */
export function findUnderKeyboard({ heard }, { screen, placeOf, isScrolled }, top) {
  return heard
    .filter(({ view }) => isPressed(view) && !isField(view) && !isScrolled(view))
    .filter(({ view }) => {
      const place = placeOf(view);
      return place.top + place.height / 2 > top && place.top < screen.height;
    })
    .map(({ name }) => name);
}

/** What lies over the app, the last in front. */
function findLayers(roots) {
  const [windows, overlays] = [[], []];
  const find = (view) => {
    if (view.props.display === 'none') return;
    if (isWindow(view) && view.props.visible !== false) windows.push(view);
    if (isOverlay(view)) overlays.push(view);
    view.children.forEach(find);
  };
  roots.forEach(find);
  return { windows, overlays };
}

/** The one in front, beneath which a screen reader finds nothing. */
export const openWindow = ({ roots }) => findLayers(roots()).windows.at(-1);

/** What can be pressed, and lies below a masked view that takes the presses: nobody sees that it is there. */
export function findBelowMasks({ heard }, { views, above, placeOf }) {
  const order = views();
  const masks = order.filter(
    (view) =>
      view.name === 'RNCMaskedView' && !above(view).some(({ props }) => props.pointerEvents === 'none'),
  );
  const lies = (view, mask) => {
    const [{ left, top, width, height }, cover] = [placeOf(view), placeOf(mask)];
    const [x, y] = [left + width / 2 - cover.left, top + height / 2 - cover.top];
    return x > 0 && x < cover.width && y > 0 && y < cover.height;
  };
  return heard
    .filter(({ view }) => isPressed(view))
    .filter(({ view }) =>
      masks.some(
        (mask) =>
          order.indexOf(mask) > order.indexOf(view) &&
          !above(mask).some(({ tag }) => tag === view.tag) &&
          lies(view, mask),
      ),
    )
    .map(({ name }) => name);
}

/**
 * `heard` is what one swipe after the other leads to, and `faults` what somebody who relies on it cannot get on with.
 */
export function readScreen({ screen, roots, placeOf }, platform) {
  const isIos = platform === 'ios';
  const heard = [];
  const faults = [];
  const isSilent = (view) => isUnseen(view) || isKeptFrom(view, platform);
  /** Phones take a mask out of what they show. */
  const partsOf = ({ name, children }) =>
    (name === 'RNCMaskedView' ? children.slice(1) : children).filter((child) => !isSilent(child));

  const nameOf = (view) => view.props.accessibilityLabel || (isText(view) ? textOf(view) : nameWithin(view));
  /** What is called after its content. On Android that leaves out what is found by itself. */
  const nameWithin = (view) =>
    partsOf(view)
      .filter(({ props }) => isIos || !props.accessible)
      .map(nameOf)
      .filter((name) => name.trim())
      .join(', ');

  /** What has been drawn before it, and lies below it now. */
  const heardBelow = (cover) => {
    const {
      pointerEvents = 'auto',
      backgroundColor,
      onResponderRelease,
      accessibilityViewIsModal,
    } = cover.props;
    if (accessibilityViewIsModal) return heard;
    const { left, top, width, height } = placeOf(cover);
    const isLayer =
      !!(backgroundColor || onResponderRelease) && !['none', 'box-none'].includes(pointerEvents);
    if (!isLayer || width < screen.width || height < screen.height * 0.9) return [];
    return heard.filter(({ view }) => {
      const place = placeOf(view);
      const [x, y] = [place.left + place.width / 2, place.top + place.height / 2];
      return x > left && x < left + width && y > top && y < top + height;
    });
  };

  const hear = (view) => {
    const name = nameOf(view).trim();
    const role = view.props.role ?? view.props.accessibilityRole;
    if (!name && isPressed(view)) {
      faults.push(`a ${role} has no name, the next after "${heard.at(-1)?.name}"`);
    }
    if (isIos && name && isPressed(view) && !isText(view) && !isField(view) && !pressable.test(role)) {
      faults.push(`"${name}" can be pressed, which an iPhone does not say of a "${role}"`);
    }
    if (name || isField(view)) heard.push({ view, role, name });
  };

  /** An iPhone finds nothing in what it reads as one thing, unless that offers the same by its actions. */
  const findLost = (view, outer, actions) => {
    for (const part of partsOf(view)) {
      const name = nameOf(part);
      if (part.props.accessible && isPressed(part) && !actions.includes(name)) {
        faults.push(`nobody gets to "${name}", which lies in "${outer}"`);
      } else findLost(part, outer, actions);
    }
  };

  const walk = (view, isWithin = false) => {
    const { props } = view;
    const below = heardBelow(view).map(({ name }) => `"${name}"`);
    if (below.length > 0) {
      const cover = nameWithin(view).slice(0, 60);
      faults.push(`the page below "${cover}" stays audible: ${below.slice(0, 3).join(', ')}`);
    }
    const { accessibilityLiveRegion: live = 'none' } = props;
    if (!isIos && live !== 'none' && isView(view) && !holdsChildren(view)) {
      faults.push(`the live region "${nameWithin(view)}" forms no view, and is never heard`);
    }
    const isOne = props.accessible || isField(view) || /Switch/.test(view.name);
    if (isOne || (isText(view) && !isWithin && (!isIos || props.accessible !== false))) {
      hear(view);
      if (isText(view)) return;
      if (isIos)
        return findLost(
          view,
          nameOf(view).slice(0, 60),
          (props.accessibilityActions ?? []).map(({ label, name }) => label ?? name),
        );
    } else if (isIos && isView(view) && props.accessibilityLabel && !isGroup.test(props.role)) {
      faults.push(`nobody hears "${props.accessibilityLabel}": the view of this name is not accessible`);
    }
    const parts = partsOf(view).filter((part) => !isWindow(part) && !isOverlay(part));
    // An iPhone leaves out what stands beside a modal view, and no more.
    const modal = isIos && parts.findLast((part) => part.props.accessibilityViewIsModal);
    for (const part of modal ? [modal] : parts) {
      walk(part, isWithin || !!props.accessible);
    }
  };

  const { windows, overlays } = findLayers(roots());
  const inFront = windows.at(-1)?.children ?? roots();
  for (const view of [...inFront, ...overlays.flatMap(({ children }) => children)]) walk(view);

  return { heard, faults };
}
