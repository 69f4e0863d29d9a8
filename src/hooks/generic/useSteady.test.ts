import { renderHook } from '@testing-library/react-native';
import { useSteady } from './useSteady';

test('a steady function stays the same and knows what was drawn last', async () => {
  const { result, rerender } = await renderHook(({ amount }: { amount: string }) => useSteady(() => amount), {
    initialProps: { amount: '2' },
  });
  const first = result.current;
  await rerender({ amount: '25' });
  expect(result.current).toBe(first);
  expect(first()).toBe('25');
});
