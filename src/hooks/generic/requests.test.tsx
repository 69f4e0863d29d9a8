import { act, waitFor } from '@testing-library/react-native';
import { graphql } from '@/api/graphql/graphql';
import { saveToken } from '@/api/tokens';
import { FetchError } from '@/errors';
import { standIns } from '@/platform/standIns';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { useFetch } from './useFetch';
import { usePromisedQuery } from './usePromisedQuery';

const sandbox = sandboxForApp();

const seats = graphql(`
  query seats($seatId: UUID) { getSeatsByAccount(seatId: $seatId) { seatId } }
`);

const someSeats = expect.arrayContaining([expect.objectContaining({ seatId: expect.any(String) })]);

interface Options {
  variables?: { seatId?: string };
  context?: object;
  skip?: boolean;
  onError?: (error: unknown) => void;
}

async function renderQuery(options?: Options) {
  const member = await sandbox.signIn('ada@zelto.test');
  await saveToken(member.refreshToken, member.accessToken);
  const rendered = await renderAppHook(() =>
    usePromisedQuery(seats, { fetchPolicy: 'network-only', ...options }),
  );
  const run = (...args: Parameters<(typeof rendered.result.current)[0]>) =>
    rendered.result.current[0](...args);
  return { ...rendered, run };
}

const sentVariables = async () =>
  (await sandbox.requests('seats')).map(({ body }) => (body as { variables: unknown }).variables);

const strange = '00000000-0000-4000-8000-000000000000';

test('a run answers with the finished result, and the hook shows it too', async () => {
  const { result, run } = await renderQuery({
    variables: { seatId: strange },
    context: { headers: { 'x-own': '1' } },
  });
  expect(await sandbox.requests('seats')).toEqual([]);

  const answer = await act(() => run({}));
  expect(answer).toMatchObject({ called: true, loading: false, data: { getSeatsByAccount: someSeats } });
  expect(result.current[1].data).toEqual(answer.data);

  await act(() => run());
  expect(await sentVariables()).toEqual([{}, { seatId: strange }]);
  expect((await sandbox.requests('seats')).map(({ headers }) => headers['x-own'])).toEqual(['1', '1']);
});

test('a failed run answers with its error', async () => {
  const onError = jest.fn();
  const { run } = await renderQuery({ onError });
  await sandbox.fault({ on: 'seats', status: 400 });
  const { data, error } = await act(() => run());
  expect(data).toBeUndefined();
  expect(error).toBeInstanceOf(FetchError);
  expect(onError).toHaveBeenCalledWith(error);
});

test('a run that is overtaken gets the later answer', async () => {
  const { run } = await renderQuery();
  await sandbox.fault({ on: 'seats', held: true });
  const [early, late] = await act(async () => {
    const overtaken = run({ seatId: strange });
    await sandbox.heldRequest();
    const answer = await run({});
    await sandbox.release();
    return [await overtaken, answer] as const;
  });
  expect(late.data).toMatchObject({ getSeatsByAccount: someSeats });
  expect(early).toBe(late);
});

test('who asks the same once more after a while does not wait for the first request', async () => {
  const { run } = await renderQuery();
  await sandbox.fault({ on: 'seats', held: true });
  await act(async () => {
    const first = run({});
    await sandbox.heldRequest();
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 4000);
    expect((await run({})).data).toMatchObject({ getSeatsByAccount: someSeats });
    expect((await first).data).toMatchObject({ getSeatsByAccount: someSeats });
    clock.mockRestore();
    await sandbox.release();
  });
});

test('a run is answered although its screen has gone, and sends nothing while skipped', async () => {
  const { run, unmount } = await renderQuery();
  await sandbox.fault({ on: 'seats', held: true });
  const answers: ReturnType<typeof run>[] = [];
  await act(async () => {
    answers.push(run());
  });
  await sandbox.heldRequest();
  await unmount();
  await sandbox.release();
  expect((await answers[0])?.data).toMatchObject({ getSeatsByAccount: someSeats });

  const skipped = await renderQuery({ skip: true });
  await sandbox.forgetRequests();
  expect(await skipped.run()).toMatchObject({ called: false, loading: false });
  expect(await sandbox.requests('seats')).toEqual([]);
});

test('the content server is asked once; a refusal leaves the empty list', async () => {
  const { result } = await renderAppHook(() => useFetch('/featured-member'));
  expect(result.current).toEqual({ response: [], isLoading: true });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.response).not.toEqual([]);

  standIns.reset();
  const refused = await renderAppHook(() => useFetch('/nothing'));
  await waitFor(() => expect(refused.result.current.isLoading).toBe(false));
  expect(refused.result.current).toMatchObject({ response: [], error: { status_code: 404 } });
  expect(standIns.calls('crashReporter')).toHaveLength(1);
});

test('what the network has cost of the content server comes when it is back', async () => {
  await sandbox.fault({ on: '/api/v1/featured-member', happened: true });
  const { result } = await renderAppHook(() => useFetch('/featured-member'));
  await waitFor(() => expect(result.current.error).toBeDefined());
  await act(() => standIns.set('online', false));
  await act(() => standIns.set('online', true));
  await waitFor(() => expect(result.current.error).toBeUndefined());
  expect(result.current.response).not.toEqual([]);
});
