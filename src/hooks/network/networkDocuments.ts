/*
 * Holds the GraphQL documents for a member's network: reading its size, its people and what was
 * earned on them, and changing its place, goal and referral code. Shared selections are fragments,
 * and a document that spreads one must also list it in its second argument. `networkSeatFragment`
 * uses `$seatId` without declaring it, so each query that spreads it has to declare that variable
 * itself, beside its own input.
 */
import { graphql } from '@/api/graphql/graphql';
import { SEAT_OWNER } from './seatOwner';

/**
 * `$seatId` may be null here, unlike in the query below, which requires one. Only the number of
 * purchasing invites is selected, not the invites themselves.
 */
export const GET_INVITED_BUYERS = graphql(`
  query getSeatsByAccount($seatId: UUID) {
    getSeatsByAccount(seatId: $seatId) {
      seatId
      myPurchasingInvites {
        totalCount
      }
    }
  }
`);

/**
 * The link and the goals come together, so a caller that changes either through the mutations
 * further down finds the new state by running this again.
 */
export const GET_NETWORK = graphql(`
  query getReferralLinkBySeatId($seatId: UUID!) {
    getReferralLinkBySeatId(seatId: $seatId) {
      networkSize
      referralUrl
      registrationCount
      inviteEffortGoal
      growthGoalPercent
    }
  }
`);

/** When the network next closes up over those who buy nothing, and what keeps the account in its place. */
export const ACCOUNT_NETWORK_COMPRESSION_FRAGMENT = graphql(`
  fragment accountNetworkCompressionFragment on Account {
    nextNetworkCompressionDate
    networkCompressionExemptionEventByNetworkCompressionExemptionEventId {
      createdAt
      validUntil
      eventType
    }
  }
`);

/**
 * The three variables page and sort the descendants alone. The nested lists are cut at a fixed 20
 * entries, so sums made over seats or users cover at most that many for each account. The
 * compression fragment is spread twice, for the member's own account and for each descendant's.
 * What an account has spent sits on its users as `lifetimeSpent`, while purchases and invites sit
 * on its seats.
 */
export const GET_NETWORK_LIST = graphql(
  `
    query GetAccount($first: Int, $offset: Int, $orderBy: [UsersOrderBy!]) {
      getAccount {
        accountId
        ...accountNetworkCompressionFragment
        usersByOwnedAccountIdList(first: 20) {
          userId
          accountByOwnedAccountId {
            accountId
            createdAt
            seatsBySeatOwnerIdList(first: 20) {
              seatId
              invites
              lastInviteDate
              totalPurchaseCount
              totalSpentAmount
              earnedFromInvites
            }
            usersByOwnedAccountIdList(first: 20) {
              userId
              lifetimeSpent
            }
          }
        }
        networkDescendantsUsersList(first: $first, offset: $offset, orderBy: $orderBy) {
          firstName
          lastName
          userId
          userName
          accountByOwnedAccountId {
            accountId
            accountAvatarUrl
            createdAt
            seatsBySeatOwnerIdList(first: 20) {
              seatId
              totalPurchaseCount
              invites
              earnedFromInvites
              lastInviteDate
            }
            usersByOwnedAccountIdList(first: 20) {
              userId
              lifetimeSpent
            }
            ...accountNetworkCompressionFragment
          }
        }
      }
    }
  `,
  [ACCOUNT_NETWORK_COMPRESSION_FRAGMENT],
);

/** Somebody in the network, and what the seat that asks has earned on them. */
const NETWORK_SEAT_FRAGMENT = graphql(
  `
  fragment networkSeatFragment on Seat {
    seatId
    referrerSeatId
    createdAt
    invites
    lastInviteDate
    earnedFromSeatByInvokerSeatId(invokerSeatId: $seatId)
    totalSpentAmount
    totalPurchaseCount
    ...seatOwner
  }
`,
  [SEAT_OWNER],
);

/** Everybody below a seat. What the seat earned on each is asked for with the same id. */
export const GET_NETWORK_SEATS = graphql(
  `
    query getNetworkSeatsStartingFrom($input: GetNetworkSeatsStartingFromInput!, $seatId: UUID!) {
      getNetworkSeatsStartingFrom(input: $input) {
        seats {
          ...networkSeatFragment
          seatByReferrerSeatId {
            seatId
            ...seatOwner
          }
        }
      }
    }
  `,
  [NETWORK_SEAT_FRAGMENT, SEAT_OWNER],
);

/** Those who came by the seat's own link. */
export const GET_MY_SEAT_INVITES = graphql(
  `
    query getMySeatInvites($input: GetMySeatInvitesInput!, $seatId: UUID!) {
      getMySeatInvites(input: $input) {
        invitedSeats {
          ...networkSeatFragment
          lastPurchaseDate
        }
      }
    }
  `,
  [NETWORK_SEAT_FRAGMENT],
);

/**
 * The answer carries the seat's referrer after the move, which lets the caller see where it now
 * hangs. Lists of the network loaded before are not part of it.
 */
export const MOVE_SEAT_BY_REFERRAL_CODE = graphql(`
  mutation moveSeatByReferralCode($input: MoveSeatByReferralCodeInput!) {
    moveSeatByReferralCode(input: $input) {
      seat {
        seatId
        referrerSeatId
      }
    }
  }
`);

/**
 * Brings back just the seat's id. The goal figures `inviteEffortGoal` and `growthGoalPercent` are
 * not in the answer and have to be read through `GET_NETWORK`.
 */
export const UPDATE_NETWORK_GOAL = graphql(`
  mutation updateNetworkGoalOnSeat($input: NetworkGoalInput!) {
    updateNetworkGoalOnSeat(input: $input) {
      seatId
    }
  }
`);

/**
 * The answer has the code and the link's id but no `referralUrl`, so a page that shows the full
 * link needs `GET_NETWORK` for it.
 */
export const EDIT_REFER_CODE = graphql(`
  mutation createCustomReferralCode($input: CustomReferralCodeInput!) {
    createCustomReferralCode(input: $input) {
      referralCode
      referralLinkId
      seatId
    }
  }
`);
