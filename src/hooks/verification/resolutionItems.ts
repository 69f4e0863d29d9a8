/*
 * Builds the list of things the member should settle, from the member's record, their bank
 * accounts and whether the safety team waits for something. Items that need an account's data are
 * made by functions, the others are constants, and `resolutionItems` picks those that apply.
 * Pressing an item's main action first dismisses the notices and then opens the page where the
 * matter is settled. Nothing is stored here: the caller passes the facts in and gets a fresh
 * array.
 */
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { TrustStatus } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentMethod } from '@/store/records/funding';
import type { User } from '@/store/records/member';
import type { ResolutionActionItem } from '@/store/records/standing';
import { colors } from '@/theme/colors';
import { updateACHAddress } from '../addresses/useUserAddress';
import { setDismissAccountResolutionCenter } from './useDismissResolutionCenter';

/** Whoever goes to settle one thing has seen the list. */
const leadTo = (open: () => unknown) => () => {
  // Sets both the warning and the danger notice aside for the current account and hides the
  // centre, before the page opens.
  setDismissAccountResolutionCenter(true);
  open();
};

/**
 * Goes along as a route param with each navigation from this list.
 */
const screenName = 'TabPay';

/**
 * `as const` keeps `type` the literal 'warning'; without it, the spread into an item would carry a
 * plain string.
 */
const warning = { type: 'warning', accentColor: colors.orange_100 } as const;
const danger = { type: 'danger', accentColor: colors.red_100 } as const;

const addressRequired = (account: PaymentMethod): ResolutionActionItem => ({
  ...warning,
  name: 'BankAccountAddressRequired',
  headlineTitleText: 'Please add bank account address',
  headlineSubtitleText: "It looks like your bank account doesn't have an address linked",
  actionTitle: 'Add Bank Account Address',
  actionSubtitle: 'Take a few moments to add a billing address to your bank account.',
  onPress: leadTo(() => updateACHAddress(account)),
});

/**
 * The login's id is taken from the account found disconnected, so the page is told which
 * connection to renew.
 */
const relinkRequired = ({ bankInstitutionAuthId }: PaymentMethod): ResolutionActionItem => ({
  ...warning,
  name: 'BankAccountRelinkRequired',
  headlineTitleText: 'Please Re-Link Your Bank Account',
  headlineSubtitleText:
    'It looks like your bank account has disconnected. To continue paying with it, please re-link.',
  actionTitle: 'Re-Link Bank Account',
  actionSubtitle: 'Take a few moments to securely sign back into your online bank account.',
  onPress: leadTo(() => NavigationService.navigate('ACHIntroduction', { bankInstitutionAuthId, screenName })),
});

const identityRequired: ResolutionActionItem = {
  ...danger,
  name: 'CIPVerificationRequired',
  headlineTitleText: 'Please verify your legal identity.',
  headlineSubtitleText: 'AML/KYC regulations require us to confirm more information about your identity.',
  headlineSubtitleHelpText: 'Learn more',
  // Not wrapped in `leadTo`: reading the article leaves the notices as they are, since nothing is
  // being settled yet.
  headlineSubtitleHelpOnPress: () =>
    void intercom.showArticle(HelpCenterArticle.AML_KYC_POLICY_SSN_COLLECTION),
  actionTitle: 'Verify now',
  actionSubtitle: "Let's quickly verify your legal identity.",
  onPress: leadTo(() => NavigationService.navigate('VerifyCIPEntry', { screenName })),
};

/**
 * The three items about the account's standing share this look and this target, and differ in name
 * and wording only.
 */
const standing = {
  ...danger,
  onPress: leadTo(() => NavigationService.navigate('ReviewAndVerifications', { screenName })),
};

const locked: ResolutionActionItem = {
  ...standing,
  name: 'AccountLocked',
  headlineTitleText: 'Your Account Has Been Locked',
  headlineSubtitleText: 'After careful review by our safety team, your account has been locked.',
  actionTitle: 'Learn More',
  actionSubtitle: 'Find out more about your locked account status.',
};

const pendingDocuments: ResolutionActionItem = {
  ...standing,
  name: 'AccountPendingDocuments',
  headlineTitleText: 'Your Account Requires Verification',
  headlineSubtitleText:
    'Please complete a few simple verification steps so our safety team can review your account.',
  actionTitle: 'Complete Verification',
  actionSubtitle: "You'll be asked to verify a few things about your account.",
};

const inReview: ResolutionActionItem = {
  ...standing,
  name: 'AccountInReview',
  headlineTitleText: 'Your Account Is In Review',
  headlineSubtitleText:
    'Our safety team will review your account and update your status within 1 business day.',
  actionTitle: 'Check Your Status',
  actionSubtitle: 'Tap this link to monitor your review status.',
};

/**
 * The user is narrowed to the two fields that decide an item, so a caller can pass a full record
 * or just these.
 */
interface Facts {
  user: Pick<User, 'trustStatus' | 'requireCipVerification'>;
  achAccounts: PaymentMethod[];
  /** The safety team waits for something from the member. */
  hasPendingUserActions: boolean;
}

function standingItem({ user, hasPendingUserActions }: Facts): ResolutionActionItem | undefined {
  const { trustStatus } = user;
  // Comes before the check for pending actions, so a locked account is shown even when nothing is
  // asked of the member. FAIL and LOCKED give the same item.
  if (trustStatus === TrustStatus.FAIL || trustStatus === TrustStatus.LOCKED) return locked;
  // There is nothing for the member to do.
  if (!hasPendingUserActions) return undefined;
  if (trustStatus === TrustStatus.PENDING_DOCUMENTS) return pendingDocuments;
  // REVIEW with one pending action gives the review item, and without one gives nothing. PASS ends
  // here with undefined.
  return trustStatus === TrustStatus.REVIEW ? inReview : undefined;
}

/** Everything that keeps the member from using the service fully, in the order in which it is shown. */
export function resolutionItems(facts: Facts): ResolutionActionItem[] {
  const { user, achAccounts } = facts;
  // Only the first match is taken, so two accounts without an address give one item; the second
  // turns up once the first has its address. A missing address and an address without an id count
  // alike.
  const withoutAddress = achAccounts.find(({ address }) => !address?.addressId);
  // Needs an explicit true: an account with no bank data, or with `loginExpired` unset, is not
  // reported as disconnected.
  const disconnected = achAccounts.find(({ bank }) => bank?.loginExpired === true);
  // Conditions that fail leave undefined or false in their place, and the filter drops them
  // without disturbing the order. One account that lacks an address and has an expired login
  // yields two items, the address first.
  return [
    withoutAddress && addressRequired(withoutAddress),
    disconnected && relinkRequired(disconnected),
    user.requireCipVerification === true && identityRequired,
    standingItem(facts),
  ].filter((item) => !!item);
}
