export interface PartyRecord {
  exclusive_rate_id?: string;
}
export interface PurchasePartyRecord {
  exclusive_rate_id?: string;
}
export interface UserPartyMetrics {
  userTotalPartyCount?: number | null;
  userTotalPartyPurchaseAmount?: number | null;
  userTotalPartyReward?: number | null;
}
