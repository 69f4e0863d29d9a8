import { useState } from 'react';

/** Whether a modal shows, and the functions that open and close it. */
export function useModal(initiallyVisible = false) {
  const [isVisible, setVisible] = useState(initiallyVisible);
  return [isVisible, () => setVisible(true), () => setVisible(false)] as const;
}
