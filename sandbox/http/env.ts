import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import { recordOf } from '../recorder.ts';
import { Refusal } from '../refusal.ts';
import type { Sandbox } from '../sandbox.ts';
import { requireAccess, type SignedIn } from '../world/sessions.ts';
import { noteWallet } from '../world/wallets.ts';
import type { World } from '../world/world.ts';

export { recordOf };

export interface Env {
  Bindings: HttpBindings;
  Variables: { sandbox: Sandbox };
}

export type Call = Context<Env>;
export type Middleware = MiddlewareHandler<Env>;

export const worldOf = (c: Call): World => c.get('sandbox').world;

export function bearerOf(c: Call): string | undefined {
  return /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1];
}

export async function requireMember(c: Call): Promise<SignedIn> {
  const signedIn = await requireAccess(worldOf(c), bearerOf(c));
  noteWallet(worldOf(c), signedIn);
  return signedIn;
}

/** The credential that every copy of the app carries. It tells the app from a stray caller and grants nothing. */
export function requireApp(c: Call): void {
  const credential = process.env.EXPO_PUBLIC_APP_CLIENT_CREDENTIAL || 'sandbox-app:sandbox-app';
  if (c.req.header('authorization') !== `Basic ${Buffer.from(credential).toString('base64')}`) {
    throw new Refusal(401, 'Unknown app.');
  }
}

/** Empty for an upload: reading it as text would spoil it for whoever takes the file. */
export async function bodyText(c: Call): Promise<string> {
  return c.req.header('content-type')?.startsWith('multipart/') ? '' : c.req.text();
}

/** The body as a record; an empty or unreadable one has no fields. */
export async function fieldsOf(c: Call): Promise<Record<string, unknown>> {
  return recordOf(await c.req.json().catch(() => null));
}
