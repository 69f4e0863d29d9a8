/*
 * Turns the payment fields of a request into one source that can be charged later. paySource finds
 * the source among the member's own, checks that it may pay, and returns its description together
 * with a take function. No money moves until the caller runs take with an amount: stored sources
 * then go through charge, a pay sheet's answer through spendNonce.
 */
import { refuse } from '../refusal.ts';
import { bankAccountsOf } from './bankAccounts.ts';
import { charge, isExpired, needsBackup, ownBankCard, paypalAccountsOf } from './funding.ts';
import { notYours } from './ownership.ts';
import { spendNonce } from './payNonces.ts';
import type { SignedIn } from './sessions.ts';
import type { Standing } from './standing.ts';
import type { World } from './world.ts';

/** How a request names what pays: one stored source, a bank account with the card behind it, or a pay sheet's answer. */
export interface PayCredential {
  bankAccountId?: string | null;
  bankCardId?: string | null;
  paypalVaultId?: string | null;
  BTPaymentNonce?: string | null;
  BTBilling?: object | null;
  BTInstrumentType?: string | null;
}

/** A source that may pay. Nothing has been taken from it yet. */
export interface PaySource {
  paymentMethodType: string;
  paymentMethodSubType: string | null;
  sourceId: string | null;
  backupCardId: string | null;
  /** Takes the money, or refuses. */
  take: (cents: number) => void;
}

/**
 * The refusal comes as a function, so an error is built only when a source fails, and each kind of
 * source keeps its own code.
 */
function requireTrusted({ restrictionStatus, limitedTierLevel }: Standing, refusal: () => Error): void {
  if (restrictionStatus === 'RESTRICTED' || limitedTierLevel === 0) throw refusal();
}

/** Finds what pays among the member's own, and refuses what cannot. */
export function paySource(world: World, { member, session }: SignedIn, input: PayCredential): PaySource {
  const { accountId } = session;
  const stored = (payment_method_type: 'BANK_ACCOUNT' | 'BANK_CARD' | 'PAYPAL', id: string) => ({
    paymentMethodType: payment_method_type,
    sourceId: id,
    backupCardId: null,
    take: (cents: number) =>
      void charge(world, { accountId, payment_method_type, payment_method_id: id, cents }),
  });

  // The first filled field decides, so this order matters. When a request names both a bank
  // account and a card, the account pays and the card is only its backup.
  if (input.bankAccountId) {
    const account = bankAccountsOf(world, session).find((each) => each.bankAccountId === input.bankAccountId);
    if (!account) throw notYours();
    if (account.status !== 'ENABLED') throw refuse('BA-0002');
    requireTrusted(account, () => refuse('BA-0002'));
    if (needsBackup(world, member, account) && !input.bankCardId) throw refuse('BA-0004');
    const source = stored('BANK_ACCOUNT', account.bankAccountId);
    return {
      ...source,
      paymentMethodSubType: account.type,
      backupCardId: input.bankCardId ? ownBankCard(world, accountId, input.bankCardId).bankCardId : null,
      // Replaces the take that was spread in above, because the amount is known only now. With
      // 5000 cents in the account, 5000 passes and 5001 is refused before charge is reached.
      take: (cents) => {
        if (account.cents < cents) throw refuse('BA-0007');
        source.take(cents);
      },
    };
  }
  if (input.bankCardId) {
    const card = ownBankCard(world, accountId, input.bankCardId);
    if (isExpired(card)) throw refuse('BC-0004');
    requireTrusted(card, () => refuse('BC-0004'));
    return { ...stored('BANK_CARD', card.bankCardId), paymentMethodSubType: card.cardType };
  }
  if (input.paypalVaultId) {
    const own = paypalAccountsOf(world, accountId);
    const account = own.find(({ paypalVaultId }) => paypalVaultId === input.paypalVaultId);
    if (!account) throw notYours();
    requireTrusted(account, () => refuse('PG-0002'));
    return { ...stored('PAYPAL', account.paypalVaultId), paymentMethodSubType: null };
  }
  const { BTPaymentNonce: nonce, BTBilling, BTInstrumentType: instrument } = input;
  // BTBilling only has to be present; its content is not read here.
  if (!nonce || !BTBilling || (instrument !== 'APPLE_PAY' && instrument !== 'GOOGLE_PAY')) {
    throw refuse('ARG-0001');
  }
  return {
    paymentMethodType: instrument,
    paymentMethodSubType: null,
    sourceId: null,
    backupCardId: null,
    // The nonce is first examined when the money is taken: for 2550 cents by APPLE_PAY it must
    // begin with "APPLE_PAY:2550:" and be unspent.
    take: (cents) => spendNonce(world, { nonce, instrument, cents }),
  };
}
