/*
 * Keeps one spinner beside the app's tree and hands out, through context, functions that drive it
 * by a ref, so the provider needs no state of its own.
 */
import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { TopWindow } from '@/components/alerts/TopWindow';
import { OverlayLoader, type OverlayLoaderHandle } from '@/components/widgets/OverlayLoader';

interface Loader {
  ref: RefObject<OverlayLoaderHandle | null>;
  startLoader: () => void;
  stopLoader: () => void;
}

const LoaderContext = createContext<Loader | undefined>(undefined);

/** Lets any screen cover the app with a blocking spinner. */
export function OverlayLoaderProvider({ children }: { children: ReactNode }) {
  const ref = useRef<OverlayLoaderHandle>(null);
  const loader: Loader = {
    ref,
    // Until the spinner has mounted, the ref is null and the call does nothing.
    startLoader: () => ref.current?.start(),
    stopLoader: () => ref.current?.stop(),
  };
  return (
    <LoaderContext.Provider value={loader}>
      {children}
      <OverlayLoader ref={ref} Window={TopWindow} />
    </LoaderContext.Provider>
  );
}

/**
 * Gives undefined outside the provider.
 */
export const useLoader = () => useContext(LoaderContext);
