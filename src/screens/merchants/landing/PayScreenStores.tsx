import { Fragment, type ReactNode, useDeferredValue, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Awaited } from '@/components/lists/Awaited';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PayMerchantList } from '@/components/merchants/PayMerchantList';
import { RailNotKnown } from '@/components/notKnown/NotKnown';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useHasBeenInFront } from '@/hooks/app/useHasBeenInFront';
import { SECTIONS_WAIT_MS, useBriefWait } from '@/hooks/generic/useBriefWait';
import { useLocation } from '@/hooks/merchants/useLocation';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { useMerchants } from '@/hooks/merchants/useMerchants';
import { useKnownCategories } from '@/store/known';
import type { MerchantCategory, MerchantCategoryEntry } from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { size } from '@/theme/size';
import { DiscoverTitle } from './DiscoverTitle';
import { CATEGORY_HEIGHT, MerchantCategoryCard } from './MerchantCategoryCard';
import { PayFeatured } from './PayFeatured';
import { rail } from './rail';

export interface PayScreenStoresProps {
  loading?: boolean;
  failed?: boolean;
  onRetry?: () => void;
  /** What stands under the shops. */
  children?: ReactNode;
}

const isIn =
  (place: string) =>
  ({ category }: MerchantCategoryEntry) =>
    category.isActive && !!category.showIn?.includes(place);

/** Keeps a position up to date that somebody has asked for. Nothing does so far, and nobody is followed for no reason. */
function useFollowedLocation() {
  const isAllowed = useSelector(({ privacy }: RootState) => privacy.locationPermission === 'granted');
  const { longitude, latitude } = useSelector(({ merchants }: RootState) => merchants.location);
  const { initLocation } = useLocation();
  useEffect(() => {
    if (isAllowed && longitude && latitude) void initLocation();
  }, [isAllowed, longitude, latitude]);
}

/** The shops by category, with the best deals between them. */
export function PayScreenStores({
  loading = false,
  failed = false,
  onRetry,
  children,
}: PayScreenStoresProps) {
  const held = useKnownCategories();
  // They come while the member looks at the home page, which must not stand still for dozens of cards.
  const drawn = useDeferredValue(held);
  const { featuredBannersList } = useMerchants().featuredBannersUtils;
  const areBannersKnown = useSelector(
    ({ merchants: { featuredBanners, merchantsAndOffersRS: rates } }: RootState) =>
      !!featuredBanners && Object.keys(rates).length > 0,
  );
  // The banners open above them.
  const isWaiting = useBriefWait(!failed && !(drawn && areBannersKnown), SECTIONS_WAIT_MS);
  // The tab is made at the start, and a member may never open it.
  const isFilled = useDeferredValue(useHasBeenInFront()) && !isWaiting;
  useFollowedLocation();

  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.VIEW_MERCHANT('list')), []);

  return (
    <>
      <View style={styles.sections}>
        <DiscoverTitle text="Deals by category" />
        {drawn ? (
          <CategoryStrip all={drawn} />
        ) : failed && !loading ? (
          <NotLoaded onRetry={onRetry} />
        ) : (
          <Awaited onRetry={onRetry}>
            <RailNotKnown width={140} height={CATEGORY_HEIGHT} style={rail.spaced} />
          </Awaited>
        )}
        <RuleDivider size="sm" />
        {!!featuredBannersList?.length && (
          <>
            <PayFeatured featuredBannersList={featuredBannersList} />
            <RuleDivider size="sm" />
          </>
        )}
        {isFilled && drawn && <CategoryRows all={drawn} />}
      </View>
      {isFilled && children}
    </>
  );
}

interface CategoriesProps {
  all: MerchantCategoryEntry[];
}

function CategoryStrip({ all }: CategoriesProps) {
  const navigation = useNavigation();
  function open({ name }: MerchantCategory) {
    store.dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs: [name] });
    navigation.navigate('PayMerchantsFullList', {
      showOnlyFavorites: false,
      merchantsCategory: 'Featured',
      noTags: false,
    });
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={rail.spaced}>
      {all.filter(isIn('DiscoverCategoriesMobile')).map(({ category }) => (
        <MerchantCategoryCard key={category.categoryId} category={category} onPress={() => open(category)} />
      ))}
    </ScrollView>
  );
}

/** A category without shops leaves no trace. */
function CategoryRows({ all }: CategoriesProps) {
  const { selectMerchant } = useMerchant();
  const categories = all.filter(isIn('DiscoverLanding'));
  return categories.map(({ category, merchants }, index) => {
    if (merchants.length === 0) return null;
    return (
      <Fragment key={category.categoryId}>
        <DiscoverTitle text={category.name} />
        <PayMerchantList
          hideHeader
          listData={merchants}
          selectMerchant={selectMerchant}
          contentContainerStyle={rail.content}
        />
        {index < categories.length - 1 && <RuleDivider size="sm" />}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  sections: { gap: size.fixed.regular, paddingVertical: size.fixed.regular },
});
