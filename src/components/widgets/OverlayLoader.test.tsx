/*
 * Drives the loader through its ref and checks that its count and the screen agree.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { OverlayLoader, type OverlayLoaderHandle } from './OverlayLoader';

test('the layer stays until every request that started it has ended', async () => {
  const loader = createRef<OverlayLoaderHandle>();
  await render(<OverlayLoader ref={loader} />);
  const handle = loader.current as OverlayLoaderHandle;
  const isShown = () => screen.queryByLabelText('Loading') !== null;

  // A stop with nothing open must leave the count at 0: from -1, the two starts and one stop below
  // would end at 0, not 1.
  await act(async () => handle.stop());
  await act(async () => {
    handle.start();
    expect(handle.isLoading()).toBe(true);
    handle.start();
    handle.stop();
  });
  expect([handle.isLoading(), isShown()]).toEqual([true, true]);

  await act(async () => handle.stop());
  expect([handle.isLoading(), isShown()]).toEqual([false, false]);
});
