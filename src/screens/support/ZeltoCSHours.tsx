/*
 * Shows the weekly opening hours next to an ONLINE or OFFLINE label, whose text and colour both
 * follow one flag.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { useByClock } from '@/hooks/app/useByClock';
import { isSupportOnline } from '@/hooks/support/businessHours';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** When customer service answers, and whether it does now. */
export function ZeltoCSHours() {
  // The check is handed over as a function, so the hook can run it again as time passes. The hours
  // printed below are fixed text: a change to the schedule behind this check has to be made there
  // too.
  const isOnline = useByClock(() => isSupportOnline());
  return (
    <View style={styles.row}>
      <View>
        <Text style={typo.title6}>Business hours:</Text>
        <Text style={[typo.label3, { color: isOnline ? colors.green_100 : colors.red_100 }]}>
          {isOnline ? 'ONLINE' : 'OFFLINE'}
        </Text>
      </View>
      <View>
        <Text style={styles.hours}>{'Mon - Fri: 8AM - 10PM (ET) '}</Text>
        <Text style={styles.hours}>{'Sat - Sun: 10AM - 7PM (ET) '}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, gap: size.fixed.large },
  hours: { ...typo.subtitle4, color: colors.quarla.functional.black_150 },
});
