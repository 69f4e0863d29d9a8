/*
 * Shows a paged list of stores in two forms, a search with a text box or a titled group with
 * category tags, and the title decides which. Typed text passes through useSettled before
 * useMerchantPages sees it, while the selected categories live in the store and reach the same
 * hook from there. Any change of title, settled text, Following or categories gives the list a new
 * key and so a new start. The selection is emptied when the page unmounts, as it would otherwise
 * outlive it.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { PayMerchantFullListItem } from '@/components/merchants/PayMerchantFullListItem';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Tag } from '@/components/widgets/Tag';
import { useIsFocused, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useSettled } from '@/hooks/generic/useSettled';
import { useMerchantPages } from '@/hooks/merchants/useMerchantPages';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { useKnownCategories } from '@/store/known';
import type { MerchantListRecord, WatchedMerchant } from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MerchantSearchBox } from './MerchantSearchBox';

export interface PayMerchantsFullListParams {
  /** The title. Without one the page is the search. */
  merchantsCategory?: string;
  /**
   * Only the starting position of the Following tag. Later changes of this param have no effect on
   * a mounted page.
   */
  showOnlyFavorites?: boolean;
  /**
   * Removes the category tags but not the Following tag, which depends on the title.
   */
  noTags?: boolean;
  /** Where the back button leads, in place of back. */
  returnRoute?: { route: RouteName; params?: object };
}

/**
 * Both the title shown and the sign of the search form, so a merchantsCategory of 'Search' opens
 * the search as well.
 */
const SEARCH = 'Search';

/** Pages whose categories can be changed, with the place that names them. */
const placesOfTags: Record<string, string> = { 'For You': 'ChallengeMerchants', Featured: 'Featured' };

/**
 * Replaces the whole selection. It goes to the store directly and needs no hook, so a clean-up
 * function can call it too.
 */
const selectCategories = (categoriesTabs: string[]) =>
  store.dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs });

/** The categories that this page offers, the selected ones first. */
function useOfferedCategories(title: string, noTags: boolean) {
  const categories = useKnownCategories() ?? [];
  const selected = useSelector(({ merchants }: RootState) => merchants.categoriesTabs);
  // Undefined for a title without an entry, such as 'Search', and then no category is offered.
  // 'For You' offers those whose showIn contains 'ChallengeMerchants'.
  const place = noTags ? undefined : placesOfTags[title];
  const offered = categories
    .map(({ category }) => category)
    .filter(({ showIn }) => place !== undefined && showIn.includes(place));
  // The selection holds names, not ids. Both halves below keep the order of the known categories:
  // from A, B, C with C selected comes C, A, B.
  const isSelected = ({ name }: { name: string }) => selected.includes(name);
  return {
    selected,
    offered: [...offered.filter(isSelected), ...offered.filter((category) => !isSelected(category))],
  };
}

/** The search for a store, and the full list of a group of stores. */
export function PayMerchantsFullList() {
  const navigation = useNavigation();
  const {
    merchantsCategory: title = SEARCH,
    showOnlyFavorites = false,
    noTags = false,
    returnRoute,
  } = useRoute<'PayMerchantsFullList'>().params ?? {};
  // Follows the params on each render, so showAll can turn a group into the search without leaving
  // the page.
  const isSearch = title === SEARCH;
  const { selected, offered } = useOfferedCategories(title, noTags);
  const [query, setQuery] = useState('');
  // The text field shows query at once, while the list works with keyword. The two differ for as
  // long as the member's typing has not settled.
  const keyword = useSettled(query, 300);
  const [showWatched, setShowWatched] = useState(showOnlyFavorites);
  // One flag for the whole list. A row that sets it changes it for the other rows as well.
  const [selecting, setSelecting] = useState(false);
  const isFocused = useIsFocused();
  const pages = useMerchantPages({ keyword, isSearch, showWatched, selectedCategories: selected });
  // The rows belong to the text as it was before the member typed on.
  const isTyping = isSearch && !showWatched && query !== keyword;

  // Coming back from another page ends the selecting that was going on. The effect also runs when
  // focus is lost, but does nothing then.
  useEffect(() => {
    if (isFocused) setSelecting(false);
  }, [isFocused]);

  // Runs once, so the view is logged under the title that the page opened with: 'For You' is sent
  // as 'for-you'. The clean-up waits for the unmount, hence a page opened on top of this one
  // leaves the selection as it is.
  useEffect(() => {
    riskifiedLogRequest(RISKIFIED_VIEW.VIEW_MERCHANT(title.toLowerCase().replaceAll(' ', '-')));
    // A selection is meant for one visit.
    return () => void selectCategories([]);
  }, []);

  // Builds a new array each time, as the store's subscribers notice a change by reference. With A
  // and B selected, toggling A leaves B, and toggling C gives A, B, C.
  const toggle = (name: string) =>
    selectCategories(
      selected.includes(name) ? selected.filter((each) => each !== name) : [...selected, name],
    );

  // An undefined category makes the default title apply, which turns the page into the search.
  // setParams merges, so returnRoute is kept. The categories go first, since the search has no
  // tags with which to take them off.
  function showAll() {
    selectCategories([]);
    navigation.setParams({ merchantsCategory: undefined });
  }

  // The category whose picture heads the list, found only when exactly one is selected and this
  // page offers it. With none or two selected the filter passes nothing and only is undefined.
  const [only] = offered.filter(({ name }) => selected.length === 1 && name === selected[0]);
  // While the member types, the spread gets false and adds no props, so the list is without rows
  // and loading functions until the text has settled. The key joins what defines the list, for
  // example 'Featured,,false,Shoes' for one category with no text. A value that alters the rows
  // but is left out of it would keep the old scroll position.
  return (
    <PageSafeArea style={plainPage.page}>
      <HeaderNavigation
        isGoBack
        drawer={false}
        title={title}
        backAction={
          returnRoute && (() => void NavigationService.navigate(returnRoute.route, returnRoute.params))
        }
        rightElement={isSearch ? <View /> : <AllButton onPress={showAll} />}
        containerStyle={styles.bar}
      />
      {isSearch && <MerchantSearchBox text={query} onChange={setQuery} />}
      <View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.tags}
        >
          {title !== 'For You' && (
            <Tag name="Following" isActive={showWatched} onPress={() => setShowWatched(!showWatched)} />
          )}
          {offered.map(({ name, categoryId }) => (
            <Tag
              key={categoryId}
              name={name}
              isActive={selected.includes(name)}
              onPress={() => toggle(name)}
            />
          ))}
        </ScrollView>
      </View>
      <PagedList<MerchantListRecord | WatchedMerchant>
        testID="merchants"
        // Another list begins at its top.
        key={[title, keyword, showWatched, ...selected].join()}
        {...(!isTyping && pages)}
        keyOf={({ merchantId }) => merchantId}
        renderRow={(merchant) => (
          <MerchantRow merchant={merchant} selecting={selecting} setSelecting={setSelecting} />
        )}
        // The next page comes two screens before the end.
        onEndReachedThreshold={2}
        bounces={false}
        top={only?.primaryImageUrl && <Image source={{ uri: only.primaryImageUrl }} style={styles.picture} />}
        empty={<NoMerchants text={showWatched ? 'No favorites selected.' : 'No offers.'} />}
        contentContainerStyle={styles.list}
      />
    </PageSafeArea>
  );
}

interface MerchantRowProps {
  merchant: MerchantListRecord | WatchedMerchant;
  selecting: boolean;
  setSelecting: (selecting: boolean) => void;
}

/** Follows its own merchant's mark, so that a batch of rates draws only the rows that it is about. */
function MerchantRow(props: MerchantRowProps) {
  const { merchantId } = props.merchant;
  // Strictly false, so a merchant whose rates nobody has asked for does not count as fetching. The
  // result is a plain boolean and draws the row again only when it flips.
  const fetchingRates = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRSLoaded[merchantId] === false,
  );
  return <PayMerchantFullListItem {...props} fetchingRates={fetchingRates} />;
}

/**
 * Shown in groups only. In the search an empty View takes its place in the header.
 */
function AllButton({ onPress }: { onPress: () => void }) {
  return (
    <RoundedButton
      size="button4"
      presentation="light"
      buttonText="All"
      leftElement={<Icon type="Feather" name="search" size={14} />}
      onPress={onPress}
    />
  );
}

/**
 * The caller picks the text, because an empty Following list means something else than a group
 * without offers.
 */
function NoMerchants({ text }: { text: string }) {
  return (
    <View style={styles.empty}>
      <Icon type="Feather" name="frown" size={40} />
      <Text center style={typo.p2Bold}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The large bottom padding of list lets the last rows scroll well clear of the screen's lower
 * edge.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: size.fixed.small },
  tags: { gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.small, paddingVertical: 6 },
  list: { paddingHorizontal: size.fixed.small, paddingBottom: 150 },
  picture: { width: '100%', height: 315, borderRadius: 15, marginBottom: size.fixed.small },
  empty: {
    ...layout.center,
    gap: size.fixed.small,
    paddingTop: size.fixed.extraLarge,
    backgroundColor: colors.white,
  },
});
