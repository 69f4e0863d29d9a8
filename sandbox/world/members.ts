import { type CountryCode, isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { Refusal, refuse } from '../refusal.ts';
import type { Domain } from './domain.ts';
import type { NotificationChoices } from './notifications.ts';
import type { PendingAction } from './pendingActions.ts';

export interface Member {
  userId: string;
  userName: string;
  firstName: string | null;
  lastName: string | null;
  emailAddress: string | null;
  emailAddressVerified: boolean;
  phoneNumber: string;
  phoneNumberVerified: boolean;
  dateOfBirth: string | null;
  createdAt: string;
  password: string | null;
  mustChangePassword: boolean;
  /** Signs in on any phone without the code that a new phone asks for. */
  knownEverywhere: boolean;
  appleId: string | null;
  googleId: string | null;
  facebookId: string | null;
  trustStatus: 'PASS' | 'REVIEW' | 'FAIL' | 'PENDING_DOCUMENTS' | 'LOCKED';
  kycStatus: string;
  amlStatus: string;
  requireCipVerification: boolean;
  allowCreditReporting: boolean;
  privateMode: 'PUBLIC' | 'PRIVATE' | 'INVITE';
  preferredMccId: string | null;
  referredLinkParams: unknown;
  tags: string[];
  verifications: { verificationId: string; verificationType: string; status: string }[];
  accountId: string;
  businesses: BusinessMembership[];
  addresses: Address[];
  /** Kinds of funding source that may not pay at all. */
  blockedPaymentTypes: string[];
  /** Venmo knows the member by the phone number of this service. */
  venmoLinked: boolean;
  notifications: NotificationChoices;
  inbox: PendingAction[];
  /** Steps of the account set-up that the app reported, or that leave no other trace. */
  setUpSteps: string[];
  setUpPaidAt: string | null;
  /** Also has the steps that not everybody can take, so that their pages can be tried. */
  hasEverySetUpStep: boolean;
  /** Each renewal of a session brings a new refresh token, and the old one ends. */
  renewsRefreshTokens: boolean;
  /** Other services have made nothing for them: neither campaigns nor a reward challenge of this year. */
  hasLeast: boolean;
  /** The wallet shows a change some seconds later. */
  walletIsBehind: boolean;
  /** Others’ network lists leave them out once a page is cut, which is short then. */
  isLeftOut: boolean;
  /** Sessions opened before this moment cannot be refreshed. */
  signedOutAt: number;
  /** The account that the member last acted as. */
  actingAccountId: string;
  pin: {
    digits: string | null;
    wrongTries: number;
    /** Until when a new PIN may replace the old one: a password or a code proved the member. */
    provenUntil: number;
  };
  deletionRequestedAt: string | null;
}

const identityDocuments = ['GOVERNMENT_ID', 'PASSPORT', 'DRIVER_LICENSE'];

export interface Address {
  addressId: string;
  type: 'LEGAL' | 'BILLING' | 'BANK_ACCOUNT';
  streetAddressLine1: string;
  streetAddressLine2: string | null;
  city: string;
  state: string;
  postalCode: string;
  country: string;
}

export interface BusinessMembership {
  businessAccountId: string;
  businessId: string;
  businessName: string;
  title: string | null;
  ownershipPercentage: number | null;
  ownerSince: string | null;
  accountId: string;
}

export interface MembersState {
  members: Map<string, Member>;
}

declare module './world.ts' {
  interface World extends MembersState {}
}

export const domain: Domain<MembersState> = {
  empty: () => ({ members: new Map() }),
};

/** The one way in which numbers are stored and compared, however they were typed. */
export function normalPhone(text: string, country?: unknown): string | undefined {
  const region = isSupportedCountry(String(country)) ? (country as CountryCode) : 'US';
  const parsed = parsePhoneNumberFromString(text, region);
  return parsed?.isValid() ? parsed.number : undefined;
}

const normalEmail = (text: string) => text.trim().toLowerCase();

export function findByEmail(world: MembersState, email: string): Member | undefined {
  const wanted = normalEmail(email);
  return [...world.members.values()].find((member) => member.emailAddress === wanted);
}

export function findByPhone(world: MembersState, phone: string): Member | undefined {
  const wanted = normalPhone(phone);
  if (!wanted) return undefined;
  return [...world.members.values()].find((member) => member.phoneNumber === wanted);
}

/** A login is an e-mail address or a phone number. */
export function findByLogin(world: MembersState, login: string): Member | undefined {
  return login.includes('@') ? findByEmail(world, login) : findByPhone(world, login);
}

/** For whom a test or a person names to the sandbox. */
export function requireLogin(world: MembersState, login: unknown): Member {
  const member = findByLogin(world, String(login));
  if (!member) throw new Refusal(404, `No member ${login}.`);
  return member;
}

/** Four digits prove who a member is too, and leave this as it was. */
export const hasVerifiedId = ({ verifications }: Member): boolean =>
  verifications.some(
    ({ verificationType, status }) => status === 'VERIFIED' && identityDocuments.includes(verificationType),
  );

/** Every account the member may act as, the personal one first. */
export function accountIdsOf(member: Member): string[] {
  return [member.accountId, ...member.businesses.map((business) => business.accountId)];
}

/** Who stands behind an account: it can be a business's. */
export function memberBehind(world: MembersState, accountId: string | undefined): Member | undefined {
  if (!accountId) return undefined;
  return [...world.members.values()].find((member) => accountIdsOf(member).includes(accountId));
}

export function ownersOf(world: MembersState, { seatOwnerId }: { seatOwnerId: string }): Member[] {
  const owner = memberBehind(world, seatOwnerId);
  return owner ? [owner] : [];
}

export function requireName(value: unknown): string {
  const name = typeof value === 'string' ? value.trim() : '';
  if (!name || name.length > 100) throw refuse('US-0006');
  return name;
}

export function requirePassword(value: unknown): string {
  if (typeof value !== 'string' || value.length < 6) throw refuse('ARG-0001');
  return value;
}

export function requireFreeEmail(world: MembersState, value: unknown, except?: Member): string {
  const email = typeof value === 'string' ? normalEmail(value) : '';
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) || email.length > 320) throw refuse('US-0005');
  const owner = findByEmail(world, email);
  if (owner && owner !== except) throw refuse('AUTH-0027');
  return email;
}

/** What nobody else may learn of a member, as it stands before anything is known. */
export function nothingPrivate() {
  return {
    dateOfBirth: null,
    preferredMccId: null,
    referredLinkParams: null,
    tags: [],
    verifications: [],
    businesses: [],
    addresses: [],
    blockedPaymentTypes: [],
    venmoLinked: false,
    inbox: [],
    setUpSteps: [],
    pin: { digits: null, wrongTries: 0, provenUntil: 0 },
    trustStatus: 'PASS',
    kycStatus: 'NOT_REQUIRED',
    amlStatus: 'PASS',
    requireCipVerification: false,
    allowCreditReporting: false,
  } satisfies Partial<Member>;
}

/** What a member may learn of someone else. */
export const asSeenByOthers = (member: Member): Member => ({
  ...member,
  ...nothingPrivate(),
  businesses: [],
  emailAddress: null,
  phoneNumber: '',
});

/** As whom a member stands before others with one of their accounts: a business has its own name, and no way to its owner. */
export function faceOf(member: Member, accountId: string): Member {
  const business = member.businesses.find((each) => each.accountId === accountId);
  if (!business) return member;
  const { businessName } = business;
  const names = { userName: businessName, firstName: businessName, lastName: null };
  return { ...asSeenByOthers(member), ...names, userId: '', accountId };
}

/** Members know everything about themselves. */
export const seenBy = (viewer: Member, member: Member) =>
  member === viewer ? member : asSeenByOthers(member);
