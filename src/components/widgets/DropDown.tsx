/*
 * Presets the shared `Button`; the caller's props come after the presets and replace them,
 * `textStyle` included.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

export interface DropDownProps extends Omit<ButtonProps, 'iconStyle'> {
  /**
   * Merged with the preset instead of replacing it: the icon stays dark grey unless this names
   * another colour.
   */
  iconContainerStyle?: StyleProp<TextStyle>;
}

/** The small shadowed button of a choice. What it opens is the screen's. */
export function DropDown({ iconContainerStyle, ...rest }: DropDownProps) {
  return (
    <Button
      size="small"
      widthAuto
      theme="white"
      hasShadow
      textStyle={[typo.p5, { color: colors.gray.dark }]}
      {...rest}
      iconStyle={[{ color: colors.gray.dark }, iconContainerStyle]}
    />
  );
}
