import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import type { PressedMerchant } from '@/components/merchants/PayMerchantCard';
import { Touchable } from '@/components/primitives/Touchable';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import type { FeaturedBannerEntry } from '@/store/records/merchants';
import { size } from '@/theme/size';
import { DiscoverTitle } from './DiscoverTitle';
import { rail } from './rail';
import { WeeklySpecials } from './WeeklySpecials';

/** The deals of the moment. One whose shop has nothing to sell is left out. */
export function PayFeatured({ featuredBannersList }: { featuredBannersList?: FeaturedBannerEntry[] }) {
  const { selectMerchant } = useMerchant();
  if (!featuredBannersList?.length) return null;
  return (
    <View style={styles.section}>
      <DiscoverTitle text="Featured deals" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={rail.spaced}>
        {featuredBannersList.map(
          (banner, index) =>
            banner.rateServiceData.mappedRateServiceOffers?.bestOffer && (
              // biome-ignore lint/suspicious/noArrayIndexKey: a shop may have several deals, and none has an id
              <PayFeaturedItem key={index} banner={banner} onPress={selectMerchant} />
            ),
        )}
      </ScrollView>
    </View>
  );
}

interface PayFeaturedItemProps {
  banner: FeaturedBannerEntry;
  onPress: (merchant: PressedMerchant) => void;
  style?: StyleProp<ViewStyle>;
}

export function PayFeaturedItem({ banner, onPress, style }: PayFeaturedItemProps) {
  const { merchantId, title, subTitle, bannerUrl, rateServiceData } = banner;
  const { earnValue, isMaintenance } = useEarnRS(rateServiceData);
  const { name, logo_url: logoUrl = null } = rateServiceData;
  return (
    <Touchable
      style={style}
      onPress={() => onPress({ merchantId: merchantId ?? '', name: name ?? '', logoUrl })}
    >
      <WeeklySpecials
        backgroundImage={bannerUrl ? { uri: bannerUrl } : undefined}
        icon={<Thumbnail uri={logoUrl} size={46} hasBorder={false} />}
        subtitle={title ?? ''}
        description={subTitle ?? ''}
        cta={isMaintenance ? 'Offline' : `Earn ${earnValue}%`}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ section: { gap: size.fixed.regular } });
