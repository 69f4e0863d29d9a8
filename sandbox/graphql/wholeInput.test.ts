/*
 * Checks that withWholeInput lets a mutation answer when the fields it leaves unread are null or a
 * known mark, and rejects when another value goes unread.
 */
import { withWholeInput } from './wholeInput';

test('a mutation fails when it drops what it was sent', async () => {
  const keepName = (_: unknown, { input }: { input: { name: string } }) => input.name;
  const { Mutation } = withWholeInput({ Mutation: { keepName } });
  const save = (input: object) =>
    (Mutation as Record<string, (...args: unknown[]) => unknown>).keepName?.(null, { input });
  await expect(save({ name: 'Ada', deviceLocation: {}, theme: null })).resolves.toBe('Ada');
  await expect(save({ name: 'Ada', theme: 'dark' })).rejects.toThrow('keepName does not read theme');
});
