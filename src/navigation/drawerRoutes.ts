/*
 * Holds one table of rows: a route's name, a function that hands over its component, and the rules
 * for opening it. The link handling in allRoutes looks rows up by name; fromLinks settles whether
 * a link may open the page and which parameters it may bring, and opensFor names an audience from
 * doors. A page that stands here is opened from a link directly, even if a nested stack lists it
 * as well. Rows made with shared come from sharedRoutes, so their rules are changed there and not
 * here.
 */
import { allPaymentMethods } from '@/constants/fundingSources';
import { AccountDeletionConfirmed } from '@/screens/account/AccountDeletionConfirmed';
import { AccountInfo } from '@/screens/account/AccountInfo';
import { AccountSelector } from '@/screens/account/AccountSelector';
import { AccountSettings } from '@/screens/account/AccountSettings';
import { ACHIntroductionV2 } from '@/screens/banks/ACHIntroductionV2';
import { ACHLinkCompleteV2 } from '@/screens/banks/ACHLinkCompleteV2';
import { RemoveAccounts } from '@/screens/banks/RemoveAccounts';
import { GiftCardApplyVoucher } from '@/screens/boosts/GiftCardApplyVoucher';
import { Vouchers } from '@/screens/boosts/Vouchers';
import { ChallengeDetailLeaderBonus } from '@/screens/challenges/leaderBonus/ChallengeDetailLeaderBonus';
import { ChallengeDetailTwoKChallenge } from '@/screens/challenges/leaderBonus/ChallengeDetailTwoKChallenge';
import { BuildCredit } from '@/screens/challenges/setUp/BuildCredit';
import { ContactAccountSetup } from '@/screens/challenges/setUp/ContactAccountSetup';
import { FindFriends } from '@/screens/challenges/setUp/FindFriends';
import { FiveDollarChangeEndScreen } from '@/screens/challenges/setUp/FiveDollarChangeEndScreen';
import { LearnToEarn } from '@/screens/challenges/setUp/LearnToEarn';
import { MaximizeYourExperience } from '@/screens/challenges/setUp/MaximizeYourExperience';
import { PushNotificationsPermission } from '@/screens/challenges/setUp/PushNotificationsPermission';
import { CheckPinVirtualCard } from '@/screens/digitalWallet/CheckPinVirtualCard';
import { DigitalWalletCardAdd } from '@/screens/digitalWallet/DigitalWalletCardAdd';
import { DigitalWalletCards } from '@/screens/digitalWallet/DigitalWalletCards';
import { DigitalWalletResult } from '@/screens/digitalWallet/DigitalWalletResult';
import { SelectACH } from '@/screens/digitalWallet/SelectACH';
import { AddFundingSource } from '@/screens/funding/AddFundingSource';
import { AvailableBalances } from '@/screens/funding/AvailableBalances';
import { ChoosePreferredCategory } from '@/screens/funding/own/ChoosePreferredCategory';
import { LinkBankRedirect } from '@/screens/funding/own/LinkBankRedirect';
import { PreferredAccount } from '@/screens/funding/own/PreferredAccount';
import { GiftCardPurchase } from '@/screens/giftCards/purchase/GiftCardPurchase';
import { HomeArticleHowToEarn } from '@/screens/home/articles/HomeArticleHowToEarn';
import { HomeArticleMaximize } from '@/screens/home/articles/HomeArticleMaximize';
import { HomeArticleMoney } from '@/screens/home/articles/HomeArticleMoney';
import { HomeArticlePrivacy } from '@/screens/home/articles/HomeArticlePrivacy';
import { HomeArticleSecurity } from '@/screens/home/articles/HomeArticleSecurity';
import { HomeMarketingTools } from '@/screens/home/articles/HomeMarketingTools';
import {
  HomeArticleNoFees,
  HomeArticleResidualIncome,
  HomeArticleWePayYou,
} from '@/screens/home/articles/InviteArticle';
import { AlphaFeatures } from '@/screens/menu/AlphaFeatures';
import { CardStackingDescription } from '@/screens/merchants/CardStackingDescription';
import { CouponStackingDescription } from '@/screens/merchants/CouponStackingDescription';
import { GiftCardHowItWorks } from '@/screens/merchants/howItWorks/GiftCardHowItWorks';
import { PayMerchantsFullList } from '@/screens/merchants/PayMerchantsFullList';
import { PreferredCategorySelection } from '@/screens/merchants/PreferredCategorySelection';
import { FeaturedMembersDetails } from '@/screens/network/FeaturedMembersDetails';
import { SetGoal } from '@/screens/network/goal/SetGoal';
import { SetGoalGraph } from '@/screens/network/goal/SetGoalGraph';
import { Network } from '@/screens/network/Network';
import { InviteLinkPage } from '@/screens/parties/party/InviteLinkPage';
import { GetPermissions } from '@/screens/permissions/GetPermissions';
import { BiometricPrompt } from '@/screens/security/BiometricPrompt';
import { CheckPinBiometrics } from '@/screens/security/CheckPinBiometrics';
import { PrivacyAndSecurity } from '@/screens/security/PrivacyAndSecurity';
import { ResetPinPasswordClass } from '@/screens/security/ResetPinPasswordClass';
import { CashDepositAmountEntry } from '@/screens/transfers/CashDepositAmountEntry';
import { DepositConfirmation } from '@/screens/transfers/DepositConfirmation';
import { WithdrawToGiftCardOptions } from '@/screens/transfers/WithdrawToGiftCardOptions';
import { DocumentCollectionExplanation } from '@/screens/verification/DocumentCollectionExplanation';
import { DocumentSubmissionFeedback } from '@/screens/verification/DocumentSubmissionFeedback';
import { IDInfo } from '@/screens/verification/IDInfo';
import { IDSelfieScreen } from '@/screens/verification/IDSelfieScreen';
import { IDTypeSelection } from '@/screens/verification/IDTypeSelection';
import { IDVerificationScreen } from '@/screens/verification/IDVerificationScreen';
import { PaymentMethodsUnverifiedList } from '@/screens/verification/PaymentMethodsUnverifiedList';
import { VerifyCIPEditSubmissionDetails } from '@/screens/verification/VerifyCIPEditSubmissionDetails';
import BottomTabNavigator from './BottomTabNavigator';
import { onePage, type Route } from './routes';
import { shared } from './sharedRoutes';

/** The signed-in member's screens that open above the tabs and inside the drawer. */
export const drawerRoutes: Route[] = [
  { name: 'BottomTabNavigator', getComponent: () => BottomTabNavigator, fromLinks: [] },
  { name: 'WithdrawToGiftCardOptions', getComponent: () => WithdrawToGiftCardOptions, fromLinks: [] },
  shared('TransferAmountEntry'),
  shared('TransferStatus'),
  shared('TransferConfirmation'),
  {
    name: 'DepositConfirmation',
    // The component is handed over by a function, so the imported screen is read when somebody
    // asks for it and not while this table is being built. Where imports form a circle, a screen
    // may not be ready yet at that moment.
    getComponent: () => DepositConfirmation,
    pageOf: onePage,
    fromLinks: 'never',
  },
  shared('CheckPin'),
  { name: 'CheckPinVirtualCard', getComponent: () => CheckPinVirtualCard, fromLinks: 'never' },
  { name: 'CheckPinBiometrics', getComponent: () => CheckPinBiometrics, fromLinks: [] },
  { name: 'ResetPinPassword', getComponent: () => ResetPinPasswordClass, fromLinks: [] },
  shared('CreatePin'),
  shared('ResetPinAuthCode'),
  { name: 'BiometricPrompt', getComponent: () => BiometricPrompt, fromLinks: 'never' },
  {
    name: 'GiftCardAmountEntry',
    // Links find the page by the route's name, which differs from the component's here. Renaming
    // the component changes nothing for them, while renaming the route breaks them.
    getComponent: () => GiftCardPurchase,
    // Undefined when the parameters carry no merchantId. They are taken apart right away, so an
    // object has to be passed.
    pageOf: ({ merchantId }) => merchantId,
    // Gives the merchant from the store in the same shape as the route's parameters. No step on
    // the way is optional: selectedGiftCardMerchant has to be an object, or reading it throws.
    selected: ({ giftCard }) => ({ merchantId: giftCard.selectedGiftCardMerchant.merchantId }),
    fromLinks: ['merchantId'],
  },
  shared('MerchantDetails'),
  { name: 'GiftCardHowItWorks', getComponent: () => GiftCardHowItWorks, pageOf: onePage, fromLinks: 'never' },
  shared('CloHowItWorks'),
  { name: 'GiftCardApplyVoucher', getComponent: () => GiftCardApplyVoucher, fromLinks: [] },
  { name: 'SetGoalUserinputs', getComponent: () => SetGoal, fromLinks: [] },
  { name: 'SetGoalGraph', getComponent: () => SetGoalGraph, fromLinks: 'never' },
  { name: 'PrivacyAndSecurity', getComponent: () => PrivacyAndSecurity, fromLinks: [] },
  { name: 'RemoveAccounts', getComponent: () => RemoveAccounts, fromLinks: [] },
  { name: 'GetPermissions', getComponent: () => GetPermissions, fromLinks: [] },
  { name: 'Network', getComponent: () => Network, fromLinks: [] },
  {
    name: 'PayMerchantsFullList',
    // The category has to match one of the three texts to the letter: 'Featured' passes,
    // 'featured' is dropped and the page opens without it. The two bare names take any plain
    // value, and there the text 'true' becomes the switch true. A new category has to be added to
    // this list before links can use it.
    getComponent: () => PayMerchantsFullList,
    fromLinks: [{ merchantsCategory: ['Featured', 'For You', 'Pick five'] }, 'showOnlyFavorites', 'noTags'],
  },
  shared('LimitsAndVerifications'),
  shared('PaymentMethodsLimitedList'),
  shared('PaymentMethodsVerifiedList'),
  { name: 'PaymentMethodsUnverifiedList', getComponent: () => PaymentMethodsUnverifiedList, fromLinks: [] },
  shared('ReviewAndVerifications'),
  shared('VerifyCard'),
  shared('VerifyCardEnterAmount'),
  shared('VerifyCardConfirmation'),
  shared('EditReferCode'),
  { name: 'FeaturedMemberDetails', getComponent: () => FeaturedMembersDetails, fromLinks: 'never' },
  { name: 'PreferredCategorySelection', getComponent: () => PreferredCategorySelection, fromLinks: [] },
  {
    name: 'ChallengeDetailTwoKChallenge',
    // An empty list is not the same as 'never': a link opens the page, but whatever parameters it
    // brings are dropped and the route gets null for them.
    getComponent: () => ChallengeDetailTwoKChallenge,
    fromLinks: [],
  },
  { name: 'ChallengeDetailLeaderBonus', getComponent: () => ChallengeDetailLeaderBonus, fromLinks: [] },
  shared('ACHIntroduction'),
  shared('ACHLinkComplete'),
  shared('ACHLinkPlaid'),
  shared('Venmo'),
  shared('VerifyBackupPaymentMethod'),
  shared('VerifyBackupPaymentMethodCardList'),
  shared('VerifyBackupPaymentMethodSummery'),
  { name: 'HomeArticleWePayYou', getComponent: () => HomeArticleWePayYou, fromLinks: [] },
  { name: 'HomeArticleNoFees', getComponent: () => HomeArticleNoFees, fromLinks: [] },
  { name: 'HomeArticleResidualIncome', getComponent: () => HomeArticleResidualIncome, fromLinks: [] },
  { name: 'HomeArticleEarn', getComponent: () => HomeArticleHowToEarn, fromLinks: [] },
  { name: 'HomeArticleMaximize', getComponent: () => HomeArticleMaximize, fromLinks: [] },
  { name: 'HomeArticleSecurity', getComponent: () => HomeArticleSecurity, fromLinks: [] },
  { name: 'HomeArticlePrivacy', getComponent: () => HomeArticlePrivacy, fromLinks: [] },
  { name: 'HomeArticleMoney', getComponent: () => HomeArticleMoney, fromLinks: [] },
  { name: 'HomeMarketingTools', getComponent: () => HomeMarketingTools, fromLinks: [] },
  shared('CardNumber'),
  shared('CardDetails'),
  shared('SelectAddress'),
  shared('AddressSearchSuggestion'),
  shared('AddressEntryForm'),
  shared('UpdateDateOfBirth'),
  { name: 'AccountInfo', getComponent: () => AccountInfo, fromLinks: [] },
  { name: 'AccountSettings', getComponent: () => AccountSettings, fromLinks: [] },
  { name: 'AccountSelector', getComponent: () => AccountSelector, fromLinks: [] },
  { name: 'AccountDeletionConfirmed', getComponent: () => AccountDeletionConfirmed, fromLinks: 'never' },
  shared('AccountsAndCards'),
  shared('AddNewFundingSource'),
  { name: 'AlphaFeatures', getComponent: () => AlphaFeatures, fromLinks: [] },
  {
    name: 'CashDepositAmountEntry',
    // Two conditions stand behind this audience, and approval is asked first. A member who is not
    // approved is led to ReviewAndVerifications, one who is approved but not proven to
    // VerifyCIPEntry. A link learns the audience from the first row of that name, in the order of
    // tabs, main routes and drawer routes, so a row in an earlier table would decide instead of
    // this one.
    getComponent: () => CashDepositAmountEntry,
    fromLinks: [],
    opensFor: 'approvedAndProven',
  },
  shared('ChooseFundingSource'),
  {
    name: 'AddFundingSource',
    // With anyOf a link may name several methods, as a list or as one text with commas. Unknown
    // ones are left out, and the rest come in the order of allPaymentMethods, not in that of the
    // link: if that list were A, B, C, the text 'C,x,A' would give A and C. When none is left, the
    // parameter is missing altogether and not an empty list.
    getComponent: () => AddFundingSource,
    fromLinks: [{ allowedPaymentMethodTypes: { anyOf: allPaymentMethods } }],
  },
  shared('UnavailableFundingSource'),
  { name: 'AvailableBalances', getComponent: () => AvailableBalances, fromLinks: [] },
  shared('SelectFundingSource'),
  shared('DisplayPaymentMethodDetails'),
  shared('UpdatePaymentMethodNickname'),
  shared('PreferredFundingSourceAdvancedConfig'),
  {
    name: 'ChoosePreferredCategory',
    // With 'never' a link gets no route at all for this name. One such row is enough: the same
    // name in another table cannot open it to links again.
    getComponent: () => ChoosePreferredCategory,
    // Which category page it is depends on the id alone; other parameters do not count.
    pageOf: ({ id }) => id,
    fromLinks: 'never',
  },
  shared('InviteContacts'),
  shared('InviteContactsSearchList'),
  { name: 'CardStackingDescription', getComponent: () => CardStackingDescription, fromLinks: [] },
  { name: 'CouponStackingDescription', getComponent: () => CouponStackingDescription, fromLinks: [] },
  { name: 'TabVoucher', getComponent: () => Vouchers, fromLinks: [] },
  { name: 'LearnToEarn', getComponent: () => LearnToEarn, fromLinks: [] },
  { name: 'BuildCredit', getComponent: () => BuildCredit, fromLinks: [] },
  { name: 'PreferredAccount', getComponent: () => PreferredAccount, fromLinks: [] },
  { name: 'ChallengeLinkBankRedirect', getComponent: () => LinkBankRedirect, fromLinks: [] },
  { name: 'InviteLinkPage', getComponent: () => InviteLinkPage, pageOf: ({ id }) => id, fromLinks: 'never' },
  shared('SocialStack'),
  {
    name: 'PushNotificationsPermission',
    // No audience is named, so a link gets opensFor as undefined and no condition of doors applies
    // to the page.
    getComponent: () => PushNotificationsPermission,
    fromLinks: [],
  },
  { name: 'ContactAccountSetup', getComponent: () => ContactAccountSetup, fromLinks: [] },
  { name: 'FindFriends', getComponent: () => FindFriends, fromLinks: [] },
  {
    name: 'ACHIntroductionV2',
    // A route of its own beside the shared ACHIntroduction. Links tell the two apart by name, so
    // neither stands in for the other.
    getComponent: () => ACHIntroductionV2,
    // Only a caller inside the app can supply this id. The list for links is empty, so one that
    // carries bankInstitutionAuthId loses it.
    pageOf: ({ bankInstitutionAuthId }) => bankInstitutionAuthId,
    fromLinks: [],
  },
  { name: 'ACHLinkCompleteV2', getComponent: () => ACHLinkCompleteV2, pageOf: onePage, fromLinks: 'never' },
  {
    name: 'MaximizeYourExperience',
    // Open while the member still owes proof of who they are. Everybody else is led to
    // LimitsAndVerifications. The member's record alone decides that, so there is nothing to wait
    // for first.
    getComponent: () => MaximizeYourExperience,
    fromLinks: [],
    opensFor: 'unproven',
  },
  { name: 'FiveDollarChangeEndScreen', getComponent: () => FiveDollarChangeEndScreen, fromLinks: 'never' },
  shared('ChallengeDetailPage'),
  // Here too, or they would open above the pages that they lead to.
  shared('MilestoneDetail'),
  shared('RewardStatus'),
  {
    name: 'DigitalWalletResult',
    // Closed to links, unlike the two wallet pages below, which a link may open for members whom
    // the audience admits.
    getComponent: () => DigitalWalletResult,
    pageOf: onePage,
    fromLinks: 'never',
  },
  {
    name: 'DigitalWalletCardAdd',
    // Three outcomes: a proven member gets in, an unproven one is led to VerifyCIPEntry, and one
    // whose kycStatus is PASS_INTERNATIONAL is only led back, since no other page would help them.
    getComponent: () => DigitalWalletCardAdd,
    fromLinks: [],
    opensFor: 'walletUsers',
  },
  {
    name: 'DigitalWalletCards',
    // Has the same audience as DigitalWalletCardAdd. If the two differed, a member could see the
    // cards and be turned away on adding one, or the other way round.
    getComponent: () => DigitalWalletCards,
    fromLinks: [],
    opensFor: 'walletUsers',
  },
  {
    name: 'SelectACH',
    // Its parameter is a nested object. Links carry only texts, numbers and switches, so even a
    // row that let them in could not deliver it.
    getComponent: () => SelectACH,
    // Each step is optional, so a card that has not been loaded, or has no data yet, gives
    // undefined and does not throw.
    pageOf: ({ selectedVirtualCardData }) => selectedVirtualCardData?.data?.virtual_card_id,
    fromLinks: 'never',
  },
  shared('Party'),
  shared('PurchasePartyGiftCard'),
  shared('UsersPastParties'),
  shared('WatchedMerchantsList'),
  { name: 'IDTypeSelection', getComponent: () => IDTypeSelection, fromLinks: [] },
  {
    name: 'DocumentCollectionExplanation',
    // The title is a parameter, so a link could otherwise put words of its own on the page. Only
    // these two texts pass, compared as a whole with the question mark; with another title the
    // page opens and gets no parameters. Whoever rewords a title for links has to change it here
    // too.
    getComponent: () => DocumentCollectionExplanation,
    fromLinks: [{ title: ['Why do you need my ID?', 'Why do you need my SSN?'] }],
  },
  { name: 'DocumentSubmissionFeedback', getComponent: () => DocumentSubmissionFeedback, fromLinks: 'never' },
  { name: 'IDVerificationScreen', getComponent: () => IDVerificationScreen, fromLinks: 'never' },
  { name: 'IDSelfieScreen', getComponent: () => IDSelfieScreen, fromLinks: 'never' },
  { name: 'IDInfo', getComponent: () => IDInfo, fromLinks: [] },
  shared('VerifyCIPCompletion'),
  shared('VerifyCIPEntry'),
  shared('VerifyCIPLegalNameConfirmation'),
  {
    name: 'VerifyCIPEditSubmissionDetails',
    // What has been proven can no longer be edited, so this page has the same audience as
    // MaximizeYourExperience. The check belongs to the row, because a link may open the page at
    // any time, also after the proof has gone through.
    getComponent: () => VerifyCIPEditSubmissionDetails,
    fromLinks: [],
    opensFor: 'unproven',
  },
  shared('VerifyCIPCollectionDetails'),
  shared('VerifyCIPEnterSSN'),
  shared('VerificationLoadingScreen'),
];
