/*
 * Lets a member type a deposit amount, pick a funding source and confirm both in a review sheet.
 * The typed amount comes from one hook and feeds the display, the fee line, the review and the
 * deposit itself. The Review button opens the sheet, and the sheet's confirm action starts the
 * deposit. While the deposit is being submitted, an animation takes the place of the whole page.
 */
import { StyleSheet, View } from 'react-native';
import { AmountKeys } from '@/components/amount/AmountKeys';
import { TransactionAmount } from '@/components/amount/TransactionAmount';
import { WayOnButton } from '@/components/amount/WayOnButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { FundingSourceConfirmationModal } from '@/components/funding/FundingSourceConfirmationModal';
import { FundingSourceLabelAndFeeWithSelectorModal } from '@/components/funding/FundingSourceLabelAndFeeWithSelectorModal';
import { whileOpen } from '@/components/modals/whileOpen';
import { AnimationTransactionType, TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { useWayOn } from '@/hooks/limits/typedAmount';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { useKnownBalance } from '@/store/known';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { useDeposit } from './useDeposit';
import { useTransferAmount } from './useTransferAmount';

export interface CashDepositAmountEntryParams {
  isConfirmationModalOpen?: boolean;
}

const { DEPOSIT } = TransactionType;

/** The in-app balance cannot fill itself. */
const allowedPaymentMethodTypes = [
  PaymentMethodType.BANK_ACCOUNT,
  PaymentMethodType.BANK_CARD,
  PaymentMethodType.APPLE_PAY,
  PaymentMethodType.GOOGLE_PAY,
  PaymentMethodType.PAYPAL,
];

/**
 * The predicate tells the wrapper from the props whether the sheet is open; `!!` turns a missing
 * flag into false.
 */
const Review = whileOpen(FundingSourceConfirmationModal, ({ isModalOpen }) => !!isModalOpen);

/** How much to put into the cash balance, and from where. */
export function CashDepositAmountEntry() {
  // One hook supplies ready-made props: `display` for the amount and `keypad` for the keys.
  // `canGoOn` guards twice, at the Review button and again at the confirm button in the sheet.
  const { entry, transactionAmount, canGoOn, display, keypad } = useTransferAmount(DEPOSIT);
  const [isReviewOpen, openReview, closeReview] = useConfirmationModal();
  const wayOn = useWayOn(entry, canGoOn, openReview);
  // Takes the amount as typed state holds it; only the review sheet gets it converted with Number.
  const { isDepositing, isSubmitting, goToTransferConfirmation } = useDeposit(transactionAmount);

  // This return has to stay below the hooks above, since React needs the same hooks in the same
  // order on every render. `isDepositing` is milder: it leaves the page standing and only marks
  // the buttons as loading.
  if (isSubmitting) {
    return (
      <TransactionAnimation
        transactionType={AnimationTransactionType.DEPOSIT}
        rotateText="Completing your deposit"
      />
    );
  }

  // Shared by the source selector and the review sheet, so both allow the same payment methods and
  // name this page as the one to return to. `as const` keeps the route name a literal type instead
  // of a plain string.
  const funding = {
    transactionType: DEPOSIT,
    allowedPaymentMethodTypes,
    returnRoute: { route: 'CashDepositAmountEntry', params: {} } as const,
  };
  // The selector's error tooltip is held back while the review sheet is open, so that it does not
  // show along with the sheet.
  return (
    <PlainPage alignment="center" accessoryRight={<CashBalance />}>
      <Text center accessibilityRole="header" style={styles.title}>
        Deposit Cash
      </Text>
      <View style={styles.body}>
        <TransactionAmount {...display} customTheme="multi2" />
        <FundingSourceLabelAndFeeWithSelectorModal
          {...funding}
          orderAmount={transactionAmount}
          showErrorTooltip={!isReviewOpen}
        />
      </View>
      <PageFooter containerStyle={styles.footer}>
        <AmountKeys {...keypad} />
        <WayOnButton {...wayOn} buttonText="Review" fullLoading={isDepositing} />
      </PageFooter>
      <Review
        {...funding}
        isModalOpen={isReviewOpen}
        closeModal={closeReview}
        titleText="Deposit"
        transactionAmount={Number(transactionAmount)}
        confirmText="Available within 3 business days"
        theme="multi2"
        confirmAction={goToTransferConfirmation}
        loading={isDepositing}
        disabled={!canGoOn}
      />
    </PlainPage>
  );
}

/**
 * Sits in the page's top corner as its own component, so a change in its hooks renders this corner
 * again and not the keypad.
 */
function CashBalance() {
  const navigation = useNavigation();
  const balance = useKnownBalance('availableCashBalance');
  // The result is not used here; the figure shown comes from the known balance above.
  useWalletStats(true);
  // Only an undefined balance gives '--'. A balance of 0 is a known amount and is formatted like
  // any other.
  return (
    <View style={styles.actions}>
      <RoundedButton
        size="button4"
        presentation="subtle"
        buttonText="Help"
        onPress={() => navigation.navigate('Support')}
      />
      <View style={styles.balance}>
        <Text style={typo.b4}>
          {`Cash balance: ${balance === undefined ? '--' : formatCurrency(balance)}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * Set by hand, as the other paddings here come from the shared size scale.
 */
const BALANCE_INSET = 7;

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  balance: {
    paddingHorizontal: size.fixed.small,
    paddingVertical: BALANCE_INSET,
    borderRadius: size.fixed.regular,
    backgroundColor: colors.quarla.functional.black_500,
  },
  title: { ...typo.h7, paddingTop: size.fixed.small },
  body: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.extraSmall,
  },
  footer: { gap: size.fixed.extraSmall },
});
