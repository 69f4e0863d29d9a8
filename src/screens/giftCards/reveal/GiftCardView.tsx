import type { GCCode } from '@/hooks/giftCards/useRevealedCard';
import type { GiftCard } from '@/store/records/giftCards';
import { GiftCardMain } from './GiftCardMain';

interface Props {
  GCCodeObj: GCCode;
  selectedGiftCardInWallet: GiftCard;
  openLinkedGC: (address: string) => void;
  setCopyNotification: (isCode: boolean) => void;
  askForCode?: () => Promise<void>;
  /** The sheet that explains how to use a code. */
  giftCardUseModal?: { show(): void } | null;
}

/** What a member pays with: everything of a held card but its balance sheet and its papers. */
export function GiftCardView({ setCopyNotification, giftCardUseModal, ...card }: Props) {
  return (
    <GiftCardMain {...card} setIsCode={setCopyNotification} helpUsage={() => giftCardUseModal?.show()} />
  );
}
