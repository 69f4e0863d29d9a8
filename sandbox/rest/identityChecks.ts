import { Hono } from 'hono';
import { type Call, type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { Refusal, refuse } from '../refusal.ts';
import { bankAccountsOf, loginOf } from '../world/bankAccounts.ts';
import { issueTicket, spendTicket } from '../world/bankLinks.ts';
import { lookAt, submitJob } from '../world/documentJobs.ts';
import { checkDigits, passByDocument } from '../world/identityChecks.ts';
import { newId } from '../world/ids.ts';
import { notYours } from '../world/ownership.ts';
import type { World } from '../world/world.ts';

const bankLinks = '/payment-management/bank-account/plaid';

function requireSystem(name: unknown): void {
  if (name !== 'IOS' && name !== 'ANDROID') throw refuse('ARG-0001');
}

/** Only accounts that were linked in the older way have such a credential. */
function loginBehind(world: World, session: { accountId: string }, credentialId: unknown) {
  const account = bankAccountsOf(world, session).find((each) => each.plaidCredentialId === credentialId);
  if (!account || !credentialId) throw notYours();
  return loginOf(world, account);
}

/** How members prove who they are. */
export function identityChecks() {
  const routes = new Hono<Env>();

  routes.post('/user/cip/verify', async (c) => {
    const { member } = await requireMember(c);
    const { last4SSN } = await fieldsOf(c);
    if (typeof last4SSN !== 'string' || !/^\d{4}$/.test(last4SSN)) throw refuse('ARG-0001');
    return c.json(checkDigits(worldOf(c), member, last4SSN));
  });

  /** Opens the bank-link service's pages: those on which a member shows an ID, or those of a bank. */
  routes.post(`${bankLinks}/create-token`, async (c) => {
    const { session } = await requireMember(c);
    const { device_os, product_type } = await fieldsOf(c);
    requireSystem(device_os);
    if (product_type !== 'IDV' && product_type !== 'AUTH') throw refuse('ARG-0001');
    const step = product_type === 'IDV' ? 'identityPages' : 'pages';
    return c.json({ token: issueTicket(worldOf(c), session, step, {}) });
  });

  routes.post(`${bankLinks}/update-token`, async (c) => {
    const { session } = await requireMember(c);
    const { device_os, plaid_credential_id } = await fieldsOf(c);
    requireSystem(device_os);
    const login = loginBehind(worldOf(c), session, plaid_credential_id);
    return c.json({ token: issueTicket(worldOf(c), session, 'pages', { login }) });
  });

  /** The bank says that the login works after all. */
  routes.patch(`${bankLinks}/update-status`, async (c) => {
    const { session } = await requireMember(c);
    const { plaid_credential_id } = await fieldsOf(c);
    loginBehind(worldOf(c), session, plaid_credential_id).loginExpired = false;
    return c.json({});
  });

  /** The phone names a visit to the identity pages; what came of it, the backend knows from the service. */
  routes.post('/user/plaid-identity', async (c) => {
    const { member, session } = await requireMember(c);
    const { referenceID, documentType } = await fieldsOf(c);
    if (documentType !== 'GOVERNMENT_ID') throw refuse('ARG-0001');
    const { isCertain } = spendTicket(worldOf(c), session, 'identified', referenceID);
    const status = isCertain ? 'VERIFIED' : 'PENDING';
    member.verifications.push({ verificationId: newId(), verificationType: documentType, status });
    if (isCertain) passByDocument(worldOf(c), member);
    else if (!member.kycStatus.startsWith('PASS')) member.kycStatus = 'SOFT_DECLINE';
    return c.json(isCertain ? 'success' : 'pending');
  });

  /** What the phone photographed. The capture service has looked at it, whatever the phone says. */
  const documents = async (c: Call, status: 'PENDING' | 'FAILED') => {
    const { member } = await requireMember(c);
    const { verificationJobID, documentType } = await fieldsOf(c);
    // A repeat whose first answer was lost submits nothing new.
    if (status === 'PENDING' && !submitJob(worldOf(c), verificationJobID)) return c.json({});
    const verificationType = String(documentType ?? 'GOVERNMENT_ID');
    member.verifications.push({ verificationId: newId(), verificationType, status });
    return c.json({});
  };
  routes.post('/user/verification/document/submit', (c) => documents(c, 'PENDING'));
  routes.post('/user/verification/document/attempt', (c) => documents(c, 'FAILED'));

  return routes;
}

/** The service that looks at photographed documents, which is a host of its own outside the sandbox. */
export function documentChecks() {
  const routes = new Hono<Env>();
  routes.post('/api/documents/pictures', async (c) => {
    if (!c.req.header('x-public-key')) throw new Refusal(401, 'Unknown app.');
    const { jobId, type, picture } = await fieldsOf(c);
    return c.json(lookAt(worldOf(c), jobId, type, picture));
  });
  return routes;
}
