/*
 * Draws one row in a list of payout destinations and decides what a tap on it does. Gift cards get
 * a simple row that navigates; accounts get a row whose state settles both its right end and its
 * tap. Depending on the flags, a tap opens the account menu, sweeps the balance of a paused
 * account, or stores the account as the withdrawal source and goes to the amount page. Accounts
 * with an expired bank login offer relinking instead.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { innerAction } from '@/components/lists/innerAction';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Card } from '@/components/primitives/Card';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, TransactionType, TrustStatus } from '@/constants/appEnums';
import { aboveThisPage, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { type PayoutAccount, payoutPicture } from '@/hooks/transfers/payoutAccounts';
import { sweepBalance } from '@/hooks/transfers/sweepBalance';
import { setFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getAccountNameByType, getTransferOptionSubtitleByType } from '@/utils/transferHelpers';
import { ConnectedAccountContextMenuModal } from './ConnectedAccountContextMenuModal';

interface Props {
  paymentMethodDetails?: PayoutAccount;
  type?: string;
  /** Changes nothing: the balance is asked for where it is needed. */
  accountBalanceData?: object;
  /**
   * Handlers left out fall back to a no-op. Leave a key out rather than pass it as undefined,
   * because the spread in the row would put undefined over the fallback.
   */
  paymentMethodInteractions?: Partial<
    Pick<
      Parameters<typeof ConnectedAccountContextMenuModal>[0],
      'updateAchAccountStatus' | 'deletePaypalAccount' | 'removeNaiveVenmo'
    >
  >;
  /** Money goes there at the moment. */
  isSelected?: boolean;
  /** The row manages its account instead of choosing it. */
  isMoveMoneyIn?: boolean;
  hideRightElement?: boolean;
  /** A press sends the whole cash balance of a paused account there. */
  isFailedStatusWithdraw?: boolean;
  setIsLoading?: (isLoading: boolean) => void;
}

/**
 * Typed as string[] so that `includes` accepts any string; the enum values alone would narrow the
 * parameter.
 */
const accountTypes: string[] = [
  PaymentMethodType.BANK_ACH,
  PaymentMethodType.PAYPAL,
  PaymentMethodType.VENMO,
  PaymentMethodType.BANK_CARD,
];

const nothing = () => {};

/** One place to which money can go. */
export function ConnectedAccountItem({ type = PaymentMethodType.BANK_ACH, ...rest }: Props) {
  // Checked first because the gift card is not among the account types below, where an unlisted
  // type renders nothing.
  if (type === TransactionType.GIFT_CARD) return <GiftCardRow hideRightElement={rest.hideRightElement} />;
  return accountTypes.includes(type) ? <AccountRow type={type} {...rest} /> : null;
}

function GiftCardRow({ hideRightElement }: Pick<Props, 'hideRightElement'>) {
  const navigation = useNavigation();
  return (
    <Card style={styles.card}>
      <ListItemAdvance
        leftThumbnail={icons.wallet.GiftCard}
        leftThumbnailStyle={styles.picture}
        title="Gift Card"
        subTitle="Withdraw to a digital gift card"
        rightElement={!hideRightElement && <ForwardCircle size="sm" />}
        onPress={() => navigation.navigate('WithdrawToGiftCardOptions')}
      />
    </Card>
  );
}

/**
 * Without details the row works on an empty object, which counts as not disabled, not restricted
 * and not in need of relinking.
 */
function AccountRow({
  paymentMethodDetails: account = {},
  type = PaymentMethodType.BANK_ACH,
  paymentMethodInteractions = {},
  isSelected = false,
  isMoveMoneyIn = false,
  hideRightElement = false,
  isFailedStatusWithdraw = false,
  setIsLoading = nothing,
}: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Strict comparison: an account without a bank, or without the flag, needs no relink.
  const needsRelink = account.bank?.loginExpired === true;
  const relink = useRelink(account, isFailedStatusWithdraw);
  const isDisabled = account.status === 'DISABLED';

  // Sends the balance and moves on only if the transfer was scheduled.
  async function submitPendingWithdrawal() {
    setIsLoading(true);
    const isScheduled = await sweepBalance(account.bankAccountId ?? '');
    setIsLoading(false);
    // A member who has left the page during the wait is not pulled to another one.
    if (!isScheduled || !navigation.isFocused()) return;
    // The account may go on since the tap.
    const isStillPaused = store.getState().user.user.trustStatus === TrustStatus.FAIL;
    // The status is read from the store after the wait, since a value taken during render would
    // still be the one from the tap. A paused member goes to the status page, anyone else back.
    if (isStillPaused) navigation.navigate('FailedAccountScreen');
    else navigation.goBack();
  }

  // The order of the checks matters. Managing comes first, so the menu opens even for a disabled
  // account. The sweep comes before the relink check, so an expired login does not stop it.
  function choose() {
    if (isMoveMoneyIn) return setIsMenuOpen(true);
    if (isDisabled) return;
    if (isFailedStatusWithdraw) return void submitPendingWithdrawal();
    if (needsRelink) return;
    dispatch(setFundingSource(account, TransactionType.WITHDRAW));
    // Whoever has come from an amount, to send it elsewhere, goes back to that. One further below is that of another withdrawal.
    const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
    // With routes TransferAmountEntry and this list, index 1, the page below matches and no option
    // is passed. With Home below, or no navigation state at all, the amount page is asked for with
    // `aboveThisPage`.
    const isChange = routes[index - 1]?.name === 'TransferAmountEntry';
    navigation.navigate(
      'TransferAmountEntry',
      { transferAmountEntryData: { paymentMethodDetails: account, type } },
      isChange ? undefined : aboveThisPage,
    );
  }

  // The first match wins: an expired login shows Relink even on a disabled account, and Disabled
  // hides Restricted. The tick or arrow is left for accounts that can be chosen.
  function rightEnd() {
    if (hideRightElement) return null;
    if (needsRelink) {
      return <Button widthAuto hasShadow size="small" theme="orange_text" title="Relink" onPress={relink} />;
    }
    if (isDisabled) return <Text style={styles.state}>Disabled</Text>;
    if (account.isBlocked) return <Text style={styles.state}>Restricted</Text>;
    if (isMoveMoneyIn) return null;
    if (isSelected) {
      return <Icon type="Ionicons" name="checkmark-circle" size={24} color={colors.green_100} />;
    }
    return <ForwardCircle size="sm" />;
  }

  // The inner action is offered under the same condition that shows the Relink button in
  // `rightEnd`; keep the two in step.
  return (
    <Card style={styles.card}>
      <ListItemAdvance
        {...innerAction('Relink', needsRelink && !hideRightElement ? relink : undefined)}
        leftThumbnail={payoutPicture(type, account)}
        leftThumbnailStyle={styles.picture}
        title={getAccountNameByType(type, account)}
        titleEllipsizeMode
        subTitle={getTransferOptionSubtitleByType(type, account)}
        rightElement={rightEnd()}
        rightElementContainer={styles.end}
        accessibilityState={isSelected ? { selected: true } : undefined}
        onPress={choose}
      />
      <ConnectedAccountContextMenuModal
        isVisible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        paymentMethodDetails={account}
        type={type}
        updateAchAccountStatus={nothing}
        deletePaypalAccount={nothing}
        removeNaiveVenmo={nothing}
        {...paymentMethodInteractions}
      />
    </Card>
  );
}

/** Linking ends among the member's accounts, to which a paused account has no way. */
function useRelink({ bankInstitutionAuthId }: PayoutAccount, isPaused: boolean) {
  const navigation = useNavigation();
  // Name and params of the page showing the row, so that a paused member returns to it with the
  // same params.
  const { name, params } = useRoute<'WithdrawLanding'>();
  return () =>
    navigation.navigate('ACHIntroduction', {
      bankInstitutionAuthId,
      returnRoute: isPaused ? { route: name, params } : undefined,
    });
}

const styles = StyleSheet.create({
  card: { paddingVertical: size.fixed.small, borderRadius: 15 },
  picture: { width: 43, height: 43, borderRadius: 8 },
  end: { marginLeft: size.fixed.extraSmall },
  state: { ...typo.cardBody2, color: colors.black_300 },
});
