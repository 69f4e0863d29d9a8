import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BannerCard } from '@/components/cards/BannerCard';
import { boosts } from '@/components/images/boosts';
import { VouchersList } from '@/components/merchants/VouchersList';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { DiscoverTitle } from './DiscoverTitle';
import { rail } from './rail';

/** How many boosts the member has, and the shops where they count. */
export function VouchersStores() {
  const navigation = useNavigation();
  const count = useSelector(({ earn }: RootState) => earn.cbVouchers.length);
  return (
    <View style={styles.section}>
      <DiscoverTitle text="Boosts" />
      <View style={styles.card}>
        <BannerCard
          theme="multi1"
          backgroundColor={colors.quarla.functional.black_500}
          heroImage={<Image source={boosts.Rocket} style={styles.rocket} />}
          rightArrowHasBackground
          title={`You have ${count} boost${count === 1 ? '' : 's'}`}
          subtitle={count > 0 ? 'Earn 25% on the first $10 you spend.' : 'Learn more'}
          onPress={() => navigation.navigate('TabVoucher')}
        />
      </View>
      {count > 0 && <VouchersList contentContainerStyle={rail.content} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingBottom: size.fixed.regular },
  card: { marginHorizontal: size.fixed.small },
  rocket: { width: 40, height: 40 },
});
