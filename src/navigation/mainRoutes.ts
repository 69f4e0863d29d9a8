import { FullScreenAlert } from '@/components/alerts/FullScreenAlert';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { NativeWebViewer } from '@/components/web/NativeWebViewer';
import { CheckPin } from '@/components/pin/CheckPin';
import { BiometricPrompt } from '@/screens/security/BiometricPrompt';
import { CreatePin } from '@/screens/security/CreatePin';
import { AuthCheck } from '@/screens/session/AuthCheck';
import { HomePageLoadingAnimation } from '@/screens/session/HomePageLoadingAnimation';
import { Walkthrough } from '@/screens/session/Walkthrough';
import { FailedAccountScreen } from '@/screens/verification/FailedAccountScreen';
import { DrawerNavigator } from './DrawerNavigator';
import { type Route, risesFromBottom, withoutAnimation } from './routes';
import { missing } from './StandInScreen';

interface TransactionDetailParams { transaction?: { transactionId?: string } }

/** The root stack: what runs before the drawer exists, the drawer itself, and what covers it. */
export const mainRoutes: Route[] = [
  { name: 'Wallet', getComponent: missing('Wallet') },
  { name: 'TransactionDetail', getComponent: missing('TransactionDetail'), getId: ({ params }) => (params as TransactionDetailParams)?.transaction?.transactionId },
  { name: 'AuthCheck', getComponent: () => AuthCheck },
  { name: 'Entry', getComponent: () => Walkthrough, options: withoutAnimation },
  { name: 'ReferralEntry', getComponent: missing('ReferralEntry'), options: withoutAnimation },
  { name: 'AccountResolutionCenter', getComponent: missing('AccountResolutionCenter') },
  { name: 'LimitsAndVerifications', getComponent: missing('LimitsAndVerifications') },
  { name: 'ReviewAndVerifications', getComponent: missing('ReviewAndVerifications') },
  { name: 'EmailVerification', getComponent: missing('EmailVerification'), options: { gestureEnabled: false } },
  { name: 'loginWithEmail', getComponent: missing('loginWithEmail') },
  { name: 'ResetPassword', getComponent: missing('ResetPassword') },
  { name: 'ResetPasswordCode', getComponent: missing('ResetPasswordCode') },
  { name: 'ResetPasswordConfirm', getComponent: missing('ResetPasswordConfirm') },
  { name: 'DrawerNav', getComponent: () => DrawerNavigator, options: withoutAnimation },
  { name: 'SeatSelector', getComponent: missing('SeatSelector') },
  { name: 'NativeWebViewer', getComponent: () => NativeWebViewer },
  { name: 'CreatePin', getComponent: () => CreatePin, options: { gestureEnabled: false } },
  { name: 'CheckPin', getComponent: () => CheckPin },
  { name: 'GiftCardInWallet', getComponent: missing('GiftCardInWallet') },
  { name: 'BiometricPromptOutsideDrawer', getComponent: () => BiometricPrompt },
  { name: 'VisaPrepaidIntermediate', getComponent: missing('VisaPrepaidIntermediate') },
  { name: 'Registration', getComponent: missing('Registration') },
  { name: 'Support', getComponent: missing('Support') },
  { name: 'REGPhoneNumber', getComponent: missing('REGPhoneNumber') },
  { name: 'REGPhoneNumberVerification', getComponent: missing('REGPhoneNumberVerification') },
  { name: 'REGEmailAddress', getComponent: missing('REGEmailAddress') },
  { name: 'REGFirstName', getComponent: missing('REGFirstName') },
  { name: 'REGLastName', getComponent: missing('REGLastName') },
  { name: 'REGPassword', getComponent: missing('REGPassword') },
  { name: 'REGDateOfBirth', getComponent: missing('REGDateOfBirth') },
  { name: 'REGReferralCode', getComponent: missing('REGReferralCode') },
  { name: 'REGConsent', getComponent: missing('REGConsent') },
  { name: 'FailedAccountScreen', getComponent: () => FailedAccountScreen },
  { name: 'VideoPlayer', getComponent: () => VideoPlayer },
  { name: 'NewPhoneNumberStack', getComponent: missing('NewPhoneNumberStack') },
  { name: 'PhoneNumberNotVerified', getComponent: missing('PhoneNumberNotVerified') },
  { name: 'NotificationSettingsStack', getComponent: missing('NotificationSettingsStack') },
  { name: 'EnablePushNotifications', getComponent: missing('EnablePushNotifications') },
  { name: 'EnableLocationAccess', getComponent: missing('EnableLocationAccess') },
  { name: 'FullscreenAlert', getComponent: () => FullScreenAlert },
  { name: 'HowReturnsWork', getComponent: missing('HowReturnsWork') },
  { name: 'MyCards', getComponent: missing('MyCards') },
  { name: 'VirtualCardEditBalance', getComponent: missing('VirtualCardEditBalance') },
  { name: 'WithdrawLanding', getComponent: missing('WithdrawLanding') },
  { name: 'ACHIntroduction', getComponent: missing('ACHIntroduction') },
  { name: 'ACHLinkPlaid', getComponent: missing('ACHLinkPlaid') },
  { name: 'LinkBankCarousel', getComponent: missing('LinkBankCarousel') },
  { name: 'SelectAddress', getComponent: missing('SelectAddress') },
  { name: 'TransferAmountEntry', getComponent: missing('TransferAmountEntry') },
  { name: 'TransferConfirmation', getComponent: missing('TransferConfirmation') },
  { name: 'TransferStatus', getComponent: missing('TransferStatus') },
  { name: 'TransactionHistory', getComponent: missing('TransactionHistory') },
  { name: 'Invite', getComponent: missing('Invite') },
  { name: 'InviteBonuses', getComponent: missing('InviteBonuses') },
  { name: 'MilestoneDetail', getComponent: missing('MilestoneDetail') },
  { name: 'Royalties', getComponent: missing('Royalties') },
  { name: 'RewardStatus', getComponent: missing('RewardStatus') },
  { name: 'Giveaways', getComponent: missing('Giveaways') },
  { name: 'BalanceBreakdown', getComponent: missing('BalanceBreakdown') },
  { name: 'DigitalWalletModal', getComponent: missing('DigitalWalletModal') },
  { name: 'NotificationAdvancedSettingsOutsideDrawer', getComponent: missing('NotificationAdvancedSettingsOutsideDrawer') },
  { name: 'Party', getComponent: missing('Party'), options: risesFromBottom },
  { name: 'InfoDrawer', getComponent: missing('InfoDrawer') },
  { name: 'PartyAttendeesPage', getComponent: missing('PartyAttendeesPage') },
  { name: 'FullPartyDetailsPage', getComponent: missing('FullPartyDetailsPage') },
  { name: 'PartyMembers', getComponent: missing('PartyMembers') },
  { name: 'PurchasePartyGiftCard', getComponent: missing('PurchasePartyGiftCard') },
  { name: 'HomePageLoadingAnimation', getComponent: () => HomePageLoadingAnimation, options: withoutAnimation },
];
