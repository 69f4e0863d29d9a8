/*
 * Checks which picture addresses count, what stands in for a missing picture, and that a lost
 * picture is asked for again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { askAgainLater, noteAnswer } from '@/api/askAgain';
import { Avatar } from './Avatar';
import { pictureSource, Thumbnail } from './Thumbnail';

const record = { uri: 'data:image/png;base64,AAAA' };

// 'http' alone has nothing after the prefix and gives null. A data address is refused as text but
// passes inside a record, which is returned untouched.
test.each([
  ['https://example.com/a.png', { uri: 'https://example.com/a.png' }],
  ['http', null],
  ['data:image/png;base64,AAAA', null],
  ['', null],
  [record, record],
])('the picture %j is shown as %j', (uri, source) => {
  expect(pictureSource(uri)).toEqual(source);
});

// The letters stay lower case in the text and are raised by the style alone, hence both checks.
// The fox takes two UTF-16 units, so plain indexing would cut it in half.
test.each([
  [{ firstName: 'north', lastName: 'wind' }, 'nw'],
  [{ lastName: 'wind', uri: 'avatars/1.png' }, 'w'],
  [{ firstName: '🦊 Fox' }, '🦊'],
])('without a usable picture %j shows the initials', async (member, initials) => {
  await render(<Avatar {...member} />);
  expect(screen.getByText(initials, { includeHiddenElements: true })).toHaveStyle({
    textTransform: 'uppercase',
  });
});

test('a picture that was lost during a long outage is asked for again once the server is back', async () => {
  jest.useFakeTimers();
  await render(<Thumbnail uri="https://example.com/a.png" />);
  const picture = () => screen.container.queryAll(({ props }) => 'onError' in props)[0] as never;
  askAgainLater(() => {});
  for (let tries = 0; tries < 7; tries += 1) {
    await fireEvent(picture(), 'error', { nativeEvent: { error: 'No network' } });
    await act(() => jest.advanceTimersByTime(400_000));
  }
  // Seven losses are past the limit of six tries, so no timer is left to replace the picture; only
  // `noteAnswer` can.
  const lost = picture();
  await act(noteAnswer);
  expect(picture()).not.toBe(lost);
  jest.useRealTimers();
});
