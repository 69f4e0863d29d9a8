/*
 * Puts an icon before or after a short text and makes the pair one `Touchable`. Without an action
 * in the remaining properties that becomes a plain view, and touches go through it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { Icon, markOf, type NamedIcon } from '../icons/Icon';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';

const iconColors = {
  primary1: colors.primary.color1,
  primary2: colors.primary.color2,
  primary3: colors.black_100,
  blue: colors.blue_100,
  black_300: colors.black_300,
  red_100: colors.red_100,
  basic_white: colors.basic.white,
};

export type IconWithLabelProps = TouchableProps & NamedIcon & LabelLook;

interface LabelLook {
  title?: string | number;
  /** The icon's colour; the label keeps the text colour. */
  theme?: keyof typeof iconColors;
  /**
   * Any string is accepted, but one other than 'left' or 'right' draws no icon.
   */
  iconDirection?: 'left' | 'right' | (string & Record<never, never>);
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function IconWithLabel({
  title,
  theme = 'primary1',
  iconName = 'questioncircleo',
  iconType = 'AntDesign',
  iconDirection = 'left',
  iconSize = 16,
  iconStyle,
  style,
  textStyle,
  ...rest
}: IconWithLabelProps) {
  // The margin depends on the side, and `iconStyle` comes after it so that a caller can override
  // it. A theme that is not in the table falls back to `primary1`.
  const icon = (margin: TextStyle) => (
    <Icon
      {...markOf({ iconType, iconName } as NamedIcon)}
      size={iconSize}
      color={iconColors[theme] ?? iconColors.primary1}
      style={[margin, iconStyle]}
    />
  );
  return (
    <Touchable activeOpacity={1} {...rest} style={[styles.row, style]}>
      {iconDirection === 'left' && icon(styles.before)}
      <Text style={[typo.title7, styles.label, textStyle]}>{title}</Text>
      {iconDirection === 'right' && icon(styles.after)}
    </Touchable>
  );
}

/**
 * The label keeps its left margin on both sides: an icon on the left stands 5 + 5 = 10 from the
 * text, one on the right 5.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  before: { marginRight: 5 },
  after: { marginLeft: 5 },
  label: { marginLeft: 5 },
});
