import { useEffect, useRef, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { type PaymentMethodType, PaymentSelectionType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { NavigationService } from '@/navigation/NavigationService';
import { setFundingSource } from '@/store/actions';
import type { Decimal } from '@/store/records/amounts';
import type { AvailableTransactionType } from '@/store/records/funding';
import type { FundingSelection } from '@/store/slices/payment';
import { type StoreState, store } from '@/store/store';
import { useUserAddress } from '../addresses/useUserAddress';
import { useIsFocused } from '../app/navigationHooks';
import { useAskAgain } from '../generic/useAskAgain';
import { getDynamicRates } from './dynamicRates';
import { buildFundingOptions, type FundingOptions } from './fundingOptions';
import { loadMissingWallet } from './loadWallet';
import { useDynamicRates, useDynamicRatesRS } from './useDynamicRates';

interface Transaction {
  transactionType: AvailableTransactionType;
  /** What the transaction accepts. */
  allowedPaymentMethodTypes: readonly PaymentMethodType[] | null | undefined;
  paymentSelectionType?: PaymentSelectionType;
  /** What the source is to be charged, after the in-app balance. */
  chargeAmount?: Decimal | null;
  /** The merchant comes from the rate service. */
  rateService?: boolean;
}

/** The member's funding sources as options of one kind of transaction, and the member's pick among them. */
export function useFundingSources({
  transactionType,
  allowedPaymentMethodTypes,
  paymentSelectionType = PaymentSelectionType.MAIN,
  chargeAmount,
  rateService = false,
}: Transaction) {
  const rates = useDynamicRates();
  const ratesOfService = useDynamicRatesRS();
  const { maxBaseRewardValue, isPaymentRateNotAllowed } = rateService ? ratesOfService : rates;
  const isFocused = useIsFocused();
  const { updateACHAddress } = useUserAddress();
  const held = useSelector(
    ({ payment }: StoreState) => ({
      isLoaded: payment.walletLoaded,
      achAccounts: payment.achAccounts,
      bankCards: payment.bankCards,
      paypalAccounts: payment.paypalAccounts,
      rates: payment.feePercentages[transactionType],
    }),
    shallowEqual,
  );
  const { applePayOptIn, googlePayOptIn } = useSelector(
    ({ nativePayment }: StoreState) => nativePayment,
    shallowEqual,
  );
  const picked = useSelector(
    ({ payment }: StoreState) => payment.fundingSources[transactionType].selectedFundingSource,
  );
  const [built, setBuilt] = useState<{ from: unknown[]; options: FundingOptions | null }>({
    from: [],
    options: null,
  });

  const setSelectedFundingSource = (option: FundingSelection['selectedFundingSource']) => {
    store.dispatch(setFundingSource(option, transactionType));
  };

  function build(): FundingOptions | null {
    // What is not loaded is unknown, not empty: nobody with three cards is told to add one.
    if (!held.isLoaded) return null;
    if (!held.rates) return built.options;
    const { user, payment } = store.getState();
    return buildFundingOptions(held, {
      transactionType,
      allowedPaymentMethodTypes,
      chargeAmount,
      tier1Spent: user.user.totalTier1LimitSpent,
      rates: held.rates,
      blockedPaymentTypes: payment.blockedPaymentTypes,
      applePayOptIn,
      googlePayOptIn,
      isRateNotAllowed: isPaymentRateNotAllowed,
      relink: (returnRoute) => void NavigationService.navigate('ACHIntroduction', { returnRoute }),
      addAddress: updateACHAddress,
      pick: setSelectedFundingSource,
    });
  }

  // An amount that is being typed must not move the options about, so it counts only when one of these changes.
  const from = [...Object.values(held), applePayOptIn, googlePayOptIn, maxBaseRewardValue];
  if (from.some((value, index) => value !== built.from[index])) setBuilt({ from, options: build() });

  const hasAskedForRates = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  async function load(): Promise<void> {
    setHasFailed(false);
    const hasRates = transactionType !== TransactionType.WITHDRAW;
    const needsRates = hasRates && !(hasAskedForRates.current && held.rates);
    hasAskedForRates.current = true;
    await Promise.all([loadMissingWallet(), needsRates && getDynamicRates(transactionType)]);
    const { walletLoaded, feePercentages } = store.getState().payment;
    setHasFailed(!walletLoaded || (hasRates && !feePercentages[transactionType]));
  }
  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused]);

  useAskAgain(isFocused && hasFailed, load);

  const available = built.options?.availableFundingSources ?? null;
  const unavailable = built.options?.unavailableFundingSources ?? null;

  useEffect(() => {
    // Two pages on the stack that allow different sources would undo each other's pick.
    if (!isFocused || !picked?.id || !available || transactionType === TransactionType.VIRTUAL_CARD) return;
    if (!available.some(({ id }) => id === picked.id)) setSelectedFundingSource(null);
  }, [isFocused, picked, available]);

  const isSomeKindMissing = allPaymentMethods.some((type) => !allowedPaymentMethodTypes?.includes(type));

  return {
    availableFundingSources: available,
    unavailableFundingSources: unavailable,
    paymentConfig: {
      targetFundingSource: picked,
      updateFundingSource: setFundingSource,
      subType: transactionType,
    },
    isFirstLoad: !built.options,
    /** The first load did not bring what is needed. */
    hasFailed: hasFailed && !built.options,
    load,
    setSelectedFundingSource,
    hasUnavailableFundingSources:
      paymentSelectionType === PaymentSelectionType.MAIN && (!!unavailable?.length || isSomeKindMissing),
  };
}

/** The same where the merchant comes from the rate service. */
export const useFundingSourcesRS = (transaction: Transaction) =>
  useFundingSources({ ...transaction, rateService: true });
