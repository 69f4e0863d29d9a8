import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';
import type { GiftCard } from '@/store/records/giftCards';
import { type RootState, store } from '@/store/store';
import { useBioAuth } from '../security/useBioAuth';
import { useUser } from '../session/useUser';

/** The one held gift card that is shown. Nobody sees it without a face, a finger or the PIN. */
export function useGiftCard() {
  const selectedGiftCard = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCard);
  const { isBiometryEnabled, showCheckBioAuthPrompt } = useBioAuth();
  const { checkUserStatus } = useUser();

  /** However the sensor fails, the PIN is still there. */
  async function isProven(): Promise<boolean> {
    try {
      return isBiometryEnabled && (await showCheckBioAuthPrompt()).success;
    } catch (error) {
      logError(error, { fileName: 'useGiftCard', functionName: 'selectPurchasedGiftCard' });
      return false;
    }
  }

  async function proveAndOpen(params?: { updateBalance: boolean }): Promise<void> {
    if (!store.getState().user.user.hasPinCode) return NavigationService.navigate('CreatePin');
    const session = currentSession();
    const openCard = () => void NavigationService.navigate('GiftCardInWallet', params);
    if (await isProven()) {
      if (session === currentSession()) openCard();
      return;
    }
    if (session !== currentSession()) return;
    await NavigationService.navigate('CheckPin', {
      description: 'Enter your 4-digit secure PIN to show this card.',
      onCancelGoBack: true,
      onSuccess: openCard,
    });
  }

  /**
   * Shows the selected card to whoever proves to be its owner; then, if wanted, the choices for its balance. Every way to a
   * card leads through here: nothing opens for a member whose account is halted.
   */
  const openSelectedGiftCard = (params?: { updateBalance: boolean }) =>
    checkUserStatus(() => proveAndOpen(params));

  async function selectPurchasedGiftCard(card: GiftCard, open = false): Promise<void> {
    store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: card });
    if (open) await openSelectedGiftCard();
  }

  const selectPurchasedGiftCardByGiftCardId = (giftCardId: string) =>
    selectPurchasedGiftCard({ giftCardId }, true);

  return {
    selectedGiftCard,
    selectPurchasedGiftCard,
    selectPurchasedGiftCardByGiftCardId,
    openSelectedGiftCard,
  };
}
