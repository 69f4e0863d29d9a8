/*
 * Draws the sale of one merchant's gift card: amount and card values on top, the payment bar at
 * the foot, and the flash deal and review sheets over them. The plan from usePlannedPurchase feeds
 * all of these, so they agree on the amount, the earnings and the paying source. The way on leads
 * through the flash deal sheet if a better card is near, otherwise straight to the review. Only
 * the review is handed `buy`, so neither the bar nor the flash deal sheet starts a sale by itself.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ShakeHandle } from '@/components/amount/useShake';
import { AmountAndCards } from '@/components/giftCards/AmountAndCards';
import { GiftCardBottomNavBar } from '@/components/giftCards/GiftCardBottomNavBar';
import { GiftCardEarnWithFlashDeal } from '@/components/giftCards/GiftCardEarnWithFlashDeal';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { PurchaseReview } from '@/components/giftCards/PurchaseReview';
import { TOP_PADDING } from '@/components/giftCards/purchaseLayout';
import { UnseenAtFirst } from '@/components/page/UnseenAtFirst';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { usePickForThisShop } from '@/hooks/funding/usePickForThisPurchase';
import { useModal } from '@/hooks/generic/useModal';
import { highestAmount } from '@/hooks/limits/amountEntry';
import { useWayOn } from '@/hooks/limits/typedAmount';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import type { PaymentMethod } from '@/store/records/funding';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { denominationOf } from './purchaseRules';
import { useFlashDeal } from './useFlashDeal';
import { usePlannedPurchase } from './usePlannedPurchase';
import { usePurchaseLoads } from './usePurchaseLoads';

/** The amount, what pays it, and the way to the new card. */
export function GiftCardPurchasePage({ merchant }: { merchant: MerchantAndOffersRS }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  // One ref for both ends: AmountAndCards receives it as `display`, and the amount entry reaches
  // the same handle through usePlannedPurchase. It is null before the first mount.
  const display = useRef<ShakeHandle>(null);
  const planned = usePlannedPurchase(merchant, display);
  const { offers, hasFixed, hasVariable, isKeypadOpen, setIsKeypadOpen } = planned;
  const { source, earn, limits, isInvalid, buy } = planned;
  const { transactionAmount, typed, enteredAmount, pickCard, effectiveLimits } = planned.entry;
  // Both must hold: the offer has a boost and the member can use it. It decides nothing but the
  // animation of the review.
  const isBoosted = earn.isVoucher && earn.canUseVoucher;

  const [isReviewOpen, openReview, closeReview] = useConfirmationModal();
  const [isFlashDealOpen, openFlashDeal, closeFlashDeal] = useModal();
  // An amount that no card has does not concern the cards.
  const denomination = denominationOf(transactionAmount);
  // An amount of "25.50" is looked up as "25.5" and marks that card. With no offer under that key
  // the result is undefined and no card is marked. Stock is not asked here.
  const chosenCard = offers?.fixed?.[denomination] && denomination;
  // Needs the whole plan, because a deal counts only if its extra dollars exceed those of the
  // present funding. It is undefined when there is no such deal or the member can't pay it.
  const flashDeal = useFlashDeal(merchant, planned);

  // The target is chosen anew on each render, so it follows the amount. Going on from the flash
  // deal sheet without the deal opens the same review with the amount unchanged.
  const wayOn = useWayOn(planned.entry, !isInvalid, flashDeal ? openFlashDeal : openReview);

  // False means that nobody has chosen a source by hand. The bar and the review both set it, while
  // what really pays is `source` from the plan.
  const [chosenSource, setChosenSource] = useState<PaymentMethod | false>(false);
  // Carries the present state of the review, so that a member who leaves with it open can come
  // back to it. `as const` keeps the route name a literal type.
  const returnRoute = {
    route: 'GiftCardAmountEntry',
    params: { merchantId: merchant.merchant_id, isConfirmationModalOpen: isReviewOpen },
  } as const;
  // Goes by the source in use, not the one chosen by hand. The result is spread into the bar as
  // its props.
  const loaded = usePurchaseLoads({ merchant, limits, isVoucher: earn.isVoucher, source });

  usePickForThisShop();

  const fixedOffers = Object.values(offers?.fixed ?? {});
  // `every` is true for an empty list, hence the check of the length. Cards of 25 and 50 that are
  // both flash deals give black_100, one ordinary card among them gives black_600, and no fixed
  // offers at all give white. Sold-out cards count too, unlike in `hasFixed`.
  const isAllFlash = fixedOffers.length > 0 && fixedOffers.every(({ isFlashDeal }) => isFlashDeal);
  const ground = fixedOffers.length === 0 ? white : isAllFlash ? black_100 : black_600;

  return (
    <View style={[styles.page, { paddingTop: top + TOP_PADDING }]}>
      <GiftCardPurchaseHeader logoUrl={merchant.logo_url} />
      <AmountAndCards
        display={display}
        displayAmount={transactionAmount}
        typed={typed}
        hasFixed={hasFixed}
        hasVariable={hasVariable}
        enteredAmount={enteredAmount}
        maxPercentageRate={earn.maxBaseRewardValue}
        invalid={isInvalid}
        cashbackVoucherRewardValue={usableBoostRate(earn)}
        isCurrentOfferVariable={!planned.isFixed}
        isKeypadOpen={isKeypadOpen}
        setIsKeypadOpen={setIsKeypadOpen}
        isFlashDeal={earn.isFlashDeal}
        offers={offers?.fixed}
        chosenCard={chosenCard}
        onCardChosen={pickCard}
        backgroundColor={ground}
      />
      <GiftCardBottomNavBar
        funding={planned.funding}
        transactionAmount={transactionAmount}
        typed={typed}
        onEnteredAmount={planned.entry.onEnteredAmount}
        effectiveMaxLimitRemaining={highestAmount(effectiveLimits.effectiveMaxLimit)}
        isNoCent={planned.isNoCent}
        showingKeyboard={isKeypadOpen}
        disabled={planned.entry.disabled}
        handleShouldVerify={() => navigation.navigate('VerifyCIPEntry')}
        wayOn={wayOn}
        {...loaded}
        canUseVoucher={earn.canUseVoucher}
        cashbackVoucherRewardValue={earn.cashbackVoucherRewardValue}
        explicitlySelectedFundingSource={chosenSource}
        isConfirmationModalOpen={isReviewOpen}
        isVoucher={earn.isVoucher}
        maxBaseRewardValue={earn.maxBaseRewardValue}
        returnRoute={returnRoute}
        allowedPurchaseMethodTypes={earn.allowedPurchaseMethodTypes}
        onFundingSourceSelected={setChosenSource}
      />
      {flashDeal && (
        <GiftCardEarnWithFlashDeal
          {...flashDeal}
          isVisible={isFlashDealOpen}
          onClose={closeFlashDeal}
          onContinuePress={openReview}
          onAddPress={() => {
            // The picked card becomes the amount only some renders later, yet the review opens at
            // once. Going from 20 to a deal of 22, `comingAmount` is already 22 while the amount
            // is still 20, and `isAmountComing` tells the review so.
            pickCard(flashDeal.denominationForEarnMore);
            openReview();
          }}
        />
      )}
      <UnseenAtFirst>
        <PurchaseReview
          rateService
          merchantName={merchant.name}
          merchantLogo={merchant.logo_url}
          amount={transactionAmount}
          earn={earn}
          source={source}
          chargeAmount={planned.funding.chargeAmount}
          onSourceChosen={setChosenSource}
          returnRoute={returnRoute}
          isVisible={isReviewOpen}
          onOpen={openReview}
          onClose={closeReview}
          loading={planned.isLoading}
          isAmountComing={planned.entry.comingAmount !== transactionAmount}
          hasFlashIcon={earn.isFlashDeal}
          earnWithFlashDealData={flashDeal}
          onAmountEntered={pickCard}
          buy={buy}
          tryAgain={planned.tryAgain}
          isSubmitting={planned.isSubmitting}
          animation={isBoosted ? 'GIFT_CARD_BOOST' : 'GIFT_CARD'}
        />
      </UnseenAtFirst>
    </View>
  );
}

const { black_100, black_600, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
});
