import { relative } from 'node:path';
import { inspect } from 'node:util';
import { root } from './setup.mjs';

/** Tells of the journeys only what fails, as soon as it has, and at the end how many there were. */
export default async function* failedJourneys(events) {
  for await (const { type, data } of events) {
    if (type === 'test:stdout' || type === 'test:stderr') yield data.message;
    // A file fails once more when one of its journeys has.
    if (type === 'test:fail' && data.details.error.failureType !== 'subtestsFailed') {
      const reason = inspect(data.details.error.cause ?? data.details.error);
      yield `${reason}\n✗ ${relative(root, data.file ?? data.name)}:${data.line ?? 1} ${data.name}\n`;
    }
    if (type === 'test:summary' && !data.file)
      yield `${data.counts.passed} passed, ${data.counts.failed} failed\n`;
  }
}
