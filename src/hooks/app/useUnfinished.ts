import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';

/** One entry for each part of a page that says so. */
const unfinished = new Set<{ page: string }>();

/** The keys of the pages on which something was entered. */
const entered = new Set<string>();

/**
 * Says that the member is in the middle of something on this page, such as a payment or a check, also while they enter nothing. What
 * comes from outside and would close the page asks first.
 */
export function useUnfinished(isOn = true): void {
  const page = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!page || !isOn) return undefined;
    const entry = { page };
    unfinished.add(entry);
    return () => void unfinished.delete(entry);
  }, [page, isOn]);
}

/** The member has entered something that would be lost with the page. The kit's fields and keypads say so with each key. */
export function noteEntry(page = NavigationService.keyInFront()): void {
  if (page) entered.add(page);
}

/** What was entered is saved, or as it was before. */
export const forgetEntry = (page: string): void => void entered.delete(page);

/** Whether one of these pages, which are named by their keys, holds something that the member has begun. */
export const areUnfinished = (pages: readonly string[]): boolean =>
  pages.some((page) => entered.has(page)) || [...unfinished].some(({ page }) => pages.includes(page));
