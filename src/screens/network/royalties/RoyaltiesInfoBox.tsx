/*
 * Draws one white row with the month's count on the left and the amount in a gradient frame on the
 * right; it formats nothing itself but the count.
 */
import { StyleSheet, View } from 'react-native';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface RoyaltiesInfoBoxProps {
  /**
   * Null and undefined both read "0 THIS MONTH".
   */
  unlockedSoFar?: number | null;
  /** As it is shown: "+ $1.23". */
  unlockedRoyalties: string;
}

/** How many royalties the month has brought, and what they are worth. */
export function RoyaltiesInfoBox({ unlockedSoFar, unlockedRoyalties }: RoyaltiesInfoBoxProps) {
  return (
    <View style={styles.box}>
      <Text style={typo.label3}>{`${unlockedSoFar ?? 0} THIS MONTH`}</Text>
      <PaddedGradientBorder
        theme="multi3"
        direction="horizontal"
        borderThickness={1}
        backgroundColor={colors.white}
        style={styles.frame}
        contentStyle={styles.amount}
      >
        <Text style={typo.title6}>{unlockedRoyalties}</Text>
      </PaddedGradientBorder>
    </View>
  );
}

/**
 * The inner radius of 2 is the frame's 3 less the 1 of its border, so the gradient keeps an even
 * width around the corners. Change the three together.
 */
const styles = StyleSheet.create({
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  frame: { borderRadius: 3 },
  amount: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 2 },
});
