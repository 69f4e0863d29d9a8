/*
 * Shows a white label in which the time left until the party's end moves past as a marquee. The
 * same line is laid out three times in a row, and the copies with repetition 2 and 3 are hidden
 * from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { chipText } from '@/components/parties/PartyChip';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { Text } from '@/components/primitives/Text';
import { Marquee } from '@/components/widgets/Marquee';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';

/** Runs through its label without end. A screen reader hears the line once. */
export function EndsIn({ endDate }: { endDate: string | null }) {
  // Null and an empty text both mean that there is no end to count down to, so the label is left
  // out altogether.
  if (!endDate) return null;
  return (
    <View style={styles.label}>
      <Ground name="light">
        <Marquee startDelayMs={1000}>
          {[1, 2, 3].map((repetition) => (
            <View key={repetition} aria-hidden={repetition > 1} style={styles.line}>
              <Text style={styles.text}>{'ENDS IN\u00a0'}</Text>
              <PartyTimeLeft endDate={endDate} textStyle={styles.text} />
              <Text style={styles.text}>{' (OR UNTIL SUPPLIES LAST)\u00a0'}</Text>
            </View>
          ))}
        </Marquee>
      </Ground>
    </View>
  );
}

/**
 * The hidden overflow cuts the moving line off at the label's rounded edge.
 */
const styles = StyleSheet.create({
  // As wide as the page has room, however long the line is.
  label: {
    flex: 1,
    paddingVertical: 4,
    paddingHorizontal: 5,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row' },
  text: { ...chipText, color: colors.quarla.functional.black_100 },
});
