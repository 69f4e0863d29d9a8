import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { TransactionType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { FundingSourceOption } from '@/store/records/funding';
import {
  removeOffer,
  removeTierSpend,
  setMaxLimit,
  setMinLimit,
  storeOffer,
  storeTierSpend,
} from '@/store/slices/limitsAndStats';
import { type RootState, store } from '@/store/store';
import { useIsFocused, useNavigation } from '../app/navigationHooks';
import { useKeepFresh } from '../app/useKeepFresh';
import { useSelectedFundingSource } from '../funding/useSelectedFundingSource';
import { renewBalance } from '../wallet/useBalance';
import { bindingLimits, checkSpendLimitReached, offerCategory, tierSpendCategory } from './limitRules';
import {
  GET_LIMITS_AND_STATS,
  GET_LIMITS_AND_STATS_WITH_USER_SPEND,
  GET_PARTY_LIMITS_AND_STATS_WITH_USER_SPEND,
} from './limitsAndStatsDocuments';
import { loadLimits, loadTransactionLimits, ownsLimits, startLimits } from './loadLimits';
import { updateLimits } from './useLimit';

const held = () => store.getState().limitsAndStats;

/** A report that cannot be read must not take the amount page down with it. */
function attempt(functionName: string, step: () => void): void {
  try {
    step();
  } catch (error) {
    logError(error, { fileName: 'useLimitsAndStats', functionName });
  }
}

const storeBindingLimits = () =>
  attempt('calculateMinAndMaxLimits', () => {
    const { limitsAndStats, minLimit, maxLimit } = held();
    const binding = bindingLimits(limitsAndStats);
    if (binding.minLimit !== minLimit) store.dispatch(setMinLimit(binding.minLimit));
    if (binding.maxLimit !== maxLimit) store.dispatch(setMaxLimit(binding.maxLimit));
  });

interface Limited {
  transactionType: TransactionType;
  /** What pays. */
  source: FundingSourceOption | null;
  merchant?: { merchantId?: string | null; merchant_id?: string | null } | null;
  offerDenominations?: readonly Decimal[] | null;
}

/**
 * Keeps the limits of an amount page: those of the backend, of a limited funding source and of the offer. When the
 * page first shows it calls `resetLimitsAndStats` and then one of the two that load; the rest happens here. The page
 * stays disabled while the limits are loading or not loaded.
 */
export function useLimitsOf({ transactionType, source, merchant, offerDenominations }: Limited) {
  const paymentMethodType = source?.payment_method_type;
  const report = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.limitsAndStats);
  const isLoadingLimitsAndStats = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.loading);
  const isLoadedLimitsAndStats = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.loaded);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const page = useRef({});
  /** What this page has asked for, to be asked again when it comes back to another page's limits. */
  const asked = useRef<{ partyId?: string }>(undefined);
  /** The kind of source whose limits were asked for last. */
  const askedType = useRef(paymentMethodType);

  const keepTierSpend = () =>
    attempt('createAndStoreTierSpendCategory', () => {
      const { tierSpend, tier1TotalSpent } = held().limitsAndStats;
      if (source?.isLimited) store.dispatch(storeTierSpend(tierSpendCategory(source, tier1TotalSpent)));
      else if (tierSpend) store.dispatch(removeTierSpend());
    });

  const keepOffer = () =>
    attempt('storeOfferCategory', () => {
      if (offerDenominations) store.dispatch(storeOffer(offerCategory(offerDenominations)));
      else if (held().limitsAndStats.offer) store.dispatch(removeOffer());
    });

  function resetLimitsAndStats(): void {
    // What this page waited for has come beneath another one, whose limits these are. It takes them when the member is back.
    if (!navigation.isFocused()) return;
    startLimits(page.current);
    keepOffer();
    // A withdrawal spends nothing through its source.
    if (transactionType !== TransactionType.WITHDRAW) keepTierSpend();
  }

  async function load(wanted: { partyId?: string }, isAwaited = true): Promise<unknown> {
    asked.current = wanted;
    if (!navigation.isFocused() || !store.getState().user.user.userId) return;
    // By these the amount and its source are judged too, and a shop or another phone may have changed them.
    void renewBalance();
    void updateLimits();
    if (!ownsLimits(page.current)) resetLimitsAndStats();
    askedType.current = paymentMethodType;
    const { partyId } = wanted;
    if (partyId) {
      const input = { transactionType, partyId, merchantId: null, paymentMethodType };
      return loadLimits(GET_PARTY_LIMITS_AND_STATS_WITH_USER_SPEND, input, isAwaited);
    }
    const isVirtualCard = transactionType === TransactionType.VIRTUAL_CARD;
    const input = {
      transactionType,
      merchantId: merchant?.merchantId ?? merchant?.merchant_id,
      paymentMethodType,
    };
    const query = isVirtualCard ? GET_LIMITS_AND_STATS_WITH_USER_SPEND : GET_LIMITS_AND_STATS;
    return loadLimits(query, input, isAwaited);
  }

  function startAgain(): void {
    if (!asked.current) return;
    resetLimitsAndStats();
    void load(asked.current);
  }

  useEffect(() => {
    const hasLimits = ownsLimits(page.current) && (held().loaded || held().loading);
    if (isFocused && !hasLimits) startAgain();
  }, [isFocused]);
  // What was too much yesterday may not be so today. Until it is known, the amount is judged by what is held.
  useKeepFresh(
    () => !asked.current || !ownsLimits(page.current) || !held().loaded || load(asked.current, false),
  );

  useEffect(() => {
    // A page that lies under another one catches up when it comes back.
    if (!source || !ownsLimits(page.current)) return;
    keepTierSpend();
    // The page may have asked before its first source was picked, or added.
    if (!asked.current || !paymentMethodType || askedType.current === paymentMethodType) return;
    askedType.current = paymentMethodType;
    if (held().loaded || held().loading) void loadTransactionLimits({ transactionType, paymentMethodType });
    else startAgain();
  }, [source?.id, paymentMethodType, source?.isLimited, source?.limitedTierLevel, source?.limitedTierSpent]);

  useEffect(() => {
    if (ownsLimits(page.current) && held().limitsAndStats.tierSpend) keepTierSpend();
  }, [report.tier1TotalSpent]);

  useEffect(() => {
    if (!ownsLimits(page.current)) return;
    keepOffer();
    // A card is entered as soon as its own offer's limits hold: by the next drawing.
    storeBindingLimits();
  }, [offerDenominations?.join()]);

  useEffect(storeBindingLimits, [report]);

  return {
    initLimitsAndStats: () => load({}),
    initPartyLimitsAndStats: (partyId: string) => load({ partyId }),
    resetLimitsAndStats,
    checkSpendLimitReached,
    isLoadingLimitsAndStats,
    isLoadedLimitsAndStats,
  };
}

/** The same for a page that has not worked out by itself what pays. */
export function useLimitsAndStats(
  transactionType: TransactionType,
  allowVidazAvu?: boolean,
  orderAmount?: Decimal,
  merchant?: Limited['merchant'],
  offerDenominations?: Limited['offerDenominations'],
) {
  const { fundingSourceInUse } = useSelectedFundingSource({ transactionType, allowVidazAvu, orderAmount });
  return useLimitsOf({ transactionType, source: fundingSourceInUse, merchant, offerDenominations });
}
