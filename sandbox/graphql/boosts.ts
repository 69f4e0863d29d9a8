/*
 * Serves boosts, the merchants that offer them and the rewards for inviting others. The queries
 * pick stored boosts by account, seat, type and status, and the `CashbackVoucher` resolvers work
 * out the rest when a client asks for it: status, purchase, challenge and invited seat. Some of
 * these resolvers also meet partial records without an expiry date, which bring their own values.
 */
import type { Account, Seat } from '../world/accounts.ts';
import { type Boost, boostsOf, statusOf } from '../world/boosts.ts';
import { offerOf } from '../world/giftCards.ts';
import { seedId } from '../world/ids.ts';
import { asSeenByOthers, ownersOf, seenBy } from '../world/members.ts';
import { findMerchant, merchants } from '../world/merchants.ts';
import { notYours, ownAccountId, ownSeat } from '../world/ownership.ts';
import { findPurchase } from '../world/purchases.ts';
import { watchedBy } from '../world/watchedMerchants.ts';
import type { Resolvers } from './service.ts';

/**
 * Worked out once, when the module loads. One offer with a boost is enough for a merchant to be
 * listed.
 */
const withBoosts = merchants.filter(({ offers }) => offers.some(({ boostRate }) => boostRate > 0));

/** Another domain knows some of these records by the two fields that it needs. */
const asBoost = (voucher: Partial<Boost>) => (voucher.expiryDate ? (voucher as Boost) : undefined);

/**
 * A boost without a `userChallengeId` gets one derived from its voucher, so the same boost shows
 * the same id in each answer.
 */
const challengeOf = ({ cashbackVoucherId, challenge, userChallengeId }: Boost) => ({
  userChallengeId: userChallengeId ?? seedId(`challenge of ${cashbackVoucherId}`),
  challengeByChallengeId: { displayName: challenge },
});

export const boosts: Resolvers = {
  Query: {
    getVouchersByAccount: (_, { input }, { world, member }) => ({
      vouchers: boostsOf(world, ownAccountId(member, input.accountId)),
    }),
    getVouchMerchants: (_, { input: { limit, offset } }) => {
      const from = offset ?? 0;
      // A page holds 20 unless `limit` says otherwise: offset 40 gives positions 40 to 59, and an
      // offset past the end gives an empty page.
      return { merchants: withBoosts.slice(from, from + (limit ?? 20)) };
    },
    getMyReferrerVouchersUserList: (_, { input }, { world, member, session }) => {
      const accountId = input.accountId ? ownAccountId(member, input.accountId) : session.accountId;
      // Without a seat it is about all of the account's.
      const seatId = input.seatId && ownSeat(world, member, input.seatId).seatId;
      // Only boosts for an invited seat count. When a seat is named, the invited seat must also
      // have been referred by it.
      const earned = world.boosts.filter(
        (boost) =>
          boost.accountId === accountId &&
          boost.invitedSeatId &&
          (!seatId || world.seats.get(boost.invitedSeatId)?.referrerSeatId === seatId) &&
          (!input.rewardType || boost.rewardType === input.rewardType) &&
          // Whoever names no status asks what can still be earned.
          (input.voucherStatus?.length ? input.voucherStatus : ['PENDING']).includes(statusOf(boost)),
      );
      // Several boosts can be about the same seat; the set keeps it once, so its owners are not
      // repeated for each boost. A seat that is not found is skipped below.
      const seats = new Set(earned.map(({ invitedSeatId }) => world.seats.get(invitedSeatId ?? '')));
      // Whoever invited somebody has their number, or could not remind them.
      const users = [...seats]
        .flatMap((seat) => (seat ? ownersOf(world, seat) : []))
        .map((invitee) => ({
          ...asSeenByOthers(invitee),
          phoneNumber: invitee.phoneNumber,
          emailAddress: invitee.emailAddress,
        }));
      return { users, myReferrerVouchers: earned };
    },
  },
  Mutation: {
    updateRemindedOnInvitee: (_, { input }, { world, member }) => {
      const accountId = ownAccountId(member, input.inviterAccountId);
      // The status plays no part here: each boost for this invitee gets the mark. If there is
      // none, the request is refused as not the caller's own.
      const earned = world.boosts.filter(
        (boost) => boost.accountId === accountId && boost.invitedSeatId === input.inviteeSeatId,
      );
      if (earned.length === 0) throw notYours();
      for (const boost of earned) boost.reminded = true;
      return { reminded: true };
    },
  },
  CashbackVoucher: {
    // A full boost has its status worked out at the moment of asking; a partial record states it
    // itself.
    cashbackVoucherStatus: (voucher: Partial<Boost> & { cashbackVoucherStatus?: string }) => {
      const boost = asBoost(voucher);
      return boost ? statusOf(boost) : voucher.cashbackVoucherStatus;
    },
    cashbackVoucherType: ({ type }: Boost) => type,
    // A seat that the record already carries takes precedence over a look-up by id.
    seatByInvitedSeatId: (voucher: Partial<Boost> & { seatByInvitedSeatId?: Seat }, _, { world }) =>
      voucher.seatByInvitedSeatId ?? world.seats.get(voucher.invitedSeatId ?? ''),
    // The amount is in dollars but the reward is a percentage with two decimals: 330 cents on a
    // purchase of 2000 give 0.165, then 1650, then 16.5. A boost without a purchase skips the sum.
    userPurchaseByPurchaseId: ({ purchaseId }: Boost, _, { world }) => {
      const purchase = findPurchase(world, purchaseId);
      return (
        purchase && {
          purchaseId,
          purchaseAmount: purchase.cents / 100,
          seatRewardValue: Math.round((purchase.rewardCents / purchase.cents) * 10_000) / 100,
          processedDate: purchase.at,
          offerByPurchaseOfferId: offerOf(purchase),
        }
      );
    },
    // A boost for a whole challenge shows up here, and one for a milestone in the field below. The
    // two conditions exclude each other, so a boost fills one at most.
    userChallengeByUserChallengeId: (boost: Boost) =>
      boost.challenge && !boost.milestone ? challengeOf(boost) : null,
    challengeProgressByChallengeProgressId: (boost: Boost) =>
      boost.milestone
        ? {
            userChallengeId: challengeOf(boost).userChallengeId,
            challengeMilestoneByMilestoneId: { title: boost.milestone },
            userChallengeByUserChallengeId: challengeOf(boost),
          }
        : null,
  },
  Seat: {
    usersBySeatOwnerId: (seat: Seat, { first }, { world, member }) => ({
      nodes: ownersOf(world, seat)
        .map((owner) => seenBy(member, owner))
        .slice(0, first ?? undefined),
    }),
  },
  Account: {
    favoriteMerchantsByAccountIdList: ({ accountId }: Account, { first }, { world }) =>
      watchedBy(world, accountId)
        .slice(0, first ?? undefined)
        .map((merchantId) => ({ merchantId, merchantByMerchantId: findMerchant(merchantId) })),
  },
};
