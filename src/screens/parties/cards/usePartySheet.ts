import { useState } from 'react';
import type { PartyModalName } from '@/components/parties/partyModalName';
import { useModal } from '@/hooks/generic/useModal';

/** Which sheet a party's page shows, as `PartyModal` wants to know it. */
export function usePartySheet() {
  const [selectedModal, setSelectedModal] = useState<PartyModalName | ''>('');
  const [isVisible, open, onClose] = useModal();

  function handleSelectedModal(name: PartyModalName) {
    setSelectedModal(name);
    open();
  }

  return { handleSelectedModal, sheet: { selectedModal, isVisible, onClose } };
}
