/*
 * Checks how the notification operations read the backend's answers, with `fetch` replaced so that
 * no request leaves the test. The hook is rendered just to get at its operations, which then run
 * outside React.
 */
import { renderHook } from '@testing-library/react-native';
import { startNewSession } from '@/api/sessionState';
import { useNotificationSettings } from './useNotificationSettings';

const operations = async () => (await renderHook(useNotificationSettings)).result.current;

/**
 * Builds a new Response for each call, because the body of a Response can be read only once.
 */
const answer = (body: object) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(body));

// The MINIMUM chosen in one test must not reach the next, which expects WHISPER to come back
// unchanged.
afterEach(() => {
  jest.restoreAllMocks();
  startNewSession();
});

test.each([
  [{ notification_group: '' }, 'Missing notification_group in response'],
  [{}, 'Missing notification_group in response'],
])('a group answer of %j is a failure', async (body, message) => {
  const { fetchNotificationGroup } = await operations();
  answer(body);
  await expect(fetchNotificationGroup()).rejects.toThrow(message);
});

test('a change that was taken has succeeded, with or without a text, and stands over an answer that is behind', async () => {
  const { updateNotificationGroup, fetchNotificationGroup } = await operations();
  // An empty body is not JSON, so reading it fails and the update resolves to undefined, though
  // the change counts as taken.
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 201 }));
  await expect(updateNotificationGroup('MINIMUM')).resolves.toBeUndefined();
  answer({ success: true });
  expect(await updateNotificationGroup('MINIMUM')).toEqual({ success: true });
  answer({ notification_group: 'MAXIMUM' });
  expect(await fetchNotificationGroup()).toBe('MINIMUM');
});

test('levels that the app does not know pass through, and no settings at all are an answer', async () => {
  const { fetchNotificationGroup, fetchNotificationSettings } = await operations();
  // An empty object is truthy and passes the check for a missing field; the null further down does
  // not.
  answer({ notification_group: 'WHISPER', notification_settings: {} });
  expect(await fetchNotificationGroup()).toBe('WHISPER');
  expect(await fetchNotificationSettings()).toEqual({});
  answer({ notification_settings: null });
  await expect(fetchNotificationSettings()).rejects.toThrow('Missing notification_settings in response');
});
