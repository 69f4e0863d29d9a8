/*
 * Describes what is fetched of a purchase, and the queries that ask for purchases or for figures
 * about them. One fragment holds the whole selection, and both queries that return purchases
 * spread it, so their records have the same shape and one mapper can read either. A field added to
 * the fragment therefore makes each of those answers larger. The nested lists are capped, some at
 * one entry and some at twenty, so code that reads them can't count on having every entry. The
 * figures for a merchant come from a query of their own, without the fragment.
 */
import { graphql } from '@/api/graphql/graphql';
import { HISTORY_MERCHANT_FRAGMENT } from '../merchants/merchantDocuments';

/** Everything that a history row and its detail page show of a purchase. */
export const PurchaseFragment = graphql(
  `
    fragment UserPurchase on UserPurchase {
      purchaseId
      purchaseDisplayId
      type
      status
      purchaseAmount
      vidazavuAmount
      clearingAmount
      seatRewardValue
      paymentMethod
      purchasedGiftCardId
      virtualCardId
      transactionDate
      processedDate
      purchaserSeatId
      purchaserUserId
      authorizationAmount
      exclusiveRateTransactionsByPurchaseId(first: 1) {
        nodes {
          exclusiveRateId
          exclusiveRateByExclusiveRateId {
            type
          }
        }
      }
      seatByPurchaserSeatId {
        seatId
        seatNumber
      }
      giftCard: giftCardByPurchasedGiftCardId {
        giftCardId
        status
      }
      virtualCardByVirtualCardId {
        virtualCardId
        status
        virtualCardTransactionActivitiesByVirtualCardIdList(first: 20) {
          virtualCardTransactionId
          descriptorByDescriptorId {
            descriptorId
            descriptor
            confirmedMerchantId
            merchantPhoneNumber
            merchantStreetAddress
            merchantCity
            merchantState
            merchantPostalCode
            merchantCountry
            merchantByConfirmedMerchantId {
              merchantId
              name
              logoUrl
            }
          }
          transactionType
          transactionDate
          originalCurrencyAmount
          originalCurrencyCode
          originalCurrencyToUsdRate
          processorInternationalServiceFee
          zeltoInternationalServiceFee
        }
      }
      bankCardByPurchaseBankCardId {
        bankCardId
        cardProcesser
        lastFourDigits
        nickname
        cardType
        expirationMonth
        expirationYear
      }
      paypalByPaypalVaultId {
        paypalVaultId
        email
        status
      }
      achTransactionsByPurchaseIdList(first: 1) {
        status
        achStatus
        backupPaymentStatus
        amount
        bankCardByBackupBankCardId {
          bankCardId
          cardType
          cardProcesser
          lastFourDigits
          expirationMonth
          expirationYear
        }
        bankAccountByBankAccountId {
          bankAccountId
          bankInstitutionAuthId
          status
          accountName
          lastFour
          type
          nickname
          bank: plaidCredentialByPlaidCredentialId {
            institutionName
            institutionLogo
            logo: institutionLogo
            name: institutionName
            loginExpired
          }
          bankInstitution: bankInstitutionAuthByBankInstitutionAuthId {
            logo: platformInstitutionLogo
            name: platformInstitutionName
            status: authStatus
          }
        }
      }
      withdrawsByPurchaseIdList(first: 20) {
        seatBySeatId {
          seatNumber
        }
        purchaseId
        amount
        withdrawSource
      }
      cashbackVouchersByPurchaseIdList(first: 1) {
        cashbackVoucherStatus
      }
      offerByPurchaseOfferId {
        offerId
        merchantByOfferingMerchantId {
          ...HistoryMerchant
        }
        offerRatesByOfferIdList(first: 1, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
          maxUserRewardValue
          boostRewardValue
          displayBoostReward
          denominations
        }
        vendorByOfferingVendorId {
          vendorId
          name
        }
      }
      refundByPurchaseId {
        refundId
        status
      }
    }
  `,
  [HISTORY_MERCHANT_FRAGMENT],
);

/**
 * Returns sums, an average and a count that the server has worked out, with no purchases among
 * them, so it needs no list of fragments. The input may be null as far as the query's own type
 * goes, so leaving it out is not caught here.
 */
export const GET_MERCHANT_TRANSACTION_STATS = graphql(`
  query getMerchantTransactionStats($input: GetMerchantTransactionStatsInput) {
    getMerchantTransactionStats(input: $input) {
      merchantTransactionStats {
        totalMerchantTransactionAmount
        totalMerchantCashbackValue
        averageMerchantTransactionAmount
        totalMerchantTransactionCount
      }
    }
  }
`);

/**
 * The purchases behind such figures, in the full selection. Only PurchaseFragment has to be
 * listed: it brings along the merchant fragment that it spreads itself.
 */
export const GET_MERCHANT_TRANSACTION_ACTIVITIES = graphql(
  `
    query getMerchantTransactionActivities($input: GetMerchantTransactionActivitiesInput) {
      getMerchantTransactionActivities(input: $input) {
        merchantTransactionActivities {
          ...UserPurchase
        }
      }
    }
  `,
  [PurchaseFragment],
);

/**
 * The operation and the field it asks for have different names: the data is found under
 * getAccountTransactionHistory, in purchase, and not under the name of the query. Here the input
 * is required, unlike in the two merchant queries.
 */
export const getAccountPurchaseHistory = graphql(
  `
    query getAccountPurchaseHistory($input: GetAccountTransactionHistoryInput!) {
      getAccountTransactionHistory(input: $input) {
        purchase {
          ...UserPurchase
        }
      }
    }
  `,
  [PurchaseFragment],
);
