import { TransactionType } from '@/constants/appEnums';
import { lowerCase } from '@/utils/text';

/** Marks what is asked of somebody else: it takes no money from the member. */
export const isRequest = (transactionType: TransactionType, transferType: string) =>
  transactionType === TransactionType.P2P_DEPOSIT && /^request$/i.test(transferType);

/** By the kind of transaction and, between members, what one does to the other. */
const confirmTexts: Record<string, string | undefined> = {
  PARTY: 'Confirm payment',
  DEPOSIT: 'Confirm deposit',
  WITHDRAW: 'Confirm withdrawl',
  GIFT_CARD: 'Confirm payment',
  P2P_DEPOSITPAY: 'Confirm payment',
  P2P_WITHDRAWPAY: 'Accept payment',
  P2P_DEPOSITREQUEST: 'Confirm request',
  P2P_WITHDRAWREQUEST: 'Accept payment',
  VIRTUAL_CARD: 'Confirm payment',
  RESERVE_DEPOSIT: 'Confirm payment',
  CARD_LINKED_OFFER: 'Confirm payment',
};

export const confirmText = (transactionType: TransactionType, transferType: string) =>
  confirmTexts[transactionType + transferType.toUpperCase()];

/** "Harbor Coffee gift card". */
export const purchaseTitle = (merchantName: string, transactionType: TransactionType) =>
  merchantName && `${merchantName} ${lowerCase(transactionType.replaceAll('_', ' '))}`;

const withoutPost: TransactionType[] = [
  TransactionType.DEPOSIT,
  TransactionType.WITHDRAW,
  TransactionType.RESERVE_DEPOSIT,
];

/** Only what is paid to somebody else shows on the member's profile. */
export const makesPost = (transactionType: TransactionType) => !withoutPost.includes(transactionType);
