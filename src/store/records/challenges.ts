export interface UserChallenge {
  userChallengeId?: string;
}
export interface RewardStatusUserChallenge {
  userChallengeId?: string;
}
export interface TopChallengeRow {
  userChallengeId?: string;
}
