import { useEffect, useState } from 'react';
import { parseError } from '@/api/parseError';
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
    } catch (error) {
      fail(error, 'initSelectedNotificationGroup', 'Error fetching notification group.');
    }
    setIsLoading(false);
  }

  useEffect(() => void load(), []);

  async function choose(group: NotificationGroup) {
    setHasFailed(false);
    setIsChanging(true);
    try {
      await updateNotificationGroup(group);
      setSelected(group);
    } catch (error) {
      fail(error, 'onNotificationGroupClicked', 'Error updating notification group.');
    }
    setIsChanging(false);
  }

  return { selected, isLoading, isChanging, hasFailed, choose };
}
