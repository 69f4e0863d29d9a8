/*
 * Runs the bank refresh and the spend power query against the sandbox and checks what they leave
 * in the store. Each refresh case signs in first, then plants old values with `known`, then
 * refreshes, so that whatever differs afterwards is the work of that one refresh. In another order
 * the refresh of the sign-in itself could overwrite the planted values.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setActionBankBalances, setActionBankVerifyMembers } from '@/store/actions';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { refreshUserData } from './bankData';
import { useSpendPower } from './useSpendPower';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';

/**
 * The amount 1 differs from the sandbox's 80.5, so an expected `[1]` below means that the old
 * balance stayed.
 */
const oldBalance = { bank_account_id: 'old', amount: 1 };
const oldMember = { memberId: 'old', bankInstitutionAuthId: 'old' };
const item = (name: string) => ({ name });

/** What was known before the refresh. */
function known() {
  store.dispatch(setActionBankBalances([oldBalance]));
  store.dispatch(setActionBankVerifyMembers([oldMember]));
  store.dispatch({
    type: 'SET_RESOLUTION_ACTION_ITEMS',
    resolutionActionItems: [item('BankAccountRelinkRequired'), item('AccountLocked')] as never,
  });
}
/** The refresh that a sign-in starts has come back. */
async function signIn() {
  // Emptied first, so that the wait below ends only when an answer has filled one of the lists:
  // balances if the logins work, members if one is broken. Values left by an earlier case would
  // end it at once.
  store.dispatch(setActionBankBalances([]));
  store.dispatch(setActionBankVerifyMembers([]));
  await signInOnPhone(sandbox, 'ada');
  await waitFor(() => expect(store.getState().banking).not.toEqual({ bankBalances: [], verifyMembers: [] }));
  await sandbox.forgetRequests();
}
const items = () => store.getState().accountResolutionCenter.resolutionActionItems.map(({ name }) => name);

// `left` shows which items survive: `clearBankVerification` drops the relink item and keeps
// `AccountLocked`, and it runs only when all logins work. With a broken login the one member is
// the answer's, which replaces the old list; after a failure it is the planted one.
test.each([
  [
    'logins that work bring balances and settle what was asked of the member',
    { loginExpired: false },
    undefined,
    { balances: [80.5], members: 0, left: ['AccountLocked'] },
  ],
  [
    'a broken login is named, and the balances stay',
    { loginExpired: true },
    undefined,
    { balances: [1], members: 1, left: ['BankAccountRelinkRequired', 'AccountLocked'] },
  ],
  [
    'a failure changes nothing',
    { loginExpired: false },
    500,
    { balances: [1], members: 1, left: ['BankAccountRelinkRequired', 'AccountLocked'] },
  ],
])('a refresh: %s', async (_, account, status, expected) => {
  await sandbox.give(login, { bankAccounts: [{ dollars: 80.5, ...account }] });
  await signIn();
  known();
  // Set only after the sign-in, whose own refresh has to succeed for `signIn` to finish.
  if (status) await sandbox.fault({ on: '/api/v2/plaid/refresh-user-data', status });
  // Resolves even on status 500, as `refreshUserData` swallows failures; the store alone shows the
  // difference.
  await refreshUserData();

  const { bankBalances, verifyMembers } = store.getState().banking;
  expect(bankBalances.map(({ amount }) => amount)).toEqual(expected.balances);
  expect(verifyMembers).toHaveLength(expected.members);
  expect(items()).toEqual(expected.left);
  // Counts from the sign-in's `forgetRequests` on, so its refresh is not included.
  expect(await sandbox.requests('/api/v2/plaid/refresh-user-data')).toHaveLength(1);
});

test('what can be spent is asked of bank accounts alone, and an old figure does not outlive a failure', async () => {
  await sandbox.give(login, { bankAccounts: [80.5] });
  await signIn();
  const id = store.getState().banking.bankBalances[0]?.bank_account_id ?? '';
  const { result } = await renderHook(useSpendPower);
  const ask = (kind: string) => act(() => result.current.getUserSpendPower(id, kind));
  const entry = () => store.getState().spendPower.spendPower[id];

  await ask('BANK_CARD');
  expect(entry()).toBeUndefined();
  await ask('BANK_ACCOUNT');
  expect(entry()).toEqual({ final_spend_power: 80.5, loading: false });
  await sandbox.fault({ on: `/api/v2/trust-service/user/spend-power/${id}`, status: 403 });
  await ask('BANK_ACCOUNT');
  // The figure of 80.5 is gone and the entry still says `loading`, while the hook's own flag has
  // ended.
  expect(entry()).toEqual({ loading: true });
  expect(result.current.loading).toBe(false);
});
