import { CommonActions } from '@react-navigation/native';
import { useRef } from 'react';
import { hideAlert, showAlert } from '@/api/alerts';
import { isDeclined, tellDeclineElsewhere } from '@/api/declineAlerts';
import graphqlClient from '@/api/graphql/client';
import { codeOf, isRefusal } from '@/api/isRefusal';
import { logInfo } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { redactedJson } from '@/api/redact';
import { currentSession } from '@/api/sessionState';
import { TransactionType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { BackendErrorCode, NotPaidAgain } from '@/errors';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { haptics } from '@/platform/haptics';
import type { PaymentMethod } from '@/store/records/funding';
import type { RateServiceOffer } from '@/store/records/merchants';
import type { SocialUser } from '@/store/records/social';
import { store } from '@/store/store';
import { decimalText } from '@/utils/decimals';
import { checkVisaPrepaidByOfferStoreId } from '@/utils/giftCardLabels';
import { addAmounts, formatCurrency, truncateDecimals } from '@/utils/money';
import { type IsOwn, named, removePages, replacePages } from '../app/closePages';
import { useNavigation } from '../app/navigationHooks';
import { useOwnPages } from '../app/useOwnPages';
import { areUnfinished } from '../app/useUnfinished';
import { usableBoosts } from '../boosts/useBoosts';
import { updateCashBackVouchers } from '../boosts/useVoucher';
import { getPaymentMethodShortTitle } from '../funding/methodTitles';
import { type SelectedFunding, useSelectedFundingSource } from '../funding/useSelectedFundingSource';
import { useRunning } from '../generic/useRunning';
import { type EarnData, usableBoostRate, VOUCHER_CAP_AMOUNT } from '../merchants/earnFigures';
import { renewRates } from '../merchants/rateBatches';
import { pay } from '../payments/pay';
import type { MovementContext } from '../payments/sendMovement';
import { useTransferGate } from '../payments/useTransferGate';
import { privacyToSend } from '../social/usePurchasePrivacy';
import { useHaltNotice } from '../virtualCards/useHaltNotice';
import { promptModals, refreshAfterPurchase, watchPurchase } from './afterPurchase';
import { type GiftCard, PURCHASE_GIFT_CARD, type PurchaseGiftCardInput } from './purchaseDocuments';
import { noteBoughtCard } from './savedCards';

type PostPrivacy = SocialUser['postPrivacySetting'];

/** What is bought, however the offer's record spells it. */
export interface Sale {
  /** Dollars, as typed. */
  amount: number | string;
  partyId?: string;
  merchantId?: string | null;
  merchantName?: string | null;
  offerId?: string | null;
  /** The vendor's own id of the offer. */
  storeId?: string | null;
  currency?: string | null;
  earn: Pick<
    EarnData,
    | 'maxBaseRewardValue'
    | 'isVoucher'
    | 'canUseVoucher'
    | 'cashbackVoucherRewardValue'
    | 'allowedPaymentMethodsByOffer'
  >;
  /** What pays, as the page shows it. */
  funding: SelectedFunding;
  /** By card value. */
  fixedOffers?: Record<string, RateServiceOffer> | null;
  /** Shown on the PIN page. */
  category?: string | null;
  /** Opens when nothing pays yet. Without it the page itself sees to that. */
  chooseFundingSource?: () => void;
}

const { GIFT_CARD } = TransactionType;

/** The pages on which a card is bought. None of them may lie below it. */
const roadToCard = (partyId: string | undefined): RouteName[] => [
  partyId ? 'PurchasePartyGiftCard' : 'GiftCardAmountEntry',
  'TransferConfirmation',
];

/** What pays a gift card. */
export const useCardFunding = (amount: number | string, earn: Sale['earn']) =>
  useSelectedFundingSource({
    transactionType: GIFT_CARD,
    allowVidazAvu: earn.allowedPaymentMethodsByOffer.allowVidazAvu,
    orderAmount: Number(amount),
    maxPercentageRate: earn.maxBaseRewardValue,
    voucherPercentageRate: usableBoostRate(earn),
  });

/** Cards from the warehouse are sold at the rate that it gives for each value. */
function warehouseFields(fixedOffers: Sale['fixedOffers'], value: number) {
  const offer = fixedOffers?.[decimalText(value)];
  const { gc_warehouse_merchant_id: warehouseMerchantId, discount_rate } = offer?.warehouseOfferDetails ?? {};
  if (!warehouseMerchantId) return {};
  return {
    warehouseMerchantId,
    warehouseRewardRate: Number(offer?.rateServiceRate ?? 0),
    warehouseDiscountRate: Number(discount_rate ?? 0),
  };
}

/**
 * The boost that the member was reminded of, unless it has been used since, else the next one. One that runs out at this very
 * moment goes along, since the review has promised it: the service refuses it before it charges.
 */
function boostToSpend(): string | null {
  const { pendingActions, earn } = store.getState();
  const { cashbackVoucherId: reminded } = pendingActions.currentBoostPendingAction;
  const usable = usableBoosts(earn);
  const ids = (usable.length > 0 ? usable : earn.cbVouchers).map(
    ({ cashbackVoucherId }) => cashbackVoucherId,
  );
  return ids.find((id) => id === reminded) ?? ids[0] ?? null;
}

const currentMember = () => {
  const { accountSeats } = store.getState();
  return { seatId: String(accountSeats.selectedSeat.seatId) };
};

/** The service has taken it, or says that it is used up. */
function leaveOutBoost({ cashbackVoucher }: Pick<PurchaseGiftCardInput, 'cashbackVoucher'>): void {
  if (cashbackVoucher) store.dispatch({ type: 'SPEND_VOUCHER', cashbackVoucherId: cashbackVoucher });
}

const isBoostRefused = (error: unknown) => codeOf(error) === BackendErrorCode.CashbackVoucher.USED;

interface Promised {
  reward: number;
  /** Dollars that the balance was to pay. */
  balance: number;
  source: PaymentMethod | null;
}

/**
 * Whoever bought for the cashback learns at once that they earn less, and whose balance was spent elsewhere, that their card or
 * bank has paid more. The review showed whole cents, and another one may get lost where the boost is cut by itself.
 */
function tellWorse({ reward, balance, source }: Promised, card: GiftCard | undefined): void {
  const { seatRewardValue, vidazavuAmount, status } = card?.userPurchaseByPurchasedGiftCardId ?? {};
  const isLess = (amount: typeof seatRewardValue, promised: number) =>
    amount != null && addAmounts(Number(truncateDecimals(promised)), -Number(amount)) > 0.01;
  const insteadOf = (amount: typeof seatRewardValue, promised: number) =>
    `${formatCurrency(Number(amount))}, not ${formatCurrency(Number(truncateDecimals(promised)))}`;
  const earnsLess = isLess(seatRewardValue, reward);
  // Before that the balance may not have been asked yet.
  const paysMore = status === 'COMPLETED' && isLess(vidazavuAmount, balance);
  if (!earnsLess && !paysMore) return;
  const payer = getPaymentMethodShortTitle(source) ?? 'Your payment method';
  const told = [
    paysMore && `Your Zelto balance paid ${insteadOf(vidazavuAmount, balance)}. ${payer} paid the rest.`,
    earnsLess && `This purchase earns ${insteadOf(seatRewardValue, reward)}.`,
  ];
  showAlert({
    level: ZeltoNotificationLevel.WARNING,
    title: paysMore ? 'Your payment has changed' : 'Your cashback has changed',
    message: told.filter(Boolean).join(' '),
    autoDismiss: false,
  });
}

/**
 * Buys one gift card: lets the member prove themselves, charges what pays, and opens the new card. What the member has confirmed
 * is what is sent, whatever changes below the PIN page.
 */
export function useGiftCardSale(sale: Sale) {
  const { amount, partyId, offerId, earn, funding } = sale;
  const navigation = useNavigation();
  const ownPages = useOwnPages(roadToCard(partyId));
  const gate = useTransferGate();
  const tellIfHalted = useHaltNotice();
  const [loading, run] = useRunning();
  const isBoosted = earn.isVoucher && earn.canUseVoucher;
  const { applyBalance, fundingSourceInUse } = funding;
  /** Asks for the proof of what was confirmed last, as it was then. */
  const confirmed = useRef<() => Promise<void>>(undefined);

  /** What the member sees on the page. */
  function paymentOf() {
    const value = Number(amount);
    const balance = funding.availableBalance;
    const input = {
      ...currentMember(),
      value,
      offerId: String(offerId),
      method: 'PURCHASE',
      currency: sale.currency ?? 'USD',
      vidazavu: applyBalance,
      vidazavuAmount: applyBalance ? Math.min(value, balance) : 0,
      ...warehouseFields(sale.fixedOffers, value),
      isPartyPurchase: !!partyId,
      ...(partyId && { exclusiveRateId: partyId }),
      cashbackVoucher: isBoosted ? boostToSpend() : null,
    };
    const merchant = { name: sale.merchantName ?? '' };
    return {
      source: fundingSourceInUse,
      sheet: { merchant, value, balance: applyBalance ? balance : undefined },
      input,
      send: (complete: PurchaseGiftCardInput, context: MovementContext) => {
        logInfo(`buyGCInput${redactedJson(complete)}`);
        return graphqlClient.mutate({
          mutation: PURCHASE_GIFT_CARD,
          variables: { input: complete },
          context,
        });
      },
    };
  }

  /**
   * The purchase pages go with the whole history: nothing may lead back to a PIN pad that buys once more. Of a member who has gone
   * on to something else, by a link for instance, or who has begun something before, only they go, and the way back from the card
   * leads there.
   */
  function openCard(session: number, road: IsOwn, isInFront: boolean): void {
    // A logout closes the card too.
    const onFinish = () => session === currentSession() && promptModals();
    const { giftCardId } = store.getState().giftCard.selectedGiftCard;
    const isPrepaid = !partyId && checkVisaPrepaidByOfferStoreId(sale.storeId);
    if (!isInFront || areUnfinished(NavigationService.openPages().filter((key) => !road({ key })))) {
      replacePages(NavigationService, road, 'GiftCardInWallet', { giftCardId, onFinish });
      if (isPrepaid) void NavigationService.openOver('VisaPrepaidIntermediate');
      return;
    }
    const card = { name: 'GiftCardInWallet', params: { giftCardId, onFinish } };
    const home = { name: 'DrawerNav' };
    const tabs = { name: 'BottomTabNavigator', state: { routes: [{ name: 'TabParty' }] } };
    const party = { name: 'Party', params: { partyId } };
    const homeAtParty = {
      ...home,
      state: { routes: [{ name: 'DrawerNavStack', state: { index: 1, routes: [tabs, party] } }] },
    };
    const routes = [
      partyId ? homeAtParty : home,
      card,
      ...(isPrepaid ? [{ name: 'VisaPrepaidIntermediate' }] : []),
    ];
    navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  }

  const renewStock = () => void (sale.merchantId && renewRates(sale.merchantId));

  async function submitPurchase(
    payment: ReturnType<typeof paymentOf>,
    token?: string,
    postPrivacy?: PostPrivacy,
  ): Promise<void> {
    const session = currentSession();
    const road = ownPages();
    const front = NavigationService.keyInFront();
    // Whoever has gone on to another page by now is not led away from there.
    const page = navigation.isFocused() || road({ key: front ?? '' }) ? front : null;
    const watch = watchPurchase({ ...currentMember(), offerId: String(offerId) });
    hideAlert();
    haptics.selection();
    try {
      const reward = funding.getExtraAmount(amount);
      const input = { ...payment.input, postPrivacy: privacyToSend(postPrivacy) };
      const { data } = await pay('purchaseGiftCard', { ...payment, input, pages: road }, token);
      leaveOutBoost(input);
      const card = data?.purchaseGiftCard?.giftCard?.[0];
      // Without a card its page says so, and must not show one that was open before.
      store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: card ?? {} });
      if (card && sale.merchantId && offerId) noteBoughtCard(card, { merchantId: sale.merchantId, offerId });
      openCard(session, road, page === NavigationService.keyInFront());
      tellWorse({ reward, balance: input.vidazavuAmount, source: payment.source }, card);
      watch.report(card, payment.input);
      refreshAfterPurchase({ isBoosted, isParty: !!partyId });
      renewStock();
    } catch (error) {
      const loggerDetails = { fileName: 'usePurchaseGiftCard', functionName: 'submitPurchase' };
      // What the member should know of a refused or lost request, the client has said.
      parseError(error, { loggerDetails, showNotification: false });
      // What was refused can only be mended on the page below, where a decline is explained too. What was lost can be
      // repeated from where the member is.
      const isPaid = error instanceof NotPaidAgain;
      const isOver = isRefusal(error) || isPaid || isDeclined();
      if (!isOver || session !== currentSession()) return;
      if (!isPaid) removePages(navigation, named(road, 'TransferConfirmation'));
      if (!navigation.isFocused()) tellDeclineElsewhere();
      renewStock();
      // It has gone into a purchase on another phone, and would be refused again.
      if (isBoostRefused(error)) leaveOutBoost(payment.input);
      if (isBoosted) void updateCashBackVouchers();
    } finally {
      watch.stop();
    }
  }

  async function goToPurchaseConfirmation(
    postPrivacy?: PostPrivacy,
    isPartyAnimation = false,
  ): Promise<void> {
    const payment = paymentOf();
    if (await tellIfHalted()) return;
    const { hasPinCode } = store.getState().user.user;
    if (hasPinCode && !funding.isFundingSourceValid && sale.chooseFundingSource) {
      sale.chooseFundingSource();
      return;
    }
    const reward = funding.getExtraAmount(amount);
    const confirmation: Parameters<typeof gate.confirm>[0] = {
      submit: (token, privacy) => run(() => submitPurchase(payment, token, privacy)),
      isBackupValid: funding.isBackupValid,
      transferConfirmationData: {
        transferInformation: [
          { title: 'Total Charge', subTitle: formatCurrency(amount) },
          { title: 'Payment Method', subTitle: getPaymentMethodShortTitle(fundingSourceInUse) ?? '' },
          ...(reward > 0 ? [{ title: 'Rewards', subTitle: formatCurrency(reward) }] : []),
          ...(sale.category ? [{ title: 'Category', subTitle: sale.category }] : []),
        ],
        selectedTransactionPrivacy: postPrivacy,
        loadingText: 'Processing Payment',
        transactionType: GIFT_CARD,
      },
      transferConfirmationAnimationData: {
        animationTransactionType: isPartyAnimation
          ? 'GIFT_CARD_PARTY'
          : isBoosted
            ? 'GIFT_CARD_BOOST'
            : 'GIFT_CARD',
        confirmationText: 'Completing your purchase',
      },
    };
    confirmed.current = () => gate.confirm(confirmation);
    await confirmed.current();
  }

  /**
   * After a vendor that did not answer, and may have sold the card. Only the very same is paid once, whatever the page would sell
   * by now: the price of a party, what is in stock and what the member may spend can have changed by that card.
   */
  async function tryAgain(): Promise<void> {
    if (!(await tellIfHalted())) await confirmed.current?.();
  }

  /** Explains what a boost adds. */
  function goToVoucherToggle(): void {
    const rate = earn.cashbackVoucherRewardValue;
    const capped = formatCurrency((VOUCHER_CAP_AMOUNT / rate) * 100);
    navigation.navigate('GiftCardApplyVoucher', {
      notes: `When you apply a boost, you'll earn an extra ${rate}% cashback on the first ${capped} you spend. If you spend more than ${capped}, the standard cashback rate will apply to rest of your purchase amount.`,
    });
  }

  return {
    goToPurchaseConfirmation,
    tryAgain,
    goToVoucherToggle,
    loading,
    /** It runs on the page itself: no PIN page covers it. */
    isSubmitting: gate.isSubmitting,
    chargeAmount: funding.chargeAmount,
    fundingSourceInUse,
    /** What is wrong with what pays. */
    validationErrors: funding.validationErrors,
  };
}
