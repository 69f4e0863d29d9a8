import { createContext, type ReactNode, type Ref, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native';

/**
 * Until the page or sheet stands still: its way in moves what the cursor would be sent to. No longer than a `Shield` is up: an
 * iPhone presses whatever lies where its cursor has been left.
 */
const SETTLE_MS = 400;
/** A heading that comes later is left alone. Whoever reads may be in the middle of the page by then. */
const PATIENCE_MS = 3000;

function createHeadings() {
  const all = new Set<HostInstance>();
  let isWanted = false;

  function goToFirst() {
    const [first] = all;
    // The cursor is in a field that the page has opened with.
    if (!isWanted || !first || TextInput.State.currentlyFocusedInput()) return;
    isWanted = false;
    AccessibilityInfo.sendAccessibilityEvent(first, 'focus');
  }
  return {
    add(heading: HostInstance) {
      all.add(heading);
      goToFirst();
      return () => void all.delete(heading);
    },
    /** Answers how to call it off. */
    bringCursor() {
      const begin = () => {
        isWanted = true;
        goToFirst();
      };
      const giveUp = () => {
        isWanted = false;
      };
      const timers = [setTimeout(begin, SETTLE_MS), setTimeout(giveUp, SETTLE_MS + PATIENCE_MS)];
      return () => {
        for (const timer of timers) clearTimeout(timer);
        giveUp();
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

/**
 * Sends a screen reader's cursor to the first heading in it as soon as it comes to the front. Neither system knows of pages and
 * sheets that are no windows: the cursor would stay where the button was that opened them, over whatever lies there now.
 */
export function ReadFromHeading({ isInFront, children }: { isInFront: boolean; children?: ReactNode }) {
  const [headings] = useState(createHeadings);
  useEffect(() => {
    if (isInFront && Platform.OS !== 'web') return headings.bringCursor();
  }, [isInFront, headings]);
  return <HeadingsHere value={headings}>{children}</HeadingsHere>;
}

/** For what comes and goes without its page: a heading in it is none of the page's. */
export const NoPageHeadings = ({ children }: { children?: ReactNode }) => (
  <HeadingsHere value={null}>{children}</HeadingsHere>
);
