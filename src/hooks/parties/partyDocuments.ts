/*
 * Holds the GraphQL texts that the party hooks send, and derives from them the types that the
 * mappers take. Small fragments are put together into PARTY_FRAGMENT, which the list queries
 * spread, while the query for a single party picks the small ones itself. Whatever a text spreads
 * must also stand in the array behind it. A field taken out here is therefore missing in the
 * lists, in the viewed party, or in both.
 */
import { graphql, type ResultOf } from '@/api/graphql/graphql';

/**
 * mapBase reads these for lists and for the viewed party. Rates and card values may come as text:
 * instantRate becomes a number there, and denominations are sorted by value but keep their form.
 */
export const PARTY_INFO = graphql(`
  fragment basePartyInfo on ExclusiveRate {
    exclusiveRateId
    status
    name
    startDate
    endDate
    denominations
    instantRate
  }
`);

/**
 * The mappers allow for a party without an offer or merchant: its merchant fields stay undefined,
 * and loadParties skips it when it collects the merchants whose rates it fetches.
 */
export const PARTY_OFFER_FRAGMENT = graphql(`
  fragment partyOffer on ExclusiveRate {
    offerByOfferId {
      denominationsType
      externalOfferStoreId
      offerId
      offeringVendorId
      merchantByOfferingMerchantId {
        logoUrl
        merchantId
        name
        primaryColor
        type
      }
    }
  }
`);

/**
 * It comes as a list, of which the mappers read the first entry only. partySpendLimitPerUser is
 * not in here, so whoever spreads this has to ask for it beside it.
 */
export const PARTY_SETTINGS = graphql(`
  fragment basePartySettings on PartySetting {
    partyDescription
    isPaused
    rsvpStartDate
    rsvpMin
    rsvpMax
    partyMedia
  }
`);

/**
 * mapBase copies a tier whole and converts only rewardRatePercent, so a field added here reaches
 * the records just as the backend writes it.
 */
export const PARTY_TIERS_FRAGMENT = graphql(`
  fragment baseTiersInfo on ExclusiveRateTier {
    rewardRatePercent
    tierNumber
    minAmount
    status
  }
`);

export const PARTY_PURCHASE_USER_FRAGMENT = graphql(`
  fragment partyPurchaseUserInfo on User {
    userId
    firstName
    lastName
    userName
    accountByOwnedAccountId {
      accountId
      accountAvatarUrl
    }
  }
`);

/**
 * It does not ask for contributedAmount, so the goal is counted from zero: a first tier of 1000
 * and a lowest card of 25 give 40 people. Members are cut at 20 groups of 20, which is why the
 * total has its own field. isRsvped is left to the queries, since they name the member by
 * different arguments.
 */
export const PARTY_FRAGMENT = graphql(
  `
    fragment partyType on ExclusiveRate {
      ...basePartyInfo
      ...partyOffer
      availableToPowerUsers
      isFeatured
      allowedPaymentMethods
      partyTotalParticipants
      rsvpStatus
      totalMaxCap
      type
      offerId
      partySettingsByExclusiveRateIdList(first: 1) {
        ...basePartySettings
        partySpendLimitPerUser
      }
      exclusiveRatesMembershipsByExclusiveRateIdList(first: 20) {
        userGroupByGroupId {
          userGroupMembersByGroupIdList(first: 20) {
            userId
          }
        }
      }
      exclusiveRateTiersByExclusiveRateIdList(first: 20) {
        ...baseTiersInfo
      }
      exclusiveRateTransactionsByExclusiveRateIdList(first: 20) {
        purchaseId
        bonusAmount
      }
    }
  `,
  [PARTY_INFO, PARTY_OFFER_FRAGMENT, PARTY_SETTINGS, PARTY_TIERS_FRAGMENT],
);

export const GET_USER_PARTY_METRICS = graphql(`
  query GetUserPartyMetrics {
    getUserPartyMetrics {
      userTotalPartyPurchaseAmount
      userTotalPartyReward
      userTotalPartyCount
    }
  }
`);

/**
 * The same field is asked seven times with other filters, so each needs its alias, and loadParties
 * reads the lists by these names. If one of them is null, it stores none. The member's current and
 * upcoming parties come without a limit, and usersPast takes no offset.
 */
export const GET_INITIAL_PARTIES_DATA = graphql(
  `
    query getInitialPartiesData($limit: Int, $offset: Int, $accountId: UUID!) {
      active: getParties(partyFilter: "active", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      past: getParties(partyFilter: "past", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      featured: getParties(partyFilter: "featured", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      upcoming: getParties(partyFilter: "rsvp", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      usersCurrent: getParties(partyFilter: "users_current") {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      usersPast: getParties(partyFilter: "users_past", limit: $limit) {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      usersUpcoming: getParties(partyFilter: "users_upcoming") {
        ...partyType
        isRsvped(accountid: $accountId)
      }
      getUserPartyMetrics {
        userTotalPartyPurchaseAmount
        userTotalPartyReward
        userTotalPartyCount
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/**
 * Unlike the query for all lists, this one and the four after it tell isRsvped by user id, not by
 * account id. All five answer under the alias parties.
 */
export const GET_ACTIVE_PARTIES = graphql(
  `
    query activeParties($limit: Int, $offset: Int, $userId: UUID!) {
      parties: getParties(partyFilter: "active", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(userid: $userId)
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/**
 * ListedParty is derived from this query and stands for the parties of all lists, so its selection
 * has to stay in step with the others.
 */
export const GET_PAST_PARTIES = graphql(
  `
    query pastParties($limit: Int, $offset: Int, $userId: UUID!) {
      parties: getParties(partyFilter: "past", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(userid: $userId)
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/**
 * The promo entry is not in this answer. loadParties puts it in front itself, so 20 featured
 * parties make 21 in the store.
 */
export const GET_FEATURED_PARTIES = graphql(
  `
    query featuredParties($limit: Int, $offset: Int, $userId: UUID!) {
      parties: getParties(partyFilter: "featured", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(userid: $userId)
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/**
 * The backend's filter for these is "rsvp"; "users_upcoming" gives the member's own.
 */
export const GET_UPCOMING_PARTIES = graphql(
  `
    query upcomingParties($limit: Int, $offset: Int, $userId: UUID!) {
      parties: getParties(partyFilter: "rsvp", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(userid: $userId)
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/** The backend counts it under the same name as the one above. */
export const GET_USERS_PAST_PARTIES = graphql(
  `
    query upcomingParties($limit: Int, $offset: Int, $userId: UUID!) {
      parties: getParties(partyFilter: "users_past", limit: $limit, offset: $offset) {
        ...partyType
        isRsvped(userid: $userId)
      }
    }
  `,
  [PARTY_FRAGMENT],
);

/**
 * The answer carries no party. A list load that left before the join may not know of it, which
 * withJoining makes up for in loadParties.
 */
export const UPDATE_USER_JOINS_PARTY_MUTATION = graphql(`
  mutation createUserGroupMembership($input: CreateUserGroupMembershipInput!) {
    createUserGroupMembership(input: $input) {
      success
    }
  }
`);

/**
 * Tiers are asked for in rising order because the goal is counted from the first one and the top
 * rate read from the last. Only here do guests come with names and pictures, and the party with
 * contributedAmount.
 */
export const PARTY_BY_PARTY_ID = graphql(
  `
    query partyByPartyId($exclusiveRateId: UUID!) {
      getPartyPurchaseData(exclusiveRateId: $exclusiveRateId) {
        party {
          ...basePartyInfo
          ...partyOffer
          contributedAmount
          partyTotalParticipants
          partySettingsByExclusiveRateIdList(first: 20) {
            ...basePartySettings
            partySpendLimitPerUser
          }
          exclusiveRatesMembershipsByExclusiveRateIdList(first: 20) {
            userGroupByGroupId {
              userGroupMembersByGroupIdList(first: 20) {
                userId
                userByUserId {
                  ...partyPurchaseUserInfo
                }
              }
            }
          }
          exclusiveRateTiersByExclusiveRateIdList(first: 20, orderBy: TIER_NUMBER_ASC) {
            ...baseTiersInfo
          }
        }
        partySpent {
          partyUserSpent
          partyUserEarned
        }
        isRSVPed
        totalPartyEarned
      }
    }
  `,
  [PARTY_INFO, PARTY_OFFER_FRAGMENT, PARTY_SETTINGS, PARTY_PURCHASE_USER_FRAGMENT, PARTY_TIERS_FRAGMENT],
);

/** A party of a list, as the backend answers it. */
export type ListedParty = NonNullable<ResultOf<typeof GET_PAST_PARTIES>['parties']>[number];
/** The party being viewed, with the member's own part in it. */
export type PartyAnswer = NonNullable<ResultOf<typeof PARTY_BY_PARTY_ID>['getPartyPurchaseData']>;
