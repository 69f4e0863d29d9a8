import { jwtVerify, SignJWT } from 'jose';
import { Refusal } from '../refusal.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';
import type { Member, MembersState } from './members.ts';
import type { SettingsState } from './settings.ts';

export interface SessionsState {
  revokedSessions: Set<string>;
  /** How often a session had been renewed when the refresh token came that was used last: those from before have ended. */
  renewals: Map<string, number>;
}

declare module './world.ts' {
  interface World extends SessionsState {}
}

export const domain: Domain<SessionsState> = {
  empty: () => ({ revokedSessions: new Set(), renewals: new Map() }),
};

/**
 * Signs nothing but play money, and stays the same so that an app that is signed in survives a restart of the
 * sandbox.
 */
const signingKey = new TextEncoder().encode('the sandbox signs tokens for seeded members only');

const REFRESH_DAYS = 90;

export interface Session {
  sessionId: string;
  /** The account that the member acts as in this session. */
  accountId: string;
  deviceId: string;
  openedAt: number;
  renewals: number;
}

export interface SignedIn {
  member: Member;
  session: Session;
}

type TokenKind = 'access' | 'refresh' | 'phone-change';

const secondsNow = () => Math.floor(Date.now() / 1000);

function sign(
  kind: TokenKind,
  claims: Record<string, string>,
  seconds: number,
  issuedAt = secondsNow(),
): Promise<string> {
  return new SignJWT({ ...claims, kind })
    .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
    .setIssuedAt(issuedAt)
    .setExpirationTime(secondsNow() + seconds)
    .sign(signingKey);
}

async function verify(kind: TokenKind, token: string | undefined): Promise<Record<string, string>> {
  try {
    const { payload } = await jwtVerify(token ?? '', signingKey, { algorithms: ['HS256'] });
    if (payload.kind === kind) return payload as Record<string, string>;
  } catch {
    // Whatever is wrong with the token, the caller learns only that it does not count.
  }
  throw new Refusal(401, 'Please sign in.');
}

function claimsOf(member: Member, session: Session) {
  return {
    user_id: member.userId,
    account_id: session.accountId,
    session_id: session.sessionId,
    device_id: session.deviceId,
    opened_at: String(session.openedAt),
    renewals: String(session.renewals),
  };
}

const signAccess = (world: SettingsState, member: Member, session: Session, issuedAt?: number) =>
  sign('access', claimsOf(member, session), world.settings.accessTokenSeconds, issuedAt);

const signRefresh = (member: Member, session: Session) =>
  sign('refresh', claimsOf(member, session), REFRESH_DAYS * 86_400);

export async function openSession(world: SettingsState, member: Member, deviceId: string) {
  const session = {
    sessionId: newId(),
    accountId: member.actingAccountId,
    deviceId,
    openedAt: Date.now(),
    renewals: 0,
  };
  return {
    accessToken: await signAccess(world, member, session),
    refreshToken: await signRefresh(member, session),
  };
}

async function requireToken(
  world: MembersState,
  kind: TokenKind,
  token: string | undefined,
): Promise<SignedIn> {
  const claims = await verify(kind, token);
  const member = world.members.get(claims.user_id ?? '');
  if (!member) throw new Refusal(401, 'Please sign in.');
  const session = {
    sessionId: claims.session_id ?? '',
    accountId: claims.account_id ?? '',
    deviceId: claims.device_id ?? '',
    openedAt: Number(claims.opened_at ?? 0),
    renewals: Number(claims.renewals ?? 0),
  };
  return { member, session };
}

export const requireAccess = (world: MembersState, token: string | undefined) =>
  requireToken(world, 'access', token);

export async function refreshAccess(
  world: SessionsState & MembersState & SettingsState,
  refreshToken: unknown,
): Promise<{ accessToken: string; refreshToken?: string }> {
  const { member, session } = await requireToken(world, 'refresh', String(refreshToken));
  const { sessionId, renewals, openedAt } = session;
  const isReplaced = renewals < (world.renewals.get(sessionId) ?? 0);
  if (isReplaced || world.revokedSessions.has(sessionId) || openedAt < member.signedOutAt)
    throw new Refusal(401, 'Please sign in again.');
  // Dated back, so that a service whose clock is slow takes it at once.
  const accessToken = await signAccess(world, member, session, secondsNow() - 30);
  if (!member.renewsRefreshTokens) return { accessToken };
  // An answer can get lost, so the old one counts until the new one has been used.
  world.renewals.set(sessionId, renewals);
  return { accessToken, refreshToken: await signRefresh(member, { ...session, renewals: renewals + 1 }) };
}

/** From now on the session's refresh token is worth nothing; its access token runs out by itself. */
export function endSession(world: SessionsState, session: Session): void {
  world.revokedSessions.add(session.sessionId);
}

export function endAllSessions(member: Member): void {
  member.signedOutAt = Date.now();
}

/** The token in a "your phone number changes" link. The new number stays on the server. */
export const signPhoneChange = (member: Member, phoneNumber: string) =>
  sign('phone-change', { user_id: member.userId, phone_number: phoneNumber }, 86_400);

export async function requirePhoneChange(world: MembersState, token: string | undefined) {
  const claims = await verify('phone-change', token);
  const member = world.members.get(claims.user_id ?? '');
  if (!member || !claims.phone_number) throw new Refusal(401, 'This link is no longer valid.');
  return { member, phoneNumber: claims.phone_number };
}
