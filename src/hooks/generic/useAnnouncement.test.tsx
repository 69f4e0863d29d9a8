import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useAnnouncement, useTypedAnnouncement } from './useAnnouncement';

const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const said = () => say.mock.calls.splice(0).map(([text]) => text);

beforeEach(() => say.mockClear());

test('each key says the amount that it has made, and the page none when it opens', async () => {
  const { rerender } = await renderHook((text: string) => useTypedAnnouncement(text), {
    initialProps: '$0.00',
  });
  for (const text of ['$9', '$90', '$90', '$143.45']) await rerender(text);
  expect(said()).toEqual(['$9', '$90', '$143.45']);
});

test('what several parts of a page say at once is heard once', async () => {
  const failed = () => renderHook(() => useAnnouncement('We could not load this.'));
  await failed();
  await failed();
  expect(said()).toEqual(['We could not load this.']);
});
