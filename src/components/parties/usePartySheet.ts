import { useState } from 'react';
import { useModal } from '@/hooks/generic/useModal';
import type { PartyModalName } from './partyModalName';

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
