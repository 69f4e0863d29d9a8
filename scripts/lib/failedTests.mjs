import { relative } from 'node:path';
import { root } from './setup.mjs';

/** Tells of Jest's tests only what fails, as soon as its file has ended. */
export default class FailedTests {
  onTestResult(_test, { testFilePath, testResults, failureMessage }) {
    if (!failureMessage) return;
    const file = relative(root, testFilePath);
    const failed = testResults.filter(({ status }) => status === 'failed');
    const names = failed.map(({ location, fullName }) => `✗ ${file}:${location?.line ?? 1} ${fullName}`);
    console.log(`${failureMessage}\n${names.join('\n') || `✗ ${file}:1 does not run`}`);
  }
}
