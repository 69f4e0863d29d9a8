import { type ComponentType, memo } from 'react';

/**
 * A sheet that follows its page only while it is open. Closed, it shows nothing of the page's amount, so that it need not
 * be drawn anew with each key. It opens with what the page holds at that moment.
 */
export function whileOpen<Props extends object>(
  Sheet: ComponentType<Props>,
  isOpen: (props: Props) => boolean,
) {
  return memo(Sheet, (before, next) => !isOpen(before) && !isOpen(next));
}
