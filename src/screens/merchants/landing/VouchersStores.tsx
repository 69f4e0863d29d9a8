import { Image, StyleSheet, View } from 'react-native';
import { BannerCard } from '@/components/cards/BannerCard';
import { boosts } from '@/components/images/boosts';
import { Awaited } from '@/components/lists/Awaited';
import { BoostCount } from '@/components/merchants/BoostCount';
import { VouchersList } from '@/components/merchants/VouchersList';
import { RailNotKnown } from '@/components/notKnown/NotKnown';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import { updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DiscoverTitle } from './DiscoverTitle';
import { rail } from './rail';

const SHOP_HEIGHT = 130;

/** How many boosts the member has, and the shops where they count. */
export function VouchersStores({ hasShops = true }: { hasShops?: boolean }) {
  const navigation = useNavigation();
  const count = useBoosts()?.usable.length;
  return (
    <View style={styles.section}>
      <DiscoverTitle text="Boosts" />
      <View style={styles.card}>
        <BannerCard
          theme="multi1"
          backgroundColor={colors.quarla.functional.black_500}
          heroImage={<Image source={boosts.Rocket} style={styles.rocket} />}
          rightArrowHasBackground
          title={<BoostCount style={{ ...typo.title5, color: colors.black_100 }} />}
          subtitle={count ? 'Earn 25% on the first $10 you spend.' : 'Learn more'}
          onPress={() => navigation.navigate('TabVoucher')}
        />
      </View>
      {hasShops && count !== 0 && (
        <View style={styles.shops}>
          {count ? (
            <VouchersList contentContainerStyle={rail.content} />
          ) : (
            <Awaited onRetry={() => void updateCashBackVouchers()}>
              <RailNotKnown width={130} height={SHOP_HEIGHT} style={rail.spaced} />
            </Awaited>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingBottom: size.fixed.regular },
  /** Their cards come late, and nothing may move under the finger then. */
  shops: { minHeight: SHOP_HEIGHT },
  card: { marginHorizontal: size.fixed.small },
  rocket: { width: 40, height: 40 },
});
