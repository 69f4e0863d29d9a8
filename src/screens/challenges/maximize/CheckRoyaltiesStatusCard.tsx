/*
 * Shows a waiting card with a crown, a turning icon, a line of text and a button. It asks for
 * nothing by itself and keeps no state: a press on the button calls onPressCheckStatus, and the
 * caller decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { backgroundImages } from '@/components/images/backgrounds';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { turning } from '@/components/progress/turning';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** In place of the figures until the backend has made the list of the network. */
export function CheckRoyaltiesStatusCard({ onPressCheckStatus }: { onPressCheckStatus: () => void }) {
  // The icon is hidden from screen readers because the text beside it already says that data is on
  // its way. In its style the slower duration comes after the shared turning animation, so that
  // the later value wins.
  return (
    <GradientBackground theme="multi3" style={styles.card}>
      <Image source={backgroundImages.Crown} resizeMode="contain" style={styles.crown} />
      <Text style={typo.h7}>REFERRAL ROYALTIES</Text>
      <View style={styles.row}>
        <Animated.View aria-hidden style={[turning, styles.slowly]}>
          <Icon type="Feather" name="rotate-cw" size={15} />
        </Animated.View>
        <Text style={typo.cardBody1}>We’re gathering fresh data...</Text>
      </View>
      <RoundedButton
        presentation="subtle"
        size="button2"
        buttonText="Check status"
        onPress={onPressCheckStatus}
      />
    </GradientBackground>
  );
}

/**
 * The height is fixed and does not grow with the content, and overflow is hidden so that nothing
 * is drawn past the rounded corners. Check a longer text or a larger crown against the 375.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: size.fixed.small,
    height: 375,
    paddingBottom: size.fixed.regular,
    borderRadius: 15,
    overflow: 'hidden',
  },
  crown: { width: 200, height: 200 },
  slowly: { animationDuration: '3s' },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: 8 },
});
