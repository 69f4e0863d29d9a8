import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import type { ShakeHandle } from '@/components/amount/useShake';
import { AlertModal } from '@/components/giftCards/AlertModal';
import { GiftCardAmount } from '@/components/giftCards/GiftCardAmount';
import { GiftCardBottomNavBar } from '@/components/giftCards/GiftCardBottomNavBar';
import { GiftCardConfirmationModal } from '@/components/giftCards/GiftCardConfirmationModal';
import { GiftCardEarnWithFlashDeal } from '@/components/giftCards/GiftCardEarnWithFlashDeal';
import { GiftCardFixedDenominations } from '@/components/giftCards/GiftCardFixedDenominations';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { ADDITIONAL_BOTTOM_SPACE, TOP_PADDING } from '@/components/giftCards/purchaseLayout';
import { TapArea } from '@/components/modals/TapArea';
import { TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { TransactionType, TransactionTypeErrors, TransactionValidationEntry } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import {
  useBalance,
  useEarnRS,
  useFundingSourcesRS,
  useIsFocused,
  useLimit,
  useLimitsAndStats,
  useMerchantOfferRS,
  useModal,
  useNavigation,
  usePaymentMethods,
  useStoreAwareRedirects,
  useVoucher,
} from '@/hooks';
import { useFinancialAggregator } from '@/hooks/banks/useFinancialAggregator';
import { toOpenConfirmation, useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { usePurchaseGiftCardRS } from '@/hooks/giftCards/usePurchaseGiftCardRS';
import { DEFAULT_MAX_LIMIT_REMAINING_AMOUNT } from '@/hooks/limits/amountEntry';
import { useMerchantCategoryCodeByAccount } from '@/hooks/merchants/useMerchantCategoryCodeByAccount';
import { setFundingSource } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import {
  findFlashDeal,
  findFreeSource,
  isCardBeyondRange,
  isWithinLimits,
  rangeOf,
  valuesInStock,
} from './purchaseRules';
import { useDecline } from './useDecline';
import { useOfferAmount } from './useOfferAmount';

const { GIFT_CARD } = TransactionType;

/** Scrolled further than this, the page shows its amount small. */
const SCROLLED_FROM = 8;

/** The amount, what pays it, and the way to the new card. */
export function GiftCardPurchasePage({ merchant }: { merchant: MerchantAndOffersRS }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();

  const selection = useMerchantOfferRS();
  const { offer, offers, setSelectedOffer } = selection;
  const inStock = valuesInStock(offers?.fixed);
  const range = rangeOf(offers?.variable);
  const hasFixed = inStock.length > 0;
  const hasVariable = !!offers?.variable;
  const isFixed = offer.denominations_type === 'FIXED';

  const display = useRef<ShakeHandle>(null);
  const {
    transactionAmount,
    comingAmount,
    pickCard,
    enteredAmount,
    onEnteredAmount,
    disabled,
    effectiveLimits,
    checkTransactionAmountValid,
  } = useOfferAmount(selection, display);
  const amount = Number(transactionAmount);
  const isBeyondRange = isCardBeyondRange(comingAmount, inStock, range);
  const [isKeypadOpen, setIsKeypadOpen] = useState(hasVariable && !hasFixed);

  const purchase = usePurchaseGiftCardRS(transactionAmount);
  const source = purchase.fundingSourceInUse;
  const earn = useEarnRS(merchant, false, offer, source);
  const isBoosted = earn.isVoucher && earn.canUseVoucher;
  const boostRate = isBoosted ? earn.cashbackVoucherRewardValue : 0;

  const limits = useLimitsAndStats(
    GIFT_CARD,
    earn.allowedPaymentMethodsByOffer.allowVidazAvu,
    transactionAmount,
    merchant,
    isFixed && (!isKeypadOpen || isBeyondRange) ? inStock : range,
  );
  const isNoCent = offer.denominations_type === 'VARIABLENOCENTS';
  const fundingProblems = purchase.validationErrors.filter(({ validationLocation }) =>
    validationLocation.includes(TransactionValidationEntry.PRE_CONFIRM),
  );
  const isAmountWrong =
    !source ||
    (isNoCent && !Number.isInteger(amount)) ||
    !limits.isLoadedLimitsAndStats ||
    limits.isLoadingLimitsAndStats ||
    !isWithinLimits(checkTransactionAmountValid(transactionAmount), isBeyondRange);
  const invalid = isAmountWrong || fundingProblems.length > 0;

  const [isReviewOpen, openReview, closeReview] = useConfirmationModal();
  const [isFlashDealOpen, openFlashDeal, closeFlashDeal] = useModal();
  const flashDeal = findFlashDeal(offers?.fixed, offer, transactionAmount);

  const [chosenSource, setChosenSource] = useState<PaymentMethod | false>(false);
  const { availableFundingSources } = useFundingSourcesRS({
    transactionType: GIFT_CARD,
    allowedPaymentMethodTypes: allPaymentMethods,
    chargeAmount: amount,
  });
  const { chooseFundingSource } = useStoreAwareRedirects();
  const { getUserSpendPower, spendPowerData, loadingSpendPowerData } = useFinancialAggregator();
  const returnRoute = {
    route: 'GiftCardAmountEntry',
    params: { isConfirmationModalOpen: isReviewOpen },
  } as const;

  const [postPrivacy, setPostPrivacy] = useState<UserPrivacySetting | undefined>(
    () => store.getState().socialNetwork.user?.postPrivacySetting ?? undefined,
  );
  /**
   * The sheet and the decline can outlast what made the purchase valid. Only a missing backup is no obstacle here: on the
   * way to the PIN the member is asked for one.
   */
  function buy(privacy = postPrivacy): void {
    const isRefused = fundingProblems.some(({ type }) => type !== TransactionTypeErrors.BACKUP_REQUIRED);
    if (!isAmountWrong && !isRefused) void purchase.goToPurchaseConfirmation(privacy);
  }

  const decline = useDecline({
    tryAgain: buy,
    switchFundingSource: () =>
      chooseFundingSource({
        transactionType: GIFT_CARD,
        shouldGoBackOnFundingSourceSelected: true,
        allowedPaymentMethodTypes: earn.allowedPurchaseMethodTypes,
        maxPercentageRate: earn.maxBaseRewardValue,
        cashbackVoucherRewardValue: boostRate,
        availableFundingSources,
        chargeAmount: transactionAmount,
        orderAmount: transactionAmount,
        rateService: true,
        returnRoute: toOpenConfirmation(returnRoute),
        onFundingSourceSelected: (picked) => {
          setChosenSource(picked);
          openReview();
        },
      }),
  });

  useLoadsOnOpening(merchant, limits);
  const { updateCashBackVouchers } = useVoucher();
  const { getMcc, data: mccData } = useMerchantCategoryCodeByAccount();
  const ccMerchantAccountId = merchant.merchant_settings?.[0]?.ach_gateway_merchant_account_id;
  useEffect(() => {
    if (earn.isVoucher) void updateCashBackVouchers();
  }, [earn.isVoucher]);
  useEffect(() => {
    if (ccMerchantAccountId) void getMcc({ variables: { ccMerchantAccountId } });
  }, [ccMerchantAccountId]);
  useEffect(() => {
    if (source?.id && source.payment_method_type) {
      void getUserSpendPower(source.id, source.payment_method_type);
    }
  }, [source?.id, source?.payment_method_type]);
  useEffect(() => () => setSelectedOffer({}), []);

  const scroll = useRef<ScrollViewInstance>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  const [spacer, setSpacer] = useState(0);
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const hidden = contentSize.height - layoutMeasurement.height;
    if (spacer === 0 && hidden > 0 && hidden < ADDITIONAL_BOTTOM_SPACE) setSpacer(ADDITIONAL_BOTTOM_SPACE);
    setIsScrolled(contentOffset.y > SCROLLED_FROM);
  }

  function toggleKeypad(): void {
    if (!hasVariable) return;
    if (!isKeypadOpen) scroll.current?.scrollTo({ y: 0, animated: true });
    setIsKeypadOpen(!isKeypadOpen);
  }
  const closeKeypad = () => setIsKeypadOpen(false);

  function leave(): void {
    setChosenSource(false);
    store.dispatch(setFundingSource(null, GIFT_CARD));
    navigation.goBack();
  }

  const fixedOffers = Object.values(offers?.fixed ?? {});
  const isAllFlash = fixedOffers.length > 0 && fixedOffers.every(({ isFlashDeal }) => isFlashDeal);
  const ground = fixedOffers.length === 0 ? white : isAllFlash ? black_100 : black_600;

  return (
    <View style={[styles.page, { paddingTop: top + TOP_PADDING }]}>
      <GiftCardPurchaseHeader logoUrl={merchant.logo_url} goBackAction={leave} />
      <ScrollView
        ref={scroll}
        scrollEnabled={!isKeypadOpen}
        stickyHeaderIndices={[0]}
        bounces={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={{ backgroundColor: ground }}
        contentContainerStyle={styles.content}
      >
        <View>
          <GiftCardAmount
            ref={display}
            displayAmount={transactionAmount}
            hasFixed={hasFixed}
            hasVariable={hasVariable}
            enteredAmount={enteredAmount}
            maxPercentageRate={earn.maxBaseRewardValue}
            invalid={invalid}
            cashbackVoucherRewardValue={boostRate}
            isCurrentOfferVariable={!isFixed}
            showingKeyboard={isKeypadOpen}
            isFlashDeal={earn.isFlashDeal}
            scrolled={isScrolled}
            onInputPress={toggleKeypad}
          />
        </View>
        {hasFixed ? (
          <GiftCardFixedDenominations
            offers={offers?.fixed}
            enteredAmount={transactionAmount}
            showingKeyboard={isKeypadOpen}
            hideKeyboard={closeKeypad}
            onSelect={(card) => {
              pickCard(card);
              closeKeypad();
            }}
          />
        ) : (
          <TapArea onTap={closeKeypad} style={styles.rest} />
        )}
        <View style={{ height: spacer }} />
      </ScrollView>
      <GiftCardBottomNavBar
        transactionAmount={transactionAmount}
        onEnteredAmount={onEnteredAmount}
        effectiveMaxLimitRemaining={Number(
          effectiveLimits.effectiveMaxLimit?.limit.remainingAmount ?? DEFAULT_MAX_LIMIT_REMAINING_AMOUNT,
        )}
        isNoCent={isNoCent}
        showingKeyboard={isKeypadOpen}
        disabled={disabled}
        isSubmitDisabled={invalid}
        handleShouldVerify={() => navigation.navigate('VerifyCIPEntry')}
        onReview={flashDeal ? openFlashDeal : openReview}
        balance={{ amount: spendPowerData.spendPower[source?.id ?? '']?.final_spend_power ?? 0 }}
        canUseVoucher={earn.canUseVoucher}
        cashbackVoucherRewardValue={earn.cashbackVoucherRewardValue}
        explicitlySelectedFundingSource={chosenSource}
        isConfirmationModalOpen={isReviewOpen}
        isVoucher={earn.isVoucher}
        loadingSpendPowerData={loadingSpendPowerData}
        maxBaseRewardValue={earn.maxBaseRewardValue}
        mccData={mccData}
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
            pickCard(flashDeal.denominationForEarnMore);
            openReview();
          }}
        />
      )}
      <GiftCardConfirmationModal
        {...findFreeSource({
          source,
          allowedTypes: earn.allowedPurchaseMethodTypes,
          available: availableFundingSources,
          payment: store.getState().payment,
        })}
        isVisible={isReviewOpen}
        onClose={closeReview}
        title={`${merchant.name} giftcard`}
        voucherApplied={isBoosted}
        loading={purchase.loading || limits.isLoadingLimitsAndStats}
        offerRate={earn.maxBaseRewardValue}
        purchaseAmount={amount}
        totalCashback={earn.calculatePurchaserReward(amount)[0]}
        voucherRate={earn.cashbackVoucherRewardValue}
        fundingSource={source}
        feeRate={earn.paymentMethodRateReductionValue}
        hasFlashIcon={earn.isFlashDeal}
        earnWithFlashDealData={flashDeal}
        onAmountEntered={pickCard}
        // A choice counts once. The same account may be chosen again.
        onSwitchFundingSourcePress={(account) => setChosenSource({ ...account })}
        addBankAccount={() => navigation.navigate('ACHIntroductionV2', { returnRoute })}
        onConfirm={(privacy) => {
          closeReview();
          setPostPrivacy(privacy);
          buy(privacy);
        }}
      />
      {purchase.isSubmitting && (
        <TransactionAnimation
          rotateText="Completing your purchase"
          transactionType={isBoosted ? 'GIFT_CARD_BOOST' : 'GIFT_CARD'}
        />
      )}
      {/* On iOS a window of a page that lies under another one never opens. */}
      <AlertModal {...decline} alert={isFocused ? decline.alert : null} merchantLogo={merchant.logo_url} />
    </View>
  );
}

/** What may have changed since the member was here last. */
function useLoadsOnOpening(
  { name }: MerchantAndOffersRS,
  { resetLimitsAndStats, initLimitsAndStats }: ReturnType<typeof useLimitsAndStats>,
): void {
  const { getPaymentMethods } = usePaymentMethods();
  const { updateLimits } = useLimit();
  const { refreshBalance } = useBalance(false);
  useEffect(() => {
    resetLimitsAndStats();
    void initLimitsAndStats();
    void getPaymentMethods();
    void updateLimits();
    void refreshBalance();
    riskifiedLogRequest(RISKIFIED_VIEW.VIEW_MERCHANT(name ? `/${name.replaceAll(' ', '%20')}` : ''));
  }, []);
}

const { black_100, black_600, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { flexGrow: 1 },
  rest: { flexGrow: 1 },
});
