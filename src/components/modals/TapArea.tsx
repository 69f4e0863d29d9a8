import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';

interface TapAreaProps extends Omit<ViewProps, 'style'> {
  /** Runs for a tap that no pressable element inside has taken. */
  onTap?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
}

/**
 * A surface that takes taps without being a button: screen readers and the keyboard pass over it to what it
 * holds. Whatever it does must also be offered by something that they reach.
 */
export function TapArea({ onTap, style, pressedStyle, ...rest }: TapAreaProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <View
      {...rest}
      onStartShouldSetResponder={() => true}
      onResponderGrant={() => setIsPressed(true)}
      onResponderTerminate={() => setIsPressed(false)}
      onResponderRelease={(event) => {
        setIsPressed(false);
        onTap?.(event);
      }}
      style={[style, isPressed && pressedStyle]}
    />
  );
}
