import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { graphqlClient } from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { store } from '@/store/store';
import { goBack, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { useQuery } from './useQuery';

const sandbox = sandboxForApp();

const payments = graphql(`
  query payments { getAccount { achTransactionsCount accountId } }
`);

const seen: string[] = [];

function Page() {
  const { data, loading, error, refetch } = useQuery(payments);
  const text = `${data?.getAccount?.achTransactionsCount}${loading ? ' …' : ''}${error ? ' failed' : ''}`;
  seen.push(text);
  return <Text onPress={() => void refetch().catch(() => {})}>{text}</Text>;
}

const asked = async () => (await sandbox.requests('payments')).length;

beforeEach(async () => {
  await graphqlClient.clearStore();
  await sandbox.give('ada@zelto.test', { bankPayments: 1 });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Page, Above: () => null });
  await screen.findByText('1');
  await sandbox.forgetRequests();
  seen.length = 0;
});
afterEach(() => jest.restoreAllMocks());

test('a page that is come back to after a while shows what holds by then, and what it knew until it is there', async () => {
  await sandbox.give('ada@zelto.test', { bankPayments: 4 });
  await comeBackAfter(2);
  await open('Above');
  await comeBackAfter(60 * 24);
  expect(await asked()).toBe(0);
  await goBack();
  await screen.findByText('4');
  expect([...new Set(seen)]).toEqual(['1', '4']);
  expect(await asked()).toBe(1);
});

test('what could not be brought up to date stays without a word, and is made up for', async () => {
  await sandbox.fault({ on: 'payments', status: 400 });
  await comeBackAfter(10);
  await waitFor(async () => expect(await asked()).toBe(1));
  await sandbox.give('ada@zelto.test', { bankPayments: 2 });
  await comeBackAfter(1);
  await screen.findByText('2');
  expect([...new Set(seen)]).toEqual(['1', '2']);
  expect(store.getState().alerts.alert).toBeFalsy();
});

test('who asks anew gets an answer of their own, whatever an earlier request still waits for', async () => {
  await sandbox.fault({ on: 'payments', held: true });
  await userEvent.press(screen.getByText('1'));
  await sandbox.heldRequest();
  await sandbox.give('ada@zelto.test', { bankPayments: 3 });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 4000);
  await userEvent.press(screen.getByText('1 …'));
  await screen.findByText(/^3/);
  await sandbox.release();
});
