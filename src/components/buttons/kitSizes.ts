/*
 * Holds the measurements of the button components as plain style objects, grouped by component and
 * then by size name. Small helpers turn a few numbers into the nested styles, so sizes of one
 * component share the same keys. Components look up a size and hand its parts to their views.
 */
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

/**
 * Width and height include the padding in React Native, so the room inside is the diameter less
 * twice the padding: `xl` leaves 55 - 2 * 18 = 19.
 */
const circle = (
  diameter: number,
  padding: number,
  borderRadius: number,
  icon: number,
  gradientBorder: number,
) => ({
  border: { width: diameter, height: diameter, padding, borderRadius, ...layout.center },
  icon: { padding: icon },
  gradientBorder: { padding: gradientBorder },
});

/**
 * The side values override `padding` on their sides, which leaves `padding` for top and bottom.
 * `RoundedButton` counts on that when it works out its height for the touch area: line height plus
 * twice `padding`.
 */
const insets = (padding: number, left: number, right: number) => ({
  padding,
  paddingLeft: left,
  paddingRight: right,
});

/**
 * Sets the width to 0 rather than leaving it out, so that it can stand in for the 4-point border
 * that `rounded` gives, as `button1` does.
 */
const noBorder = (borderRadius: number) => ({ borderWidth: 0, padding: 0, borderRadius });

/**
 * Both elements are squares of `side`, and `gap` lies only between them and the text. For
 * `button3` that is a 16-point square, 5 points from the text, with 12 points at either end of the
 * row. `as const` keeps 'center' from widening to a string, which a style type would refuse.
 */
const rounded = (
  text: (typeof typo)['button1' | 'button2' | 'button3' | 'button5'],
  inset: { vertical: number; horizontal: number },
  element: { side: number; gap: number },
) => ({
  text,
  wrapper: { borderRadius: 100 },
  textWrapper: {
    ...insets(inset.vertical, inset.horizontal, inset.horizontal),
    justifyContent: 'center' as const,
  },
  border: { borderWidth: 4, borderRadius: 100 },
  leftElement: { width: element.side, height: element.side, marginRight: element.gap },
  rightElement: { width: element.side, height: element.side, marginLeft: element.gap },
});

/**
 * The radius of 50 is at least half of each diameter in use, up to 50 itself, so all of them come
 * out round. The padding of 3 leaves 4 points inside the smallest.
 */
const dot = (diameter: number) => ({
  width: diameter,
  height: diameter,
  padding: 3,
  borderRadius: 50,
  ...layout.center,
});

/** The sizes of the current button family, by component. */
export const kitSizes = {
  CircleButton: {
    sm: circle(24, 3, 100, 3, 2),
    md: circle(30, 9, 100, 1, 6),
    mid: circle(40, 8, 80, 0, 15),
    lg: circle(47, 12, 110, 0, 15),
    xl: circle(55, 18, 110, 0, 15),
  },
  RoundedButton: {
    button1: {
      ...rounded(typo.button1, { vertical: 10.5, horizontal: 15 }, { side: 18, gap: 5 }),
      border: noBorder(100),
    },
    button2: rounded(typo.button2, { vertical: 7.5, horizontal: 15 }, { side: 18, gap: 5 }),
    button3: rounded(typo.button3, { vertical: 6, horizontal: 12 }, { side: 16, gap: 5 }),
    /** The smallest button takes the 12-point text, not `button4`. */
    button4: rounded(typo.button5, { vertical: 4, horizontal: 8 }, { side: 12, gap: 3 }),
  },
  MoneyButton: {
    button1: {
      text: typo.button1,
      wrapper: { borderRadius: 100 },
      textWrapper: { ...insets(5, 10, 10), justifyContent: 'center' as const },
      border: noBorder(100),
    },
  },
  LabelButton: {
    button1: {
      text: typo.button1,
      wrapper: { borderRadius: 15 },
      textWrapper: insets(15, 0, 12),
      border: noBorder(15),
      leftElement: { width: 18, height: 18, marginRight: 5 },
      /** Pushed to the far right. */
      rightElement: { marginLeft: 'auto' as const },
    },
  },
  ColoredCircles: { sm: dot(10), md: dot(14), lg: dot(25), xl: dot(50) },
};
