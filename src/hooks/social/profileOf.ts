/**
 * A member's profile, for `navigate(...profileOf(userId))`; the signed-in member's own one without an id. It opens above the
 * page that leads there, and the way back returns to that.
 */
export const profileOf = (targetUserId?: string | null) =>
  ['SocialStack', { screen: 'PublicProfile', params: { targetUserId } }] as const;
