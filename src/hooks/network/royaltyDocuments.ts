/*
 * Holds the GraphQL queries behind the royalty figures, the qualifications and the lists of people
 * below a member. The types in `royalty.ts` are derived from two of these documents, so a field
 * removed here disappears from the types its functions read. Where a query spreads
 * `accountNetworkCompressionFragment`, the fragment must also be passed in the array after the
 * text; `mapRoyalty` gets the compression date and the exemption through it. Seats and users are
 * asked for with a limit of 20, so totals added up from them cover no more than that.
 */
import { graphql } from '@/api/graphql/graphql';
import { ACCOUNT_NETWORK_COMPRESSION_FRAGMENT } from './networkDocuments';

/** The account with its months of royalties. */
export const GET_ROYALTIES = graphql(
  `
    query GetAccount($filter: AccountNetworkMembershipFilter, $first: Int, $offset: Int) {
      getAccount {
        accountId
        createdAt
        seatsBySeatOwnerIdList(first: 20) {
          seatId
          invites
          lastInviteDate
          totalPurchaseCount
        }
        usersByOwnedAccountIdList(first: 20) {
          userId
          lifetimeSpent
        }
        ...accountNetworkCompressionFragment
        accountNetworkMembershipsByAccountIdList(filter: $filter, first: $first, offset: $offset) {
          membershipMonth
          networkDistributionAmount
          networkDistributionCount
          networkDistributionStash
          networkDistributionStashCount
          networkMembershipLevelByNetworkMembershipLevelId {
            accountMonthlyDistributionCap
            levelLogoUrl
            levelName
            levelRank
            levelupBonus
            startFrom
            endAt
            lifetimeQualifiedReferrals
            userMonthlyTransactionVolume
            userMonthlyQualifiedReferrals
            userYearlyTransactionVolume
          }
        }
      }
    }
  `,
  [ACCOUNT_NETWORK_COMPRESSION_FRAGMENT],
);

/**
 * Supplies the reached side of `calculateRoyaltySpendAndReferDifference`, which subtracts the
 * lifetime count, the count by month and the monthly amount from what a level demands. Without one
 * of these three its gap would be `NaN`. The names must stay as they are, because
 * `AccountNetworkQualification` takes its fields from this selection.
 */
export const GET_ACCOUNT_NETWORK_QUALIFICATIONS = graphql(`
  query getAccountNetworkQualification($input: GetAccountNetworkQualificationInput) {
    getAccountNetworkQualification(input: $input) {
      accountYearlySpentAmount
      accountLifetimeQualifiedReferralCount
      accountQualifiedReferralCountByMonth
      accountMonthlySpentAmount
      dateTime
    }
  }
`);

/**
 * The answer is a single value with no fields to select, so it carries no id by which the cache
 * could recognise it. Apollo files it under the query field together with its argument: each
 * `accountid` has its own entry, and so has the null that the hook sends when it is given no
 * account.
 */
export const GET_ACCOUNT_QUALIFIED_REFERRALS_COUNT_BY_MONTH = graphql(`
  query GetAccountQualifiedReferralCountByMonth($accountid: UUID) {
    getAccountQualifiedReferralCountByMonth(accountid: $accountid)
  }
`);

/** One page of everybody below the member. */
export const GET_DESCENDANTS_NETWORK_LIST = graphql(
  `
    query GetDescendantsNetworkList(
      $forceRefresh: Boolean = false
      $filter: String
      $first: Int
      $offset: Int
      $orderBy: [UsersOrderBy]
    ) {
      getDescendantsNetworkList(
        input: { forceRefresh: $forceRefresh, filter: $filter, first: $first, offset: $offset, orderBy: $orderBy }
      ) {
        lastUpdated
        numDescendantUsers
        descendantUsers {
          firstName
          lastName
          userId
          ownedAccountId
          userName
          accountByOwnedAccountId {
            createdAt
            accountId
            accountAvatarUrl
            ...accountNetworkCompressionFragment
            accountNetworkMembershipsByAccountIdList(first: 1, orderBy: [MEMBERSHIP_MONTH_DESC]) {
              networkMembershipLevelByNetworkMembershipLevelId {
                levelName
              }
            }
            seatsBySeatOwnerIdList(first: 20) {
              seatId
              invites
              lastInviteDate
              totalPurchaseCount
              seatByReferrerSeatId {
                seatId
                seatOwnerId
              }
            }
          }
        }
      }
    }
  `,
  [ACCOUNT_NETWORK_COMPRESSION_FRAGMENT],
);

/** Those who lose their place in the network unless they do something. There can be thousands: no more than the pages show. */
export const GET_USERS_NEAR_COMPRESSION = graphql(`
  query GetUsersNearCompressionQuery {
    getUsersNearCompression {
      userId
      firstName
      lastName
      accountByOwnedAccountId {
        accountId
        accountAvatarUrl
        createdAt
        networkCompressionExemptionEventByNetworkCompressionExemptionEventId {
          createdAt
        }
      }
    }
  }
`);
