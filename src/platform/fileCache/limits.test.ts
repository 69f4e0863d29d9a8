/*
 * Checks which addresses `withLimits` refuses before any download begins, and that size and time
 * each end a download that never settles by itself.
 */
import { MAX_BYTES, TIMEOUT_MS, withLimits } from './limits';

const never = () => new Promise<never>(() => {});

test.each(['http://example.com/a.png', 'file:///etc/hosts', 'ftp://example.com/a.png'])(
  '%s is refused',
  async (url) => {
    const download = jest.fn();
    await expect(withLimits(url, download)).rejects.toThrow('https');
    expect(download).not.toHaveBeenCalled();
  },
);

test('a download stops when it is too big or too slow, and else delivers', async () => {
  const url = 'https://example.com/a.png';
  let signal: AbortSignal | undefined;
  const tooBig = withLimits(url, (given, onBytes) => {
    signal = given;
    onBytes(MAX_BYTES);
    // Exactly the maximum is still allowed; one byte more rejects the call and aborts the signal.
    expect(given.aborted).toBe(false);
    onBytes(MAX_BYTES + 1);
    return never();
  });
  await expect(tooBig).rejects.toThrow('too big');
  expect(signal?.aborted).toBe(true);

  jest.useFakeTimers();
  // The fake clock must be in place before `withLimits` sets its timer. The expectation is
  // attached before the clock moves, so the rejection finds a handler waiting.
  const tooSlow = expect(withLimits(url, never)).rejects.toThrow('too long');
  await jest.advanceTimersByTimeAsync(TIMEOUT_MS);
  await tooSlow;
  jest.useRealTimers();

  await expect(withLimits(url, async () => 'file')).resolves.toBe('file');
});
