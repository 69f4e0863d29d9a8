/*
 * Checks the texts that describe a payment account: its long and short name, its kind, when money
 * arrives and the question before removal. The functions choose their wording by a type string,
 * and they don't all know a bank by the same one, so the cases use both "BANK_ACH" and
 * "BANK_ACCOUNT" on purpose.
 */
import {
  getAccountNameByType,
  getRemoveConfirmMessage,
  getTransferMessageByType,
  getTransferOptionSubtitleByType,
  newGetAccountNameByType,
} from './transferHelpers';

/**
 * Fills both name fields, since the long name is read from accountName and the short one from
 * title.
 */
const bank = (name: string, lastFour = '1234') => ({ accountName: name, title: name, lastFour });

// Names are cut at 30 characters and then trimmed: the second one ends in a blank at that point,
// which goes before the dots are added. The dots follow short names too.
test.each([
  ['BANK_ACH', bank('Premier Rewards Checking Account Plus'), 'Premier Rewards Checking Accou... ****1234'],
  ['BANK_ACCOUNT', bank('Premier Rewards Checking Plus Gold'), 'Premier Rewards Checking Plus... ****1234'],
  ['BANK_ACH', bank('Everyday Checking', '0000'), 'Everyday Checking... ****0000'],
  ['BANK_ACH', { lastFour: '0000' }, 'Bank Account ****0000'],
  ['BANK_ACH', {}, 'Bank Account'],
  ['BANK_CARD', { cardProcesser: 'AMERICAN_EXPRESS', lastFourDigits: '1234' }, 'American Express****1234'],
  ['BANK_CARD', { lastFourDigits: '1234' }, '****1234'],
  ['PAYPAL', { email: 'ada@pay.test' }, 'PayPal (ada@pay.test)'],
  ['PAYPAL', {}, 'PayPal'],
  ['VENMO', { phoneNumber: '+12135550101' }, 'Venmo (+1-213-555-0101)'],
  ['GIFT_CARD', {}, ''],
])('an account of kind %s is named by what tells it apart', (type, account, name) => {
  expect(getAccountNameByType(type, account)).toBe(name);
  // Both functions differ only in the name they pass for a bank account, so other types must
  // agree. The prefix leaves "BANK_CARD" in.
  if (!type.startsWith('BANK_A')) expect(newGetAccountNameByType(type, account)).toBe(name);
});

test('the short name of a bank account keeps its last word', () => {
  expect(newGetAccountNameByType('BANK_ACCOUNT', bank('Everyday Checking', '0000'))).toBe('Checking****0000');
  expect(newGetAccountNameByType('BANK_ACH', { lastFour: '0000' })).toBe('****0000');
});

test('kind, arrival and removal follow the type by which each knows a bank', () => {
  const kind = (payment_method_sub_type?: string) =>
    getTransferOptionSubtitleByType('BANK_ACH', { payment_method_sub_type });
  expect([kind('SAVING'), kind('CHECKING'), kind()]).toEqual([
    'Savings Account',
    'Checking Account',
    'Bank Account',
  ]);
  expect(getTransferOptionSubtitleByType('BANK_ACCOUNT', {})).toBe('');
  expect(getTransferMessageByType('BANK_ACCOUNT', {})).toBe('');
  // The number appears here as stored, whereas the account name above shows it with hyphens.
  expect(getTransferMessageByType('VENMO', { phoneNumber: '+12135550101' })).toMatch(/to \+12135550101$/);
  expect(getRemoveConfirmMessage({ payment_method_type: 'BANK_ACCOUNT', title: 'Joint' })).toEqual({
    message: 'Are you sure you want to remove your bank account named Joint?',
    confirmButton: 'Remove Bank Account',
  });
  // Venmo has no entry in the table of removals, so the lookup ends in undefined instead of
  // throwing.
  expect(getRemoveConfirmMessage({ payment_method_type: 'VENMO' })).toBeUndefined();
});
