import { type AccessibilityActionEvent, type AccessibilityRole, Platform, type Role } from 'react-native';

const accessibilityActions = [{ name: 'increment' }, { name: 'decrement' }] as const;

const role: { role?: Role; accessibilityRole?: AccessibilityRole } =
  // An iPhone lets nobody turn what it does not call adjustable.
  Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' };

/** How a slider is moved without a finger on it: by a screen reader, and by the keys that lead to each place. */
export function sliderAccess(place: number, select: (place: number) => void, keys: Record<string, number>) {
  const keyboard: object = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      const target = keys[event.key];
      if (target === undefined) return;
      // The browser would scroll the page as well.
      event.preventDefault();
      select(target);
    },
  };
  return {
    accessible: true,
    ...role,
    accessibilityActions,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      select(place + (nativeEvent.actionName === 'increment' ? 1 : -1)),
    ...(Platform.OS === 'web' && keyboard),
  } as const;
}
