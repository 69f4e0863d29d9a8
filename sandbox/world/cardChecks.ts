import { randomInt } from 'node:crypto';
import { refuse } from '../refusal.ts';
import { inDays } from './days.ts';
import type { BankCard, FundingState } from './funding.ts';
import { type MembersState, memberBehind } from './members.ts';

const TRIES = 5;
const DAYS_TO_ANSWER = 7;

const isVerified = (card: BankCard) =>
  card.authChargeVerified || card.verifications[0]?.status === 'VERIFIED';

/**
 * Places a small hold on a card, whose amount only its owner can see. A card gets one: with a new one after every few
 * wrong amounts, anybody could guess the right one.
 */
export function placeHold(card: BankCard): void {
  const status = card.verifications[0]?.status;
  if (isVerified(card) || status === 'FAILED') throw refuse('BC-0007');
  if (status === 'PENDING') return;
  card.verifications.unshift({ status: 'PENDING' });
  card.chargeChecks.unshift({
    cents: randomInt(1, 100),
    failedAttempts: 0,
    bankChargeExpiry: inDays(DAYS_TO_ANSWER),
  });
}

/** Compares an amount with the hold. Too many wrong ones, or one that comes too late, end the matter. */
export function checkHold(card: BankCard, amount: number) {
  const [verification] = card.verifications;
  const [hold] = card.chargeChecks;
  if (verification?.status !== 'PENDING' || !hold) throw refuse('BC-0007');
  if (new Date(hold.bankChargeExpiry) < new Date()) {
    verification.status = 'FAILED';
    throw refuse('BC-0007');
  }
  const verified = Math.round(amount * 100) === hold.cents;
  if (verified) {
    verification.status = 'VERIFIED';
    card.authChargeVerified = true;
  } else {
    hold.failedAttempts += 1;
    if (hold.failedAttempts >= TRIES) verification.status = 'FAILED';
  }
  return { verified, remainingAttempts: TRIES - hold.failedAttempts };
}

/** What the banks' statements show of the holds, the newest first. */
export function statementOf(world: FundingState & MembersState) {
  return world.bankCards
    .flatMap((card) => card.chargeChecks.map((hold) => ({ card, hold })))
    .map(({ card, hold }) => ({
      login: memberBehind(world, card.accountId)?.emailAddress ?? '',
      card: `${card.cardProcesser} ****${card.lastFourDigits}`,
      amount: hold.cents / 100,
    }))
    .reverse();
}
