import { type ReactElement, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { type PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useIsFocused, useNavigation } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import type { OnFundingSourceSelected } from '@/hooks/funding/fundingChoice';
import { useDefaultPick } from '@/hooks/funding/useDefaultPick';
import { useFundingPages } from '@/hooks/funding/useFundingPages';
import { type TransactionFunding, useTransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { useSteady } from '@/hooks/generic/useSteady';
import { promptPinOnTransition } from '@/store/actions';
import { useKnownSources } from '@/store/known';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import { type RootState, store } from '@/store/store';
import type { ThemeChoice } from '@/theme/themes';
import { FundingProblemTip } from './FundingProblemTip';
import { FundingSelectorButton } from './FundingSelectorButton';

export interface FundingSourceLabelAndFeeWithSelectorModalProps {
  transactionType?: TransactionType;
  allowedPaymentMethodTypes?: readonly PaymentMethodType[];
  orderAmount?: Decimal;
  /** Per cent that the offer earns at best, and that of a voucher in use. */
  maxPercentageRate?: Decimal | null;
  cashbackVoucherRewardValue?: number | null;
  /** The choice that `onFundingSourceSelected` was told of. It is applied once. */
  explicitlySelectedFundingSource?: PaymentMethod | false | null;
  /** Takes the member's choice in place of the store. */
  onFundingSourceSelected?: OnFundingSourceSelected;
  /** The category of the shop that is paid. */
  mcc?: { id?: string | null } | null;
  /** Where adding a source and renewing a bank's login lead back to. */
  returnRoute?: ReturnRoute;
  rateService?: boolean;
  showErrorTooltip?: boolean;
  showEarnBadge?: boolean;
  /** At the foot of the screen, so that the tooltip opens above. */
  isFixed?: boolean;
  /** On a dark ground. */
  darkMode?: boolean;
  isReviewed?: boolean;
  /** In place of all that a press does, and of what a press beside the source's name does. */
  customHandleSelectorOnPress?: () => void;
  handleAmountOnPress?: () => void;
  renderIcon?: () => ReactElement | null;
  paymentSelectHeaderLabel?: string;
  /** For virtual cards: closes the page's introduction, and opens the linking of a bank. */
  hideTooltipIntro?: () => void;
  navigateToLinkACH?: (isLinking: boolean) => void;
  customTheme?: ThemeChoice;
  /** These have no effect. */
  balance?: number | null;
  textStyle?: unknown;
  loadingBalance?: boolean;
}

/**
 * The row between an amount and its keypad: what will pay, what it earns or costs, and the way to another source. It
 * also picks what pays until the member does, and asks for a PIN once a first source has been linked.
 */
export function FundingSourceSelector({
  funding,
  transactionType = TransactionType.GIFT_CARD,
  allowedPaymentMethodTypes = allPaymentMethods,
  orderAmount,
  maxPercentageRate = 0,
  cashbackVoucherRewardValue = 0,
  explicitlySelectedFundingSource,
  onFundingSourceSelected,
  mcc,
  returnRoute,
  rateService = false,
  showErrorTooltip = true,
  showEarnBadge,
  isFixed = false,
  darkMode,
  isReviewed,
  customHandleSelectorOnPress,
  handleAmountOnPress,
  renderIcon,
  paymentSelectHeaderLabel,
  hideTooltipIntro,
  navigateToLinkACH,
  customTheme,
}: FundingSourceLabelAndFeeWithSelectorModalProps & {
  /** What pays, as the page has worked it out. */
  funding: TransactionFunding;
}) {
  const transaction = {
    allowedPaymentMethodTypes,
    orderAmount,
    maxPercentageRate,
    cashbackVoucherRewardValue,
    rateService,
  };
  const { availableFundingSources, balanceOnly, selectedFundingSource } = funding;
  const pages = useFundingPages({ ...transaction, funding, returnRoute, onFundingSourceSelected });
  const hasBank = useKnownSources(({ achAccounts }) => achAccounts.length > 0);
  useDefaultPick({
    transactionType: funding.selectionType,
    availableFundingSources,
    chosen: explicitlySelectedFundingSource,
    mcc,
  });
  usePinForFirstSource();

  const hasFundingSource = (!!availableFundingSources?.length && !!selectedFundingSource) || balanceOnly;
  const problems = funding.problemsBeforeConfirming;

  const openSelector = useSteady(() => {
    if (customHandleSelectorOnPress) return customHandleSelectorOnPress();
    if (transactionType === TransactionType.VIRTUAL_CARD && hasBank === false) {
      hideTooltipIntro?.();
      navigateToLinkACH?.(true);
    } else if (hasFundingSource || funding.allowVidazAvu || !availableFundingSources) {
      pages.choose();
    } else {
      pages.addNew();
    }
  });
  const mend = useSteady(pages.mend);
  const solveOtherwise = useSteady(pages.solveOtherwise);

  // Of the figures only those that it shows: a key of the amount's keypad need not draw it anew.
  const shown = {
    allPaymentMethodsUsed: funding.allPaymentMethodsUsed,
    applyBalance: funding.applyBalance,
    availableFundingSources,
    balanceOnly,
    allowVidazAvu: funding.allowVidazAvu,
    isBalanceOnlyMethod: funding.isBalanceOnlyMethod,
    missingBalance: funding.missingBalance,
    feePercentage: funding.feePercentage,
    calculatedRate: funding.calculatedRate,
    extraAmount: showEarnBadge === false ? 0 : funding.extraAmount,
    selectionType: funding.selectionType,
  };

  return (
    <FundingProblemTip
      transactionType={transactionType}
      problem={problems[0]}
      isAllowed={showErrorTooltip}
      situation={[funding.fundingSourceInUse, availableFundingSources]}
      position={isFixed ? 'top' : 'bottom'}
      onPress={mend}
      onButtonPress={solveOtherwise}
    >
      <FundingSelectorButton
        funding={shown}
        hasFundingSource={hasFundingSource}
        problems={problems}
        maxPercentageRate={maxPercentageRate}
        cashbackVoucherRewardValue={cashbackVoucherRewardValue}
        onPress={handleAmountOnPress ?? openSelector}
        onLabelPress={handleAmountOnPress && openSelector}
        headerLabel={paymentSelectHeaderLabel}
        showEarnBadge={showEarnBadge}
        isChevronDimmed={isReviewed}
        extraElement={renderIcon?.()}
        theme={customTheme}
        darkMode={darkMode}
      />
    </FundingProblemTip>
  );
}

/** The same for a page that has not worked out by itself what pays. */
export function FundingSourceLabelAndFeeWithSelectorModal(
  props: FundingSourceLabelAndFeeWithSelectorModalProps,
) {
  const {
    transactionType = TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes = allPaymentMethods,
    orderAmount,
    maxPercentageRate = 0,
    cashbackVoucherRewardValue = 0,
    rateService,
  } = props;
  const funding = useTransactionFunding({
    transactionType,
    allowedPaymentMethodTypes,
    orderAmount,
    maxPercentageRate,
    cashbackVoucherRewardValue,
    rateService,
  });
  return <FundingSourceSelector {...props} funding={funding} />;
}

/** Whoever has linked a first source comes back here, and needs a PIN to pay with it. */
function usePinForFirstSource(): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isWanted = useSelector(({ auth }: RootState) => auth.showPromptOnTransaction);
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    store.dispatch(promptPinOnTransition(false));
    // They may have made one elsewhere since, as for a card in the phone's wallet.
    if (!store.getState().user.user.hasPinCode) navigation.navigate('CreatePin');
  }, [isWanted, isFocused]);
}
