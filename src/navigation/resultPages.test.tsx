import { act, waitFor } from '@testing-library/react-native';
import { type MovementKind, movementText } from '@zelto/backend-constants/sentOnce';
import { memberRequest } from '@/api/memberRequest';
import { ownAttempts } from '@/api/movementAttempts';
import { usePinAuth } from '@/hooks/security/usePinAuth';
import { GiftCardInWallet } from '@/screens/giftCards/reveal/GiftCardInWallet';
import { DepositConfirmation } from '@/screens/transfers/DepositConfirmation';
import { TransferStatus } from '@/screens/transfers/TransferStatus';
import { VirtualCardTransaction } from '@/screens/virtualCards/VirtualCardTransaction';
import { P2PTransactionDetails } from '@/screens/wallet/P2PTransactionDetails';
import { setPIN } from '@/store/actions';
import { store } from '@/store/store';
import { Blank, leaveApp, open, renderRoutes } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { renderAppHook } from '../../sandbox/renderAppHook';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import { seedId } from '../../sandbox/world/ids';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';
const MADE = seedId('what was made');
afterEach(leaveApp);

async function payBen(): Promise<string> {
  const { userId } = await sandbox.signIn('ben@zelto.test');
  const token = await proof();
  const body = { receiver_user_id: userId, amount: 5, token };
  const headers = { 'Idempotency-Key': 'one' };
  const path = '/peer-to-peer/transactions/transfer';
  const answer = await memberRequest<{ p2p_transaction_id: string }>(path, { method: 'POST', body, headers });
  return String(answer?.p2p_transaction_id);
}

const proof = async () => {
  const { result } = await renderAppHook(usePinAuth);
  return act(() => result.current.pinAuth({ pin: '1234' }));
};

/**
 * The page on which a member sees what each kind of movement has made, and how it opens for it. Where it does not say
 * `useOutcomeSeen`, the app tells of the payment again at its next start, and asks before another one.
 */
const resultPages = {
  purchaseGiftCard: async () => {
    await sandbox.give(login, { giftCards: [{ giftCardId: MADE }] });
    store.dispatch({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: { giftCardId: MADE } });
    return { page: 'GiftCardInWallet' };
  },
  purchaseVirtualCard: async () => {
    const virtualCard = { purchaseId: 'a', virtualCard: { virtualCardId: MADE } };
    return { page: 'VirtualCardTransaction', params: { virtualCard } };
  },
  // Costs nothing and has no page: it counts as seen when it is answered.
  createVirtualCard: null,
  depositCashBalance: async () => {
    const cashBalanceDepositRecord = { cashBalanceDepositId: MADE };
    return { page: 'DepositConfirmation', params: { depositConfirmationData: { cashBalanceDepositRecord } } };
  },
  withdrawMoney: async () => {
    const transferStatusDetails = {
      success: true,
      withdrawId: MADE,
      accountName: '',
      message: '',
      amount: '$5.00',
    };
    return { page: 'TransferStatus', params: { transferStatusDetails } };
  },
  transferMoney: async () => {
    const madeId = await payBen();
    return { page: 'P2PTransactionDetails', params: { p2pTransactionId: madeId }, madeId };
  },
} satisfies Record<MovementKind, (() => Promise<{ page: string; params?: object; madeId?: string }>) | null>;

const kinds = (Object.keys(resultPages) as MovementKind[]).filter((kind) => resultPages[kind]);

test.each(kinds)('whoever has seen what %s made is not told of it again', async (kind) => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give(login, { cash: 50 });
  store.dispatch(setPIN(await proof()));
  const {
    page,
    params,
    madeId = MADE,
  }: { page: string; params?: object; madeId?: string } = (await resultPages[kind]?.()) ?? { page: '' };
  const { user, accountSeats } = store.getState();
  const mover = { userId: String(user.user.userId), accountId: String(accountSeats.account.accountId) };
  const attempt = { key: 'one', movement: movementText(kind, {}), startedAt: Date.now(), ...mover };
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts: [{ ...attempt, state: 'answered', madeId }] });

  await renderRoutes({
    Home: Blank,
    ...{
      GiftCardInWallet,
      VirtualCardTransaction,
      DepositConfirmation,
      TransferStatus,
      P2PTransactionDetails,
    },
  });
  expect(ownAttempts()).toHaveLength(1);
  await open(page, params);
  await waitFor(() => expect(ownAttempts()).toEqual([]));
});
