import { render, screen } from '@testing-library/react-native';
import { Avatar } from './Avatar';
import { pictureSource } from './Thumbnail';

const record = { uri: 'data:image/png;base64,AAAA' };

test.each([
  ['https://example.com/a.png', { uri: 'https://example.com/a.png' }],
  ['http', null],
  ['data:image/png;base64,AAAA', null],
  ['', null],
  [record, record],
])('the picture %j is shown as %j', (uri, source) => {
  expect(pictureSource(uri)).toEqual(source);
});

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
