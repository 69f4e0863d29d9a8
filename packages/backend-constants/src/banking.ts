/** Bank accounts and cards, how they are linked, and what they allow to spend. */

import { names } from './names';

/**
 * The ACH status ends in SETTLED where the other two end in COMPLETED. Testing it for COMPLETED
 * would never succeed.
 */
export const achTransactions = {
  AchTransactionStatus: names('PENDING', 'COMPLETED', 'CANCELLED'),
  AchTransactionACHStatus: names('PENDING', 'SETTLED', 'CANCELLED'),
  AchBackupPaymentStatus: names('PENDING', 'COMPLETED', 'CANCELLED'),
} as const;

/**
 * The payment and the log of its charges share only PENDING: one is COMPLETED or CANCELLED, the
 * other APPROVED or DECLINED.
 */
export const backupPayments = {
  BackupPaymentStatus: names('PENDING', 'COMPLETED', 'CANCELLED'),
  BackupChargeLogStatus: names('APPROVED', 'DECLINED', 'PENDING'),
} as const;

export const bankAccounts = {
  BankAccountStatus: names('ENABLED', 'DISABLED'),
  BankAccountType: names('SAVING', 'CREDIT', 'CHECKING'),
} as const;

/**
 * PENDING_REMOVAL is neither ACTIVE nor INACTIVE, so code that tests for just one of those has to
 * decide where such a card belongs.
 */
export const bankCards = {
  BankCardStatus: names('ACTIVE', 'INACTIVE', 'PENDING_REMOVAL'),
  BankCardType: names('DEBIT', 'CREDIT', 'PREPAID'),
} as const;

export const bankBalances = {
  BankBalanceSource: names('REALTIME', 'CACHED'),
  BankBalanceTrigger: names(
    'POWER_LOGIN',
    'APP_LINK',
    'APP_OPEN',
    'PURCHASE',
    'TRANSFER',
    'CRONJOB',
    'WEBHOOK',
    'MANUAL',
    'OTHER',
    'HIGH_TICKET_DEBIT',
  ),
} as const;

/**
 * Key and value part ways for the combined platforms: FUSE_PLAID holds FUSE/PLAID, with a slash.
 * Look a stored name up by value.
 */
export const bankInstitutions = {
  BankInstitutionPlatformName: {
    PLAID: 'PLAID',
    MX: 'MX',
    FUSE: 'FUSE',
    FUSE_PLAID: 'FUSE/PLAID',
    FUSE_TELLER: 'FUSE/TELLER',
  },
} as const;

export const plaidCredentials = {
  PlaidCredentialStatus: names('ENABLED', 'DISABLED'),
  PlaidCredentialProductType: names('AUTH', 'TRANSACTIONS'),
} as const;

export const spendPower = {
  SpendPowerTrigger: names('BANK_LINK'),
  SpendPowerSource: names('FUSE', 'ZELTO', 'OSCILAR'),
} as const;
