import { Children, type ReactNode, type Ref } from 'react';
import {
  type HostInstance,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { type GroundName, isLostInTheDark, useGround } from '@/theme/ground';
import { IS_IOS } from '@/utils/device';
import { useHeadingRef } from './headings';

export interface TextProps extends PlatformTextProps {
  /** Gives way to a colour in `style`. */
  textColor?: TextStyle['color'];
  left?: boolean;
  center?: boolean;
  right?: boolean;
  ref?: Ref<HostInstance>;
}

/** An empty text would still take up a line. */
const isEmpty = (children: ReactNode) => Children.toArray(children).join('') === '';

/** In most cases a box was painted, and no `Ground` says with what. */
function reportIfLost(ground: GroundName, color: unknown, children: ReactNode): void {
  if (!isLostInTheDark(ground, color)) return;
  const report = `The text "${Children.toArray(children).join('')}" is ${String(color)} on a dark ground. Name what it stands on by <Ground>.`;
  if (process.env.NODE_ENV === 'test') throw new Error(report);
  // biome-ignore lint/suspicious/noConsole: it is for whoever works on the page
  console.error(report);
}

/** The text of the whole app. It never follows the phone's text-size setting. */
export function Text({
  children,
  style,
  textColor,
  left,
  center,
  right,
  ellipsizeMode,
  ref,
  ...rest
}: TextProps) {
  const ground = useGround();
  const headingRef = useHeadingRef(rest.accessibilityRole === 'header', ref);
  if (isEmpty(children)) return null;

  const color = textColor ?? ground.text;
  if (__DEV__) reportIfLost(ground.name, StyleSheet.flatten(style)?.color ?? color, children);
  const textAlign = left ? 'left' : center ? 'center' : right ? 'right' : 'left';
  return (
    <PlatformText
      {...rest}
      ref={headingRef}
      ellipsizeMode={IS_IOS ? ellipsizeMode : 'tail'}
      allowFontScaling={false}
      style={[{ color, textAlign }, style]}
    >
      {children}
    </PlatformText>
  );
}
