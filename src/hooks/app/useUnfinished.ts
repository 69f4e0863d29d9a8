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
export function useUnfinished(): void {
  const page = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!page) return undefined;
    noteEntry(page);
    return () => forgetEntry(page);
  }, [page]);
}

/** Whether one of these pages, which are named by their keys, holds something that the member has begun. */
export const areUnfinished = (pages: readonly string[]): boolean =>
  pages.some((page) => unfinished.has(page));
