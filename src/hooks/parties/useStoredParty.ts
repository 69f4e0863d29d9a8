import { useSelector } from 'react-redux';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';

/** The party being viewed, if it is this one: another's amounts and rate would be wrong here. */
export const useStoredParty = (partyId: string | null | undefined): PurchasePartyRecord | null =>
  useSelector(({ party: { currentPartyData } }: RootState) =>
    partyId && currentPartyData?.exclusive_rate_id === partyId ? currentPartyData : null,
  );
