import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { Carousel } from '@/components/media/Carousel';
import { PartyPicture } from '@/components/parties/PartyCard';
import { featuredPicture } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useIsFocused, useNavigation } from '@/hooks/app/navigationHooks';
import { FeaturedCard } from '@/screens/parties/cards/FeaturedCard';
import type { FeaturedEntry, PartyPromo, PartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleWidth } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WatchButton } from '../about/WatchButton';
import { openParties } from '../partyOrder';

const { black_120, white } = colors.quarla.functional;

/** The parties on offer, behind the page that tells what they are. */
export function FeaturedParties({ featuredParties }: { featuredParties: readonly FeaturedEntry[] }) {
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const promo = featuredParties.find((entry): entry is PartyPromo => 'subtitle' in entry);
  const parties = openParties(featuredParties);
  return (
    <Carousel
      autoplay={isFocused}
      delay={5000}
      bullets={parties.length > 0}
      bulletStyle={styles.bar}
      chosenBulletStyle={styles.chosenBar}
      bulletsContainerStyle={styles.bars}
      style={{ width }}
    >
      {promo && <PromoPage promo={promo} />}
      {parties.map((party) => (
        <PartyPage key={party.exclusive_rate_id} party={party} />
      ))}
    </Carousel>
  );
}

function PartyPage({ party }: { party: PartyRecord }) {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <Touchable
        onPress={() => navigation.navigate('Party', { partyId: party.exclusive_rate_id })}
        style={styles.panel}
      >
        <PartyPicture url={featuredPicture(party)} />
        <FeaturedCard party={party} />
      </Touchable>
    </View>
  );
}

function PromoPage({ promo }: { promo: PartyPromo }) {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <View style={[styles.panel, styles.promo]}>
        <Image
          source={promo.party_media.featured_image?.[0]?.url as number}
          resizeMode="cover"
          style={styles.cake}
        />
        <Text center accessibilityRole="header" style={typo.h7}>
          {promo.subtitle}
        </Text>
        <View style={styles.buttons}>
          <BorderGradient theme="multi12" direction="vertical" style={styles.frame}>
            <RoundedButton
              presentation="dynamic"
              size="button3"
              textColor={white}
              buttonText="How it works"
              onPress={() => navigation.navigate('AboutParties')}
            />
          </BorderGradient>
          <WatchButton />
        </View>
      </View>
    </View>
  );
}

const HEIGHT = 270;

const styles = StyleSheet.create({
  page: { height: HEIGHT, paddingHorizontal: size.fixed.small },
  panel: { flex: 1, borderRadius: 15, overflow: 'hidden', backgroundColor: black_120 },
  promo: { ...layout.center, gap: size.fixed.extraSmall },
  cake: { width: scaleWidth(112), height: scaleWidth(119), borderRadius: 15 },
  buttons: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, marginTop: 5 },
  frame: { borderRadius: 100 },
  bars: { gap: 5, paddingHorizontal: size.fixed.small },
  bar: { flex: 1, width: undefined, height: 3, borderRadius: 1.5, backgroundColor: white, opacity: 0.3 },
  chosenBar: { backgroundColor: white, opacity: 1 },
});
