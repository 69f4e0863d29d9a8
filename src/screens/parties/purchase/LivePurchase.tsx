/*
 * Sells the gift card of a running party from sheets that lie over its page. PartyModal leads
 * either to the confirmation sheet or on to the shop; the confirmation calls buy, which checks
 * offer, sale and funding source before it starts the purchase. PurchaseDecline takes over when a
 * payment fails, and can open the confirmation again. The chosen shop and offer are shared by the
 * whole app, so they are set while this page is in front and cleared when it goes, unless the page
 * for another amount is open.
 */
import { useEffect, useRef, useState } from 'react';
import { FundingSourceConfirmationModal } from '@/components/funding/FundingSourceConfirmationModal';
import { PurchaseDecline } from '@/components/giftCards/PurchaseDecline';
import { TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import { PartyModal, type PartyModalProps } from '@/components/parties/PartyModal';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { SelectAmountDenomType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { stopsPayment } from '@/hooks/funding/transactionValidations';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { usePickForThisShop } from '@/hooks/funding/usePickForThisPurchase';
import { useRunning } from '@/hooks/generic/useRunning';
import { usePurchaseGiftCard } from '@/hooks/giftCards/usePurchaseGiftCard';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import { setSelectedOffer } from '@/hooks/merchants/selectedOffer';
import { useEarn } from '@/hooks/merchants/useEarn';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { useMerchantOffer } from '@/hooks/merchants/useMerchantOffer';
import { useIsSelling } from '@/hooks/parties/usePartyStage';
import { NavigationService } from '@/navigation/NavigationService';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { formatCurrency } from '@/utils/money';
import { PartyOffer, useIsPartyOfferChosen } from './PartyOffer';
import { useRegularMerchant } from './useRegularMerchant';

interface LivePurchaseProps {
  party: PurchasePartyRecord;
  /**
   * The live price, which can change while the confirmation is open.
   */
  currentPrice: number;
  sheet: Pick<PartyModalProps, 'selectedModal' | 'isVisible' | 'onClose'>;
  handleSelectedModal: PartyModalProps['handleSelectedModal'];
  /** Which of the page's buttons has been pressed. */
  amountKind?: SelectAmountDenomType;
  /**
   * Told true while the confirmation is open or the purchase runs, and false again when this
   * component goes.
   */
  onPaying: (isPaying: boolean) => void;
}

/** What the member reads on the open sheet is what they pay, whatever others buy meanwhile. */
function usePriceAsRead(current: number, isReading: boolean): number {
  const [price, setPrice] = useState(current);
  // Setting state while rendering makes React render again at once, so no old price is painted. If
  // the sheet opens at 25 and the price moves to 30, the hook goes on returning 25; when the sheet
  // closes, it returns 30 and stores it.
  if (!isReading && price !== current) setPrice(current);
  return isReading ? price : current;
}

/** All that lies over a running party: its sheets, and the purchase of its gift card at the highest price. */
export function LivePurchase({
  party,
  currentPrice,
  sheet,
  handleSelectedModal,
  amountKind,
  onPaying,
}: LivePurchaseProps) {
  const { exclusive_rate_id: partyId, merchant_id, vendor_id, denominations_type } = party;
  const isFocused = useIsFocused();
  const [isOpen, open, close] = useConfirmationModal();
  useUnfinished(isOpen);
  const isSelling = useIsSelling(party);
  // The page below tells why nothing is sold any more.
  useEffect(() => {
    // This shuts only the sheet. A purchase that buy has already handed to run is not stopped
    // here.
    if (!isSelling) close();
  }, [isSelling]);
  const price = usePriceAsRead(currentPrice, isOpen);
  const purchase = usePurchaseGiftCard(useRef(null), price, partyId);
  const [isConfirming, run] = useRunning();
  // Both are needed: buy closes the sheet before it runs the purchase, so isOpen alone would turn
  // false while the payment is still under way.
  const isPaying = isOpen || isConfirming;
  useEffect(() => {
    onPaying(isPaying);
    // The clean-up also runs on unmount, so the page is not left believing that a payment goes on.
    return () => onPaying(false);
  }, [isPaying]);
  const { merchant, offer } = useMerchantOffer();
  const earn = useEarn(merchant, false, offer, purchase.fundingSourceInUse, party);
  const isOfferChosen = useIsPartyOfferChosen(party);
  const regular = useRegularMerchant(merchant_id);
  const { fetchAndSelectMerchantByMerchantId, fetchAndSelectMerchantByMerchantIdForParty } = useMerchant();
  const { availableFundingSources } = useFundingSources({
    transactionType: TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes: earn.allowedPurchaseMethodTypes ?? allPaymentMethods,
    chargeAmount: price,
  });

  usePickForThisShop();

  // With false this only chooses the party's shop and offer; with true it also moves on to the
  // shop's page.
  const selectMerchant = (navigate: boolean) =>
    void fetchAndSelectMerchantByMerchantIdForParty(
      merchant_id ?? '',
      vendor_id ?? '',
      partyId,
      denominations_type ?? '',
      navigate,
    );
  useEffect(() => {
    // Focus is not among the dependencies, so coming back to this page does not run this again.
    // PartyOffer, which is mounted below only while the page is in front, makes the choice anew
    // then.
    if (isFocused) selectMerchant(false);
  }, [merchant_id, partyId, vendor_id]);

  // The empty dependency list makes this run at unmount alone, and the navigation is asked at that
  // moment, not when the page opened.
  useEffect(
    () => () => {
      // The page for another amount sells by the same choice.
      if (!NavigationService.isOpen('PurchasePartyGiftCard')) setSelectedOffer({});
    },
    [],
  );

  /** As it was picked for this purchase, if it was. */
  const [postPrivacy, setPostPrivacy] = useState<UserPrivacySetting>();
  function buy(privacy = postPrivacy): void {
    // Kept before the checks, so that a pick survives when the sheet has to open again. A later
    // call without an argument uses it by default.
    setPostPrivacy(privacy);
    // The purchase works with the offer chosen in the store. If that is not one of the party's, or
    // the sale has ended, nothing may be charged.
    if (!isOfferChosen || !isSelling) return;
    // The sheet can outlast what could pay. It says why.
    if (purchase.validationErrors.some(stopsPayment)) {
      open();
      return;
    }
    close();
    // The purchase object belongs to the render in which the sheet was open, so it was made with
    // the price the member read, even though close() lets the price move on.
    void run(() => purchase.goToPurchaseConfirmation(privacy, true));
  }

  const name = party.merchant_name ?? '';
  // This page knows the price. That of the gift card would ask for an amount.
  const returnRoute = { route: 'Party', params: { partyId } } as const;
  // A single denomination is bought right here through the confirmation. For another kind of
  // amount, or none set, onOpenPrepayment goes to a page where the amount is chosen.
  return (
    <>
      {isFocused && <PartyOffer party={party} />}
      <PartyModal
        {...sheet}
        partyData={party}
        handleSelectedModal={handleSelectedModal}
        onOpenPrepayment={() =>
          amountKind === SelectAmountDenomType.SINGLE_DENOMINATION ? open() : selectMerchant(true)
        }
        merchantName={regular?.name}
        maxUserRewardValue={Number(
          regular?.offerByActiveOffer?.offerRatesByOfferIdList?.[0]?.maxUserRewardValue ?? 0,
        )}
        onContinue={() => {
          // This is the way to the shop's regular offer, outside the party. Without a merchant_id
          // the sheet just closes.
          sheet.onClose();
          if (merchant_id) void fetchAndSelectMerchantByMerchantId(merchant_id, true);
        }}
      />
      {/* Also while it is closed: it picks what pays. */}
      <FundingSourceConfirmationModal
        isModalOpen={isOpen}
        closeModal={close}
        transactionType={TransactionType.GIFT_CARD}
        transactionAmount={price}
        titleText={`${name} Gift Card`}
        merchantName={name}
        confirmText={`We will charge you ${formatCurrency(price)}. Use the gift card to pay at ${name}.`}
        theme="multi2"
        allowedPaymentMethodTypes={earn.allowedPurchaseMethodTypes}
        loading={purchase.loading || !isOfferChosen}
        maxPercentageRate={earn.maxBaseRewardValue}
        cashbackVoucherRewardValue={usableBoostRate(earn)}
        returnRoute={returnRoute}
        isFirstToTell
        confirmAction={buy}
      />
      {purchase.isSubmitting && (
        <TransactionAnimation rotateText="Completing your purchase" transactionType="GIFT_CARD_PARTY" />
      )}
      <PurchaseDecline
        merchantName={name}
        merchantLogo={party.logo_url.uri}
        amount={price}
        earn={earn}
        availableFundingSources={availableFundingSources}
        returnRoute={returnRoute}
        onSourceChosen={() => {
          // Another source does not pay at once: the confirmation opens again, and the member has
          // to confirm there.
          open();
          return { success: true };
        }}
        tryAgain={() => void run(purchase.tryAgain)}
      />
    </>
  );
}
