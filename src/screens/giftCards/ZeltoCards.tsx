/*
 * Draws one paged list of bought cards together with the two sheets that belong to it. Rows,
 * paging and refreshing come in as props, while the chosen card and the open state of both sheets
 * are kept here. A tap on a row opens the card by its type; its options button stores the card and
 * opens the manage sheet, which can in turn open the balance sheet for the same card. Until it is
 * known what the list holds, a placeholder stands in its place and the sheets are not mounted.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { ZeltoCard } from '@/components/giftCards/ZeltoCard';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { UnseenAtFirst } from '@/components/page/UnseenAtFirst';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import type { SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { TransactionType } from '@/constants/appEnums';
import { useDebounced } from '@/hooks/generic/useDebounced';
import { useModal } from '@/hooks/generic/useModal';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import type { ZeltoCardItem } from '@/hooks/giftCards/zeltoCards';
import { checkUserStatus } from '@/hooks/session/useUser';
import { useCardPages } from '@/hooks/virtualCards/useCardPages';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CheckBalanceModal } from './CheckBalanceModal';
import { ManageGiftCardModal } from './ManageGiftCardModal';

/**
 * Also used by MyCards for its tabs. Here it only words the empty message: 'ACTIVE' becomes "No
 * active cards."
 */
export type CardStatus = 'ACTIVE' | 'INACTIVE';

interface Props {
  data: ZeltoCardItem[];
  /** Until the first answer. */
  loading: boolean;
  /**
   * With 'rows' and no cards the list counts as unknown. With 'nextPage' it does not, so the cards
   * already there stay on screen.
   */
  failed?: 'rows' | 'nextPage';
  hasMore: boolean;
  loadMore: (options: { variables: { offset: number; type: string } }) => Promise<void>;
  loadingMore: boolean;
  onRefresh: () => Promise<unknown>;
  cardStatus: CardStatus;
  cardType: string;
}

/**
 * The pause given to both debounced functions below, for the next page and for refreshing.
 */
const PAUSE_MS = 1500;
/** A list that is shorter needs no way back to its top. */
const SHORT_LIST = 10;

/** A list of bought cards: opens them, and offers what can be done with each. */
export function ZeltoCards(props: Props) {
  const { data, loading, failed, hasMore, loadMore, loadingMore, onRefresh, cardStatus, cardType } = props;
  const list = useRef<SmartScrollHandle>(null);
  const { selectPurchasedGiftCardByGiftCardId } = useGiftCard();
  const { goToVirtualCardDetail } = useCardPages();
  // Not cleared when a sheet closes. The balance sheet opens after the manage sheet was told to
  // close, and it still reads its merchant from here.
  const [chosen, setChosen] = useState<ZeltoCardItem>();
  const [isManaging, openManaging, closeManaging] = useModal();
  const [isCheckingBalance, openBalanceCheck, closeBalanceCheck] = useModal();

  // The next page starts where the loaded cards end: with 20 cards loaded the offset is 20.
  const askForMore = useDebounced(() => {
    void loadMore({ variables: { offset: data.length, type: cardType } });
  }, PAUSE_MS);
  const refresh = useDebounced(() => {
    // The client tells of a failure, and the cards stay.
    onRefresh().catch(() => {});
  }, PAUSE_MS);

  // Each type of card has its own page. A gift card without a cardId cannot be looked up, so a tap
  // on it does nothing, and neither does one on a card of some other type.
  function goToCardDetail(card: ZeltoCardItem) {
    if (card.type === TransactionType.GIFT_CARD && card.cardId) {
      void selectPurchasedGiftCardByGiftCardId(card.cardId);
    }
    // The move to the detail page is passed as a callback, so it is checkUserStatus that decides
    // when it runs.
    if (card.type === TransactionType.VIRTUAL_CARD) void checkUserStatus(() => goToVirtualCardDetail(card));
  }

  // The card is set together with the open state, so the sheet shows the rows for the card that
  // was tapped.
  function openOptions(card: ZeltoCardItem) {
    setChosen(card);
    openManaging();
  }

  // Cards in hand always count, even while loading or after a failure. Without cards, loading or a
  // failure of 'rows' means unknown and shows the placeholder; no cards, not loading and no such
  // failure means the list is truly empty and shows the message.
  const isKnown = data.length > 0 || !(loading || failed === 'rows');
  // Undefined rows and an empty array mean different things to this list, hence the distinction
  // above. Leaving out onNextPage is what ends the paging. The way back to the top appears from 11
  // cards on, and only when no more can be loaded.
  return (
    <>
      <PagedList
        ref={list}
        rows={isKnown ? data : undefined}
        keyOf={({ cardId, purchaseId }) => cardId ?? purchaseId}
        renderRow={(card) => (
          <View style={styles.row}>
            <ZeltoCard
              card={card}
              goToCardDetail={() => goToCardDetail(card)}
              openOptions={() => openOptions(card)}
            />
            <Divider />
          </View>
        )}
        failed={failed}
        placeholder={<Loader applyDefaultStyle={false} style={styles.loading} />}
        isLoadingMore={loadingMore}
        onEndReachedThreshold={0.5}
        onNextPage={hasMore ? askForMore : undefined}
        onRefresh={refresh}
        empty={
          <View style={styles.empty}>
            <Icon type="Feather" name="frown" size={40} />
            <Text center style={typo.title4}>
              {`No ${cardStatus.toLowerCase()} cards.`}
            </Text>
          </View>
        }
        bottom={
          !hasMore && data.length > SHORT_LIST ? (
            <ScrollToTop onPress={() => list.current?.scroll({ y: 0 })} />
          ) : null
        }
        contentContainerStyle={styles.content}
      />
      {/* The sheets load lists of their own, which the cards need not wait for. */}
      {isKnown ? (
        <UnseenAtFirst>
          <ManageGiftCardModal
            card={chosen}
            isOpen={isManaging}
            onClose={closeManaging}
            openBalanceModal={openBalanceCheck}
          />
          <CheckBalanceModal
            isOpen={isCheckingBalance}
            onClose={closeBalanceCheck}
            balanceCheckSteps={chosen?.merchant?.balanceCheckSteps}
            balanceCheckPhoneNumber={chosen?.merchant?.balanceCheckPhoneNumber}
            balanceCheckUrl={chosen?.merchant?.balanceCheckUrl}
            merchantName={chosen?.merchant?.name}
          />
        </UnseenAtFirst>
      ) : null}
    </>
  );
}

/**
 * The loader and the empty message both start 100 down, so the content does not jump far when one
 * gives way to the other.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.large },
  row: { paddingHorizontal: size.fixed.regular },
  loading: { ...layout.center, marginTop: 100 },
  empty: {
    ...layout.center,
    gap: size.fixed.small,
    paddingTop: 100,
    backgroundColor: colors.basic.white,
  },
});
