/*
 * Follows one section through two changes of `collapsed` and measures the height of its outer view
 * after each render.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { phoneLayout } from '../../../sandbox/phoneLayout';
import { Collapse } from './Collapse';

test('a section that unfolds ends as high as what is in it, and folds away again', async () => {
  const section = (collapsed: boolean) => (
    <Collapse collapsed={collapsed} duration={100}>
      <View style={{ height: 300 }} />
    </Collapse>
  );
  const { rerender } = await render(section(true));
  // The layout is worked out afresh on each call, so a reading belongs to the latest render. The
  // container's first child is the fold, not the content in it.
  const height = async () =>
    (await phoneLayout())(screen.container.children[0] as typeof screen.container).height;
  expect(await height()).toBe(0);
  await rerender(section(false));
  expect(await height()).toBe(300);
  await rerender(section(true));
  expect(await height()).toBe(0);
});
