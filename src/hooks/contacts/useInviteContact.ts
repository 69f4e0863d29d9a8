import { showAlert } from '@/api/alerts';
import { graphqlClient } from '@/api/graphql/client';
import { socialContext } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { deviceInfo } from '@/platform/deviceInfo';
import { shareTarget } from '@/platform/shareTarget';
import { smsComposer } from '@/platform/smsComposer';
import type { DeviceContact } from '@/store/records/contacts';
import { store } from '@/store/store';
import { md5 } from '@/utils/md5';
import { inviteMessage, type ReferralLink, selectReferralLink } from '../network/referralLink';
import { getAndUpdateSeatsToRedux } from '../session/useAccountSeats';
import { INVITE_USER_CONTACT } from './contactDocuments';

/** The link may have been missing when the session was loaded. */
async function referralLink(): Promise<ReferralLink | undefined> {
  const held = selectReferralLink(store.getState());
  if (held) return held;
  await getAndUpdateSeatsToRedux();
  return selectReferralLink(store.getState());
}

/** Answers whether the member has sent it, as far as the phone tells. */
async function compose(link: ReferralLink, recipient: string): Promise<boolean> {
  const { url, ...texts } = inviteMessage(link);
  const whole = `${texts.message}${url}`;
  if (recipient.includes('@')) {
    const { success } = await shareTarget.open({ target: 'email', ...texts, message: whole, recipient });
    return success;
  }
  if (deviceInfo.os === 'ios') return (await smsComposer.open({ recipient, body: whole })).sent;
  return (await shareTarget.open({ target: 'sms', ...texts, url, recipient })).success;
}

/** The backend learns who was invited by a hash alone. */
async function reportInvite(recordId: string, recipient: string): Promise<void> {
  const session = currentSession();
  try {
    const { data } = await graphqlClient.mutate({
      mutation: INVITE_USER_CONTACT,
      variables: withErrorOptions({ contactHash: md5(recipient) }, { showNotification: false }),
      context: { ...socialContext, shouldOmitLogging: true },
    });
    if (data?.inviteContact?.success && session === currentSession())
      store.dispatch({ type: 'SET_CONTACT_INVITED', recordId });
  } catch {
    // The client has logged it. The contact can be invited again.
  }
}

/** Invites one contact by one of their numbers or addresses, as the phone's own message or e-mail. */
export async function inviteContact(recordId: string, recipient: string, onSent?: () => void): Promise<void> {
  const link = await referralLink();
  if (!link) {
    showAlert({
      level: ZeltoNotificationLevel.DANGER,
      message: 'Your invite link is not ready yet. Please try again later.',
    });
    return;
  }
  try {
    if (await compose(link, recipient)) onSent?.();
  } catch (error) {
    tellCouldNot(error, 'open your messages');
    logErrorMessage({
      fileName: 'useInviteContact.js',
      functionName: 'inviteContact',
      loggerMsg: 'Invite send error.',
    });
    return;
  }
  void reportInvite(recordId, recipient);
}

/** Invites at once by the only number or address; of several, a sheet lets the member choose. */
export function inviteOrChoose(contact: DeviceContact): void {
  const [only, ...more] = contact.contactMethods ?? [];
  if (more.length > 0) {
    store.dispatch({ type: 'SET_INVITE_CONTACT_MODAL', shouldShowModal: true, inviteTarget: contact });
  } else if (only?.formatted) void inviteContact(contact.recordID, only.formatted);
}

const operations = { inviteContact, inviteOrChoose };

export const useInviteContact = () => operations;
