import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { royaltiesImages } from '@/components/images/royalties';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_150, black_500, white } = colors.quarla.functional;

/** The picture's own height by its width. */
const PICTURE_RATIO = 644 / 670;

/** For those who have invited nobody yet. */
export function RoyaltiesTeaser() {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const explain = () => navigation.navigate('RoyaltiesDescription');
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h6}>
        Royalties
      </Text>
      <View style={styles.card}>
        <Image
          source={royaltiesImages.FeatureImage}
          resizeMode="cover"
          style={{ width: '100%', height: (width - 2 * size.fixed.regular) * PICTURE_RATIO }}
        />
        <CircleButton
          size="md"
          backgroundColor={white}
          accessibilityLabel="About royalties"
          onPress={explain}
          style={styles.button}
        >
          <Icon type="Zelto" name="ArrowRight" size={14} />
        </CircleButton>
        <View style={styles.texts}>
          <Text style={typo.h8}>Earn referral royalties.</Text>
          <Text style={styles.text}>
            Launch your network & earn referral royalties every time your friends spend with Zelto.
          </Text>
          <RoundedButton presentation="heavy" size="button3" buttonText="How it works" onPress={explain} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular, paddingVertical: size.fixed.large },
  card: { borderRadius: 20, backgroundColor: black_500, overflow: 'hidden' },
  button: { position: 'absolute', top: size.fixed.small, right: size.fixed.small },
  texts: { alignItems: 'flex-start', gap: size.fixed.extraSmall, padding: size.fixed.regular },
  text: { ...typo.cardBody1, color: black_150 },
});
