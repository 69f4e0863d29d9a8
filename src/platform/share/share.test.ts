import { Platform, Share as Sheet } from 'react-native';
import { clipboard } from '@/platform/clipboard';
import { share } from '@/platform/share';
import { standIns } from '@/platform/standIns';
import type { Share } from './types';

const content = { title: 'Join', subject: 'A party', message: 'Come along!', url: 'https://zelto.test/p' };
/**
 * The plain import of `share` gives the browser's version here, so the phone's has to be loaded by
 * its path.
 */
const onPhone: Share = jest.requireActual('./index.native').share;

const open = jest.spyOn(Sheet, 'share');
const answers = (action: string) => open.mockResolvedValue({ action, activityType: undefined });
afterEach(() => {
  // One test switches to Android midway, and the next would otherwise start there. The first test
  // runs before this and relies on iOS being the default.
  jest.replaceProperty(Platform, 'OS', 'ios');
  standIns.reset();
});

test('an iPhone takes the link beside the text; Android has it in the text', async () => {
  answers(Sheet.sharedAction);
  expect(await onPhone(content)).toBe(true);
  expect(open).toHaveBeenLastCalledWith(
    { message: 'Come along!', url: 'https://zelto.test/p' },
    { subject: 'A party' },
  );
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await onPhone(content)).toBe(true);
  expect(open).toHaveBeenLastCalledWith(
    { title: 'A party', message: 'Come along!\nhttps://zelto.test/p' },
    { dialogTitle: 'Join' },
  );
});

test('a message that holds the link has it once', async () => {
  answers(Sheet.sharedAction);
  await onPhone({ message: 'See https://zelto.test/p', url: 'https://zelto.test/p' });
  // `toEqual` treats an undefined `url` like an absent one, so either form passes.
  expect(open.mock.lastCall?.[0]).toEqual({ message: 'See https://zelto.test/p', url: undefined });
});

test('a dismissed sheet and a broken one share nothing', async () => {
  answers(Sheet.dismissedAction);
  expect(await onPhone(content)).toBe(false);
  open.mockRejectedValue(new Error('No sheet'));
  expect(await onPhone(content)).toBe(false);
});

test('a browser without a share sheet offers the text to copy', async () => {
  // Each answer is scripted before its call. The cancelled call comes first, so that the clipboard
  // can be seen to be still empty.
  standIns.next('share', 'cancel');
  expect(await share(content)).toBe(false);
  expect(await clipboard.getText()).toBe('');
  standIns.next('share', 'succeed');
  expect(await share(content)).toBe(true);
  expect(await clipboard.getText()).toBe('Come along!\nhttps://zelto.test/p');
  // The cancelled call counts as well, since it is recorded before the question is put.
  expect(standIns.calls('share')).toHaveLength(2);
});
