/** How far a funding source is trusted. */
export interface Standing {
  restrictionStatus: 'LIMITED' | 'RESTRICTED' | null;
  /** 0 may not pay, 1 shares one limit with its like, 2 has a limit of its own. Null: no tier. */
  limitedTierLevel: 0 | 1 | 2 | null;
  limitedTierSpentCents: number;
}

export const trusted: Standing = {
  restrictionStatus: null,
  limitedTierLevel: null,
  limitedTierSpentCents: 0,
};
