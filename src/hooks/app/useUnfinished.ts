import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** One entry for each part of a page that says so. */
const unfinished = new Set<{ page: string }>();

/**
 * Says that the member is in the middle of something on this page, such as a payment, a check or a form. What comes from outside
 * and would close the page asks first. The kit's fields and keypads say so by themselves.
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

/** Whether one of these pages, which are named by their keys, holds something that the member has begun. */
export const areUnfinished = (pages: readonly string[]): boolean =>
  [...unfinished].some(({ page }) => pages.includes(page));
