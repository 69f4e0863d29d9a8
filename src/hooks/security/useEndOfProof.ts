import { useEffect } from 'react';
import { system } from '@/platform/system';
import { useSteady } from '../generic/useSteady';
import { heldPinToken, sessionToken } from './heldToken';

/** A look at a message is no absence, nor is a question of the phone's own, such as the one for the member's face. */
const GLANCE_MS = 60_000;

/**
 * For a page that opens with the PIN: does something when the app comes back to the front and what the member has proved does
 * not count any more. By then it may be somebody else who holds the phone.
 */
export function useEndOfProof(onEnd: () => void): void {
  const end = useSteady(onEnd);
  useEffect(() => {
    let leftAt: number | undefined;
    return system.onAppState((state) => {
      if (state !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      const away = leftAt === undefined ? 0 : Date.now() - leftAt;
      leftAt = undefined;
      // A clock that was set back does not tell for how long.
      const isLong = away < 0 || away >= GLANCE_MS;
      if (isLong && !heldPinToken() && !sessionToken()) end();
    });
  }, [end]);
}
