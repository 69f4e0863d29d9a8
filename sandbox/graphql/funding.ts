/*
 * Resolvers for the wallet and its payment sources: reading them, linking a bank account, removing
 * a card and choosing a preferred method. Queries and mutations check ids from the input against
 * the member or work on the session's account, then leave the change itself to world functions.
 * The type resolvers work out fields such as card status and bank login from the stored records.
 */
import { refuse } from '../refusal.ts';
import { type BankAccount, loginOf } from '../world/bankAccounts.ts';
import { linkBankAccount, spendTicket } from '../world/bankLinks.ts';
import {
  type BankCard,
  isExpired,
  needsBackup,
  type PaymentPreference,
  prefer,
  preferenceRoles,
  removeBankCard,
} from '../world/funding.ts';
import { ownAccountId, ownSeat, requireSelf } from '../world/ownership.ts';
import { scheduledEventsOf } from '../world/scheduledEvents.ts';
import type { Standing } from '../world/standing.ts';
import { walletOf } from '../world/wallets.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

/** What counts towards a tier; a source without one has no such figure. */
const standing = {
  // Null says that the source has no tier level, which differs from having spent 0.
  limitedTierSpent: ({ limitedTierLevel, limitedTierSpentCents }: Standing) =>
    limitedTierLevel === null ? null : limitedTierSpentCents / 100,
};

/**
 * The address is looked up among the viewing member's own addresses; an id that is not found there
 * gives null.
 */
const billingAddress = (source: { addressId: string | null }, _: unknown, { member }: GraphqlContext) =>
  member.addresses.find(({ addressId }) => addressId === source.addressId) ?? null;

/** A card pays until the end of the month that is printed on it. */
export const funding: Resolvers = {
  Query: {
    getWallet: (_, { input }, { world, member }) => {
      requireSelf(member, input.userId);
      return walletOf(world, member, ownAccountId(member, input.accountId));
    },
    getScheduledEvents: (_, { input }, { world, session }) =>
      scheduledEventsOf(world, session.accountId, input.fundingSourceId, input.type),
  },
  Mutation: {
    // Arguments are evaluated first, so the ticket is spent before linking starts; if spendTicket
    // throws, nothing is linked.
    addNewAchAccount: (_, { input }, { world, member, session }) =>
      linkBankAccount(world, member, session, spendTicket(world, session, 'signedIn', input.publicToken)),
    deleteBankCard: (_, { input }, { world, member }) => {
      requireSelf(member, input.userId);
      removeBankCard(world, ownAccountId(member, input.accountId), input.bankCardId);
      return { status: true };
    },
    setPreferredPaymentMethodDetails: (_, { input }, { world, member }) => {
      // Finding the role in the known list refuses other values and also gives it the narrow type
      // that prefer is called with.
      const role = preferenceRoles.find((each) => each === input.paymentMethodRole);
      if (!role) throw refuse('ARG-0001');
      // The preference goes to the account of the seat's owner, which need not be the account of
      // the session.
      const { paymentPreferenceId } = prefer(world, {
        accountId: ownSeat(world, member, input.seatId).seatOwnerId,
        payment_method_id: input.paymentMethodId,
        payment_method_type: input.paymentMethodType as PaymentPreference['payment_method_type'],
        payment_method_role: role,
      });
      return { ...input, paymentPreferenceId, userId: member.userId };
    },
  },
  BankCard: {
    ...standing,
    cardStatus: (card: BankCard) => (isExpired(card) ? 'EXPIRED' : 'ACTIVE'),
    userAddressByBillingAddressId: billingAddress,
    // toReversed makes a copy, so the record keeps its order while the last entry comes first
    // here. When first is null or absent, slice runs to the end and gives the whole list.
    userVerificationsByBankCardIdList: (card: BankCard, { first }) =>
      card.verifications.toReversed().slice(0, first ?? undefined),
    bankChargeVerificationsByBankCardIdList: (card: BankCard, { first }) =>
      card.chargeChecks.toReversed().slice(0, first ?? undefined),
  },
  BankAccount: {
    ...standing,
    userAddressByBillingAddressId: billingAddress,
    authChargeBackupPaymentMethod: (account: BankAccount, _, { world, member }) =>
      needsBackup(world, member, account),
    plaidCredentialByPlaidCredentialId: (account: BankAccount, _, { world }) => {
      // An account without a credential answers null before its login is looked up.
      if (!account.plaidCredentialId) return null;
      const { institutionName, institutionLogo, loginExpired } = loginOf(world, account);
      return { institutionName, institutionLogo, loginExpired };
    },
    bankInstitutionAuthByBankInstitutionAuthId: (account: BankAccount, _, { world }) => {
      const { institutionName, institutionLogo, loginExpired } = loginOf(world, account);
      return {
        platformInstitutionName: institutionName,
        platformInstitutionLogo: institutionLogo,
        authStatus: loginExpired ? 'EXPIRED' : 'ACTIVE',
      };
    },
  },
  PaypalAccount: standing,
};
