import type { GestureResponderEvent } from 'react-native';

/**
 * For a button that leads to the next step. In a browser that step is there at once, and the second tap of a double
 * tap would meet the button that it has in the same place.
 */
export const onFirstTap = (act: () => unknown) => (event?: GestureResponderEvent) => {
  const { detail: taps = 1 } = (event?.nativeEvent ?? {}) as { detail?: number };
  if (taps < 2) void act();
};
