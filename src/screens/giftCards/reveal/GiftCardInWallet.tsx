/*
 * Shows one held gift card as a page, with its code, its facts and the drawers for its balance.
 * The outer component settles which card the page belongs to, calls the caller's callback when the
 * page goes, and clears the selection in the store; the inner one loads the card by its id and
 * draws it. When the proof of identity ends, the page is closed and may be opened again for the
 * same card, with the callback carried over. Within the card one drawer leads to the next, and the
 * first is hidden before the second is asked for.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { openOrTell } from '@/api/openExternal';
import { parseError } from '@/api/parseError';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { ZeltoDrawerModal, type ZeltoDrawerModalHandle } from '@/components/modals/ZeltoDrawerModal';
import { AwayCover } from '@/components/overlays/AwayCover';
import { Page } from '@/components/page/Page';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { removePages } from '@/hooks/app/closePages';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { parseCheck } from '@/hooks/giftCards/cardBalance';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { cardUnavailable, useRevealedCard } from '@/hooks/giftCards/useRevealedCard';
import { endOfGiftCard, GiftCardStatus } from '@/hooks/giftCards/zeltoCards';
import { useOutcomeSeen } from '@/hooks/payments/useOutcomeSeen';
import { useEndOfProof } from '@/hooks/security/useEndOfProof';
import { NavigationService } from '@/navigation/NavigationService';
import { type RootState, store } from '@/store/store';
import { layout } from '@/theme/layout';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { checkVisaPrepaidByOfferStoreId, getGCType } from '@/utils/giftCardLabels';
import { hasBalanceCheck } from '../balanceCheck';
import { CheckBalanceModal } from '../CheckBalanceModal';
import { useNextSheet } from '../useNextSheet';
import { GiftCardBalance } from './GiftCardBalance';
import { GiftCardBalanceBox } from './GiftCardBalanceBox';
import { GiftCardUse } from './GiftCardUse';
import { GiftCardView } from './GiftCardView';
import { OtherOwner, useOtherOwner } from './OtherOwner';
import { PrepaidCard } from './PrepaidCard';
import { RevealFooter } from './RevealFooter';
import { RevealHeader } from './RevealHeader';
import { RevealSecondary } from './RevealSecondary';

export interface GiftCardInWalletParams {
  /** The selected card when it is missing. */
  giftCardId?: string;
  /** Called once, when the page has closed. */
  onFinish?: () => void;
  /** Opens the choices for the balance with the card. */
  updateBalance?: boolean;
  firstTimeViewCard?: boolean;
}

/**
 * Serves as a selector while drawing and is also called on the store directly in callbacks that
 * run later, where the value of an old render could be out of date.
 */
const selectedId = (state: RootState) => state.giftCard.selectedGiftCard.giftCardId;

/** Shows one gift card in full. */
export function GiftCardInWallet() {
  const navigation = useNavigation();
  // As it was drawn: another card's page, which ends with this one, may have closed it a moment ago.
  const isFocused = useIsFocused();
  const { params } = useRoute<RouteProp<{ GiftCardInWallet: GiftCardInWalletParams | undefined }>>();
  const selected = useSelector(selectedId);
  const { selectPurchasedGiftCardByGiftCardId: openGiftCard } = useGiftCard();
  // Fixed at the first render, with the parameter going before the selection. A card selected
  // later does not turn this page into that card's page, which is what lets the comparisons with
  // the store further down tell the two apart.
  const [ownId] = useState(params?.giftCardId ?? selected);

  // Whoever comes back to this page brings parameters of their own. A restored history brings texts.
  const finish = useRef<() => void>(undefined);
  // A ref holds the callback because the cleanup below is created once, at mount, and has to find
  // the latest one. Parameters that come without a function leave the earlier callback in place.
  useEffect(() => {
    if (typeof params?.onFinish === 'function') finish.current = params.onFinish;
  }, [params?.onFinish]);

  // Without an id there is nothing to draw, so the error is reported and the page goes back. The
  // returned cleanup runs when the page is unmounted, whichever way it was left.
  useEffect(() => {
    if (!ownId) {
      parseError(cardUnavailable());
      navigation.goBack();
    }
    return () => {
      // Who has been told that there is no card is in no mood for what follows one.
      if (ownId) finish.current?.();
      // By now another card may have been selected, or this one opened again while its page was sliding away.
      if (selectedId(store.getState()) === ownId && !NavigationService.isOpen('GiftCardInWallet')) {
        store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: {} });
      }
    };
  }, []);

  // The callback is taken out of the ref before the pages are removed. The cleanup then finds
  // nothing to call, and the callback travels on to the reopened page, which calls it when that
  // one closes. Left in the ref, it would run while the member is still busy with the card.
  useEndOfProof(() => {
    const onFinish = finish.current;
    finish.current = undefined;
    // Has to be worked out before removePages, which changes what is in front. It covers the case
    // where this page lies beneath the prepaid page and is not focused itself, yet its card is the
    // selected one.
    const isCelebrated =
      selectedId(store.getState()) === ownId && NavigationService.isInFront('VisaPrepaidIntermediate');
    // Removed ahead of openGiftCard, so that the page opened next is a new one with an id and a
    // callback of its own.
    removePages(navigation, ['GiftCardInWallet', 'VisaPrepaidIntermediate']);
    // Whoever stands at the till is not done with the card: it comes back with the PIN.
    if (ownId && (isFocused || isCelebrated)) void openGiftCard(ownId, { onFinish });
  });

  return (
    <Page>
      {ownId ? <RevealedCard giftCardId={ownId} opensBalance={params?.updateBalance === true} /> : null}
      <AwayCover />
    </Page>
  );
}

/**
 * Wait before the balance choices open by themselves after loading. The steps from one drawer to
 * the next pass no time and leave it to openNext.
 */
const BALANCE_AFTER_MS = 400;

/**
 * True speaks of the card number, false of the PIN.
 */
const setCopyNotification = (isCode: boolean) =>
  showAlert({
    level: ZeltoNotificationLevel.SUCCESS,
    message: `${isCode ? 'Gift card number' : 'Pin'} copied.`,
  });

/**
 * Draws one of three things: the retry view, the loader or the card with its drawers. All hooks
 * stand above the early returns, since React needs them to run in the same order on every render.
 * The drawers are mounted with the card only, so their refs are empty until then and are called
 * with "?.".
 */
function RevealedCard({ giftCardId, opensBalance }: { giftCardId: string; opensBalance: boolean }) {
  const navigation = useNavigation();
  const leave = () => navigation.goBack();
  // The hook is given the way out as well as the id. What is not named here is gathered in
  // actions, such as archive, update, forgetCode and askAgain.
  const { card, GCCodeObj, usageInstructions, loading, ...actions } = useRevealedCard(giftCardId, leave);
  const otherOwner = useOtherOwner(card.accountId);
  // The id is held back while the card loads, so the hook has nothing to go by until loading is
  // over.
  useOutcomeSeen(loading ? undefined : giftCardId);
  // Remembers which question the one entry drawer is asking. Both the wording in the box and the
  // update call read it, so the amount is saved under the same meaning as it was asked for.
  const [spent, setSpent] = useState(true);
  const [isCheckingBalance, openBalanceCheck, closeBalanceCheck] = useModal();
  const balanceEntry = useRef<ZeltoDrawerModalHandle>(null);
  const howToUse = useRef<ZeltoDrawerModalHandle>(null);
  const balanceOptions = useRef<ZeltoDrawerModalHandle>(null);
  const openNext = useNextSheet();

  // Looks at the status of the card and at that of its purchase. A void card shows the notice in
  // place of its code, has no usage instructions and offers no balance choices.
  const { isVoid, notice } = endOfGiftCard(card.status, card.userPurchaseByPurchasedGiftCardId?.status);

  // Waits for the end of loading, because the drawer is not mounted while the loader shows. The
  // ref is read inside the callback and not before, so it is looked up when the sheet is due.
  useEffect(() => {
    if (!loading && opensBalance && !isVoid) openNext(() => balanceOptions.current?.show(), BALANCE_AFTER_MS);
  }, [loading, opensBalance]);

  const merchant = card.merchantByOfferingMerchantId;
  // Used for "Cancel" and as part of the other choices, each of which has to take this drawer away
  // itself.
  const hideOptions = () => balanceOptions.current?.hide();

  // The status read here is that of the current render, so it still tells what the card was before
  // the tap. An archived card is shown as active again and the page stays; any other card is
  // archived and the page is left. The request is not awaited in either case.
  function archive() {
    void actions.archive();
    hideOptions();
    if (card.status === GiftCardStatus.ARCHIVED) actions.showAsActive();
    else leave();
  }

  // The question is set before the entry drawer opens, so the box is mounted with the right
  // wording. True asks for what was spent, false for what remains.
  function editBalance(isSpent: boolean) {
    hideOptions();
    setSpent(isSpent);
    openNext(() => balanceEntry.current?.show());
  }

  // Offered only where hasBalanceCheck holds for the merchant, the same condition under which the
  // modal it opens is mounted.
  function checkBalance() {
    hideOptions();
    openNext(openBalanceCheck);
  }

  // Goes before the loading test, so a failed load that can be repeated shows the retry view
  // whatever loading says. The footer comes along to keep a way out, but without the balance
  // button.
  if (actions.askAgain) {
    return (
      <>
        <View style={styles.notLoaded}>
          <NotLoaded onRetry={actions.askAgain} />
        </View>
        <RevealFooter toggleModel={leave} />
      </>
    );
  }
  if (loading) return <Loader />;
  return (
    <>
      {merchant && (
        <RevealHeader
          name={merchant.name ?? ''}
          type={getGCType(merchant.type)}
          logo={merchant.logoUrl}
          support={() => navigation.navigate('Support')}
        />
      )}
      <ScrollView>
        {otherOwner && <OtherOwner owner={otherOwner} giftCardId={giftCardId} />}
        {isVoid ? (
          <Text center style={styles.notice}>
            {notice}
          </Text>
        ) : checkVisaPrepaidByOfferStoreId(card.offerByOfferId?.externalOfferStoreId) ? (
          <PrepaidCard
            selectedGiftCardInWallet={card}
            GCCodeObj={GCCodeObj}
            askForCode={actions.askForCode}
          />
        ) : (
          <GiftCardView
            GCCodeObj={GCCodeObj}
            selectedGiftCardInWallet={card}
            openLinkedGC={(address) => void openOrTell(address, 'your payment code')}
            setCopyNotification={setCopyNotification}
            askForCode={actions.askForCode}
            giftCardUseModal={{ show: () => howToUse.current?.show() }}
          />
        )}
        <RevealSecondary
          usageInstructions={isVoid ? [] : usageInstructions}
          selectedGiftCardInWallet={card}
        />
      </ScrollView>
      <RevealFooter
        updateBalance={otherOwner || isVoid ? undefined : () => balanceOptions.current?.show()}
        toggleModel={() => {
          // The code is dropped first and the page left after that, so the call is made while this
          // component is still mounted.
          actions.forgetCode();
          leave();
        }}
      />
      <ZeltoDrawerModal
        ref={balanceEntry}
        aria-label="Edit Balance"
        transparent
        height={Math.max(scaleHeight(200), 260)}
        contentComponent={
          <GiftCardBalanceBox
            parseCheck={parseCheck}
            update={(amount) => void actions.update(amount, spent)}
            spent={spent}
            close={() => balanceEntry.current?.hide()}
            currentValue={card.currentValue}
          />
        }
      />
      <ZeltoDrawerModal
        ref={howToUse}
        aria-label="How to use"
        height={scaleHeight(500)}
        contentComponent={<GiftCardUse />}
      />
      {hasBalanceCheck(merchant) && (
        <CheckBalanceModal
          isOpen={isCheckingBalance}
          onClose={closeBalanceCheck}
          balanceCheckSteps={merchant?.balanceCheckSteps}
          balanceCheckPhoneNumber={merchant?.balanceCheckPhoneNumber}
          balanceCheckUrl={merchant?.balanceCheckUrl}
          merchantName={merchant?.name}
        />
      )}
      <ZeltoDrawerModal
        ref={balanceOptions}
        aria-label="Balance"
        transparent
        height={Math.max(scaleHeight(300), 310)}
        contentComponent={
          <GiftCardBalance
            selectedGiftCardInWallet={card}
            close={hideOptions}
            archive={archive}
            editBalance={editBalance}
            checkBalance={hasBalanceCheck(merchant) ? checkBalance : undefined}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  notLoaded: { flex: 1, ...layout.center },
  notice: { ...typo.title4, padding: size.fixed.large },
});
