import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useIsCovered, useRestsBeneath } from './useIsCovered';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A page whose member comes and goes. */
function createPage() {
  const heard = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  let isFocused = true;
  const page = {
    isFocused: () => isFocused,
    addListener(event: 'focus' | 'blur', hear: () => void) {
      heard[event].add(hear);
      return () => void heard[event].delete(hear);
    },
  } as unknown as NavigationProp<ParamListBase>;
  const go = (event: 'focus' | 'blur') =>
    act(async () => {
      isFocused = event === 'focus';
      for (const hear of heard[event]) hear();
    });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={page}>{children}</NavigationContext>
  );
  return { go, wrapper };
}

test('a new page waits for an open window beneath it, and for nothing that only rests', async () => {
  const { go, wrapper } = createPage();
  const open = await renderHook(() => useIsCovered(true), { wrapper });
  const closed = await renderHook(() => useIsCovered(false), { wrapper });
  const resting = await renderHook(() => useRestsBeneath(), { wrapper });
  const told = () => [open, closed, resting].map(({ result }) => result.current);

  await go('blur');
  expect(told()).toEqual([true, false, false]);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(told()).toEqual([true, false, true]);

  await go('focus');
  expect(told()).toEqual([false, false, false]);
});

test('whoever is back before the page beneath has heard of their leaving finds it awake', async () => {
  const { go, wrapper } = createPage();
  const { result } = await renderHook(() => useRestsBeneath(), { wrapper });
  await go('blur');
  await go('focus');
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(false);
});
