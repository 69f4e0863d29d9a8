import { standIns } from '@/platform/standIns';
import { askAgainLater, noteAnswer } from './askAgain';
import { startNewSession } from './sessionState';

const goAway = () => standIns.set('online', false);
const comeBack = () => standIns.set('online', true);

test('what failed is asked for once when the network returns, and only for the same member', () => {
  const failsAgain: jest.Mock = jest.fn(() => askAgainLater(failsAgain));
  const [taken, former] = [jest.fn(), jest.fn()];
  goAway();
  askAgainLater(former);
  startNewSession();
  askAgainLater(failsAgain);
  askAgainLater(failsAgain);
  const takeBack = askAgainLater(taken);
  takeBack();
  expect(failsAgain).not.toHaveBeenCalled();

  comeBack();
  expect(failsAgain).toHaveBeenCalledTimes(1);
  goAway();
  expect(failsAgain).toHaveBeenCalledTimes(1);
  comeBack();
  expect(failsAgain).toHaveBeenCalledTimes(2);
  expect([taken, former].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

test('what is missing is asked for without a word from the phone, ever more seldom, but not in vain', () => {
  jest.useFakeTimers();
  const failsAgain: jest.Mock = jest.fn(() => askAgainLater(failsAgain));
  startNewSession();
  askAgainLater(failsAgain);
  const callsAfter = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    return failsAgain.mock.calls.length;
  };
  // In the middle of a bad line some answers are good.
  noteAnswer();
  expect([9, 1, 19, 1, 39, 1, 600].map(callsAfter)).toEqual([0, 1, 1, 2, 2, 3, 13]);
  goAway();
  expect(callsAfter(600)).toBe(13);
  comeBack();
  expect(callsAfter(0)).toBe(14);
  startNewSession();
  expect(callsAfter(600)).toBe(14);
  jest.useRealTimers();
});

test('the first good answer after a while without any brings back what is missing', () => {
  jest.useFakeTimers();
  startNewSession();
  const failsAgain: jest.Mock = jest.fn(() => askAgainLater(failsAgain));
  askAgainLater(failsAgain);
  // It has just been tried in vain, and the next pause is long.
  jest.advanceTimersByTime(71_000);
  const before = failsAgain.mock.calls.length;
  failsAgain.mockImplementation(() => {});
  noteAnswer();
  expect(failsAgain).toHaveBeenCalledTimes(before + 1);

  // It was lost in the silence too, and had waited for another answer.
  const toldLate: jest.Mock = jest.fn(() => askAgainLater(toldLate));
  askAgainLater(toldLate);
  jest.advanceTimersByTime(3000);
  expect(toldLate).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(9000);
  expect(toldLate).toHaveBeenCalledTimes(1);
  startNewSession();
  jest.useRealTimers();
});
