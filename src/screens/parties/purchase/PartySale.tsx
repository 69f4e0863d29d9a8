/*
 * Lets the member pick or type an amount, choose what pays, review and buy a party's gift card.
 * usePartyPurchase holds the amount, the earnings, the funding and the purchase itself; this
 * component adds what is open on screen and passes it all down. The amount goes from the cards or
 * the keypad into entry, then through useWayOn to the review, whose buy starts the purchase. When
 * the sale ends, the amount gives way to NoLongerOnSale.
 */
import { useEffect, useRef, useState } from 'react';
import type { ShakeHandle } from '@/components/amount/useShake';
import { AmountAndCards } from '@/components/giftCards/AmountAndCards';
import { GiftCardBottomNavBar } from '@/components/giftCards/GiftCardBottomNavBar';
import { PurchaseReview } from '@/components/giftCards/PurchaseReview';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePickForThisPurchase } from '@/hooks/funding/usePickForThisPurchase';
import { useModal } from '@/hooks/generic/useModal';
import { highestAmount } from '@/hooks/limits/amountEntry';
import { useWayOn } from '@/hooks/limits/typedAmount';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import type { PaymentMethod } from '@/store/records/funding';
import { NoLongerOnSale } from './NoLongerOnSale';
import { type PartyOnSale, usePartyPurchase } from './usePartyPurchase';

/** The amount, what pays it, and the way to the new card. */
export function PartySale(props: PartyOnSale) {
  const { party } = props;
  const navigation = useNavigation();
  // Shared between the purchase hook and the amount on screen: AmountAndCards gets the ref as its
  // display, and the hook can reach that handle.
  const display = useRef<ShakeHandle>(null);
  const purchase = usePartyPurchase(props, display);
  const { entry, earn, funding, hasFixed, isInvalid } = purchase;
  const { transactionAmount } = entry;
  // Until then the boost is that of another shop.
  const boostRate = purchase.isOfferChosen ? usableBoostRate(earn) : 0;

  // hasFixed counts only for the first render. Fixed cards start with the keypad closed, free
  // amounts with it open; afterwards the member's own opening and closing decides.
  const [isKeypadOpen, setIsKeypadOpen] = useState(!hasFixed);
  const [isReviewOpen, openReview, closeReview] = useModal();
  useEffect(() => {
    // PurchaseReview stays mounted below whether or not the party sells, so it would lie open over
    // NoLongerOnSale if it were not closed here.
    if (!purchase.isSelling) closeReview();
  }, [purchase.isSelling]);
  // The review is reached through this, and an invalid amount does not count as ready for it.
  const wayOn = useWayOn(entry, !isInvalid, openReview);
  // False until the member picks a source by hand. Both the bottom bar and the review can set it,
  // so a source picked in the one is known to the other.
  const [chosenSource, setChosenSource] = useState<PaymentMethod | false>(false);
  usePickForThisPurchase();
  // Built anew on each render, so the flag tells whether the review is open at the moment the
  // member leaves, for example to link a bank.
  const returnRoute = {
    route: 'PurchasePartyGiftCard',
    params: {
      isConfirmationModalOpen: isReviewOpen,
      partyId: party.exclusive_rate_id,
      vendorId: party.vendor_id,
    },
  } as const;

  // hasFixed settles the kind of sale: the variable props are its opposite, so a party offers
  // either cards or free amounts, not both. The review shows as loading until the party's offer is
  // chosen, because until then the purchase would use another one.
  return (
    <>
      {purchase.isSelling ? (
        <>
          <AmountAndCards
            isParty
            display={display}
            displayAmount={transactionAmount}
            typed={entry.typed}
            enteredAmount={entry.enteredAmount}
            hasFixed={hasFixed}
            hasVariable={!hasFixed}
            isCurrentOfferVariable={!hasFixed}
            maxPercentageRate={earn.maxBaseRewardValue}
            cashbackVoucherRewardValue={boostRate}
            invalid={isInvalid}
            isKeypadOpen={isKeypadOpen}
            setIsKeypadOpen={setIsKeypadOpen}
            offers={purchase.cards}
            chosenCard={transactionAmount}
            onCardChosen={purchase.chooseCard}
          />
          <GiftCardBottomNavBar
            isParty
            rateService={false}
            funding={funding}
            transactionAmount={transactionAmount}
            typed={entry.typed}
            onEnteredAmount={entry.onEnteredAmount}
            effectiveMaxLimitRemaining={highestAmount(entry.effectiveLimits.effectiveMaxLimit)}
            isNoCent={purchase.isNoCent}
            showingKeyboard={isKeypadOpen}
            disabled={entry.disabled}
            handleShouldVerify={() => navigation.navigate('VerifyCIPEntry')}
            wayOn={wayOn}
            loadingSpendPowerData={false}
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
        </>
      ) : (
        <NoLongerOnSale party={party} />
      )}
      <PurchaseReview
        merchantName={party.merchant_name}
        merchantLogo={party.logo_url.uri}
        amount={transactionAmount}
        earn={earn}
        source={funding.fundingSourceInUse}
        chargeAmount={funding.chargeAmount}
        onSourceChosen={setChosenSource}
        returnRoute={returnRoute}
        isVisible={isReviewOpen}
        onOpen={openReview}
        onClose={closeReview}
        loading={purchase.isLoading || !purchase.isOfferChosen}
        onAmountEntered={entry.pickAmount}
        buy={purchase.buy}
        tryAgain={purchase.tryAgain}
        isSubmitting={purchase.isSubmitting}
        animation="GIFT_CARD_PARTY"
      />
    </>
  );
}
