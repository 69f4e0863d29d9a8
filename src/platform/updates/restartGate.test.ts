import { RestartGate } from './restartGate';

test('a downloaded update waits for a long enough absence and for permission', async () => {
  const restart = jest.fn(async () => {});
  const gate = new RestartGate(restart);
  const away = async (seconds: number) => {
    gate.left(0);
    return gate.resumed(seconds * 1000, 20);
  };
  expect(await away(60)).toBe(false);
  gate.downloaded();
  expect(await away(19)).toBe(false);
  gate.forbid();
  expect(await away(60)).toBe(false);
  gate.allow();
  expect(restart).not.toHaveBeenCalled();
  expect(await away(20)).toBe(true);
  expect(await away(60)).toBe(false);
  expect(restart).toHaveBeenCalledTimes(1);
});
