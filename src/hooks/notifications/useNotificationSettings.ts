import { logError } from '@/api/logger';
import { memberFetch, memberRequest } from '@/api/memberRequest';
import { ClientError } from '@/errors';
import { type Change, changeOrThrow, loadBesideChanges } from '../generic/change';

/** How much the member wants to hear. The backend may know more levels than these. */
export type NotificationGroup = 'ALL' | 'IMPORTANT' | 'MINIMUM' | (string & Record<never, never>);

export type NotificationMedium = 'email' | 'push';

/** One kind of message on one medium, as the backend sends it. Whatever else it holds is kept. */
export interface NotificationSetting {
  notification_setting_id?: unknown;
  name: string;
  channel_type?: string;
  subscribed?: boolean;
  description?: string;
}

type SettingsByMedium = Partial<Record<NotificationMedium, NotificationSetting[] | null>>;

interface Answer {
  notification_group?: NotificationGroup;
  notification_settings?: SettingsByMedium;
}

const PATH = '/notifications/settings';

/** Logs a failure and leaves it to the caller to tell the member. */
async function logged<Result>(purpose: string, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    logError(`Received error while trying to ${purpose}! Error: ${error}`);
    throw error;
  }
}

async function read<Field extends keyof Answer>(path: string, field: Field, retryLimit?: number) {
  const answer = await memberRequest<Answer>(PATH + path, { retryLimit });
  const value = answer?.[field];
  if (!value) throw new ClientError(`Missing ${field} in response`);
  return value;
}

/**
 * Rejects unless the change holds. `show` hears of what does, also later, when nobody knew at first. Resolves to the backend's
 * answer, where one came that can be read.
 */
async function write<Value>(
  path: string,
  body: object,
  wanted: Pick<Change<Value>, 'of' | 'to' | 'ask' | 'show'>,
): Promise<unknown> {
  let answer: unknown;
  await changeOrThrow({
    ...wanted,
    async send() {
      const response = await memberFetch(PATH + path, { method: 'POST', body, retryLimit: 0 });
      answer = await response.json().catch(() => undefined);
      // It has been taken, whatever else the answer says.
      return true;
    },
  });
  return answer;
}

/** A setting that the backend has not sent yet has no id. */
type SettingKey = Partial<Pick<NotificationSetting, 'notification_setting_id' | 'name'>>;

const keyOf = ({ notification_setting_id, name }: SettingKey) => notification_setting_id ?? name;

const choiceOf = (medium: string, setting: SettingKey) => `notifications/${medium}/${keyOf(setting)}`;

/** The settings with what the member has chosen since they were asked for. */
function withChoice(settings: SettingsByMedium, of: string, subscribed: unknown): SettingsByMedium {
  return Object.fromEntries(
    Object.entries(settings).map(([medium, rows]) => [
      medium,
      (rows ?? []).map((row) =>
        of === choiceOf(medium, row) ? { ...row, subscribed: subscribed === true } : row,
      ),
    ]),
  );
}

export const fetchNotificationGroup = () =>
  logged('get notification group', () =>
    loadBesideChanges(
      () => read('/group', 'notification_group'),
      (group, of, chosen) => (of === 'notifications' ? (chosen as NotificationGroup) : group),
    ),
  );

export const fetchNotificationSettings = () =>
  logged('get notification settings', () =>
    loadBesideChanges(() => read('', 'notification_settings'), withChoice),
  );

export const updateNotificationGroup = (
  notificationGroup: NotificationGroup,
  show: (group: NotificationGroup) => void = () => {},
) =>
  logged('update notification group', () =>
    write<NotificationGroup>(
      '/update-group',
      { notificationGroup },
      // It changes the single settings too.
      {
        of: 'notifications',
        to: notificationGroup,
        ask: () => read('/group', 'notification_group', 0),
        show,
      },
    ),
  );

/** A setting that the backend did not send has no id and no type: the request goes without those fields, and only `name` tells it. */
export const updateNotificationSubscription = (
  notification_setting_id: unknown,
  channel_medium: NotificationMedium,
  channel_type: string | undefined,
  subscribed: boolean,
  show: (subscribed: boolean) => void = () => {},
  name?: string,
) =>
  logged('update notification subscription', () =>
    write(
      '/update-subscription',
      { notification_setting_id, channel_medium, channel_type, subscribed },
      {
        of: choiceOf(channel_medium, { notification_setting_id, name }),
        to: subscribed,
        async ask() {
          const settings = (await read('', 'notification_settings', 0))[channel_medium];
          const own = keyOf({ notification_setting_id, name });
          // One that is not among them is off.
          return settings?.some((one) => keyOf(one) === own && one.subscribed);
        },
        show,
      },
    ),
  );

const operations = {
  fetchNotificationGroup,
  fetchNotificationSettings,
  updateNotificationGroup,
  updateNotificationSubscription,
};

/** The member's notification preferences on the backend. Nothing of them is kept on the phone. */
export const useNotificationSettings = () => operations;
