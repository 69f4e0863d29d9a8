/*
 * Draws a row of three marks, checked from the left for the entries earned and empty for the rest,
 * read out as one image.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/theme/colors';

const { black_150, white } = colors.quarla.functional;

const marks = [0, 1, 2];

/** A day's three openings of the app that count, each earned or still open. */
export function EntryMarks({ dailyEntries = 1, size }: { dailyEntries?: number; size: number }) {
  // No more than there are marks: 5 entries give 3 of 3. Left out, the entries count as 1, while 0
  // leaves all three open.
  const earned = Math.min(dailyEntries, marks.length);
  return (
    <View accessible role="img" aria-label={`${earned} of ${marks.length}`} style={styles.row}>
      {marks.map((mark) =>
        mark < earned ? (
          <Icon key={mark} type="Zelto" name="CheckmarkCircle2" size={size} color={white} />
        ) : (
          <Icon key={mark} type="Zelto" name="Circle" size={size} color={black_150} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
