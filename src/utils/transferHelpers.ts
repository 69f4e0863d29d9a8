import { WITHDRAWAL_DAYS } from '@/constants/appConstants';
import type { SourceType } from '@/constants/fundingSources';
import { nameOfSource } from './cardNetworks';
import { normalizeUserPhoneNumber } from './contactDetails';
import { type DateInput, formatDate } from './dates';
import { toTitleCase, withDigits } from './text';

/** What names an account that money comes from or goes to. */
export interface NamedAccount {
  /** The bank's name for the account, on fresh records. */
  accountName?: string | null;
  /** The same on stored records. Cards and PayPal accounts have a title too. */
  title?: string | null;
  lastFour?: string | null;
  payment_method_sub_type?: string | null;
  cardProcesser?: string | null;
  lastFourDigits?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
}

const NAME_LENGTH = 30;

export const formatDateTime = (date: DateInput) => formatDate(date, 'MMM D, YYYY h:mm:ss A');

const holderOf = (service: string, holder: string | null | undefined) =>
  holder ? `${service} (${holder})` : service;

function accountName(type: string, account: NamedAccount, bankName: string): string {
  const { cardProcesser, lastFour, lastFourDigits, email, phoneNumber } = account;
  switch (type) {
    case 'BANK_CARD':
      return withDigits(cardProcesser ? nameOfSource(cardProcesser) : '', lastFourDigits);
    case 'BANK_ACCOUNT':
    case 'BANK_ACH':
      return withDigits(bankName, lastFour) || 'Bank Account';
    case 'PAYPAL':
      return holderOf('PayPal', email);
    case 'VENMO':
      return holderOf('Venmo', phoneNumber && (normalizeUserPhoneNumber(phoneNumber) ?? phoneNumber));
    default:
      return '';
  }
}

/** The account in one line: "Everyday Checking... ****0000", "PayPal (ada@zelto.test)". */
export function getAccountNameByType(type: string, account: NamedAccount): string {
  const name = (account.accountName ?? '').slice(0, NAME_LENGTH).trim();
  return accountName(type, account, name ? `${name}... ` : 'Bank Account ');
}

/** The same with the last word of a bank account's name alone: "Checking****0000". */
export const newGetAccountNameByType = (type: string, account: NamedAccount): string =>
  accountName(type, account, (account.title ?? '').trim().split(' ').at(-1) ?? '');

/** The kind of a payout account: "Savings Account". Knows banks by "BANK_ACH" alone. */
export function getTransferOptionSubtitleByType(type: string, account: NamedAccount): string {
  switch (type) {
    case 'BANK_ACH': {
      const kind = account.payment_method_sub_type;
      return `${kind === 'SAVING' ? 'Savings' : toTitleCase(kind) || 'Bank'} Account`;
    }
    case 'PAYPAL':
      return 'PayPal Account';
    case 'VENMO':
      return 'Venmo Account';
    default:
      return '';
  }
}

/** When and where withdrawn money arrives. Knows banks by "BANK_ACH" alone. */
export function getTransferMessageByType(type: string, account: NamedAccount, email = ''): string {
  switch (type) {
    case 'BANK_ACH':
      return `Your funds will appear within 1-${WITHDRAWAL_DAYS} business days, depending on your institution.`;
    case 'PAYPAL':
      return `PayPal will send an email to ${email} with instructions for how to accept your transfer`;
    case 'VENMO':
      return account.phoneNumber
        ? `Your funds will be available as Venmo balance in the account belonging to ${account.phoneNumber}`
        : 'Your funds will be available as Venmo balance';
    default:
      return '';
  }
}

type Removal = { message: string; confirmButton: string };

const removalOf =
  (kind: string, button: string) =>
  (title?: string | null): Removal => ({
    message: `Are you sure you want to remove your ${kind}${title ? ` named ${title}` : ''}?`,
    confirmButton: `Remove ${button}`,
  });
const removalOfWallet = (name: string) => (): Removal => ({
  message: `Are you sure you want to remove ${name}?`,
  confirmButton: `Remove ${name}`,
});

/** The balance cannot be removed. */
const removals: Record<SourceType, ((title?: string | null) => Removal) | undefined> = {
  BANK_ACCOUNT: removalOf('bank account', 'Bank Account'),
  PAYPAL: removalOf('Paypal account', 'Paypal Account'),
  BANK_CARD: removalOf('bank card', 'Bank Card'),
  APPLE_PAY: removalOfWallet('Apple Pay'),
  GOOGLE_PAY: removalOfWallet('Google Pay'),
  VIDAZAVU: undefined,
};

/** The question before a funding source is removed. Nothing for what cannot be removed. */
export const getRemoveConfirmMessage = (source: {
  payment_method_type?: string | null;
  title?: string | null;
}): Removal | undefined => removals[source.payment_method_type as SourceType]?.(source.title);
