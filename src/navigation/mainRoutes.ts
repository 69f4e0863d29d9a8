import { FullScreenAlert } from '@/components/alerts/FullScreenAlert';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { CheckPin } from '@/components/pin/CheckPin';
import { NativeWebViewer } from '@/components/web/NativeWebViewer';
import { AddressEntryForm } from '@/screens/addresses/AddressEntryForm';
import { AddressSearchSuggestion } from '@/screens/addresses/AddressSearchSuggestion';
import { SelectAddress } from '@/screens/addresses/SelectAddress';
import { VerifyCard } from '@/screens/bankCards/VerifyCard';
import { VerifyCardConfirmation } from '@/screens/bankCards/VerifyCardConfirmation';
import { VerifyCardEnterAmount } from '@/screens/bankCards/VerifyCardEnterAmount';
import { ACHIntroduction } from '@/screens/banks/ACHIntroduction';
import { ACHLinkComplete } from '@/screens/banks/ACHLinkComplete';
import { ACHLinkPlaid } from '@/screens/banks/ACHLinkPlaid';
import { VenmoNaive } from '@/screens/banks/VenmoNaive';
import { AddNewFundingSource } from '@/screens/funding/AddNewFundingSource';
import { HowReturnsWork } from '@/screens/giftCards/HowReturnsWork';
import { MyCards } from '@/screens/giftCards/MyCards';
import { GiftCardInWallet } from '@/screens/giftCards/reveal/GiftCardInWallet';
import { VisaPrepaidIntermediate } from '@/screens/giftCards/VisaPrepaidIntermediate';
import { NotificationAdvancedSettings } from '@/screens/notifications/NotificationAdvancedSettings';
import { NotificationSettingsStack } from '@/screens/notifications/NotificationSettingsStack';
import { EnableLocationAccess } from '@/screens/permissions/EnableLocationAccess';
import { EnablePushNotifications } from '@/screens/permissions/EnablePushNotifications';
import {
  Consent,
  DateOfBirth,
  EmailAddress,
  FirstName,
  LastName,
  Password,
  PhoneNumber,
  PhoneNumberVerification,
  ReferralCode,
} from '@/screens/registration';
import { Registration } from '@/screens/registration/Registration';
import { BiometricPrompt } from '@/screens/security/BiometricPrompt';
import { CreatePin } from '@/screens/security/CreatePin';
import { HomePageLoadingAnimation } from '@/screens/session/HomePageLoadingAnimation';
import { ReferralEntry } from '@/screens/session/ReferralEntry';
import { EmailVerification } from '@/screens/signIn/EmailVerification';
import { LoginWithEmail } from '@/screens/signIn/LoginWithEmail';
import { NewPhoneNumberStack } from '@/screens/signIn/NewPhoneNumberStack';
import { PhoneNumberNotVerified } from '@/screens/signIn/PhoneNumberNotVerified';
import { ResetCode } from '@/screens/signIn/ResetCode';
import { ResetConfirm } from '@/screens/signIn/ResetConfirm';
import { ResetPassword } from '@/screens/signIn/ResetPassword';
import { Support } from '@/screens/support/Support';
import { TransferAmountEntry } from '@/screens/transfers/TransferAmountEntry';
import { TransferConfirmation } from '@/screens/transfers/TransferConfirmation';
import { TransferStatus } from '@/screens/transfers/TransferStatus';
import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { AccountResolutionCenter } from '@/screens/verification/AccountResolutionCenter';
import { FailedAccountScreen } from '@/screens/verification/FailedAccountScreen';
import { LimitsAndVerifications } from '@/screens/verification/LimitsAndVerifications';
import { PaymentMethodsLimitedList } from '@/screens/verification/PaymentMethodsLimitedList';
import { PaymentMethodsVerifiedList } from '@/screens/verification/PaymentMethodsVerifiedList';
import { ReviewAndVerifications } from '@/screens/verification/ReviewAndVerifications';
import { VerificationLoadingScreen } from '@/screens/verification/VerificationLoadingScreen';
import { BalanceBreakdown } from '@/screens/wallet/BalanceBreakdown';
import { P2PTransactionDetails } from '@/screens/wallet/P2PTransactionDetails';
import { TransactionDetail } from '@/screens/wallet/TransactionDetail';
import { TransactionHistory } from '@/screens/wallet/TransactionHistory';
import { DrawerNavigator } from './DrawerNavigator';
import { firstRoutes } from './firstRoutes';
import { ownTransaction, type Route, risesFromBottom, withoutAnimation } from './routes';
import { missing } from './StandInScreen';
import WalletStack from './WalletStack';

/** The root stack: what runs before the drawer exists, the drawer itself, and what covers it. */
export const mainRoutes: Route[] = [
  { name: 'Wallet', getComponent: () => WalletStack },
  {
    name: 'TransactionDetail',
    getComponent: () => TransactionDetail,
    getId: ownTransaction,
    fromLinks: 'never',
  },
  ...firstRoutes,
  { name: 'ReferralEntry', getComponent: () => ReferralEntry, options: withoutAnimation },
  { name: 'AccountResolutionCenter', getComponent: () => AccountResolutionCenter },
  { name: 'LimitsAndVerifications', getComponent: () => LimitsAndVerifications },
  { name: 'ReviewAndVerifications', getComponent: () => ReviewAndVerifications },
  // Where these two lead, so that the way back from there ends on them here too.
  { name: 'PaymentMethodsLimitedList', getComponent: () => PaymentMethodsLimitedList },
  { name: 'PaymentMethodsVerifiedList', getComponent: () => PaymentMethodsVerifiedList },
  { name: 'VerifyCard', getComponent: () => VerifyCard, fromLinks: 'never' },
  { name: 'VerifyCardEnterAmount', getComponent: () => VerifyCardEnterAmount, fromLinks: 'never' },
  { name: 'VerifyCardConfirmation', getComponent: () => VerifyCardConfirmation, fromLinks: 'never' },
  { name: 'VerificationLoadingScreen', getComponent: () => VerificationLoadingScreen, fromLinks: 'never' },
  {
    name: 'EmailVerification',
    fromLinks: 'never',
    getComponent: () => EmailVerification,
    options: { gestureEnabled: false },
  },
  { name: 'loginWithEmail', getComponent: () => LoginWithEmail },
  { name: 'ResetPassword', getComponent: () => ResetPassword },
  { name: 'ResetPasswordCode', getComponent: () => ResetCode, fromLinks: 'never' },
  { name: 'ResetPasswordConfirm', getComponent: () => ResetConfirm, fromLinks: 'never' },
  { name: 'DrawerNav', getComponent: () => DrawerNavigator, options: withoutAnimation },
  { name: 'SeatSelector', getComponent: missing('SeatSelector') },
  { name: 'NativeWebViewer', getComponent: () => NativeWebViewer, fromLinks: 'never' },
  {
    name: 'CreatePin',
    getComponent: () => CreatePin,
    options: { gestureEnabled: false },
    fromLinks: 'never',
  },
  { name: 'CheckPin', getComponent: () => CheckPin, fromLinks: 'never' },
  { name: 'GiftCardInWallet', getComponent: () => GiftCardInWallet, fromLinks: 'never' },
  { name: 'BiometricPromptOutsideDrawer', getComponent: () => BiometricPrompt, fromLinks: 'never' },
  { name: 'VisaPrepaidIntermediate', getComponent: () => VisaPrepaidIntermediate, fromLinks: 'never' },
  { name: 'Registration', getComponent: () => Registration, fromLinks: 'never' },
  { name: 'Support', getComponent: () => Support },
  { name: 'REGPhoneNumber', getComponent: () => PhoneNumber, fromLinks: 'never' },
  { name: 'REGPhoneNumberVerification', getComponent: () => PhoneNumberVerification, fromLinks: 'never' },
  { name: 'REGEmailAddress', getComponent: () => EmailAddress, fromLinks: 'never' },
  { name: 'REGFirstName', getComponent: () => FirstName, fromLinks: 'never' },
  { name: 'REGLastName', getComponent: () => LastName, fromLinks: 'never' },
  { name: 'REGPassword', getComponent: () => Password, fromLinks: 'never' },
  { name: 'REGDateOfBirth', getComponent: () => DateOfBirth, fromLinks: 'never' },
  { name: 'REGReferralCode', getComponent: () => ReferralCode, fromLinks: 'never' },
  { name: 'REGConsent', getComponent: () => Consent, fromLinks: 'never' },
  { name: 'FailedAccountScreen', getComponent: () => FailedAccountScreen, fromLinks: 'never' },
  { name: 'VideoPlayer', getComponent: () => VideoPlayer, fromLinks: 'never' },
  {
    name: 'NewPhoneNumberStack',
    getComponent: () => NewPhoneNumberStack,
    options: { gestureEnabled: false },
  },
  { name: 'PhoneNumberNotVerified', getComponent: () => PhoneNumberNotVerified, fromLinks: 'never' },
  { name: 'NotificationSettingsStack', getComponent: () => NotificationSettingsStack },
  { name: 'EnablePushNotifications', getComponent: () => EnablePushNotifications },
  { name: 'EnableLocationAccess', getComponent: () => EnableLocationAccess },
  { name: 'FullscreenAlert', getComponent: () => FullScreenAlert, fromLinks: 'never' },
  { name: 'HowReturnsWork', getComponent: () => HowReturnsWork },
  { name: 'MyCards', getComponent: () => MyCards },
  { name: 'TabEarn', getComponent: missing('TabEarn'), fromLinks: 'never' },
  { name: 'VirtualCardEditBalance', getComponent: missing('VirtualCardEditBalance') },
  { name: 'WithdrawLanding', getComponent: () => WithdrawLanding },
  { name: 'ACHIntroduction', getComponent: () => ACHIntroduction },
  { name: 'ACHLinkPlaid', getComponent: () => ACHLinkPlaid },
  { name: 'ACHLinkComplete', getComponent: () => ACHLinkComplete, fromLinks: 'never' },
  { name: 'AddNewFundingSource', getComponent: () => AddNewFundingSource },
  { name: 'Venmo', getComponent: () => VenmoNaive },
  { name: 'LinkBankCarousel', getComponent: missing('LinkBankCarousel') },
  { name: 'SelectAddress', getComponent: () => SelectAddress, fromLinks: 'never' },
  { name: 'AddressSearchSuggestion', getComponent: () => AddressSearchSuggestion, fromLinks: 'never' },
  { name: 'AddressEntryForm', getComponent: () => AddressEntryForm, fromLinks: 'never' },
  { name: 'TransferAmountEntry', getComponent: () => TransferAmountEntry, fromLinks: 'never' },
  { name: 'TransferConfirmation', getComponent: () => TransferConfirmation, fromLinks: 'never' },
  { name: 'TransferStatus', getComponent: () => TransferStatus, fromLinks: 'never' },
  { name: 'TransactionHistory', getComponent: () => TransactionHistory, fromLinks: ['initialTab'] },
  {
    name: 'P2PTransactionDetails',
    getComponent: () => P2PTransactionDetails,
    fromLinks: ['p2pTransactionId'],
  },
  { name: 'Invite', getComponent: missing('Invite') },
  { name: 'InviteBonuses', getComponent: missing('InviteBonuses') },
  { name: 'MilestoneDetail', getComponent: missing('MilestoneDetail') },
  { name: 'Royalties', getComponent: missing('Royalties') },
  { name: 'RewardStatus', getComponent: missing('RewardStatus') },
  { name: 'Giveaways', getComponent: missing('Giveaways') },
  { name: 'BalanceBreakdown', getComponent: () => BalanceBreakdown, fromLinks: ['balanceType'] },
  { name: 'DigitalWalletModal', getComponent: missing('DigitalWalletModal') },
  {
    name: 'NotificationAdvancedSettingsOutsideDrawer',
    getComponent: () => NotificationAdvancedSettings,
    fromLinks: ['notificationMedium'],
  },
  { name: 'Party', getComponent: missing('Party'), options: risesFromBottom },
  { name: 'InfoDrawer', getComponent: missing('InfoDrawer') },
  { name: 'PartyAttendeesPage', getComponent: missing('PartyAttendeesPage') },
  { name: 'FullPartyDetailsPage', getComponent: missing('FullPartyDetailsPage') },
  { name: 'PartyMembers', getComponent: missing('PartyMembers') },
  { name: 'PurchasePartyGiftCard', getComponent: missing('PurchasePartyGiftCard') },
  {
    name: 'HomePageLoadingAnimation',
    getComponent: () => HomePageLoadingAnimation,
    options: { ...withoutAnimation, gestureEnabled: false },
  },
];
