import type { ReactNode } from 'react';
import { View } from 'react-native';
import { colors } from '@/theme/colors';
import type { ThemeChoice } from '@/theme/themes';
import { GradientProgressCircle } from '../progress/GradientProgressCircle';
import { ButtonSize, CircleButton, type CircleButtonProps } from './CircleButton';

export interface StepperButtonProps
  extends Pick<CircleButtonProps, 'onPress' | 'accessibilityLabel' | 'testID'> {
  icon?: ReactNode;
  /** Without one the button is a light grey disc. */
  buttonTheme?: ThemeChoice;
  /** How far the form has come, from 0 to 100. */
  percent?: number;
  progressTheme?: ThemeChoice;
  disabled?: boolean;
  /** Dims the whole control; presses still reach `onPress`. */
  inactive?: boolean;
}

/** "Back" and "next" of forms in several steps. */
export function StepperButton({
  icon,
  buttonTheme,
  percent,
  progressTheme,
  disabled = false,
  inactive = false,
  ...rest
}: StepperButtonProps) {
  return (
    <View style={{ opacity: inactive ? 0.75 : 1 }}>
      <GradientProgressCircle size={65} percent={percent} theme={progressTheme}>
        <CircleButton
          {...rest}
          size={ButtonSize.xl}
          hasBackground
          backgroundColor={disabled ? colors.quarla.functional.black_400 : undefined}
          theme={disabled ? undefined : buttonTheme}
          disabled={disabled}
        >
          {icon}
        </CircleButton>
      </GradientProgressCircle>
    </View>
  );
}
