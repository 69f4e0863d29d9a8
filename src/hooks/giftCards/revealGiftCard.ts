import { patchedFetch } from '@/api/rest';
import { settings } from '@/constants/settings';
import type { GiftCard } from '@/store/records/giftCards';
import { store } from '@/store/store';

/** An entry of a list of instructions; `type` and `order` name it. */
export interface InstructionEntry {
  type: string;
  order: number;
  text: string;
  imageUrl?: string | null;
}

/** How to pay with a card in one place: in the shop, online. */
export interface UsageInstruction {
  channel: string;
  video?: {
    hasVideo?: boolean | null;
    videoUrl?: string | null;
    title?: string | null;
    imageUrl?: string | null;
  } | null;
  steps?: InstructionEntry[] | null;
  troubleshoot?: InstructionEntry[] | null;
  note?: string | null;
}

/** What a card is paid with: as good as cash, so it stays on the page that shows it. */
export interface GiftCardCode {
  /** May be a web address. */
  code?: string | null;
  pin?: string | null;
  barcodeType?: string | null;
  barcode_generator_url?: string | null;
  isVisaPrepaid?: boolean | null;
  daysLeft?: number | null;
}

export interface GiftCardRevealResponse {
  giftCardReveal?: GiftCardCode | null;
  usageInstructions?: UsageInstruction[] | null;
  giftCardDetailsById: GiftCard;
}

/**
 * Asks once for a card's secrets. The proof of the PIN takes the place of the access token, so this goes out by the plain
 * fetch, and a refusal is final: the page closes, and the next card asks for the PIN again.
 */
export async function revealGiftCard(
  giftCardId: string,
  pinToken = store.getState().pay.pinAuthToken,
): Promise<GiftCardRevealResponse> {
  const response = await patchedFetch(`${settings.apiHost}/api/v2/user/gift-card/query`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      Authorization: `Bearer ${pinToken ?? ''}`,
      'cache-control': 'no-cache',
    },
    body: JSON.stringify({ zeltoRequest: true, giftCardId }),
  });
  return response.json();
}
