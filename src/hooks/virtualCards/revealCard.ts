import { getDeviceLocation } from '@/api/deviceLocation';
import { parseError } from '@/api/parseError';
import fetchRest from '@/api/rest';
import { currentSession, requireSession } from '@/api/sessionState';
import { settings } from '@/constants/settings';
import { getDevice } from '@/utils/deviceDetails';
import { withPinToken } from '../security/withPinToken';

/** What a card is paid with. Keep it on the page that shows it, and only while it does. */
export interface RevealedCard {
  number?: string | null;
  cvv?: string | null;
  expiryMonth?: number | null;
  expiryYear?: number | null;
  name?: string | null;
}

interface Reveal {
  virtualCardId: string;
  /** The proof of the PIN. Without one, or when it has grown old, the member types the PIN. */
  revealToken?: string | null;
}

/** Asks the vault for a card's number and code. Rejects when it does not tell them. */
export async function askVault({ virtualCardId, revealToken }: Reveal): Promise<RevealedCard> {
  const session = currentSession();
  const [location, device] = await Promise.all([getDeviceLocation(), getDevice()]);
  const body = JSON.stringify({ virtualCardId, deviceLocation: { ...device, location } });
  const response = await withPinToken((token) => {
    requireSession(session);
    return fetchRest(`${settings.cardVaultHost}/api/v2/user/virtual-card/reveal`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        Authorization: `Bearer ${token}`,
        'cache-control': 'no-cache',
      },
      body,
    });
  }, revealToken ?? undefined);
  const details: RevealedCard = await response.json();
  requireSession(session);
  return details;
}

export const reportVault = (error: unknown) =>
  parseError(error, {
    loggerDetails: { fileName: 'useVirtualCards', functionName: 'revealVirtualCardDetails' },
  });

/** The same, with null for a failure. */
export async function revealVirtualCardDetails(card: Reveal): Promise<RevealedCard | null> {
  try {
    return await askVault(card);
  } catch (error) {
    reportVault(error);
    return null;
  }
}
