/**
 * The screens that do not exist yet, by feature. Their routes are registered and open one shared stand-in with
 * the route's name. Whoever builds a screen takes its name out of here; the route tables then no longer compile
 * until they name the real one. This list is empty when the app is complete.
 */
export const missingScreens = {
  wallet: ['Wallet', 'TransactionDetail', 'TransactionHistory', 'BalanceBreakdown'],
  session: ['ReferralEntry', 'EmailVerification', 'loginWithEmail', 'ResetPassword', 'ResetPasswordCode', 'ResetPasswordConfirm', 'Registration', 'REGPhoneNumber', 'REGPhoneNumberVerification', 'REGEmailAddress', 'REGFirstName', 'REGLastName', 'REGPassword', 'REGDateOfBirth', 'REGReferralCode', 'REGConsent', 'NewPhoneNumberStack'],
  verification: ['AccountResolutionCenter', 'LimitsAndVerifications', 'ReviewAndVerifications', 'IDTypeSelection', 'DocumentCollectionExplanation', 'DocumentSubmissionFeedback', 'IDInfo', 'VerifyCIPCompletion', 'VerifyCIPEntry', 'VerifyCIPLegalNameConfirmation', 'VerifyCIPEditSubmissionDetails', 'VerifyCIPCollectionDetails', 'VerifyCIPEnterSSN', 'VerificationLoadingScreen'],
  network: ['SeatSelector', 'Invite', 'InviteBonuses', 'Royalties', 'SetGoalUserinputs', 'SetGoalGraph', 'Network', 'EditReferCode', 'FeaturedMemberDetails', 'InviteContacts', 'InviteContactsSearchList', 'RoyaltiesDescription', 'MyNetwork', 'RoyaltiesEligibilityView', 'NetworkListView', 'NetworkShuffle', 'UsersInMyNetwork'],
  'security and settings': ['Support', 'PhoneNumberNotVerified', 'NotificationSettingsStack', 'EnablePushNotifications', 'EnableLocationAccess', 'NotificationAdvancedSettingsOutsideDrawer', 'RemoveAccounts', 'GetPermissions', 'AccountInfo', 'AccountSettings', 'AccountSelector', 'AccountDeletionConfirmed', 'AlphaFeatures'],
  'gift cards': ['GiftCardInWallet', 'VisaPrepaidIntermediate', 'HowReturnsWork', 'MyCards', 'PurchasePartyGiftCard', 'GiftCardAmountEntry', 'GiftCardHowItWorks', 'CloHowItWorks'],
  'virtual cards': ['VirtualCardEditBalance', 'LinkBankCarousel', 'DigitalWalletModal', 'CheckPinVirtualCard', 'DigitalWalletResult', 'DigitalWalletCardAdd', 'DigitalWalletCards', 'SelectACH'],
  'money movement': ['WithdrawLanding', 'TransferAmountEntry', 'TransferConfirmation', 'TransferStatus', 'WithdrawToGiftCardOptions', 'DepositConfirmation', 'CashDepositAmountEntry'],
  'bank linking': ['ACHIntroduction', 'ACHLinkPlaid', 'PaymentMethodsLimitedList', 'PaymentMethodsVerifiedList', 'PaymentMethodsUnverifiedList', 'VerifyCard', 'VerifyCardEnterAmount', 'VerifyCardConfirmation', 'ACHLinkComplete', 'Venmo', 'VerifyBackupPaymentMethod', 'VerifyBackupPaymentMethodCardList', 'VerifyBackupPaymentMethodSummery', 'ACHIntroductionV2', 'ACHLinkCompleteV2'],
  'funding sources': ['SelectAddress', 'CardNumber', 'CardDetails', 'AddressSearchSuggestion', 'AddressEntryForm', 'UpdateDateOfBirth', 'AccountsAndCards', 'AddNewFundingSource', 'ChooseFundingSource', 'AddFundingSource', 'UnavailableFundingSource', 'AvailableBalances', 'SelectFundingSource', 'DisplayPaymentMethodDetails', 'UpdatePaymentMethodNickname', 'PreferredFundingSourceAdvancedConfig', 'ChoosePreferredCategory', 'PreferredAccount', 'ChallengeLinkBankRedirect'],
  challenges: ['MilestoneDetail', 'RewardStatus', 'Giveaways', 'ChallengeDetailTwoKChallenge', 'ChallengeDetailLeaderBonus', 'LearnToEarn', 'BuildCredit', 'PushNotificationsPermission', 'ContactAccountSetup', 'FindFriends', 'MaximizeYourExperience', 'FiveDollarChangeEndScreen', 'ChallengeDetailPage', 'Maximize'],
  parties: ['Party', 'InfoDrawer', 'PartyAttendeesPage', 'FullPartyDetailsPage', 'PartyMembers', 'InviteLinkPage', 'TabParty'],
  merchants: ['MerchantDetails', 'GiftCardApplyVoucher', 'PayMerchantsFullList', 'PreferredCategorySelection', 'CardStackingDescription', 'CouponStackingDescription', 'TabVoucher', 'TabPay'],
  home: ['HomeArticleWePayYou', 'HomeArticleNoFees', 'HomeArticleResidualIncome', 'HomeArticleEarn', 'HomeArticleMaximize', 'HomeArticleSecurity', 'HomeArticlePrivacy', 'HomeArticleMoney', 'HomeMarketingTools', 'TabHome'],
  social: ['SocialStack'],
} as const;

export type MissingScreen = (typeof missingScreens)[keyof typeof missingScreens][number];
