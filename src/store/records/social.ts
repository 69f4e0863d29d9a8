/** A member's profile on the social service, under the same user id. */
export interface SocialUser {
  userId?: string;
  avatarUrl?: string | null;
  username?: string | null;
  displayName?: string | null;
  bio?: string | null;
  followingUserCount?: number | null;
  followedByUserCount?: number | null;
  /** Who may see new posts, and who the profile: "PUBLIC", "INVITE" or "PRIVATE". */
  postPrivacySetting?: string | null;
  privacySetting?: string | null;
  isUserFollowedByAuth?: boolean | null;
  blockedUsers?: SocialUser[] | null;
  referrer?: { inviter?: SocialUser | null } | null;
  createdAt?: { formatted?: string | null } | null;
}
