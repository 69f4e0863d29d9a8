/*
 * Defines the query that fetches a month of the member's history in one request, and maps the
 * transfers between members that it can return. Six flags choose which kinds are fetched. They are
 * required and have no default, so a caller has to send all of them, and a kind that is switched
 * off is absent from the answer rather than empty. The fragments spread in the query must also
 * stand in the list passed beside it.
 */
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { CASH_BALANCE_DEPOSIT, DepositFragment } from './depositDocuments';
import { CashbackFragment } from './networkDocuments';
import { PurchaseFragment } from './purchaseHistoryDocuments';
import type { TransactionHistoryItem } from './transactionHistory';
import { toDollars } from './transactionHistory';
import { WithdrawFragment } from './withdrawDocuments';

/**
 * The parameter type of mapP2PTransactions is derived from this selection, so a field that is read
 * there has to be selected here. Both members are given by id alone.
 */
export const P2PTransactionFragment = graphql(`
  fragment P2PTransaction on P2PTransaction {
    p2PTransactionId
    receiverUserId
    senderUserId
    transferType
    transferStatus
    amount
    senderSourceType
    receiverDestinationType
    senderBankAccountId
    createdAt
    bankCardBySenderBankCardId {
      cardProcesser
      lastFourDigits
    }
    bankCardByReceiverBankCardId {
      cardProcesser
      lastFourDigits
    }
    bankAccountBySenderBankAccountId {
      plaidCredentialByPlaidCredentialId {
        institutionName
        institutionLogo
      }
      lastFour
      accountName
      type
    }
    bankAccountByReceiverBankAccountId {
      plaidCredentialByPlaidCredentialId {
        institutionName
        institutionLogo
      }
      lastFour
      accountName
      type
    }
  }
`);

/** A month of everything, or of some kinds. */
const getMonthlyTransactions = graphql(
  `
    query getMonthlyTransactions(
      $input: GetMonthlyTransactionsInput!
      $userPurchases: Boolean!
      $cashbacks: Boolean!
      $deposits: Boolean!
      $cashBalanceDeposits: Boolean!
      $withdraws: Boolean!
      $p2pTransactions: Boolean!
    ) {
      getMonthlyTransactions(input: $input) {
        userPurchases @include(if: $userPurchases) {
          ...UserPurchase
        }
        cashbacks @include(if: $cashbacks) {
          ...Cashback
        }
        deposits @include(if: $deposits) {
          ...Deposit
        }
        cashBalanceDeposits @include(if: $cashBalanceDeposits) {
          ...CashBalanceDeposit
        }
        withdraws @include(if: $withdraws) {
          ...Withdraw
        }
        p2pTransactions @include(if: $p2pTransactions) {
          ...P2PTransaction
        }
      }
    }
  `,
  [
    PurchaseFragment,
    CashbackFragment,
    DepositFragment,
    CASH_BALANCE_DEPOSIT,
    WithdrawFragment,
    P2PTransactionFragment,
  ],
);
export default getMonthlyTransactions;

/** The record names nobody: the transfer service knows the members. */
export function mapP2PTransactions(
  rows: TransactionHistoryItem[],
  transfer: ResultOf<typeof P2PTransactionFragment>,
) {
  // The sender is the one who pays, whoever began the transfer.
  const { p2PTransactionId, transferType, senderUserId, receiverUserId } = transfer;
  // The amount keeps the sign it came with for sender and receiver alike, so the direction has to
  // be read from sender_user_id. In a REQUEST the one who asks is the one who receives: if A asks
  // B for money, B is the sender and A the initiator. In other transfers the sender is the
  // initiator.
  rows.push({
    transactionType: 'P2P',
    transactionId: p2PTransactionId,
    p2p_transaction_id: p2PTransactionId,
    dateTime: transfer.createdAt,
    earnedAmount: toDollars(transfer.amount),
    status: transfer.transferStatus,
    transfer_type: transferType,
    sender_user_id: senderUserId,
    initiator_user_id: transferType === 'REQUEST' ? receiverUserId : senderUserId,
  });
  return rows;
}
