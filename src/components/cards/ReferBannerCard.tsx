import { StyleSheet } from 'react-native';
import { royaltiesImages } from '@/components/images/royalties';
import { Image } from '@/components/primitives/Image';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { BannerCard } from './BannerCard';

interface ReferBannerCardProps {
  title?: string;
}

/** The way to the page that invites friends. */
export function ReferBannerCard({ title = 'Refer a friend. Get $5.' }: ReferBannerCardProps) {
  const { navigate } = useNavigation();
  return (
    <BannerCard
      theme="multi3"
      backgroundColor={colors.quarla.functional.black_500}
      rightArrowHasBackground
      title={title}
      subtitle="Per qualified referral"
      heroImage={<Image source={royaltiesImages.Cherries} style={styles.cherries} />}
      onPress={() => navigate('Invite')}
    />
  );
}

const styles = StyleSheet.create({ cherries: { width: 34, height: 40 } });
