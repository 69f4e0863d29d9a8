import { useCallback, useState } from 'react';
import { logError } from '@/api/logger';
import { useOnReturn } from '../app/useOnReturn';
import { useAskAgain } from '../generic/useAskAgain';
import { loadWalletCards, type TokenizedVirtualCards, type WalletCard } from './walletCards';

/**
 * The member's cards for the phone's wallet, loaded whenever the member comes to the page or back to the app. A failed load
 * tells nobody, keeps what is there, and is made up for when the network returns.
 */
export function useTokenizedVirtualCards() {
  const [virtualCards, setVirtualCards] = useState<TokenizedVirtualCards>();
  const [cards, setCards] = useState<WalletCard[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  /** Loads them anew, and answers with them. Stays the same function. */
  const getVirtualCards = useCallback(async (): Promise<TokenizedVirtualCards | undefined> => {
    setIsLoading(true);
    try {
      const loaded = await loadWalletCards();
      setCards(loaded.cards);
      setVirtualCards(loaded.virtualCards);
      setHasFailed(false);
      return loaded.virtualCards;
    } catch (error) {
      logError(error, { fileName: 'useTokenizedVirtualCards', functionName: 'getVirtualCards' });
      setHasFailed(true);
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }, []);

  useOnReturn(getVirtualCards);
  useAskAgain(hasFailed, getVirtualCards);

  return {
    getVirtualCards,
    /** Undefined until they have come once. */
    virtualCards,
    isLoading,
    /** They did not come, and never have. */
    isMissing: hasFailed && !virtualCards,
    /** Those that are in the phone's wallet. */
    cards,
  };
}
