import { useEffect, useState } from 'react';
import { parseError } from '@/api/parseError';
import { useAskAgain } from '../generic/useAskAgain';
import { type NotificationGroup, useNotificationSettings } from './useNotificationSettings';

/** How much the member wants to hear. The choice shows only once the backend has accepted it. */
export function useNotificationGroup() {
  const { fetchNotificationGroup, updateNotificationGroup } = useNotificationSettings();
  const [selected, setSelected] = useState<NotificationGroup>();
  const [isLoading, setIsLoading] = useState(true);
  const [isChanging, setIsChanging] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function fail(error: unknown, functionName: string, loggerMsg: string) {
    setHasFailed(true);
    parseError(error, { loggerDetails: { fileName: 'NotificationGroup', functionName, loggerMsg } });
  }

  async function load() {
    try {
      setSelected(await fetchNotificationGroup());
      setHasFailed(false);
    } catch (error) {
      fail(error, 'initSelectedNotificationGroup', 'Error fetching notification group.');
    }
    setIsLoading(false);
  }

  useEffect(() => void load(), []);
  useAskAgain(hasFailed && !selected, load);

  async function choose(group: NotificationGroup) {
    setHasFailed(false);
    setIsChanging(true);
    try {
      await updateNotificationGroup(group, (holding) => {
        setSelected(holding);
        setHasFailed(false);
      });
      setSelected(group);
    } catch (error) {
      fail(error, 'onNotificationGroupClicked', 'Error updating notification group.');
    }
    setIsChanging(false);
  }

  return { selected, isLoading, isChanging, hasFailed, choose };
}
