import type { NotificationSetting } from './useNotificationSettings';

export interface SettingRow extends NotificationSetting {
  /** The member must hear of this: it cannot be switched. */
  locked?: boolean;
  /** A change is on its way to the backend. */
  loading?: boolean;
  /** The last change was refused. */
  error?: boolean;
}

export interface SettingCategory {
  title: string;
  rows: SettingRow[];
}

const known: { title: string; settings: [name: string, description: string][] }[] = [
  {
    title: 'Payments & Offers',
    settings: [
      ['Payment Activity', 'Order confirmations and other critical info.'],
      ['Security Information', 'Important updates about account security.'],
      ['Promotions & Surprises', 'Get notified about deals, giveaways and more. '],
      ['In-Store Offers', 'Get reminders about offers while in-store.'],
      ['News & Product Updates', 'Updates about new features and all things Zelto.'],
      ['Bonus Updates', 'Milestone progress & achievements. '],
    ],
  },
  {
    title: 'Social & Community',
    settings: [
      ['New Followers', 'Find out when people follow you.'],
      ['Likes', 'Find out when people like your posts.'],
      ['Invite Updates', 'Find out when direct & indirect invites join Zelto.'],
      ['Community Updates', 'Success stories, community news and more. '],
      ['Chat Updates', 'Success stories, community news and more. '],
    ],
  },
];

/**
 * The settings that the app knows, in its own order, each with what the backend says of it. One that the backend
 * leaves out is shown switched off; one that only the backend knows is not shown. Of those that are `held` a row that is being
 * changed stays as it is, and one whose change was refused goes on saying so.
 */
export function settingCategories(
  sent: NotificationSetting[] = [],
  held: SettingCategory[] = [],
): SettingCategory[] {
  const before = new Map(held.flatMap(({ rows }) => rows.map((row) => [row.name, row])));
  return known.map(({ title, settings }) => ({
    title,
    rows: settings.map(([name, description]) => {
      const own = before.get(name);
      if (own?.loading) return own;
      const setting = sent.find((one) => one.name === name);
      const locked = setting?.channel_type === 'TRANSACTIONAL';
      return { name, description, error: own?.error, ...setting, ...(setting && { locked }) };
    }),
  }));
}

/** The same categories with one row changed. */
export function changeRow(
  categories: SettingCategory[],
  name: string,
  change: Partial<SettingRow>,
): SettingCategory[] {
  return categories.map((category) => ({
    ...category,
    rows: category.rows.map((row) => (row.name === name ? { ...row, ...change } : row)),
  }));
}
