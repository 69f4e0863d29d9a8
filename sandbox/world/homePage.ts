/*
 * Builds the answer for the home page of one account out of the world's state. homePageOf is the
 * way in: it counts boosts, lists shops and open actions, and leaves the party and the reward
 * groups to helpers. The listed shops and the highest rate both come from shownShops, so the rate
 * belongs to a shop on the page. The shops are the same for every account, while rates, party and
 * groups depend on the account asked for.
 */
import { dollarsOf } from './balances.ts';
import { statusOf as boostStatusOf, boostsOf } from './boosts.ts';
import { hasCampaign } from './campaigns.ts';
import { DAY_MS } from './days.ts';
import type { Member } from './members.ts';
import { isAvailable, rewardsOf } from './merchantOffers.ts';
import { logoUrl, type Merchant, merchants } from './merchants.ts';
import {
  hasEnded,
  isGuest,
  mediaOf,
  offerOfParty,
  type Party,
  statusOf as partyStatusOf,
  tierStatus,
} from './parties.ts';
import { inboxOf } from './pendingActions.ts';
import { isRegular, purchasesOf } from './purchases.ts';
import { isInGroup, rewardStatusChallengeOf } from './rewardStatus.ts';
import type { World } from './world.ts';

/**
 * Applied after the filter, so a shop that sells nothing takes no place from one that does.
 */
const SHOPS = 8;

/**
 * One and the same offer has to be both unarchived and available. A shop without offers is left
 * out, as some() is false for an empty list.
 */
const sellsNow = ({ offers }: Merchant) => offers.some((offer) => !offer.isArchived && isAvailable(offer));

/** The shops that the home page shows to everybody. */
const shownShops = () => merchants.filter(sellsNow).slice(0, SHOPS);

/**
 * The base rate can differ between regulars and newcomers of a shop, so it is worked out per
 * account and shop.
 */
const bestRate = (world: World, accountId: string) =>
  Math.max(
    ...shownShops().flatMap((shop) =>
      shop.offers.map((offer) => rewardsOf(offer, isRegular(world, accountId, shop.merchantId)).base),
    ),
  );

/** The next that the account can take part in: a running one that it has joined, else whatever comes first. */
function nextParty({ parties }: World, accountId: string): Party | undefined {
  // Sorted by start so that both searches below find the earliest match first. The dates are
  // compared as text, which follows time only while all are written in one format.
  const open = parties
    .filter((party) => !hasEnded(party))
    .toSorted((one, other) => one.startDate.localeCompare(other.startDate));
  // A joined party wins even if it starts later or is paused: with one on 1 May not joined and one
  // on 10 May joined, the second is returned. Only the fallback skips paused ones.
  return open.find((party) => isGuest(party, { accountId })) ?? open.find(({ isPaused }) => !isPaused);
}

/** A party as the home page's own service writes it. */
function partyRecord(world: World, party: Party, accountId: string, host: string) {
  const offer = offerOfParty(party);
  // May find nothing; the name and the logo's address are then undefined and drop out of the JSON.
  const merchant = merchants.find(({ merchantId }) => merchantId === party.merchantId);
  // The 0 in earning_potential keeps a party without tiers from giving -Infinity. The
  // denominations are mapped to a new array before reverse(), so the party's own order stays: 25,
  // 50 is sent as 50.00, 25.00.
  return {
    exclusive_rate_id: party.exclusiveRateId,
    merchant_id: party.merchantId,
    merchant_name: merchant?.name,
    vendor_id: offer?.offeringVendorId,
    name: party.name,
    description: party.description,
    status: partyStatusOf(party),
    start_date: party.startDate,
    end_date: party.endDate,
    is_paused: party.isPaused,
    is_featured: party.isFeatured,
    party_media: mediaOf(party, host),
    rsvp_start_date: party.rsvpStartDate,
    rsvp_min: party.rsvpMin,
    rsvp_max: party.rsvpMax,
    isRsvped: isGuest(party, { accountId }),
    partyTotalParticipants: party.guests.length,
    logo_url: { uri: merchant ? logoUrl(host, merchant) : undefined },
    tiers: party.tiers.map((tier) => ({
      tierNumber: tier.tierNumber,
      rewardRatePercent: tier.rewardRatePercent,
      minAmount: dollarsOf(tier.minCents).toFixed(2),
      status: tierStatus(world, party, tier),
    })),
    earning_potential: Math.max(0, ...party.tiers.map(({ rewardRatePercent }) => rewardRatePercent)),
    instant_rate: party.instantRate,
    denominations: party.denominations.map((value) => value.toFixed(2)).reverse(),
    denominations_type: offer?.denominationsType,
    allowed_payment_methods: offer?.allowedPaymentMethods ?? [],
    users: [],
  };
}

function rewardStatus(world: World, member: Member, accountId: string) {
  // Any account other than the member's own is looked up in the business groups, such as
  // Gold_Business instead of Gold.
  const suffix = accountId === member.accountId ? '' : '_Business';
  // Membership is told by whether the list is empty; it never names other accounts.
  const group = (name: string) => ({
    userGroupMembersByGroupIdList: isInGroup(world, accountId, `${name}${suffix}`) ? [{ accountId }] : [],
  });
  return {
    ...rewardStatusChallengeOf(world, accountId),
    silverGroup: group('Silver'),
    goldGroup: group('Gold'),
    platinumGroup: group('Platinum'),
  };
}

/** Everything that the home page opens with. */
export function homePageOf(world: World, member: Member, accountId: string, host: string) {
  const boosts = boostsOf(world, accountId).map(boostStatusOf);
  // Without the campaign no party is looked for, and nextUpParty is null just as when none is
  // open.
  const party = hasCampaign(world, member, 'PARTIES') ? nextParty(world, accountId) : undefined;
  const { referredLinkParams: params } = member;
  // Account age counts full days, so 36 hours give 1. Empty link parameters are sent as null, like
  // missing ones. Actions are copied before their avatar address is made absolute, which leaves
  // the inbox's own entries as they were.
  return {
    userInfo: {
      user_id: member.userId,
      ageOfAccount: Math.floor((Date.now() - Date.parse(member.createdAt)) / DAY_MS),
      created_at: member.createdAt,
      referred_link_params: params && Object.keys(params).length > 0 ? JSON.stringify(params) : null,
    },
    userPurchaseCount: purchasesOf(world, accountId).length,
    isPurchaserReferred: [...world.seats.values()].some(
      (seat) => seat.seatOwnerId === accountId && seat.referrerSeatId !== null,
    ),
    boostCount: boosts.filter((status) => status === 'AVAILABLE').length,
    boostExpiredCount: boosts.filter((status) => status === 'EXPIRED').length,
    highestNonBoostedRate: bestRate(world, accountId),
    merchants: shownShops().map((shop) => ({
      merchant_id: shop.merchantId,
      name: shop.name,
      logo_url: logoUrl(host, shop),
    })),
    pendingActions: inboxOf(member, accountId)
      .filter(({ completed }) => !completed)
      .map((action) => ({ ...action, avatarUrl: new URL(action.avatarUrl, host).href })),
    rewardStatusUserChallenge: rewardStatus(world, member, accountId),
    nextUpParty: party ? partyRecord(world, party, accountId, host) : null,
  };
}
