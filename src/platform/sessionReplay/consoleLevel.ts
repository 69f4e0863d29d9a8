import type { SessionReplay } from './types';

type Level = Parameters<SessionReplay['log']>[0];

/**
 * The development server adds the stack to every console error, and it would be that of the log itself. As a warning a
 * logged failure stays one line.
 */
export const consoleLevel = (level: Level, isFatal = false) =>
  level === 'error' && !isFatal ? 'warn' : level;
