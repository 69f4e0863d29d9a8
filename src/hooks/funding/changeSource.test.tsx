/*
 * Checks that what the member changes on banks and cards survives a reload from a wallet that
 * still answers with the old state. The hooks and loaders run against the sandbox, and the results
 * are read from the payment part of the store. One test covers edits, a removal and a refusal, the
 * other a card that comes back after its removal.
 */
import { act } from '@testing-library/react-native';
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { fetchUserAddress } from '../addresses/userAddresses';
import { useUpdateBankCardAddress } from '../bankCards/useUpdateBankCardAddress';
import { useUpdateAchAccountStatus } from '../banks/useUpdateAchAccountStatus';
import { loadFundingSources, loadWithSource } from './loadFundingSources';
import { setPreferredPaymentMethod } from './preferredPaymentMethod';
import { useDeletePaymentMethod } from './useDeletePaymentMethod';
import { useUpdateBankCardNickname } from './useUpdateBankCardNickname';
import { useUpdateBankCardPreferredMcc } from './useUpdateBankCardPreferredMcc';

const sandbox = sandboxForApp();
const payment = () => store.getState().payment;
/** His wallet shows a change only after a moment. */
const kai = 'kai@zelto.test';
/**
 * The digit ends each id, so '1' gives the one ending in 0001. `map` returns a plain array, and
 * the cast fixes its length at three for the destructuring.
 */
const [visa, amex, old] = ['1', '2', '3'].map((digit) => `00000000-0000-4000-8000-00000000000${digit}`) as [
  string,
  string,
  string,
];

afterEach(leaveApp);

test('what was saved of a source stays while the wallet is behind, and so does what it has taken from another', async () => {
  await sandbox.give(kai, { bankCards: [visa, amex, old].map((bankCardId) => ({ bankCardId })) });
  await signInOnPhone(sandbox, 'kai');
  const seatId = seedId(`seat of ${store.getState().accountSeats.account.accountId}`);
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId } });
  // Both must be in the store before the next lines read ids from it: `String` would turn a
  // missing one into the text "undefined".
  await Promise.all([loadFundingSources(), fetchUserAddress()]);
  const bankId = String(payment().achAccounts[0]?.bankAccountId);
  const addressId = String(store.getState().user.addressesBilling.at(-1)?.addressId);
  const { current } = (
    await renderAppHook(() => ({
      ...useUpdateBankCardNickname(),
      ...useUpdateBankCardAddress(),
      ...useUpdateBankCardPreferredMcc(),
      ...useUpdateAchAccountStatus(),
      ...useDeletePaymentMethod(),
    }))
  ).result;
  const category = '98b6f9bf-9272-4158-ab86-bd19dfcf533b';
  // Sent together, so that no change may undo another one that is still under way.
  await act(async () => {
    await Promise.all([
      current.updateBankCardNickname(visa, 'Tea'),
      current.updateBankCardAddress(visa, addressId),
      current.updateAchAccountStatus(bankId, null, null, 'Rent'),
      current.removeMethod(old),
      setPreferredPaymentMethod(payment().bankCards[1] ?? {}, 'GIFT_CARDS'),
      current.updateBankCardPreferredMcc(visa, category),
    ]);
    // Only after the others: amex takes the category that visa has just been given, which leaves
    // visa with null below.
    await current.updateBankCardPreferredMcc(amex, category);
    await sandbox.fault({ on: 'updateBankCardNickname', status: 400 });
    // The refusal must leave "Tea" in place, and the call still resolves, or the test would end
    // here.
    await current.updateBankCardNickname(visa, 'Refused');
    await loadFundingSources();
  });
  const { achAccounts, bankCards, preferredPaymentMethods, preferredBankCardMcc } = payment();
  expect(achAccounts[0]?.nickname).toBe('Rent');
  // An array must match in length too, so this also proves that the removed third card has not
  // come back.
  expect(bankCards).toMatchObject([
    { id: visa, nickname: 'Tea', userAddressByBillingAddressId: { addressId } },
    { id: amex },
  ]);
  expect(preferredPaymentMethods.giftCardsPaymentMethod.id).toBe(amex);
  expect(preferredBankCardMcc).toEqual({ [visa]: null, [amex]: category });
});

test('a new card is asked for until the wallet holds it, also one that was just removed', async () => {
  await sandbox.give(kai, { bankCards: [{ bankCardId: visa }] });
  await signInOnPhone(sandbox, 'kai');
  await loadFundingSources();
  const { removeMethod } = (await renderAppHook(useDeletePaymentMethod)).result.current;
  await act(() => removeMethod(visa));
  expect(payment().bankCards).toEqual([]);
  // The same id again: the removal remembered from before must not hide the card once the wallet
  // names it anew.
  await sandbox.give(kai, { bankCards: [{ bankCardId: visa }] });
  await loadWithSource(visa);
  expect(payment().bankCards).toMatchObject([{ id: visa }]);
});
