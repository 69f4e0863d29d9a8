/*
 * Checks which of spinner, sad face and content `Loader` shows in each state, that its content
 * survives a change of `loading`, and that `PinLoader` goes from text to spinner. What is on
 * screen is found by accessibility label, so these tests also hold the labels in place.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Loader } from './Loader';
import { PinLoader } from './PinLoader';

/**
 * The label `Loader` falls back to when it has neither title nor text.
 */
const spinner = 'Loading';
const sadFace = 'Loading failed';

// `loading` is true by default, so the second case has both a running load and an error, and the
// spinner wins.
test.each([
  [{}, [spinner]],
  [{ hasError: true }, [spinner]],
  [{ loading: false, hasError: true }, [sadFace]],
  [{ loading: false }, ['content']],
  [{ renderOnLoading: true }, [spinner, 'content']],
  [{ renderOnLoading: true, loading: false, hasError: true }, ['content']],
])('a loader with %j shows %j', async (state, expected) => {
  await render(
    <Loader {...state}>
      <Text aria-label="content">content</Text>
    </Loader>,
  );
  // The result follows the order of this array, so the expected lists must keep it too.
  const shown = [spinner, sadFace, 'content'].filter((label) => screen.queryByLabelText(label));
  expect(shown).toEqual(expected);
});

function Content({ onMount }: { onMount: () => void }) {
  // The empty dependency list makes this count mounts and not renders.
  useEffect(onMount, []);
  return null;
}

test('content that stays drawn while it loads is mounted once', async () => {
  const onMount = jest.fn();
  const loader = (loading: boolean) => (
    <Loader renderOnLoading loading={loading}>
      <Content onMount={onMount} />
    </Loader>
  );
  const { rerender } = await render(loader(true));
  await rerender(loader(false));
  await rerender(loader(true));
  expect(onMount).toHaveBeenCalledTimes(1);
});

test('the PIN loader says what it does before it spins', async () => {
  jest.useFakeTimers();
  await render(<PinLoader />);
  expect(screen.getByText('Generating code')).toBeOnTheScreen();
  // As long as `PinLoader` shows its text. `act` lets the state change of the timer reach the
  // screen before the next check.
  await act(async () => jest.advanceTimersByTime(1500));
  expect(screen.queryByText('Generating code')).toBeNull();
  expect(screen.getByLabelText(spinner)).toBeOnTheScreen();
  jest.useRealTimers();
});
