import { billingAddressOf } from './addresses.ts';
import {
  addBankAccount,
  type BankAccount,
  type BankAccountsState,
  type BankLogin,
  bankAccountsOf,
  openBankLogin,
} from './bankAccounts.ts';
import { bankLogos } from './bankLogo.ts';
import type { Domain } from './domain.ts';
import { newId, newSecret, seedId } from './ids.ts';
import type { Member } from './members.ts';
import { notYours } from './ownership.ts';
import type { World } from './world.ts';

/**
 * The identity service keeps what opens a bank. The phone carries tickets in its place: each is good for the next step
 * alone, once, and for the account that was given it.
 */
interface TicketsState {
  bankLinkTickets: Map<string, Ticket>;
}

export type BankLinksState = BankAccountsState & TicketsState;

declare module './world.ts' {
  interface World extends TicketsState {}
}

export const domain: Domain<TicketsState> = { empty: () => ({ bankLinkTickets: new Map() }) };

interface Steps {
  /** Lets a link begin as the renewal of this login. */
  renewal: { login: BankLogin };
  /** Opens the bank's pages. */
  pages: { login?: BankLogin };
  /** What the member did on the bank's pages. */
  signedIn: { login?: BankLogin; choice: BankChoice };
  exchanged: { login?: BankLogin; choice: BankChoice; itemId: string };
  /** Opens the pages on which a member shows an identity document and their face. */
  identityPages: object;
  /** What the member did there. */
  identified: IdentityChoice;
}
type Step = keyof Steps;
type Ticket = { [S in Step]: { step: S; accountId: string; facts: Steps[S] } }[Step];

/** What a member picks on the bank's pages, and what a person wants to go wrong. */
export interface BankChoice {
  bank: keyof typeof bankLogos;
  account: keyof typeof bankProducts;
  needsAddress: boolean;
  yieldsNoAccount: boolean;
  loginBreaks: boolean;
}

export interface IdentityChoice {
  /** Otherwise a person has to look at the pictures. */
  isCertain: boolean;
}

export const banks = Object.keys(bankLogos) as (keyof typeof bankLogos)[];

const bankProducts = {
  CHECKING: { accountName: 'Everyday Checking', cents: 126_480 },
  SAVING: { accountName: 'Rainy Day Savings', cents: 530_000 },
} as const;

type Holder = { accountId: string };

export function issueTicket<S extends Step>(
  world: BankLinksState,
  { accountId }: Holder,
  step: S,
  facts: Steps[S],
): string {
  const token = newSecret();
  world.bankLinkTickets.set(token, { step, accountId, facts } as Ticket);
  return token;
}

/** The bank's pages know no member: whoever holds a ticket for them may open them. */
export function readPagesTicket(world: BankLinksState, token: unknown) {
  const ticket = world.bankLinkTickets.get(String(token));
  if (ticket?.step !== 'pages') throw notYours();
  return ticket;
}

/** Whether the ticket opens the identity pages, in place of a bank's. */
export const isForIdentity = (world: BankLinksState, token: unknown) =>
  world.bankLinkTickets.get(String(token))?.step === 'identityPages';

/** The member shows who they are. Answers the name of that visit, which counts once and for this account alone. */
export function showIdentity(world: BankLinksState, token: unknown, choice: IdentityChoice): string {
  const ticket = world.bankLinkTickets.get(String(token));
  if (ticket?.step !== 'identityPages') throw notYours();
  world.bankLinkTickets.delete(String(token));
  return issueTicket(world, ticket, 'identified', choice);
}

export function spendTicket<S extends Step>(
  world: BankLinksState,
  { accountId }: Holder,
  step: S,
  token: unknown,
): Steps[S] {
  const ticket = world.bankLinkTickets.get(String(token));
  if (ticket?.step !== step || ticket.accountId !== accountId) throw notYours();
  world.bankLinkTickets.delete(String(token));
  return ticket.facts as Steps[S];
}

export function ownBankLogin(world: BankLinksState, { accountId }: Holder, memberId: unknown): BankLogin {
  const login = world.bankLogins.find((each) => each.accountId === accountId && each.memberId === memberId);
  if (!login) throw notYours();
  return login;
}

/** The bank of a login that is renewed. */
export const bankOf = (login?: BankLogin) => banks.find((bank) => bank === login?.institutionName);

/** The member signs in at the bank and picks an account there. */
export function signInAtBank(world: BankLinksState, token: unknown, choice: Partial<BankChoice>): string {
  const { accountId, facts } = readPagesTicket(world, token);
  world.bankLinkTickets.delete(String(token));
  return issueTicket(world, { accountId }, 'signedIn', {
    login: facts.login,
    choice: {
      account: 'CHECKING',
      needsAddress: false,
      yieldsNoAccount: false,
      loginBreaks: false,
      ...choice,
      bank: bankOf(facts.login) ?? choice.bank ?? 'First Harbor Bank',
    },
  });
}

/** What the member has at a bank: a checking and a savings account, linked already or not. */
export function accountsAt(world: BankLinksState, holder: Holder, bank: BankChoice['bank']) {
  const login = loginAt(world, holder, bank);
  const held = bankAccountsOf(world, holder).filter(
    (each) => each.bankInstitutionAuthId === login?.bankInstitutionAuthId,
  );
  return Object.entries(bankProducts).map(([kind, product]) => {
    const type = kind as BankChoice['account'];
    const digits =
      Number.parseInt(seedId(`${type} of ${holder.accountId} at ${bank}`).slice(0, 8), 16) % 10_000;
    const linked = held.find((each) => each.type === type);
    return { type, linked, lastFour: String(digits).padStart(4, '0'), ...product, ...linked };
  });
}

const loginAt = (world: BankLinksState, { accountId }: Holder, bank: BankChoice['bank']) =>
  world.bankLogins.find((each) => each.accountId === accountId && each.institutionName === bank);

/** Turns what the member did at the bank into an account of theirs. Linking it again renews the one that is there. */
export function linkBankAccount(
  world: World,
  { userId }: Pick<Member, 'userId'>,
  { accountId }: Holder,
  { login: renewed, choice }: Steps['signedIn'],
): BankAccount | undefined {
  if (choice.yieldsNoAccount) return undefined;
  const { bank } = choice;
  const picked = accountsAt(world, { accountId }, bank).find(({ type }) => type === choice.account);
  if (!picked) throw new Error(`${bank} has no such account.`);
  const login =
    renewed ??
    loginAt(world, { accountId }, bank) ??
    openBankLogin(world, { accountId, institutionName: bank, institutionLogo: bankLogos[bank] });
  login.loginExpired = choice.loginBreaks;

  const { linked, ...details } = picked;
  const account = linked ?? addBankAccount(world, login, { ...details, plaidCredentialId: newId() });
  if (choice.needsAddress) account.addressId = null;
  else account.addressId ??= billingAddressOf(world, userId);
  return account;
}

/** Logins that the bank refuses until the member signs in again. One without accounts concerns nobody. */
export function brokenLogins(world: BankLinksState, holder: Holder): BankLogin[] {
  const used = new Set(bankAccountsOf(world, holder).map((each) => each.bankInstitutionAuthId));
  return world.bankLogins.filter((each) => each.loginExpired && used.has(each.bankInstitutionAuthId));
}

/** Members change their password at the bank, or the bank asks for a new consent. */
export function breakBankLogins(world: BankLinksState, holder: Holder): void {
  for (const login of world.bankLogins) if (login.accountId === holder.accountId) login.loginExpired = true;
}
