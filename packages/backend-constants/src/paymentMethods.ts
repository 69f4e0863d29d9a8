/** Payment methods, the gateways that charge them, and payouts. */

import { names } from './names';

/**
 * `PayoutFileStatus` belongs to a file and `UserPayoutStatus` to a single payout. Success is
 * 'SUCCESS' in the first, while the second has no such value and uses 'DELIVERED'.
 */
export const payouts = {
  BillingAgreementStatus: names('ENABLED', 'DISABLED'),
  PayoutFileStatus: names('SUCCESS', 'FAILED', 'PENDING'),
  PayoutTypes: names('BILL_PAY', 'INVOICE', 'P2P', 'GIFT_CARD'),
  BillerStatus: names('ACTIVE', 'INACTIVE', 'ARCHIVED'),
  UserPayoutStatus: names(
    'PROCESSING',
    'REVIEW',
    'BATCHED',
    'DELIVERED',
    'DECLINED',
    'FAILED',
    'RETURNED',
    'CANCELLED',
  ),
  UserPayoutDeliverySpeed: names('STANDARD', 'EXPEDITED'),
} as const;

/**
 * Names with a dot need brackets, as in `GatewayNames['CHECKOUT.COM']`. The response statuses are
 * capitalised words, 'Approved' and not 'APPROVED', so they are written out.
 * `ReportingGatewayNames` is a different list, and a gateway added here does not appear there.
 */
export const gateways = {
  GatewayNames: names(
    'AUTHORIZE.NET',
    'CHECKOUT.COM',
    'PCP',
    'BRAINTREE',
    'CARDKNOX',
    'ZELTO',
    'TABAPAY',
    'PAYARC',
    'STRIPE',
    'FINIX',
  ),
  CommonGatewayResponseStatus: { APPROVED: 'Approved', DECLINED: 'Declined', ERROR: 'Error' },
} as const;

/**
 * The weights are names without a number. Comparing them as text gives a wrong ranking, since
 * 'LOWEST' sorts before 'MEDIUM'; a ranking has to be written out by whoever needs it.
 */
export const loadBalancing = {
  LoadBalancingRuleWeights: names('HIGHEST', 'HIGH', 'MEDIUM', 'LOW', 'LOWEST'),
  LoadBalancingOverrideStatuses: names('ACTIVE', 'INACTIVE'),
} as const;

export const gatewayMerchantAccounts = {
  PaymentGatewayMerchantAccountStatuses: names('ACTIVE', 'INACTIVE', 'ARCHIVED'),
} as const;

export const paymentMethodRates = {
  PaymentMethodRatesTransactionType: names(
    'DEPOSIT',
    'GIFT_CARD',
    'VIRTUAL_CARD',
    'DEPOSIT_GIFT_CARD_BALANCE',
    'CHARGEBACKS',
  ),
} as const;

/**
 * A card is 'BANK_CARD' here but 'CREDIT_CARD' in `UserPaymentMethods`, so the two tables need a
 * mapping between them. Whether it is credit or debit is told by the subtype. The roles are
 * lower-case texts unlike their keys, and the test pins the primary one.
 */
export const paymentMethods = {
  PaymentMethodTypes: names(
    'BANK_ACCOUNT',
    'BANK_CARD',
    'APPLE_PAY',
    'GOOGLE_PAY',
    'PAYPAL',
    'VIDAZAVU',
    'VENMO',
    'VIRTUAL_CARD',
  ),
  PaymentMethodSubTypes: names(
    'CREDIT',
    'DEBIT',
    'PREPAID',
    'CHECKING',
    'SAVING',
    'UNKNOWN',
    'P2P_DEPOSIT',
    'P2P_TRANSFER',
  ),
  PaymentMethodRestrictionType: names('LIMITED', 'RESTRICTED'),
  PaymentMethodRestrictionStatus: names('IN_PROGRESS', 'COMPLETED'),
  PaymentMethodRole: { PRIMARY: 'primary_payment_method', BACKUP: 'backup_payment_method' },
  PaymentsStatus: names('PENDING', 'COMPLETED', 'CANCELLED', 'REFUNDED'),
} as const;

/**
 * A PayPal account that is gone is 'REMOVED', whereas billers and gateway merchant accounts use
 * 'ARCHIVED'.
 */
export const payPalAccounts = {
  PayPalAccountStatus: names('ACTIVE', 'REMOVED'),
} as const;
