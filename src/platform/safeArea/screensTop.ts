import { createContext, useContext } from 'react';

export const ScreensTop = createContext(0);

/** How far below the window's edge the screens begin. What measures itself within them does not know. */
export const useScreensTop = () => useContext(ScreensTop);
