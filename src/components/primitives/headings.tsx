import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, type Ref, useContext, useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  type GestureResponderEvent,
  type HostInstance,
  Platform,
  TextInput,
} from 'react-native';
import { hasOpenWindow, onceWindowsAreGone } from './openWindows';

/**
 * Until the page or sheet stands still: its way in moves what the cursor would be sent to. No longer than a `Shield` is up: an
 * iPhone presses whatever lies where its cursor has been left.
 */
const SETTLE_MS = 400;
/**
 * A heading that comes later is left alone: whoever reads may be in the middle of the page by then. And a press that is longer
 * ago is not what has led away from the page.
 */
const PATIENCE_MS = 3000;

const nobody = () => false;

/** What phones know of a view as browsers do; tests draw views that know nothing. */
type Placed = Partial<Pick<Node, 'isConnected' | 'compareDocumentPosition'>>;

const isThere = (view: HostInstance) => (view as Placed).isConnected !== false;

const COMES_AFTER = 4;

/** Sections come in any order, and may bring their headings before the one at the top does. */
const firstOf = (views: Iterable<HostInstance>) =>
  [...views].reduce<HostInstance | undefined>((first, view) => {
    const place = first && (view as Placed).compareDocumentPosition?.(first as unknown as Node);
    return !first || (place && place & COMES_AFTER) ? view : first;
  }, undefined);

let lastPress = 0;
/** What a warning says that stays until somebody closes it, and when the cursor was led there. */
let warning: { view: HostInstance; since: number; ledAt?: number } | undefined;

/** The `ref` of a warning's text: a cursor that is led elsewhere would cut it off. Whoever has pressed something since knows it. */
export function warningRef(view: HostInstance | null) {
  warning = view ? { view, since: Date.now() } : undefined;
}

/** Whoever has been led there once is led on, as soon as that would not cut it off. */
const isToBeHeard = ({ since, ledAt = Date.now() }: NonNullable<typeof warning>) =>
  since > lastPress && Date.now() - ledAt < PATIENCE_MS;

function createHeadings() {
  const all = new Set<HostInstance>();
  let isWanted = nobody;
  let press: { view: HostInstance; at: number } | undefined;
  /** The button that has led away. Whoever comes back goes on from there: the heading may be many rows above. */
  let origin: HostInstance | undefined;

  function lead() {
    const wanted = origin && isThere(origin) ? origin : firstOf(all);
    const news = warning && isToBeHeard(warning) ? warning : undefined;
    const view = news ? news.view : wanted;
    // The cursor is in a window over the page, or in a field that the page has opened with.
    if (!isWanted() || !view || hasOpenWindow() || TextInput.State.currentlyFocusedInput()) return;
    isWanted = nobody;
    if (news) news.ledAt ??= Date.now();
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }
  return {
    notePress({ currentTarget: view }: GestureResponderEvent) {
      lastPress = Date.now();
      if (view && typeof view === 'object') press = { view, at: lastPress };
    },
    add(heading: HostInstance) {
      all.add(heading);
      lead();
      return () => void all.delete(heading);
    },
    /** Answers how to call it off. A page hears only later that another one lies over it, and so is asked then. */
    bringCursor(isInFront: () => boolean) {
      const giveUp = () => {
        isWanted = nobody;
      };
      let timer: ReturnType<typeof setTimeout>;
      let stayBeneath = () => {};
      const settle = () => {
        timer = setTimeout(begin, SETTLE_MS);
      };
      function begin() {
        // A window has opened with the page, such as that of a declined payment.
        if (hasOpenWindow()) {
          stayBeneath = onceWindowsAreGone(settle);
          return;
        }
        isWanted = isInFront;
        lead();
        timer = setTimeout(giveUp, PATIENCE_MS);
      }
      settle();
      return () => {
        clearTimeout(timer);
        stayBeneath();
        giveUp();
        origin = press && Date.now() - press.at < PATIENCE_MS ? press.view : undefined;
      };
    },
  };
}

const HeadingsHere = createContext<ReturnType<typeof createHeadings> | null>(null);

/** For a ref that may be of either kind. Answers how it hears that the view has gone. */
function tellRef(ref: Ref<HostInstance> | undefined, view: HostInstance | null) {
  if (typeof ref === 'function') return ref(view) ?? (() => void ref(null));
  if (ref) ref.current = view;
  return () => {
    if (ref) ref.current = null;
  };
}

/** The `ref` of a text that may be a heading. */
export function useHeadingRef(isHeading: boolean, ref: Ref<HostInstance> | undefined) {
  const headings = useContext(HeadingsHere);
  if (!isHeading || !headings) return ref;
  return (view: HostInstance | null) => {
    if (!view) return;
    const ends = [headings.add(view), tellRef(ref, view)];
    return () => {
      for (const end of ends) end();
    };
  };
}

/** For what is pressed: the page's own record of it. */
export const useNotePress = () => useContext(HeadingsHere)?.notePress;

/**
 * Sends a screen reader's cursor to the first heading in it as soon as it comes to the front, or back to the button that has led
 * away from there. Neither system knows of pages and sheets that are no windows: the cursor would stay where the last button
 * was, over whatever lies there now.
 */
export function ReadFromHeading({ isInFront, children }: { isInFront: boolean; children?: ReactNode }) {
  const page = useContext(NavigationContext);
  const [headings] = useState(createHeadings);
  useEffect(() => {
    if (isInFront && Platform.OS !== 'web') return headings.bringCursor(() => page?.isFocused() !== false);
  }, [isInFront, headings, page]);
  return <HeadingsHere value={headings}>{children}</HeadingsHere>;
}

/** For what comes and goes without its page, and for keys of secrets: the cursor is led to nothing in it. */
export const NoPageHeadings = ({ children }: { children?: ReactNode }) => (
  <HeadingsHere value={null}>{children}</HeadingsHere>
);
