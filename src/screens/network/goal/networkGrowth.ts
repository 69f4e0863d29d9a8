/** How the friends of friends go on inviting, by the share of them who do. */
const growthTable: Record<number, { devider: number; lossFactor: number; startSlippingFromMonth: number }> = {
  25: { devider: 4, lossFactor: 0.6, startSlippingFromMonth: 6 },
  33: { devider: 3, lossFactor: 0.8, startSlippingFromMonth: 6 },
  50: { devider: 2, lossFactor: 0.9, startSlippingFromMonth: 6 },
};

const MONTHS = 18;

/** The month whose figure is told as "at 1 year". */
export const YEAR_MONTH = 11;

export const growthSteps = Object.keys(growthTable).map(Number);
export const effortRange = { min: 2, max: 7 } as const;

export type NetworkGrowth = [totalNetwork: number[], newUsers: number[]];

/** How a network grows month by month, and who joined in the month before. Nothing for a share without a row. */
export function calculateNetworkGrowth(inviteEffort = 2, growthPercent = 25): NetworkGrowth | [] {
  const row = growthTable[growthPercent];
  if (!row) return [];
  const rate = inviteEffort * (1 / row.devider);
  const totals = [inviteEffort];
  const joined = [0];
  for (let month = 1; month < MONTHS; month++) {
    const before = totals[month - 1] ?? 0;
    const newUsers = before - (totals[month - 2] ?? 0);
    const invited = newUsers * rate;
    const lost = month >= row.startSlippingFromMonth ? invited * row.lossFactor : 0;
    joined.push(newUsers);
    totals.push(before + newUsers + invited - lost);
  }
  return [totals, joined];
}

/** The goal that is stored with a seat, as far as the form can show it. */
export function storedGoal({
  inviteEffortGoal,
  growthGoalPercent,
}: {
  inviteEffortGoal?: number | null;
  growthGoalPercent?: number | null;
}): { inviteEffortGoal?: number; growthPercent?: number } {
  if (!inviteEffortGoal || !growthGoalPercent) return {};
  const isEffort = inviteEffortGoal >= effortRange.min && inviteEffortGoal <= effortRange.max;
  return {
    inviteEffortGoal: isEffort ? inviteEffortGoal : undefined,
    growthPercent: growthSteps.includes(growthGoalPercent) ? growthGoalPercent : undefined,
  };
}
