const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true });

/**
 * A phone's pages take no touch while one slides over the other, so that the second tap of a double tap meets nothing.
 * A browser's pages change at once: there it would press whatever has appeared under the finger.
 */
export function dropSecondTaps(): void {
  let first: Element | null = null;
  const hear = (event: MouseEvent) => {
    const target = event.target as Element;
    // The browser counts the taps that follow each other quickly in one place.
    if (event.detail < 2) first = target.closest('[tabindex]') ?? target;
    else if (first && !isSeen(first)) {
      event.stopPropagation();
      event.preventDefault();
    }
  };
  document.addEventListener('click', hear, true);
}
