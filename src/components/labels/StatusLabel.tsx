/*
 * Draws a one-line badge whose text and background colours come as a pair from a table. The
 * content is the children or else `value`. In amount mode a content that reads as a number is
 * rewritten as signed money and its sign picks the pair; otherwise `theme`, then `status`, names
 * it. The same inner drawing then goes into a plain box or, for the gradient theme, into a
 * gradient view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { GradientView } from '../gradients/GradientView';
import { platformShadow } from '../primitives/platformShadow';
import { Text } from '../primitives/Text';

const { basic, gray, pastel, primary, quarla } = colors;
const { black_450 } = quarla.functional;

/** By status: the text's colour, then the background's. */
export const statuses = {
  primary: [colors.black_500, primary.color1],
  primary2: [colors.black_500, black_450],
  primary3: [colors.black_500, colors.black_100],
  primary4: [colors.black_500, colors.purple_100],
  transparent: [colors.black_100, 'transparent'],
  success: [primary.color2, black_450],
  error: [primary.color1, pastel.pink],
  white: [primary.color1, basic.white],
  gray: [gray.dark, colors.black_500],
  grayLight: [colors.black_300, colors.black_500],
  grayDark: [colors.white, colors.black_200],
  yellow: [basic.white, basic.yellow],
  green: [basic.white, colors.green_100],
  black: [colors.white, colors.black_100],
  orange: [colors.white, colors.orange_100],
  orangeLight: [colors.primary_100, colors.orange_400],
  blue: [colors.white, colors.blue_100],
  orangeLightBlackText: [colors.black_100, colors.orange_400],
  greenLight: [colors.black_100, colors.green_500],
  /** Drawn on a gradient; the colour shows where only `status` names it. */
  gradient: [colors.white, colors.purple_gradient],
  lightBlue: [colors.white, colors.blue_200],
  paused: [colors.black_100, colors.blue_400],
} satisfies Record<string, [text: string, background: string]>;

/**
 * Each entry mixes the box's shape with a font; the component takes `text` out and spreads the
 * rest on the box.
 */
const sizes = {
  extraSmall: { paddingHorizontal: 5, paddingVertical: 3, borderRadius: 13, text: typo.label3 },
  small: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 14, text: typo.label3 },
  medium: { paddingHorizontal: 15, paddingVertical: 6, borderRadius: 16, text: typo.label2 },
};

/**
 * Taken from the table's keys, so a new row there is accepted as a status at once.
 */
export type LabelStatus = keyof typeof statuses;

export interface StatusLabelProps {
  status?: LabelStatus;
  /** Replaces `status`. */
  theme?: LabelStatus;
  /**
   * Left out it counts as 0, whereas null stays null and shows no text.
   */
  value?: string | number | null;
  /** The label's text, in place of `value`. */
  children?: ReactNode;
  size?: keyof typeof sizes;
  /**
   * Sets the radius to 4 whatever the size.
   */
  isLessRounded?: boolean;
  hasShadow?: boolean;
  /** Shows the value as a signed amount of dollars, green or red. */
  isAmount?: boolean;
  /**
   * Called as a plain function during the render, so hooks inside it would run as hooks of this
   * label. Its result comes first, before `leftElement`, with no container around it.
   */
  leftComponent?: () => ReactNode;
  leftElement?: ReactNode;
  leftElementContainerStyle?: StyleProp<ViewStyle>;
  rightElement?: ReactNode;
  rightElementContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last on the text, so it can also replace the colour that the status chose.
   */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** "+$5.00", "-$3.00", "$0.00"; less than a cent still shows that there is something. */
function signedAmount(amount: number) {
  // Rounding would show 0.004 as nothing, so it reads "< $0.01", without a plus.
  if (amount > 0 && amount < 0.01) return `< ${formatCurrency(0.01)}`;
  // The amount is made positive first, so the minus stands before the dollar sign: -3 gives
  // "-$3.00".
  if (amount < 0) return `-${formatCurrency(-amount)}`;
  return `${amount > 0 ? '+' : ''}${formatCurrency(amount)}`;
}

/** The older label, coloured by a status. */
export function StatusLabel({
  status = 'primary',
  theme,
  value = 0,
  children,
  size = 'small',
  isLessRounded = false,
  hasShadow = false,
  isAmount = false,
  leftComponent,
  leftElement,
  leftElementContainerStyle,
  rightElement,
  rightElementContainerStyle,
  textStyle,
  style,
}: StatusLabelProps) {
  const { text: font, ...shape } = sizes[size] ?? sizes.small;
  // `||` and not `??`: children that are an empty text or 0 also give way to `value`.
  const content = children || value;
  // Reads the number at the start of the text: "12.5" gives 12.5, "soon" gives NaN. NaN also
  // stands for a label that is not in amount mode, so one test covers both.
  const amount = isAmount ? Number.parseFloat(String(content)) : Number.NaN;
  const isNumber = !Number.isNaN(amount);

  // A number overrides both `theme` and `status`. Zero counts as success, so "$0.00" has the
  // colour of a gain.
  const name = isNumber ? (amount < 0 ? 'error' : 'success') : (theme ?? status);
  const [color, backgroundColor] = statuses[name] ?? statuses.primary;
  // Later entries win: the radius of 4 must follow `shape` to replace its radius, and the caller's
  // `style` can change anything before it.
  const box = [
    styles.box,
    hasShadow && styles.shadow,
    shape,
    isLessRounded && { borderRadius: 4 },
    { backgroundColor },
    style,
  ];
  const drawing = (
    <>
      {leftComponent?.()}
      {!!leftElement && <View style={leftElementContainerStyle}>{leftElement}</View>}
      <Text numberOfLines={1} style={[font, styles.text, { color }, textStyle]}>
        {isNumber ? signedAmount(amount) : content}
      </Text>
      {!!rightElement && <View style={rightElementContainerStyle}>{rightElement}</View>}
    </>
  );
  // Tests `theme`, not the chosen name: a `status` of "gradient" stays a flat colour, and an
  // amount keeps its success or error colours under any theme.
  if (!isNumber && theme === 'gradient') {
    return (
      <GradientView {...purpleToRed} style={box}>
        {drawing}
      </GradientView>
    );
  }
  return <View style={box}>{drawing}</View>;
}

/**
 * Runs from left to right, since only x changes. It may stand below the component because it is
 * read at render time, after the module has loaded.
 */
const purpleToRed = {
  start: { x: 0, y: 1 },
  end: { x: 1, y: 1 },
  colors: [colors.purple_gradient, colors.primary_100],
  locations: [0, 1],
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', width: 'auto' },
  shadow: platformShadow({ y: 1, radius: 3, elevation: 3 }),
  text: { textAlignVertical: 'center', includeFontPadding: false },
});
