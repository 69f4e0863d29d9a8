import { type ComponentRef, createContext, type RefObject, useContext } from 'react';
import type { View } from 'react-native';

/** `above` is what stays free over the element. */
export type ScrollIntoView = (element: RefObject<ComponentRef<typeof View> | null>, above?: number) => void;

export const ScrollIntoViewContext = createContext<ScrollIntoView>(() => {});

/** For what stands inside a `SmartScroll` with `isScrollIntoView`: brings one of its elements into sight. */
export const useScrollIntoView = () => useContext(ScrollIntoViewContext);
