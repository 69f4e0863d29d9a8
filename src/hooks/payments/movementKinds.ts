import type { MovementKind } from '@zelto/backend-constants/sentOnce';
import type { AvailableTransactionType } from '@/store/records/funding';
import {
  depositsFrom,
  type MadeMovement,
  purchasesOf,
  transfersFrom,
  walletCardsFrom,
  withdrawalsFrom,
} from './madeMovements';

interface MovementKindRow {
  /** How the member is told of it: "Your $25.00 card from 10:12 AM was bought". */
  noun: string;
  /** Its amount is a limit that the member never chose, and would read like money spent. */
  isAmountHidden?: true;
  done: string;
  /** The button that makes another one. */
  again: string;
  /** What its review is of, where it has one. */
  transactionType?: AvailableTransactionType;
  /** The backend promises to carry out one key once. Of all others the member is asked before the same is sent again. */
  isKeyKept?: true;
  /** The field by which the answer names what was made. The page that shows it hands the same id to `useOutcomeSeen`. */
  idField: string;
  /** The account's latest ones behind the first `offset`, to look for one whose answer was lost. */
  load: (offset: number) => Promise<MadeMovement[]>;
}

/**
 * What the app needs so that a member always learns how a payment ended. A new kind of movement does not compile without its row
 * here; `src/README.md` tells what else it needs.
 */
export const movementKinds: Record<MovementKind, MovementKindRow> = {
  purchaseGiftCard: {
    noun: 'card',
    done: 'bought',
    again: 'Buy another',
    transactionType: 'GIFT_CARD',
    isKeyKept: true,
    idField: 'giftCardId',
    load: purchasesOf('GIFT_CARD', 'PARTY'),
  },
  purchaseVirtualCard: {
    noun: 'one-time card',
    done: 'made',
    again: 'Make another',
    transactionType: 'VIRTUAL_CARD',
    idField: 'virtualCardId',
    load: purchasesOf('VIRTUAL_CARD'),
  },
  createVirtualCard: {
    noun: 'wallet card',
    isAmountHidden: true,
    done: 'made',
    again: 'Make another',
    idField: 'virtual_card_id',
    load: walletCardsFrom,
  },
  depositCashBalance: {
    noun: 'deposit',
    done: 'made',
    again: 'Deposit again',
    transactionType: 'DEPOSIT',
    isKeyKept: true,
    idField: 'cashBalanceDepositId',
    load: depositsFrom,
  },
  withdrawMoney: {
    noun: 'withdrawal',
    done: 'made',
    again: 'Withdraw again',
    transactionType: 'WITHDRAW',
    isKeyKept: true,
    idField: 'withdrawId',
    load: withdrawalsFrom,
  },
  transferMoney: {
    noun: 'payment to a member',
    done: 'made',
    again: 'Pay again',
    idField: 'p2p_transaction_id',
    load: transfersFrom,
  },
};
