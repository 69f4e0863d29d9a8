/*
 * Holds the member's notification level for a screen: it loads the level, keeps it fresh and sends
 * a new choice to the backend. A level that arrives by load, by refresh or by an accepted change
 * goes through the same setter, which also clears the failure, so an old error does not outlive a
 * new answer.
 */
import { useEffect, useState } from 'react';
import { parseError } from '@/api/parseError';
import { hasFailedForMember } from '@/api/tellFailure';
import { useKeepFresh } from '../app/useKeepFresh';
import { loadAroundChanges } from '../generic/change';
import { useAskAgain } from '../generic/useAskAgain';
import { useRunning } from '../generic/useRunning';
import {
  fetchNotificationGroup,
  type NotificationGroup,
  updateNotificationGroup,
} from './useNotificationSettings';

const log = (error: unknown, functionName: string, loggerMsg: string) =>
  parseError(error, { loggerDetails: { fileName: 'NotificationGroup', functionName, loggerMsg } });

/** How much the member wants to hear. The choice shows only once the backend has accepted it. */
export function useNotificationGroup() {
  const [selected, setSelected] = useState<NotificationGroup>();
  const [isLoading, setIsLoading] = useState(true);
  const [isChanging, run] = useRunning();
  const [hasFailed, setHasFailed] = useState(false);

  function hold(group: NotificationGroup) {
    setSelected(group);
    setHasFailed(false);
  }

  async function load() {
    try {
      hold(await fetchNotificationGroup());
    } catch (error) {
      setHasFailed(true);
      log(error, 'initSelectedNotificationGroup', 'Error fetching notification group.');
    }
    setIsLoading(false);
  }

  useEffect(() => void loadAroundChanges('notifications', load), []);
  // A refused change sets `hasFailed` too, but a level that is already held needs no new load;
  // only a missing one does.
  useAskAgain(hasFailed && !selected, load);
  // Off while a change is being sent. A failed refresh ends in false and leaves `hasFailed` alone,
  // so the level shown stays without an error.
  useKeepFresh(() => fetchNotificationGroup().then(hold, () => false), !!selected && !isChanging);

  async function choose(group: NotificationGroup) {
    setHasFailed(false);
    try {
      // `hold` goes along as the listener as well, since what holds may become known only after
      // this call has ended.
      await updateNotificationGroup(group, hold);
      hold(group);
    } catch (error) {
      log(error, 'onNotificationGroupClicked', 'Error updating notification group.');
      // Nothing is said of a choice that another one has overtaken.
      if (hasFailedForMember(error)) setHasFailed(true);
    }
  }

  return {
    selected,
    isLoading,
    isChanging,
    hasFailed,
    choose: (group: NotificationGroup) => run(() => choose(group)),
  };
}
