/*
 * Turns what the backend asks of the member into a page to open. The hook looks up the action's
 * event in one table and runs the handler found there with the navigation and the action. Most
 * handlers navigate at once; those that need an answer first check afterwards that the screen
 * still has focus, and report true or false. The hook passes such a boolean on and turns other
 * results into undefined.
 */
import { PendingActionEvents } from '@/constants/appEnums';
import type { PendingAction } from '@/store/records/standing';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import type { Navigation as Routes } from '../app/openRoute';
import { getVirtualCardById } from '../virtualCards/loadCards';
import { completePendingAction, createPendingAction, getPendingMessage, openActions } from './pendingActions';

type Navigation = Routes & { isFocused(): boolean };
type Press = (navigation: Navigation, action: PendingAction) => unknown;

const orderCard: Press = (navigation) => navigation.navigate('PurchaseVirtualCard');

/** The action knows no more than the card's id. */
const openCard: Press = async (navigation, { virtualCardId }) => {
  // Without an id nothing is requested, and the null ends in false like a card that did not load.
  const card = virtualCardId ? await getVirtualCardById(virtualCardId, {}, 'open this card') : null;
  // The member may have gone elsewhere meanwhile.
  if (!card || !navigation.isFocused()) return false;
  // The parameter is called virtualCardId but carries what was loaded above, not the id from the
  // action.
  navigation.navigate('VirtualCardTransaction', { virtualCardId: card });
  return true;
};

const openParty = (navigation: Navigation, { partyId }: PendingAction) =>
  navigation.navigate('Party', { partyId });

const completeParty = ({ eventName, partyId, pendingActionId }: PendingAction, doThis?: string) =>
  completePendingAction(openActions(eventName, { partyId }), pendingActionId, doThis);

/**
 * The Record over the enum makes the compiler demand a handler for each event that is added.
 */
const presses: Record<PendingActionEvents, Press> = {
  [PendingActionEvents.BOOST_EXPIRING]: (navigation) => navigation.navigate('TabVoucher'),
  [PendingActionEvents.VIRTUAL_CARD_GENERATED]: openCard,
  [PendingActionEvents.VIRTUAL_CARD_EXPIRED]: orderCard,
  [PendingActionEvents.VIRTUAL_CARD_TRANSACTION_DECLINED]: orderCard,
  [PendingActionEvents.PARTY_WITH_WATCHED_MERCHANT_ACTIVE]: async (navigation, action) => {
    // The page opens before the request, so a slow or failed completion does not hold it back, and
    // its outcome is not looked at. The invitation below works the other way round: it has to
    // succeed before the party opens.
    openParty(navigation, action);
    await completeParty(action);
  },
  [PendingActionEvents.PARTY_INVITE]: async (navigation, action) => {
    const { success } = await completeParty(action, 'take up this invitation');
    // The member may have gone elsewhere meanwhile.
    if (!success || !navigation.isFocused()) return false;
    openParty(navigation, action);
    return true;
  },
  [PendingActionEvents.ACCOUNT_SETUP]: (navigation) => navigation.navigate('ChallengeDetailPage'),
  [PendingActionEvents.USER_REGISTERED_CIP_ENCOURAGED]: (navigation) => navigation.navigate('VerifyCIPEntry'),
  [PendingActionEvents.USER_PENDING_DOCUMENTS]: (navigation) => navigation.navigate('ReviewAndVerifications'),
  [PendingActionEvents.BANK_CONNECT_STATUS_CHANGED]: (navigation, action) => {
    const { eventName, pendingActionId, bankInstitutionAuthId } = action;
    // One that names no login is about the first that is broken.
    const [broken] = bankInstitutionAuthId ? [] : store.getState().banking.verifyMembers;
    navigation.navigate('ACHLinkPlaid', {
      memberId: action.memberId || broken?.memberId,
      bankInstitutionAuthId,
      pendingAction: { eventName, pendingActionId, bankInstitutionAuthId },
      returnRoute: { route: 'TabHome', params: { screen: 'HomePage' } },
    });
  },
};

/** What the backend asks of the member. */
export function usePendingAction() {
  const navigation = useNavigation();
  return {
    getPendingMessage,
    createPendingAction,
    completePendingAction,
    /** Opens the place where the action is done. False when nothing opens. */
    async handlePendingActionPress(action: PendingAction): Promise<boolean | undefined> {
      // The backend may send an event that this version does not know.
      const press = action.eventName && (presses as Partial<typeof presses>)[action.eventName];
      // No event name gives undefined, while a name without a handler gives false, so callers can
      // tell the two apart.
      if (!action.eventName) return undefined;
      if (!press) return false;
      // Awaited so that a rejected handler rejects for the caller too.
      const result = await press(navigation, action);
      return typeof result === 'boolean' ? result : undefined;
    },
  };
}
