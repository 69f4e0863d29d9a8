/** Outside fraud checks and chargeback alerts. */

import { names } from './names';

export const declineLogs = {
  DeclineLogsActionType: names('VERIFY', 'TRANSACT', 'CREATE'),
} as const;

/**
 * Decisions are in lower case and gateways in upper case; neither comparison forgives the other
 * case.
 */
export const fraudChecks = {
  FraudCheckDecision: names('pass', 'review', 'fail', 'fraudulent'),
  FraudGateway: names('NO_FRAUD', 'RISKIFIED', 'OSCILAR'),
} as const;

/**
 * The values contain spaces, so they differ from the keys in more than case. The table below uses
 * the first two; NOT_SETTLED occurs in none of its rows.
 */
const KountResponseRefundedField = {
  REFUNDED: 'refunded',
  NOT_REFUNDED: 'not refunded',
  NOT_SETTLED: 'not settled',
} as const;

/**
 * The codes are strings, and a number has to be turned into one before it is compared or looked
 * up: 100 finds nothing where '100' does. They are the keys of the table below.
 */
const KountVerifiResponseStatusCode = {
  RESOLVED: '100',
  UNMATCHED: '900',
  UNMATCHED_CONTINUE_TO_CHARGEBACK: '902',
  ACCOUNT_CLOSED: '950',
  MATCHED_CONTINUE_TO_CHARGEBACK: '957',
} as const;

/** How the alert systems name one outcome. */
interface KountStatus {
  /**
   * A sentence for people to read; the other three fields hold fixed codes or phrases.
   */
  comment: string;
  /**
   * Differs from the fraud code for the same outcome in most rows: 957 gives unresolved_dispute
   * here and missed there. The kind of alert therefore decides which field to read.
   */
  ethocaDisputeStatusCode: string;
  ethocaFraudStatusCode: string;
  /**
   * Filled from KountResponseRefundedField, but typed as a plain string, so the compiler would not
   * notice a phrase from elsewhere. Only 100 counts as refunded; the other four codes do not.
   */
  refundedMessage: string;
}

/** A map, because an object would sort its keys: they are made of digits. */
const KountStatusCodes: ReadonlyMap<string, KountStatus> = new Map([
  [
    KountVerifiResponseStatusCode.RESOLVED,
    {
      comment: 'Case Resolved, Credit and Cancellation processed',
      ethocaDisputeStatusCode: 'resolved',
      ethocaFraudStatusCode: 'missed',
      refundedMessage: KountResponseRefundedField.REFUNDED,
    },
  ],
  [
    KountVerifiResponseStatusCode.ACCOUNT_CLOSED,
    {
      comment: 'Merchant account closed, unable to process credit',
      ethocaDisputeStatusCode: 'other',
      ethocaFraudStatusCode: 'missed',
      refundedMessage: KountResponseRefundedField.NOT_REFUNDED,
    },
  ],
  [
    KountVerifiResponseStatusCode.MATCHED_CONTINUE_TO_CHARGEBACK,
    {
      comment: 'Matched, But Proceed with Chargeback for resolution',
      ethocaDisputeStatusCode: 'unresolved_dispute',
      ethocaFraudStatusCode: 'missed',
      refundedMessage: KountResponseRefundedField.NOT_REFUNDED,
    },
  ],
  [
    KountVerifiResponseStatusCode.UNMATCHED,
    {
      comment: 'Unmatched Case - General',
      ethocaDisputeStatusCode: 'unresolved_dispute',
      ethocaFraudStatusCode: 'other',
      refundedMessage: KountResponseRefundedField.NOT_REFUNDED,
    },
  ],
  [
    KountVerifiResponseStatusCode.UNMATCHED_CONTINUE_TO_CHARGEBACK,
    {
      comment: 'Unmatched Case - Unable to locate Original Transaction',
      ethocaDisputeStatusCode: 'notfound',
      ethocaFraudStatusCode: 'notfound',
      refundedMessage: KountResponseRefundedField.NOT_REFUNDED,
    },
  ],
]);

/**
 * A response code leads to its wording through KountStatusCodes: get('950') yields the closed
 * merchant account, with other for a dispute and missed for a fraud alert. A code outside the
 * table yields undefined, which callers have to handle. The alert system for VERIFI is written
 * CDRN, so its key cannot stand in for the value.
 */
export const kount = {
  KountResponseActionType: { DECLINED: 'declined', RESOLVED: 'resolved' },
  KountResponseAlertSystem: { VERIFI: 'CDRN', ETHOCA: 'Ethoca' },
  KountResponseRefundedField,
  KountVerifiResponseStatusCode,
  KountStatusCodes,
} as const;

/**
 * Values cannot be worked out from their keys: DECLINED_INTERNAL is declined_business, VIDAZAVU is
 * zelto_pay, and GIFT_CARD is giftcard without the underscore that virtual_card has. The P2P
 * reasons keep a capital prefix before lower case, as in P2P_group, and the clients use hyphens.
 */
export const riskified = {
  RiskifiedDecisionStatus: {
    APPROVED: 'approved',
    DECLINED: 'declined',
    CAPTURED: 'captured',
    CANCELLED: 'cancelled',
    DECLINED_FRAUD: 'declined_fraud',
    CHARGEBACK_FRAUD: 'chargeback_fraud',
    CHARGEBACK_NOT_FRAUD: 'chargeback_not_fraud',
    DECLINED_INTERNAL: 'declined_business',
  },
  RiskifiedSubmissionReason: {
    FAILED_VERIFICATION: 'failed_verification',
    RULE_DECISION: 'rule_decision',
    THIRD_PARTY: 'third_party',
    MANUAL_DECISION: 'manual_decision',
    POLICY_DECISION: 'policy_decision',
    TOP_UP: 'top_up',
    VIRTUAL_CARD: 'virtual_card',
    WITHDRAWAL: 'withdrawal',
    P2P_GROUP: 'P2P_group',
    P2P_SPLIT: 'P2P_split',
    P2P_ONAPP: 'P2P_onapp',
    P2P_OFFAPP: 'P2P_offapp',
  },
  RiskifiedChargeFreeGateway: { GIFT_CARD: 'giftcard', POINTS: 'points' },
  RiskifiedPaymentType: {
    BANK_ACCOUNT: 'bank_account',
    BANK_CARD: 'bank_card',
    VIRTUAL_CARD: 'virtual_card',
    ANDROID_PAY: 'android_pay',
    GOOGLE_PAY: 'google_pay',
    APPLE_PAY: 'apple_pay',
    PAYPAL: 'paypal',
    VIDAZAVU: 'zelto_pay',
    VENMO: 'venmo',
  },
  RiskifiedBankCardType: {
    CREDIT_CARD: 'credit_card',
    DEBIT_CARD: 'debit_card',
    PREPAID_CARD: 'prepaid_card',
  },
  RiskifiedAccountType: names('ZELTO_APP', 'ZELTO_ACH', 'ZELTO_VIRTUAL_CARD'),
  Currency: names('USD'),
  RiskifiedClient: {
    PURCHASE_SERVICE: 'purchase-service',
    VIRTUAL_CARD_TRANSACTION_AUTH_SERVICE: 'virtual-card-transaction-authorization-service',
    PAYOUT_SERVICE: 'payout-service',
  },
} as const;
