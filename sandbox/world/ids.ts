import { createHash, randomBytes, randomInt, randomUUID } from 'node:crypto';

/** The same name gives the same id in every run, so that a signed-in app survives a restart of the sandbox. */
export function seedId(name: string): string {
  const hex = createHash('sha256').update(name).digest('hex');
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20, 32)}`;
}

export const newId = () => randomUUID();

export const newSecret = () => randomBytes(24).toString('base64url');

export const newCode = () => String(randomInt(1_000_000)).padStart(6, '0');

/** As members read it on the app's pages and tell it to support. */
export const displayIdOf = (id: string) => id.slice(0, 8).toUpperCase();
