import type { Ref } from 'react';
import {
  type AccessibilityRole,
  type HostInstance,
  Platform,
  type Role,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useNotePress } from './headings';
import { spokenRole } from './spokenRole';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'style' | 'role'> {
  role?: Extract<Role, AccessibilityRole>;
  style?: StyleProp<ViewStyle>;
  /** Takes no press while something runs, and tells screen readers so. */
  busy?: boolean;
  /**
   * Without `onPress` touches go through to what lies behind. A card or a page section keeps them all the
   * same: inside a modal they stop a tap from closing it.
   */
  keepsTouches?: boolean;
  ref?: Ref<HostInstance>;
}

const smallestTarget = 44;

/** The `hitSlop` that makes something as small as this large enough for a thumb. */
export const reachAround = (side: number) => Math.max(0, (smallestTarget - side) / 2);

/** The same for a button that is wide enough, but not this high. */
export const reachAbove = (height: number) => ({ top: reachAround(height), bottom: reachAround(height) });

/** The kit's pressable. Of several nested ones only the innermost is pressed. */
export function Touchable({
  onPress,
  disabled = false,
  busy = false,
  keepsTouches = false,
  activeOpacity = 0.8,
  role,
  accessibilityRole = 'button',
  accessibilityState: state,
  hitSlop,
  style,
  ref,
  ...rest
}: TouchableProps) {
  const notePress = useNotePress();
  if (onPress || rest.onLongPress) {
    const isButton = role ? role === 'button' : accessibilityRole === 'button';
    const isWebButton = isButton && Platform.OS === 'web';
    return (
      <TouchableOpacity
        // The browser reads the states one by one, the phone both ways.
        aria-checked={state?.checked}
        aria-expanded={state?.expanded}
        aria-selected={state?.selected}
        {...rest}
        aria-busy={busy}
        aria-disabled={disabled || busy}
        ref={isWebButton ? (node) => markAsButton(node, ref) : ref}
        role={isWebButton ? undefined : spokenRole(role)}
        // Phones hear of no role by the other name.
        accessibilityRole={isWebButton ? undefined : spokenRole(role ?? accessibilityRole)}
        disabled={disabled || busy}
        hitSlop={hitSlop}
        activeOpacity={activeOpacity}
        onPress={
          onPress &&
          ((event) => {
            notePress?.(event);
            onPress(event);
          })
        }
        style={style}
      />
    );
  }
  // Without its reach: that would take touches from what lies beside it.
  if (!keepsTouches) return <View {...rest} role={role} ref={ref} style={style} />;
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      {...rest}
      ref={ref}
      activeOpacity={activeOpacity}
      style={[styles.notPressable, style]}
    />
  );
}

/**
 * In the browser the role "button" would become a real <button>. One inside another is invalid there, and
 * the Enter key would press both: so the element stays plain and only carries the role.
 */
function markAsButton(node: HostInstance | null, ref: Ref<HostInstance> | undefined) {
  (node as unknown as HTMLElement | null)?.setAttribute('role', 'button');
  if (typeof ref === 'function') return ref(node);
  if (ref) ref.current = node;
}

const styles = StyleSheet.create({
  notPressable: { cursor: 'auto', userSelect: 'auto' },
});
