import type { GiftCardCode } from '@zelto/backend-constants/giftCardAnswer';
import { useEffect, useRef } from 'react';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { useIsInFront } from '../app/useIsInFront';
import { useSteady } from '../generic/useSteady';
import { heldPinToken, sessionToken } from '../security/heldToken';
import { revealGiftCard } from './revealGiftCard';

const LOOKS_EVERY_MS = 5000;

/**
 * Looks for a code that the shop sends after the card was paid: somebody may stand at the till. It looks every few seconds while
 * the member is on the page, and as they come back to it, as long as nobody has to type the PIN for it.
 */
export function useLateCode(giftCardId: string, isMissing: boolean, take: (code: GiftCardCode) => void) {
  const isInFront = useIsInFront();
  const look = useSteady(async () => {
    const token = heldPinToken() ?? sessionToken();
    const session = currentSession();
    if (!token) return;
    try {
      const { giftCardReveal } = await revealGiftCard(giftCardId, token);
      if (giftCardReveal && session === currentSession()) take(giftCardReveal);
    } catch (error) {
      // Nobody has asked. The next look may do better, and there is a button.
      logError(error, { fileName: 'useLateCode', functionName: 'look' });
    }
  });
  const wasAway = useRef(false);
  useEffect(() => {
    if (!isMissing) return;
    if (!isInFront) {
      wasAway.current = true;
      return;
    }
    if (wasAway.current) void look();
    const looking = setInterval(() => void look(), LOOKS_EVERY_MS);
    return () => clearInterval(looking);
  }, [isMissing, isInFront, look]);
}
