import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { OutsideEvent } from './events.ts';
import type { Fault } from './faults.ts';
import { sandboxFolder } from './folder.ts';
import type { RecordedRequest } from './recorder.ts';
import type { BankChoice, IdentityChoice } from './world/bankLinks.ts';
import type { AtTheShop } from './world/cardPayments.ts';
import type { LinkRequest } from './world/links.ts';
import type { Member } from './world/members.ts';
import type { OutboxMessage } from './world/outbox.ts';
import type { PartyMove } from './world/partyMoves.ts';
import type { Gifts, World } from './world/world.ts';

interface SignedInMember {
  userId: string;
  accountId: string;
  accessToken: string;
  refreshToken: string;
}

/**
 * A sandbox of one's own for a test or a journey: its own process, port and world. Members are named by their
 * login, an e-mail address or phone number.
 */
export async function startSandbox({ web }: { web?: string } = {}) {
  const node = join(sandboxFolder, '../node_modules/node/bin/node');
  const args = [join(sandboxFolder, 'main.ts'), '--port', '0', '--attached', ...(web ? ['--web', web] : [])];
  // Most test files start one of their own.
  const NODE_COMPILE_CACHE = join(sandboxFolder, '../node_modules/.cache/zelto/sandbox');
  const env = { ...process.env, NODE_COMPILE_CACHE };
  const child = spawn(node, args, { env, stdio: ['pipe', 'pipe', 'inherit'] });
  const [line] = await Promise.race([
    once(createInterface(child.stdout), 'line'),
    once(child, 'exit').then(([code]) => Promise.reject(new Error(`The sandbox ended with code ${code}.`))),
  ]);
  const { url } = JSON.parse(String(line)) as { url: string };
  const stop = async () => {
    child.kill();
    await once(child, 'exit');
  };
  return { ...sandboxAt(url), stop };
}

/** The same from another process. */
export function sandboxAt(url: string) {
  const call = <Answer = unknown>(method: string, path: string, body?: unknown) =>
    send<Answer>(`${url}/sandbox${path}`, method, body);

  return {
    url,
    /** A session without the sign-in screens. */
    signIn: (login: string, deviceId = '') => call<SignedInMember>('POST', '/sessions', { login, deviceId }),
    /** The next request to this path or GraphQL operation goes wrong. */
    fault: (fault: Omit<Fault, 'times'> & { times?: number }) => call('POST', '/faults', fault),
    /** Waits until a request has met a fault that is `held`: it goes on, or fails, with `release`. */
    heldRequest: () => call('GET', '/faults/held'),
    release: () => call('POST', '/faults/release'),
    /** All requests so far, or those to one path or GraphQL operation. */
    requests: async (to?: string) => {
      const requests = await call<RecordedRequest[]>('GET', '/requests');
      return to ? requests.filter(({ path, operation }) => path === to || operation === to) : requests;
    },
    /** All that is answered, each by method and path: "GET /api/v2/…". */
    paths: () => call<string[]>('GET', '/paths'),
    forgetRequests: () => call('DELETE', '/requests'),
    /** The holds that the members' banks show on their statements, the newest first. */
    statement: () => call<{ login: string; card: string; amount: number }[]>('GET', '/statement'),
    outbox: () => call<OutboxMessage[]>('GET', '/outbox'),
    /** The newest one-time code, for one address or number if it is given. */
    lastCode: async (to?: string) => {
      const messages = await call<OutboxMessage[]>('GET', '/outbox');
      return messages.findLast((message) => message.code && (!to || message.to === to))?.code;
    },
    settings: (settings: Partial<World['settings']>) => call('PATCH', '/settings', settings),
    changeMember: (login: string, changes: Partial<Member>) => call('PATCH', '/members', { login, changes }),
    /** Afterwards the member has exactly this of each kind named, whatever the seeds held; a business account is named by its id. */
    give: (login: string, gifts: Partial<Gifts>, accountId?: string) =>
      call('POST', '/gifts', { login, gifts, accountId }),
    /** A member buys a gift card on some other phone. */
    buy: (login: string, shop: string, dollars: number) =>
      call<{ purchaseId: string }>('POST', '/purchases', { login, shop, dollars }),
    /** A shop charges the member's latest one-time card. */
    payWithCard: (login: string, payment: Omit<AtTheShop, 'merchantId'> & { shop: string }) =>
      call<{ approved: boolean; reason?: string }>('POST', '/card-payments', { login, ...payment }),
    /** One-time cards that were not used run out. */
    letCardsRunOut: () => call('POST', '/one-time-cards/run-out'),
    /** Brings a challenge on, which is named as in `world/challengeList.ts`: every open milestone, or one of a level. */
    moveChallenge: (
      login: string,
      name: string,
      move: { amount?: number; level?: number } | 'finish' | 'expire' = {},
    ) => call('POST', '/challenges', { login, name, ...(typeof move === 'string' ? { move } : move) }),
    /** A party starts or ends in 20 seconds, is paused or goes on, or others join it and buy in it. */
    moveParty: (partyId: string, move: PartyMove) => call('POST', '/parties', { partyId, move }),
    /** The member signs in at their bank and picks an account, or shows an ID: whatever the link token opens. */
    signInAtBank: (token: string, choice: Partial<BankChoice & IdentityChoice> = {}) =>
      call<{ publicToken: string; linkSessionId: string }>('POST', '/bank-link', { token, ...choice }),
    /** The banks refuse the member's logins until they sign in there again. */
    breakBankLogins: (login: string) => call('POST', '/bank-link/break', { login }),
    /** The member's refresh tokens stop working; access tokens run out by themselves. */
    revokeSessions: (login: string) => call('POST', '/sessions/revoke', { login }),
    expireInvitation: (login: string) => call('POST', '/invitations/expire', { login }),
    /** Opens a link in the browser builds that listen; `url` starts another one with it. */
    openLink: (link: LinkRequest) =>
      call<{ params: Record<string, unknown>; url: string; heardBy: number }>('POST', '/links', link),
    /** A push message, link or in-app message for the browser builds that listen. */
    emit: (event: OutsideEvent) => call<{ heardBy: number }>('POST', '/events', event),
    reset: () => call('POST', '/reset'),
  };
}

export type TestSandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Not `fetch`: the app under test replaces it. */
function send<Answer>(url: string, method: string, body?: unknown): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const headers = { 'content-type': 'application/json', connection: 'close' };
    const outgoing = request(url, { method, headers, agent: false }, (answer) => {
      let text = '';
      answer.setEncoding('utf8').on('data', (part) => {
        text += part;
      });
      answer.on('end', () => {
        if (answer.statusCode === 200) resolve(JSON.parse(text));
        else reject(new Error(`${method} ${url}: ${answer.statusCode} ${text}`));
      });
    });
    outgoing.on('error', reject).end(body === undefined ? undefined : JSON.stringify(body));
  });
}
