import { parseBody, recordOf } from '../recorder.ts';
import type { World } from '../world/world.ts';
import { bodyText, type Call, type Middleware } from './env.ts';

/** How the world was before a change, for the reads that don't know of that yet. */
interface Copy {
  world: World;
  until: number;
}

/** The oldest first. A new world has none. */
const copies = new WeakMap<World, Copy[]>();

/** Sessions, proofs and the like: these are asked of whoever wrote them. */
const neverBehind: (keyof World)[] = [
  'appOpens',
  'askedProofs',
  'bankLinkTickets',
  'devices',
  'keyedRequests',
  'latestWallets',
  'outbox',
  'pinTokens',
  'proofs',
  'renewals',
  'revokedSessions',
  'settings',
  'signUps',
  'spentNonces',
  'tries',
];

const changesNoRecord = (path: string) => /app-open|trigger|pin-code|token|auth|session|log/.test(path);

async function isRead(c: Call): Promise<boolean> {
  if (c.req.method === 'GET') return true;
  if (!c.req.path.endsWith('/graphql')) return /home-query|trust-service|bank-accounts-data/.test(c.req.path);
  const { query } = recordOf(parseBody(await bodyText(c)));
  return !/^\s*mutation\b/m.test(String(query));
}

/** Reads answer from copies, which learn of each change so much later as the settings say. */
export const readFromCopies: Middleware = async (c, next) => {
  const sandbox = c.get('sandbox');
  const { world } = sandbox;
  const behindMs = world.settings.readsBehindMs;
  if (!behindMs) return next();

  const held = (copies.get(world) ?? []).filter(({ until }) => until > Date.now());
  copies.set(world, held);
  if (await isRead(c)) {
    const old = held[0]?.world;
    // Who has just signed up is known at once.
    if (old?.members.size === world.members.size)
      c.set('sandbox', { ...sandbox, world: Object.assign(old, pick(world, neverBehind)) });
    return next();
  }
  if (changesNoRecord(c.req.path)) return next();

  const records = Object.entries(world).filter(([name]) => !neverBehind.includes(name as keyof World));
  const copy = { world: structuredClone(Object.fromEntries(records)) as unknown as World, until: Infinity };
  held.push(copy);
  try {
    await next();
  } finally {
    copy.until = Date.now() + behindMs;
  }
};

const pick = (world: World, names: (keyof World)[]) =>
  Object.fromEntries(names.map((name) => [name, world[name]]));

/** What is done to the world from outside shows at once. */
export const bringCopiesUpToDate: Middleware = async (c, next) => {
  await next();
  const isAboutRecords = !/events|faults|sessions|links|requests/.test(c.req.path);
  if (c.req.method !== 'GET' && isAboutRecords) copies.delete(c.get('sandbox').world);
};
