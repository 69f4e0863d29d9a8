export interface NetworkOverview {
  invitesQuantity: number | null;
  networkQuantity: number | null;
  inviteEffortGoal: number | null;
  growthGoalPercent: number | null;
}
export interface NetworkMember {
  seatId?: string;
}
