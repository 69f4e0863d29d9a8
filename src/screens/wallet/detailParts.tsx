/*
 * Supplies the pieces from which a transaction's details are built: headings, rows, dates and
 * round pictures. `DetailRow` leaves the layout to `ListItemAdvance` and adds the styles; a
 * `DateCell` fits its right side and a `RoundPicture` its left. The pieces draw purely from their
 * props and hold no state.
 */
import type { ReactNode } from 'react';
import { type ImageProps, Image as PlatformImage, StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';

/** The rows of a transaction's details. */
export const DetailHeading = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {title}
  </Text>
);

interface DetailRowProps extends Pick<ListItemAdvanceProps, 'leftElement' | 'onPress'> {
  title?: string;
  subTitle?: string;
  /** A text, or what shows more than one. */
  right?: ReactNode;
  /** Belongs to the row above. */
  isPart?: boolean;
}

/**
 * A plain string is wrapped in `Text`, because React Native does not allow bare strings inside a
 * `View`; any other node is passed on as it is. A part has no line above it and is indented, which
 * ties it to the preceding row.
 */
export function DetailRow({ title, subTitle, right, isPart = false, ...rest }: DetailRowProps) {
  return (
    <ListItemAdvance
      {...rest}
      title={title}
      titleStyle={styles.title}
      subTitle={subTitle}
      subTitleStyle={styles.subTitle}
      rightElement={typeof right === 'string' ? <Text style={styles.right}>{right}</Text> : right}
      rightElementContainer={styles.rightSide}
      leftElementContainer={styles.left}
      containerStyle={[styles.row, isPart ? styles.part : styles.ruled]}
    />
  );
}

/** A day and its time. Nothing when there is none. */
export function DateCell({ date }: { date?: string | null }) {
  // Covers an empty text as well as null and undefined, before anything is formatted.
  if (!date) return null;
  return (
    <View style={styles.date}>
      <Text right style={styles.right}>
        {formatDate(date, 'dddd LL')}
      </Text>
      <Text right style={styles.subTitle}>
        {formatDate(date, 'LT')}
      </Text>
    </View>
  );
}

type Source = ImageProps['source'];

/** A small picture on a circle: a grey one, or one in the colours of the balance. */
export function RoundPicture({
  source,
  isBalance = false,
  isFilling = false,
}: {
  source: Source;
  /**
   * Sets the gradient behind the picture and always keeps the inset, so `isFilling` then changes
   * only how the picture is scaled.
   */
  isBalance?: boolean;
  /**
   * For pictures that should reach the rim: they are scaled to cover, and what sticks out is cut
   * off.
   */
  isFilling?: boolean;
}) {
  const picture = (
    <PlatformImage source={source} resizeMode={isFilling ? 'cover' : 'contain'} style={styles.picture} />
  );
  // Without the inset the picture takes the full 40 points of the circle; with 5 points on each
  // side it has 30.
  if (!isBalance) return <View style={[styles.circle, !isFilling && styles.inset]}>{picture}</View>;
  return (
    <GradientBackground theme="multi2" direction="horizontal" style={[styles.circle, styles.inset]}>
      {picture}
    </GradientBackground>
  );
}

const { black_150, black_400, black_500 } = colors.quarla.functional;

/**
 * `part` follows `row` in the style list, so its `minHeight` of 0 overrides the 60. The 40 in its
 * indent equals the width of `circle`, and the gap added to it equals the margin of `left`; change
 * them together, or parts no longer line up with the text above.
 */
const styles = StyleSheet.create({
  heading: { ...typo.h7, marginTop: size.fixed.large, marginBottom: size.fixed.extraSmall },
  row: { minHeight: 60, paddingVertical: size.fixed.extraSmall },
  ruled: { borderTopWidth: 1, borderTopColor: black_400 },
  part: { minHeight: 0, paddingLeft: 40 + size.fixed.extraSmall },
  left: { marginRight: size.fixed.extraSmall },
  title: { ...typo.p3Bold, paddingBottom: 0 },
  subTitle: { ...typo.p5, color: black_150 },
  right: { ...typo.p3Bold, textAlign: 'right' },
  rightSide: { marginLeft: size.fixed.small, flexShrink: 1 },
  date: { alignItems: 'flex-end' },
  circle: {
    ...layout.center,
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: black_500,
  },
  inset: { padding: 5 },
  picture: { width: '100%', height: '100%' },
});
