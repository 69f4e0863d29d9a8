import type { FullScreenAlertParams } from '@/components/alerts/FullScreenAlert';
import type { VideoPlayerParams } from '@/components/media/VideoPlayer';
import type { CheckPinParams } from '@/components/pin/CheckPin';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import type { SourceId } from '@/hooks/funding/useOwnSource';
import type { IdentityFlow } from '@/hooks/verification/identityFlow';
import type { UpdateDateOfBirthParams } from '@/screens/account/UpdateDateOfBirth';
import type { CardEntryParams } from '@/screens/bankCards/CardNumber';
import type { BackupPaymentParams } from '@/screens/bankCards/VerifyBackupPaymentMethod';
import type { VerifyCardParams } from '@/screens/bankCards/VerifyCard';
import type { ACHIntroductionParams } from '@/screens/banks/ACHIntroduction';
import type { ACHLinkCompleteParams } from '@/screens/banks/ACHLinkComplete';
import type { ACHLinkPlaidParams } from '@/screens/banks/ACHLinkPlaid';
import type { GiftCardApplyVoucherParams } from '@/screens/boosts/GiftCardApplyVoucher';
import type { ChallengeDetailPageParams } from '@/screens/challenges/ChallengeDetailPage';
import type { MilestoneDetailParams } from '@/screens/challenges/MilestoneDetail';
import type { FindFriendsParams } from '@/screens/challenges/setUp/FindFriends';
import type { MaximizeYourExperienceParams } from '@/screens/challenges/setUp/MaximizeYourExperience';
import type { CheckPinVirtualCardParams } from '@/screens/digitalWallet/CheckPinVirtualCard';
import type { DigitalWalletModalParams } from '@/screens/digitalWallet/DigitalWalletModal';
import type { DigitalWalletResultParams } from '@/screens/digitalWallet/DigitalWalletResult';
import type { SelectACHParams } from '@/screens/digitalWallet/SelectACH';
import type { AddFundingSourceParams } from '@/screens/funding/AddFundingSource';
import type { AddNewFundingSourceParams } from '@/screens/funding/AddNewFundingSource';
import type { ChooseFundingSourceParams } from '@/screens/funding/ChooseFundingSource';
import type { AccountsAndCardsParams } from '@/screens/funding/own/AccountsAndCards';
import type { SelectFundingSourceParams } from '@/screens/funding/own/SelectFundingSource';
import type { UpdatePaymentMethodNicknameParams } from '@/screens/funding/own/UpdatePaymentMethodNickname';
import type { UnavailableFundingSourceParams } from '@/screens/funding/UnavailableFundingSource';
import type { GiftCardAmountEntryParams } from '@/screens/giftCards/purchase/GiftCardPurchase';
import type { GiftCardInWalletParams } from '@/screens/giftCards/reveal/GiftCardInWallet';
import type { AlphaFeaturesParams } from '@/screens/menu/AlphaFeatures';
import type { CloHowItWorksParams } from '@/screens/merchants/howItWorks/CloHowItWorks';
import type { GiftCardHowItWorksParams } from '@/screens/merchants/howItWorks/GiftCardHowItWorks';
import type { MerchantDetailsParams } from '@/screens/merchants/MerchantDetails';
import type { PayMerchantsFullListParams } from '@/screens/merchants/PayMerchantsFullList';
import type { StackingParams } from '@/screens/merchants/StackingPage';
import type { FeaturedMemberDetailsParams } from '@/screens/network/FeaturedMembersDetails';
import type { SetGoalGraphParams } from '@/screens/network/goal/SetGoalGraph';
import type { InviteParams } from '@/screens/network/invite/Invite';
import type { InviteBonusesParams } from '@/screens/network/invite/InviteBonus';
import type { NetworkShuffleParams } from '@/screens/network/people/NetworkShuffle';
import type { NotificationAdvancedSettingsParams } from '@/screens/notifications/NotificationAdvancedSettings';
import type { InfoDrawerParams } from '@/screens/parties/info/InfoDrawer';
import type { FullPartyDetailsParams } from '@/screens/parties/party/details/FullPartyDetailsPage';
import type { InviteLinkParams } from '@/screens/parties/party/InviteLinkPage';
import type { PartyParams } from '@/screens/parties/party/Party';
import type { PartyAttendeesParams } from '@/screens/parties/party/people/PartyAttendeesPage';
import type { PartyMembersParams } from '@/screens/parties/party/people/PartyMembers';
import type { PurchasePartyGiftCardParams } from '@/screens/parties/purchase/PurchasePartyGiftCard';
import type { RegistrationParams } from '@/screens/registration/Registration';
import type { BiometricPromptParams } from '@/screens/security/BiometricPrompt';
import type { CreatePinParams } from '@/screens/security/CreatePin';
import type { LoginWithEmailParams } from '@/screens/signIn/LoginWithEmail';
import type { UpdatePhoneNumberEnterParams } from '@/screens/signIn/UpdatePhoneNumberEnter';
import type { EditPostPrivacySettingsParams } from '@/screens/social/EditPostPrivacySettings';
import type { FollowerNetworkParams } from '@/screens/social/FollowerNetwork';
import type { PostThreadParams } from '@/screens/social/PostThread';
import type { PublicProfileParams } from '@/screens/social/PublicProfile';
import type { CashDepositAmountEntryParams } from '@/screens/transfers/CashDepositAmountEntry';
import type { DepositConfirmationParams } from '@/screens/transfers/DepositConfirmation';
import type { TransferAmountEntryParams } from '@/screens/transfers/TransferAmountEntry';
import type { TransferConfirmationParams } from '@/screens/transfers/TransferConfirmation';
import type { TransferLandingParams } from '@/screens/transfers/TransferLanding';
import type { TransferStatusParams } from '@/screens/transfers/TransferStatus';
import type { WithdrawLandingParams } from '@/screens/transfers/WithdrawLanding';
import type { AccountResolutionCenterParams } from '@/screens/verification/AccountResolutionCenter';
import type { DocumentCollectionExplanationParams } from '@/screens/verification/DocumentCollectionExplanation';
import type { DocumentSubmissionFeedbackParams } from '@/screens/verification/DocumentSubmissionFeedback';
import type { LimitsAndVerificationsParams } from '@/screens/verification/LimitsAndVerifications';
import type { CaptureParams } from '@/screens/verification/useCapture';
import type { VerificationLoadingParams } from '@/screens/verification/VerificationLoadingScreen';
import type { VerifyCIPCompletionParams } from '@/screens/verification/VerifyCIPCompletion';
import type { VerifyCIPEditSubmissionDetailsParams } from '@/screens/verification/VerifyCIPEditSubmissionDetails';
import type { LinkBankCarouselParams } from '@/screens/virtualCards/LinkBankCarousel';
import type { TabEarnParams } from '@/screens/virtualCards/TabEarn';
import type { VirtualCardConfirmationParams } from '@/screens/virtualCards/VirtualCardConfirmation';
import type { VirtualCardEditBalanceParams } from '@/screens/virtualCards/VirtualCardEditBalance';
import type { VirtualCardEntryParams } from '@/screens/virtualCards/VirtualCardEntry';
import type { VirtualCardTransactionParams } from '@/screens/virtualCards/VirtualCardTransaction';
import type { BalanceBreakdownParams } from '@/screens/wallet/BalanceBreakdown';
import type { BalanceDetailsParams } from '@/screens/wallet/BalanceDetails';
import type { P2PTransactionDetailsParams } from '@/screens/wallet/P2PTransactionDetails';
import type { TransactionDetailParams } from '@/screens/wallet/TransactionDetail';
import type { TransactionHistoryParams } from '@/screens/wallet/TransactionHistory';
import type { WalletParams } from '@/screens/wallet/Wallet';
import type { WalletFilterParams } from '@/screens/wallet/WalletFilter';
import type { RouteName } from './NavigationService';

/** A navigator can be told which of its pages to show, and whether another one lies below. */
interface InnerPage {
  screen?: RouteName;
  params?: object | null;
  initial?: boolean;
}

declare global {
  namespace ReactNavigation {
    /** Every route of the app with what it is opened with; `undefined` for nothing. */
    interface RootParamList {
      // Navigators
      DrawerNav: InnerPage | undefined;
      DrawerNavStack: InnerPage | undefined;
      BottomTabNavigator: InnerPage | undefined;
      TabHome: InnerPage | undefined;
      HomePage: undefined;
      TabMaximize: InnerPage | undefined;
      TabPay: InnerPage | undefined;
      TabParty: InnerPage | undefined;
      SocialStack: InnerPage | undefined;
      TabSocial: InnerPage | undefined;
      NewPhoneNumberStack: InnerPage | undefined;
      NotificationSettingsStack: InnerPage | undefined;

      // Session and sign-in
      AuthCheck: { logout?: boolean } | undefined;
      Entry: undefined;
      ReferralEntry: undefined;
      HomePageLoadingAnimation: undefined;
      loginWithEmail: LoginWithEmailParams | undefined;
      EmailVerification: { type?: string; sentTo?: string } | undefined;
      ResetPassword: { phoneNumber?: string | null } | undefined;
      ResetPasswordCode: { phoneNumber?: boolean; username?: string } | undefined;
      ResetPasswordConfirm: { username?: string } | undefined;
      PhoneNumberNotVerified: undefined;
      UpdatePhoneNumberEnter: UpdatePhoneNumberEnterParams | undefined;
      UpdatePhoneNumberConfirm: { phoneNumber?: string } | undefined;
      FailedAccountScreen: { returnRoute?: { route: RouteName; params?: object } } | undefined;

      // Sign-up
      Registration: RegistrationParams | undefined;
      REGPhoneNumber: undefined;
      REGPhoneNumberVerification: undefined;
      REGEmailAddress: undefined;
      REGFirstName: undefined;
      REGLastName: undefined;
      REGPassword: undefined;
      REGDateOfBirth: undefined;
      REGReferralCode: undefined;
      REGConsent: undefined;

      // PIN and biometrics
      CheckPin: CheckPinParams;
      CheckPinBiometrics: undefined;
      CreatePin: CreatePinParams | undefined;
      ResetPinAuthCode: undefined;
      ResetPinPassword: undefined;
      BiometricPrompt: BiometricPromptParams | undefined;
      BiometricPromptOutsideDrawer: BiometricPromptParams | undefined;
      PrivacyAndSecurity: { wasChangePinModalOpen?: boolean } | undefined;

      // Account and settings
      AccountInfo: undefined;
      AccountSettings: undefined;
      AccountSelector: undefined;
      AccountDeletionConfirmed: undefined;
      AlphaFeatures: AlphaFeaturesParams | undefined;
      UpdateDateOfBirth: UpdateDateOfBirthParams | undefined;
      NotificationSettings: undefined;
      NotificationAdvancedSettingsMenu: undefined;
      NotificationAdvancedSettings: NotificationAdvancedSettingsParams | undefined;
      NotificationAdvancedSettingsOutsideDrawer: NotificationAdvancedSettingsParams | undefined;
      GetPermissions: undefined;
      EnablePushNotifications: undefined;
      EnableLocationAccess: undefined;

      // Parties
      Party: PartyParams | undefined;
      PurchasePartyGiftCard: PurchasePartyGiftCardParams;
      /** These five believe what they are told of the party. */
      InviteLinkPage: InviteLinkParams;
      FullPartyDetailsPage: FullPartyDetailsParams;
      InfoDrawer: InfoDrawerParams;
      PartyAttendeesPage: PartyAttendeesParams;
      PartyMembers: PartyMembersParams;
      PartyLanding: undefined;
      UserParties: undefined;
      UsersPastParties: undefined;
      PastPartiesPage: undefined;
      AboutParties: undefined;
      WatchedMerchantsList: undefined;

      // What pays
      ChooseFundingSource: ChooseFundingSourceParams | undefined;
      AddFundingSource: AddFundingSourceParams | undefined;
      UnavailableFundingSource: UnavailableFundingSourceParams | undefined;
      AvailableBalances: undefined;

      // The member's own funding sources
      AccountsAndCards: AccountsAndCardsParams | undefined;
      DisplayPaymentMethodDetails: SourceId;
      UpdatePaymentMethodNickname: UpdatePaymentMethodNicknameParams;
      ChoosePreferredCategory: SourceId;
      SelectFundingSource: SelectFundingSourceParams | undefined;
      PreferredFundingSourceAdvancedConfig: undefined;
      PreferredAccount: undefined;
      ChallengeLinkBankRedirect: undefined;

      // New bank cards and addresses
      CardNumber: CardEntryParams | undefined;
      CardDetails: CardEntryParams | undefined;
      VerifyCard: VerifyCardParams;
      PaymentMethodsLimitedList: undefined;
      PaymentMethodsVerifiedList: undefined;
      PaymentMethodsUnverifiedList: undefined;
      VerifyBackupPaymentMethod: BackupPaymentParams | undefined;
      VerifyBackupPaymentMethodCardList: undefined;
      VerifyBackupPaymentMethodSummery: undefined;
      VerifyCardEnterAmount: VerifyCardParams;
      VerifyCardConfirmation: VerifyCardParams;
      SelectAddress: AddressFlow | undefined;
      AddressSearchSuggestion: AddressFlow | undefined;
      AddressEntryForm: AddressFlow | undefined;

      // How the account stands
      AccountResolutionCenter: AccountResolutionCenterParams | undefined;
      LimitsAndVerifications: LimitsAndVerificationsParams | undefined;
      /** It reads none. */
      ReviewAndVerifications: { screenName?: string } | undefined;

      // Proving who one is
      VerifyCIPEntry: object | undefined;
      VerifyCIPLegalNameConfirmation: IdentityFlow | undefined;
      VerifyCIPCollectionDetails: IdentityFlow | undefined;
      VerifyCIPEnterSSN: IdentityFlow | undefined;
      VerifyCIPCompletion: VerifyCIPCompletionParams | undefined;
      VerificationLoadingScreen: VerificationLoadingParams | undefined;
      VerifyCIPEditSubmissionDetails: VerifyCIPEditSubmissionDetailsParams | undefined;
      IDInfo: undefined;
      IDTypeSelection: object | undefined;
      IDVerificationScreen: CaptureParams | undefined;
      IDSelfieScreen: CaptureParams | undefined;
      DocumentSubmissionFeedback: DocumentSubmissionFeedbackParams;
      DocumentCollectionExplanation: DocumentCollectionExplanationParams | undefined;

      // Banks and payout accounts
      ACHIntroduction: ACHIntroductionParams | undefined;
      ACHIntroductionV2: ACHIntroductionParams | undefined;
      ACHLinkPlaid: ACHLinkPlaidParams | undefined;
      ACHLinkComplete: ACHLinkCompleteParams | undefined;
      ACHLinkCompleteV2: ACHLinkCompleteParams | undefined;
      RemoveAccounts: undefined;
      Venmo: Pick<FundingChoice, 'transactionType' | 'returnRoute'> | undefined;
      AddNewFundingSource: AddNewFundingSourceParams | undefined;

      // Money in and out
      /** The stack, and its first page. */
      Wallet: (InnerPage & WalletParams) | undefined;
      CashDepositAmountEntry: CashDepositAmountEntryParams | undefined;
      DepositConfirmation: DepositConfirmationParams;
      TransferConfirmation: TransferConfirmationParams;
      TransferAmountEntry: TransferAmountEntryParams;
      TransferStatus: TransferStatusParams;
      WithdrawToGiftCardOptions: undefined;
      TransferLanding: TransferLandingParams | undefined;
      WithdrawLanding: WithdrawLandingParams | undefined;

      // Members and their posts
      PublicProfile: PublicProfileParams | undefined;
      PostThread: PostThreadParams;
      FollowerNetwork: FollowerNetworkParams;
      EditProfile: undefined;
      EditBio: undefined;
      EditPostPrivacySettings: EditPostPrivacySettingsParams | undefined;
      EditPastPostPrivacySettings: undefined;
      EditProfilePrivacySettings: undefined;

      // Merchants
      Shop: undefined;
      PreferredCategorySelection: undefined;
      MerchantDetails: MerchantDetailsParams | undefined;
      GiftCardHowItWorks: GiftCardHowItWorksParams | undefined;
      CloHowItWorks: CloHowItWorksParams | undefined;
      CardStackingDescription: StackingParams | undefined;
      CouponStackingDescription: StackingParams | undefined;
      TabVoucher: undefined;
      GiftCardApplyVoucher: GiftCardApplyVoucherParams | undefined;
      PayMerchantsFullList: PayMerchantsFullListParams | undefined;

      // Gift cards
      GiftCardAmountEntry: GiftCardAmountEntryParams | undefined;
      MyCards: undefined;
      GiftCardInWallet: GiftCardInWalletParams | undefined;
      VisaPrepaidIntermediate: undefined;
      HowReturnsWork: undefined;

      // One-time cards
      VirtualCardEntry: VirtualCardEntryParams | undefined;
      /** For the selected merchant. */
      PurchaseVirtualCard: undefined;
      VirtualCardConfirmation: VirtualCardConfirmationParams | undefined;
      VirtualCardTransaction: VirtualCardTransactionParams | undefined;
      VirtualCardEditBalance: VirtualCardEditBalanceParams | undefined;
      LinkBankCarousel: LinkBankCarouselParams | undefined;
      TabEarn: TabEarnParams | undefined;

      // Cards in the phone's wallet
      CheckPinVirtualCard: CheckPinVirtualCardParams;
      DigitalWalletModal: DigitalWalletModalParams | undefined;
      DigitalWalletResult: DigitalWalletResultParams | undefined;
      DigitalWalletCards: undefined;
      DigitalWalletCardAdd: undefined;
      SelectACH: SelectACHParams | undefined;

      // Wallet and history
      TransactionHistory: TransactionHistoryParams | undefined;
      TransactionDetail: TransactionDetailParams | undefined;
      P2PTransactionDetails: P2PTransactionDetailsParams | undefined;
      BalanceDetails: BalanceDetailsParams | undefined;
      BalanceBreakdown: BalanceBreakdownParams | undefined;
      WalletFilter: WalletFilterParams | undefined;

      // Challenges
      ChallengeDetailPage: ChallengeDetailPageParams | undefined;
      MilestoneDetail: MilestoneDetailParams;
      ChallengeDetailTwoKChallenge: undefined;
      ChallengeDetailLeaderBonus: undefined;
      Maximize: undefined;
      RewardStatus: undefined;
      Giveaways: undefined;

      // The steps of the account set-up
      PushNotificationsPermission: undefined;
      ContactAccountSetup: undefined;
      FindFriends: FindFriendsParams | undefined;
      MaximizeYourExperience: MaximizeYourExperienceParams | undefined;
      LearnToEarn: undefined;
      BuildCredit: undefined;
      FiveDollarChangeEndScreen: undefined;

      // Articles
      HomeArticleWePayYou: undefined;
      HomeArticleNoFees: undefined;
      HomeArticleResidualIncome: undefined;
      HomeArticleEarn: undefined;
      HomeArticleMaximize: undefined;
      HomeArticleSecurity: undefined;
      HomeArticlePrivacy: undefined;
      HomeArticleMoney: undefined;
      HomeMarketingTools: undefined;

      // Everywhere
      Support: undefined;
      NativeWebViewer: { url?: string; title?: string } | undefined;
      VideoPlayer: VideoPlayerParams | undefined;
      FullscreenAlert: FullScreenAlertParams | undefined;

      // The referral network
      Invite: InviteParams | undefined;
      InviteBonuses: InviteBonusesParams | undefined;
      SeatSelector: undefined;
      EditReferCode: undefined;
      InviteContacts: undefined;
      InviteContactsSearchList: undefined;
      Network: undefined;
      SetGoalUserinputs: undefined;
      SetGoalGraph: SetGoalGraphParams;
      FeaturedMemberDetails: FeaturedMemberDetailsParams;
      Royalties: undefined;
      RoyaltiesDescription: undefined;
      RoyaltiesEligibilityView: undefined;
      MyNetwork: undefined;
      NetworkListView: undefined;
      UsersInMyNetwork: undefined;
      NetworkShuffle: NetworkShuffleParams;
    }
  }
}
