import { Children, type ReactNode } from 'react';

/** Texts and numbers alone, such as `{days} days`. On a phone they must stand in a text element, or drawing fails. */
export function isPlainText(children: ReactNode) {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every((part) => typeof part === 'string' || typeof part === 'number');
}
