/** Reports to the sponsoring bank, and reports from gateways. */

import { names } from './names';

/**
 * These texts follow no single pattern: `VIRTUAL_CARD_GIFT` ends in capitals, 'Virtual Card GIFT',
 * and the file types are single words without spaces. The storage and send statuses share only
 * 'Failed'; in storage, work in progress is 'Report Generating', in the singular, while sending
 * starts with 'Reports Triggered'.
 */
export const sponsoringBanks = {
  /** The reports carry the plural. */
  SponsoringBanks: { TRANSPECOS_BANK: 'TransPecos Banks' },
  SponsorBankReportingTypes: {
    FBO_SETTLEMENT: 'FBO Settlement',
    VIRTUAL_CARD_GIFT: 'Virtual Card GIFT',
    VIRTUAL_CARD_SETTLEMENT: 'Virtual Card Settlement',
  },
  ReportFileTypes: {
    CUSTOMER_INFORMATION_GIFT: 'CustomerInformationReport',
    ACCOUNT_INFORMATION_GIFT: 'AccountInformationReport',
    TRANSACTION_INFORMATION_GIFT: 'TransactionInformationReport',
    NACHA: 'NACHA',
    MEMBER_BALANCE_LEDGER: 'MemberBalanceLedger',
  },
  ReportStorageStatus: { REPORT_GENERATING: 'Report Generating', SUCCESS: 'Success', FAILED: 'Failed' },
  ReportSendStatus: {
    REPORT_TRIGGERED: 'Reports Triggered',
    REPORTS_GENERATED: 'Reports Generated',
    TRANSFER_COMPLETE: 'Transfer Complete',
    FAILED: 'Failed',
  },
} as const;

/**
 * Several keys differ from their values in more than case: `COMPLETED` is 'Complete', `EXCEPTION`
 * is 'exceptions' and `ACH_OUTPUT` is 'ACHOutput'. A status of 'Unknown-Complete' is not equal to
 * 'Complete', so code that counts finished transactions has to decide on it separately.
 */
export const tabapayReports = {
  TabapayTransactionReportTypes: {
    PURCHASE_REVERSAL: 'Purchase-Reversal',
    PURCHASE_VOID: 'Purchase-Void',
    DISBURSEMENT: 'Disbursement',
    ACH_CREDIT: 'ACH-Credit',
    PURCHASE: 'Purchase',
    ACH_DEBIT: 'ACH-Debit',
  },
  TabapayTransactionReportStatus: {
    COMPLETED: 'Complete',
    ERROR: 'Error',
    UNKNOWN_FAILED: 'Unknown-Failed',
    UNKNOWN_COMPLETE: 'Unknown-Complete',
    ACCEPTED: 'Accepted',
  },
  TabapayReportTypes: {
    TRANSACTIONS: 'transactions',
    EXCEPTION: 'exceptions',
    CHARGEBACK: 'chargebacks',
    ACH_OUTPUT: 'ACHOutput',
    ACH_RETURNS: 'ACHReturns',
    ACH_PROCESSING: 'ACHProcessing',
    INTERCHANGE: 'interchange',
    SUMMARY: 'summary',
  },
} as const;

/**
 * The two brand tables differ in more than case: only `CardBrandsCaps` has `ACH`. Both keep
 * `AMERICAN_EXPRESS` and `AMEX` apart, so grouping by brand must join the two.
 * `ReportingGatewayNames` shares seven names with `GatewayNames`, but lacks 'ZELTO', 'STRIPE' and
 * 'FINIX' and has three of its own, so a lookup from one to the other can come up empty.
 */
export const gatewayReports = {
  ReportRegionType: { DOMESTIC: 'Domestic', INTERNATIONAL: 'International' },
  YesOrNo: { YES: 'Yes', NO: 'No', UNKNOWN: 'Unknown' },
  YorN: names('Y', 'N'),
  BalanceImpact: { CREDIT: 'Credit', DEBIT: 'Debit' },
  CardBrandsCaps: {
    VISA: 'VISA',
    DISCOVER: 'DISCOVER',
    MASTERCARD: 'MASTERCARD',
    AMERICAN_EXPRESS: 'AMERICAN EXPRESS',
    AMEX: 'AMEX',
    CHECK: 'CHECK',
    UNKNOWN: 'UNKNOWN',
    ACH: 'ACH',
  },
  CardBrandsMix: {
    VISA: 'Visa',
    DISCOVER: 'Discover',
    MASTERCARD: 'MasterCard',
    AMERICAN_EXPRESS: 'American Express',
    AMEX: 'Amex',
    CHECK: 'Check',
    UNKNOWN: 'Unknown',
  },
  ReportingGatewayNames: names(
    'AUTHORIZE.NET',
    'CHECKOUT.COM',
    'PCP',
    'BRAINTREE',
    'CARDKNOX',
    'PROFIT_STARS',
    'PAYPAL',
    'TABAPAY',
    'PAYARC',
    'HIGHNOTE',
  ),
  CheckOrCredit: { CHECK: 'Check', CREDIT: 'Credit' },
  ReconciledStatuses: names('PENDING', 'RECONCILED', 'ERROR'),
  ReportParseStatus: names('IN_PROGRESS', 'SUCCESS', 'FAILED'),
} as const;
