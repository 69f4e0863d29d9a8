/*
 * Runs the member hooks and functions against a sandbox backend, with a member signed in anew
 * before each test and logged out after it. A test typically prepares records or a fault in the
 * sandbox, calls the hook or function, and then looks at the store, at what was returned or at the
 * requests that arrived. A fault has to be set before the call it is meant for. Several tests lose
 * only the answer, or set the records back, to check what the app shows when server and store
 * disagree.
 */
import { act, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { UnconfirmedError } from '@/errors';
import { ANSWERS_BEHIND_MS } from '@/hooks/generic/savedLately';
import { pinAuth } from '@/hooks/security/usePinAuth';
import { getAndUpdateUserToRedux, noteSaved } from '@/hooks/session/loadMember';
import { logoutUser } from '@/hooks/session/logout';
import { setToken } from '@/hooks/session/openSession';
import { verifyCIPDetails } from '@/hooks/verification/verifyCIPDetails';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { useDocumentVerification } from './useDocumentVerification';
import { usePendingUserActions } from './usePendingUserActions';
import { updateAccountInfo } from './useUpdateAccountInfo';
import { useUpdateUserDetails } from './useUpdateUserDetails';
import { useUpgradeToBusinessAccount } from './useUpgradeToBusinessAccount';
import { useUserTags } from './useUserTags';

/**
 * One sandbox serves all tests here, so what a test changes in its records matters to the next.
 */
const sandbox = sandboxForApp();

beforeEach(async () => {
  // A navigator that does nothing, so that navigation during a test has somewhere to go without a
  // mounted app.
  NavigationService.setTopLevelNavigator({ dispatch: () => {} });
  const { accessToken, refreshToken } = await sandbox.signIn('finn@zelto.test');
  await act(() => setToken(accessToken, refreshToken));
  // Comes last, so that a message raised while signing in can't be taken for one of the test's
  // own.
  hideAlert();
});

afterEach(async () => {
  // The mocks go first: the logout then runs with the real clock and the real dialog.
  jest.restoreAllMocks();
  await act(() => logoutUser());
});

const home = {
  addressId: '00000000-0000-4000-8000-000000000001',
  type: 'LEGAL',
  streetAddressLine1: '12 harbor street',
  streetAddressLine2: null,
  city: 'OAKLAND',
  state: 'ca',
  postalCode: '94607',
  country: 'United States',
} as const;

/**
 * The bodies of the recorded requests, in order; `to` is either a path or the name of a GraphQL
 * operation.
 */
const bodies = async (to: string) => (await sandbox.requests(to)).map(({ body }) => body);

/** It belongs to a page: whoever comes back to that finds it loaded anew. */
const told: ReturnType<typeof usePendingUserActions>[] = [];
const Page = () => {
  // Each render adds its result, so the first entry shows the state before any answer and the last
  // one the current state.
  told.push(usePendingUserActions());
  return null;
};

test('what the backend waits for; a failed query leaves nothing of it and stays silent', async () => {
  await renderRoutes({ Page });
  expect(told[0]).toMatchObject({ loading: true, pendingUserActions: undefined });
  await waitFor(() => expect(told.at(-1)?.pendingUserActions).toMatchObject([{ itemType: 'EMAIL' }]));

  await sandbox.fault({ on: 'getUserPendingActions', status: 400 });
  // The refetch may reject, which is of no interest here; what counts is what the hook returns
  // afterwards.
  await act(() =>
    told
      .at(-1)
      ?.refetchPendingUserActions()
      .catch(() => {}),
  );
  // The first answer had an EMAIL action. The hook drops it as soon as there is an error, rather
  // than showing old data.
  expect(told.at(-1)?.pendingUserActions).toBeUndefined();
  expect(store.getState().alerts.alert).toBeNull();
});

test('a document capture is reported, and forgotten only once the server has it', async () => {
  const { result } = await renderAppHook(() => useDocumentVerification());
  const submit = (success: boolean) =>
    act(() => result.current.submitDocumentVerification({ success, shouldResetVerificationState: success }));
  await sandbox.give('finn@zelto.test', { documentJob: 'job-1' });
  // The store has to name the same job as the backend's record, since the report takes its job
  // from the store.
  store.dispatch({ type: 'SET_DOCUMENT_VERIFICATION_JOB_ID', jobId: 'job-1' });
  const attempt = '/api/v2/user/verification/document/attempt';
  const submission = '/api/v2/user/verification/document/submit';

  await submit(false);
  const known = { verificationJobID: 'job-1', documentType: null, idImage: null, selfieImage: null };
  // The flag isKYCFlow is left out of the body while it is not set, so it is missing here and
  // present in the last submission.
  expect(await bodies(attempt)).toEqual([{ ...known, isSupportedId: null }]);

  // Nor is one that the member has given up.
  await sandbox.fault({ on: attempt, status: 400 });
  // A reset is asked for, but it comes after the request in the code, so the refused request
  // leaves the job in place.
  await act(() =>
    result.current.submitDocumentVerification({ success: false, shouldResetVerificationState: true }),
  );
  expect(store.getState().documentVerification.jobId).toBe('job-1');
  await sandbox.fault({ on: submission, status: 400 });
  await submit(true);
  expect(store.getState().documentVerification.jobId).toBe('job-1');

  store.dispatch({ type: 'SET_IS_KYC_FLOW', isKYCFlow: true });
  await submit(true);
  // The refused submission may be among the bodies too, so only the last one is compared.
  expect((await bodies(submission)).at(-1)).toEqual({ ...known, isSupportedId: null, isKYCFlow: true });
  expect(store.getState().documentVerification.jobId).toBeNull();
});

test('a change of details sends only what is given, and answers nothing when it fails', async () => {
  const { updateUserDetails } = (await renderAppHook(() => useUpdateUserDetails())).result.current;
  expect(await updateUserDetails({ referredLinkParams: {} })).toMatchObject({ firstName: 'Finn' });
  const { seatId } = store.getState().accountSeats.selectedSeat;
  expect(await bodies('updateUserDetails')).toMatchObject([
    { variables: { input: { referredLinkParams: {}, seatId } } },
  ]);
  const [{ variables }] = (await bodies('updateUserDetails')) as [{ variables: { input: object } }];
  // The match above would let further fields pass; the exact list of keys shows that no other
  // detail was sent along.
  expect(Object.keys(variables.input).sort()).toEqual(['referredLinkParams', 'seatId']);

  // The failure comes back as undefined, not as a rejection, so nothing has to be caught.
  expect(await updateUserDetails({ emailAddress: 'ada@zelto.test' })).toBeUndefined();
});

test('a birthday is saved once, also when no answer tells so', async () => {
  const { updateUserDetails } = (await renderAppHook(() => useUpdateUserDetails())).result.current;
  // Without a birthday on record, the one found at the end can only come from this change.
  await sandbox.changeMember('finn@zelto.test', { dateOfBirth: null });
  // The server carries out the change but its answer is lost, twice in a row, so success has to be
  // found out in another way.
  await sandbox.fault({ on: 'updateUserDetails', happened: true, times: 2 });
  expect(await updateUserDetails({ dateOfBirth: '05/17/1990' }, 'your birthday')).toBeTruthy();
  // Given as 05/17/1990 and stored as 1990-05-17; the pattern leaves open whether a time follows.
  expect(store.getState().user.user.dateOfBirth).toMatch(/^1990-05-17/);
});

test('what was just saved of the member stands over records that are behind, and no longer than these may be', async () => {
  const { updateUserDetails } = (await renderAppHook(() => useUpdateUserDetails())).result.current;
  // The state from before the saves. It is written twice: first as the starting point, later to
  // play records that lag behind.
  const before = {
    firstName: 'Finn',
    dateOfBirth: null,
    emailAddress: 'finn@zelto.test',
    emailAddressVerified: true,
    allowCreditReporting: false,
    pin: { digits: null, wrongTries: 0, provenUntil: 0 },
    kycStatus: 'NOT_REQUIRED',
    requireCipVerification: true,
  } as const;
  await sandbox.changeMember('finn@zelto.test', { ...before, addresses: [home] });
  await updateUserDetails({ firstName: 'Finley', dateOfBirth: '05/17/1990' });
  await updateAccountInfo({ allowCreditReporting: true });
  await updateAccountInfo({ emailAddress: 'finley@zelto.test' });
  await pinAuth({ command: 'create', pin: '2580' });
  expect(await verifyCIPDetails({ last4SSN: '0042' })).toMatchObject({ success: true });

  // The member is looked up by the new address, as the change above has reached the server; this
  // sets the old one back.
  await sandbox.changeMember('finley@zelto.test', before);
  await getAndUpdateUserToRedux();
  const { selectedAccount, ...member } = store.getState().user.user;
  // Each value differs from `before`. The address counts as unproven although the old record says
  // true, because that proof belonged to the old address.
  expect(member).toMatchObject({
    firstName: 'Finley',
    dateOfBirth: expect.stringMatching(/^1990-05-17/),
    emailAddress: 'finley@zelto.test',
    emailAddressVerified: false,
    allowCreditReporting: true,
    hasPinCode: true,
    isKycVerified: true,
    requireCipVerification: false,
  });
  // The account's display name has to follow the saved first name too, not the one in the lagging
  // record.
  expect(selectedAccount?.displayName).toMatch(/^Finley/);

  // Taken before the clock is mocked. From this moment on the saved values no longer cover the
  // records, so the next load shows Finn, no PIN and no verification.
  const later = Date.now() + ANSWERS_BEHIND_MS;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await getAndUpdateUserToRedux();
  expect(store.getState().user.user).toMatchObject({
    firstName: 'Finn',
    hasPinCode: false,
    isKycVerified: false,
  });
});

test('a switch that was turned back without an answer shows what the server says, not what was saved before', async () => {
  await updateAccountInfo({ allowCreditReporting: true });
  await sandbox.fault({ on: 'updateUserDetails', happened: true });
  // With the look at the member failing as well, nothing can tell whether the change arrived,
  // hence the UnconfirmedError.
  await sandbox.fault({ on: 'userByUserId', status: 400 });
  await expect(updateAccountInfo({ allowCreditReporting: false })).rejects.toThrow(UnconfirmedError);
  await getAndUpdateUserToRedux();
  // The server did switch it off. If the true saved first were still laid over the loaded member,
  // this would show true.
  expect(store.getState().user.user.allowCreditReporting).toBe(false);
});

test('an e-mail address is not proven because the one before it just was', async () => {
  // Stands for a proof of the old address that was given a moment ago; the change of address has
  // to end it.
  noteSaved({ emailAddressVerified: true });
  await updateAccountInfo({ emailAddress: 'finley@zelto.test' });
  await getAndUpdateUserToRedux();
  expect(store.getState().user.user.emailAddressVerified).toBe(false);
  // Gives the member back the address that beforeEach signs in with.
  await sandbox.changeMember('finley@zelto.test', { emailAddress: 'finn@zelto.test' });
});

test('the business account is applied for once; a failure is told where a merchant was named', async () => {
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  const silent = (await renderAppHook(() => useUpgradeToBusinessAccount())).result;
  const named = (await renderAppHook(() => useUpgradeToBusinessAccount('Corner Shop'))).result;

  // Two refusals, one for each hook: the first has no merchant name and stays silent, the second
  // opens the dialog.
  await sandbox.fault({ on: 'upgradeToBusinessAccount', status: 400, times: 2 });
  await act(() => silent.current.upgradeToBusinessAccount());
  expect(silent.current).toMatchObject({ isError: true, isUpgraded: false, loading: false });
  expect(dialog).not.toHaveBeenCalled();
  await act(() => named.current.upgradeToBusinessAccount());
  expect(dialog.mock.calls[0]?.[0]).toBe('Server error');

  await act(() => named.current.upgradeToBusinessAccount());
  // The other hook made the successful call; this one learns of it through the store.
  expect(silent.current.isUpgraded).toBe(true);
  // Returns before sending anything, which is why only three requests are found below: two refused
  // and one accepted.
  await act(() => silent.current.upgradeToBusinessAccount());
  const sent = await bodies('upgradeToBusinessAccount');
  expect(sent.map((body) => (body as { variables: unknown }).variables)).toEqual([
    {},
    { merchantName: 'Corner Shop' },
    { merchantName: 'Corner Shop' },
  ]);
});

test('an application that is answered after a logout tells nobody', async () => {
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  const { result } = await renderAppHook(() => useUpgradeToBusinessAccount('Corner Shop'));
  await sandbox.fault({ on: 'upgradeToBusinessAccount', held: true });
  await act(async () => {
    const application = result.current.upgradeToBusinessAccount();
    // Waits until the request has reached the sandbox, so that the logout surely falls between
    // sending and answer.
    await sandbox.heldRequest();
    await logoutUser();
    await sandbox.release();
    // Awaited inside act, so that the hook's last state changes are done before the checks.
    await application;
  });
  expect(dialog).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ isUpgraded: false, loading: false });
});

test('tags are found whatever their case', async () => {
  const { result } = await renderAppHook(() => useUserTags());
  // A member without any memberships gives an empty list, not undefined.
  expect(result.current.tags).toEqual([]);
  const nodes = [{ userTagByUserTagId: { name: 'BUSINESS_ACCOUNT_LEAD' } }];
  await act(() =>
    store.dispatch({ type: 'SET_USER', user: { userId: 'finn', userTagsMembershipsByUserId: { nodes } } }),
  );
  expect(result.current.currentUserHasTag('business_account_lead')).toBe(true);
  expect(result.current.currentUserHasTag('ENTERPRISE')).toBe(false);
});
