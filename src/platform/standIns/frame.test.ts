/*
 * Checks that a message ends the framed page only when window, origin and type all match: each
 * refused row breaks just one of the three.
 */
import { isEndOfPage } from './frame';

/**
 * Compared by identity, so the other `{}` below counts as a different window.
 */
const ours = {};
const page = { window: ours, origin: 'https://portal.example', endsWith: 'returned' };

test.each([
  ['the opened page', { source: ours, origin: 'https://portal.example', data: { type: 'returned' } }, true],
  [
    'the same window on another host',
    { source: ours, origin: 'https://evil.example', data: { type: 'returned' } },
    false,
  ],
  [
    'another window of that host',
    { source: {}, origin: 'https://portal.example', data: { type: 'returned' } },
    false,
  ],
  ['another message of the page', { source: ours, origin: 'https://portal.example', data: null }, false],
])('%s', (_, event, expected) => {
  expect(isEndOfPage(event as MessageEvent, page)).toBe(expected);
});
