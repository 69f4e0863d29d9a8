import { RSVPConfirmationModal } from '@/components/parties/RSVPConfirmationModal';
import type { PartyCardConfig } from '@/hooks/parties/partyStatus';
import type { PartyRecord } from '@/store/records/parties';
import { WatchMerchantModal } from './WatchMerchantModal';

export interface GenericModalProps {
  isVisible: boolean;
  /** What leads on from a joined party. Of a party that is over it closes the sheet. */
  onClose: () => void;
  done: () => void;
  /** The member followed the merchant before. */
  watching: boolean;
  merchantId?: string | null;
  merchantName?: string | null;
  party: PartyRecord;
  /** As it was when the member pressed: a party can end while the sheet shows. */
  partyStage?: PartyCardConfig['status'];
}

/** Follows a press on a party's card: a party that is over leaves its merchant to follow, any other has been joined. */
export function GenericModal({
  isVisible,
  onClose,
  done,
  watching,
  merchantId,
  merchantName,
  party,
  partyStage,
}: GenericModalProps) {
  return partyStage === 'past' ? (
    <WatchMerchantModal
      visible={isVisible}
      close={onClose}
      watching={watching}
      merchantId={merchantId ?? ''}
      merchantName={merchantName ?? ''}
    />
  ) : (
    <RSVPConfirmationModal isVisible={isVisible} onClose={onClose} done={done} party={party} />
  );
}
