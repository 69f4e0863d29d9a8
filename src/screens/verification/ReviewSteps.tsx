/*
 * Draws a fixed two-step timeline: a check mark with a line running down from it for the submitted
 * ID, then a dot for the review under way. Nothing here follows real progress, so the caller must
 * show it only when the ID has been submitted and the review is still open.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleWidth } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** What has happened to the submitted documents, and what is still to come. */
export const ReviewSteps = ({ emailAddress }: { emailAddress?: string | null }) => (
  <View>
    <View style={styles.step}>
      <View style={styles.mark}>
        <Icon type="Zelto" name="CheckmarkCircle2" size={scaleWidth(18)} color={colors.green_100} />
        <View style={styles.line} />
      </View>
      <View style={[styles.texts, styles.gap]}>
        <Text style={typo.t6}>ID submitted successfully</Text>
        <Text style={styles.grey}>Congrats, your ID and selfie matched up</Text>
      </View>
    </View>
    <View style={styles.step}>
      <View style={styles.mark}>
        <View style={styles.dot} />
      </View>
      <View style={styles.texts}>
        <Text style={typo.t6}>Your account is being reviewed</Text>
        <Text style={styles.grey}>
          {`Our team is reviewing your account now. We’ll update you within 24 hours${emailAddress ? ` at ${emailAddress}` : '.'}`}
        </Text>
      </View>
    </View>
  </View>
);

/**
 * `line` has no height of its own: flex makes it fill what the mark column leaves below the icon,
 * less 4 above and below. The padding of `gap` lies inside the first step, not between the two, so
 * that the line has room to reach towards the dot. Both mark columns share one width, which keeps
 * the 10-wide dot centred under the icon.
 */
const styles = StyleSheet.create({
  step: { ...layout.row.init, gap: size.fixed.small },
  mark: { width: scaleWidth(18), alignItems: 'center' },
  line: { flex: 1, width: 2, marginVertical: 4, backgroundColor: colors.black_400 },
  dot: { width: 10, height: 10, marginTop: 4, borderRadius: 5, backgroundColor: colors.black_100 },
  texts: { flex: 1, gap: 2 },
  gap: { paddingBottom: size.fixed.regular },
  grey: { ...typo.p6, color: colors.black_300 },
});
