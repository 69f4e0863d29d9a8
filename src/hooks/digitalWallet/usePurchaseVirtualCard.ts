import { movementText } from '@zelto/backend-constants/sentOnce';
import { useRef, useState } from 'react';
import { hideAlert } from '@/api/alerts';
import { answerBehind, isRefusal } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { memberRequest } from '@/api/memberRequest';
import { endKnownAttempt, outcomeSeen, ownAttempts } from '@/api/movementAttempts';
import { currentSession, requireSession } from '@/api/sessionState';
import { getAccessToken } from '@/api/tokens';
import { VirtualCardSpendLimitDuration } from '@/constants/appEnums';
import { deviceInfo } from '@/platform/deviceInfo';
import { deviceWallet } from '@/platform/deviceWallet';
import { setInputPIN } from '@/store/actions';
import { store } from '@/store/store';
import { loadMissingSources } from '../funding/loadFundingSources';
import { useRunning } from '../generic/useRunning';
import { settleEarlierMovements } from '../payments/earlierMovements';
import { requireOutcome, sendMovement } from '../payments/sendMovement';
import { useIsBusinessAccount } from '../session/useIsBusinessAccount';
import { canFundLastingCard } from '../virtualCards/cardFunding';
import { determineFundingSource } from '../virtualCards/useCardPages';
import { fetchWalletCards, noteWalletCard, type TokenizeAddReply, type WalletCard } from './walletCards';

interface NewCard {
  offer_id: string;
  /** The PIN that the member typed last: the card takes it as its own. */
  virtualCardPIN: string;
}

/** What such a card may pay at most, in dollars. */
const LIMIT = 10_000;

interface ApprovedAddress {
  virtual_card_auth_agreement?: { address_id?: string } | null;
}

async function approvedAddressId(): Promise<string | undefined> {
  const addresses = await memberRequest<ApprovedAddress[]>('/virtual-card/approved-addresses');
  return addresses?.[0]?.virtual_card_auth_agreement?.address_id;
}

/** Google Pay takes a card only sealed for its network. Nothing on iOS, whose wallet asks for that itself. */
async function provisionAndroidCard(virtual_card_id: string): Promise<TokenizeAddReply | undefined> {
  if (deviceInfo.os === 'ios' || !getAccessToken()) return undefined;
  const clientWalletAccountIdentifier = await deviceWallet.getActiveWalletId();
  const clientDeviceIdentifier = await deviceInfo.uniqueId();
  const sealed = await memberRequest<TokenizeAddReply>('/user/virtual-card/tokenize/add', {
    method: 'POST',
    body: {
      virtual_card_id,
      deviceType: 'MOBILE',
      walletDetails: {
        clientWalletProvider: 'GOOGLE_PAY',
        clientWalletAccountIdentifier,
        clientDeviceIdentifier,
      },
    },
  });
  return sealed ?? undefined;
}

/** Tries to make this card of which nobody knows the end. */
const openTriesOf = (wanted: object) =>
  ownAttempts().filter(
    ({ movement, state }) =>
      state !== 'refused' && movement === movementText('createVirtualCard', { ...wanted }),
  );

/** The member's card of the wanted offer, if there is one by now: then no try is open any more. */
async function heldCard(wanted: Pick<NewCard, 'offer_id'>): Promise<WalletCard | undefined> {
  const { vcTokenized } = await fetchWalletCards();
  const card = vcTokenized?.find(({ offer_id }) => offer_id === wanted.offer_id);
  if (!card) return undefined;
  const tries = openTriesOf(wanted);
  // What was said of the lost answer no longer holds.
  if (tries.length > 0) hideAlert();
  for (const { key } of tries) endKnownAttempt(key, [card.virtual_card_id]);
  return card;
}

/** Makes cards for the phone's wallet, one at a time. */
export function usePurchaseVirtualCard() {
  const isBusiness = useIsBusinessAccount();
  const [isLoading, run] = useRunning();
  const [purchaseResponse, setPurchaseResponse] = useState<WalletCard>();
  const isBusy = useRef(false);
  const addressId = useRef<string>(undefined);

  async function create(card: NewCard): Promise<WalletCard | undefined> {
    const session = currentSession();
    await loadMissingSources();
    // While nobody knows the member's banks, the card would be made without one.
    if (session !== currentSession() || !store.getState().payment.walletLoaded) return undefined;
    const funding = determineFundingSource(null, canFundLastingCard) || undefined;
    const { accountSeats, user } = store.getState();
    const { virtualCardPIN, ...request } = card;
    const offerDetails = {
      ...request,
      channel: 'MOBILE_APP',
      isTokenized: true,
      seat_id: accountSeats.selectedSeat.seatId,
      addressId: undefined as string | undefined,
      spendLimitDuration: VirtualCardSpendLimitDuration.DAILY,
      purchase_amount: LIMIT,
      vidazavu_amount: LIMIT,
      bank_account_id: funding?.bankAccountId ?? undefined,
    };
    try {
      // Another page, or another phone, may have made it since the list was loaded.
      const earlier = await heldCard(offerDetails).catch((error) => {
        if (openTriesOf(offerDetails).length > 0) throw error;
      });
      requireSession(session);
      if (earlier) return earlier;
      await settleEarlierMovements('createVirtualCard', offerDetails);
      if (!isBusiness && user.user.isKycVerified) addressId.current ??= await approvedAddressId();
      offerDetails.addressId = isBusiness ? undefined : addressId.current;
      const body = { ...offerDetails, virtualCardPIN };
      const { data } = await sendMovement('createVirtualCard', body, async ({ headers }) => ({
        data: await memberRequest<WalletCard>('/user/virtual-card/create', {
          method: 'POST',
          body,
          headers: { ...headers, 'omit-logging': 'true' },
        }),
      }));
      const made = requireOutcome(data?.virtual_card_id ? data : null);
      noteWalletCard({ ...made, offer_id: card.offer_id });
      // It costs nothing and stands in the list from now on: there is no more to tell of it.
      outcomeSeen(made.virtual_card_id);
      setPurchaseResponse(made);
      return made;
    } catch (error) {
      // It may have been made all the same: then the member goes on with it.
      const held = isRefusal(error) ? undefined : await heldCard(offerDetails).catch(() => undefined);
      if (held) return held;
      // It may have been the PIN: the next try asks for it.
      if (isRefusal(answerBehind(error))) store.dispatch(setInputPIN(''));
      logError(
        error,
        { fileName: 'usePurchaseVirtualCard', functionName: 'purchaseVirtualCard' },
        { offerDetails, type: 'Virtual Card - Tokenized' },
      );
      throw error;
    }
  }

  /** Nothing comes back while another one is being made. Rejects with what the member is to be told. */
  async function makeCard(card: NewCard): Promise<WalletCard | undefined> {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    try {
      return await run(() => create(card));
    } finally {
      isBusy.current = false;
    }
  }

  return {
    makeCard,
    /** The same for whoever tells of no failure: nothing comes back then either. */
    purchaseVirtualCard: (card: NewCard) => makeCard(card).catch(() => undefined),
    provisionAndroidCard,
    purchaseResponse,
    isLoading,
  };
}
