import { gql } from '@apollo/client';
import { FetchError } from '@/errors';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import { hideAlert, showAlert } from './alerts';
import { graphqlClient } from './graphql/client';
import { memberRequest } from './memberRequest';
import { parseError } from './parseError';
import { startNewSession } from './sessionState';
import { tellCouldNot, tellFailure, tellFailureInDialog } from './tellFailure';
import { saveToken } from './tokens';

const sandbox = sandboxForApp();
const told = () => store.getState().alerts.alert?.title;

const askRest = () => memberRequest('/user/account/delete', { method: 'POST', body: {} });
const askGraphQL = () =>
  graphqlClient.mutate({
    mutation: gql`mutation name($input: UpdateUserDetailsInput!) { updateUserDetails(input: $input) { user { userId } } }`,
    variables: { input: {} },
  });
const failureOf = (request: Promise<unknown>) => request.then(undefined, (error: unknown) => error);

beforeEach(async () => {
  standIns.reset();
  hideAlert();
  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
});

test.each([
  ['/api/v2/user/account/delete', askRest],
  ['name', askGraphQL],
])('a failure of %s that comes after its session tells nobody', async (on, ask) => {
  await sandbox.fault({ on, status: 400, held: true });
  const late = failureOf(ask());
  await sandbox.heldRequest();
  startNewSession();
  await sandbox.release();
  const cause = await late;
  tellFailure(cause);
  tellCouldNot(cause, 'save your name');
  tellFailureInDialog(cause, 'Unexpected error', undefined);
  expect(told()).toBeUndefined();
  expect(standIns.calls('system')).toEqual([]);
});

test('the words of the server stay, whatever else is on screen, and only for the failure that they are about', async () => {
  await sandbox.fault({ on: 'name', code: 'ARG-0001' });
  const refused = await failureOf(askGraphQL());
  const words = store.getState().alerts.alert?.message;
  expect(words).toBeTruthy();
  tellCouldNot(refused, 'save your name');
  expect(store.getState().alerts.alert?.message).toBe(words);

  tellCouldNot(new FetchError(400), 'save your bio');
  expect(told()).toBe('We couldn’t save your bio.');
});

test('nobody says that something failed of which no answer came', async () => {
  await sandbox.fault({ on: '/api/v2/user/account/delete', happened: true });
  const lost = await failureOf(askRest());
  tellFailure(lost, { title: 'Not deleted.' });
  expect(told()).toBe('We couldn’t confirm this.');

  parseError(lost);
  showAlert({ title: 'Something else.' });
  tellFailure(lost, { title: 'Not deleted.' });
  expect(told()).toBe('Something else.');
});
