import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { getErrorRecord } from '@/errors/errorRecords';
import { deviceInfo } from '@/platform/deviceInfo';
import { helpCentre } from '@/platform/helpCentre';
import { syncStore } from '@/platform/syncStore';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { showAlert } from './alerts';
import { logError } from './logger';
import { memberRequest } from './memberRequest';

/** The articles that screens and alert buttons open. */
export const HelpCenterArticle = {
  PAYMENT_METHOD_TIER_ZERO_LIMITED_STATUS_MEANING: '5314858',
  PAYMENT_METHOD_TIER_ONE_LIMITED_STATUS_MEANING: '5314870',
  PAYMENT_METHOD_TIER_TWO_LIMITED_STATUS_MEANING: '5314859',
  ACCOUNT_VERIFICATION_REQUIRED_MEANING: '5314872',
  ACCOUNT_UNDER_REVIEW_NEXT_STEPS: '5314877',
  APPEAL_LOCKED_ACCOUNT: '5314904',
  MANAGE_POST_PRIVACY_SETTINGS: '5314860',
  AML_POLICY_FOR_PREPAID_ACCESS: '5314923',
  REMOVE_ACH_BACKUP_PAYMENT: '5430774',
  LEADERSHIP_BONUS_CHALLENGES: '5314822',
  ACH_PAYMENT_TERMS: '5314912',
  ZELTO_MEMBER_TERM_POLICIES: '5314920',
  ZELTO_COMPENSATION_PLAN: '5314914',
  COMPLETE_BANK_HOLD_VERIFICATION: '5314875',
  CHAT_COMMUNITY_GUIDELINES: '5452747',
  AML_KYC_POLICY_SSN_COLLECTION: '5531230',
  UNABLE_TO_ADD_BACKUP_PAYMENT: '6140209',
  HOW_TO_ADD_BACKUP_PAYMENT: '5681040',
  ZELTO_PARTY: '6503052',
  $5_INVITE_BONUS: '6021103',
  BUILDING_CREDIT_WITH_ZELTO: '6242429',
  RECOMMENDED_FUNDING_SOURCE: '6270768',
  PREFERRED_PRIMARY_PAYMENT_METHOD: '6195874',
  WHY_NEED_GOVERNMENT_ID: '5314890',
  STACKING_CREDIT_CARD_REWARDS: '5314818',
  HOW_ZELTO_PROTECTS_USERS: '6084833',
  INTERNATIONAL_USER: '8243026',
  USE_ZELTO_VIRTUAL_CARDS_IN_STORE: '9682246',
} as const;

/** The service may be out of reach at any time: a button must not fail for it. */
async function caught(
  functionName: string,
  call: () => Promise<unknown>,
  fileName = 'intercom',
): Promise<void> {
  try {
    await call();
  } catch (error) {
    logError(error, { fileName, functionName });
  }
}

/** Proves to the service that the member is who the app says. Undefined when the backend does not give it. */
export async function getIdentityVerificationHash(): Promise<string | undefined> {
  try {
    const answer = await memberRequest<{ identityVerificationHash?: string }>(
      `/gateway/intercom/identity-hash?operatingSystem=${deviceInfo.os}`,
    );
    if (!answer?.identityVerificationHash)
      throw new ClientError('Response missing Intercom Identity Verification Hash!');
    return answer.identityVerificationHash;
  } catch (error) {
    logError(error, { fileName: 'intercom/auth', functionName: 'getIdentityVerificationHash' });
    const { user_friendly, message, notification_details } = getErrorRecord(error) ?? {};
    if (user_friendly)
      showAlert({ level: ZeltoNotificationLevel.WARNING, title: notification_details?.title, message });
    return undefined;
  }
}

/** Stands in storage while the service takes whoever asks for a visitor. It cannot be asked for whom it has logged in. */
const VISITOR_KEY = 'zeltoHelpCentreVisitor';

async function loginVisitor(): Promise<void> {
  await helpCentre.loginUnidentified();
  syncStore.set(VISITOR_KEY, 'true');
}

async function loginMember(userId: string): Promise<void> {
  await helpCentre.loginUser({ userId });
  syncStore.remove(VISITOR_KEY);
}

async function identify(userId?: string | null): Promise<void> {
  const hash = await getIdentityVerificationHash();
  await caught('setUserHash', () => helpCentre.setUserHash(hash));
  if (userId) await caught('registerIdentifiedUser', () => loginMember(userId));
  else await caught('registerUnidentifiedUser', loginVisitor);
}

/**
 * The service opens for nobody whom it does not know at least as a visitor. A member is made known once more when that has
 * failed before: their questions would reach the support without a name.
 */
async function makeKnown(): Promise<void> {
  const { userId } = store.getState().user.user;
  const isVisitor = syncStore.get(VISITOR_KEY) !== null;
  if (userId && (isVisitor || !(await helpCentre.isLoggedIn()))) await soon(identify(userId));
  if (!(await helpCentre.isLoggedIn())) await loginVisitor();
}

const open = (functionName: string, show: () => Promise<unknown>, fileName?: string) =>
  caught(functionName, () => makeKnown().then(show), fileName);

export const intercom = {
  identify: (userId?: string | null): Promise<void> => caught('identify', () => identify(userId)),
  logout: (): Promise<void> => caught('logout', () => helpCentre.logout()),
  showMessenger: (): Promise<void> => open('showMessenger', () => helpCentre.showMessenger()),
  showHelpCenter(): void {
    void open('showHelpCenter', () => helpCentre.showHelpCenter(), 'intercom/help-center');
  },
  showArticle: (id: string): Promise<void> =>
    open('showArticle', () => helpCentre.showArticle(id), 'intercom/help-center'),
};
