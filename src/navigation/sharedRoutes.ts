import { CheckPin } from '@/components/pin/CheckPin';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { randomId } from '@/platform/randomId';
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
import { ACHLinkComplete } from '@/screens/banks/ACHLinkComplete';
import { ACHLinkPlaid } from '@/screens/banks/ACHLinkPlaid';
import { VenmoNaive } from '@/screens/banks/VenmoNaive';
import { ChallengeDetailPage } from '@/screens/challenges/ChallengeDetailPage';
import { Giveaways } from '@/screens/challenges/giveaways/Giveaways';
import { MilestoneDetail } from '@/screens/challenges/MilestoneDetail';
import { RewardStatus } from '@/screens/challenges/rewardStatus/RewardStatus';
import { AddNewFundingSource } from '@/screens/funding/AddNewFundingSource';
import { ChooseFundingSource } from '@/screens/funding/ChooseFundingSource';
import { AccountsAndCards } from '@/screens/funding/own/AccountsAndCards';
import { DisplayPaymentMethodDetails } from '@/screens/funding/own/DisplayPaymentMethodDetails';
import { PreferredFundingSourceAdvancedConfig } from '@/screens/funding/own/PreferredFundingSourceAdvancedConfig';
import { SelectFundingSource } from '@/screens/funding/own/SelectFundingSource';
import { UpdatePaymentMethodNickname } from '@/screens/funding/own/UpdatePaymentMethodNickname';
import { UnavailableFundingSource } from '@/screens/funding/UnavailableFundingSource';
import { MyCards } from '@/screens/giftCards/MyCards';
import { CloHowItWorks } from '@/screens/merchants/howItWorks/CloHowItWorks';
import { MerchantDetails } from '@/screens/merchants/MerchantDetails';
import { InviteContacts } from '@/screens/network/contacts/InviteContacts';
import { InviteContactsSearchList } from '@/screens/network/contacts/InviteContactsSearchList';
import { EditReferCode } from '@/screens/network/EditReferCode';
import { RoyaltiesView } from '@/screens/network/royalties/RoyaltiesView';
import { UsersPastParties } from '@/screens/parties/own/PastParties';
import { Party } from '@/screens/parties/party/Party';
import { PurchasePartyGiftCard } from '@/screens/parties/purchase/PurchasePartyGiftCard';
import { WatchedMerchantsList } from '@/screens/parties/watched/WatchedMerchantsList';
import { AuthCodeValidation } from '@/screens/security/AuthCodeValidation';
import { CreatePin } from '@/screens/security/CreatePin';
import { TransferAmountEntry } from '@/screens/transfers/TransferAmountEntry';
import { TransferConfirmation } from '@/screens/transfers/TransferConfirmation';
import { TransferStatus } from '@/screens/transfers/TransferStatus';
import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { LimitsAndVerifications } from '@/screens/verification/LimitsAndVerifications';
import { PaymentMethodsLimitedList } from '@/screens/verification/PaymentMethodsLimitedList';
import { PaymentMethodsVerifiedList } from '@/screens/verification/PaymentMethodsVerifiedList';
import { ReviewAndVerifications } from '@/screens/verification/ReviewAndVerifications';
import { VerificationLoadingScreen } from '@/screens/verification/VerificationLoadingScreen';
import { VerifyCIPCollectionDetails } from '@/screens/verification/VerifyCIPCollectionDetails';
import { VerifyCIPCompletion } from '@/screens/verification/VerifyCIPCompletion';
import { VerifyCIPEnterSSN } from '@/screens/verification/VerifyCIPEnterSSN';
import { VerifyCIPEntry } from '@/screens/verification/VerifyCIPEntry';
import { VerifyCIPLegalNameConfirmation } from '@/screens/verification/VerifyCIPLegalNameConfirmation';
import { TransactionDetail } from '@/screens/wallet/TransactionDetail';
import { TransactionHistory } from '@/screens/wallet/TransactionHistory';
import { onePage, type Route, risesFromBottom, verticalCard } from './routes';
import SocialStack from './SocialStack';

/** Each thing that an address is for has pages of its own: a card's do not take the place of those of an identity check. */
const addressPage = ({ addressDetails, paymentDetails }: Partial<AddressFlow>) =>
  addressDetails && `${addressDetails.type} ${paymentDetails?.bankAccountId ?? paymentDetails?.id ?? ''}`;

/** The routes that stand in several tables. Each has one row: whom a page is for does not depend on where it opens. */
const rows = [
  {
    name: 'TransactionDetail',
    getComponent: () => TransactionDetail,
    // A refund can have the id of its purchase, and a shop's own history knows that by its purchase.
    pageOf: ({ transaction }) =>
      transaction && `${transaction.transactionType} ${transaction.transactionId ?? transaction.purchaseId}`,
    fromLinks: 'never',
  },
  { name: 'LimitsAndVerifications', getComponent: () => LimitsAndVerifications, fromLinks: [] },
  {
    name: 'ReviewAndVerifications',
    getComponent: () => ReviewAndVerifications,
    fromLinks: [],
    opensFor: 'unapproved',
  },
  { name: 'PaymentMethodsLimitedList', getComponent: () => PaymentMethodsLimitedList, fromLinks: [] },
  { name: 'PaymentMethodsVerifiedList', getComponent: () => PaymentMethodsVerifiedList, fromLinks: [] },
  {
    name: 'VerifyCard',
    getComponent: () => VerifyCard,
    pageOf: ({ bankCard }) => bankCard?.id,
    fromLinks: 'never',
  },
  {
    name: 'VerifyCardEnterAmount',
    getComponent: () => VerifyCardEnterAmount,
    pageOf: ({ bankCard }) => bankCard?.id,
    fromLinks: 'never',
  },
  {
    name: 'VerifyCardConfirmation',
    getComponent: () => VerifyCardConfirmation,
    pageOf: ({ bankCard }) => bankCard?.id,
    fromLinks: 'never',
  },
  { name: 'VerificationLoadingScreen', getComponent: () => VerificationLoadingScreen, fromLinks: 'never' },
  {
    name: 'UpdateDateOfBirth',
    getComponent: () => UpdateDateOfBirth,
    fromLinks: [],
    opensFor: 'birthdayUnproven',
  },
  { name: 'VerifyCIPEntry', getComponent: () => VerifyCIPEntry, fromLinks: [], opensFor: 'unproven' },
  {
    name: 'VerifyCIPLegalNameConfirmation',
    getComponent: () => VerifyCIPLegalNameConfirmation,
    fromLinks: [],
    opensFor: 'unproven',
  },
  {
    name: 'VerifyCIPCollectionDetails',
    getComponent: () => VerifyCIPCollectionDetails,
    fromLinks: [],
    opensFor: 'unproven',
  },
  {
    name: 'VerifyCIPEnterSSN',
    getComponent: () => VerifyCIPEnterSSN,
    fromLinks: 'never',
    opensFor: 'unproven',
  },
  { name: 'VerifyCIPCompletion', getComponent: () => VerifyCIPCompletion, fromLinks: 'never' },
  { name: 'AccountsAndCards', getComponent: () => AccountsAndCards, fromLinks: [] },
  {
    name: 'DisplayPaymentMethodDetails',
    getComponent: () => DisplayPaymentMethodDetails,
    pageOf: ({ id }) => id,
    fromLinks: 'never',
  },
  {
    name: 'UpdatePaymentMethodNickname',
    getComponent: () => UpdatePaymentMethodNickname,
    pageOf: ({ id }) => id,
    fromLinks: 'never',
  },
  {
    name: 'PreferredFundingSourceAdvancedConfig',
    getComponent: () => PreferredFundingSourceAdvancedConfig,
    fromLinks: [],
  },
  { name: 'CardNumber', getComponent: () => CardNumber, pageOf: onePage, fromLinks: [] },
  { name: 'CardDetails', getComponent: () => CardDetails, pageOf: onePage, fromLinks: 'never' },
  { name: 'VerifyBackupPaymentMethod', getComponent: () => VerifyBackupPaymentMethod, fromLinks: [] },
  {
    name: 'VerifyBackupPaymentMethodCardList',
    getComponent: () => VerifyBackupPaymentMethodCardList,
    fromLinks: [],
  },
  {
    name: 'VerifyBackupPaymentMethodSummery',
    getComponent: () => VerifyBackupPaymentMethodSummery,
    fromLinks: 'never',
  },
  {
    name: 'CheckPin',
    getComponent: () => CheckPin,
    pageOf: ({ proofFor = randomId() }) => proofFor,
    fromLinks: 'never',
  },
  { name: 'MyCards', getComponent: () => MyCards, fromLinks: [] },
  {
    name: 'WithdrawLanding',
    getComponent: () => WithdrawLanding,
    pageOf: (params) => params?.withdrawLandingData?.selectedAccountId,
    fromLinks: [],
    opensFor: 'approvedOrPaused',
  },
  {
    name: 'ACHIntroduction',
    getComponent: () => ACHIntroduction,
    pageOf: ({ bankInstitutionAuthId }) => bankInstitutionAuthId,
    fromLinks: [],
  },
  {
    name: 'ACHLinkPlaid',
    getComponent: () => ACHLinkPlaid,
    pageOf: ({ bankInstitutionAuthId, memberId }) => bankInstitutionAuthId ?? memberId,
    fromLinks: [],
  },
  { name: 'ACHLinkComplete', getComponent: () => ACHLinkComplete, pageOf: onePage, fromLinks: 'never' },
  { name: 'AddNewFundingSource', getComponent: () => AddNewFundingSource, fromLinks: [] },
  { name: 'ChooseFundingSource', getComponent: () => ChooseFundingSource, fromLinks: [] },
  { name: 'SelectFundingSource', getComponent: () => SelectFundingSource, fromLinks: [] },
  { name: 'UnavailableFundingSource', getComponent: () => UnavailableFundingSource, fromLinks: 'never' },
  { name: 'CloHowItWorks', getComponent: () => CloHowItWorks, pageOf: onePage, fromLinks: [] },
  { name: 'Venmo', getComponent: () => VenmoNaive, fromLinks: [] },
  { name: 'SelectAddress', getComponent: () => SelectAddress, pageOf: addressPage, fromLinks: 'never' },
  {
    name: 'AddressSearchSuggestion',
    getComponent: () => AddressSearchSuggestion,
    pageOf: addressPage,
    fromLinks: 'never',
  },
  { name: 'AddressEntryForm', getComponent: () => AddressEntryForm, pageOf: addressPage, fromLinks: 'never' },
  {
    name: 'TransferAmountEntry',
    getComponent: () => TransferAmountEntry,
    // It follows a destination that is changed on the way.
    pageOf: onePage,
    fromLinks: 'never',
  },
  { name: 'TransferConfirmation', getComponent: () => TransferConfirmation, fromLinks: 'never' },
  {
    name: 'TransferStatus',
    getComponent: () => TransferStatus,
    pageOf: ({ transferStatusDetails }) => transferStatusDetails?.withdrawId,
    fromLinks: 'never',
  },
  {
    name: 'TransactionHistory',
    getComponent: () => TransactionHistory,
    fromLinks: [{ initialTab: ['PURCHASE', 'NETWORK', 'TRANSFER', 'BONUS', 'REFUND'] }],
  },
  {
    name: 'MilestoneDetail',
    getComponent: () => MilestoneDetail,
    pageOf: ({ userChallengeId, milestoneId }) => milestoneId && `${userChallengeId} ${milestoneId}`,
    fromLinks: 'never',
  },
  { name: 'Royalties', getComponent: () => RoyaltiesView, fromLinks: [] },
  { name: 'RewardStatus', getComponent: () => RewardStatus, fromLinks: [] },
  { name: 'Giveaways', getComponent: () => Giveaways, fromLinks: [] },
  {
    name: 'Party',
    getComponent: () => Party,
    options: risesFromBottom,
    pageOf: ({ partyId }) => partyId,
    fromLinks: ['partyId'],
    opensFor: 'partyGoers',
  },
  {
    name: 'PurchasePartyGiftCard',
    getComponent: () => PurchasePartyGiftCard,
    pageOf: ({ partyId }) => partyId,
    fromLinks: 'never',
  },
  { name: 'CreatePin', getComponent: () => CreatePin, fromLinks: 'never' },
  { name: 'ResetPinAuthCode', getComponent: () => AuthCodeValidation, fromLinks: 'never' },
  {
    name: 'MerchantDetails',
    getComponent: () => MerchantDetails,
    pageOf: ({ merchantData, merchantId }) => merchantData?.merchantId ?? merchantId,
    fromLinks: ['merchantId'],
  },
  { name: 'UsersPastParties', getComponent: () => UsersPastParties, fromLinks: [] },
  { name: 'WatchedMerchantsList', getComponent: () => WatchedMerchantsList, fromLinks: [] },
  { name: 'EditReferCode', getComponent: () => EditReferCode, fromLinks: [] },
  { name: 'InviteContacts', getComponent: () => InviteContacts, fromLinks: [] },
  {
    name: 'InviteContactsSearchList',
    getComponent: () => InviteContactsSearchList,
    options: risesFromBottom,
    fromLinks: [],
  },
  { name: 'SocialStack', getComponent: () => SocialStack, opensAnew: true, fromLinks: [] },
  {
    name: 'ChallengeDetailPage',
    getComponent: () => ChallengeDetailPage,
    options: verticalCard,
    pageOf: ({ userChallengeId }) => userChallengeId,
    fromLinks: [],
  },
] as const satisfies readonly Route[];

type SharedName = (typeof rows)[number]['name'];

const rowByName = new Map<SharedName, Route>(rows.map((row) => [row.name, row]));

export const shared = (name: SharedName) => rowByName.get(name) as Route;
