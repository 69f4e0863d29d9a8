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

test('a good answer tells that the line is back, and what keeps failing is asked for ever more seldom', () => {
  jest.useFakeTimers();
  const failsAgain: jest.Mock = jest.fn(() => askAgainLater(failsAgain));
  askAgainLater(failsAgain);
  jest.advanceTimersByTime(60_000);
  expect(failsAgain).not.toHaveBeenCalled();
  for (let second = 0; second < 70; second += 1) {
    noteAnswer();
    jest.advanceTimersByTime(1000);
  }
  expect(failsAgain).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
