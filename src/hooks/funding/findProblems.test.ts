import { type FundingFacts, findProblems } from './findProblems';
import { getAvailableBalanceForTransaction, validations } from './transactionValidations';

const bank = { id: 'b', payment_method_type: 'BANK_ACCOUNT', bankInstitutionAuthId: 'login' } as const;
const tier1 = { id: 'c', payment_method_type: 'BANK_CARD', limitedTierLevel: 1 } as const;
const tier2 = { ...tier1, limitedTierLevel: 2 } as const;
const needsBackup = { ...bank, backupPaymentMethodRequired: true } as const;
const backup = { id: 'c', payment_method_type: 'BANK_CARD' } as const;
const brokenLogins = [{ bankInstitutionAuthId: 'login' }];

const good: FundingFacts = {
  transactionType: 'GIFT_CARD',
  source: bank,
  orderAmount: 50,
  balanceApplied: 0,
  brokenLogins: [],
  backup: {},
  hasNoMethods: false,
};

test.each<[string, Partial<FundingFacts>, string[]]>([
  ['a good bank', {}, []],
  ['a broken login', { brokenLogins }, ['ACCOUNT_UNLINKED']],
  ['a deposit from a bank with a broken login', { brokenLogins, transactionType: 'DEPOSIT' }, []],
  ['another bank’s broken login', { brokenLogins: [{ bankInstitutionAuthId: 'other' }] }, []],
  ['no backup', { source: needsBackup }, ['BACKUP_REQUIRED']],
  [
    'a backup that nobody chose',
    { source: needsBackup, backup: { ...backup, system_created: true } },
    ['BACKUP_REQUIRED'],
  ],
  ['a chosen backup', { source: needsBackup, backup }, []],
  [
    'a backup that has expired',
    { source: needsBackup, backup: { ...backup, cardStatus: 'EXPIRED' } },
    ['BACKUP_REQUIRED'],
  ],
  [
    'a restricted backup',
    { source: needsBackup, backup: { ...backup, isBlocked: true } },
    ['BACKUP_REQUIRED'],
  ],
  [
    'a PayPal account, which no bank payment takes behind it',
    { source: needsBackup, backup: { id: 'p', payment_method_type: 'PAYPAL' } },
    ['BACKUP_REQUIRED'],
  ],
  ['a virtual card without a backup', { source: needsBackup, transactionType: 'VIRTUAL_CARD' }, []],
  [
    'two at once, in their order',
    { source: needsBackup, brokenLogins },
    ['ACCOUNT_UNLINKED', 'BACKUP_REQUIRED'],
  ],
  ['an expired card', { source: { cardStatus: 'EXPIRED' } }, ['EXPIRED_PAYMENT']],
  ['a withdrawal to an expired card', { source: { cardStatus: 'EXPIRED' }, transactionType: 'WITHDRAW' }, []],
  ['no methods and no pick', { source: null, hasNoMethods: true }, ['NO_ACCOUNTS']],
  ['methods but no pick', { source: null }, []],
  ['the balance alone', { source: { payment_method_type: 'VIDAZAVU' }, hasNoMethods: true }, []],
  ['too little in the bank', { bankAmount: 40 }, ['INSUFFICIENT_FUNDS']],
  ['enough in the bank for what the balance leaves', { bankAmount: 40, balanceApplied: '30.00' }, []],
  ['an overdrawn bank', { bankAmount: -3 }, ['INSUFFICIENT_FUNDS']],
  ['a bank that does not tell', { bankAmount: 0 }, []],
  ['an allowance that is spent', { orderAmount: '9', remainingAllowance: 10 }, []],
  ['more than the allowance', { orderAmount: '10.01', remainingAllowance: '10' }, ['VIOLATES_MAX_LIMIT']],
  ['tier 0', { source: { ...tier1, limitedTierLevel: 0 } }, ['IS_TIER_LIMITED']],
  ['tier 1 up to its limit', { source: tier1, tier1Spent: 450 }, []],
  ['tier 1 beyond it', { source: tier1, tier1Spent: 450, orderAmount: '50.01' }, ['IS_TIER_LIMITED']],
  ['tier 1 with the balance', { source: tier1, tier1Spent: 450, orderAmount: 70, balanceApplied: 20 }, []],
  [
    'tier 1 to the cent',
    { source: tier1, tier1Spent: 127.54, orderAmount: 372.47, balanceApplied: 0.01 },
    [],
  ],
  ['tier 2 at its limit', { source: { ...tier2, limitedTierSpent: 500 }, orderAmount: 900 }, []],
  ['tier 2 beyond it', { source: { ...tier2, limitedTierSpent: 500.01 } }, ['IS_TIER_LIMITED']],
])('%s', (_, facts, expected) => {
  expect(findProblems({ ...good, ...facts }).map(({ type }) => type)).toEqual(expected);
});

test('a missing backup offers the identity check to those who have not been through it', () => {
  const offered = (hasShownIdentity?: boolean) =>
    findProblems({ ...good, source: needsBackup, hasShownIdentity }).map(
      ({ buttonLocation }) => buttonLocation,
    );
  expect([offered(), offered(true)]).toEqual([['MaximizeYourExperience'], [undefined]]);
});

test('texts and places differ where the kind of transaction asks for it', () => {
  expect(validations.GIFT_CARD?.NO_ACCOUNTS?.message).toContain('gift card purchase');
  expect(validations.DEPOSIT?.NO_ACCOUNTS?.message).toContain('transaction');
  expect(validations.GIFT_CARD?.BACKUP_REQUIRED?.validationLocation).toEqual(['PRE_CONFIRM', 'CONFIRM']);
  expect(validations.P2P_DEPOSIT?.BACKUP_REQUIRED?.validationLocation).toEqual(['PRE_CONFIRM']);
  expect(validations.P2P_WITHDRAW?.INSUFFICIENT_FUNDS).toBeUndefined();
  expect(getAvailableBalanceForTransaction('WITHDRAW', 120, 80)).toBe(80);
  expect(getAvailableBalanceForTransaction('GIFT_CARD', 120, 80)).toBe(120);
});
