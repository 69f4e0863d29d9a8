import { FullScreenAlert } from '@/components/alerts/FullScreenAlert';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { NativeWebViewer } from '@/components/web/NativeWebViewer';
import { openedCard } from '@/hooks/virtualCards/openedCard';
import { DigitalWalletModal } from '@/screens/digitalWallet/DigitalWalletModal';
import { HowReturnsWork } from '@/screens/giftCards/HowReturnsWork';
import { GiftCardInWallet } from '@/screens/giftCards/reveal/GiftCardInWallet';
import { VisaPrepaidIntermediate } from '@/screens/giftCards/VisaPrepaidIntermediate';
import { Invite } from '@/screens/network/invite/Invite';
import { InviteBonus } from '@/screens/network/invite/InviteBonus';
import { SeatSelector } from '@/screens/network/SeatSelector';
import { NotificationAdvancedSettings } from '@/screens/notifications/NotificationAdvancedSettings';
import { NotificationSettingsStack } from '@/screens/notifications/NotificationSettingsStack';
import { InfoDrawer } from '@/screens/parties/info/InfoDrawer';
import { FullPartyDetailsPage } from '@/screens/parties/party/details/FullPartyDetailsPage';
import { PartyAttendeesPage } from '@/screens/parties/party/people/PartyAttendeesPage';
import { PartyMembers } from '@/screens/parties/party/people/PartyMembers';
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
import { AccountResolutionCenter } from '@/screens/verification/AccountResolutionCenter';
import { FailedAccountScreen } from '@/screens/verification/FailedAccountScreen';
import { LinkBankCarousel } from '@/screens/virtualCards/LinkBankCarousel';
import { PurchaseVirtualCard } from '@/screens/virtualCards/PurchaseVirtualCard';
import { TabEarn } from '@/screens/virtualCards/TabEarn';
import { VirtualCardConfirmation } from '@/screens/virtualCards/VirtualCardConfirmation';
import { VirtualCardEditBalance } from '@/screens/virtualCards/VirtualCardEditBalance';
import { VirtualCardEntry } from '@/screens/virtualCards/VirtualCardEntry';
import { VirtualCardTransaction } from '@/screens/virtualCards/VirtualCardTransaction';
import { BalanceBreakdown } from '@/screens/wallet/BalanceBreakdown';
import { P2PTransactionDetails } from '@/screens/wallet/P2PTransactionDetails';
import { DrawerNavigator } from './DrawerNavigator';
import { drawerRoutes } from './drawerRoutes';
import { firstRoutes } from './firstRoutes';
import { maximizeRoutes } from './maximizeRoutes';
import { onePage, type Route, withoutAnimation } from './routes';
import { shared } from './sharedRoutes';
import WalletStack from './WalletStack';

/** What runs before the drawer exists, the drawer itself, and what covers it. */
const ownRoutes: Route[] = [
  { name: 'Wallet', getComponent: () => WalletStack, fromLinks: [] },
  shared('TransactionDetail'),
  { name: 'ReferralEntry', getComponent: () => ReferralEntry, options: withoutAnimation, fromLinks: 'never' },
  { name: 'AccountResolutionCenter', getComponent: () => AccountResolutionCenter, fromLinks: [] },
  shared('LimitsAndVerifications'),
  shared('ReviewAndVerifications'),
  // Where these two lead, so that the way back from there ends on them here too.
  shared('PaymentMethodsLimitedList'),
  shared('PaymentMethodsVerifiedList'),
  shared('VerifyCard'),
  shared('VerifyCardEnterAmount'),
  shared('VerifyCardConfirmation'),
  shared('VerificationLoadingScreen'),
  shared('UpdateDateOfBirth'),
  shared('VerifyCIPEntry'),
  shared('VerifyCIPLegalNameConfirmation'),
  shared('VerifyCIPCollectionDetails'),
  shared('VerifyCIPEnterSSN'),
  shared('VerifyCIPCompletion'),
  {
    name: 'EmailVerification',
    fromLinks: 'never',
    getComponent: () => EmailVerification,
    options: { gestureEnabled: false },
  },
  { name: 'loginWithEmail', getComponent: () => LoginWithEmail, fromLinks: 'never' },
  {
    name: 'ResetPassword',
    getComponent: () => ResetPassword,
    pageOf: ({ phoneNumber }) => phoneNumber,
    fromLinks: [],
  },
  { name: 'ResetPasswordCode', getComponent: () => ResetCode, fromLinks: 'never' },
  { name: 'ResetPasswordConfirm', getComponent: () => ResetConfirm, fromLinks: 'never' },
  { name: 'DrawerNav', getComponent: () => DrawerNavigator, options: withoutAnimation, fromLinks: [] },
  { name: 'SeatSelector', getComponent: () => SeatSelector, fromLinks: [] },
  { name: 'NativeWebViewer', getComponent: () => NativeWebViewer, fromLinks: 'never' },
  { ...shared('CreatePin'), options: { gestureEnabled: false } },
  shared('CheckPin'),
  shared('ResetPinAuthCode'),
  {
    name: 'GiftCardInWallet',
    getComponent: () => GiftCardInWallet,
    pageOf: ({ giftCardId }) => giftCardId,
    selected: ({ giftCard }) => ({ giftCardId: giftCard.selectedGiftCard.giftCardId }),
    fromLinks: 'never',
  },
  { name: 'BiometricPromptOutsideDrawer', getComponent: () => BiometricPrompt, fromLinks: 'never' },
  { name: 'VisaPrepaidIntermediate', getComponent: () => VisaPrepaidIntermediate, fromLinks: 'never' },
  { name: 'Registration', getComponent: () => Registration, pageOf: onePage, fromLinks: 'never' },
  { name: 'Support', getComponent: () => Support, fromLinks: [] },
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
    fromLinks: 'never',
  },
  { name: 'PhoneNumberNotVerified', getComponent: () => PhoneNumberNotVerified, fromLinks: 'never' },
  { name: 'NotificationSettingsStack', getComponent: () => NotificationSettingsStack, fromLinks: [] },
  { name: 'EnablePushNotifications', getComponent: () => EnablePushNotifications, fromLinks: [] },
  { name: 'EnableLocationAccess', getComponent: () => EnableLocationAccess, fromLinks: [] },
  { name: 'FullscreenAlert', getComponent: () => FullScreenAlert, fromLinks: 'never' },
  { name: 'HowReturnsWork', getComponent: () => HowReturnsWork, fromLinks: [] },
  shared('MyCards'),
  {
    name: 'TabEarn',
    getComponent: () => TabEarn,
    pageOf: ({ cloDetails }) => cloDetails?.merchantId,
    fromLinks: 'never',
  },
  { name: 'VirtualCardEntry', getComponent: () => VirtualCardEntry, fromLinks: [] },
  // These two also tell a member why they cannot have a card.
  {
    name: 'VirtualCardTransaction',
    getComponent: () => VirtualCardTransaction,
    // What is said of a member's cards is no card's page.
    pageOf: ({ reviewType, ...opened }) => openedCard(opened).id ?? reviewType,
    fromLinks: 'never',
  },
  {
    name: 'PurchaseVirtualCard',
    getComponent: () => PurchaseVirtualCard,
    fromLinks: 'never',
    opensFor: 'approved',
  },
  {
    name: 'VirtualCardConfirmation',
    getComponent: () => VirtualCardConfirmation,
    fromLinks: 'never',
    opensFor: 'approved',
  },
  {
    name: 'VirtualCardEditBalance',
    getComponent: () => VirtualCardEditBalance,
    pageOf: ({ virtualCardId }) => virtualCardId,
    fromLinks: 'never',
  },
  shared('WithdrawLanding'),
  shared('ACHIntroduction'),
  shared('ACHLinkPlaid'),
  shared('ACHLinkComplete'),
  shared('AddNewFundingSource'),
  shared('ChooseFundingSource'),
  shared('SelectFundingSource'),
  shared('UnavailableFundingSource'),
  shared('AccountsAndCards'),
  shared('DisplayPaymentMethodDetails'),
  shared('UpdatePaymentMethodNickname'),
  shared('PreferredFundingSourceAdvancedConfig'),
  shared('CardNumber'),
  shared('CardDetails'),
  shared('VerifyBackupPaymentMethod'),
  shared('VerifyBackupPaymentMethodCardList'),
  shared('VerifyBackupPaymentMethodSummery'),
  shared('CloHowItWorks'),
  shared('Venmo'),
  { name: 'LinkBankCarousel', getComponent: () => LinkBankCarousel, fromLinks: 'never' },
  shared('SelectAddress'),
  shared('AddressSearchSuggestion'),
  shared('AddressEntryForm'),
  shared('TransferAmountEntry'),
  shared('TransferConfirmation'),
  shared('TransferStatus'),
  shared('TransactionHistory'),
  {
    name: 'P2PTransactionDetails',
    getComponent: () => P2PTransactionDetails,
    pageOf: ({ p2pTransactionId }) => p2pTransactionId,
    fromLinks: ['p2pTransactionId'],
  },
  { name: 'Invite', getComponent: () => Invite, pageOf: ({ seatId }) => seatId, fromLinks: [] },
  { name: 'InviteBonuses', getComponent: () => InviteBonus, pageOf: ({ seatId }) => seatId, fromLinks: [] },
  // Where the pages above lead, so that the way back from there ends on them.
  shared('EditReferCode'),
  shared('InviteContacts'),
  shared('InviteContactsSearchList'),
  shared('SocialStack'),
  shared('MilestoneDetail'),
  shared('Royalties'),
  shared('RewardStatus'),
  shared('Giveaways'),
  { name: 'BalanceBreakdown', getComponent: () => BalanceBreakdown, fromLinks: ['balanceType'] },
  {
    name: 'DigitalWalletModal',
    getComponent: () => DigitalWalletModal,
    pageOf: ({ virtualCardId }) => virtualCardId,
    fromLinks: 'never',
  },
  {
    name: 'NotificationAdvancedSettingsOutsideDrawer',
    getComponent: () => NotificationAdvancedSettings,
    fromLinks: ['notificationMedium'],
  },
  shared('Party'),
  {
    name: 'InfoDrawer',
    getComponent: () => InfoDrawer,
    pageOf: ({ party }) => party?.exclusive_rate_id,
    fromLinks: 'never',
  },
  {
    name: 'PartyAttendeesPage',
    getComponent: () => PartyAttendeesPage,
    pageOf: ({ party }) => party?.exclusive_rate_id,
    fromLinks: 'never',
  },
  {
    name: 'FullPartyDetailsPage',
    getComponent: () => FullPartyDetailsPage,
    pageOf: ({ party }) => party?.exclusive_rate_id,
    fromLinks: 'never',
  },
  {
    name: 'PartyMembers',
    getComponent: () => PartyMembers,
    pageOf: ({ partyData }) => partyData?.exclusive_rate_id,
    fromLinks: 'never',
  },
  shared('PurchasePartyGiftCard'),
  {
    name: 'HomePageLoadingAnimation',
    getComponent: () => HomePageLoadingAnimation,
    options: { ...withoutAnimation, gestureEnabled: false },
    fromLinks: 'never',
  },
  // At the end: the compiler then names the one row of the others that is wrong, not all of them.
  ...firstRoutes,
];

/** What this table has, and what stands in the drawer alone. */
const taken = new Set<string>(['BottomTabNavigator', 'Maximize', ...ownRoutes.map(({ name }) => name)]);

/** A page above the drawer leads to those in it too. Were they only in there, it would be gone on the way back. */
const drawerPages = [...drawerRoutes, ...maximizeRoutes]
  .filter(({ name }) => !taken.has(name) && taken.add(name))
  .map((row): Route => ({ ...row, isOfDrawer: true }));

export const mainRoutes: Route[] = [...ownRoutes, ...drawerPages];
