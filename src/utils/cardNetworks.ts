/*
 * Translates between the codes for cards and other money sources and the names shown for them. The
 * tables build on each other: `networks` is the base, and the wider ones spread it in, so a new
 * network entered there reaches them all.
 */
import { toTitleCase } from './text';

const networks = {
  VISA: 'Visa',
  AMERICAN_EXPRESS: 'American Express',
  CARTE_BLANCHE: 'Carte Blanche',
  CHINA_UNIONPAY: 'China UnionPay',
  DISCOVER: 'Discover',
  MASTERCARD: 'MasterCard',
  ELO: 'Elo',
  JCB: 'JCB',
  MAESTRO: 'Maestro',
  LASER: 'Laser',
  SWITCH: 'Switch',
  SOLO: 'Solo',
  EBT: 'EBT',
  DINERS: 'Diners',
};

export const bankCardProcessorEnumToName: Readonly<Record<string, string | undefined>> = {
  ...networks,
  VIDAZAVU: 'Zelto Balance',
  APPLE_PAY: 'Apple Pay',
  CREDIT_CARD: 'Credit Card',
};

/**
 * Turned round from `networks` alone, so "Apple Pay" finds no code here. Names must stay distinct,
 * or the later network would replace the earlier. "Amex" is a second way to reach
 * AMERICAN_EXPRESS.
 */
export const bankCardProcessorNameToEnum: Readonly<Record<string, string | undefined>> = {
  ...Object.fromEntries(Object.entries(networks).map(([network, name]) => [name, network])),
  Amex: 'AMERICAN_EXPRESS',
};

const kinds: Readonly<Record<string, string | undefined>> = {
  ...bankCardProcessorEnumToName,
  BANK_ACCOUNT: 'Bank account',
  BANK_ACH: 'Bank account',
  BANK_CARD: 'Bank card',
  PAYPAL: 'PayPal',
  VENMO: 'Venmo',
  GOOGLE_PAY: 'Google Pay',
  CASH_BALANCE: 'Cash Balance',
  GIFT_CARD_BALANCE: 'Gift Card Balance',
  REWARDS_BALANCE: 'Rewards Balance',
  PREPAID_VISA: 'Visa virtual debit card',
  CHARGEBACK_SETTLEMENT: 'Available balance',
};

/** What members call a card network or a kind of source. One without a name here is at least no code. */
export const nameOfSource = (kind: string): string => kinds[kind] ?? toTitleCase(kind.replaceAll('_', ' '));
