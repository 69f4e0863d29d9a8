/**
 * The vocabulary that the app shares with its backend: every table by its name, in the backend's own order. Values
 * are compared byte for byte. Some of the app's own enums carry the same names with other members, which is why the
 * tables are reached through this one record only.
 */

import {
  accounts,
  applications,
  campaignAccess,
  roles,
  seatNetworks,
  userAddresses,
  userGroups,
  userLocations,
  userProfiles,
} from './accounts';
import {
  achTransactions,
  backupPayments,
  bankAccounts,
  bankBalances,
  bankCards,
  bankInstitutions,
  plaidCredentials,
  spendPower,
} from './banking';
import { billPay } from './billPay';
import {
  businessCategories,
  businessFunding,
  businessIndustries,
  businessOwnership,
  businessStructures,
  businessTypes,
  kyb,
} from './businesses';
import { campaigns } from './campaigns';
import { highnote, lithic } from './cardIssuers';
import { challenges } from './challenges';
import { chargebacks, preChargebackAlerts, refunds, transactionRecovery } from './disputes';
import { analyticsEvents, eventTypes, scheduledEvents } from './events';
import { declineLogs, fraudChecks, kount, riskified } from './fraud';
import { giftCards, giftCardVendors, giftCardWarehouse } from './giftCards';
import { loginDevices, twoFactor, twoFactorLocks } from './login';
import { marqeta } from './marqeta';
import { descriptors, featuredBanners, merchantMerges, merchants, stores } from './merchants';
import {
  cashBalanceAvailability,
  cashBalanceDeposits,
  deposits,
  transfers,
  withdrawals,
} from './moneyMovement';
import { cardLinkedOffers, offers } from './offers';
import { eventNames, exclusiveRates } from './parties';
import {
  gatewayMerchantAccounts,
  gateways,
  loadBalancing,
  paymentMethodRates,
  paymentMethods,
  payouts,
  payPalAccounts,
} from './paymentMethods';
import { contentImports, emails, enrichment, platformChannels, topics } from './platform';
import { checkout, pcp } from './processors';
import { cashbacks, cashbackVouchers, networkCompression, purchases } from './purchases';
import { gatewayReports, sponsoringBanks, tabapayReports } from './reports';
import { transactionLogs, transactionTypes, validationLogs } from './transactions';
import {
  cipVerification,
  documentVerification,
  pendingActions,
  pendingUserActions,
  requestsForInformation,
  trust,
  userVerification,
} from './verification';
import {
  virtualCardActionLog,
  virtualCardAgreements,
  virtualCardBalances,
  virtualCards,
} from './virtualCards';
import {
  reversals,
  virtualCardActivity,
  virtualCardAuthorizations,
  virtualCardTransactions,
} from './virtualCardTransactions';

/**
 * Each spread copies the tables of one group to the top level, so the group names vanish and a
 * table is reached as `BackendConstants.TransferStatus`. Table names must therefore be unique
 * across all groups: with a duplicate, the later spread replaces the earlier table whole, without
 * merging members, and the compiler does not complain. The count in the test is what notices it. A
 * new group needs both its import and its line here. The copy is shallow, so the tables are the
 * same objects that the groups export, and they are read-only by type, not frozen at run time.
 */
export const BackendConstants = {
  ...accounts,
  ...achTransactions,
  ...backupPayments,
  ...bankAccounts,
  ...bankCards,
  ...bankBalances,
  ...bankInstitutions,
  ...billPay,
  ...businessCategories,
  ...businessFunding,
  ...businessIndustries,
  ...businessOwnership,
  ...businessStructures,
  ...businessTypes,
  ...cardLinkedOffers,
  ...cashbacks,
  ...cashbackVouchers,
  ...cashBalanceDeposits,
  ...cashBalanceAvailability,
  ...challenges,
  ...chargebacks,
  ...cipVerification,
  ...declineLogs,
  ...deposits,
  ...descriptors,
  ...applications,
  ...documentVerification,
  ...checkout,
  ...emails,
  ...campaigns,
  ...eventTypes,
  ...eventNames,
  ...exclusiveRates,
  ...featuredBanners,
  ...fraudChecks,
  ...giftCards,
  ...giftCardWarehouse,
  ...highnote,
  ...kount,
  ...kyb,
  ...lithic,
  ...loadBalancing,
  ...marqeta,
  ...merchants,
  ...merchantMerges,
  ...networkCompression,
  ...offers,
  ...transfers,
  ...gatewayMerchantAccounts,
  ...gateways,
  ...paymentMethodRates,
  ...paymentMethods,
  ...payPalAccounts,
  ...pcp,
  ...pendingActions,
  ...pendingUserActions,
  ...plaidCredentials,
  ...platformChannels,
  ...preChargebackAlerts,
  ...topics,
  ...refunds,
  ...requestsForInformation,
  ...riskified,
  ...scheduledEvents,
  ...seatNetworks,
  ...analyticsEvents,
  ...spendPower,
  ...sponsoringBanks,
  ...stores,
  ...tabapayReports,
  ...transactionTypes,
  ...transactionLogs,
  ...transactionRecovery,
  ...enrichment,
  ...validationLogs,
  ...roles,
  ...userProfiles,
  ...userAddresses,
  ...campaignAccess,
  ...userGroups,
  ...userLocations,
  ...loginDevices,
  ...payouts,
  ...purchases,
  ...trust,
  ...userVerification,
  ...twoFactor,
  ...twoFactorLocks,
  ...giftCardVendors,
  ...virtualCards,
  ...virtualCardActionLog,
  ...virtualCardActivity,
  ...virtualCardAgreements,
  ...virtualCardTransactions,
  ...virtualCardAuthorizations,
  ...reversals,
  ...virtualCardBalances,
  ...withdrawals,
  ...gatewayReports,
  ...contentImports,
} as const;
