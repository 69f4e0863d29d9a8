/*
 * Drives the gate through absences and checks which return restarts the app. The second test fakes
 * the clock, because a hold stamps its end with Date.now(), and ends the holds it takes, as they
 * are shared by the whole module.
 */
import { keepRunning } from './holds';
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

test('a downloaded update waits until nothing is open any more that a restart would lose', async () => {
  jest.useFakeTimers({ now: 0 });
  const gate = new RestartGate(async () => {});
  gate.downloaded();
  const away = async (seconds: number) => {
    gate.left(Date.now());
    jest.advanceTimersByTime(seconds * 1000);
    return gate.resumed(Date.now(), 20);
  };
  const endPayment = keepRunning();
  const endCode = keepRunning();
  endCode();
  // The second call finds its hold gone and changes nothing, so the payment still holds.
  endCode();
  expect(await away(60)).toBe(false);
  gate.left(Date.now());
  jest.advanceTimersByTime(60_000);
  endPayment();
  // The payment ended at 120 000, the very moment of this return, and 5 000 ms must pass first.
  expect(await gate.resumed(Date.now(), 20)).toBe(false);
  expect(await away(60)).toBe(true);
  jest.useRealTimers();
});
