/*
 * Expands five short rows of measures into full style sets, built once when the module loads. Each
 * set holds the box, the frame, the icons and the fonts for both the row form and the tall form of
 * a label.
 */
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

/**
 * Picks the matching pair of fonts: 3 gives `label3` and `caption3`.
 */
type TextName = 1 | 2 | 3 | 4 | 5;

interface LabelSize {
  inset: [vertical: number, horizontal: number];
  radius: number;
  tallRadius: number;
  /** Only one size insets its tall form differently. */
  tallInset?: number;
  frame: [inset: number, radius: number];
  /**
   * Side of the square in the row form; tall labels use 22 at each size.
   */
  icon: number;
}

const box = (side: number) => ({ width: side, height: side, ...layout.center });

/**
 * Without `tallInset` the spread adds nothing and the ordinary inset stays. For label4 the tall
 * form turns 4 and 5 into 5 on all sides.
 */
function labelSize(name: TextName, { inset, radius, tallRadius, tallInset, frame, icon }: LabelSize) {
  const caption = typo[`caption${name}`];
  return {
    text: typo[`label${name}`],
    wrapper: { borderRadius: radius, padding: inset[0], paddingLeft: inset[1], paddingRight: inset[1] },
    tallWrapper: {
      ...(tallInset && { padding: tallInset, paddingLeft: tallInset, paddingRight: tallInset }),
      borderRadius: tallRadius,
      borderTopRightRadius: 0,
      borderBottomLeftRadius: 0,
    },
    border: { padding: frame[0], borderRadius: frame[1] },
    leftIcon: { ...box(icon), marginRight: 5 },
    rightIcon: { ...box(icon), marginLeft: 5 },
    tallLeftIcon: box(22),
    tallRightIcon: box(22),
    leftElement: caption,
    rightElement: caption,
  };
}

export const labelSizes = {
  label1: labelSize(1, { inset: [5, 8], radius: 6, tallRadius: 20, frame: [8, 10], icon: 18 }),
  label2: labelSize(2, { inset: [5, 6], radius: 5, tallRadius: 20, frame: [4, 5], icon: 18 }),
  label3: labelSize(3, { inset: [4, 5], radius: 4, tallRadius: 15, frame: [4, 4], icon: 16 }),
  label4: labelSize(4, { inset: [4, 5], radius: 3, tallRadius: 20, tallInset: 5, frame: [4, 3], icon: 12 }),
  label5: labelSize(5, { inset: [2, 4], radius: 3, tallRadius: 10, frame: [4, 3], icon: 10 }),
};
