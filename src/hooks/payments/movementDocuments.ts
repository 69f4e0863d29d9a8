import { graphql } from '@/api/graphql/graphql';
import { CASH_BALANCE_DEPOSIT } from '../wallet/depositDocuments';
import { PurchaseFragment } from '../wallet/purchaseHistoryDocuments';
import { WithdrawFragment } from '../wallet/withdrawDocuments';

/** A page of the account's latest movements of one kind, with what tells one from another. */
export const GET_LATEST_MOVEMENTS = graphql(
  `
    query getLatestMovements(
      $input: GetAccountTransactionHistoryInput!
      $purchases: Boolean!
      $deposits: Boolean!
      $withdrawals: Boolean!
    ) {
      getAccountTransactionHistory(input: $input) {
        purchase @include(if: $purchases) {
          ...UserPurchase
          offerByPurchaseOfferId {
            offerId
          }
        }
        cashDeposit @include(if: $deposits) {
          ...CashBalanceDeposit
        }
        withdraw @include(if: $withdrawals) {
          ...Withdraw
        }
      }
    }
  `,
  [PurchaseFragment, CASH_BALANCE_DEPOSIT, WithdrawFragment],
);
