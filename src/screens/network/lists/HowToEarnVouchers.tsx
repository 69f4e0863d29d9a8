import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { legacyImages } from '@/components/legacyImages';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** How invitations earn boosts. `close` comes from the article's window. */
export function HowToEarnVouchers({ close }: { close?: () => void }) {
  const { navigate } = useNavigation();
  return (
    <View style={styles.article}>
      <Text accessibilityRole="header" style={typo.title2}>
        Vouch & Get a Voucher
      </Text>
      <Text style={[typo.cardBody1, styles.lead]}>
        Whoever joins with your code gets two boosts worth up to 25% cashback at select stores. You get a
        boost of your own once they make their first payment with Zelto.
      </Text>
      <Text accessibilityRole="header" style={typo.title3}>
        Hook your invites
      </Text>
      <Text style={typo.cardBody1}>
        Every friend you invite starts with two bonus cashback boosts of up to 25% at our partner stores.
      </Text>
      <Text accessibilityRole="header" style={typo.title3}>
        Get rewarded
      </Text>
      <Text style={typo.cardBody1}>
        Your boost comes with your friend’s first payment. You find your boosts, and the stores that take
        them, in the Pay section under the boosts tab.
      </Text>
      <Image source={legacyImages.voucherTabBanner} resizeMode="cover" style={styles.picture} />
      <Text accessibilityRole="header" style={typo.title3}>
        What are pending boosts?
      </Text>
      <Text style={typo.cardBody1}>
        We tell you when somebody signs up with your code. You then hold a pending boost, which becomes active
        with their first purchase. Your network may include people whom you don’t know.
      </Text>
      <Button
        title="Invite now"
        theme="primary3"
        onPress={() => {
          close?.();
          navigate('Invite');
        }}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  article: { alignSelf: 'stretch', gap: size.fixed.small, paddingBottom: size.fixed.large },
  lead: { fontFamily: fontFamilies.area.italic, color: colors.secondaryText },
  picture: { alignSelf: 'center', width: 280, height: 320, borderRadius: 12 },
  button: { marginTop: size.fixed.small },
});
