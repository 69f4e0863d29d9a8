/*
 * Checks which background messages reach the app's handler. The mocked library keeps the handler
 * it is given in `mockReceive`, through which the test then delivers messages.
 */
import type { PushMessage } from './types';

let mockReceive: (message: PushMessage) => Promise<void> = async () => {};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  setBackgroundMessageHandler(_: unknown, handler: typeof mockReceive) {
    mockReceive = handler;
  },
}));
jest.mock('../sessionReplay', () => ({ sessionReplay: {} }));
jest.mock('../services/firebase', () => ({ hasFirebase: () => true }));

test('in the background the app is handed only what the phone does not show by itself', async () => {
  const { pushMessaging }: typeof import('./index.native') = jest.requireActual('./index.native');
  const handler = jest.fn(async () => {});
  pushMessaging.setBackgroundHandler(handler);
  // A title inside `data` is not shown by the phone, and an empty `notification` has no text, so
  // both must be handed over.
  const [silent, badge] = [{ data: { title: 'Hi' } }, { data: { title: 'Hi' }, notification: {} }];
  for (const message of [silent, { ...silent, notification: { title: 'Hi' } }, badge]) {
    await mockReceive(message);
  }
  expect(handler.mock.calls).toEqual([[silent], [badge]]);
});
