import './patience';
import { ANSWER_LIMIT_MS } from '@/api/answerLimit';
import { FIRST_PAUSE_MS } from '@/api/askAgain';
import { settings } from '@/constants/settings';
import { RECORDS_LIMIT_MS } from '@/hooks/session/openSession';
import { store } from '@/store/store';
import { sandboxForTests } from './testClient.ts';
import type { TestSandbox } from './testing.ts';

/** Gives a test file a sandbox of its own and points the app at it. */
export function sandboxForApp(): TestSandbox {
  const sandbox = sandboxForTests();
  beforeAll(() => {
    // Answers come when they come, and the app draws them by itself, as on a phone: React would take each for something that
    // the test has done outside `act`. Within `act`, and in tests without a backend, it still watches.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    const { url } = sandbox;
    const hosts = Object.keys(settings).filter((name) => name.endsWith('Host') && name !== 'siteHost');
    Object.assign(settings, Object.fromEntries(hosts.map((name) => [name, url])));
  });
  // Nobody waits for a payment of the test before, which this backend knows nothing of.
  beforeEach(() => store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts: [] }));
  return sandbox;
}

/** What ends a wait that takes too long, and what asks again for what has failed. */
const limits = [ANSWER_LIMIT_MS, FIRST_PAUSE_MS, RECORDS_LIMIT_MS];

/** Lets the app's waits pass at once, but for its limits, and tells how long they would have been, in milliseconds. */
export function skipWaits(but = limits): number[] {
  const waits: number[] = [];
  const start = globalThis.setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((work: () => void, wait = 0) => {
    if (but.includes(wait)) return start(work, wait);
    waits.push(wait);
    return start(work, 0);
  }) as typeof setTimeout);
  return waits;
}

let endHold = () => {};
afterEach(() => endHold());

/**
 * Holds back what waits for just so long, such as for answers that are behind, until the function that it returns is called. No
 * mock of Jest: `waitFor` would take the clock for a false one.
 */
export function holdWaits(milliseconds: number): () => void {
  const start = globalThis.setTimeout;
  const held: (() => void)[] = [];
  globalThis.setTimeout = ((work: () => void, wait?: number) =>
    wait === milliseconds ? void held.push(work) : start(work, wait)) as typeof setTimeout;
  endHold = () => {
    globalThis.setTimeout = start;
    endHold = () => {};
  };
  return () => {
    endHold();
    for (const work of held) work();
  };
}
