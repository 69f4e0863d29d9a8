import { graphqlClient } from '@/api/graphql/client';
import { socialContext } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { getGraphQLError } from '@/api/graphqlErrors';
import { logError } from '@/api/logger';
import { currentSession, ofSession, requireSession, SessionOverError } from '@/api/sessionState';
import { ClientError } from '@/errors';
import { asyncStore } from '@/platform/asyncStore';
import { deviceContacts } from '@/platform/deviceContacts';
import type { DeviceContact } from '@/store/records/contacts';
import { store } from '@/store/store';
import { md5 } from '@/utils/md5';
import { isOld } from '../app/useKeepFresh';
import { markMilestoneCompleted } from '../challenges/useCompleteFiveDollarMilestone';
import { GET_USER_DEVICE_CONTACTS, SYNC_USER_DEVICE_CONTACTS } from './contactDocuments';
import { type ContactEdge, type ReadContacts, readContacts, withEdges } from './contactRecords';

const fileName = 'useDeviceContact';
const CHECKSUM_KEY = 'CONTACT_CHECKSUM';

/** Hashes can be tried out, so nobody keeps a record of them. */
const context = { ...socialContext, shouldOmitLogging: true };
const silently = { showNotification: false };

async function heldChecksum(): Promise<string | null> {
  try {
    return await asyncStore.get(CHECKSUM_KEY);
  } catch (error) {
    logError(error, { fileName, functionName: 'getItem' });
    return null;
  }
}

/** What the backend said last, and of which address book. It is long for whoever knows many people. */
const lastAnswer = ofSession(
  () => ({}) as { checksum?: string; at?: number; edges?: readonly ContactEdge[] },
);

/** Sends the hashes unless the backend has just these. Only a confirmed upload counts. */
async function upload(owners: ReadContacts['owners'], checksum: string, session: number): Promise<void> {
  if ((await heldChecksum()) === checksum) return;
  requireSession(session);
  const { data } = await graphqlClient.mutate({
    mutation: SYNC_USER_DEVICE_CONTACTS,
    variables: withErrorOptions({ contacts: [...owners.keys()] }, silently),
    context,
  });
  if (data?.syncUserDeviceContacts?.success) await asyncStore.set(CHECKSUM_KEY, checksum);
}

/** What the backend knows of the contacts. Without it they show all the same. */
async function getUserContactsFromService(
  owners: ReadContacts['owners'],
  session: number,
  isAnew: boolean,
): Promise<readonly ContactEdge[]> {
  if (owners.size === 0) {
    throw new ClientError('Sorry, we’re having trouble accessing your contacts right now.', {
      user_friendly: true,
    });
  }
  const checksum = md5(`${store.getState().user.user.userId}${[...owners].join(',')}`);
  const held = lastAnswer();
  if (!isAnew && held.edges && held.checksum === checksum && !isOld(held.at ?? 0)) return held.edges;
  try {
    await upload(owners, checksum, session);
    requireSession(session);
    const { data, error } = await graphqlClient.query({
      query: GET_USER_DEVICE_CONTACTS,
      variables: withErrorOptions({}, silently),
      // The cache would tell what held before this upload.
      fetchPolicy: 'no-cache',
      // One contact that fails takes none of the others with it.
      errorPolicy: 'all',
      context,
    });
    const edges = data?.userContactEdgesByAuth?.filter(Boolean) ?? held.edges ?? [];
    if (error) logError(error, { fileName, functionName: 'getUserContactsFromService' });
    else Object.assign(held, { checksum, at: Date.now(), edges });
    return edges;
  } catch (error) {
    if (error instanceof SessionOverError) throw error;
    logError(error, {
      fileName,
      functionName: 'getUserContactsFromService',
      loggerMsg: 'syncUserDeviceContacts',
    });
    return held.edges ?? [];
  }
}

/** At every sync: the backend counts it once, and may have had no such step open before. */
async function completeShareContactsMilestone(): Promise<void> {
  try {
    await markMilestoneCompleted('SHARE_CONTACTS');
  } catch (error) {
    logError(error, {
      fileName,
      functionName: 'completeShareContactsMilestone',
      loggerMsg: 'Error while completing share contacts milestone.',
    });
  }
}

/** Whoever was invited while the backend was asked stays invited, though its answer does not know it yet. */
function stillInvited() {
  const { allContacts } = store.getState().contacts;
  const invited = new Set(allContacts.flatMap((held) => (held.contactInvited ? [held.recordID] : [])));
  return (contact: DeviceContact): DeviceContact =>
    invited.has(contact.recordID) ? { ...contact, contactInvited: true } : contact;
}

async function sync(isAnew: boolean): Promise<void> {
  const session = currentSession();
  /** Each step is the member's who began it. */
  const report = (action: Parameters<typeof store.dispatch>[0]) => {
    requireSession(session);
    store.dispatch(action);
  };
  try {
    report({ type: 'SET_DEVICE_CONTACTS_LOADING', loading: true });
    const read = await readContacts(await deviceContacts.readAll(), store.getState().user.user);
    report({ type: 'SET_DEVICE_CONTACTS', contacts: read.contacts });
    // What is only brought up to date shows no sign of it.
    if (isAnew || !lastAnswer().edges) report({ type: 'SET_CONTACT_QUERY_LOADING' });
    const edges = await getUserContactsFromService(read.owners, session, isAnew);
    requireSession(session);
    void completeShareContactsMilestone();
    report({ type: 'SET_DEVICE_CONTACTS', contacts: withEdges(read, edges).map(stillInvited()) });
    report({ type: 'SET_DEVICE_CONTACTS_ERROR', error: null });
    report({ type: 'SET_DEVICE_CONTACTS_LOADING', loading: false });
  } catch (error) {
    if (session !== currentSession()) return;
    logError(error, {
      fileName,
      functionName: 'getContactsFromDevice',
      loggerMsg: 'Error get/sync user device contacts.',
    });
    const message = getGraphQLError(error)?.message ?? (error as Error | undefined)?.message;
    store.dispatch({ type: 'SET_DEVICE_CONTACTS_ERROR', error: message || true });
    store.dispatch({ type: 'SET_DEVICE_CONTACTS_LOADING', loading: false });
  }
}

const syncs = ofSession(() => ({}) as { running?: Promise<void> });

/**
 * Reads the phone's address book into the store, with what the backend knows of each contact. Only hashes leave the phone.
 * Whoever asks while it runs gets the same run. For some minutes the backend is only asked again about a changed address
 * book, or `isAnew`.
 */
export async function getContactsFromDevice(isAnew = false): Promise<void> {
  const own = syncs();
  own.running ??= sync(isAnew).finally(() => {
    own.running = undefined;
  });
  await own.running;
}

const operations = { getContactsFromDevice };

export const useDeviceContact = () => operations;
