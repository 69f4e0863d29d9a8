import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { endAfter } from '@/utils/endAfter';
import { LONG_MS } from './useBriefWait';

/**
 * For a press that has no page until its answer is there: whoever still waits for it after some seconds is told that it takes
 * long.
 */
export function tellIfLong<Answer>(work: () => Promise<Answer>, isAwaited: () => boolean): Promise<Answer> {
  const pause = setTimeout(() => {
    if (!isAwaited()) return;
    showAlert({ level: ZeltoNotificationLevel.WARNING, message: 'This is taking longer than usual.' });
  }, LONG_MS);
  return endAfter(work, () => clearTimeout(pause));
}
