/*
 * Builds the app's text styles from four small functions and publishes them under long and short
 * names. Headings start from the display style and buttons from the heading style, so a change to
 * `display` reaches both, except where they override it. The other styles come from `text`, which
 * varies only weight, size and line height, or are written out. Short names point to the same
 * records, so a change to a record shows under both names.
 */
import type { TextStyle } from 'react-native';
import { fontFamilies } from './fonts';

const { greed, area } = fontFamilies;

/**
 * `as const` keeps the weight as the literal '600'; widened to a plain string it would no longer
 * fit React Native's `TextStyle`.
 */
const display = (fontSize: number, lineHeight: number) =>
  ({ fontFamily: greed.regular, fontWeight: '600', fontSize, lineHeight, letterSpacing: -0.01 }) as const;

/**
 * The family comes after the spread because the later key wins; the other way round, headings
 * would keep the display face.
 */
const heading = (fontSize: number, lineHeight: number) =>
  ({ ...display(fontSize, lineHeight), fontFamily: greed.wide }) as const;

/**
 * Keeps the heading's face and weight but sets back the letter spacing of -0.01 that came down
 * from `display`.
 */
const button = (fontSize: number, lineHeight: number) =>
  ({ ...heading(fontSize, lineHeight), letterSpacing: 0 }) as const;

/** All text styles name the one semibold face; the weight picks the heavier files of its family. */
const text = (fontWeight: TextStyle['fontWeight'], fontSize: number, lineHeight: number) => ({
  fontFamily: area.regular,
  fontWeight,
  fontSize,
  lineHeight,
});

/**
 * Line heights are in points, not factors, so a new size needs its own. Within a group the ratio
 * holds: 1 for headings, 1.1 for buttons, 1.3 for titles, 1.2 for subtitles, labels and card
 * titles, 1.8 for paragraphs, 1.5 for captions and card bodies. For example, `title1` has 24 × 1.3
 * = 31.2. The amount displays follow no common ratio. The theme test counts 63 entries here.
 */
const styles = {
  h1: display(52, 52),
  h2: display(42, 42),
  h3: display(36, 36),
  h4: display(32, 32),
  h5: heading(28, 28),
  h6: heading(24, 24),
  h7: heading(20, 20),
  h8: heading(17, 17),
  h9: heading(15, 15),
  h10: heading(13, 13),
  button1: button(22, 24.2),
  button2: button(19, 20.9),
  button3: button(16, 17.6),
  button4: button(14, 15.4),
  button5: button(12, 13.2),
  title1: text('800', 24, 31.2),
  title2: text('800', 20, 26),
  title3: text('800', 18, 23.4),
  title4: text('800', 16, 20.8),
  title5: text('800', 15, 19.5),
  title6: text('800', 13, 16.9),
  title7: text('800', 12, 15.6),
  subtitle1: text('400', 20, 24),
  subtitle2: text('400', 17, 20.4),
  subtitle3: text('400', 15, 18),
  subtitle4: text('400', 13, 15.6),
  subtitle5: text('400', 11, 13.2),
  label1: text('900', 18, 21.6),
  label2: text('900', 15, 18),
  label3: text('900', 13, 15.6),
  label4: text('900', 11, 13.2),
  label5: text('900', 9, 10.8),
  p1: text('600', 17, 30.6),
  p2: text('600', 15, 27),
  p3: text('600', 14, 25.2),
  p4: text('600', 13, 23.4),
  p5: text('600', 12, 21.6),
  p6: text('600', 11, 19.8),
  p1Bold: text('800', 17, 30.6),
  p2Bold: text('800', 15, 27),
  p3Bold: text('800', 14, 25.2),
  p4Bold: text('800', 13, 23.4),
  p5Bold: text('800', 12, 21.6),
  p6Bold: text('800', 11, 19.8),
  caption1: text('800', 11, 16.5),
  caption2: text('700', 11, 16.5),
  caption3: text('700', 10, 15),
  caption4: text('700', 9, 13.5),
  caption5: text('700', 8, 12),
  cardTitle1: text('700', 15, 18),
  cardTitle2: text('700', 14, 16.8),
  cardTitle3: text('700', 13, 15.6),
  cardTitle4: text('700', 12, 14.4),
  cardBody1: text('600', 14, 21),
  cardBody2: text('600', 13, 19.5),
  cardBody3: text('600', 12, 18),
  cardBody4: text('600', 11, 16.5),
  text1: { fontFamily: area.regular, fontSize: 28, lineHeight: 36.4 },
  amountDisplay1: text('900', 68, 82),
  amountDisplay2: text('800', 34, 41),
  amountDisplay3: text('800', 42, 43),
  amountDisplay4: text('800', 56, 72),
  inboxTitle: heading(56, 56),
};

/** The app's text styles, and their short names: `b3` is the same record as `button3`. */
export const typo = {
  ...styles,
  b1: styles.button1,
  b2: styles.button2,
  b3: styles.button3,
  b4: styles.button4,
  b5: styles.button5,
  t1: styles.title1,
  t2: styles.title2,
  t3: styles.title3,
  t4: styles.title4,
  t5: styles.title5,
  t6: styles.title6,
  t7: styles.title7,
  s1: styles.subtitle1,
  s2: styles.subtitle2,
  s3: styles.subtitle3,
  s4: styles.subtitle4,
  s5: styles.subtitle5,
  l1: styles.label1,
  l2: styles.label2,
  l3: styles.label3,
  l4: styles.label4,
  l5: styles.label5,
  c1: styles.caption1,
  c2: styles.caption2,
  c3: styles.caption3,
  c4: styles.caption4,
  c5: styles.caption5,
  ch1: styles.caption1,
  ct1: styles.cardTitle1,
  ct2: styles.cardTitle2,
  ct3: styles.cardTitle3,
  ct4: styles.cardTitle4,
  cb1: styles.cardBody1,
  cb2: styles.cardBody2,
  cb3: styles.cardBody3,
  cb4: styles.cardBody4,
  ad1: styles.amountDisplay1,
  ad2: styles.amountDisplay2,
  ad3: styles.amountDisplay3,
  ad4: styles.amountDisplay4,
};

/**
 * Covers long and short names alike, as it is taken from the finished table; a new entry there is
 * accepted without a change here.
 */
export type TextStyleName = keyof typeof typo;
