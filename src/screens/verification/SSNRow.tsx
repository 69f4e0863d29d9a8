/*
 * Shows a number in the pattern 3-2-4, where the first five places are fixed dots and the last
 * four are what has been typed. The parent owns the digits and passes them in; only the choice
 * between masked and readable lives here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const Dots = ({ count }: { count: number }) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one dot is like the other
      <View key={index} style={styles.dot} />
    ))}
  </View>
);

/** A whole number of which only the last four digits are asked for, hidden unless the member wants to see them. */
export function SSNRow({ digits }: { digits: string }) {
  // Clearing the digits removes the button but leaves this flag alone, so digits typed afterwards
  // appear the way the member last chose.
  const [isMasked, setIsMasked] = useState(true);
  // Speaks of the count and not of the digits: "12" gives "2 of 4 digits entered". It is also the
  // label of the slot, which is a single accessible element, so a screen reader gets the count
  // even while the digits are readable.
  const progress = `${digits.length} of 4 digits entered`;
  useTypedAnnouncement(progress);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View aria-hidden style={styles.row}>
          <Dots count={3} />
          <Text style={styles.grey}>-</Text>
          <Dots count={2} />
          <Text style={styles.grey}>-</Text>
        </View>
        <View
          {...replayPrivate}
          accessible
          accessibilityLabel={progress}
          accessibilityLiveRegion="polite"
          style={styles.slot}
        >
          {!digits && <Text style={styles.grey}>9999</Text>}
          {!!digits && (isMasked ? <Dots count={digits.length} /> : <Text style={typo.h7}>{digits}</Text>)}
        </View>
      </View>
      <View style={styles.toggle}>
        {!!digits && (
          <RoundedButton
            presentation="subtle"
            size="button4"
            buttonText={isMasked ? 'Show' : 'Hide'}
            onPress={() => setIsMasked(!isMasked)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The fixed slot width keeps the row from shifting as its content changes. Four dots need 4 × 8
 * plus 3 gaps of 4, which is 44 and fits within 49.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size.fixed.extraSmall },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.black_300 },
  slot: { width: 49, minHeight: 28, justifyContent: 'center' },
  grey: { ...typo.h7, color: colors.black_300 },
  // Keeps the pad in its place while the button comes and goes.
  toggle: { minHeight: 32 },
});
