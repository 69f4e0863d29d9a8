import type { Decimal } from '@/store/records/amounts';
import type {
  PartyMedia,
  PartyMember,
  PartyRecord,
  PartyTier,
  PurchasePartyRecord,
} from '@/store/records/parties';
import { addAmounts } from '@/utils/money';
import type { ListedParty, PartyAnswer } from './partyDocuments';

/** A party as the backend answers it, or as the app keeps it. */
interface AnyParty {
  exclusiveRateTiersByExclusiveRateIdList?: PartyTier[] | null;
  tiers?: PartyTier[] | null;
  contributedAmount?: Decimal | null;
  contributed_amount?: Decimal | null;
  denominations?: Decimal[] | null;
}

const serverTiersFirst = (party: AnyParty) =>
  party.exclusiveRateTiersByExclusiveRateIdList ?? party.tiers ?? [];

/** Amounts come as numbers or as text. Not a number when nobody knows. */
export const numberOf = (amount: Decimal | null | undefined) =>
  amount == null ? Number.NaN : Number.parseFloat(String(amount));

/** Pages count with rates, which may come as text too. */
const rateOf = (rate: Decimal | null | undefined) => (rate == null ? null : numberOf(rate));

/** The pages take the first for the lowest and the last for the highest. */
const rising = (values: readonly Decimal[]) =>
  [...values].sort((one, other) => numberOf(one) - numberOf(other));

export const wholeCents = (dollars: number) => Math.round(dollars * 100);

/**
 * How far the party is from its first tier, in members who would each buy a card of the lowest value. Whole cents: the
 * doubles would ask for one member too many.
 */
function goalOf(party: AnyParty): { peopleMissing: number; isMet: boolean } {
  const minimum = numberOf(serverTiersFirst(party)[0]?.minAmount);
  const contributed = numberOf(party.contributedAmount ?? party.contributed_amount) || 0;
  const missing = wholeCents(minimum) - wholeCents(contributed);
  const people = Math.ceil(missing / wholeCents(numberOf(rising(party.denominations ?? [])[0])));
  const peopleMissing = Number.isFinite(people) ? Math.max(0, people) : 0;
  return { peopleMissing, isMet: missing <= 0 };
}

export const calculateNumberOfPeopleStillNeedToShop = (party: AnyParty): number =>
  goalOf(party).peopleMissing;

export interface PartyTierInformation {
  currentTier: number;
  currentTierPercent: number;
  nextTier: number;
  nextTierPercent: number;
  amountNeededForNextTier: number;
  highestTierPercent: number;
}

/** Where a party stands on its ladder. It expects the tiers in their order. */
export function getTierInformation(party: AnyParty): PartyTierInformation {
  const tiers = party.tiers ?? serverTiersFirst(party);
  const found: PartyTierInformation = {
    currentTier: 0,
    currentTierPercent: 0,
    nextTier: 0,
    nextTierPercent: 0,
    amountNeededForNextTier: 0,
    highestTierPercent: 0,
  };
  for (const [index, tier] of tiers.entries()) {
    const next = tiers[index + 1];
    if (tier.status === 'IN_PROGRESS') {
      found.currentTier = tier.tierNumber;
      found.currentTierPercent = tier.rewardRatePercent ?? 0;
    }
    if (tier.status === 'IN_PROGRESS' && next) {
      found.nextTier = next.tierNumber;
      found.nextTierPercent = next.rewardRatePercent ?? 0;
      found.amountNeededForNextTier = addAmounts(
        numberOf(next.minAmount),
        -numberOf(party.contributed_amount),
      );
    }
    if (tier.tierNumber === tiers.length) found.highestTierPercent = tier.rewardRatePercent ?? 0;
  }
  return found;
}

/** Whether the party has reached its last tier. */
export function getHasPartyGoalBeenMet(party: AnyParty): boolean {
  const tiers = [...serverTiersFirst(party)].sort((one, other) => one.tierNumber - other.tierNumber);
  return tiers.at(-1)?.status === 'IN_PROGRESS';
}

/** Of a party that stands in several lists the first record stays. */
export function getUniqueParties(lists: PartyRecord[][]): PartyRecord[] {
  const ids = new Set<string>();
  return lists.flat().filter(({ exclusive_rate_id: id }) => !ids.has(id) && ids.add(id));
}

/** What lists and the party's own page know alike. */
function mapBase(party: ListedParty | PartyAnswer['party']) {
  const [settings] = party.partySettingsByExclusiveRateIdList;
  const offer = party.offerByOfferId;
  const merchant = offer?.merchantByOfferingMerchantId;
  return {
    exclusive_rate_id: party.exclusiveRateId,
    merchant_id: merchant?.merchantId,
    merchant_name: merchant?.name,
    vendor_id: offer?.offeringVendorId,
    name: party.name,
    status: party.status,
    start_date: party.startDate,
    end_date: party.endDate,
    is_paused: settings?.isPaused === true || party.status === 'INACTIVE',
    party_media: settings?.partyMedia as PartyMedia | null | undefined,
    rsvp_start_date: settings?.rsvpStartDate,
    rsvp_min: settings?.rsvpMin,
    rsvp_max: settings?.rsvpMax,
    partyTotalParticipants: party.partyTotalParticipants,
    logo_url: { uri: merchant?.logoUrl ?? undefined },
    tiers: party.exclusiveRateTiersByExclusiveRateIdList.map((tier) => ({
      ...tier,
      rewardRatePercent: rateOf(tier.rewardRatePercent),
    })),
    instant_rate: rateOf(party.instantRate),
    denominations: party.denominations && rising(party.denominations),
    denominations_type: offer?.denominationsType,
    has_party_goal_been_met: goalOf(party).isMet,
  };
}

/** Lists do not tell what has been spent, so people and goal are those of a party in which nobody has bought yet. */
export function mapParty(party: ListedParty): PartyRecord {
  const tiers = party.exclusiveRateTiersByExclusiveRateIdList;
  return {
    ...mapBase(party),
    is_featured: party.isFeatured,
    description: party.partySettingsByExclusiveRateIdList[0]?.partyDescription,
    isRsvped: party.isRsvped,
    earning_potential: Math.max(0, ...tiers.map(({ rewardRatePercent }) => rewardRatePercent ?? 0)),
    total_max_cap_spend: party.totalMaxCap,
    users: party.exclusiveRatesMembershipsByExclusiveRateIdList.flatMap(
      ({ userGroupByGroupId }) => userGroupByGroupId?.userGroupMembersByGroupIdList ?? [],
    ),
    allowed_payment_methods: party.allowedPaymentMethods,
    people_needed_to_shop: goalOf(party).peopleMissing,
  };
}

/** Whoever has joined as a business too stands among the guests once. */
function guestsOf(party: PartyAnswer['party']): PartyMember[] {
  const guests = party.exclusiveRatesMembershipsByExclusiveRateIdList.flatMap(
    ({ userGroupByGroupId }) => userGroupByGroupId?.userGroupMembersByGroupIdList ?? [],
  );
  return [...new Map(guests.map((guest) => [guest.userId, guest])).values()];
}

export function mapPurchaseParty({
  party,
  partySpent,
  isRSVPed,
  totalPartyEarned,
}: PartyAnswer): PurchasePartyRecord {
  const [settings] = party.partySettingsByExclusiveRateIdList;
  const participants = party.partyTotalParticipants ?? 0;
  return {
    ...mapBase(party),
    offer_id: party.offerByOfferId?.offerId,
    contributed_amount: numberOf(party.contributedAmount),
    party_description: settings?.partyDescription,
    rsvp_min_met: Math.max(0, (settings?.rsvpMin ?? 0) - participants),
    party_spend_limit_per_user: settings?.partySpendLimitPerUser,
    user_total_party_spent: partySpent?.partyUserSpent,
    user_total_party_earned: partySpent?.partyUserEarned,
    users: guestsOf(party),
    users_count: party.partyTotalParticipants,
    party_is_full: Boolean(settings?.rsvpMax) && participants >= (settings?.rsvpMax ?? 0),
    is_rsvp: isRSVPed,
    total_party_earned: totalPartyEarned,
    people_still_needed_to_shop: goalOf(party).peopleMissing,
  };
}
