/*
 * Turns a declined payment into an alert with ways to mend it. `useDecline` receives two remedies,
 * a retry and a choice of another funding source, and supplies what `AlertModal` shows. Two
 * effects report to the decline API: one that the page has been opened, the other that the member
 * has the alert before them.
 */
import { useEffect } from 'react';
import { noteDeclineSeen, openDeclinePage } from '@/api/declineAlerts';
import { TransactionType } from '@/constants/appEnums';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useHasBeenInFront } from '@/hooks/app/useHasBeenInFront';
import { useIsAppActive } from '@/hooks/app/useIsAppActive';
import { toOpenConfirmation } from '@/hooks/funding/useConfirmationModal';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { type EarnData, usableBoostRate } from '@/hooks/merchants/earnFigures';
import type { Decimal } from '@/store/records/amounts';
import type { FundingSourceOption } from '@/store/records/funding';
import { AlertModal } from './AlertModal';
import { useDecline } from './useDecline';

export interface PurchaseDeclineProps {
  merchantName?: string | null;
  merchantLogo?: string | null;
  /** Dollars, as typed. */
  amount: Decimal;
  earn: EarnData;
  rateService?: boolean;
  availableFundingSources: readonly FundingSourceOption[] | null;
  returnRoute: ReturnRoute;
  /** Whoever does not keep the choice answers with success, and it is stored. */
  onSourceChosen: (source: FundingSourceOption) => unknown;
  tryAgain: () => void;
}

/** Explains to the member why their payment was declined, over the page on which they can mend it. */
export function PurchaseDecline({
  merchantName,
  merchantLogo,
  amount,
  earn,
  rateService = false,
  availableFundingSources,
  returnRoute,
  onSourceChosen,
  tryAgain,
}: PurchaseDeclineProps) {
  const isFocused = useIsFocused();
  const { chooseFundingSource } = useStoreAwareRedirects();
  const decline = useDecline({
    tryAgain,
    // The full amount goes in as both charge and order: for 50 dollars the chooser gets 50 twice,
    // with no balance taken off.
    switchFundingSource: () =>
      chooseFundingSource({
        transactionType: TransactionType.GIFT_CARD,
        shouldGoBackOnFundingSourceSelected: true,
        allowedPaymentMethodTypes: earn.allowedPurchaseMethodTypes,
        maxPercentageRate: earn.maxBaseRewardValue,
        cashbackVoucherRewardValue: usableBoostRate(earn),
        availableFundingSources,
        chargeAmount: amount,
        orderAmount: amount,
        rateService,
        returnRoute: toOpenConfirmation(returnRoute),
        onFundingSourceSelected: onSourceChosen,
      }),
  });
  const hasBegun = useHasBeenInFront();
  // What `openDeclinePage` returns is passed to React as the effect's cleanup, so the arrow must
  // keep returning it.
  useEffect(() => (hasBegun ? openDeclinePage() : undefined), [hasBegun]);
  // The hook stands first because `&&` stops at the first false value: behind `isFocused` it would
  // be skipped on some renders, which breaks React's rule on hook order.
  const isSeen = useIsAppActive() && isFocused && !!decline.alert;
  // `decline.alert` is a dependency so that a new alert replacing one already in view is noted
  // too. Coming back to the app with an alert still open notes it again.
  useEffect(() => {
    if (isSeen) noteDeclineSeen();
  }, [isSeen, decline.alert]);

  return (
    <AlertModal
      {...decline}
      // On iOS a window of a page that lies under another one never opens.
      alert={isFocused ? decline.alert : null}
      merchantLogo={merchantLogo}
      merchantName={merchantName}
    />
  );
}
