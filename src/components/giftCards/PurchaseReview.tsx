import { TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useIsSourceAwaited } from '@/hooks/funding/awaitedSource';
import { findFreeSource } from '@/hooks/funding/freeSource';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { useReviewHolds } from '@/hooks/funding/useReviewHolds';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import { whileOpen } from '../modals/whileOpen';
import { type AnimationTransactionType, TransactionAnimation } from '../overlays/TransactionAnimation';
import type { UserPrivacySetting } from '../social/privacySettings';
import { GiftCardConfirmationModal, type GiftCardConfirmationModalProps } from './GiftCardConfirmationModal';
import { PurchaseDecline, type PurchaseDeclineProps } from './PurchaseDecline';

interface PurchaseReviewProps
  extends Omit<PurchaseDeclineProps, 'availableFundingSources' | 'onSourceChosen'>,
    Pick<
      GiftCardConfirmationModalProps,
      'isVisible' | 'onClose' | 'loading' | 'earnWithFlashDealData' | 'hasFlashIcon' | 'onAmountEntered'
    > {
  onOpen: () => void;
  /** The offer is already that of a card whose value will be the amount in a moment. */
  isAmountComing?: boolean;
  source: PaymentMethod | null;
  /** Dollars that it pays. The balance pays the rest. */
  chargeAmount: number;
  onSourceChosen: (source: PaymentMethod) => void;
  /** Without a choice of who sees the post, the last one holds. */
  buy: (postPrivacy?: UserPrivacySetting) => void;
  /** The purchase runs on the page itself: no PIN page covers it. */
  isSubmitting: boolean;
  animation: AnimationTransactionType;
}

const Summary = whileOpen(GiftCardConfirmationModal, ({ isVisible }) => isVisible);

/** All that lies over a page that sells gift cards: the summary to confirm, the purchase under way, and its decline. */
export function PurchaseReview({
  onOpen,
  source,
  chargeAmount,
  onSourceChosen,
  buy,
  isSubmitting,
  animation,
  isVisible,
  onClose,
  loading,
  isAmountComing = false,
  earnWithFlashDealData,
  hasFlashIcon,
  onAmountEntered,
  ...purchase
}: PurchaseReviewProps) {
  const navigation = useNavigation();
  const { earn, merchantName, returnRoute } = purchase;
  const amount = Number(purchase.amount);
  const isSourceAwaited = useIsSourceAwaited();
  const [reward] = earn.calculatePurchaserReward(amount);
  const { availableFundingSources } = useFundingSources({
    transactionType: TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes: allPaymentMethods,
    rateService: purchase.rateService,
  });
  useReviewHolds(
    { isOpen: isVisible, close: onClose, loading: loading || isAmountComing || isSourceAwaited },
    TransactionType.GIFT_CARD,
    {
      amount,
      payee: merchantName,
      source,
      charge: chargeAmount,
      reward,
      offered: availableFundingSources?.filter(
        ({ payment_method_type: type }) =>
          !!type && (earn.allowedPurchaseMethodTypes ?? allPaymentMethods).includes(type),
      ),
    },
  );
  const payment = useKnownSources(({ preferredPaymentMethods, achAccounts }) => ({
    preferredPaymentMethods,
    achAccounts,
  }));

  return (
    <>
      <Summary
        {...findFreeSource({
          source,
          allowedTypes: earn.allowedPurchaseMethodTypes,
          available: availableFundingSources,
          payment,
        })}
        isVisible={isVisible}
        onClose={onClose}
        title={merchantName ? `${merchantName} giftcard` : 'Gift card'}
        voucherApplied={earn.isVoucher && earn.canUseVoucher}
        // Whoever has linked a bank to save the fees would pay them all the same.
        loading={loading || isSourceAwaited}
        offerRate={earn.maxBaseRewardValue}
        purchaseAmount={amount}
        totalCashback={reward}
        voucherRate={earn.cashbackVoucherRewardValue}
        fundingSource={source}
        chargeAmount={chargeAmount}
        feeRate={earn.paymentMethodRateReductionValue}
        hasFlashIcon={hasFlashIcon}
        earnWithFlashDealData={earnWithFlashDealData}
        onAmountEntered={onAmountEntered}
        // A choice counts once. The same account may be chosen again.
        onSwitchFundingSourcePress={(account) => onSourceChosen({ ...account })}
        addBankAccount={() => navigation.navigate('ACHIntroductionV2', { returnRoute })}
        onConfirm={(privacy) => {
          onClose();
          buy(privacy);
        }}
      />
      {isSubmitting && (
        <TransactionAnimation rotateText="Completing your purchase" transactionType={animation} />
      )}
      <PurchaseDecline
        {...purchase}
        availableFundingSources={availableFundingSources}
        onSourceChosen={(picked) => {
          onSourceChosen(picked);
          onOpen();
        }}
      />
    </>
  );
}
