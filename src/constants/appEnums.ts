/**
 * The app's own vocabulary. Most values are texts of the backend and must match it byte for byte. The shared
 * package has tables of the same names with other members: those are reached through `BackendConstants` only.
 */

export {
  AccountTypeEnum,
  BankAccountStatus,
  BioAuthType,
  CampaignSettingsType,
  Tier,
  TrustStatus,
  UserTags,
} from './enums/accounts';
export {
  BoostVoucherType,
  BrandChallengeMilestonePurchaseTotalType,
  BrandChallengeMilestoneTransactionCountType,
  ChallengeNav,
  ChallengeType,
  challengeStatusType,
  InviteMilestoneType,
  MerchantCountMilestoneType,
  milestonesType,
  RewardStatusMilestoneRewardReason,
} from './enums/challenges';
export {
  LimitsAndStats,
  type LimitsAndStatsCategory,
  type LimitsAndStatsLimitType,
  type LimitsAndStatsType,
  LimitType,
  TransactionLimitType,
} from './enums/limits';
export {
  CardLinkedOfferCapType,
  CardLinkedOfferPromoStatus,
  CardLinkedOfferStatus,
  HomePageNextUpEnum,
  MerchantStatus,
  PendingActionEvents,
} from './enums/merchants';
export {
  AlertType,
  NotificationButtonDestinationType,
  ZeltoNotificationLevel,
  ZeltoNotificationType,
} from './enums/notifications';
export { PartyDenominationsType, PartyStage, SelectAmountDenomType } from './enums/parties';
export {
  BonusType,
  InvalidTransactionAmountReason,
  PaymentMethodSubType,
  PaymentMethodType,
  PaymentPreferenceOption,
  PaymentSelectionType,
  PreferredOfferType,
  TransactionListType,
  TransactionStatusType,
  TransactionType,
  TransactionTypeErrors,
  TransactionTypesRequiringBackup,
  TransactionValidationEntry,
  VidazavuOptions,
  WalletModalType,
} from './enums/payments';
export {
  VirtualCardDeclineType,
  VirtualCardExternalOfferStoreId,
  VirtualCardLoadingType,
  VirtualCardProcessedStatus,
  VirtualCardReviewType,
  VirtualCardSpendLimitDuration,
  VirtualCardStatus,
  VirtualCardTransactionDeclineType,
  VirtualCardTransactionStatus,
  VirtualCardVendor,
} from './enums/virtualCards';
