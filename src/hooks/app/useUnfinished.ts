import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';

/** The keys of the pages on which the member has begun something. What comes from outside and would close them asks first. */
const unfinished = new Set<string>();

/** The member has entered something that would be lost with the page. The kit's fields and keypads say so with each key. */
export function noteEntry(page = NavigationService.keyInFront()): void {
  if (page) unfinished.add(page);
}

/** What was entered is saved, or as it was before. */
export function forgetEntry(page = NavigationService.keyInFront()): void {
  if (page) unfinished.delete(page);
}

/** For a page on which the member is in the middle of something also while they enter nothing, such as a payment or a check. */
export function useUnfinished(hasBegun = true): void {
  const page = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!page || !hasBegun) return undefined;
    noteEntry(page);
    return () => forgetEntry(page);
  }, [page, hasBegun]);
}

/** Whose payment is on its way. It needs its pages no more: its end is told wherever the member is. */
const sent = new Set<(page: { key: string }) => boolean>();

/** Takes what `ownPages` has noted. Call the answer once the payment is over: what was declined is mended on its page. */
export function noteSent(isOwn: (page: { key: string }) => boolean): () => void {
  sent.add(isOwn);
  return () => void sent.delete(isOwn);
}

/** Whether one of these pages, which are named by their keys, holds something that the member has begun. */
export const areUnfinished = (pages: readonly string[]): boolean =>
  pages.some((key) => unfinished.has(key) && ![...sent].some((isOwn) => isOwn({ key })));
