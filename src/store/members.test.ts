/*
 * Drives the real store through a change of member and a change of account, and compares what is
 * left with a snapshot taken before. What must go and what may stay follows the table in
 * `owners.ts`. Both tests share one store, so the second begins with what the first left behind
 * and takes a snapshot of its own.
 */
import {
  increaseUserPurchaseCount,
  removeIdempotentTransactionKey,
  resetAuth,
  resetLocationPermissionState,
  resetPendingActionDefaults,
  resetValidationErrors,
  setActionBankBalances,
  setActiveVirtualCard,
  setBioAuthPermissionCheckCompleted,
  setChallenges,
  setInputPIN,
  setPushAndLocationPermissionCheckCompleted,
  setVirtualCardOnboardingSeen,
  updatePrimaryPaymentMethod,
} from './actions';
import { setBiometryStatus } from './memberActions';
import { FORGET_ACCOUNT } from './rootReducer';
import { isBiometryEnabledFor, resetBiometrySession, setBiometrySession } from './slices/biometry';
import { setMaxLimit, updateTransactionCategory } from './slices/limitsAndStats';
import { memberPermissions } from './slices/permissions';
import { store } from './store';

/** What logging out sends, in its order. */
function logOut() {
  // None of these actions carries a member's id. A reducer made by `createReducer` returns its
  // state unchanged for a type it does not list, so a misspelt type here would throw nothing.
  store.dispatch({ type: 'RESET_SOCIAL_USER' });
  store.dispatch({ type: 'RESET_CHALLENGE' });
  store.dispatch({ type: 'RESET_STATS' });
  store.dispatch({ type: 'RESET_PAYMENT_STATE' });
  store.dispatch({ type: 'RESET_USER' });
  store.dispatch({ type: 'RESET_ACCOUNT_SEATS' });
  store.dispatch({ type: 'RESET_REFERRAL' });
  store.dispatch({ type: 'RESET_ACCOUNT_RESOLUTION_CENTER_STATE' });
  store.dispatch({ type: 'RESET_DOCUMENT_VERIFICATION' });
  store.dispatch(resetPendingActionDefaults());
  store.dispatch(resetValidationErrors());
  store.dispatch(resetBiometrySession());
  store.dispatch(resetLocationPermissionState());
  store.dispatch(resetAuth());
  store.dispatch(removeIdempotentTransactionKey());
}

test('a second member meets nothing of the first, who finds their own settings again', () => {
  // Handlers copy what they change, so this reference goes on showing the state from before the
  // first member.
  const fresh = store.getState();
  // Has to come first: the creators for purchases and biometry below read the user id from the
  // store at the moment they are called.
  store.dispatch({ type: 'SET_USER', user: { userId: 'u1' } });
  store.dispatch({ type: 'SET_ACCOUNT', account: { accountId: 'a1' } });
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { userId: 'u1' } });
  store.dispatch(setChallenges({ c1: { challengeId: 'c1' } }));
  store.dispatch(updateTransactionCategory({ order: 1 }));
  store.dispatch(setMaxLimit({ category: 'TRANSACTION', type: 'DEPOSIT', limitType: 'DAILY' }));
  store.dispatch(updatePrimaryPaymentMethod({ id: 'b1' }));
  store.dispatch(setInputPIN('1234'));
  store.dispatch(setPushAndLocationPermissionCheckCompleted(true));
  store.dispatch(increaseUserPurchaseCount());
  store.dispatch(setBioAuthPermissionCheckCompleted(true));
  store.dispatch(setBiometryStatus(true));
  store.dispatch(setBiometrySession('token'));

  logOut();
  store.dispatch({ type: 'SET_USER', user: { userId: 'u2' } });
  // Written under u2, since that id is in the store by now. It must leave the `true` of u1 alone.
  store.dispatch(setBiometryStatus(false));

  // These six slices must equal the snapshot as a whole. The rest is checked field by field,
  // because some of it outlasts a logout on purpose.
  const { challenges, limitsAndStats, payment, accountSeats, socialNetwork, auth, ...state } =
    store.getState();
  expect({ challenges, limitsAndStats, payment, accountSeats, socialNetwork, auth }).toEqual({
    challenges: fresh.challenges,
    limitsAndStats: fresh.limitsAndStats,
    payment: fresh.payment,
    accountSeats: fresh.accountSeats,
    socialNetwork: fresh.socialNetwork,
    auth: fresh.auth,
  });
  expect(state.biometry.isBiometrySession).toBeNull();
  expect(state.permissions.pushAndLocationCheckCompleted).toBe(false);
  expect(['u1', 'u2'].map((id) => isBiometryEnabledFor(state.biometry, id))).toEqual([true, false]);
  // One increase was sent while u1 was signed in and none for u2, hence 1 and 0.
  expect(['u1', 'u2'].map((id) => memberPermissions(state.permissions, id).numberOfPurchases)).toEqual([
    1, 0,
  ]);
});

test('another account starts with an empty wallet, on a phone that knows its people', () => {
  const fresh = store.getState();
  store.dispatch({ type: 'SET_TOTAL_BALANCE', totalBalance: '183.95' });
  store.dispatch(setActionBankBalances([{ bank_account_id: 'b1', amount: 5000 }]));
  store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: { giftCardId: 'g1' } });
  store.dispatch(setActiveVirtualCard({ purchaseId: 'p1' }));
  store.dispatch(setVirtualCardOnboardingSeen(true));
  store.dispatch({ type: 'SET_INTRO_TOOLTIP', paymentAmountInputFixed: true });
  // Taken after the writes, so that the tooltip set just above is among what has to survive.
  const before = store.getState();

  // Sent alone, without a logout: the same user stays signed in, so slices owned by the member
  // must stay.
  store.dispatch({ type: FORGET_ACCOUNT });
  const { wallet, banking, giftCard, virtualCards, ...state } = store.getState();
  expect({ wallet, banking, giftCard }).toEqual({
    wallet: fresh.wallet,
    banking: fresh.banking,
    giftCard: fresh.giftCard,
  });
  expect(virtualCards).toEqual({ ...fresh.virtualCards, onboardingCompleted: true });
  // Biometry can match as a whole because this test opens no session; the owner table leaves
  // `isBiometrySession` out of what is kept.
  expect(state).toMatchObject({
    introTooltip: before.introTooltip,
    permissions: before.permissions,
    biometry: before.biometry,
    user: before.user,
  });
});
