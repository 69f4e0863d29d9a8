/*
 * Draws a banner with a picture and the offer of a referral reward; pressing it opens the Invite
 * page.
 */
import { Image, StyleSheet } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { BannerCard } from '../cards/BannerCard';
import { royaltiesImages } from '../images/royalties';

/** Leads to the member's invitation. */
export function ReferBannerCard() {
  const navigation = useNavigation();
  return (
    <BannerCard
      theme="multi3"
      backgroundColor={colors.quarla.functional.black_500}
      heroImage={<Image source={royaltiesImages.Cherries} style={styles.picture} resizeMode="contain" />}
      title="Refer a friend. Get $5."
      subtitle="Per qualified referral"
      rightArrowHasBackground
      onPress={() => navigation.navigate('Invite')}
    />
  );
}

/**
 * The square box and the image's contain mode fit the whole picture inside 44 by 44 without
 * cropping or stretching it.
 */
const styles = StyleSheet.create({ picture: { width: 44, height: 44 } });
