/*
 * Holds the GraphQL documents for an account's withdrawals: a fragment with the fields of one
 * withdrawal, and the query that spreads it over the account's history. The purchase behind a
 * withdrawal answers its `purchaseId` under the alias `ownId`, so readers must look for it there.
 */
import { graphql } from '@/api/graphql/graphql';
import { HISTORY_MERCHANT_FRAGMENT } from '../merchants/merchantDocuments';

/** One part of a withdrawal, from one balance and seat. */
export const WithdrawFragment = graphql(
  `
    fragment Withdraw on Withdraw {
      withdrawId
      triggerDate
      bankAccountByBankAccountId {
        bankAccountId
        plaidCredentialByPlaidCredentialId {
          institutionName
          institutionLogo
        }
        lastFour
        accountName
        type
      }
      displayStatus
      updatedAt
      createdAt
      externalTransactionId
      payoutId
      purchaseId
      withdrawMethod
      withdrawSource
      emailAddress
      amount
      seatBySeatId {
        seatId
        seatNumber
      }
      userPurchaseByPurchaseId {
        ownId: purchaseId
        purchasedGiftCardId
        purchaseDisplayId
        status
        offerByPurchaseOfferId {
          merchantByOfferingMerchantId {
            ...HistoryMerchant
          }
        }
        bankCardByPurchaseBankCardId {
          cardProcesser
          lastFourDigits
        }
        giftCardByPurchasedGiftCardId {
          giftCardId
          status
        }
      }
    }
  `,
  [HISTORY_MERCHANT_FRAGMENT],
);

/**
 * Each fragment spread in the text must also be in the list after it, or the document lacks its
 * definition. `HistoryMerchant` comes along through `WithdrawFragment`, which lists it itself.
 */
export const getAccountWithdrawHistory = graphql(
  `
    query getAccountWithdrawHistory($input: GetAccountTransactionHistoryInput!) {
      getAccountTransactionHistory(input: $input) {
        withdraw {
          ...Withdraw
        }
      }
    }
  `,
  [WithdrawFragment],
);
