/*
 * Holds the GraphQL documents that read a member, their account and its seats. Three fragments fix
 * the fields of each kind of record, and the queries spread them, so a field added to a fragment
 * reaches every query that uses it. Each query also passes the fragments its text spreads as a
 * list, and the two have to match.
 */
import { graphql } from '@/api/graphql/graphql';

/** What every query of a member asks for. Whether the identity check was passed is worked out on the phone. */
export const USER_FRAGMENT = graphql(`
  fragment UserFragment on User {
    userId
    userName
    dateOfBirth
    phoneNumber
    firstName
    createdAt
    emailAddress
    emailAddressVerified
    lastName
    privateMode
    hasPinCode
    isVerified
    totalTier1LimitSpent
    amlStatus
    kycStatus
    trustStatus
    requireCipVerification
    preferredMccId
    allowCreditReporting
    verificationType
    accountByOwnedAccountId {
      accountId
      accountAvatarUrl
    }
    merchantCategoryCodeByPreferredMccId {
      id
      displayDescription
      code
    }
    userVerificationsByUserIdList(first: 20) {
      status
      verificationId
      verificationType
    }
    userTagsMembershipsByUserId(first: 20) {
      nodes {
        userTagByUserTagId {
          name
        }
      }
    }
    businessAccountsByUserIdList(first: 20) {
      businessAccountId
      businessId
      title
      ownershipPercentage
      ownerSince
      type
      accountId
      businessByBusinessId {
        businessId
        businessName
      }
    }
  }
`);

/**
 * Seats are not part of it: `ACCOUNT_BY_AUTH` asks for them beside the spread, and
 * `GET_ACCOUNT_USER_SEATS` as a list of its own.
 */
export const ACCOUNT_FRAGMENT = graphql(`
  fragment AccountFragment on Account {
    accountId
    createdAt
    accountAvatarUrl
  }
`);

/**
 * A seat brings at most 20 of its referral links.
 */
export const SEAT_FRAGMENT = graphql(`
  fragment SeatFragment on Seat {
    seatId
    createdAt
    seatOwnerId
    seatNumber
    seatCanBeMoved
    referrerSeatId
    referralLinksGosBySeatIdList(first: 20) {
      referralUrl
      referralCode
      registrationCount
      seatId
      networkSize
      referralLinkId
    }
  }
`);

/**
 * `getUserByAuth` sends this with the stored id unless given another, and turns a null record into
 * undefined.
 */
export const USER_BY_USER_ID = graphql(
  `
    query userByUserId($userId: UUID!) {
      userByUserId(userId: $userId) {
        ...UserFragment
      }
    }
  `,
  [USER_FRAGMENT],
);

/**
 * Seats come by ascending number and stop at 20, so with 23 seats the last three would be absent.
 */
export const ACCOUNT_BY_AUTH = graphql(
  `
    query getAccount {
      getAccount {
        ...AccountFragment
        seatsBySeatOwnerIdList(first: 20, orderBy: [SEAT_NUMBER_ASC]) {
          ...SeatFragment
        }
      }
    }
  `,
  [ACCOUNT_FRAGMENT, SEAT_FRAGMENT],
);

/**
 * Takes no variables, so the request itself names neither account nor seat.
 */
export const SEATS_BY_AUTH = graphql(
  `
    query getSeatsByAccount {
      getSeatsByAccount {
        ...SeatFragment
      }
    }
  `,
  [SEAT_FRAGMENT],
);

/**
 * Shares its operation name and root field with `SEATS_BY_AUTH`, so only the variable tells the
 * two requests apart. `$seatId` is nullable, so the query is valid without it.
 */
export const SEAT_BY_AUTH = graphql(
  `
    query getSeatsByAccount($seatId: UUID) {
      getSeatsByAccount(seatId: $seatId) {
        ...SeatFragment
      }
    }
  `,
  [SEAT_FRAGMENT],
);

/** All that a session starts with, in one answer. */
export const GET_ACCOUNT_USER_SEATS = graphql(
  `
    query getAccountUserSeats($input: GetAccountUserSeatsInput!) {
      getAccountUserSeats(input: $input) {
        user {
          ...UserFragment
        }
        account {
          ...AccountFragment
        }
        allSeats {
          ...SeatFragment
        }
      }
    }
  `,
  [USER_FRAGMENT, ACCOUNT_FRAGMENT, SEAT_FRAGMENT],
);
