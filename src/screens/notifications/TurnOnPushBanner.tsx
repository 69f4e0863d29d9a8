import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { backgroundImages } from '@/components/images';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export function TurnOnPushBanner({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.banner}>
      <Image source={backgroundImages.HotelBell1} resizeMode="contain" style={styles.picture} />
      <Text center accessibilityRole="header" style={typo.h7}>
        Turn on push notifications
      </Text>
      <Text center style={styles.text}>
        Get notified about exciting cashback offers and discounts.
      </Text>
      <RoundedButton
        theme="dual6"
        size="button2"
        presentation="gradient-horizontal"
        buttonText="Turn on notifications"
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
  picture: { width: 120, height: 90 },
  text: { ...typo.p4, color: colors.quarla.functional.black_150 },
});
