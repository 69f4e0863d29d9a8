import { book, centsOf, type LedgerState } from './balances.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

/** A part of a deposit. What is INSTANT can be spent before the money has come. */
export interface Settlement {
  cashBalanceSettlementId: string;
  cents: number;
  availabilityType: 'INSTANT' | 'STANDARD';
  status: 'PENDING' | 'AVAILABLE' | 'FAILED';
}

export interface CashDeposit {
  cashBalanceDepositId: string;
  accountId: string;
  /** The balance that it fills. */
  pocket: 'cash' | 'giftCard';
  cents: number;
  feeCents: number;
  status: 'PENDING' | 'AVAILABLE' | 'FAILED';
  reason: string | null;
  paymentMethodType: string;
  paymentMethodSubType: string | null;
  /** The bank account, bank card or PayPal account that paid. */
  sourceId: string | null;
  /** The card that pays when the bank does not. */
  backupCardId: string | null;
  /** Money that another member sent. */
  p2pTransactionId: string | null;
  settlements: Settlement[];
  at: string;
  expectedAt: string | null;
  updatedAt: string;
}

export interface CashDepositsState {
  cashDeposits: CashDeposit[];
}

declare module './world.ts' {
  interface World extends CashDepositsState {}
  interface Gifts {
    /** Deposits into the cash balance in dollars, the latest first; of a pair the second part is still on its way. */
    deposits: (number | [instant: number, standard: number])[];
  }
}

export const domain: Domain<CashDepositsState> = {
  empty: () => ({ cashDeposits: [] }),
  give: {
    deposits: (world, { accountId }, gifts) => {
      world.cashDeposits = world.cashDeposits.filter((each) => each.accountId !== accountId);
      for (const [index, gift] of gifts.entries()) {
        const at = new Date(Date.now() - (index + 1) * 3_600_000).toISOString();
        const [cents, standard] = [gift].flat().map(centsOf);
        depositCash(world, { accountId, cents: cents ?? 0, laterCents: standard, at });
      }
    },
  },
};

type Wanted = Pick<CashDeposit, 'accountId' | 'cents'> &
  Partial<Omit<CashDeposit, 'settlements' | 'status'>> & {
    /** What comes only when the bank has paid, besides `cents`. */
    laterCents?: number;
  };

/** The money is in the balance at once, but for the part that has to wait for the bank. */
export function depositCash(world: CashDepositsState & LedgerState, wanted: Wanted): CashDeposit {
  const { laterCents = 0, cents, ...details } = wanted;
  const at = wanted.at ?? new Date().toISOString();
  const part = (
    cents: number,
    availabilityType: Settlement['availabilityType'],
    status: Settlement['status'],
  ) => (cents > 0 ? [{ cashBalanceSettlementId: newId(), cents, availabilityType, status }] : []);
  const deposit: CashDeposit = {
    cashBalanceDepositId: newId(),
    pocket: 'cash',
    feeCents: 0,
    reason: null,
    paymentMethodType: 'BANK_CARD',
    paymentMethodSubType: null,
    sourceId: null,
    backupCardId: null,
    p2pTransactionId: null,
    expectedAt: null,
    updatedAt: at,
    ...details,
    at,
    cents: cents + laterCents,
    status: laterCents > 0 ? 'PENDING' : 'AVAILABLE',
    settlements: [...part(cents, 'INSTANT', 'AVAILABLE'), ...part(laterCents, 'STANDARD', 'PENDING')],
  };
  const { accountId, pocket, paymentMethodType, reason } = deposit;
  for (const settlement of deposit.settlements) {
    book(world, {
      accountId,
      pocket,
      cents: settlement.cents,
      at,
      pending: settlement.status === 'PENDING',
      reason: reason ?? 'Deposit',
      // What nobody paid in counts towards no limit.
      ...(reason || deposit.p2pTransactionId ? {} : { transactionType: 'DEPOSIT', paymentMethodType }),
    });
  }
  world.cashDeposits.push(deposit);
  return deposit;
}

export const cashDepositsOf = (world: CashDepositsState, accountId: string): CashDeposit[] =>
  world.cashDeposits
    .filter((deposit) => deposit.accountId === accountId)
    .sort((one, other) => other.at.localeCompare(one.at));
