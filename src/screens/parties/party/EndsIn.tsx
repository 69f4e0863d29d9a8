import { StyleSheet, View } from 'react-native';
import { chipText, PartyChip } from '@/components/parties/PartyChip';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { Text } from '@/components/primitives/Text';
import { Marquee } from '@/components/widgets/Marquee';
import { colors } from '@/theme/colors';

/** Runs through its label without end. A screen reader hears the line once. */
export function EndsIn({ endDate }: { endDate: string | null }) {
  if (!endDate) return null;
  return (
    <View style={styles.room}>
      <PartyChip>
        <Marquee startDelayMs={1000}>
          {[1, 2, 3].map((repetition) => (
            <View key={repetition} aria-hidden={repetition > 1} style={styles.line}>
              <Text style={styles.text}>ENDS IN </Text>
              <PartyTimeLeft endDate={endDate} textStyle={styles.text} />
              <Text style={styles.text}>{' (OR UNTIL SUPPLIES LAST)\u00a0'}</Text>
            </View>
          ))}
        </Marquee>
      </PartyChip>
    </View>
  );
}

const styles = StyleSheet.create({
  // The line is as long as it likes, and its label only as wide as the page has room.
  room: { flex: 1, overflow: 'hidden' },
  line: { flexDirection: 'row' },
  text: { ...chipText, color: colors.quarla.functional.black_100 },
});
