import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { isRefusal } from '@/api/isRefusal';
import { memberFetch, memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { waitBeforeRetry } from '@/api/rest';
import { currentSession, forceLogout, SessionOverError } from '@/api/sessionState';
import { ClientError } from '@/errors';
import { getErrorStatus } from '@/errors/errorRecords';
import { isProven, type User } from '@/store/records/member';
import { store } from '@/store/store';
import { delay } from '@/utils/dates';
import { IS_IOS } from '@/utils/device';
import { soon } from '@/utils/within';
import { loadFundingSources } from '../funding/loadFundingSources';
import { loadUntil } from '../generic/savedLately';
import { getUserByAuth, hasPassed } from '../session/loadMember';
import { hasDocumentVerificationStatus } from './documentStatus';

/** AUTH links a bank account, IDV shows who the member is. */
export type PlaidProduct = 'AUTH' | 'IDV';

export interface PlaidToken {
  product?: PlaidProduct;
  /** A known connection, whose login is to be renewed. */
  plaidCredentialId?: string;
  isKYC?: boolean;
}

const links = '/payment-management/bank-account/plaid';
const fileName = 'usePlaid';
const device_os = IS_IOS ? 'IOS' : 'ANDROID';

/** Whoever opens the pages asks again, so a single failure is logged and not told. */
async function askForToken(kind: 'create' | 'update', body: object): Promise<string | undefined> {
  const session = currentSession();
  try {
    const options = { method: 'POST', body: { device_os, ...body }, retryLimit: 0 } as const;
    const answer = await memberRequest<{ token?: string }>(`${links}/${kind}-token`, options);
    if (!answer?.token) throw new ClientError(`Cannot get PLAID::${kind.toUpperCase()}-client token`);
    return answer.token;
  } catch (error) {
    if (getErrorStatus(error) === 401) forceLogout(session);
    else {
      const functionName = kind === 'create' ? 'createPlaidToken' : 'updatePlaidToken';
      const loggerMsg = `Error get plaid ${kind} token.`;
      parseError(error, { showNotification: false, loggerDetails: { fileName, functionName, loggerMsg } });
    }
    return undefined;
  }
}

/** What opens the bank-link service's pages. Nothing when it cannot be had. */
export const getPlaidToken = ({ product = 'AUTH', plaidCredentialId, isKYC }: PlaidToken) =>
  plaidCredentialId
    ? askForToken('update', { plaid_credential_id: plaidCredentialId })
    : askForToken('create', { product_type: product, isKYC });

/** Tells the backend that a connection works that it took for broken. Never rejects. */
export async function updatePlaidLinkStatus(plaidCredentialId?: string): Promise<void> {
  const session = currentSession();
  try {
    const body = { plaid_credential_id: plaidCredentialId };
    await memberFetch(`${links}/update-status`, { method: 'PATCH', body });
    riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_UPDATED);
    await soon(loadFundingSources());
  } catch (error) {
    if (getErrorStatus(error) === 401) forceLogout(session);
    const loggerMsg = 'Error get plaid link status.';
    parseError(error, { loggerDetails: { fileName, functionName: 'updatePlaidLinkStatus', loggerMsg } });
  }
}

const REPEATS = 4;

/** What was refused once is refused again. */
const isFinal = (error: unknown) => error instanceof SessionOverError || isRefusal(error);

/**
 * Whether the member is verified, and nothing while the backend knows of no ID but those of `before`: the member as they were when
 * they showed this one.
 */
async function outcomeByRecord(before: User, isKYC?: boolean): Promise<boolean | undefined> {
  const member = await getUserByAuth();
  const wasVerified = (id: string) =>
    before.userVerificationsByUserIdList?.some(
      (each) => each.verificationId === id && each.status === 'VERIFIED',
    );
  const ids = member?.userVerificationsByUserIdList?.filter(
    ({ verificationId, status }) => status !== 'VERIFIED' || !wasVerified(verificationId),
  );
  if (hasDocumentVerificationStatus(ids, 'VERIFIED')) return true;
  if (hasDocumentVerificationStatus(ids, 'PENDING')) return false;
  // Whoever had passed by digits before has shown nothing by that.
  return isKYC && !isProven(before) && hasPassed(member) ? true : undefined;
}

/** Their record may be some seconds behind the report. */
async function findOutcome(before: User, isKYC?: boolean): Promise<boolean | undefined> {
  let outcome: boolean | undefined;
  await loadUntil(
    () => outcome !== undefined,
    async () => {
      outcome = await outcomeByRecord(before, isKYC);
    },
  );
  return outcome;
}

/**
 * Names the visit on which the member has shown their ID and face, and answers whether they are verified at once. They
 * will not show them twice for a lost answer: the report is repeated, and counts once. Rejects when nothing helps.
 */
export async function reportIdentity(
  linkSessionId: string,
  isKYC?: boolean,
  repeats = 0,
  before = store.getState().user.user,
): Promise<boolean> {
  try {
    const body = { referenceID: linkSessionId, documentType: 'GOVERNMENT_ID', isKYC };
    return (await memberRequest<unknown>('/user/plaid-identity', { method: 'POST', body })) === 'success';
  } catch (error) {
    // The report whose answer got lost may have counted, and the repeat be refused for it.
    const outcome = repeats > 0 && isRefusal(error) ? await findOutcome(before, isKYC) : undefined;
    if (outcome !== undefined) return outcome;
    if (repeats >= REPEATS || isFinal(error)) throw error;
  }
  await delay(waitBeforeRetry(repeats));
  return reportIdentity(linkSessionId, isKYC, repeats + 1, before);
}
