/*
 * Takes the amount of a withdrawal from the keypad, shows it in a review sheet and passes it on to
 * be confirmed. useTransferAmount supplies the typed amount, the props for display and keypad, and
 * whether the member can go on; useWithdrawal takes that amount with the account from the route
 * and supplies the call that leads to the confirmation. Control runs from the keypad to the Review
 * button, the sheet and then goToTransferConfirmation. While isSubmitting holds, an animation
 * replaces the whole page, sheet included.
 */
import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AmountKeys } from '@/components/amount/AmountKeys';
import { TransactionAmount } from '@/components/amount/TransactionAmount';
import { WayOnButton } from '@/components/amount/WayOnButton';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { icons } from '@/components/icons/icons';
import { AnimationTransactionType, TransactionAnimation } from '@/components/overlays/TransactionAnimation';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { useReviewHolds } from '@/hooks/funding/useReviewHolds';
import { loadLimitsAgain } from '@/hooks/limits/loadLimits';
import { useWayOn } from '@/hooks/limits/typedAmount';
import {
  type PayoutAccount,
  payoutIdOf,
  payoutLimitType,
  payoutPicture,
} from '@/hooks/transfers/payoutAccounts';
import { useKnownSources } from '@/store/known';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DestinationRow } from './DestinationRow';
import { useTransferAmount } from './useTransferAmount';
import { useWithdrawal } from './useWithdrawal';
import { WithdrawalReviewSheet } from './WithdrawalReviewSheet';

export interface TransferAmountEntryParams {
  transferAmountEntryData: {
    /**
     * Given beside the account because the limits, the picture and the check for a removed account
     * all depend on it.
     */
    type: string;
    paymentMethodDetails: PayoutAccount;
    /** These two change nothing: the page has its own. */
    accountBalanceData?: object;
    icon?: unknown;
  };
  isConfirmationModalOpen?: boolean;
}

const { WITHDRAW } = TransactionType;

/** The backend holds no record of a Venmo account: it is the member's phone number. */
const useIsRemoved = (type: string, account: PayoutAccount): boolean =>
  useKnownSources(
    ({ achAccounts, paypalAccounts }) =>
      type !== PaymentMethodType.VENMO &&
      ![...achAccounts, ...paypalAccounts].some((held) => payoutIdOf(held) === payoutIdOf(account)),
  ) === true;

/**
 * How much to withdraw. The page stays open while the member chooses another destination, and is then given that one: what
 * it says and what it pays must both come from its parameters.
 */
export function TransferAmountEntry() {
  const navigation = useNavigation();
  // Read on each render and not copied into state: a copy would go on naming the old account after
  // the parameters change.
  const { transferAmountEntryData } = useRoute<'TransferAmountEntry'>().params;
  const { type, paymentMethodDetails: account } = transferAmountEntryData;
  const [isReviewOpen, openReview, closeReview] = useConfirmationModal();
  // Removed on another phone, it would be refused again and again. The list below names those that are left.
  useCloseIf(useIsRemoved(type, account));

  // The limits follow the kind of account, so another destination can change whether an amount
  // already typed may go on. For that reason canGoOn is used twice: for the Review button through
  // useWayOn, and for the confirm button of the sheet, which may be open when it changes.
  const { entry, transactionAmount, isLoadingLimits, canGoOn, display, keypad } = useTransferAmount(
    WITHDRAW,
    payoutLimitType(type),
  );
  const wayOn = useWayOn(entry, canGoOn, openReview);
  // The sheet's opener is passed as onBack, the same function that useWayOn gets above, so both
  // lead to the same review with the amount kept on this page.
  const { accountName, isSubmitting, goToTransferConfirmation } = useWithdrawal({
    type,
    account,
    amount: transactionAmount,
    onBack: openReview,
  });

  // The number serves the check below; the sheet and useWithdrawal get transactionAmount as it was
  // supplied.
  const amount = Number(transactionAmount);
  // The check learns whether the sheet is open and how to close it. A withdrawal charges just its
  // amount and earns nothing: 25 typed gives an amount of 25, a charge of 25 and a reward of 0.
  useReviewHolds({ isOpen: isReviewOpen, close: closeReview, loading: isLoadingLimits }, WITHDRAW, {
    amount,
    payee: payoutIdOf(account),
    source: account,
    charge: amount,
    reward: 0,
  });

  // One object for the row and the sheet, so that both name the same account. When there is no
  // picture for it, the gift card icon fills the place.
  const destination = { picture: payoutPicture(type, account) ?? icons.wallet.GiftCard, accountName };

  // Serves the row on the page and the change of destination in the sheet.
  function navigateToWithdrawLanding() {
    // This page stays mounted beneath the list, so a sheet left open would still be open on
    // return.
    closeReview();
    const withdrawLandingData = { selectedAccountName: accountName, selectedAccountId: payoutIdOf(account) };
    // Going back to the list that led here would close this page, and lose what has been typed.
    navigation.dispatch(StackActions.push('WithdrawLanding', { withdrawLandingData }));
  }

  // This return must stay below all the hooks: React needs the same hooks in the same order on
  // each render, and one placed after it would be skipped while submitting.
  if (isSubmitting) return <TransactionAnimation transactionType={AnimationTransactionType.WITHDRAW} />;
  return (
    <Page>
      <PageSafeArea>
        <HeaderNavigation
          isGoBack
          hasHelp
          hasFiveDollar={false}
          title="Withdraw"
          containerStyle={styles.header}
        />
        <View style={styles.body}>
          <Text center style={typo.p2}>
            Enter your withdraw total
          </Text>
          {isLoadingLimits ? (
            <Loader onRetry={() => void loadLimitsAgain()} />
          ) : (
            <TransactionAmount {...display} customTheme="multi2" />
          )}
          <DestinationRow {...destination} onPress={navigateToWithdrawLanding} />
        </View>
        <PageFooter containerStyle={styles.footer}>
          <AmountKeys {...keypad} />
          <WayOnButton {...wayOn} buttonText="Review" />
        </PageFooter>
        <WithdrawalReviewSheet
          isVisible={isReviewOpen}
          onClose={closeReview}
          amount={transactionAmount}
          destination={destination}
          onChangeDestination={navigateToWithdrawLanding}
          isDisabled={!canGoOn}
          onConfirm={() => {
            // The sheet is closed before the confirmation starts, so that it does not stay open
            // over what follows.
            closeReview();
            void goToTransferConfirmation();
          }}
        />
      </PageSafeArea>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: size.fixed.regular },
  body: { flex: 1, paddingHorizontal: size.fixed.regular, paddingTop: size.fixed.extraSmall },
  footer: { gap: size.fixed.extraSmall },
});
