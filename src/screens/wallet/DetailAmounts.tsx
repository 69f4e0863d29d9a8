/*
 * Shows the amounts of one transaction, in a layout chosen by its kind. Card purchases are picked
 * out first and get two cards, spent and earned; the remaining kinds go through a switch on
 * `transactionType` that yields one card or nothing. The cards share one frame component, and
 * small coloured pills beside the amount carry the state or the cashback rate. Everything is
 * derived from the transaction on render, with no state kept.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { Text } from '@/components/primitives/Text';
import {
  isDiamondReward,
  isRoyaltyLocked,
  isTakenBack,
  movementState,
} from '@/components/wallet/transactionTexts';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { isUndone, type Outcome } from '@/hooks/wallet/transactionStates';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { upperCase } from '@/utils/text';
import { cashbackPercent, formerRoyalty, isCardPurchase } from './detailTexts';

/**
 * Amounts arrive as finished text, sign included, so the card itself does no formatting.
 */
interface AmountCardProps {
  title: string;
  amount: string;
  /** What the amount was before. */
  former?: string;
  /**
   * Crosses out the main amount. `former` is crossed out regardless.
   */
  isStruck?: boolean;
  /** The frame. Without one the card is grey. */
  theme?: ThemeChoice;
  right?: ReactNode;
}

/**
 * `former` is nested in the same text as the amount, so both share one line and shrink together
 * when it gets too long. The space in front of it keeps them apart.
 */
function AmountCard({ title, amount, former, isStruck = false, theme, right }: AmountCardProps) {
  const content = (
    <>
      <View style={styles.figures}>
        <Text style={styles.caption}>{title}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[typo.h6, isStruck && styles.struck]}>
          {amount}
          {former ? <Text style={[typo.h9, styles.struck]}>{` ${former}`}</Text> : null}
        </Text>
      </View>
      {right}
    </>
  );
  // The plain and the framed card hold the same content; just the surroundings differ.
  if (!theme) return <View style={[styles.card, styles.grey]}>{content}</View>;
  return (
    <PaddedGradientBorder
      borderThickness={1}
      theme={theme}
      direction="vertical"
      backgroundColor={colors.quarla.functional.white}
      style={styles.frame}
      contentStyle={styles.card}
    >
      {content}
    </PaddedGradientBorder>
  );
}

const { green, yellow, red, black_150, black_400, black_500, white } = colors.quarla.functional;

const Pill = ({ text, color, textColor = white }: { text: string; color: string; textColor?: string }) => (
  <View style={[styles.pill, { backgroundColor: color }]}>
    <Text style={[typo.label5, { color: textColor }]}>{text}</Text>
  </View>
);

/**
 * The `Record` type makes the compiler ask for a colour as soon as `Outcome` gains a value.
 * 'waiting' sets its own text colour; the other two take the white default of `Pill`.
 */
const pillColors: Record<Outcome, { color: string; textColor?: string }> = {
  well: { color: green },
  waiting: { color: yellow, textColor: colors.quarla.functional.black_100 },
  undone: { color: red },
};

/**
 * Draws nothing for a status to which `movementState` gives no state.
 */
function StatePill({ status }: Pick<TransactionHistoryItem, 'status'>) {
  const state = movementState(status);
  return state ? <Pill text={upperCase(state.label)} {...pillColors[state.outcome]} /> : null;
}

/**
 * A missing amount is shown as zero, with the plus sign still in front.
 */
const plus = (amount: number | null | undefined) => `+${formatCurrency(amount ?? 0)}`;

/** What was spent, earned or moved, by the kind of transaction. */
export function DetailAmounts({ transaction }: { transaction: TransactionHistoryItem }) {
  const { transactionType, earnedAmount, purchaseAmount, status } = transaction;
  // Has to come before the switch: a card purchase returns here, whatever its `transactionType`.
  if (isCardPurchase(transaction)) {
    return (
      <View style={styles.cards}>
        <View style={styles.spent}>
          <AmountCard title="Spent" amount={formatCurrency(purchaseAmount ?? 0)} />
        </View>
        <View style={styles.earned}>
          <AmountCard
            theme="multi2"
            title="Earned"
            amount={plus(earnedAmount)}
            right={
              <View style={styles.cashback}>
                <Text style={styles.caption}>CASHBACK</Text>
                <Pill text={cashbackPercent(transaction)} color={green} />
              </View>
            }
          />
        </View>
      </View>
    );
  }

  const isSettled = status === 'AVAILABLE' || status === 'SUCCESS';
  // Spread into the deposit and withdrawal cards so that they look alike. 'SUCCESS' gives
  // 'multi2', other unsettled statuses 'simple5'. `as const` keeps these as literal types, which
  // `theme` needs; plain strings would not fit.
  const movement = { theme: isSettled ? 'multi2' : 'simple5', isStruck: isUndone(status) } as const;
  switch (transactionType) {
    // A missing amount hides the card, while an amount of 0 still shows it. The state pill appears
    // only once the reward was taken back, together with the line through the amount.
    case 'BONUS':
    case 'INVITE_BONUS':
    case 'NETWORK':
      return earnedAmount == null ? null : (
        <AmountCard
          theme="multi12"
          title="Earned"
          amount={plus(earnedAmount)}
          isStruck={isTakenBack(transaction)}
          right={isTakenBack(transaction) ? <StatePill status={status} /> : null}
        />
      );
    case 'REFUND':
      return <AmountCard theme="multi2" title="REFUNDED" amount={plus(earnedAmount)} />;
    // A diamond reward arrives as a deposit too, but is titled as earned and goes without the
    // state pill.
    case 'DEPOSIT': {
      const isDiamond = isDiamondReward(transaction);
      return (
        <AmountCard
          {...movement}
          title={isDiamond ? 'EARNED' : 'AMOUNT'}
          amount={plus(earnedAmount)}
          right={isDiamond ? null : <StatePill status={status} />}
        />
      );
    }
    // Uses `formatCurrency` directly, so unlike a deposit it gets no plus sign.
    case 'WITHDRAW':
      return (
        <AmountCard
          {...movement}
          title="AMOUNT"
          amount={formatCurrency(earnedAmount ?? 0)}
          right={<StatePill status={status} />}
        />
      );
    // The comparison with `undefined` lets a former amount of 0 through: `plus(0)` is a non-empty
    // text, so the card prints it crossed out.
    case 'ROYALTY': {
      const former = formerRoyalty(transaction);
      return (
        <AmountCard
          theme="multi3"
          title="ROYALTY AMOUNT"
          amount={plus(earnedAmount)}
          former={former === undefined ? undefined : plus(former)}
          right={
            isRoyaltyLocked(transaction) ? (
              <Pill text="LOCKED" color={black_400} textColor={black_150} />
            ) : (
              <Pill text="UNLOCKED" color={green} />
            )
          }
        />
      );
    }
    // Kinds without a case of their own show no amount.
    default:
      return null;
  }
}

/**
 * The inner radius of 14 is the frame's 15 less its border of 1, which keeps the two curves
 * parallel. The spent card takes 36% of the row and the earned one the rest, less the gap.
 */
const styles = StyleSheet.create({
  cards: { ...layout.row.init, gap: size.fixed.extraSmall },
  spent: { width: '36%' },
  earned: { flex: 1 },
  frame: { borderRadius: 15 },
  card: {
    ...layout.row.init,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 5,
    minHeight: 76,
    padding: size.fixed.small,
    borderRadius: 14,
  },
  grey: { borderRadius: 15, backgroundColor: black_500 },
  figures: { flexShrink: 1, gap: 5 },
  caption: { ...typo.label5, color: colors.secondaryText },
  struck: { color: colors.secondaryText, textDecorationLine: 'line-through' },
  cashback: { alignItems: 'flex-end', gap: 5 },
  pill: { borderRadius: 10, paddingHorizontal: 8, paddingVertical: 4 },
});
