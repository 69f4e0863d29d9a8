/** A member's profile on the social service. */
export interface SocialUser {
  userId?: string;
}
