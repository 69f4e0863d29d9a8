/*
 * Keeps the switches of one medium in step with the backend. Loads and refreshes merge the
 * backend's answer into the rows already held, while a switched row is changed at once and put
 * back if the request fails. Both paths update the same state from its latest value, so an answer
 * that comes in the middle of a change does not undo it.
 */
import { useEffect, useState } from 'react';
import { parseError } from '@/api/parseError';
import { hasFailedForMember } from '@/api/tellFailure';
import { ClientError } from '@/errors';
import { useKeepFresh } from '../app/useKeepFresh';
import { isJustSaved, loadAroundChanges } from '../generic/change';
import { useAskAgain } from '../generic/useAskAgain';
import { useLookOnceMore } from '../generic/useLookOnceMore';
import { changeRow, type SettingRow, settingCategories } from './settingRows';
import {
  fetchNotificationSettings,
  type NotificationMedium,
  updateNotificationSubscription,
} from './useNotificationSettings';

const fileName = 'NotificationSettingList';

/** The member's single settings of one medium. A switch shows its new value before the backend has it. */
export function useSettingList(medium: NotificationMedium) {
  const [categories, setCategories] = useState(() => settingCategories());
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  async function ask() {
    const sent = (await fetchNotificationSettings())[medium];
    // A medium that is left out is a failure, but null is an answer: it becomes an empty list, and
    // the known rows show as off.
    if (sent === undefined) throw new ClientError(`Missing the settings for "${medium}" in response`);
    // The held rows go in as well, so that one still loading keeps its new value and a refused one
    // keeps its error.
    setCategories((held) => settingCategories(sent ?? [], held));
    setHasFailed(false);
  }

  async function load() {
    try {
      await ask();
    } catch (error) {
      setHasFailed(true);
      parseError(error, {
        loggerDetails: {
          fileName,
          functionName: 'initUserNotificationSettings',
          loggerMsg: 'Error fetching user notification settings.',
        },
      });
    }
    setIsLoading(false);
  }

  // A new level changes them too.
  const [isBehind, setIsBehind] = useState(false);
  useEffect(() => {
    // Right after a save the answer may not contain it yet, so this decides whether to look once
    // more.
    void loadAroundChanges('notifications', load).then(() => setIsBehind(isJustSaved('notifications')));
  }, []);
  // Unlike `load`, this swallows a failure: the rows already shown stay, and `hasFailed` is not
  // set.
  useLookOnceMore(isBehind, () => ask().catch(() => false));
  useAskAgain(hasFailed, load);
  useKeepFresh(() => ask().catch(() => false), !isLoading && !hasFailed);

  /** Several rows may be on their way at once, so a change touches its own row alone. */
  async function subscribe({ name, notification_setting_id, channel_type }: SettingRow, subscribed: boolean) {
    const change = (values: Partial<SettingRow>) => setCategories((held) => changeRow(held, name, values));
    change({ subscribed, loading: true, error: false });
    try {
      await updateNotificationSubscription(
        notification_setting_id,
        medium,
        channel_type,
        subscribed,
        (holding) => change({ subscribed: holding, error: false }),
        name,
      );
      // `subscribed` is left out because it was set before the request, and the listener above may
      // have corrected it since.
      change({ loading: false });
    } catch (error) {
      parseError(error, {
        loggerDetails: {
          fileName,
          functionName: 'updateNotificationSettingSubscription',
          loggerMsg: 'Error updating notification subscription.',
        },
      });
      // Puts the switch back: a row that was being turned on returns to off. The error shows only
      // if the failure is one to tell the member.
      change({ subscribed: !subscribed, loading: false, error: hasFailedForMember(error) });
    }
  }

  return { categories, isLoading, hasFailed, subscribe };
}
