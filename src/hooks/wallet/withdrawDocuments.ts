import { graphql } from '@/api/graphql/graphql';

/** One part of a withdrawal, from one balance and seat. */
export const WithdrawFragment = graphql(`
  fragment Withdraw on Withdraw {
    withdrawId
    triggerDate
    bankAccountByBankAccountId {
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
      purchaseId
      purchasedGiftCardId
      purchaseDisplayId
      status
      offerByPurchaseOfferId {
        merchantByOfferingMerchantId {
          merchantId
          name
          logoUrl
          offerByActiveOffer {
            offerId
            prePurchasePopup
            denominationsType
          }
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
`);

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
