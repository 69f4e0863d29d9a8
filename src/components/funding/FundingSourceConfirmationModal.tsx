import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PayButton } from '@/components/buttons/PayButton';
import { Icon } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetHeader } from '@/components/modals/SheetHeader';
import { Text } from '@/components/primitives/Text';
import { PostPrivacySelectorModal } from '@/components/social/PostPrivacySelectorModal';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useIsSourceAwaited } from '@/hooks/funding/awaitedSource';
import { toOpenConfirmation } from '@/hooks/funding/useConfirmationModal';
import { useDefaultPick } from '@/hooks/funding/useDefaultPick';
import { useFundingPages } from '@/hooks/funding/useFundingPages';
import { useReviewHolds } from '@/hooks/funding/useReviewHolds';
import { useTransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { usePurchasePrivacy } from '@/hooks/social/usePurchasePrivacy';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { raiseInitials } from '@/utils/text';
import { BackupRow, ProblemCard } from './ConfirmationRows';
import { confirmText, isRequest, makesPost, purchaseTitle } from './confirmationTexts';
import { FundingSelectorButton } from './FundingSelectorButton';
import { FundingTotalBreakdown } from './FundingTotalBreakdown';

export interface FundingSourceConfirmationModalProps {
  transactionType: TransactionType;
  /** Dollars. */
  transactionAmount: number;
  /** Under the amount. */
  confirmText?: ReactNode;
  titleText?: string;
  /** Who is paid. Makes the title when there is no other. */
  merchantName?: string;
  buttonText?: string;
  /** Between members: "Pay" or "Request". */
  transferType?: string;
  allowedPaymentMethodTypes?: readonly PaymentMethodType[];
  /** Per cent that the offer earns at best, and that of a voucher in use. */
  maxPercentageRate?: number;
  cashbackVoucherRewardValue?: number;
  isModalOpen?: boolean;
  closeModal?: () => void;
  /**
   * Runs the page's own check of PIN or biometrics. What pays stands in the store; who may see the payment's post is
   * handed over.
   */
  confirmAction: (postPrivacy?: UserPrivacySetting) => unknown;
  loading?: boolean;
  /** The page does not allow it, such as while the limits of another funding source load. */
  disabled?: boolean;
  /** The page's own route. */
  returnRoute?: ReturnRoute;
  rateService?: boolean;
  theme?: ThemeChoice;
  isDarkMode?: boolean;
  /** The page below says nothing of what pays, so that all that is wrong with it is said here. */
  isFirstToTell?: boolean;
  /** These have no effect: the sheet stays open below the pages that it leads to. */
  openModal?: () => void;
  balance?: number | null;
  fundingSourceInUse?: unknown;
}

const { black_100, black_120, black_350, black_500, white } = colors.quarla.functional;

/** Sums up a transaction before the member confirms it, and lets nobody confirm what cannot be paid. */
export function FundingSourceConfirmationModal({
  transactionType,
  transactionAmount,
  confirmText: note,
  titleText,
  merchantName = '',
  buttonText,
  transferType = '',
  allowedPaymentMethodTypes = allPaymentMethods,
  maxPercentageRate,
  cashbackVoucherRewardValue,
  isModalOpen = false,
  closeModal = () => {},
  confirmAction,
  loading = false,
  disabled = false,
  returnRoute,
  rateService = false,
  theme = 'multi2',
  isDarkMode = false,
  isFirstToTell = false,
}: FundingSourceConfirmationModalProps) {
  const isFocused = useIsFocused();
  const transaction = {
    allowedPaymentMethodTypes,
    orderAmount: transactionAmount,
    maxPercentageRate,
    cashbackVoucherRewardValue,
    rateService,
  };
  const funding = useTransactionFunding({ ...transaction, transactionType });
  const { allPaymentMethodsUsed, applyBalance, availableFundingSources, backupPaymentMethod } = funding;
  const pages = useFundingPages({ ...transaction, funding, returnRoute: toOpenConfirmation(returnRoute) });
  // Also while the sheet is closed: the page shows what will pay.
  useDefaultPick({ transactionType: funding.selectionType, availableFundingSources });
  // What was just added is to pay, and not the one from before.
  const isWaiting = useIsSourceAwaited() || loading;
  useReviewHolds({ isOpen: isModalOpen, close: closeModal, loading: isWaiting }, funding.selectionType, {
    amount: transactionAmount,
    payee: merchantName,
    source: funding.fundingSourceInUse,
    charge: funding.chargeAmount,
    reward: funding.extraAmount,
    offered: availableFundingSources,
  });

  const isKycVerified = useSelector(({ user }: RootState) => !!user.user.isKycVerified);
  const postPrivacy = usePurchasePrivacy(makesPost(transactionType));
  const [isPrivacyOpen, setIsPrivacyOpen] = useState(false);

  const { problemsBeforeConfirming, problemsOnConfirming } = funding;
  const untold = isFirstToTell ? problemsBeforeConfirming : [];
  const problems = [
    ...untold,
    ...problemsOnConfirming.filter(({ type }) => !untold.some((told) => told.type === type)),
  ];
  const [problem] = problems;
  const hasFundingSource = !!availableFundingSources?.length || funding.balanceOnly;
  const isFundingHidden = isRequest(transactionType, transferType) && isKycVerified;
  const title = raiseInitials(titleText ?? purchaseTitle(merchantName, transactionType));
  const textColor = isDarkMode ? white : black_100;
  const disc = isDarkMode ? black_120 : black_500;

  return (
    <BottomSheet
      // The pages that it leads to lie under a window. It hides, and is there again when the member comes back.
      isVisible={isModalOpen && isFocused}
      onClose={closeModal}
      onModalHide={undefined}
      withHandle={false}
      ground={isDarkMode ? 'dark' : 'light'}
      aria-label={title}
    >
      <View style={styles.sheet}>
        <SheetHeader title={title} onClose={closeModal}>
          {makesPost(transactionType) && (
            <CircleButton
              backgroundColor={disc}
              accessibilityLabel="Who can see this?"
              onPress={() => setIsPrivacyOpen(true)}
              style={styles.globe}
            >
              <Icon type="Feather" name="globe" size={16} color={textColor} />
            </CircleButton>
          )}
        </SheetHeader>
        <View>
          <Text center style={[typo.h4, { color: textColor }]}>
            {formatCurrency(transactionAmount, Number.isInteger(transactionAmount) ? 0 : 2)}
          </Text>
          {typeof note === 'string' ? (
            <Text center style={[typo.subtitle4, { color: isDarkMode ? black_350 : colors.secondaryText }]}>
              {note}
            </Text>
          ) : (
            note
          )}
        </View>
        {!isFundingHidden && (
          <FundingSelectorButton
            isConfirmed
            funding={funding}
            hasFundingSource={hasFundingSource}
            problems={problems}
            maxPercentageRate={maxPercentageRate}
            cashbackVoucherRewardValue={cashbackVoucherRewardValue}
            onPress={pages.choose}
            theme={theme}
            darkMode={isDarkMode}
          />
        )}
        {funding.transactionRequiresBackup && !problem && (
          <BackupRow method={backupPaymentMethod} darkMode={isDarkMode} onPress={pages.chooseBackup} />
        )}
        {problem && (
          <ProblemCard
            problem={problem}
            darkMode={isDarkMode}
            onPress={() => pages.mend(problem)}
            onButtonPress={() => pages.solveOtherwise(problem)}
          />
        )}
        {applyBalance && allPaymentMethodsUsed.length > 0 && (
          <FundingTotalBreakdown
            allPaymentMethodsUsed={allPaymentMethodsUsed}
            transactionAmount={transactionAmount}
            darkMode={isDarkMode}
          />
        )}
        {!problem && (
          <PayButton
            theme={theme}
            buttonText={buttonText ?? confirmText(transactionType, transferType)}
            loading={isWaiting}
            disabled={disabled || (!isFundingHidden && !funding.fundingSourceInUse)}
            onPress={() => void confirmAction(postPrivacy.picked)}
          />
        )}
      </View>
      <PostPrivacySelectorModal
        isVisible={isPrivacyOpen}
        setIsVisible={setIsPrivacyOpen}
        postPrivacySelectedState={postPrivacy.selectedState}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.regular },
  globe: { padding: 7 },
});
