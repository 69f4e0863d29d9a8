/*
 * Defines what the wallet's history asks for about money that came in: deposits, bonuses and
 * refunds. The three queries call the same backend field with the same type of input and differ in
 * the part of the history they select, so each list can be loaded and paged by itself. The larger
 * selections are fragments, handed to `graphql` beside the query text that spreads them. Nested
 * lists carry a `first` argument, which caps how many related records come with a row.
 */
import { graphql } from '@/api/graphql/graphql';
import { HISTORY_MERCHANT_FRAGMENT } from '../merchants/merchantDocuments';

/** Money that was paid into a balance, by the member or by somebody who sent it. */
export const CASH_BALANCE_DEPOSIT = graphql(`
  fragment CashBalanceDeposit on CashBalanceDeposit {
    p2PTransactionId
    p2PTransactionByP2PTransactionId {
      senderUserId
      userBySenderUserId {
        userName
        firstName
        lastName
        userId
        accountByOwnedAccountId {
          accountId
          accountAvatarUrl
        }
      }
    }
    cashBalanceDepositId
    status
    reason
    depositDisplayId
    depositAmount
    depositFee
    paymentMethodType
    paymentMethodSubType
    transactionDate
    clearedDate
    expectedClearedDate
    updatedAt
    cashBalanceDepositType
    achTransactionsByCashBalanceDepositIdList(first: 20) {
      achStatus
      bankCardByBackupBankCardId {
        lastFourDigits
        cardProcesser
        nickname
      }
    }
    bankAccountByBankAccountId {
      plaidCredentialByPlaidCredentialId {
        institutionName
        institutionLogo
      }
      lastFour
      accountName
      nickname
    }
    bankCardByBankCardId {
      cardProcesser
      lastFourDigits
      nickname
    }
    paypalByPaypalVaultId {
      email
    }
    cashBalanceSettlementsByCashBalanceDepositIdList(first: 20) {
      cashBalanceSettlementId
      amount
      availabilityType
      status
    }
    merchantCategoryCodeByMccId {
      displayDescription
    }
  }
`);

/** A bonus: what the service paid for something that the member did. */
export const DepositFragment = graphql(`
  fragment Deposit on Deposit {
    depositId
    category
    type
    status
    amount
    createdAt
    seatId
    seatBySeatId {
      seatNumber
    }
    cashbackVouchersByRewardDepositIdList(first: 1) {
      cashbackVoucherId
      seatByInvitedSeatId {
        seatId
        usersBySeatOwnerIdList(first: 1) {
          userId
          firstName
          lastName
          userName
          accountByOwnedAccountId {
            accountId
            accountAvatarUrl
          }
        }
      }
    }
    exclusiveRateTransactionsByDepositId(first: 1) {
      nodes {
        exclusiveRateId
        bonusAmount
        status
        userPurchaseByPurchaseId {
          purchaseAmount
          ownId: purchaseId
          seatRewardValue
          offerByPurchaseOfferId {
            merchantByOfferingMerchantId {
              merchantId
              name
              logoUrl
            }
          }
        }
      }
    }
  }
`);

/**
 * The list after the text must name the fragment that the text spreads, or the spread would refer
 * to nothing. The operation's name matters as well: the history tests find the recorded requests
 * by it, so a new name has to be changed there too.
 */
export const getCashDepositHistory = graphql(
  `
    query getCashDepositHistory($input: GetAccountTransactionHistoryInput!) {
      getAccountTransactionHistory(input: $input) {
        cashDeposit {
          ...CashBalanceDeposit
        }
      }
    }
  `,
  [CASH_BALANCE_DEPOSIT],
);

/**
 * Selects `deposits`, which are bonuses, where the query above selects `cashDeposit`. With each
 * bonus come at most one voucher, one owner of the invited seat and one exclusive-rate
 * transaction. The purchase behind such a transaction has its id under the alias `ownId`, so code
 * that reads the row has to look there and not under `purchaseId`.
 */
export const getAccountDepositHistory = graphql(
  `
    query getAccountDepositHistory($input: GetAccountTransactionHistoryInput!) {
      getAccountTransactionHistory(input: $input) {
        deposits {
          ...Deposit
        }
      }
    }
  `,
  [DepositFragment],
);

/**
 * Refunds are reached through their purchases: a row is a purchase, and its refund hangs below it
 * with the total, the parts for gateway and balance, and the restocking fee. The payment details
 * beside it are those of the purchase, at most 20 bank transfers among them.
 */
export const getAccountRefundHistory = graphql(
  `
    query getAccountRefundHistory($input: GetAccountTransactionHistoryInput!) {
      getAccountTransactionHistory(input: $input) {
        purchase {
          purchaseId
          status
          purchaseDisplayId
          paymentMethod
          refundByPurchaseId {
            refundId
            totalRefundAmount
            gatewayRefundAmount
            balanceRefundAmount
            restockingFee
            refundDate
            refundMethod
          }
          offerByPurchaseOfferId {
            merchantByOfferingMerchantId {
              ...HistoryMerchant
            }
          }
          bankCardByPurchaseBankCardId {
            cardProcesser
            lastFourDigits
          }
          achTransactionsByPurchaseIdList(first: 20) {
            achStatus
            bankCardByBackupBankCardId {
              lastFourDigits
            }
            bankAccountByBankAccountId {
              plaidCredentialByPlaidCredentialId {
                institutionName
                institutionLogo
              }
              lastFour
              accountName
            }
          }
          paypalByPaypalVaultId {
            email
          }
        }
      }
    }
  `,
  [HISTORY_MERCHANT_FRAGMENT],
);
