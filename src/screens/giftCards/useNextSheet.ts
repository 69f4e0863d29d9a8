import { useEffect, useRef } from 'react';

/** iOS refuses a window while another one is closing. */
const SHEET_GONE_MS = 500;

/** Opens the sheet that follows one that has just been closed, unless the page has gone with it. */
export function useNextSheet() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (open: () => void, afterMs = SHEET_GONE_MS): void => {
    clearTimeout(timer.current);
    timer.current = setTimeout(open, afterMs);
  };
}
