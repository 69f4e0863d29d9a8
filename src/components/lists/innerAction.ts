import type { TouchableProps } from '../primitives/Touchable';

type ActionProps = Pick<TouchableProps, 'accessibilityActions' | 'onAccessibilityAction'>;

/**
 * For a row that can be pressed and holds a button of its own. An iPhone's screen reader takes such a row as one element and
 * never reaches the button; with this it offers the same as an action of the row.
 */
export const innerAction = (label: string, onPress?: () => void): ActionProps =>
  innerActions(onPress ? [{ label, onPress }] : []);

/** The same for several buttons. */
export function innerActions(buttons: { label: string; onPress: () => void }[]): ActionProps {
  if (buttons.length === 0) return {};
  return {
    accessibilityActions: buttons.map(({ label }) => ({ name: label, label })),
    onAccessibilityAction: ({ nativeEvent }) =>
      buttons.find(({ label }) => label === nativeEvent.actionName)?.onPress(),
  };
}
