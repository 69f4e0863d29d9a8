import { act, waitFor } from '@testing-library/react-native';
import { usePurchaseVirtualCard } from '@/hooks/digitalWallet/usePurchaseVirtualCard';
import { loadWalletCards } from '@/hooks/digitalWallet/walletCards';
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { loadMissingSources } from '../funding/loadFundingSources';
import { updateGiftCard } from '../giftCards/updateGiftCard';
import { useActiveZeltoCards, useInactiveZeltoCards } from '../giftCards/useZeltoCards';
import { archiveGlobal } from '../giftCards/zeltoCards';
import { saveNetworkGoal } from '../network/saveNetworkGoal';
import { useNetwork } from '../network/useNetwork';
import { loadFirstParties } from '../parties/loadParties';
import { addUserToParty } from '../parties/useParty';
import { useViewedParty } from '../parties/useViewedParty';
import { usePinAuth } from '../security/usePinAuth';
import { getAndUpdateSeatsToRedux } from '../session/useAccountSeats';
import { followUser } from '../social/useFollowUser';
import { useGetSocialUser } from '../social/useGetSocialUser';
import { useUpdateSocialUser } from '../social/useUpdateSocialUser';
import { updateVirtualCardBalance } from '../virtualCards/changeCard';
import { getActiveVirtualCard, getVirtualCardById, getVirtualCardMerchants } from '../virtualCards/loadCards';
import { cancelVirtualCard, purchaseVirtualCard } from '../virtualCards/orderCard';

/** What was just done stays done, though the answers that come next know nothing of it. */

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';

beforeEach(async () => {
  await signInOnPhone(sandbox, 'ada');
  await getAndUpdateSeatsToRedux();
});
afterEach(leaveApp);

/** Whatever the member does from now on is missing in all that is read during the test. */
const fallBehind = () => sandbox.settings({ readsBehindMs: 60_000 });

const hookOf = async <Result,>(useIt: () => Result) => (await renderAppHook(useIt)).result.current;

const useCards = (type: string) => ({
  active: useActiveZeltoCards(type),
  inactive: useInactiveZeltoCards(type),
});

test('a saved network goal is where the form begins', async () => {
  await fallBehind();
  const { seatId } = store.getState().accountSeats.selectedSeat;
  await act(() => saveNetworkGoal(String(seatId), { inviteEffortGoal: 5, growthPercent: 33 }));
  const { result } = await renderAppHook(useNetwork);
  await waitFor(() =>
    expect(result.current.data?.getReferralLinkBySeatId).toMatchObject({
      inviteEffortGoal: 5,
      growthGoalPercent: 33,
    }),
  );
});

test('two pages make one wallet card', async () => {
  await sandbox.give(login, { bankAccounts: [900], walletCards: [] });
  const [offer] = (await loadWalletCards()).virtualCards.vcMerchantsActive ?? [];
  const wanted = { offer_id: offer?.offer_id ?? '', virtualCardPIN: '1234' };
  const [list, home] = [await hookOf(usePurchaseVirtualCard), await hookOf(usePurchaseVirtualCard)];
  await fallBehind();
  const first = await act(() => list.makeCard(wanted));
  const second = await act(() => home.makeCard(wanted));
  expect(second?.virtual_card_id).toBe(first?.virtual_card_id);
  expect(await sandbox.requests('/api/v2/user/virtual-card/create')).toHaveLength(1);
});

test('who has joined a party is not asked to join again', async () => {
  await sandbox.give(login, { parties: { running: { shop: 'Quickstep', from: -1, to: 2 } } });
  const id = seedId('running');
  const parties = () => store.getState().party;
  await fallBehind();
  expect(await addUserToParty(id)).toBe(true);
  await loadFirstParties();
  expect(parties().activeParties).toContainEqual(
    expect.objectContaining({ exclusive_rate_id: id, isRsvped: true }),
  );
  expect(parties().usersCurrentParties).toContainEqual(expect.objectContaining({ exclusive_rate_id: id }));
  const { result } = await renderAppHook(() => useViewedParty(id, { everyMs: 60_000, onFailed: () => {} }));
  await waitFor(() => expect(result.current.party?.is_rsvp).toBe(true));
});

test('a profile shows whom its member follows by now, and hides the posts that they have hidden', async () => {
  await sandbox.give(login, { purchases: { 'Harbor Coffee': [20] } });
  const own = await hookOf(useGetSocialUser);
  const hana = await hookOf(() => useGetSocialUser(seedId('Hana')));
  const profiles = await hookOf(() => useUpdateSocialUser(false));
  await act(() => hana.loadUserPublicProfile());
  await fallBehind();
  await act(() => followUser({ userId: seedId('Hana') }));
  const { following } = (await act(() => own.loadUserNetwork('following')))?.user ?? {};
  expect(following).toContainEqual(
    expect.objectContaining({ userId: seedId('Hana'), displayName: 'Hana Weber' }),
  );
  expect(await act(() => profiles.updatePastPosts('PRIVATE'))).toBe(true);
  await act(() => own.loadUserPublicProfile());
  const settings = store.getState().socialNetwork.user?.posts?.map(({ privacySetting }) => privacySetting);
  expect([...new Set(settings)]).toEqual(['PRIVATE']);
});

test('a one-time card is there once it was made, has its new limit, and is gone once it was cancelled', async () => {
  await sandbox.give(login, { bankAccounts: [900], purchases: {} });
  await loadMissingSources();
  const [, merchant] = (await getVirtualCardMerchants()) ?? [];
  const [source = null] = store.getState().payment.achAccounts;
  const order = { offerId: String(merchant?.offerByActiveOffer?.offerId), orderAmount: 40, source };
  const { pinAuth } = await hookOf(usePinAuth);
  const proof = await pinAuth({ pin: '1234' });
  const { result } = await renderAppHook(() => useCards('VIRTUAL_CARD'));
  await waitFor(() => expect(result.current.active.activeCards).toEqual([]));
  await fallBehind();
  const { virtualCard: made } = await act(() => purchaseVirtualCard(order, proof));
  const cardId = String(made?.virtualCard?.virtualCardId);
  expect(await getActiveVirtualCard()).toMatchObject({ virtualCard: { virtualCardId: cardId } });
  await waitFor(() => expect(result.current.active.activeCards).toMatchObject([{ cardId }]));
  await act(() => updateVirtualCardBalance(cardId, made?.purchaseId, 55));
  expect(Number((await getVirtualCardById(cardId))?.virtualCard?.initialAmount)).toBe(55);
  await act(() => cancelVirtualCard({ virtualCardId: cardId }));
  expect(await getVirtualCardById(cardId)).toMatchObject({ isCancelled: true });
  expect(await getActiveVirtualCard()).toMatchObject({ isActive: false });
  await waitFor(() => expect(result.current.inactive.inactiveCards).toMatchObject([{ cardId }]));
  expect(result.current.active.activeCards).toEqual([]);
});

test('a spent gift card stands in one list, and keeps the balance that was typed', async () => {
  await sandbox.give(login, { giftCards: [{ dollars: 25 }, { dollars: 50 }] });
  const { result } = await renderAppHook(() => useCards('GIFT_CARD'));
  await waitFor(() => expect(result.current.active.activeCards).toHaveLength(2));
  const [spent, other] = result.current.active.activeCards;
  await fallBehind();
  await act(() =>
    archiveGlobal(
      spent ?? {},
      (input) => updateGiftCard({ ...input, giftcardId: String(spent?.cardId) }, {}),
      result.current.active.removeZeltoCardFromList,
      result.current.active.refetch,
      result.current.inactive.refetch,
    ),
  );
  await act(() =>
    updateGiftCard({ method: 'UPDATEBALANCE', value: 7, giftcardId: String(other?.cardId) }, {}),
  );
  await act(() => result.current.active.refetch());
  await waitFor(() =>
    expect(result.current.inactive.inactiveCards).toMatchObject([{ cardId: spent?.cardId }]),
  );
  const active = result.current.active.activeCards;
  expect(active.map(({ cardId, balance }) => [cardId, Number(balance)])).toEqual([[other?.cardId, 7]]);
});
