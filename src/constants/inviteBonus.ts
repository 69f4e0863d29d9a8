/** What a friend who joined by an invitation does before the inviter's bonus is paid, as every page says it. */
export const INVITE_BONUS_CONDITION = '2 purchases that total at least $25';
