import { logError } from '@/api/logger';
import { memberFetch, memberRequest } from '@/api/memberRequest';
import { ClientError } from '@/errors';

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

type SettingsByMedium = Partial<Record<NotificationMedium, NotificationSetting[]>>;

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

async function read<Field extends keyof Answer>(path: string, field: Field) {
  const answer = await memberRequest<Answer>(PATH + path);
  const value = answer[field];
  if (!value) throw new ClientError(`Missing ${field} in response`);
  return value;
}

async function write(path: string, body: object): Promise<unknown> {
  const response = await memberFetch(PATH + path, { method: 'POST', body });
  // It has been taken, whatever else the answer says.
  return response.json().catch(() => undefined);
}

const operations = {
  fetchNotificationGroup: () => logged('get notification group', () => read('/group', 'notification_group')),

  fetchNotificationSettings: () =>
    logged('get notification settings', () => read('', 'notification_settings')),

  updateNotificationGroup: (notificationGroup: NotificationGroup) =>
    logged('update notification group', () => write('/update-group', { notificationGroup })),

  /** A setting that the backend did not send has no id and no type: the request goes without those fields. */
  updateNotificationSubscription: (
    notification_setting_id: unknown,
    channel_medium: NotificationMedium,
    channel_type: string | undefined,
    subscribed: boolean,
  ) =>
    logged('update notification subscription', () =>
      write('/update-subscription', { notification_setting_id, channel_medium, channel_type, subscribed }),
    ),
};

/** The member's notification preferences on the backend. Nothing of them is kept on the phone. */
export const useNotificationSettings = () => operations;
