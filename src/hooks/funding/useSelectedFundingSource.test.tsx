import type { TransactionType } from '@/constants/appEnums';
import { setApplyBalance, setFundingSource, updateBackupPaymentMethod } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { useSelectedFundingSource } from './useSelectedFundingSource';

const bank: PaymentMethod = {
  id: 'b',
  bankAccountId: 'b',
  payment_method_type: 'BANK_ACCOUNT',
  bankInstitutionAuthId: 'login',
};

interface Case {
  type?: TransactionType;
  order?: number | string;
  allowed?: boolean;
  /** Applied, as the wallet keeps it. */
  balance?: string;
  rate?: number;
  voucher?: number;
  fee?: number;
  spentToday?: number;
  bankAmount?: number;
  pick?: PaymentMethod;
  backup?: PaymentMethod;
}

async function fundingOf(details: Case) {
  const { type = 'GIFT_CARD', order, allowed = true, balance, rate, voucher, pick = bank } = details;
  store.dispatch({ type: 'RESET_PAYMENT_STATE' });
  store.dispatch(setFundingSource(pick, type));
  store.dispatch(setApplyBalance(balance !== undefined, type));
  store.dispatch({ type: 'SET_TOTAL_AVAILABLE_BALANCE', totalAvailableBalance: balance ?? '1000.00' });
  store.dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: true });
  store.dispatch(updateBackupPaymentMethod(details.backup ?? {}));
  store.dispatch({
    type: 'SET_BANK_BALANCES',
    bankBalances: details.bankAmount ? [{ bank_account_id: 'b', amount: details.bankAmount }] : [],
  });
  store.dispatch({
    type: 'UPDATE_USER_LIMITS',
    limits: { dailySpent: details.spentToday ?? 0, weeklySpent: 0, monthlySpent: 0, lifeTimeSpent: 0 },
  });
  store.dispatch({
    type: 'SET_FEE_PERCENTAGES',
    transactionType: type,
    feePercentages: [{ payment_method_type: 'BANK_ACCOUNT', fee_percent: details.fee ?? 0 }],
  });
  const transaction = {
    transactionType: type,
    allowVidazAvu: allowed,
    orderAmount: order,
    maxPercentageRate: rate,
    voucherPercentageRate: voucher,
  };
  const { result } = await renderAppHook(() => useSelectedFundingSource(transaction));
  const { validationErrors, ...figures } = result.current;
  return { ...figures, problems: validationErrors.map((error) => error.type) };
}

type Figures = Partial<Awaited<ReturnType<typeof fundingOf>>>;
const balanceInUse = { payment_method_type: 'VIDAZAVU' } as const;

test.each<[string, Case, Figures]>([
  [
    'a voucher adds at most its cap',
    { order: 100, rate: 5, fee: 1, voucher: 10 },
    { calculatedRate: 4, extraAmount: 6.5, chargeAmount: 100 },
  ],
  [
    'a balance that the last purchase has spent is no second source',
    { order: 20, balance: '0.00' },
    { applyBalance: false, fundingSourceInUse: bank, chargeAmount: 20 },
  ],
  ['a small voucher', { order: 50, rate: 5, voucher: 2 }, { extraAmount: 3.5 }],
  ['earnings lose no cent', { order: '4.35', rate: 100 }, { extraAmount: 4.35 }],
  [
    'a deposit costs its fee',
    { type: 'DEPOSIT', order: 100, fee: 1.5, allowed: false },
    { calculatedRate: -1.5, extraAmount: -1.5, chargeAmount: 101.5 },
  ],
  [
    'a deposit and its fee are charged in whole cents',
    { type: 'DEPOSIT', order: 75, fee: 1.5, allowed: false },
    { extraAmount: -1.13, chargeAmount: 76.13 },
  ],
  [
    'the balance pays a part, to the cent',
    { order: '50.30', balance: '30.10' },
    { balanceOnly: false, chargeAmount: 20.2, fundingSourceInUse: bank, allPaymentMethodsUsed: [bank] },
  ],
  [
    'the balance pays all, compared as numbers',
    { order: '9', balance: '10.00' },
    { balanceOnly: true, chargeAmount: 0, fundingSourceInUse: balanceInUse, allPaymentMethodsUsed: [] },
  ],
  [
    'one cent more than the balance',
    { order: 10.01, balance: '10.00' },
    { balanceOnly: false, chargeAmount: 0.01 },
  ],
  [
    'a balance that may not pay',
    { order: 9, balance: '10.00', allowed: false },
    { applyBalance: false, balanceOnly: false, chargeAmount: 9 },
  ],
  [
    'a virtual card keeps its source',
    { type: 'VIRTUAL_CARD', order: 9, balance: '10.00' },
    { balanceOnly: false, fundingSourceInUse: bank },
  ],
  [
    'a day’s limit',
    { order: 100, spentToday: 900 },
    { dailySpendLimitExceeded: true, transactionRequiresBackup: true, isBackupValid: true, problems: [] },
  ],
  [
    'a cent below it',
    { order: 100, spentToday: 899.99 },
    { dailySpendLimitExceeded: false, transactionRequiresBackup: false },
  ],
  [
    'a backup that nobody chose',
    {
      order: 10,
      pick: { ...bank, backupPaymentMethodRequired: true },
      backup: { id: 'c', bankCardId: 'c', system_created: true },
    },
    { isBackupValid: false, hasBackupPayment: true, problems: ['BACKUP_REQUIRED'] },
  ],
  ['a bank with enough for the rest', { order: 50, balance: '30.00', bankAmount: 40 }, { problems: [] }],
  [
    'a bank with too little when the balance may not help',
    { order: 50, balance: '30.00', bankAmount: 40, allowed: false },
    { problems: ['INSUFFICIENT_FUNDS'] },
  ],
])('%s', async (_, details, expected) => {
  expect(await fundingOf(details)).toMatchObject(expected);
});
