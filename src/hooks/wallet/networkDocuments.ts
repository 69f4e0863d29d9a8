import { graphql } from '@/api/graphql/graphql';
import { HISTORY_MERCHANT_FRAGMENT } from '../merchants/merchantDocuments';

/** What the purchases of others in the member's network earned. */
export const getNetworkTransactions = graphql(
  `
    query getNetworkTransactions($input: GetNetworkTransactionsInput!) {
      getNetworkTransactions(input: $input) {
        transactions {
          displayId
          cashbackId
          purchaseId
          status
          type
          amount
          createdAt
          offerByOfferId {
            merchantByOfferingMerchantId {
              ...HistoryMerchant
            }
          }
          userPurchaseByPurchaseId {
            ownId: purchaseId
            cashbackVouchersByPurchaseIdList(first: 20) {
              cashbackVoucherStatus
            }
            seatByPurchaserSeatId {
              referrerSeatId
            }
            userByPurchaserUserId {
              userId
              userName
              firstName
              lastName
              privateMode
              accountByOwnedAccountId {
                accountAvatarUrl
                accountId
              }
            }
          }
        }
      }
    }
  `,
  [HISTORY_MERCHANT_FRAGMENT],
);

/** The same earnings as the monthly history tells them. */
export const CashbackFragment = graphql(
  `
    fragment Cashback on CashbacksDefault {
      cashbackId
      displayId
      status
      purchaseId
      offerId
      storeId
      seatId
      userId
      accountId
      amount
      applied
      type
      purchasingDate
      createdAt
      updatedAt
      userPurchaseByPurchaseId {
        purchaseAmount
        ownId: purchaseId
        seatRewardValue
        status
        offerByPurchaseOfferId {
          merchantByOfferingMerchantId {
            merchantId
            name
            logoUrl
          }
        }
        userByPurchaserUserId {
          firstName
          lastName
          userName
          userId
          privateMode
          accountByOwnedAccountId {
            accountId
            accountAvatarUrl
          }
        }
      }
      offerByOfferId {
        merchantByOfferingMerchantId {
          ...HistoryMerchant
        }
      }
      seatBySeatId {
        seatId
        seatNumber
        referrerSeatId
        seatByReferrerSeatId {
          seatOwnerId
        }
      }
    }
  `,
  [HISTORY_MERCHANT_FRAGMENT],
);
