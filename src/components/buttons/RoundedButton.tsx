import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { layout } from '@/theme/layout';
import { type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import { IS_IOS } from '@/utils/device';
import { Spinner } from '../panels/Spinner';
import { isPlainText } from '../primitives/isPlainText';
import { reachAbove, type TouchableProps } from '../primitives/Touchable';
import { kitSizes } from './kitSizes';
import { type Presentation, usePillLook } from './looks';
import { Pill } from './Pill';
import { PillContent } from './PillContent';

export interface RoundedButtonProps extends Omit<TouchableProps, 'busy' | 'keepsTouches' | 'style'> {
  theme?: ThemeChoice;
  size?: keyof typeof kitSizes.RoundedButton;
  presentation?: Presentation;
  /** A text, or an element that draws one. */
  buttonText?: ReactNode;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  /** Between the text and the right element. */
  children?: ReactNode;
  /** A small spinner beside the text. */
  loading?: boolean;
  /** Another name of `loading`. */
  isLoading?: boolean;
  /** A large spinner in place of the content. */
  fullLoading?: boolean;
  isFullWidth?: boolean;
  /** Changes nothing: `presentation` says whether there is a line around it. */
  outline?: boolean;
  /** Whether it looks as if it took no press. Without it, that is when it takes none. */
  isDimmed?: boolean;
  /** The fill of the "dynamic" look. */
  backgroundColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  spinnerColor?: string;
  /** Merged last into the button's body. */
  style?: StyleProp<ViewStyle>;
}

/** The pill-shaped call to action of most screens. */
export function RoundedButton({
  theme,
  size = 'button3',
  presentation = 'gradient',
  buttonText,
  leftElement,
  rightElement,
  children,
  isLoading = false,
  loading = isLoading,
  fullLoading = false,
  disabled = false,
  isDimmed,
  isFullWidth = false,
  outline: _saidByPresentation,
  backgroundColor,
  textColor,
  textStyle,
  spinnerColor,
  style,
  ...rest
}: RoundedButtonProps) {
  const resolvedTheme = useResolvedTheme(theme, 'dual2');
  const sizes = kitSizes.RoundedButton[size] ?? kitSizes.RoundedButton.button3;
  const look = usePillLook(presentation, backgroundColor, textColor);
  const tint = look.spinnerColor || resolvedTheme.primaryColor;

  return (
    <Pill
      accessibilityLabel={
        fullLoading ? (isPlainText(buttonText) ? String(buttonText) : 'Loading') : undefined
      }
      hitSlop={reachAbove(sizes.text.lineHeight + 2 * sizes.textWrapper.padding)}
      {...rest}
      theme={resolvedTheme}
      look={look}
      borderRadius={sizes.wrapper.borderRadius}
      isFullWidth={isFullWidth}
      isDimmed={isDimmed ?? (disabled || loading)}
      disabled={disabled}
      busy={loading || fullLoading}
      bodyStyle={[look.body, style]}
    >
      {fullLoading ? (
        <View style={[sizes.textWrapper, layout.center]}>
          {IS_IOS ? (
            <Spinner type="ArcAlt" size={24} color={spinnerColor || tint} />
          ) : (
            <ActivityIndicator size={24} color={spinnerColor || tint} />
          )}
        </View>
      ) : (
        <PillContent
          text={buttonText}
          textStyle={[sizes.text, !!look.textColor && { color: look.textColor }, textStyle]}
          leftElement={leftElement}
          leftElementStyle={sizes.leftElement}
          rightElement={rightElement}
          rightElementStyle={sizes.rightElement}
          loading={loading}
          spinnerColor={tint}
          style={sizes.textWrapper}
        >
          {children}
        </PillContent>
      )}
    </Pill>
  );
}
