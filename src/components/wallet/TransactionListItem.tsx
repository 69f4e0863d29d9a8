/*
 * Shows a transaction as one pressable row, or as several when a pending deposit has parts.
 * `rowsOf` does the splitting, `Row` lays out the avatar, texts and date, and `Amounts` decides
 * what stands on the right. That last choice depends on the kind of transaction and on `listType`:
 * the same purchase shows what was spent in one list and what it earned in the rewards list.
 */
import { StyleSheet, View } from 'react-native';
import { AccountName } from '@/components/primitives/AccountName';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TransactionListType, VidazavuOptions } from '@/constants/appEnums';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { isUndone } from '@/hooks/wallet/transactionStates';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { addAmounts, formatCurrency } from '@/utils/money';
import { TransactionAvatar } from './TransactionAvatar';
import { TransactionListItemRate } from './TransactionListItemRate';
import { getTransactionStatus, getTransactionSubTitle, getTransactionTitle } from './transactionTexts';

export interface TransactionListItemProps {
  /** The signed-in member. */
  user: { userId?: string | null };
  transaction: TransactionHistoryItem;
  goToTransactionDetail: (transaction: TransactionHistoryItem) => void;
  /** The balance that the list is about. Without it purchases show their whole amount. */
  listType?: TransactionListType;
}

/** A deposit on its way shows its parts, each as far as it has come, if it has any. */
function rowsOf(transaction: TransactionHistoryItem): TransactionHistoryItem[] {
  const { transactionType, status, cashBalanceSettlements: parts } = transaction;
  if (transactionType !== 'DEPOSIT' || status !== 'PENDING' || !parts?.length) return [transaction];
  // The part is spread last, so its id, amount and status win over those of the deposit, while
  // fields it lacks come from the deposit. A press hands this merged row to
  // `goToTransactionDetail`, not the original transaction.
  return parts.map((part) => ({ ...transaction, ...part }));
}

/** One transaction of the history. */
export function TransactionListItem({ transaction, ...rest }: TransactionListItemProps) {
  // Keyed by the id after merging, so parts of one deposit need ids that differ from each other.
  return rowsOf(transaction).map((row) => <Row key={row.transactionId} transaction={row} {...rest} />);
}

function Row({ user, transaction, goToTransactionDetail, listType }: TransactionListItemProps) {
  const { dateTime, status, availabilityType } = transaction;
  // Without the first check, a missing user id would equal a missing initiator id, and the member
  // would pass for the initiator.
  const isInitiator = !!user.userId && transaction.initiator_user_id === user.userId;
  const label = getTransactionStatus(status, availabilityType);
  const subTitle = getTransactionSubTitle(transaction);
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => goToTransactionDetail(transaction)}
      style={styles.row}
    >
      <TransactionAvatar {...transaction} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={typo.cardTitle1}>
          {getTransactionTitle(transaction, isInitiator)}
        </Text>
        {subTitle ? <AccountName name={subTitle} style={styles.subTitle} /> : null}
        {dateTime || label ? (
          <Text style={styles.date}>
            {dateTime ? formatDate(dateTime, 'MMM D') : ''}
            {dateTime && label ? ' • ' : ''}
            {label ? <Text style={{ color: label.color }}>{label.label}</Text> : null}
          </Text>
        ) : null}
      </View>
      <Amounts transaction={transaction} userId={user.userId} listType={listType} />
    </Touchable>
  );
}

/**
 * The sign comes from the caller and the amount loses its own, so a negative amount does not print
 * two minus signs.
 */
const withSign = (isIncoming: boolean, amount: number) =>
  `${isIncoming ? '+' : '-'}${formatCurrency(Math.abs(amount))}`;

/**
 * A missing amount gives no text, while zero reads "+$0.00". Something like 0.004 would round to
 * nothing, so it reads "< $0.01" instead. Negative amounts get a minus: -12.5 reads "-$12.50".
 */
function earnedText(earnedAmount: TransactionHistoryItem['earnedAmount']): string | undefined {
  if (earnedAmount == null) return undefined;
  if (earnedAmount > 0 && earnedAmount < 0.01) return '< $0.01';
  return withSign(earnedAmount >= 0, earnedAmount);
}

/**
 * Which withdraw source belongs to which list. Lists that are not named here, such as the rewards,
 * have no source, and their rows fall back to the whole amount.
 */
const sources: Partial<Record<TransactionListType, string>> = {
  [TransactionListType.WALLET]: VidazavuOptions.GIFT_CARD_BALANCE,
  [TransactionListType.CASH_BALANCE]: VidazavuOptions.CASH_BALANCE,
};

/** What a purchase or a withdrawal took from the list's balance, or its whole amount when the balance had no part in it. */
function spentAmount(
  { purchaseAmount, seatWithdrawList }: TransactionHistoryItem,
  listType?: TransactionListType,
) {
  const source = listType && sources[listType];
  // The check of `source` keeps shares without a `withdrawSource` from matching when the list has
  // no source either.
  const shares = seatWithdrawList?.filter(({ withdrawSource }) => source && withdrawSource === source) ?? [];
  // With shares of 20 and 5 from the gift card balance and 10 from cash, the wallet list shows 25
  // and the cash list 10. A list without a share of its own shows `purchaseAmount`.
  if (shares.length === 0) return purchaseAmount;
  return addAmounts(...shares.map((share) => share.purchaseAmount));
}

interface AmountsProps {
  transaction: TransactionHistoryItem;
  userId?: string | null;
  listType?: TransactionListType;
}

function Amounts({ transaction, userId, listType }: AmountsProps) {
  const { transactionType, earnedAmount, purchaseAmount, status } = transaction;
  const isAboutRewards = listType === TransactionListType.REWARDS;
  // Transfers between members are settled apart, because their sign depends on who sent them and
  // not on the amount. If the signed-in member is the sender it is a minus, otherwise a plus. They
  // show no rate.
  if (transactionType === 'P2P') {
    return (
      <View style={styles.amounts}>
        <Text style={[styles.amount, isUndone(status) && styles.undone]}>
          {withSign(transaction.sender_user_id !== userId, earnedAmount ?? 0)}
        </Text>
      </View>
    );
  }
  // Only a purchase earns at a rate.
  const hasRate = transactionType !== 'REFUND' && !isAboutRewards && purchaseAmount && earnedAmount;
  // Purchases print their amount without a sign. In the rewards list they are treated as earnings
  // instead, and 15 earned reads "+$15.00".
  const isSpent = transactionType === 'PURCHASE' && !isAboutRewards;
  const isWithdrawal = transactionType === 'WITHDRAW';
  // A withdrawal takes its sign from the amount itself, so an outgoing one has to arrive negative
  // to read with a minus.
  const moved = isWithdrawal ? spentAmount(transaction, listType) : earnedAmount;
  // Undone deposits and withdrawals are struck through, as are transfers above. Purchases and
  // other rows keep their plain style whatever their status.
  const isMovement = transactionType === 'DEPOSIT' || isWithdrawal;
  return (
    <View style={styles.amounts}>
      <Text style={[styles.amount, isMovement && isUndone(status) && styles.undone]}>
        {isSpent ? formatCurrency(spentAmount(transaction, listType)) : earnedText(moved)}
      </Text>
      {hasRate ? <TransactionListItemRate {...transaction} /> : null}
    </View>
  );
}

const { black_150 } = colors.quarla.functional;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  texts: { flex: 1, gap: 2 },
  subTitle: { ...typo.cardBody3, color: black_150 },
  date: { ...typo.cardBody4, color: colors.secondaryText },
  amounts: { alignItems: 'flex-end', gap: 5 },
  amount: typo.cardTitle1,
  undone: { color: colors.secondaryText, textDecorationLine: 'line-through' },
});
