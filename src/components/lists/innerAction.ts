import type { TouchableProps } from '../primitives/Touchable';

type ActionProps = Pick<TouchableProps, 'accessibilityActions' | 'onAccessibilityAction'>;

/**
 * For a row that can be pressed and holds a button of its own. An iPhone's screen reader takes such a row as one element and
 * never reaches the button; with this it offers the same as an action of the row.
 */
export function innerAction(label: string, onPress?: () => void): ActionProps {
  if (!onPress) return {};
  return {
    accessibilityActions: [{ name: label, label }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === label) onPress();
    },
  };
}
