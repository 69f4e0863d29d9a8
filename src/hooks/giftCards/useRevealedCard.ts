import type { GiftCardCode, UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { isByItself } from '@/api/byItself';
import { getDeviceLocation } from '@/api/deviceLocation';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import type { Json } from '@/api/graphql/graphql';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { currentSession, SessionOverError } from '@/api/sessionState';
import { tellCouldNot } from '@/api/tellFailure';
import {
  AlertType,
  NotificationButtonDestinationType,
  TransactionType,
  ZeltoNotificationLevel,
} from '@/constants/appEnums';
import { ClientError, FetchError, RefusedError } from '@/errors';
import { getErrorStatus } from '@/errors/errorRecords';
import type { GiftCard } from '@/store/records/giftCards';
import { type RootState, store } from '@/store/store';
import { getDevice } from '@/utils/deviceDetails';
import { useOnReturn } from '../app/useOnReturn';
import { loadBesideChanges } from '../generic/change';
import { useIsThere } from '../generic/useIsThere';
import { tellEarlierOutcomes } from '../payments/earlierMovements';
import { forgetHeldTokens, heldPinToken, sessionToken } from '../security/heldToken';
import { withPinToken } from '../security/withPinToken';
import { balanceAfter } from './cardBalance';
import { revealGiftCard } from './revealGiftCard';
import { withSavedGiftCard } from './savedCards';
import { updateGiftCard } from './updateGiftCard';
import { useLateCode } from './useLateCode';
import { useActiveZeltoCards, useInactiveZeltoCards } from './useZeltoCards';
import { archiveGlobal, endOfGiftCard, GiftCardStatus, type UpdateGiftCardDetailsInput } from './zeltoCards';

const fileName = 'Reveal/index';

/** What the member reads when a card cannot be shown. */
export const cardUnavailable = () =>
  new ClientError('Please try again or contact customer support.', {
    user_friendly: true,
    notification_details: {
      title: 'Sorry, this purchase is unavailable at this time.',
      type: AlertType.ALERT,
      level: ZeltoNotificationLevel.DANGER,
      auto_dismiss: false,
      buttons: [
        {
          text: 'Contact support',
          destination: { type: NotificationButtonDestinationType.SCREEN, value: 'Support' },
        },
      ],
    },
  });

/** The server opens a card to nobody but its owner. */
const cardOfAnother = () =>
  new ClientError('Only the member who bought it can open it.', {
    user_friendly: true,
    notification_details: {
      title: 'This card belongs to another member.',
      type: AlertType.ALERT,
      level: ZeltoNotificationLevel.WARNING,
      auto_dismiss: false,
    },
  });

const selected = (): GiftCard => store.getState().giftCard.selectedGiftCard;
const select = (selectedGiftCard: GiftCard) =>
  store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard });

/** The prepaid body reads the activation link under a name of its own. */
const codeRecord = (code: Partial<GiftCardCode>): GCCode =>
  code.isVisaPrepaid
    ? { code: code.code, daysLeft: code.daysLeft, manualActivationLink: code.barcode_generator_url }
    : code;

/** Empty until the card has been opened. */
export interface GCCode extends Partial<GiftCardCode> {
  manualActivationLink?: string | null;
}

/** Some shops send the code of a paid card later. */
export const hasCode = ({ code, barcode_generator_url, manualActivationLink }: GCCode): boolean =>
  !!(code || barcode_generator_url || manualActivationLink);

/**
 * One held card in full, for as long as the page that shows it is open. An answer that comes when another card is shown, or
 * another member is here, changes nothing.
 */
export function useRevealedCard(giftCardId: string, leave: () => void) {
  const chosen = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCard);
  const [card, setCard] = useState<GiftCard>({ giftCardId });
  // Another card's page may lie over this one.
  if (chosen.giftCardId === giftCardId && chosen !== card) setCard(chosen);
  const [GCCodeObj, setGCCodeObj] = useState<GCCode>({});
  const [usageInstructions, setUsageInstructions] = useState<UsageInstruction[]>([]);
  const [loading, setLoading] = useState(true);
  const [hasNoAnswer, setHasNoAnswer] = useState(false);
  const active = useActiveZeltoCards(TransactionType.GIFT_CARD);
  const inactive = useInactiveZeltoCards(TransactionType.GIFT_CARD);

  const isThere = useIsThere();
  const latest = useRef(0);
  const isShown = () => isThere() && selected().giftCardId === giftCardId;

  async function getCard(isRepeat = false, ask = revealGiftCard): Promise<void> {
    const session = currentSession();
    latest.current += 1;
    const request = latest.current;
    const isAwaited = () => session === currentSession() && request === latest.current && isShown();
    const loggerDetails = {
      functionName: 'getCard',
      fileName,
      loggerMsg: 'Error getting giftcard by giftCardId.',
    };
    setHasNoAnswer(false);
    try {
      const answer = await loadBesideChanges(() => ask(giftCardId), withSavedGiftCard(giftCardId));
      if (!isAwaited()) return;
      const { giftCardReveal, giftCardDetailsById } = answer;
      if (!giftCardDetailsById) throw new RefusedError('The answer holds no card.');
      if (giftCardReveal) setGCCodeObj(codeRecord(giftCardReveal));
      setUsageInstructions(answer.usageInstructions ?? []);
      select({ ...giftCardDetailsById, giftCardId });
      setLoading(false);
    } catch (error) {
      // After a saved edit the card is still right, and may be needed at this very moment.
      if (isRepeat || !isAwaited()) {
        logError(error, loggerDetails);
        return;
      }
      // A till without reception: nothing is wrong with the card.
      if (!(error instanceof FetchError || error instanceof RefusedError)) {
        logError(error, loggerDetails);
        setHasNoAnswer(true);
        return;
      }
      forgetHeldTokens();
      const fallbackError = getErrorStatus(error) === 403 ? cardOfAnother() : cardUnavailable();
      parseError(error, { loggerDetails, fallbackError });
      leave();
      // Whoever has just paid for it would take that for a purchase that failed, and pay again.
      void tellEarlierOutcomes();
    }
  }

  /** For a code that the shop had not sent yet. By now the member may have to type the PIN again. */
  async function askForCode(): Promise<void> {
    const session = currentSession();
    const isAwaited = () => session === currentSession() && isShown();
    try {
      const { giftCardReveal } = await withPinToken((token) => revealGiftCard(giftCardId, token));
      if (!isAwaited()) return;
      const code = codeRecord(giftCardReveal ?? {});
      setGCCodeObj(code);
      if (hasCode(code)) return;
      showAlert({
        level: ZeltoNotificationLevel.INFO,
        title: 'Your code isn’t here yet.',
        message: 'Please ask again in a few minutes.',
      });
    } catch (error) {
      logError(error, { functionName: 'askForCode', fileName });
      if (!isAwaited()) return;
      // Whatever was wrong with the proof of the PIN, the next try asks for a new one.
      forgetHeldTokens();
      tellCouldNot(error, 'ask for your code');
    }
  }

  /** By now the member may have to type the PIN again, which only a press asks for. */
  function askAgain(): void {
    if (isByItself() && !heldPinToken() && !sessionToken()) return;
    void getCard(false, (id) => withPinToken((token) => revealGiftCard(id, token)));
  }

  // Whoever has just paid for the card has read nothing of that yet.
  const tellIfUnseen = useEffectEvent(() => {
    if (hasNoAnswer) void tellEarlierOutcomes();
  });
  useEffect(() => () => tellIfUnseen(), []);

  const open = useEffectEvent(() => void getCard());
  useEffect(() => open(), []);
  useOnReturn(() => {
    if (isShown()) return;
    // What came meanwhile was dropped, for the page of another card was in front.
    select(card);
    void getCard(!loading);
  });

  const [isClosing, setIsClosing] = useState(false);
  const { isVoid } = endOfGiftCard(card.status, card.userPurchaseByPurchasedGiftCardId?.status);
  useLateCode(giftCardId, !loading && !isVoid && !isClosing && !hasCode(GCCodeObj), (found) => {
    if (isShown() && hasCode(codeRecord(found))) setGCCodeObj(codeRecord(found));
  });

  async function updateGC(
    input: Pick<UpdateGiftCardDetailsInput, 'method' | 'value'>,
  ): Promise<string | false> {
    const session = currentSession();
    const report = { loggerDetails: { functionName: 'updateGC', fileName } };
    try {
      const location = await getDeviceLocation();
      const deviceLocation = (await getDevice({ location })) as unknown as Json;
      if (session !== currentSession()) throw new SessionOverError();
      return await updateGiftCard({ ...input, giftcardId: giftCardId, deviceLocation }, report, () =>
        riskifiedLogRequest(RISKIFIED_ACTION.GIFT_CARD_UPDATE),
      );
    } catch (error) {
      parseError(error, report);
      return false;
    }
  }

  /** Keeps the balance that follows from what the member typed. */
  async function update(typed: string, isSpent: boolean): Promise<void> {
    const value = balanceAfter(typed, isSpent, card);
    if (value === undefined) return;
    // At once: what is spent next comes off this balance, however slow the answer is.
    const { currentValue } = card;
    select({ ...selected(), currentValue: value });
    const status = await updateGC({ method: 'UPDATEBALANCE', value });
    if (!isShown()) return;
    if (status) await getCard(true);
    else if (selected().currentValue === value) select({ ...selected(), currentValue });
  }

  /** Marks the card as spent, or takes that back. Goes on when the page has closed. */
  function archive(): Promise<void> {
    const { status } = card;
    const { removeZeltoCardFromList } = status === GiftCardStatus.ARCHIVED ? inactive : active;
    const change = async (input: Pick<UpdateGiftCardDetailsInput, 'method'>) => {
      const newStatus = await updateGC(input);
      // The page showed the new one at once.
      if (!newStatus && isShown()) select({ ...selected(), status });
      return newStatus;
    };
    const { purchaseId } = card.userPurchaseByPurchasedGiftCardId ?? {};
    return archiveGlobal(
      { purchaseId, status },
      change,
      removeZeltoCardFromList,
      () => active.refetch(),
      () => inactive.refetch(),
    );
  }

  return {
    card,
    GCCodeObj,
    usageInstructions,
    loading,
    /** Asks once more, where nothing has come at all. */
    askAgain: hasNoAnswer ? askAgain : undefined,
    update,
    archive,
    showAsActive: () => select({ ...card, status: GiftCardStatus.ACTIVE }),
    askForCode,
    forgetCode: () => {
      setIsClosing(true);
      setGCCodeObj({});
    },
  };
}
