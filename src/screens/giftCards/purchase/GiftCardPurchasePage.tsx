import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ShakeHandle } from '@/components/amount/useShake';
import { AlertModal } from '@/components/giftCards/AlertModal';
import { GiftCardAmount } from '@/components/giftCards/GiftCardAmount';
import { GiftCardBottomNavBar } from '@/components/giftCards/GiftCardBottomNavBar';
import { GiftCardConfirmationModal } from '@/components/giftCards/GiftCardConfirmationModal';
import { GiftCardEarnWithFlashDeal } from '@/components/giftCards/GiftCardEarnWithFlashDeal';
import { GiftCardFixedDenominations } from '@/components/giftCards/GiftCardFixedDenominations';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { TOP_PADDING } from '@/components/giftCards/purchaseLayout';
import { TapArea } from '@/components/modals/TapArea';
import { TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useFundingSourcesRS, useIsFocused, useModal, useNavigation, useStoreAwareRedirects } from '@/hooks';
import { toOpenConfirmation, useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { DEFAULT_MAX_LIMIT_REMAINING_AMOUNT } from '@/hooks/limits/amountEntry';
import { setFundingSource } from '@/store/actions';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { denominationOf, findFlashDeal, findFreeSource } from './purchaseRules';
import { useDecline } from './useDecline';
import { usePlannedPurchase } from './usePlannedPurchase';
import { usePurchaseLoads } from './usePurchaseLoads';
import { useSmallAmount } from './useSmallAmount';

const { GIFT_CARD } = TransactionType;

/** The amount, what pays it, and the way to the new card. */
export function GiftCardPurchasePage({ merchant }: { merchant: MerchantAndOffersRS }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();

  const display = useRef<ShakeHandle>(null);
  const planned = usePlannedPurchase(merchant, display);
  const { amount, offer, offers, hasFixed, hasVariable, isKeypadOpen, setIsKeypadOpen } = planned;
  const { source, earn, limits, isInvalid, buy } = planned;
  const { transactionAmount, enteredAmount, pickCard, effectiveLimits } = planned.entry;
  const isBoosted = earn.isVoucher && earn.canUseVoucher;
  const boostRate = isBoosted ? earn.cashbackVoucherRewardValue : 0;

  const [isReviewOpen, openReview, closeReview] = useConfirmationModal();
  const [isFlashDealOpen, openFlashDeal, closeFlashDeal] = useModal();
  // An amount that no card has does not concern the cards.
  const denomination = denominationOf(transactionAmount);
  const chosenCard = offers?.fixed?.[denomination] && denomination;
  const flashDeal = findFlashDeal(offers?.fixed, offer, transactionAmount);

  const [chosenSource, setChosenSource] = useState<PaymentMethod | false>(false);
  const { availableFundingSources } = useFundingSourcesRS({
    transactionType: GIFT_CARD,
    allowedPaymentMethodTypes: allPaymentMethods,
    chargeAmount: amount,
  });
  const payment = useKnownSources(({ preferredPaymentMethods, achAccounts }) => ({
    preferredPaymentMethods,
    achAccounts,
  }));
  const { chooseFundingSource } = useStoreAwareRedirects();
  const returnRoute = {
    route: 'GiftCardAmountEntry',
    params: { isConfirmationModalOpen: isReviewOpen },
  } as const;

  const decline = useDecline({
    tryAgain: () => buy(),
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

  const loaded = usePurchaseLoads({ merchant, limits, isVoucher: earn.isVoucher, source });

  const { isSmall, spacer, scrollToTop, scroll } = useSmallAmount();
  function toggleKeypad(): void {
    if (!hasVariable) return;
    if (!isKeypadOpen) scrollToTop();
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
        {...scroll}
        scrollEnabled={!isKeypadOpen}
        stickyHeaderIndices={[0]}
        bounces={false}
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
            invalid={isInvalid}
            cashbackVoucherRewardValue={boostRate}
            isCurrentOfferVariable={!planned.isFixed}
            showingKeyboard={isKeypadOpen}
            isFlashDeal={earn.isFlashDeal}
            scrolled={isSmall}
            onInputPress={toggleKeypad}
          />
        </View>
        {hasFixed ? (
          <GiftCardFixedDenominations
            offers={offers?.fixed}
            enteredAmount={chosenCard}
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
        funding={planned.funding}
        transactionAmount={transactionAmount}
        onEnteredAmount={planned.entry.onEnteredAmount}
        effectiveMaxLimitRemaining={Number(
          effectiveLimits.effectiveMaxLimit?.limit.remainingAmount ?? DEFAULT_MAX_LIMIT_REMAINING_AMOUNT,
        )}
        isNoCent={planned.isNoCent}
        showingKeyboard={isKeypadOpen}
        disabled={planned.entry.disabled}
        isSubmitDisabled={isInvalid}
        handleShouldVerify={() => navigation.navigate('VerifyCIPEntry')}
        onReview={flashDeal ? openFlashDeal : openReview}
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
          payment,
        })}
        isVisible={isReviewOpen}
        onClose={closeReview}
        title={`${merchant.name} giftcard`}
        voucherApplied={isBoosted}
        loading={planned.isLoading}
        offerRate={earn.maxBaseRewardValue}
        purchaseAmount={amount}
        totalCashback={earn.calculatePurchaserReward(amount)[0]}
        voucherRate={earn.cashbackVoucherRewardValue}
        fundingSource={source}
        chargeAmount={planned.funding.chargeAmount}
        feeRate={earn.paymentMethodRateReductionValue}
        hasFlashIcon={earn.isFlashDeal}
        earnWithFlashDealData={flashDeal}
        onAmountEntered={pickCard}
        // A choice counts once. The same account may be chosen again.
        onSwitchFundingSourcePress={(account) => setChosenSource({ ...account })}
        addBankAccount={() => navigation.navigate('ACHIntroductionV2', { returnRoute })}
        onConfirm={(privacy) => {
          closeReview();
          buy(privacy);
        }}
      />
      {planned.isSubmitting && (
        <TransactionAnimation
          rotateText="Completing your purchase"
          transactionType={isBoosted ? 'GIFT_CARD_BOOST' : 'GIFT_CARD'}
        />
      )}
      {/* On iOS a window of a page that lies under another one never opens. */}
      <AlertModal
        {...decline}
        alert={isFocused ? decline.alert : null}
        merchantLogo={merchant.logo_url}
        merchantName={merchant.name}
      />
    </View>
  );
}

const { black_100, black_600, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { flexGrow: 1 },
  rest: { flexGrow: 1 },
});
