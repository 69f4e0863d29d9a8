import { randomId } from '@/platform/randomId';

let token: string | undefined;

/** Groups all requests of this run for the place service. */
export function placeSession(): string {
  token ??= randomId();
  return token;
}
