import { useEffect, useState } from 'react';

/** After so long whoever waits is told that it takes long, and can ask at once. */
export const LONG_MS = 6000;

/** Nobody waits longer for what decides which sections a page has. */
export const SECTIONS_WAIT_MS = 3000;

/** Whether something is still waited for. After so long it no longer is: the page then shows what is there. */
export function useBriefWait(isOpen: boolean, mostMs: number): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isOpen) return setIsOver(false);
    const end = setTimeout(() => setIsOver(true), mostMs);
    return () => clearTimeout(end);
  }, [isOpen, mostMs]);
  return isOpen && !isOver;
}

/** The same once only: what has shown stays, whatever is asked for again. */
export function useFirstWait(isOpen: boolean, mostMs: number): boolean {
  const isWaiting = useBriefWait(isOpen, mostMs);
  const [isOver, setIsOver] = useState(false);
  if (!isWaiting && !isOver) setIsOver(true);
  return isWaiting && !isOver;
}
