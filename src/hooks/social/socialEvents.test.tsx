import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { emitEvent } from '@/api/eventBus';
import { Blank, goBack, open, renderRoutes } from '../../../sandbox/appRoutes';
import { useFollowUserEvent, usePostActionsEvent } from './socialEvents';

function Page() {
  const { followEventsStream: latest, followEventsBackground: batch } = useFollowUserEvent();
  const { postUpdateEventsStream: post } = usePostActionsEvent();
  return <Text>{JSON.stringify([latest?.userId, batch?.at(-1)?.name, post?.postId])}</Text>;
}

const follow = (userId: string) =>
  act(() => emitEvent({ name: 'update-following-status', userId, operation: 'follow' }));
const shown = () => JSON.parse(screen.getByText(/^\[/, { includeHiddenElements: true }).props.children);

test('the page in front gets the latest follow at once, and one behind others those that came together', async () => {
  await renderRoutes({ Page, Other: Blank });
  expect(shown()).toEqual([null, null, null]);
  await follow('ben');
  expect(shown()).toEqual(['ben', null, null]);
  await open('Other');
  await follow('cleo');
  await act(() => emitEvent({ name: 'update-post-fields', postId: 'post', fields: {} }));
  // They come together once nobody has followed for a second.
  await waitFor(() => expect(shown()).toEqual([null, 'update-post-fields', 'post']), { timeout: 5000 });
  await goBack();
  expect(shown()).toEqual(['cleo', null, 'post']);
});
