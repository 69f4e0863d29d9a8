/*
 * Turns the raw balances of an account into what the sheet tells: a title, a total and a list of
 * rows for one balance type. balanceDetails first converts the figures to numbers and prepares the
 * rows that several types share, then picks and orders them in a switch. Its result may still hold
 * rows that are zero or not meant for this member, so visibleRows has to run on it before anything
 * is drawn. Neither function changes what it is given.
 */
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import { WalletModalType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import { addAmounts, formatCurrency } from '@/utils/money';

/** What the sheet reads of an account's balances. */
export interface WalletFigures {
  totalBalance?: Decimal;
  totalAvailableBalance?: Decimal;
  availableRewardsBalance?: Decimal;
  availableCashBalance?: Decimal;
  pendingCashBalance?: Decimal;
  availableGiftCardBalance?: Decimal;
  pendingGiftCardBalance?: Decimal;
  inviteEarningStats?: { earningTotal?: Decimal };
}

/**
 * The title is more than a label: the sheet uses it as the key of the row, and visibleRows looks
 * for "Gift" in it, so a new wording can show or hide a row.
 */
export interface BalanceRow {
  title: string;
  amount: number;
  /** On its way, and not to be spent yet. */
  isPending?: boolean;
  /**
   * Set by rewards() together with unlockedPercent and definition.
   */
  isLocked?: boolean;
  /** How far the member is on the way to using it. */
  unlockedPercent?: number;
  isFaded?: boolean;
  /**
   * With it visibleRows drops the row when the amount is 0. Without it the row stays, as "Cash"
   * does at zero.
   */
  hideIfZero?: boolean;
  /** A sentence under the row. */
  definition?: string;
}

export interface BalanceDetails {
  title: string;
  amount: number;
  rows: BalanceRow[];
}

const giftCardUse =
  'This prepayment balance can only be used to purchase gift cards from Zelto and to fund virtual cards. It cannot be used for peer-to-peer payments or be withdrawn to ACH, Venmo and PayPal.';
/**
 * Exported because the sheet prints it once, under the pending rows of the whole balance.
 */
export const transitNote = 'In transit funds do not count towards your available balance until complete.';
const lockNote = `You’re able to spend or withdraw your rewards balance once you’ve reached ${formatCurrency(
  MINIMUM_BALANCE_FOR_WITHDRAWAL,
)} in lifetime rewards / earnings.`;

/** The parts of a balance, in the order in which they are told. */
export function balanceDetails(
  type: WalletModalType,
  stats: WalletFigures,
  canUseRewardsBalance: boolean,
): BalanceDetails {
  // Figures may come as strings: "39.95" becomes 39.95 here, and a missing one counts as 0.
  const giftCard = Number(stats.availableGiftCardBalance ?? 0);
  const cash = Number(stats.availableCashBalance ?? 0);
  const available = Number(stats.totalAvailableBalance ?? 0);
  const earned = Number(stats.inviteEarningStats?.earningTotal ?? 0);
  const rewardsAmount = Number(stats.availableRewardsBalance ?? 0);
  // Builds the rewards row under the title that each type gives it. While rewards cannot be used,
  // the lock, the progress and the note are spread in; otherwise the spread is of false, which
  // adds no fields. With a minimum of 15, an amount of 7.5 gives 7.5 / 15 * 100 = 50.
  const rewards = (title: string): BalanceRow => ({
    title,
    amount: rewardsAmount,
    ...(!canUseRewardsBalance && {
      isLocked: true,
      unlockedPercent: (rewardsAmount / MINIMUM_BALANCE_FOR_WITHDRAWAL) * 100,
      definition: lockNote,
    }),
  });
  // Carries no definition here. The gift card type adds transitNote to a copy, while the whole
  // balance leaves the note to the footer of the sheet.
  const giftCardInTransit: BalanceRow = {
    title: 'Gift Card funds in transit',
    amount: Number(stats.pendingGiftCardBalance ?? 0),
    isPending: true,
    hideIfZero: true,
  };
  const cashInTransit: BalanceRow = {
    title: 'Cash in transit',
    amount: Number(stats.pendingCashBalance ?? 0),
    isPending: true,
    hideIfZero: true,
  };

  // There is no default on purpose of the types: under strict null checks the compiler reports a
  // balance type without a case, since the function would then end without a value.
  switch (type) {
    case WalletModalType.ZELTO_BALANCE:
      // Money in transit is added on top of totalBalance: 50.71 + 0.2 + 0 = 50.91.
      return {
        title: 'Zelto Balance',
        amount: addAmounts(stats.totalBalance ?? 0, cashInTransit.amount, giftCardInTransit.amount),
        rows: [
          { title: 'Gift Card', amount: giftCard },
          giftCardInTransit,
          { title: 'Cash', amount: cash },
          cashInTransit,
          rewards('Rewards'),
        ],
      };
    case WalletModalType.GIFT_CARD_BALANCE:
      // Both titles contain "Gift", so a member without a gift card balance gets the total and no
      // rows.
      return {
        title: 'Gift Card Balance',
        amount: giftCard,
        rows: [
          { title: 'Available Gift Card balance', amount: giftCard, definition: giftCardUse },
          { ...giftCardInTransit, definition: transitNote },
        ],
      };
    case WalletModalType.CASH_BALANCE:
      return {
        title: 'Cash Balance',
        amount: cash,
        rows: [
          { title: 'Available cash', amount: cash },
          { ...cashInTransit, definition: transitNote },
        ],
      };
    case WalletModalType.REWARD_BALANCE:
      // What was used is what was earned less what is left: 12 - 10.76 = 1.24.
      return {
        title: 'Rewards Balance',
        amount: rewardsAmount,
        rows: [
          { title: 'Total earned', amount: earned, isFaded: true, hideIfZero: true },
          {
            title: 'Total used',
            amount: addAmounts(earned, -rewardsAmount),
            isFaded: true,
            hideIfZero: true,
          },
          rewards('Current rewards'),
        ],
      };
    case WalletModalType.WITHDRAWABLE_BALANCE:
      // Gift card money cannot be withdrawn, so it comes off the available total: 50.71 - 39.95 =
      // 10.76.
      return {
        title: 'Withdrawable Balance',
        amount: addAmounts(available, -giftCard),
        rows: [{ title: 'Cash', amount: cash }, rewards('Rewards')],
      };
    case WalletModalType.AVAILABLE_ZELTO_BALANCE:
      // The order of these rows carries meaning: the sheet tells the member that funds are used in
      // the order listed.
      return {
        title: 'Available Zelto Balance',
        amount: available,
        rows: [
          { title: 'Gift Card balance', amount: giftCard },
          { title: 'Available cash', amount: cash },
          rewards('Rewards balance'),
        ],
      };
  }
}

/** The rows that a member gets to see. Only some businesses have a balance for gift cards. */
export const visibleRows = (rows: BalanceRow[], hasGiftCardBalance: boolean): BalanceRow[] =>
  rows.filter(
    ({ title, amount, hideIfZero }) =>
      !(hideIfZero && amount === 0) && (hasGiftCardBalance || !title.includes('Gift')),
  );
