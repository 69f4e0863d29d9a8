import { useCallback, useState } from 'react';
import { logError } from '@/api/logger';
import { useOnReturn } from '../app/useOnReturn';
import { loadWalletCards, type TokenizedVirtualCards, type WalletCard } from './walletCards';

/**
 * The member's cards for the phone's wallet, loaded whenever the member comes to the page or back to the app. A failed load
 * tells nobody and keeps what is there.
 */
export function useTokenizedVirtualCards() {
  const [virtualCards, setVirtualCards] = useState<TokenizedVirtualCards>();
  const [cards, setCards] = useState<WalletCard[]>([]);
  const [isLoading, setIsLoading] = useState(false);

  /** Loads them anew, and answers with them. Stays the same function. */
  const getVirtualCards = useCallback(async (): Promise<TokenizedVirtualCards | undefined> => {
    setIsLoading(true);
    try {
      const loaded = await loadWalletCards();
      setCards(loaded.cards);
      setVirtualCards(loaded.virtualCards);
      return loaded.virtualCards;
    } catch (error) {
      logError(error, { fileName: 'useTokenizedVirtualCards', functionName: 'getVirtualCards' });
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }, []);

  useOnReturn(getVirtualCards);

  return {
    getVirtualCards,
    /** Undefined until they have come once. */
    virtualCards,
    isLoading,
    /** Those that are in the phone's wallet. */
    cards,
  };
}
