/*
 * Holds the GraphQL documents for boosts: the account's vouchers, the shops that take them, the
 * rewards for invitations, and the note that an invitee was reminded. The hooks that run them read
 * the answers by these field names, so a field dropped here is missing there.
 */
import { graphql } from '@/api/graphql/graphql';

/**
 * `cashbackVoucherStatus` decides into which of the store's lists a voucher goes, and `expiryDate`
 * lets an available one run out while it is held. A challenge can be reached in two ways, through
 * its progress or directly through the member's challenge.
 */
export const GET_VOUCHER_BY_ACCOUNT = graphql(`
  query getVouchersByAccount($input: GetVouchersByAccountInput!) {
    getVouchersByAccount(input: $input) {
      vouchers {
        cashbackVoucherId
        cashbackVoucherType
        cashbackVoucherStatus
        expiryDate
        invitedSeatId
        userPurchaseByPurchaseId {
          purchaseAmount
          purchaseId
          seatRewardValue
          processedDate
          offerByPurchaseOfferId {
            offerId
            merchantByOfferingMerchantId {
              merchantId
              name
              logoUrl
            }
          }
        }
        seatByInvitedSeatId {
          usersBySeatOwnerId(first: 20) {
            nodes {
              userId
              userName
            }
          }
        }
        challengeProgressByChallengeProgressId {
          userChallengeId
          challengeMilestoneByMilestoneId {
            title
          }
          userChallengeByUserChallengeId {
            challengeByChallengeId {
              displayName
            }
          }
        }
        userChallengeByUserChallengeId {
          userChallengeId
          challengeByChallengeId {
            displayName
          }
        }
      }
    }
  }
`);

/** The shops where a boost counts. */
export const GET_GIFT_CARD_VOUCH_OFFERS = graphql(`
  query getGiftCardVouchOffers($input: GetVouchMerchantsInput!) {
    getVouchMerchants(input: $input) {
      merchants {
        merchantId
        logoUrl
        name
        type
        primaryColor
        preferredOfferType
      }
    }
  }
`);

/**
 * Invitees and vouchers come as two separate lists. usePendingVouchers joins them where a
 * voucher's `seatOwnerId` equals the `accountId` of a user's owned account, and leaves out
 * vouchers without a match, so both ids must stay selected.
 */
export const GET_REFERRER_VOUCHERS = graphql(`
  query getMyReferrerVouchersUserList(
    $accountId: UUID
    $seatId: UUID
    $rewardType: String
    $voucherStatus: [String]
  ) {
    getMyReferrerVouchersUserList(
      input: { accountId: $accountId, seatId: $seatId, rewardType: $rewardType, voucherStatus: $voucherStatus }
    ) {
      users {
        userId
        firstName
        lastName
        createdAt
        emailAddress
        phoneNumber
        accountByOwnedAccountId {
          accountId
          accountAvatarUrl
          favoriteMerchantsByAccountIdList(first: 20) {
            merchantId
            merchantByMerchantId {
              merchantId
              logoUrl
            }
          }
        }
      }
      myReferrerVouchers {
        invitedSeatId
        reminded
        createdAt
        expiryDate
        cashbackVoucherStatus
        seatByInvitedSeatId {
          seatOwnerId
        }
      }
    }
  }
`);

/**
 * Both ids are required. The answer brings only the flag, without the seat to which it belongs.
 */
export const UPDATE_REMINDED_PENDING_VOUCHERS = graphql(`
  mutation updateRemindedOnInvitee($inviterAccountId: UUID!, $inviteeSeatId: UUID!) {
    updateRemindedOnInvitee(input: { inviterAccountId: $inviterAccountId, inviteeSeatId: $inviteeSeatId }) {
      reminded
    }
  }
`);
