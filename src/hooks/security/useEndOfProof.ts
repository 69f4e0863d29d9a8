import { useLongAbsence } from '../app/useLongAbsence';
import { heldPinToken, sessionToken } from './heldToken';

/** A look at a message is no absence, nor is a question of the phone's own, such as the one for the member's face. */
const GLANCE_MS = 60_000;

/**
 * For a page that opens with the PIN: does something when the member comes back to the app and what they have proved does not
 * count any more.
 */
export function useEndOfProof(onEnd: () => void): void {
  useLongAbsence(GLANCE_MS, () => {
    if (!heldPinToken() && !sessionToken()) onEnd();
  });
}
