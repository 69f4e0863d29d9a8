/*
 * Puts the usage instructions above the purchase details and hands each part its data unchanged.
 */
import type { UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import type { GiftCard } from '@/store/records/giftCards';
import { PurchasedDetails } from './PurchasedDetails';
import { PurchasedInstructions } from './PurchasedInstructions';

interface Props {
  /**
   * Null and undefined become an empty list, for which PurchasedInstructions draws nothing, so the
   * details follow directly.
   */
  usageInstructions?: UsageInstruction[] | null;
  selectedGiftCardInWallet: GiftCard;
}

/** What stands below the card's code. */
export const RevealSecondary = ({ usageInstructions, selectedGiftCardInWallet }: Props) => (
  <>
    <PurchasedInstructions instructions={usageInstructions ?? []} />
    <PurchasedDetails selectedGiftCardInWallet={selectedGiftCardInWallet} />
  </>
);
