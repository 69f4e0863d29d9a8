/*
 * Shows the stores for which a one-time card can be made, with the member's active or inactive
 * cards below. Title, store rail and tabs are built once as `top` and handed to the chosen list,
 * so they scroll along with its rows. The two list components differ in the hook that loads them
 * and share `Cards` for the rest. The stores come from the Redux store, which the rail fills on
 * mounting, and a tap on a store goes through the card gate. Opening a card goes through a check
 * of the member's status.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Divider } from '@/components/dividers/Divider';
import { ZeltoCard } from '@/components/giftCards/ZeltoCard';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PagedList } from '@/components/lists/PagedList';
import { RailNotKnown } from '@/components/notKnown/NotKnown';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TabSwitchGroup } from '@/components/widgets/TabSwitchGroup';
import { TransactionType } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { BankLinkNews } from '@/hooks/app/returnRoute';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { fetchVirtualCardCampaignStories } from '@/hooks/campaigns/useEnrollmentCampaign';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useActiveZeltoCards, useInactiveZeltoCards } from '@/hooks/giftCards/useZeltoCards';
import { checkUserStatus } from '@/hooks/session/useUser';
import { cardNameOf, cardRatesOf, earnText, placeOf } from '@/hooks/virtualCards/cardOffer';
import { useCardGate } from '@/hooks/virtualCards/useCardGate';
import { useVirtualCards } from '@/hooks/virtualCards/useVirtualCards';
import type { Merchant } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { reviewTypesMapper } from './reviewTexts';
import { VirtualCardBankNoticeFooter } from './VirtualCardBankNoticeFooter';

/** With another `forceRefresh` the page loads anew. */
export type VirtualCardEntryParams = BankLinkNews;

const { VIRTUAL_CARD } = TransactionType;

/**
 * The order here is the order of the tabs, as the selected index is found by searching this array.
 * `as const` keeps the values literal, which `ListName` is derived from.
 */
const lists = [
  { label: 'Active', value: 'ACTIVE' },
  { label: 'Inactive', value: 'INACTIVE' },
] as const;
type ListName = (typeof lists)[number]['value'];

/** Where one-time cards are made, and found again. */
export function VirtualCardEntry() {
  // Switching swaps one component type for another, so React mounts the new list from scratch. The
  // `top` inside it is mounted anew too, and `Stores` loads its merchants again. Those already in
  // the Redux store stay visible meanwhile.
  const [shown, setShown] = useState<ListName>('ACTIVE');
  // For the pages that this one leads to.
  useEffect(() => void fetchVirtualCardCampaignStories(), []);
  const top = (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        Pay with a 1-time card
      </Text>
      <Text style={styles.lead}>
        A card number that works once, online and in stores. You’re only charged for what you spend.
      </Text>
      <Stores />
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={typo.h8}>
          Your cards
        </Text>
        <TabSwitchGroup
          options={lists}
          selectedIndex={lists.findIndex(({ value }) => value === shown)}
          selectedTextColor={colors.quarla.functional.black_100}
          onItemPress={setShown}
        />
      </View>
    </>
  );
  return (
    <PlainPage title="1-time cards" alignment="center" hasHelp>
      {shown === 'ACTIVE' ? <ActiveCards top={top} /> : <InactiveCards top={top} />}
    </PlainPage>
  );
}

/**
 * Separate components keep each hook call unconditional and load just the list that is shown. The
 * hook's own name for its rows is replaced by `cards`, so that `Cards` need not know which list it
 * has.
 */
function ActiveCards({ top }: { top: ReactElement }) {
  const { activeCards, ...list } = useActiveZeltoCards(VIRTUAL_CARD);
  return <Cards {...list} top={top} cards={activeCards} empty="No card is waiting to be used." />;
}

function InactiveCards({ top }: { top: ReactElement }) {
  const { inactiveCards, ...list } = useInactiveZeltoCards(VIRTUAL_CARD);
  return <Cards {...list} top={top} cards={inactiveCards} empty="Cards that are over will stand here." />;
}

/**
 * Derived from the hook for active cards. The one for inactive cards has to return the same
 * fields, or `InactiveCards` stops compiling.
 */
type CardList = Omit<ReturnType<typeof useActiveZeltoCards>, 'activeCards'> & {
  cards: ReturnType<typeof useActiveZeltoCards>['activeCards'];
  top: ReactElement;
  empty: string;
};

function Cards({ cards, loading, failed, hasMore, loadMoreCards, loadMoreLoading, top, ...rest }: CardList) {
  const { goToVirtualCardDetail } = useVirtualCards();
  // One lock for the whole list: while one card is being opened, a tap on another does not start a
  // second navigation. `isOpening` shows the loader at the foot.
  const [isOpening, openAlone] = useOneAtATime();
  // Rows are undefined while there is nothing to tell: no cards yet, and loading or failed. An
  // empty array means that the answer came and was empty, which calls for the empty text. Cards
  // already there stay during a reload or after a failure. The next page starts at the number of
  // rows held, so with 20 cards the offset is 20.
  return (
    <PagedList
      rows={cards.length > 0 || !(loading || failed === 'rows') ? cards : undefined}
      keyOf={({ purchaseId }) => purchaseId}
      renderRow={(card) => (
        <View style={styles.row}>
          <ZeltoCard
            card={card}
            goToCardDetail={() => void openAlone(() => checkUserStatus(() => goToVirtualCardDetail(card)))}
            openOptions={() => {}}
          />
          <Divider />
        </View>
      )}
      failed={failed}
      isLoadingMore={loadMoreLoading}
      onNextPage={
        hasMore
          ? () => void loadMoreCards({ variables: { offset: cards.length, type: VIRTUAL_CARD } })
          : undefined
      }
      onRefresh={() => void rest.refetch().catch(() => {})}
      top={top}
      empty={
        <Text center style={styles.empty}>
          {rest.empty}
        </Text>
      }
      bottom={
        <View style={styles.foot}>
          {isOpening && <Loader applyDefaultStyle={false} />}
          <VirtualCardBankNoticeFooter />
        </View>
      }
    />
  );
}

/** The stores for which a card can be made. */
function Stores() {
  const { forceRefresh } = useRoute<'VirtualCardEntry'>().params ?? {};
  const merchants = useSelector(({ virtualCards }: RootState) => virtualCards.virtualCardOffers);
  const { getVirtualCardMerchants } = useVirtualCards();
  // Has three states: undefined before the first answer, then true or false by how the last load
  // went. It is consulted only when there are no merchants to show.
  const [isLoaded, setIsLoaded] = useState<boolean>();
  // Does not go back to undefined at the start, so a retry keeps the failure notice until the new
  // answer is in, without flashing the placeholder.
  const load = async () => setIsLoaded(!!(await getVirtualCardMerchants()));
  // Runs on mounting and again when the page is opened with another `forceRefresh`. The same value
  // twice does not load again.
  useEffect(() => void load(), [forceRefresh]);
  useKeepFresh(load);
  const openPurchase = useCardGate();
  // A lock of its own, apart from the one for the card list. The busy flag is skipped, as the rail
  // shows no loader for it.
  const [, openAlone] = useOneAtATime();

  // Merchants are looked at before the load state, so a failed reload does not take away stores
  // that are already known. With none, undefined gives the placeholder, false the retry notice,
  // and true the maintenance text: the load worked but brought no store.
  if (merchants.length === 0) {
    if (isLoaded === undefined)
      return <RailNotKnown width={120} height={STORE_HEIGHT} radius={20} style={styles.stores} />;
    if (!isLoaded) return <NotLoaded onRetry={() => void load()} />;
    return <Text style={styles.lead}>{reviewTypesMapper('MAINTENANCE')?.text}</Text>;
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.stores}
      aria-label="Create a card for"
    >
      {merchants.map((merchant) => (
        <Store
          key={merchant.merchantId}
          merchant={merchant}
          onPress={() => void openAlone(() => openPurchase(merchant))}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The spoken label replaces the texts inside for screen readers, and names the place where the
 * visible text has the card's name.
 */
function Store({ merchant, onPress }: { merchant: Merchant; onPress: () => void }) {
  return (
    <Touchable
      accessibilityLabel={`Create a card for ${placeOf(merchant)}`}
      onPress={onPress}
      style={styles.store}
    >
      <Thumbnail uri={merchant.logoUrl} size={45} />
      <Text center numberOfLines={2} style={styles.name}>
        {cardNameOf(merchant)}
      </Text>
      <Text style={styles.rate}>{earnText(cardRatesOf(merchant))}</Text>
    </Touchable>
  );
}

/**
 * The style sheet reads this and the height while the module loads, so both must stand above it.
 * `Stores` can use the height from further up because it runs later.
 */
const { black_500 } = colors.quarla.functional;

/** With a name of two lines. */
const STORE_HEIGHT = 153;

/**
 * A store's width of 120 and radius of 20 are repeated by hand in the placeholder of `Stores`.
 * Change them together, or the rail will jump when the merchants arrive.
 */
const styles = StyleSheet.create({
  title: { ...typo.h5, paddingHorizontal: size.fixed.regular, paddingTop: size.fixed.small },
  lead: {
    ...typo.cardBody1,
    color: colors.secondaryText,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  stores: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  store: {
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    width: 120,
    height: STORE_HEIGHT,
    paddingVertical: size.fixed.regular,
    paddingHorizontal: size.fixed.extraSmall,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  name: { ...typo.cardTitle3, flexGrow: 1 },
  rate: typo.title6,
  heading: { gap: size.fixed.small, padding: size.fixed.regular },
  row: { paddingHorizontal: size.fixed.regular },
  empty: { ...typo.p3, color: colors.secondaryText, padding: size.fixed.large },
  foot: { gap: size.fixed.small, paddingVertical: size.fixed.large },
});
