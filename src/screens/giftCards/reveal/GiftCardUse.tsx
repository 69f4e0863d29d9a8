/*
 * Explains in two fixed sections, each with a picture, how a code is used at the register and
 * online. It takes no props and keeps no state, so it can be put into any drawer. The pictures are
 * hidden from screen readers, as the text above them already tells the same.
 */
import { Image, StyleSheet, View } from 'react-native';
import { legacyImages } from '@/components/legacyImages';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { scaleWidth } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** How a code is used in a store and online. */
export const GiftCardUse = () => (
  <View style={styles.page}>
    <Text style={typo.caption1}>HOW TO USE CODE:</Text>
    <Text style={typo.title5}>In-store at register or kiosk</Text>
    <Text style={styles.text}>
      Scan as a gift card, or use the gift card number (and PIN if needed). At self-checkout, use hand
      scanner.
    </Text>
    <Image aria-hidden source={legacyImages.scanBarcode} resizeMode="contain" style={styles.picture} />
    <View style={styles.line} />
    <Text style={typo.title5}>Online checkout</Text>
    <Text style={styles.text}>
      Copy gift card number & paste into gift card field at online checkout. If PIN is required, also copy &
      paste PIN.
    </Text>
    <Image aria-hidden source={legacyImages.copyClipboard} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * The page spreads its parts evenly over the height it is given and does not scroll, so longer
 * texts need a taller drawer around them. Both sides of a picture go through scaleWidth, which
 * ties its height to the width of the screen as well.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-evenly', padding: size.fixed.regular },
  text: { ...typo.p4, lineHeight: 20, color: colors.quarla.functional.black_150 },
  picture: { width: scaleWidth(263), height: scaleWidth(70), alignSelf: 'center' },
  line: { height: 1, backgroundColor: colors.black_400 },
});
