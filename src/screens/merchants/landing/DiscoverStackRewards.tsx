import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { discoverImages } from '@/components/images/discover';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeName } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { DiscoverTitle } from './DiscoverTitle';

/** What else pays back on the same purchase. */
export function DiscoverStackRewards() {
  const navigation = useNavigation();
  return (
    <View style={styles.section}>
      <DiscoverTitle text="Stack your rewards" />
      <View style={styles.cards}>
        <DescriptionCard
          theme="multi11"
          image={discoverImages.WalletWithCards}
          description="Stack Zelto with credit card rewards"
          onPress={() => navigation.navigate('CardStackingDescription')}
        />
        <DescriptionCard
          theme="multi6"
          image={discoverImages.WalletWithCoupons}
          description="Stack Zelto with coupons, loyalty programs, and more"
          onPress={() => navigation.navigate('CouponStackingDescription')}
        />
      </View>
    </View>
  );
}

interface DescriptionCardProps {
  theme: ThemeName;
  image: ImageSourcePropType;
  description: string;
  onPress: () => void;
}

/** Two of them stand side by side. */
export function DescriptionCard({ theme, image, description, onPress }: DescriptionCardProps) {
  const { width } = useWindowDimensions();
  return (
    <Touchable onPress={onPress} style={[styles.card, { width: (width - 60) / 2 }]}>
      <GradientBackground theme={theme} direction="horizontal" style={styles.picture}>
        <Image source={image} resizeMode="contain" style={styles.image} />
        <ForwardCircle size="sm" style={styles.arrow} />
      </GradientBackground>
      <Text style={styles.description}>{description}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.regular, paddingVertical: size.fixed.regular },
  cards: { ...layout.row.init, justifyContent: 'space-between', marginHorizontal: size.fixed.small },
  card: { borderRadius: 15, overflow: 'hidden', backgroundColor: colors.quarla.functional.black_500 },
  picture: { height: 120, justifyContent: 'flex-end' },
  image: { width: '100%', height: 95 },
  arrow: { position: 'absolute', top: 8, right: 8 },
  description: { ...typo.title6, padding: size.fixed.small },
});
