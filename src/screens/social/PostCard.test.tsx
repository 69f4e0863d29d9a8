/*
 * Renders `PostCard` with and without an author and handlers, then checks which handler each press
 * reaches and what the avatar is drawn with.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { PostCard } from './PostCard';

const purchase = { overTitle: 'Earned at', title: 'Harbor Coffee', amount: '+ $3.20' };

test('each part of a post does its own, and a private one does nothing and names nobody', async () => {
  const pressed: string[] = [];
  const tell = (name: string) => () => void pressed.push(name);
  await render(
    <PostCard
      author={{ userId: '1', username: 'ada', displayName: 'Ada Moreno' }}
      age="5h"
      purchase={purchase}
      earnersCount={4}
      likesCount={12}
      isLiked
      onPress={tell('post')}
      onLongPress={tell('held')}
      onAuthorPress={tell('author')}
      onMorePress={tell('more')}
      onLikePress={tell('like')}
    />,
  );
  // A string name has to match in full, so "Ada Moreno" does not also find "Post of Ada Moreno".
  const button = (name: string) => screen.getByRole('button', { name });
  for (const name of ['Post of Ada Moreno', 'Ada Moreno', 'More', 'Undo like, 12', 'Who’s earning, 4']) {
    await userEvent.press(button(name));
  }
  await userEvent.longPress(button('Post of Ada Moreno'));
  // The second "post" comes from the earners counter, which gets the card's own `onPress`.
  expect(pressed).toEqual(['post', 'author', 'more', 'like', 'post', 'held']);

  // With no handlers left there is no button at all, and the missing author falls back to the
  // username "private".
  await screen.rerender(<PostCard age="5h" purchase={purchase} />);
  expect(screen.queryAllByRole('button')).toEqual([]);
  expect(screen.getByText('@private')).toBeOnTheScreen();
});

test('the initial of a business, which has no id, stands on colours too', async () => {
  // The empty id is falsy, so `PostCard` passes the display name in its place.
  const author = { userId: '', username: 'North Bay Bakery', displayName: 'North Bay Bakery' };
  await render(<PostCard author={author} age="5h" purchase={purchase} />);
  const circle = screen.getByText('N', { includeHiddenElements: true }).parent;
  expect(circle?.children[0]).toMatchObject({ type: expect.stringMatching(/LinearGradient/) });
});
