/*
 * Changes a member's own bank cards: nickname and address, preferred category, and verification by
 * a charge. Each mutation works on the card that `ownBankCard` finds for the session's account.
 * Verification takes two requests: the first places a hold, the second hands the amount that the
 * member names to `checkHold`.
 */
import { refuse } from '../refusal.ts';
import { checkHold, placeHold } from '../world/cardChecks.ts';
import { findCategory } from '../world/categories.ts';
import { bankCardsOf, ownBankCard } from '../world/funding.ts';
import { ownAddress, requireSelf } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

export const bankCards: Resolvers = {
  Mutation: {
    updateBankCard: (_, { input }, { world, member, session }) => {
      const { bankCardId, nickname, addressId } = input;
      const card = ownBankCard(world, session.accountId, bankCardId);
      const address = addressId && ownAddress(member, addressId);
      // Null clears the nickname and only undefined keeps it, whereas an address can be replaced
      // here but not removed.
      if (nickname !== undefined) card.nickname = nickname;
      if (address) card.addressId = address.addressId;
      card.updatedAt = new Date().toISOString();
      return { success: true };
    },
    updateBankCardPreferredMcc: (_, { input }, { world, session }) => {
      const { bankCardId, preferredMccId } = input;
      const card = ownBankCard(world, session.accountId, bankCardId);
      if (preferredMccId && !findCategory(preferredMccId)) throw refuse('ARG-0001');
      // A category is preferred on one card at a time: the card that had it loses it and is named
      // as `oldBankCardId`. Without `preferredMccId` no other card is touched, and this one's
      // preference is cleared.
      const before = bankCardsOf(world, session.accountId).find(
        (each) => each !== card && preferredMccId && each.preferredMccId === preferredMccId,
      );
      if (before) before.preferredMccId = null;
      card.preferredMccId = preferredMccId ?? null;
      return { success: true, data: { bankCardId, oldBankCardId: before?.bankCardId ?? null } };
    },
    requestBankChargeVerification: (_, { input }, { world, member, session }) => {
      requireSelf(member, input.userId);
      placeHold(ownBankCard(world, session.accountId, input.bankCardId));
      return { status: 'PENDING' };
    },
    verifyBankCharge: (_, { input }, { world, session }) =>
      checkHold(ownBankCard(world, session.accountId, input.bankCardId), input.verificationAmount),
  },
};
