/** The phase of a member's first boosts, for which a tile is drawn. */
export const BoostStatus = { AVAILABLE: 'available', EXPIRED: 'expired', POST: 'post' } as const;
export type BoostStatus = (typeof BoostStatus)[keyof typeof BoostStatus];
