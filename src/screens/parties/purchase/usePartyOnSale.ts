import { useEffect, useState } from 'react';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { useStoredParty } from '@/hooks/parties/useStoredParty';
import { useViewedParty } from '@/hooks/parties/useViewedParty';
import { setCurrentPartyData } from '@/store/slices/party';
import { store } from '@/store/store';

/**
 * The party in which a page sells, kept fresh while that is in front. When another party has been viewed since, the last
 * record still shows until the party is loaded anew, but nothing can be bought by it.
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
    everyMs: 1000,
    isWatched: isFocused,
    onFailed: () => setIsRefused(true),
  });
  useEffect(() => {
    if (isFocused && loaded) store.dispatch(setCurrentPartyData(loaded));
  }, [isFocused, loaded]);

  const party = last && last.exclusive_rate_id === partyId ? last : undefined;
  function retry(): void {
    setIsRefused(false);
    waitAgain();
  }
  return { party, isCurrent: !!stored, hasFailed: isRefused || isLost, retry };
}
