/*
 * Turns raw GraphQL royalty data into flat figures, a status word and the distance to a level.
 * `mapRoyalty` takes an account as the royalties query gives it and returns one record with a
 * default wherever a field is missing. `getRoyaltyStatus` judges an expiry date by the clock at
 * the moment of the call, so its result can change without new data.
 * `calculateRoyaltySpendAndReferDifference` sets a level's demands against the account's
 * qualifications, and there a missing figure can come out as `NaN`. Nothing here keeps state or
 * fetches, so callers pass in what their queries returned.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { differenceInUnitOfTime } from '@/utils/dates';
import { addAmounts } from '@/utils/money';
import type { GET_ACCOUNT_NETWORK_QUALIFICATIONS, GET_ROYALTIES } from './royaltyDocuments';

type Account = NonNullable<ResultOf<typeof GET_ROYALTIES>['getAccount']>;
type Month = Account['accountNetworkMembershipsByAccountIdList'][number];
export type NetworkMembershipLevel = NonNullable<Month['networkMembershipLevelByNetworkMembershipLevelId']>;
export type AccountNetworkQualification = NonNullable<
  ResultOf<typeof GET_ACCOUNT_NETWORK_QUALIFICATIONS>['getAccountNetworkQualification']
>;

/**
 * Any field may be absent, which is why `mapRoyalty` reads through optional chaining and gives a
 * default for what it doesn't find.
 */
export type RoyaltyRecord = Partial<Account>;

export const RoyaltyLevels = {
  MAX_100: 'MAX 100',
  MAX_250: 'MAX 250',
  MAX_1K: 'MAX 1K',
  MAX_5K: 'MAX 5K',
  MAX_20K: 'MAX 20K',
  MAX_50K: 'MAX 50K',
  MAX_100K: 'MAX 100K',
  PREMIER: 'Premier',
} as const;

/** Null is an answer; only what is missing takes the other value. */
const or = <Value, Other>(value: Value | undefined, other: Other): Value | Other =>
  value === undefined ? other : value;

/**
 * A missing date counts as earlier than every real one, so a dated seat replaces an undated one in
 * `last_invite_date`. A date that can't be parsed gives `NaN`, and as comparisons with that are
 * false, the latest so far stays.
 */
const timeOf = (date: string | null | undefined) => (date ? Date.parse(date) : Number.NEGATIVE_INFINITY);

/** The account's month of royalties, its eligibility and its lifetime figures, flat. */
export function mapRoyalty(account: RoyaltyRecord) {
  // Only the first month is read, so the query's filter and offset decide which one it is. Without
  // a month there is no level either, and the fields of both take their defaults.
  const month = account.accountNetworkMembershipsByAccountIdList?.[0];
  const level = month?.networkMembershipLevelByNetworkMembershipLevelId;
  const exemption = account.networkCompressionExemptionEventByNetworkCompressionExemptionEventId;
  const seats = account.seatsBySeatOwnerIdList ?? [];
  // Through `or` a null from the backend survives even in a numeric field: a null
  // `networkDistributionCount` stays null, while a missing one becomes 0. The sums differ and
  // count null as 0. `Number` keeps figures that arrive as strings from being joined as text.
  return {
    user_account_id: or(account.accountId, null),
    user_membership_level_name: or(level?.levelName, null),
    user_membership_level_rank: or(level?.levelRank, 0),
    unlocked_so_far: or(month?.networkDistributionCount, 0),
    more_royalties: or(month?.networkDistributionStashCount, 0),
    next_compression_date: or(account.nextNetworkCompressionDate, null),
    user_event_exemption_valid_until: or(exemption?.validUntil, null),
    user_event_exemption_created_at: or(exemption?.createdAt, null),
    user_event_type_exemption: or(exemption?.eventType, null),
    account_created_at: or(account.createdAt, null),
    monthly_royalty_amount: or(month?.networkDistributionAmount, 0),
    potential_earn: or(month?.networkDistributionStash, 0),
    user_spent: or(level?.userMonthlyTransactionVolume, null),
    user_refer: or(level?.userMonthlyQualifiedReferrals, 0),
    eligible_trx: or(level?.accountMonthlyDistributionCap, 0),
    is_anyone_in_network: seats.some(({ invites }) => invites > 0),
    last_invite_date: seats.reduce<string | null>(
      (latest, { lastInviteDate }) =>
        timeOf(lastInviteDate) >= timeOf(latest) ? (lastInviteDate ?? null) : latest,
      null,
    ),
    lifetime_invite_count: seats.reduce((sum, { invites }) => sum + Number(invites ?? 0), 0),
    lifetime_spent: addAmounts(
      ...(account.usersByOwnedAccountIdList ?? []).map(({ lifetimeSpent }) => lifetimeSpent ?? 0),
    ),
    lifetime_purchase_count: seats.reduce(
      (sum, { totalPurchaseCount }) => sum + Number(totalPurchaseCount ?? 0),
      0,
    ),
  };
}

export type MappedRoyalty = ReturnType<typeof mapRoyalty>;

/** Whether the account keeps its network. The texts are shown as they are. */
export type RoyaltyStatus = 'ACTIVE' | 'EXPIRING SOON' | 'EXPIRED';

/**
 * Exactly 30 days is not enough for 'ACTIVE', as the comparison is strict.
 */
const SAFE_DAYS = 30;

export function getRoyaltyStatus(validUntil: string | null | undefined): RoyaltyStatus {
  if (!validUntil) return 'EXPIRED';
  if (differenceInUnitOfTime(validUntil, 'day') > SAFE_DAYS) return 'ACTIVE';
  // Compares the exact instant rather than days, so a date later today still reads 'EXPIRING
  // SOON'.
  return Date.parse(validUntil) > Date.now() ? 'EXPIRING SOON' : 'EXPIRED';
}

/** A missing figure makes no figure of the difference, and callers show nothing of it. */
const gap = (wanted: unknown, reached: unknown) => Number(wanted) - Number(reached);

/** What a member still needs for a level: referrals by the harder of its two conditions, and dollars this month. */
export function calculateRoyaltySpendAndReferDifference(
  levelData?: Partial<NetworkMembershipLevel> | null,
  userData?: Partial<AccountNetworkQualification> | null,
) {
  const lifetimeGap = gap(
    levelData?.lifetimeQualifiedReferrals,
    userData?.accountLifetimeQualifiedReferralCount,
  );
  const monthlyGap = gap(
    levelData?.userMonthlyQualifiedReferrals,
    userData?.accountQualifiedReferralCountByMonth,
  );
  // On a tie the monthly condition is chosen. A level that wants 10 lifetime and 3 monthly
  // referrals, against 8 and 0 reached, leaves gaps of 2 and 3, so both `referDifference` and
  // `totalReferDifference` are 3. If either gap is `NaN` the comparison is false and the lifetime
  // figures are returned.
  const isMonthly = monthlyGap >= lifetimeGap;
  // At this point it is the whole monthly volume the level asks for; the spending comes off below.
  // With 500 wanted and 120 spent, `addAmounts` gets 500 and -120. A null volume counts as 0, an
  // undefined one gives `NaN`.
  const spentGap = levelData?.userMonthlyTransactionVolume;
  return {
    referDifference: isMonthly ? monthlyGap : lifetimeGap,
    totalReferDifference: Number(
      isMonthly ? levelData?.userMonthlyQualifiedReferrals : levelData?.lifetimeQualifiedReferrals,
    ),
    levelSpendAmount:
      spentGap === undefined || userData?.accountMonthlySpentAmount === undefined
        ? Number.NaN
        : addAmounts(spentGap ?? 0, -Number(userData.accountMonthlySpentAmount)),
  };
}
