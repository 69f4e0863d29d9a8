import type { PaymentMethod, ServerBankAccount, ServerBankCard } from '@/store/records/funding';
import { thumbnails } from './paymentPictures';
import { bankAccountRecord, bankCardRecord, isHeld, preferredMethods } from './walletRecords';

const card = (details: Partial<ServerBankCard>): ServerBankCard => ({
  cardType: 'DEBIT',
  cardProcesser: 'VISA',
  cardholderName: null,
  lastFourDigits: '4242',
  expirationMonth: 9,
  expirationYear: 2030,
  createdAt: null,
  country: null,
  updatedAt: null,
  cardStatus: null,
  bankCardId: 'card',
  authChargeVerified: true,
  limitedTierSpent: null,
  limitedTierLevel: null,
  restrictionStatus: null,
  userVerificationsByBankCardIdList: [],
  bankChargeVerificationsByBankCardIdList: [],
  userAddressByBillingAddressId: null,
  preferredMccId: null,
  nickname: null,
  ...details,
});

test.each<[string, Partial<ServerBankCard>, string[], Partial<PaymentMethod>]>([
  ['a good card', {}, [], { bankCardStatus: 'VERIFIED', isBlocked: false, isLimited: false, title: 'Visa' }],
  [
    'a limited card',
    { restrictionStatus: 'LIMITED' },
    [],
    { bankCardStatus: 'LIMITED', isBlocked: false, isLimited: true },
  ],
  [
    'a limited card while no card may pay',
    { restrictionStatus: 'LIMITED' },
    ['BANK_CARD'],
    { bankCardStatus: 'BLOCKED', isBlocked: true, isLimited: false },
  ],
  [
    'a restricted card that is being checked',
    {
      restrictionStatus: 'RESTRICTED',
      authChargeVerified: false,
      userVerificationsByBankCardIdList: [{ status: 'PENDING' }],
    },
    [],
    { bankCardStatus: 'PENDING', isBlocked: true },
  ],
  ['a new card', { authChargeVerified: false }, [], { bankCardStatus: 'UNVERIFIED' }],
  [
    'a card proven by other means',
    { authChargeVerified: false, userVerificationsByBankCardIdList: [{ status: 'VERIFIED' }] },
    [],
    { bankCardStatus: 'VERIFIED' },
  ],
  [
    'a card that is checked once more',
    {
      authChargeVerified: false,
      userVerificationsByBankCardIdList: [{ status: 'FAILED' }, { status: 'PENDING' }],
      bankChargeVerificationsByBankCardIdList: [
        { bankChargeExpiry: '2027-03-01T10:00:00Z', failedAttempts: 5 },
        { bankChargeExpiry: '2027-03-09T10:00:00Z', failedAttempts: 1 },
      ],
    },
    [],
    {
      bankCardStatus: 'PENDING',
      bankChargeVerificationsByBankCardIdList: [
        { bankChargeExpiry: '2027-03-09T10:00:00Z', failedAttempts: 1 },
        { bankChargeExpiry: '2027-03-01T10:00:00Z', failedAttempts: 5 },
      ],
    },
  ],
  ['American Express', { cardProcesser: 'AMERICAN_EXPRESS' }, [], { title: 'Amex' }],
  ['an unknown network', { cardProcesser: null }, [], { title: 'Card' }],
])('%s', (_, details, blocked, expected) => {
  expect(bankCardRecord(card(details), blocked)).toMatchObject(expected);
});

test('a bank without a login of its own shows as the bank itself', () => {
  const account: ServerBankAccount = {
    type: 'SAVING',
    bankAccountId: 'bank',
    plaidCredentialId: null,
    bankInstitutionAuthId: null,
    authChargeBackupPaymentMethod: false,
    address: null,
    bank: null,
    bankInstitution: { logo: null, name: 'First Harbor Bank', status: 'ACTIVE' },
    lastFour: '4821',
    status: 'ENABLED',
    accountName: 'Savings',
    limitedTierSpent: null,
    limitedTierLevel: null,
    restrictionStatus: null,
    nickname: null,
    createdAt: null,
    updatedAt: null,
  };
  expect(bankAccountRecord(account, [], true)).toMatchObject({
    type: 'achAccounts',
    payment_method_sub_type: 'SAVING',
    bank: { name: 'First Harbor Bank', loginExpired: false },
    image: thumbnails.bank,
    backupPaymentMethodRequired: true,
  });
  const bank = { logo: 'abcd', name: 'First Harbor Bank', loginExpired: true };
  const own = bankAccountRecord({ ...account, bank }, [], false);
  expect(own).toMatchObject({ bank });
  expect(own).not.toHaveProperty('image');
});

test('each role gets the method that is held, and the others stay without', () => {
  const held = {
    achAccounts: [{ id: 'bank' }],
    bankCards: [{ id: 'card' }],
    paypalAccounts: [{ id: 'paypal' }],
  };
  const row = (payment_method_role: string, payment_method_type: string, payment_method_id: string) => ({
    payment_method_role,
    payment_method_type,
    payment_method_id,
    system_created: true,
  });
  const rows = [
    row('primary_payment_method', 'BANK_ACCOUNT', 'bank'),
    row('gift_cards_payment_method', 'PAYPAL', 'paypal'),
    row('deposits_payment_method', 'BANK_CARD', 'gone'),
    row('backup_payment_method', 'BANK_CARD', 'gone'),
    row('some_new_payment_method', 'BANK_CARD', 'card'),
  ];
  expect(preferredMethods(rows, held)).toEqual({
    primaryPaymentMethod: { id: 'bank' },
    giftCardsPaymentMethod: { id: 'paypal' },
    depositsPaymentMethod: {},
    oneTimeCardsPaymentMethod: {},
    backupPaymentMethod: { system_created: true },
  });
});

test.each([
  ['ACTIVE', true],
  ['EXPIRED', true],
  ['PENDING_REMOVAL', false],
])('a card that is %s is the member’s: %s', (cardStatus, expected) => {
  expect(isHeld(card({ cardStatus }))).toBe(expected);
});
