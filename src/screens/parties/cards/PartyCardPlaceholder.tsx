import { StyleSheet, View } from 'react-native';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { partyCardSize } from '@/components/parties/PartyCard';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

/** Stands for a party that is still loading. */
export const PartyCardPlaceholder = ({ horizontal = true }: { horizontal?: boolean }) => (
  <View style={[styles.card, !horizontal && styles.wide]}>
    <PlaceholderGraidnet style={styles.chip} />
    <View>
      <View style={styles.row}>
        <PlaceholderGraidnet style={styles.logo} />
        <PlaceholderGraidnet style={styles.title} />
      </View>
      <PlaceholderGraidnet style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...partyCardSize,
    justifyContent: 'space-between',
    padding: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_120,
  },
  wide: { width: '100%', height: 500 },
  chip: { width: 81, height: 21, borderRadius: 4 },
  row: { ...layout.row.init, gap: 8, marginBottom: 17 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  title: { width: '50%', height: 40, borderRadius: 20 },
  button: { width: '100%', height: 40, borderRadius: 20 },
});
