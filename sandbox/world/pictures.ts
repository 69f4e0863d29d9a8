import { Refusal } from '../refusal.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

interface Picture {
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

export interface PicturesState {
  /** What members have uploaded. Anybody who knows the address sees it. */
  pictures: Map<string, Picture>;
}

declare module './world.ts' {
  interface World extends PicturesState {}
}

export const domain: Domain<PicturesState> = { empty: () => ({ pictures: new Map() }) };

const LARGEST = 5 * 1024 * 1024;

/** By its first bytes: a name or a type can be written on any file. */
function typeOf(bytes: Uint8Array): string | undefined {
  const start = Buffer.from(bytes.subarray(0, 12)).toString('latin1');
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg';
  if (start.startsWith('\x89PNG\r\n\x1a\n')) return 'image/png';
  return start.startsWith('RIFF') && start.endsWith('WEBP') ? 'image/webp' : undefined;
}

/** Answers the picture's id. */
export function keepPicture(world: PicturesState, bytes: Uint8Array<ArrayBuffer>): string {
  if (bytes.length > LARGEST) throw new Refusal(413, 'This picture is too large.');
  const type = typeOf(bytes);
  if (!type) throw new Refusal(400, 'This is no picture.');
  const id = newId();
  world.pictures.set(id, { type, bytes });
  return id;
}
