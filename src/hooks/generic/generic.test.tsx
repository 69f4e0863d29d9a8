import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Subject } from 'rxjs';
import { isByItself } from '@/api/byItself';
import { standIns } from '@/platform/standIns';
import { hocify } from './hocify';
import { ANSWERS_BEHIND_MS } from './savedLately';
import { useConfirmationPrompt } from './useConfirmationPrompt';
import { useCountDownTimer } from './useCountDownTimer';
import { useEffectCustom } from './useEffectCustom';
import { useLookOnceMore } from './useLookOnceMore';
import { useObservable } from './useObservable';
import { usePagination } from './usePagination';
import { usePrevious } from './usePrevious';

test('pages accumulate, or come one at a time', async () => {
  const { result, rerender } = await renderHook(
    ({ items }: { items: number[] }) => [usePagination(items, 3), usePagination(items, 3, true)] as const,
    { initialProps: { items: [1, 2, 3, 4, 5, 6, 7] } },
  );
  expect(result.current[0].maxPage).toBe(3);
  await act(() => {
    for (const pages of result.current) pages.nextPage();
  });
  expect(result.current[0].currentData()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(result.current[1].currentData()).toEqual([4, 5, 6]);
  await act(() => {
    result.current[0].nextPage();
    result.current[0].nextPage();
    result.current[1].jumpPage(0);
  });
  expect(result.current.map(({ currentPage }) => currentPage)).toEqual([3, 1]);

  await rerender({ items: [] });
  await act(() => result.current[0].jumpPage(5));
  expect(result.current[0].currentPage).toBe(0);
  expect(result.current[0].currentData()).toEqual([]);
});

test.each([
  [true, 2],
  [false, 3],
])('an effect that skips the first drawing: %p, runs %p times', async (skipInitialRender, times) => {
  const cleanUp = jest.fn();
  const effect = jest.fn(() => cleanUp);
  const { rerender } = await renderHook(
    ({ value }: { value: number }) => useEffectCustom({ skipInitialRender }, effect, [value]),
    { initialProps: { value: 1 } },
  );
  await rerender({ value: 2 });
  await rerender({ value: 2 });
  await rerender({ value: 3 });
  expect(effect).toHaveBeenCalledTimes(times);
  expect(cleanUp).toHaveBeenCalledTimes(times - 1);
});

test('what answers may not know of yet is looked for once more, and nobody hears when that fails', async () => {
  jest.useFakeTimers();
  const look = jest.fn(isByItself);
  await renderHook(() => useLookOnceMore(true, look));
  await act(() => jest.advanceTimersByTimeAsync(3 * ANSWERS_BEHIND_MS));
  expect(look.mock.results).toEqual([{ type: 'return', value: true }]);
  jest.useRealTimers();
});

test('a stream has one handler at a time, and none after the component has gone', async () => {
  const stream = new Subject<string>();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = await renderHook(
    ({ handler }: { handler: (value: string) => void }) => useObservable(stream, handler),
    { initialProps: { handler: first } },
  );
  stream.next('a');
  await rerender({ handler: second });
  stream.next('b');
  await unmount();
  expect(stream.observed).toBe(false);
  expect([first.mock.calls, second.mock.calls]).toEqual([[['a']], [['b']]]);
});

test('a count-down ends once', async () => {
  const now = new Date('2024-02-15T12:00:00Z');
  jest.useFakeTimers({ now });
  const target = now.getTime() + ((26 * 60 + 3) * 60 + 4.9) * 1000;
  const { result } = await renderHook(() => useCountDownTimer(target));
  expect(result.current.timeLeft).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });
  expect(result.current.isFinished).toBe(false);

  jest.setSystemTime(target + 1);
  await act(() => result.current.updateTimeLeft());
  expect(result.current.timeLeft).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 });
  expect(result.current.isFinished).toBe(true);
  jest.useRealTimers();
});

test('the value of the drawing before', async () => {
  const { result, rerender } = await renderHook(({ value }: { value: number }) => usePrevious(value), {
    initialProps: { value: 1 },
  });
  expect(result.current).toBeUndefined();
  await rerender({ value: 2 });
  expect(result.current).toBe(1);
  await rerender({ value: 2 });
  expect(result.current).toBe(2);
});

test('a confirmation calls what belongs to the pressed button', async () => {
  const { result } = await renderHook(useConfirmationPrompt);
  const [onDeny, onAccept, onDismiss] = [jest.fn(), jest.fn(), jest.fn()];
  const prompt = { denyButtonText: 'Keep', acceptButtonText: 'Remove', onDeny, onAccept, onDismiss };
  for (const answer of ['Remove', 'Keep', 'Keep', '']) {
    standIns.next('dialog', answer);
    result.current.askConfirmationPrompt(prompt);
  }
  await Promise.resolve();
  expect([onAccept, onDeny, onDismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
});

const Names = ({ first, last }: { first: string; last: string }) => <Text>{`${first} ${last}`}</Text>;

test("a hook's result reaches the component, behind its own properties", async () => {
  const WithNames = hocify(() => ({ first: 'Ann', last: 'Lee' }))(Names);
  await render(<WithNames last="Cox" />);
  expect(screen.getByText('Ann Cox')).toBeTruthy();
});
