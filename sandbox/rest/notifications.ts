/*
 * Shows and changes which notifications a member gets. The choices are one object on the member,
 * holding a group and the settings per channel; one post replaces that object whole and the other
 * flips a single switch in it.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { choicesOf, isGroup, type Medium } from '../world/notifications.ts';

export function notifications() {
  const routes = new Hono<Env>();

  routes.get('/notifications/settings/group', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ notification_group: member.notifications.group });
  });

  routes.get('/notifications/settings', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ notification_settings: member.notifications.settings });
  });

  routes.post('/notifications/settings/update-group', async (c) => {
    const { member } = await requireMember(c);
    const { notificationGroup } = await fieldsOf(c);
    if (!isGroup(notificationGroup)) throw refuse('ARG-0001');
    // Group and settings are replaced together, so both always come from the same call of
    // choicesOf.
    member.notifications = choicesOf(notificationGroup);
    return c.json({ success: true });
  });

  routes.post('/notifications/settings/update-subscription', async (c) => {
    const { member } = await requireMember(c);
    const { notification_setting_id, channel_medium, subscribed } = await fieldsOf(c);
    // The id is sought only in the list of the named channel. An unknown channel gives undefined
    // here and is refused below.
    const setting = member.notifications.settings[channel_medium as Medium]?.find(
      (one) => one.notification_setting_id === notification_setting_id,
    );
    // Transactional messages cannot be switched. The new value must be a real boolean, so the text
    // 'true' is refused.
    const canSwitch = setting && setting.channel_type !== 'TRANSACTIONAL' && typeof subscribed === 'boolean';
    if (!canSwitch) throw refuse('ARG-0001');
    // This is the member's stored setting itself, so the assignment is all the saving there is.
    // The group stays as it was.
    setting.subscribed = subscribed;
    return c.json({ success: true });
  });

  return routes;
}
