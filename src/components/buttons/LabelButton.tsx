import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import type { TouchableProps } from '../primitives/Touchable';
import { kitSizes } from './kitSizes';
import { type Presentation, usePillLook } from './looks';
import { Pill } from './Pill';
import { PillContent } from './PillContent';

const sizes = kitSizes.LabelButton.button1;

export interface LabelButtonProps extends Omit<TouchableProps, 'busy' | 'keepsTouches' | 'style'> {
  theme?: ThemeChoice;
  /** There is only one. */
  size?: 'button1';
  presentation?: Presentation;
  buttonText?: string | null;
  leftElement?: ReactNode;
  /** Pushed to the far right. */
  rightElement?: ReactNode;
  children?: ReactNode;
  loading?: boolean;
  isFullWidth?: boolean;
  /** The fill of the "dynamic" look. */
  backgroundColor?: string;
  textColor?: string;
  /** The look's own fill and border win over it. */
  style?: StyleProp<ViewStyle>;
}

/** A wide button with softly rounded corners: a payment method on the left, its rate on the right. */
export function LabelButton({
  theme,
  presentation = 'gradient',
  buttonText,
  leftElement,
  rightElement,
  children,
  loading = false,
  disabled = false,
  isFullWidth = false,
  backgroundColor,
  textColor,
  style,
  size: _onlyOne,
  ...rest
}: LabelButtonProps) {
  const resolvedTheme = useResolvedTheme(theme, 'dual2');
  const look = usePillLook(presentation, backgroundColor, textColor);
  return (
    <Pill
      {...rest}
      theme={resolvedTheme}
      look={look}
      borderRadius={sizes.wrapper.borderRadius}
      isFullWidth={isFullWidth}
      isDimmed={disabled || loading}
      disabled={disabled}
      busy={loading}
      bodyStyle={[style, look.body]}
    >
      <PillContent
        text={buttonText}
        textStyle={[sizes.text, !!look.textColor && { color: look.textColor }]}
        leftElement={leftElement}
        leftElementStyle={sizes.leftElement}
        rightElement={rightElement}
        // A text's own margins push it there already; one more would move the text out of the middle.
        rightElementStyle={buttonText ? undefined : sizes.rightElement}
        loading={loading}
        spinnerColor={look.spinnerColor || resolvedTheme.primaryColor}
        style={sizes.textWrapper}
      >
        {children}
      </PillContent>
    </Pill>
  );
}
