/*
 * Checks the form for a new bank card step by step and files the card under an account once
 * nothing has been refused. Number, expiry, security code, test table, duplicates and billing
 * address are looked at in that order, and the first that fails decides the error code. The
 * member's address list and the account's cards change only after these checks.
 */
import validate from 'card-validator';
import { type ErrorCode, refuse } from '../refusal.ts';
import { addBankCard, type BankCard, bankCardsOf, type FundingState, prefer } from './funding.ts';
import { newId } from './ids.ts';
import type { Address, Member } from './members.ts';
import { ownAddress } from './ownership.ts';

/** Numbers that belong to nobody, and what their bank makes of them. Any other valid number is a good credit card. */
export const testCards: { number: string; goodFor: string; type?: BankCard['cardType']; code?: ErrorCode }[] =
  [
    { number: '4111 1111 1111 1111', goodFor: 'A Visa debit card', type: 'DEBIT' },
    { number: '5555 5555 5555 4444', goodFor: 'A Mastercard credit card', type: 'CREDIT' },
    {
      number: '3782 822463 10005',
      goodFor: 'An American Express card: four digits on the front',
      type: 'CREDIT',
    },
    { number: '4000 0000 0000 0002', goodFor: 'Declined', code: 'BC-0031' },
    { number: '5105 1051 0510 5100', goodFor: 'Prepaid, which is not taken', code: 'BC-0036' },
  ];

/**
 * Keyed by the type names of card-validator. A network that it knows but that has no entry here is
 * stored as CREDIT_CARD.
 */
const networks: Record<string, string | undefined> = {
  visa: 'VISA',
  mastercard: 'MASTERCARD',
  'american-express': 'AMERICAN_EXPRESS',
  'diners-club': 'DINERS',
  discover: 'DISCOVER',
  jcb: 'JCB',
  unionpay: 'CHINA_UNIONPAY',
  maestro: 'MAESTRO',
  elo: 'ELO',
};

/**
 * Spacing must not matter: '4111 1111 1111 1111' in the table has to equal '4111111111111111' from
 * a form.
 */
const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The form of a card that is to be added: everything in it is a text. */
export type CardForm = Record<string, string | undefined>;

/** The address on the form, which becomes one of the member's, or the one that it names. */
function billingAddress(member: Member, form: CardForm): Address {
  if (form.user_address_id) return ownAddress(member, form.user_address_id);
  const address: Address = {
    addressId: newId(),
    type: 'BILLING',
    streetAddressLine1: form.cc_billing_street_line1 ?? '',
    streetAddressLine2: form.cc_billing_street_line2 || null,
    city: form.cc_billing_city ?? '',
    state: form.cc_billing_state ?? '',
    postalCode: form.cc_billing_zip_code ?? '',
    country: form.cc_country ?? '',
  };
  // Missing fields have become empty texts by now. State and second line may stay empty.
  if (!address.streetAddressLine1 || !address.city || !address.country) throw refuse('ARG-0001');
  // Exactly five digits, so '12345-6789' is refused. For other countries the postal code is not
  // checked at all.
  if (address.country === 'United States' && !/^\d{5}$/.test(address.postalCode)) throw refuse('BC-0034');
  return address;
}

/** Of a card only the network, the last digits and the expiry are kept. */
export function takeCard(world: FundingState, member: Member, accountId: string, form: CardForm): BankCard {
  const number = digitsOf(form.cc_number ?? '');
  const { card, isValid } = validate.number(number);
  const known = testCards.find((each) => digitsOf(each.number) === number);
  if (!card || !isValid) throw refuse('BC-0028');
  const expirationMonth = Number(form.cc_expiration_month);
  const expirationYear = Number(form.cc_expiration_year);
  if (!validate.expirationDate({ month: String(expirationMonth), year: String(expirationYear) }).isValid) {
    throw refuse('BC-0030');
  }
  // The length depends on the network, three digits for Visa and four for American Express, so the
  // number has to be recognised first.
  if (!validate.cvv(form.cc_cvv, card.code.size).isValid) throw refuse('BC-0033');
  // A test card gives its own error only when the rest of its data is valid.
  if (known?.code) throw refuse(known.code);

  const lastFourDigits = number.slice(-4);
  const cardProcesser = networks[card.type] ?? 'CREDIT_CARD';
  const isSame = (held: BankCard) =>
    held.lastFourDigits === lastFourDigits && held.cardProcesser === cardProcesser;
  // The full number is not stored, so two Visa cards that end in 1111 count as the same one within
  // an account.
  if (bankCardsOf(world, accountId).some(isSame)) throw refuse('BC-0035');

  const address = billingAddress(member, form);
  // Compared by reference: an address just built from the form is never in the list yet.
  if (!member.addresses.includes(address)) member.addresses.push(address);
  const added = addBankCard(world, accountId, {
    cardType: known?.type ?? 'CREDIT',
    cardProcesser,
    cardholderName: `${form.cc_firstName} ${form.cc_lastName}`,
    lastFourDigits,
    expirationMonth,
    expirationYear,
    addressId: address.addressId,
    authChargeVerified: false,
  });
  // The form holds texts, so only the exact word 'true' counts. The card must be added first,
  // because its id is needed here.
  if (form.isBackupPayment === 'true') {
    prefer(world, {
      accountId,
      payment_method_id: added.bankCardId,
      payment_method_type: 'BANK_CARD',
      payment_method_role: 'backup_payment_method',
    });
  }
  return added;
}
