/*
 * Renders a centred picture above two lines of text, as a static block without props, state or
 * presses. The picture is hidden from screen readers, which go straight to the text. Whoever
 * renders the block decides when it is shown.
 */
import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** In place of the funding sources of a member who has none. */
export const NoSources = () => (
  <View style={styles.block}>
    <Image aria-hidden source={icons.wallet.GiftCard} style={styles.picture} />
    <Text center style={typo.h8}>
      No accounts or cards yet
    </Text>
    <Text center style={styles.text}>
      Your bank accounts and cards will appear here
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size.fixed.extraSmall, padding: size.fixed.large },
  picture: { width: 80, height: 80 },
  text: { ...typo.p4, color: colors.secondaryText },
});
