import { Children, type ReactNode, type Ref } from 'react';
import {
  type HostInstance,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import { useGround } from '@/theme/ground';
import { IS_IOS } from '@/utils/device';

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

/** The text of the whole app. It never follows the phone's text-size setting. */
export function Text({ children, style, textColor, left, center, right, ellipsizeMode, ...rest }: TextProps) {
  const ground = useGround();
  if (isEmpty(children)) return null;

  const color = textColor ?? ground.text;
  const textAlign = left ? 'left' : center ? 'center' : right ? 'right' : 'left';
  return (
    <PlatformText
      {...rest}
      ellipsizeMode={IS_IOS ? ellipsizeMode : 'tail'}
      allowFontScaling={false}
      style={[{ color, textAlign }, style]}
    >
      {children}
    </PlatformText>
  );
}
