import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { type AppRoutes, NavigationService } from '@/navigation/NavigationService';
import type { GiftCard } from '@/store/records/giftCards';
import { type RootState, store } from '@/store/store';
import { useBioAuth } from '../security/useBioAuth';
import { checkUserStatus } from '../session/useUser';

const select = (selectedGiftCard: GiftCard) =>
  store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard });

/** The one held gift card that is shown. Nobody sees it without a face, a finger or the PIN. */
export function useGiftCard() {
  const selectedGiftCard = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCard);
  const { isBiometryEnabled, showCheckBioAuthPrompt } = useBioAuth();

  /** However the sensor fails, the PIN is still there. */
  async function isProven(): Promise<boolean> {
    try {
      return isBiometryEnabled && (await showCheckBioAuthPrompt()).success;
    } catch (error) {
      logError(error, { fileName: 'useGiftCard', functionName: 'selectPurchasedGiftCard' });
      return false;
    }
  }

  async function proveAndOpen(card: GiftCard, params?: AppRoutes['GiftCardInWallet']): Promise<void> {
    // A link may have led here over something that the member has begun.
    if (!store.getState().user.user.hasPinCode) return NavigationService.openOver('CreatePin');
    const session = currentSession();
    const openCard = () => {
      // Only now: another card's page may lie open below the PIN pad.
      if (store.getState().giftCard.selectedGiftCard.giftCardId !== card.giftCardId) select(card);
      void NavigationService.openOver('GiftCardInWallet', { ...params, giftCardId: card.giftCardId });
    };
    if (await isProven()) {
      if (session === currentSession()) openCard();
      return;
    }
    if (session !== currentSession()) return;
    await NavigationService.openOver('CheckPin', {
      proofFor: `gift card ${card.giftCardId}`,
      description: 'Enter your 4-digit secure PIN to show this card.',
      onCancelGoBack: true,
      onSuccess: openCard,
    });
  }

  /**
   * Shows a card to whoever proves to be its owner; then, if wanted, the choices for its balance. Every way to a card leads
   * through here: nothing opens for a member whose account is halted.
   */
  const selectPurchasedGiftCardByGiftCardId = (giftCardId: string, params?: AppRoutes['GiftCardInWallet']) =>
    checkUserStatus(() => proveAndOpen({ giftCardId }, params));

  async function selectPurchasedGiftCard(card: GiftCard, open = false): Promise<void> {
    if (open) await checkUserStatus(() => proveAndOpen(card));
    else select(card);
  }

  return { selectedGiftCard, selectPurchasedGiftCard, selectPurchasedGiftCardByGiftCardId };
}
