/*
 * Lets a member choose where a withdrawal goes: a list of destinations, a banner to add an
 * account, and a button with the available sum that opens the balance sheet. The route's flag and
 * the trust status in the store together decide whether the account counts as paused. That one
 * decision selects the kinds of destination and the balance, which the heading, the list, the page
 * for new accounts and the sheet then share. On opening, the limits in the store are emptied and
 * loaded anew for withdrawals.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { rewardsLockNote } from '@/components/limits/limitTexts';
import { WithdrawableBalanceModal } from '@/components/limits/WithdrawableBalanceModal';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { PaymentMethodType, TransactionType, TrustStatus } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
import { useAreRewardsLocked, useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { WithdrawOptionsList } from './WithdrawOptionsList';

export interface WithdrawLandingParams {
  /**
   * Optional as a whole: without it no account is marked as selected and the page takes the normal
   * path.
   */
  withdrawLandingData?: {
    /** Changes nothing: the page asks for the balance itself. */
    accountBalanceData?: object;
    /** The name of the account to which money goes at the moment. */
    selectedAccountName?: string;
    /** Several accounts can share a name. */
    selectedAccountId?: string | null;
    /** A paused account sends all its cash to one of its banks. */
    isFailedStatusWithdraw?: boolean;
  };
}

/**
 * These values do double work: they filter the destinations in the list, and they decide whether
 * the page for new accounts offers PayPal and Venmo. The order has no effect on the screen, since
 * the list has its own.
 */
const everywhere: string[] = [
  PaymentMethodType.BANK_ACH,
  PaymentMethodType.PAYPAL,
  PaymentMethodType.VENMO,
  TransactionType.GIFT_CARD,
];
const banksAlone: string[] = [PaymentMethodType.BANK_ACH];

/** Where money that leaves the balance is to go. */
export function WithdrawLanding() {
  const navigation = useNavigation();
  const { name, params } = useRoute<'WithdrawLanding'>();
  const { selectedAccountName, selectedAccountId, isFailedStatusWithdraw } =
    params?.withdrawLandingData ?? {};
  // Undefined until the balance is known. The button and the heading then leave the sum out
  // instead of showing a zero.
  const withdrawableBalance = useKnownBalance('totalAvailableWithdrawBalance');
  const cashBalance = useKnownBalance('availableCashBalance');
  const trustStatus = useSelector(({ user }: RootState) => user.user.trustStatus);
  const areRewardsLocked = useAreRewardsLocked();
  const [isBalanceOpen, setIsBalanceOpen] = useState(false);

  // No page can be told to send money without a PIN: the account itself must be paused.
  const isPaused = isFailedStatusWithdraw === true && trustStatus === TrustStatus.FAIL;
  // The sheet of all limits shows what the store holds: that must be those of a withdrawal.
  const limits = useLimitsAndStats(TransactionType.WITHDRAW);
  // Emptied before loading, so that figures of a deposit do not stand in the sheet while the
  // request is under way. Done once for each time the page is mounted.
  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
  }, []);

  // With $50 in cash of which $30 can be withdrawn, a paused account sees banks alone and
  // "Transfer $50 to:" in the heading, whichever way the sum is formatted. Any other account sees
  // all four kinds and the $30 on the button.
  const withdrawTypes = isPaused ? banksAlone : everywhere;
  const available = isPaused ? cashBalance : withdrawableBalance;

  // A bank can be added in both cases, as both lists contain it. The return route carries this
  // page's name and its unchanged params, so that coming back keeps the selected account and the
  // flag of a paused one.
  const addAccount = () =>
    navigation.navigate('AddNewFundingSource', {
      isAchVisible: true,
      isAchRecommended: true,
      isDebitCardVisible: false,
      isCreditCardVisible: false,
      isPaypalVisible: withdrawTypes.includes(PaymentMethodType.PAYPAL),
      isVenmoVisible: withdrawTypes.includes(PaymentMethodType.VENMO),
      isNativeVisible: false,
      transactionType: TransactionType.WITHDRAW,
      returnRoute: { route: name, params },
    });

  // The sum is compared with undefined, so a balance of zero is still shown as a sum. The list
  // receives `isPaused` and not the flag from the route, which alone must not switch it over. The
  // note on locked rewards is left out for a paused account, whose sum is the cash balance and not
  // the withdrawable one.
  return (
    <PlainPage
      accessoryRight={
        <RoundedButton
          size="button4"
          theme="multi2"
          presentation="gradient-border-horizontal"
          buttonText={
            available === undefined ? 'Available Cash' : `Available Cash: ${formatCurrency(available)}`
          }
          onPress={() => setIsBalanceOpen(true)}
        />
      }
    >
      <SmartScroll contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={typo.h1}>
            {isPaused && cashBalance !== undefined
              ? `Transfer ${formatCurrency(cashBalance)} to:`
              : 'Withdraw To'}
          </Text>
          {!isPaused && areRewardsLocked && <Text style={styles.note}>{rewardsLockNote}</Text>}
        </View>
        <LoadedWallet>
          <WithdrawOptionsList
            selectedAccountName={selectedAccountName}
            selectedAccountId={selectedAccountId}
            withdrawTypes={withdrawTypes}
            isFailedStatusWithdraw={isPaused}
          />
        </LoadedWallet>
        <RuleDivider size="sm" />
        <AddBannerCard title="Add account" onPress={addAccount} />
      </SmartScroll>
      <WithdrawableBalanceModal
        withLimitsLink
        withdrawable={available}
        modalVisibility={isBalanceOpen}
        setModalVisibility={setIsBalanceOpen}
      />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: size.fixed.regular, padding: size.fixed.regular },
  heading: { gap: size.fixed.extraSmall },
  note: { ...typo.p5, color: colors.secondaryText },
});
