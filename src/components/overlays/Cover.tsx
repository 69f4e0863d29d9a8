import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useRestsBeneath } from '@/hooks/app/useIsCovered';
import { Ground, useGround } from '@/theme/ground';
import { NoPageHeadings, ReadFromHeading } from '../primitives/headings';
import { hasOpenWindow, noteOpenWindow } from '../primitives/openWindows';

interface Shown {
  id: string;
  /** It may still be sliding away otherwise. */
  isUp: boolean;
  content: ReactNode;
}

function createCovers() {
  let shown: readonly Shown[] = [];
  const listeners = new Set<() => void>();
  const change = (next: readonly Shown[]) => {
    shown = next;
    for (const listener of listeners) listener();
  };
  return {
    read: () => shown,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    put(cover: Shown) {
      const isThere = shown.some(({ id }) => id === cover.id);
      change(isThere ? shown.map((one) => (one.id === cover.id ? cover : one)) : [...shown, cover]);
    },
    drop: (id: string) => change(shown.filter((one) => one.id !== id)),
  };
}

const CoversHere = createContext<ReturnType<typeof createCovers> | null>(null);
const IsUnderCover = createContext(false);

function WithoutCovers({ children }: { children?: ReactNode }) {
  return (
    <CoversHere value={null}>
      <IsUnderCover value={false}>
        <NoPageHeadings>{children}</NoPageHeadings>
      </IsUnderCover>
    </CoversHere>
  );
}

/** What stands in a window of its own is covered by nothing that the page shows. An iPhone keeps it for a while after its end. */
export function InOwnWindow({ isOpen = true, children }: { isOpen?: boolean; children?: ReactNode }) {
  useLayoutEffect(() => (isOpen ? noteOpenWindow() : undefined), [isOpen]);
  return <WithoutCovers>{children}</WithoutCovers>;
}

/**
 * What a `Cover` in it lies over: a page, or all of them. While it does, screen readers find nothing here, and no press of
 * theirs arrives: on Android they press without a finger that the cover could stop. What is being confirmed stays as it is.
 */
export function Coverable({ children }: { children?: ReactNode }) {
  const [covers] = useState(createCovers);
  const shown = useSyncExternalStore(covers.subscribe, covers.read, covers.read);
  const isOuterCovered = useContext(IsUnderCover);
  const isInFront = !useRestsBeneath() && !isOuterCovered;
  const isCovered = shown.some(({ isUp }) => isUp);

  // A browser's keyboard would walk into it.
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    if (view.current) Object.assign(view.current, { inert: isCovered });
  }, [isCovered]);
  return (
    <>
      <CoversHere value={covers}>
        <IsUnderCover value={isCovered || isOuterCovered}>
          <ReadFromHeading isInFront={isInFront && !isCovered}>
            <View
              ref={view}
              collapsable={false}
              aria-hidden={isCovered}
              onClickCapture={(event) => {
                // A press in a window comes by here too, since the page has opened it.
                if (isCovered && !hasOpenWindow()) event.stopPropagation();
              }}
              style={styles.fill}
            >
              {children}
            </View>
          </ReadFromHeading>
        </IsUnderCover>
      </CoversHere>
      <WithoutCovers>
        {shown.map(({ id, isUp, content }) => (
          <ReadFromHeading key={id} isInFront={isInFront && isUp}>
            {content}
          </ReadFromHeading>
        ))}
      </WithoutCovers>
    </>
  );
}

/**
 * Whatever lies over its page, or over all of them, without a window of its own. It is drawn beside what it covers, wherever it
 * stands: a screen reader can only be kept out of all that lies in one view.
 */
export function Cover({ isUp = true, children }: { isUp?: boolean; children?: ReactNode }) {
  const covers = useContext(CoversHere);
  const id = useId();
  const ground = useGround().name;
  useLayoutEffect(() => {
    covers?.put({ id, isUp, content: <Ground name={ground}>{children}</Ground> });
  }, [covers, id, isUp, ground, children]);
  useLayoutEffect(() => () => covers?.drop(id), [covers, id]);
  return covers ? null : children;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
