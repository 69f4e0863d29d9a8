/**
 * Checks that the native attribution passes on each link once, whether the library reports it,
 * stays silent or still holds the last run's. `start` plays a new run of the script and gives back
 * the reports it collects and a `tell` that speaks for the library. Fake timers carry a run past
 * the five seconds after which it asks by itself.
 */
type Report = { params?: Record<string, unknown>; error?: unknown };

/** What the library holds: the last run's link until the service answers. Waiting for that holds up the whole phone. */
let mockHeld: Record<string, unknown> | undefined;
const mockLibrary = {
  subscribe: jest.fn(),
  getLatestReferringParams: jest.fn((waits = false) =>
    waits ? new Promise(() => {}) : Promise.resolve(mockHeld),
  ),
};
const mockStored = new Map<string, string>();
// Jest lifts these calls above the constants, which works because the factories first run when
// `start` loads the module.
jest.mock('react-native-branch', () => ({ __esModule: true, default: mockLibrary }));
jest.mock('@/platform/asyncStore', () => ({
  asyncStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, value: string) => void mockStored.set(key, value),
  },
}));
jest.mock('../settings', () => ({ serviceSettings: { attributionKey: 'key' } }));

const link = { '+click_timestamp': 7, screen: 'Shop' };
const next = { '+click_timestamp': 8, screen: 'Wallet' };

/** A new run of the script; the library may outlive the old one. */
function start() {
  const reports: (Record<string, unknown> | undefined)[] = [];
  let tell: (report: Report) => Promise<void> = async () => {};
  mockLibrary.subscribe.mockImplementation((handler) => {
    tell = handler;
    return () => {};
  });
  // A fresh copy of the module has its `hasStarted` at false again, while `mockStored` lives on
  // outside it, as storage does between runs.
  jest.isolateModules(() => {
    const { attribution }: typeof import('./index.native') = jest.requireActual('./index.native');
    attribution.subscribe(({ params }) => reports.push(params));
  });
  return { reports, tell: (params: Record<string, unknown>) => tell({ params }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockLibrary.getLatestReferringParams.mockClear();
  mockStored.clear();
  mockHeld = link;
});
afterEach(() => jest.useRealTimers());

test('the link that started the app is asked for when it is not reported, and opens once', async () => {
  const { reports, tell } = start();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reports).toEqual([link]);
  // The answer asked for had click 7 and so has this first report, so it is dropped; click 8
  // differs and passes.
  await tell(link);
  await tell(next);
  expect(reports).toEqual([link, next]);
});

test('a link that is reported is not asked for', async () => {
  const { reports, tell } = start();
  await tell(link);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reports).toEqual([link]);
  expect(mockLibrary.getLatestReferringParams).not.toHaveBeenCalled();
});

test('on a weak line the last run’s link does not open again, and that of this run opens once it comes', async () => {
  // The first run stores "7" as the last click. The second asks after five seconds, gets click 7
  // again and keeps quiet.
  await start().tell(link);
  const { reports, tell } = start();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reports).toEqual([]);
  await tell(next);
  expect(reports).toEqual([next]);
});

test('after an update has restarted the app, the last link does not open again', async () => {
  mockStored.set('zeltoCodePushShouldUpdate', 'true');
  const { reports, tell } = start();
  // No last click is stored here, so it is the restart that holds this event back. It still counts
  // as the first report, so the timer asks for nothing.
  await tell({ ...link, '+rn_cached_initial_event': true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(reports).toEqual([]);
  await tell(next);
  expect(reports).toEqual([next]);
});
