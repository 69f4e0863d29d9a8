import { PartyDenominationsType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { addDecimals } from '@/utils/decimals';
import { formatCurrency } from '@/utils/money';
import { numberOf } from './partyRecords';

type Capacity = Pick<PurchasePartyRecord, 'is_paused' | 'rsvp_max' | 'users_count'>;

/** Why nobody can do anything in a party for now. Who has joined is not better off. */
export function closedReason({ is_paused, rsvp_max, users_count }: Capacity): 'paused' | 'full' | undefined {
  if (is_paused) return 'paused';
  return rsvp_max && (users_count ?? 0) >= rsvp_max ? 'full' : undefined;
}

interface Budget
  extends Pick<
    PurchasePartyRecord,
    'denominations_type' | 'party_spend_limit_per_user' | 'user_total_party_spent'
  > {
  denominations?: readonly Decimal[] | null;
}

/** The most that one member may spend in a party. A limit of 0 is none, as for the backend. */
const spendLimitOf = ({
  party_spend_limit_per_user: limit,
}: Pick<PurchasePartyRecord, 'party_spend_limit_per_user'>): number | undefined =>
  numberOf(limit) || undefined;

/** Undefined without a limit. */
export const spendLimitText = (
  party: Pick<PurchasePartyRecord, 'party_spend_limit_per_user'>,
): string | null | undefined => formatCurrency(spendLimitOf(party));

/** What the member may still spend in the party. */
function spendLeftIn(party: Pick<Budget, 'party_spend_limit_per_user' | 'user_total_party_spent'>): number {
  const limit = spendLimitOf(party);
  if (limit === undefined) return Number.POSITIVE_INFINITY;
  return addDecimals([limit, -(numberOf(party.user_total_party_spent) || 0)]);
}

/** Nothing more can be bought in the party, whatever it costs. */
export const hasSpentAll = (
  party: Pick<Budget, 'party_spend_limit_per_user' | 'user_total_party_spent'>,
): boolean => spendLeftIn(party) <= 0;

/** The highest price that the member can pay at once. A shop with fixed cards sells none of any other value. */
export function getMaxPrice(party: Budget): number {
  const values = (party.denominations ?? []).map(numberOf);
  if (values.length === 0) return 0;
  const spendLeft = spendLeftIn(party);
  const affordable = values.filter((value) => value <= spendLeft);
  const isFixed = party.denominations_type === PartyDenominationsType.FIXED;
  if (isFixed && affordable.length > 0) return Math.max(...affordable);
  const highest = Math.min(spendLeft, Math.max(...values));
  return party.denominations_type === PartyDenominationsType.VARIABLENOCENTS ? Math.floor(highest) : highest;
}

/** Why the member can buy nothing, whatever amount they choose. */
export function purchaseObstacle(party: Budget): string | undefined {
  const values = (party.denominations ?? []).map(numberOf);
  if (values.length === 0) return 'This party has no gift cards left.';
  const [spendLeft, lowest] = [spendLeftIn(party), Math.min(...values)];
  return spendLeft < lowest
    ? `You can spend ${formatCurrency(spendLeft)} in this party, and its gift cards start at ${formatCurrency(lowest)}.`
    : undefined;
}

type Live = Capacity & Budget & Pick<PurchasePartyRecord, 'is_rsvp' | 'partyTotalParticipants'>;

export type LiveAction = 'paused' | 'full' | 'join' | 'noPlace' | 'buy' | 'limitReached';

/** The one thing that a running party offers to this member. */
export function liveActionOf(party: Live): LiveAction {
  const closed = closedReason(party);
  if (closed) return closed;
  const { is_rsvp, rsvp_max, partyTotalParticipants } = party;
  if (is_rsvp === false) {
    return typeof rsvp_max === 'number' && (partyTotalParticipants ?? 0) >= rsvp_max ? 'noPlace' : 'join';
  }
  const spendLeft = spendLeftIn(party);
  const isLimitReached = spendLeft <= 0 || spendLeft < numberOf(party.denominations?.[0]);
  return isLimitReached && numberOf(party.user_total_party_spent) !== 0 ? 'limitReached' : 'buy';
}
