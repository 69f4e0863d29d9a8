/*
 * Shows a header in one of two title styles; the caller's style comes later in the list and so
 * wins.
 */
import { Text, type TextProps } from '@/components/primitives/Text';
import { typo } from '@/theme/typo';

export interface TitleProps extends TextProps {
  size?: 'normal' | 'small';
}

export function Title({ size = 'normal', style, ...rest }: TitleProps) {
  return (
    <Text
      accessibilityRole="header"
      style={[size === 'small' ? typo.title3 : typo.title2, style]}
      {...rest}
    />
  );
}
