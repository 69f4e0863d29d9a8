/*
 * Feeds the first bytes of files to `pictureKind` and expects the matching ending, or undefined
 * where none matches.
 */
import { pictureKind } from './pictureKind';

test.each([
  ['jpg', '/9j/4AAQSkZJRg=='],
  ['png', 'iVBORw0KGgo='],
  ['gif', 'R0lGODlh'],
  [undefined, 'PGh0bWw+'],
  [undefined, ''],
])('%s is known by its first bytes', (kind, start) => {
  expect(pictureKind(Buffer.from(start, 'base64'))).toBe(kind);
});
