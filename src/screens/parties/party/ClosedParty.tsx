/*
 * Shows one centred line that says why the party is closed, with an info icon beside it only for a
 * pause.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

/** Stands where a party's buttons would. */
export const ClosedParty = ({ reason }: { reason: 'paused' | 'full' }) => (
  <View style={styles.row}>
    <Text center style={typo.cardBody1}>
      {reason === 'paused' ? 'Party has been paused' : 'Party has reached max capacity'}
    </Text>
    {reason === 'paused' && <Icon type="Zelto" name="InfoOutline" size={16} />}
  </View>
);

/**
 * The minimum height holds the row at 44 even though its text and the 16 point icon need less.
 */
const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.center, gap: 6, minHeight: 44 },
});
