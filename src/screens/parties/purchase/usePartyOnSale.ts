import { useEffect, useState } from 'react';
import { useIsFocused } from '@/hooks';
import { useStoredParty } from '@/hooks/parties/useStoredParty';
import { useViewedParty } from '@/hooks/parties/useViewedParty';
import { setCurrentPartyData } from '@/store/slices/party';
import { store } from '@/store/store';

/**
 * The party in which a page sells. Its own page below keeps it fresh. When another party has been viewed since, it is
 * loaded anew, and until then the last record still shows but nothing can be bought by it.
 */
export function usePartyOnSale(partyId: string | null | undefined) {
  const isFocused = useIsFocused();
  const stored = useStoredParty(partyId);
  const [last, setLast] = useState(stored);
  if (stored && stored !== last) setLast(stored);
  const [isRefused, setIsRefused] = useState(false);

  const {
    party: loaded,
    isLost,
    waitAgain,
  } = useViewedParty(partyId, {
    everyMs: 3000,
    isWatched: isFocused && !stored,
    onFailed: () => setIsRefused(true),
  });
  useEffect(() => {
    if (isFocused && !stored && loaded) store.dispatch(setCurrentPartyData(loaded));
  }, [isFocused, stored, loaded]);

  const party = last && last.exclusive_rate_id === partyId ? last : undefined;
  function retry(): void {
    setIsRefused(false);
    waitAgain();
  }
  return { party, isCurrent: !!stored, hasFailed: isRefused || isLost, retry };
}
