/** Virtual cards and what is asked of their issuers. */

import { names } from './names';

/**
 * `VirtualCardFee` keeps both directions by hand, so a new rate has to change in two places. A
 * number used as a key becomes its shortest text: looking up 0.01 finds '0.01', but a rate of 0.10
 * would need the key '0.1'. Two fees of one rate could not both be found by it, and `Object.keys`
 * gives names and rates mixed. Some words, such as 'MARQETA_PATHWARD_MASTERCARD', stand in the
 * vendor, store and program lists alike, so the word alone does not tell which is meant.
 */
export const virtualCards = {
  VirtualCardVendor: names(
    'I2C',
    'LITHIC',
    'HIGHNOTE',
    'HIGHNOTE_TRANSPECOS',
    'HIGHNOTE_SUTTON',
    'HIGHNOTE_CFSB',
    'HIGHNOTE_GBANK',
    'HIGHNOTE_ACB',
    'HIGHNOTE_FINWISE',
    'STRIPE_CELTIC',
    'MARQETA',
    'MARQETA_PATHWARD_MASTERCARD',
  ),
  VirtualCardType: names('SINGLE_USE', 'MULTI_USE'),
  VirtualCardStatus: names('PENDING', 'ACTIVE', 'USED', 'CANCELLED', 'REFUNDED', 'EXPIRED', 'DISPUTED'),
  VirtualCardTransactionActivityType: names('REFUND', 'PURCHASE', 'DISPUTE'),
  VirtualCardTransactionActivityStatus: names('COMPLETED', 'PROCESSING', 'DENIED'),
  VirtualCardOrderRequestStatus: names('PENDING', 'SUCCESS', 'FAIL'),
  VirtualCardOrderRequestActionType: names(
    'GENERATE_CARD',
    'RE_ISSUE_CARD',
    'GET_STATUS',
    'UPDATE_STATUS',
    'CASH_OUT',
    'GET_TRANSACTIONS',
    'LOAD_BALANCE',
    'GET_CARD_DETAILS',
    'GET_DIGITAL_WALLET_DETAILS',
    'GET_CARD_HOLDER_PROFILE',
    'GET_CARD_HOLDER_PROFILE_ADVANCE',
    'CHECK_BALANCE',
    'SHARE_FUNDS',
    'CREATE_ACCOUNT_HOLDER',
    'UPDATE_ACCOUNT_HOLDER',
    'UPDATE_CARD_BALANCE',
    'TOKENIZE',
    'SET_PIN',
  ),
  CancelVirtualCardReason: names(
    'USER_REQUESTED_CANCEL',
    'PURCHASE_VIRTUAL_CARD_ERROR',
    'VIDAZAVU_WITHDRAW_OR_USAGE',
  ),
  VirtualCardExternalOfferStoreId: names(
    'MARQETA_MANAGED_BY',
    'MARQETA_PATHWARD_MASTERCARD',
    'I2C_COMMERCIAL_PREPAID',
    'LITHIC_COMMERCIAL_DEBIT',
    'LITHIC_COMMERCIAL_PREPAID',
    'HIGHNOTE_CFSB_VISA',
    'HIGHNOTE_CFSB_MASTERCARD',
    'HIGHNOTE_PREPAID_VISA',
    'HIGHNOTE_PREPAID_MASTERCARD',
    'HIGHNOTE_SUTTON_VISA',
    'HIGHNOTE_SUTTON_MASTERCARD',
    'HIGHNOTE_SUTTON_VISA_PREPAID',
    'HIGHNOTE_SUTTON_MASTERCARD_DEBIT',
    'TOKENIZED_HIGHNOTE_CFSB_VISA',
    'TOKENIZED_HIGHNOTE_CFSB_MASTERCARD',
    'TOKENIZED_HIGHNOTE_SUTTON_VISA',
    'TOKENIZED_HIGHNOTE_SUTTON_MASTERCARD',
    'TOKENIZED_HIGHNOTE_SUTTON_VISA_PREPAID',
    'TOKENIZED_HIGHNOTE_SUTTON_MASTERCARD_DEBIT',
    'HIGHNOTE_TPB_MASTERCARD_PREPAID',
    'HIGHNOTE_TPB_VISA_PREPAID',
  ),
  VirtualCardProgramName: names(
    'HIGHNOTE_CFSB',
    'HIGHNOTE_SUTTON',
    'HIGHNOTE_TRANSPECOS',
    'I2C_COMMERCIAL_PREPAID',
    'MARQETA_MANAGED_BY',
    'MARQETA_PATHWARD_MASTERCARD',
  ),
  VirtualCardSpendLimitDuration: names('DAILY', 'WEEKLY', 'MONTHLY', 'ANNUAL', 'LIFETIME'),
  /** Answers both ways: a name gives the rate, the rate as text gives the name. */
  VirtualCardFee: {
    PROCESSOR_INTERNATIONAL_FEE: 0.01,
    ZELTO_INTERNATIONAL_FEE: 0.02,
    '0.01': 'PROCESSOR_INTERNATIONAL_FEE',
    '0.02': 'ZELTO_INTERNATIONAL_FEE',
  },
  VirtualCardAccountHoldersStatus: names('PENDING_APPROVAL', 'APPROVED', 'DENIED', 'IN_REVIEW'),
  VirtualCardKYBNotificationSubTypes: names('BUSINESS', 'USER', 'DELAYED_RESPONSE'),
} as const;

/**
 * The action and its reason differ by the prefix 'HANDLE_' alone, so neither value can stand for
 * the other. The result reasons are a third list, which shares no word with them.
 */
export const virtualCardActionLog = {
  VirtualCardActionLogProcessedStatus: names('IN_PROGRESS', 'SUCCESS', 'FAIL'),
  VirtualCardActionLogAction: names('HANDLE_EXPIRED_AUTH_PARTIAL_CAPTURE'),
  VirtualCardActionReason: names('EXPIRED_AUTH_PARTIAL_CAPTURE'),
  VirtualCardActionResultReason: names(
    'USER_CHARGED_LESS_THAN_SUM_CAPTURE_TRANSACTIONS',
    'REFUND_AMOUNT_DISCREPANCY',
  ),
} as const;

/**
 * Waiting is 'PENDING' here but 'PENDING_APPROVAL' in `VirtualCardAccountHoldersStatus`, and
 * 'CLOSED' has no counterpart there. Comparing a status of one with the other therefore works for
 * 'APPROVED', 'DENIED' and 'IN_REVIEW' only.
 */
export const virtualCardAgreements = {
  VirtualCardAuthAgreementStatus: names('DENIED', 'APPROVED', 'PENDING', 'IN_REVIEW', 'CLOSED'),
} as const;

/**
 * 'ZELTO_FUNDING' is both an action and a reason, so a balance entry has to be read by field and
 * not by word. The other actions say what is done to the balance, the other reasons what led to
 * it.
 */
export const virtualCardBalances = {
  VirtualCardVendorBalanceAction: names(
    'ZELTO_FUNDING',
    'LOAD_CARD_BALANCE',
    'CLEAR_CARD_BALANCE',
    'INCREMENT_BALANCE',
    'DECREMENT_BALANCE',
  ),
  VirtualCardVendorBalanceReason: names(
    'VIRTUAL_CARD_CREATE',
    'VIRTUAL_CARD_TRANSACTION',
    'VIRTUAL_CARD_REFUND',
    'VIRTUAL_CARD_EXPIRED',
    'CANCELED_CARD',
    'UNKNOWN',
    'ZELTO_FUNDING',
    'DECLINE_AFTER_ASA_APPROVAL',
    'VIRTUAL_CARD_REFUND_CANCELLED',
  ),
  VirtualCardVendorBalanceTypes: names('AVAILABLE', 'LEDGER'),
} as const;
