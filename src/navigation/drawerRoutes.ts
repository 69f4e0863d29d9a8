import { CheckPin } from '@/components/pin/CheckPin';
import { AccountDeletionConfirmed } from '@/screens/account/AccountDeletionConfirmed';
import { AccountInfo } from '@/screens/account/AccountInfo';
import { AccountSelector } from '@/screens/account/AccountSelector';
import { AccountSettings } from '@/screens/account/AccountSettings';
import { UpdateDateOfBirth } from '@/screens/account/UpdateDateOfBirth';
import { AddressEntryForm } from '@/screens/addresses/AddressEntryForm';
import { AddressSearchSuggestion } from '@/screens/addresses/AddressSearchSuggestion';
import { SelectAddress } from '@/screens/addresses/SelectAddress';
import { CardDetails } from '@/screens/bankCards/CardDetails';
import { CardNumber } from '@/screens/bankCards/CardNumber';
import { VerifyBackupPaymentMethod } from '@/screens/bankCards/VerifyBackupPaymentMethod';
import { VerifyBackupPaymentMethodCardList } from '@/screens/bankCards/VerifyBackupPaymentMethodCardList';
import { VerifyBackupPaymentMethodSummery } from '@/screens/bankCards/VerifyBackupPaymentMethodSummery';
import { VerifyCard } from '@/screens/bankCards/VerifyCard';
import { VerifyCardConfirmation } from '@/screens/bankCards/VerifyCardConfirmation';
import { VerifyCardEnterAmount } from '@/screens/bankCards/VerifyCardEnterAmount';
import { ACHIntroduction } from '@/screens/banks/ACHIntroduction';
import { ACHIntroductionV2 } from '@/screens/banks/ACHIntroductionV2';
import { ACHLinkComplete } from '@/screens/banks/ACHLinkComplete';
import { ACHLinkCompleteV2 } from '@/screens/banks/ACHLinkCompleteV2';
import { ACHLinkPlaid } from '@/screens/banks/ACHLinkPlaid';
import { RemoveAccounts } from '@/screens/banks/RemoveAccounts';
import { VenmoNaive } from '@/screens/banks/VenmoNaive';
import { GiftCardApplyVoucher } from '@/screens/boosts/GiftCardApplyVoucher';
import { Vouchers } from '@/screens/boosts/Vouchers';
import { AddFundingSource } from '@/screens/funding/AddFundingSource';
import { AddNewFundingSource } from '@/screens/funding/AddNewFundingSource';
import { AvailableBalances } from '@/screens/funding/AvailableBalances';
import { ChooseFundingSource } from '@/screens/funding/ChooseFundingSource';
import { AccountsAndCards } from '@/screens/funding/own/AccountsAndCards';
import { ChoosePreferredCategory } from '@/screens/funding/own/ChoosePreferredCategory';
import { DisplayPaymentMethodDetails } from '@/screens/funding/own/DisplayPaymentMethodDetails';
import { LinkBankRedirect } from '@/screens/funding/own/LinkBankRedirect';
import { PreferredAccount } from '@/screens/funding/own/PreferredAccount';
import { PreferredFundingSourceAdvancedConfig } from '@/screens/funding/own/PreferredFundingSourceAdvancedConfig';
import { SelectFundingSource } from '@/screens/funding/own/SelectFundingSource';
import { UpdatePaymentMethodNickname } from '@/screens/funding/own/UpdatePaymentMethodNickname';
import { UnavailableFundingSource } from '@/screens/funding/UnavailableFundingSource';
import { GiftCardPurchase } from '@/screens/giftCards/purchase/GiftCardPurchase';
import { AlphaFeatures } from '@/screens/menu/AlphaFeatures';
import { CardStackingDescription } from '@/screens/merchants/CardStackingDescription';
import { CouponStackingDescription } from '@/screens/merchants/CouponStackingDescription';
import { CloHowItWorks } from '@/screens/merchants/howItWorks/CloHowItWorks';
import { GiftCardHowItWorks } from '@/screens/merchants/howItWorks/GiftCardHowItWorks';
import { MerchantDetails } from '@/screens/merchants/MerchantDetails';
import { PayMerchantsFullList } from '@/screens/merchants/PayMerchantsFullList';
import { PreferredCategorySelection } from '@/screens/merchants/PreferredCategorySelection';
import { GetPermissions } from '@/screens/permissions/GetPermissions';
import { AuthCodeValidation } from '@/screens/security/AuthCodeValidation';
import { BiometricPrompt } from '@/screens/security/BiometricPrompt';
import { CheckPinBiometrics } from '@/screens/security/CheckPinBiometrics';
import { CreatePin } from '@/screens/security/CreatePin';
import { PrivacyAndSecurity } from '@/screens/security/PrivacyAndSecurity';
import { ResetPinPasswordClass } from '@/screens/security/ResetPinPasswordClass';
import { CashDepositAmountEntry } from '@/screens/transfers/CashDepositAmountEntry';
import { DepositConfirmation } from '@/screens/transfers/DepositConfirmation';
import { TransferAmountEntry } from '@/screens/transfers/TransferAmountEntry';
import { TransferConfirmation } from '@/screens/transfers/TransferConfirmation';
import { TransferStatus } from '@/screens/transfers/TransferStatus';
import { WithdrawToGiftCardOptions } from '@/screens/transfers/WithdrawToGiftCardOptions';
import { DocumentCollectionExplanation } from '@/screens/verification/DocumentCollectionExplanation';
import { DocumentSubmissionFeedback } from '@/screens/verification/DocumentSubmissionFeedback';
import { IDInfo } from '@/screens/verification/IDInfo';
import { IDSelfieScreen } from '@/screens/verification/IDSelfieScreen';
import { IDTypeSelection } from '@/screens/verification/IDTypeSelection';
import { IDVerificationScreen } from '@/screens/verification/IDVerificationScreen';
import { LimitsAndVerifications } from '@/screens/verification/LimitsAndVerifications';
import { PaymentMethodsLimitedList } from '@/screens/verification/PaymentMethodsLimitedList';
import { PaymentMethodsUnverifiedList } from '@/screens/verification/PaymentMethodsUnverifiedList';
import { PaymentMethodsVerifiedList } from '@/screens/verification/PaymentMethodsVerifiedList';
import { ReviewAndVerifications } from '@/screens/verification/ReviewAndVerifications';
import { VerificationLoadingScreen } from '@/screens/verification/VerificationLoadingScreen';
import { VerifyCIPCollectionDetails } from '@/screens/verification/VerifyCIPCollectionDetails';
import { VerifyCIPCompletion } from '@/screens/verification/VerifyCIPCompletion';
import { VerifyCIPEditSubmissionDetails } from '@/screens/verification/VerifyCIPEditSubmissionDetails';
import { VerifyCIPEnterSSN } from '@/screens/verification/VerifyCIPEnterSSN';
import { VerifyCIPEntry } from '@/screens/verification/VerifyCIPEntry';
import { VerifyCIPLegalNameConfirmation } from '@/screens/verification/VerifyCIPLegalNameConfirmation';
import BottomTabNavigator from './BottomTabNavigator';
import { type Route, risesFromBottom, verticalCard } from './routes';
import { missing } from './StandInScreen';

/** The signed-in member's screens that open above the tabs and inside the drawer. */
export const drawerRoutes: Route[] = [
  { name: 'BottomTabNavigator', getComponent: () => BottomTabNavigator },
  { name: 'WithdrawToGiftCardOptions', getComponent: () => WithdrawToGiftCardOptions },
  { name: 'TransferAmountEntry', getComponent: () => TransferAmountEntry, fromLinks: 'never' },
  { name: 'TransferStatus', getComponent: () => TransferStatus, fromLinks: 'never' },
  { name: 'TransferConfirmation', getComponent: () => TransferConfirmation, fromLinks: 'never' },
  { name: 'DepositConfirmation', getComponent: () => DepositConfirmation, fromLinks: 'never' },
  { name: 'CheckPin', getComponent: () => CheckPin, fromLinks: 'never' },
  { name: 'CheckPinVirtualCard', getComponent: missing('CheckPinVirtualCard') },
  { name: 'CheckPinBiometrics', getComponent: () => CheckPinBiometrics, fromLinks: 'never' },
  { name: 'ResetPinPassword', getComponent: () => ResetPinPasswordClass },
  { name: 'CreatePin', getComponent: () => CreatePin, fromLinks: 'never' },
  { name: 'ResetPinAuthCode', getComponent: () => AuthCodeValidation },
  { name: 'BiometricPrompt', getComponent: () => BiometricPrompt, fromLinks: 'never' },
  { name: 'GiftCardAmountEntry', getComponent: () => GiftCardPurchase },
  { name: 'MerchantDetails', getComponent: () => MerchantDetails },
  { name: 'GiftCardHowItWorks', getComponent: () => GiftCardHowItWorks, fromLinks: 'never' },
  { name: 'CloHowItWorks', getComponent: () => CloHowItWorks },
  { name: 'GiftCardApplyVoucher', getComponent: () => GiftCardApplyVoucher },
  { name: 'SetGoalUserinputs', getComponent: missing('SetGoalUserinputs') },
  { name: 'SetGoalGraph', getComponent: missing('SetGoalGraph') },
  { name: 'PrivacyAndSecurity', getComponent: () => PrivacyAndSecurity },
  { name: 'RemoveAccounts', getComponent: () => RemoveAccounts },
  { name: 'GetPermissions', getComponent: () => GetPermissions },
  { name: 'Network', getComponent: missing('Network') },
  {
    name: 'PayMerchantsFullList',
    getComponent: () => PayMerchantsFullList,
    fromLinks: [{ merchantsCategory: ['Featured', 'For You', 'Pick five'] }, 'showOnlyFavorites', 'noTags'],
  },
  { name: 'LimitsAndVerifications', getComponent: () => LimitsAndVerifications },
  { name: 'PaymentMethodsLimitedList', getComponent: () => PaymentMethodsLimitedList },
  { name: 'PaymentMethodsVerifiedList', getComponent: () => PaymentMethodsVerifiedList },
  { name: 'PaymentMethodsUnverifiedList', getComponent: () => PaymentMethodsUnverifiedList },
  { name: 'ReviewAndVerifications', getComponent: () => ReviewAndVerifications },
  { name: 'VerifyCard', getComponent: () => VerifyCard, fromLinks: 'never' },
  { name: 'VerifyCardEnterAmount', getComponent: () => VerifyCardEnterAmount, fromLinks: 'never' },
  { name: 'VerifyCardConfirmation', getComponent: () => VerifyCardConfirmation, fromLinks: 'never' },
  { name: 'EditReferCode', getComponent: missing('EditReferCode') },
  { name: 'FeaturedMemberDetails', getComponent: missing('FeaturedMemberDetails') },
  { name: 'PreferredCategorySelection', getComponent: () => PreferredCategorySelection },
  { name: 'ChallengeDetailTwoKChallenge', getComponent: missing('ChallengeDetailTwoKChallenge') },
  { name: 'ChallengeDetailLeaderBonus', getComponent: missing('ChallengeDetailLeaderBonus') },
  { name: 'ACHIntroduction', getComponent: () => ACHIntroduction },
  { name: 'ACHLinkComplete', getComponent: () => ACHLinkComplete, fromLinks: 'never' },
  { name: 'ACHLinkPlaid', getComponent: () => ACHLinkPlaid },
  { name: 'Venmo', getComponent: () => VenmoNaive },
  { name: 'VerifyBackupPaymentMethod', getComponent: () => VerifyBackupPaymentMethod },
  { name: 'VerifyBackupPaymentMethodCardList', getComponent: () => VerifyBackupPaymentMethodCardList },
  { name: 'VerifyBackupPaymentMethodSummery', getComponent: () => VerifyBackupPaymentMethodSummery },
  { name: 'HomeArticleWePayYou', getComponent: missing('HomeArticleWePayYou') },
  { name: 'HomeArticleNoFees', getComponent: missing('HomeArticleNoFees') },
  { name: 'HomeArticleResidualIncome', getComponent: missing('HomeArticleResidualIncome') },
  { name: 'HomeArticleEarn', getComponent: missing('HomeArticleEarn') },
  { name: 'HomeArticleMaximize', getComponent: missing('HomeArticleMaximize') },
  { name: 'HomeArticleSecurity', getComponent: missing('HomeArticleSecurity') },
  { name: 'HomeArticlePrivacy', getComponent: missing('HomeArticlePrivacy') },
  { name: 'HomeArticleMoney', getComponent: missing('HomeArticleMoney') },
  { name: 'HomeMarketingTools', getComponent: missing('HomeMarketingTools') },
  { name: 'CardNumber', getComponent: () => CardNumber },
  { name: 'CardDetails', getComponent: () => CardDetails, fromLinks: 'never' },
  { name: 'SelectAddress', getComponent: () => SelectAddress, fromLinks: 'never' },
  { name: 'AddressSearchSuggestion', getComponent: () => AddressSearchSuggestion, fromLinks: 'never' },
  { name: 'AddressEntryForm', getComponent: () => AddressEntryForm, fromLinks: 'never' },
  { name: 'UpdateDateOfBirth', getComponent: () => UpdateDateOfBirth },
  { name: 'AccountInfo', getComponent: () => AccountInfo },
  { name: 'AccountSettings', getComponent: () => AccountSettings },
  { name: 'AccountSelector', getComponent: () => AccountSelector },
  { name: 'AccountDeletionConfirmed', getComponent: () => AccountDeletionConfirmed, fromLinks: 'never' },
  { name: 'AccountsAndCards', getComponent: () => AccountsAndCards },
  { name: 'AddNewFundingSource', getComponent: () => AddNewFundingSource },
  { name: 'AlphaFeatures', getComponent: () => AlphaFeatures },
  { name: 'CashDepositAmountEntry', getComponent: () => CashDepositAmountEntry },
  { name: 'ChooseFundingSource', getComponent: () => ChooseFundingSource },
  { name: 'AddFundingSource', getComponent: () => AddFundingSource },
  { name: 'UnavailableFundingSource', getComponent: () => UnavailableFundingSource },
  { name: 'AvailableBalances', getComponent: () => AvailableBalances },
  { name: 'SelectFundingSource', getComponent: () => SelectFundingSource },
  {
    name: 'DisplayPaymentMethodDetails',
    getComponent: () => DisplayPaymentMethodDetails,
    fromLinks: 'never',
  },
  {
    name: 'UpdatePaymentMethodNickname',
    getComponent: () => UpdatePaymentMethodNickname,
    fromLinks: 'never',
  },
  { name: 'PreferredFundingSourceAdvancedConfig', getComponent: () => PreferredFundingSourceAdvancedConfig },
  { name: 'ChoosePreferredCategory', getComponent: () => ChoosePreferredCategory, fromLinks: 'never' },
  { name: 'InviteContacts', getComponent: missing('InviteContacts') },
  {
    name: 'InviteContactsSearchList',
    getComponent: missing('InviteContactsSearchList'),
    options: { presentation: 'modal' },
  },
  { name: 'CardStackingDescription', getComponent: () => CardStackingDescription },
  { name: 'CouponStackingDescription', getComponent: () => CouponStackingDescription },
  { name: 'TabVoucher', getComponent: () => Vouchers },
  { name: 'LearnToEarn', getComponent: missing('LearnToEarn') },
  { name: 'BuildCredit', getComponent: missing('BuildCredit') },
  { name: 'PreferredAccount', getComponent: () => PreferredAccount },
  { name: 'ChallengeLinkBankRedirect', getComponent: () => LinkBankRedirect },
  { name: 'InviteLinkPage', getComponent: missing('InviteLinkPage') },
  { name: 'SocialStack', getComponent: missing('SocialStack') },
  { name: 'PushNotificationsPermission', getComponent: missing('PushNotificationsPermission') },
  { name: 'ContactAccountSetup', getComponent: missing('ContactAccountSetup') },
  { name: 'FindFriends', getComponent: missing('FindFriends') },
  { name: 'ACHIntroductionV2', getComponent: () => ACHIntroductionV2 },
  { name: 'ACHLinkCompleteV2', getComponent: () => ACHLinkCompleteV2, fromLinks: 'never' },
  { name: 'MaximizeYourExperience', getComponent: missing('MaximizeYourExperience') },
  { name: 'FiveDollarChangeEndScreen', getComponent: missing('FiveDollarChangeEndScreen') },
  { name: 'ChallengeDetailPage', getComponent: missing('ChallengeDetailPage'), options: verticalCard },
  { name: 'DigitalWalletResult', getComponent: missing('DigitalWalletResult') },
  { name: 'DigitalWalletCardAdd', getComponent: missing('DigitalWalletCardAdd') },
  { name: 'DigitalWalletCards', getComponent: missing('DigitalWalletCards') },
  { name: 'SelectACH', getComponent: missing('SelectACH') },
  { name: 'Party', getComponent: missing('Party'), options: risesFromBottom },
  { name: 'PurchasePartyGiftCard', getComponent: missing('PurchasePartyGiftCard') },
  { name: 'IDTypeSelection', getComponent: () => IDTypeSelection },
  {
    name: 'DocumentCollectionExplanation',
    getComponent: () => DocumentCollectionExplanation,
    fromLinks: [{ title: ['Why do you need my ID?', 'Why do you need my SSN?'] }],
  },
  { name: 'DocumentSubmissionFeedback', getComponent: () => DocumentSubmissionFeedback, fromLinks: 'never' },
  { name: 'IDVerificationScreen', getComponent: () => IDVerificationScreen, fromLinks: 'never' },
  { name: 'IDSelfieScreen', getComponent: () => IDSelfieScreen, fromLinks: 'never' },
  { name: 'IDInfo', getComponent: () => IDInfo },
  { name: 'VerifyCIPCompletion', getComponent: () => VerifyCIPCompletion, fromLinks: 'never' },
  { name: 'VerifyCIPEntry', getComponent: () => VerifyCIPEntry },
  { name: 'VerifyCIPLegalNameConfirmation', getComponent: () => VerifyCIPLegalNameConfirmation },
  {
    name: 'VerifyCIPEditSubmissionDetails',
    getComponent: () => VerifyCIPEditSubmissionDetails,
    fromLinks: ['last4SSN'],
  },
  { name: 'VerifyCIPCollectionDetails', getComponent: () => VerifyCIPCollectionDetails },
  { name: 'VerifyCIPEnterSSN', getComponent: () => VerifyCIPEnterSSN, fromLinks: 'never' },
  {
    name: 'VerificationLoadingScreen',
    getComponent: () => VerificationLoadingScreen,
    fromLinks: 'never',
  },
];
