/*
 * Turns one chosen group into a full list of settings, once for email and once for push. Each kind
 * carries the quietest group that still hears of it, and its place in the order of groups decides
 * whether it is subscribed. Nothing is stored: every call builds the lists anew.
 */
import { seedId } from './ids.ts';

type NotificationGroup = 'ALL' | 'IMPORTANT' | 'MINIMUM';
export type Medium = 'email' | 'push';

interface Kind {
  name: string;
  type: 'TRANSACTIONAL' | 'MARKETING' | 'SOCIAL';
  /** The quietest group that still hears of it. */
  from: NotificationGroup;
}

const kinds: Kind[] = [
  { name: 'Payment Activity', type: 'TRANSACTIONAL', from: 'MINIMUM' },
  { name: 'Security Information', type: 'TRANSACTIONAL', from: 'MINIMUM' },
  { name: 'Promotions & Surprises', type: 'MARKETING', from: 'ALL' },
  { name: 'In-Store Offers', type: 'MARKETING', from: 'ALL' },
  { name: 'News & Product Updates', type: 'MARKETING', from: 'ALL' },
  { name: 'Bonus Updates', type: 'MARKETING', from: 'IMPORTANT' },
  { name: 'New Followers', type: 'SOCIAL', from: 'IMPORTANT' },
  { name: 'Likes', type: 'SOCIAL', from: 'IMPORTANT' },
  { name: 'Invite Updates', type: 'SOCIAL', from: 'IMPORTANT' },
  { name: 'Community Updates', type: 'SOCIAL', from: 'ALL' },
  { name: 'Chat Updates', type: 'SOCIAL', from: 'ALL' },
];

/**
 * Quietest first, and the order matters because choicesOf compares positions. For IMPORTANT (1),
 * Likes (1) is on and Chat Updates (2) is off.
 */
const loudness: NotificationGroup[] = ['MINIMUM', 'IMPORTANT', 'ALL'];

/**
 * The cast only satisfies the compiler: a value that is no string simply isn't found.
 */
export const isGroup = (value: unknown): value is NotificationGroup =>
  loudness.includes(value as NotificationGroup);

interface NotificationSetting {
  notification_setting_id: string;
  name: string;
  channel_type: string;
  subscribed: boolean;
}

export interface NotificationChoices {
  group: NotificationGroup;
  settings: Record<Medium, NotificationSetting[]>;
}

/** Choosing a group sets every single setting to what the group means. */
export function choicesOf(group: NotificationGroup): NotificationChoices {
  // The id hangs on medium and name, not on the group, so it stays the same when the group
  // changes, but renaming a kind changes it.
  const settings = (medium: Medium) =>
    kinds.map(({ name, type, from }) => ({
      notification_setting_id: seedId(`${medium} ${name}`),
      name,
      channel_type: type,
      subscribed: loudness.indexOf(from) <= loudness.indexOf(group),
    }));
  return { group, settings: { email: settings('email'), push: settings('push') } };
}
