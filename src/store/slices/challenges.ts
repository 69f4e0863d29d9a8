import { createReducer, replacer } from '../createReducer';
import type { RewardStatusUserChallenge, TopChallengeRow, UserChallenge } from '../records/challenges';

export const SET_CHALLENGES = 'SET_CHALLENGES';
export const SET_CHALLENGES_LOADING_STATUS = 'SET_CHALLENGES_LOADING_STATUS';
export const SET_LIVE_CHALLENGE_NAME = 'SET_LIVE_CHALLENGE_NAME';
export const SET_COMPLETED_CHALLENGE_NAME = 'SET_COMPLETED_CHALLENGE_NAME';
export const SET_EXPIRED_CHALLENGE_NAME = 'SET_EXPIRED_CHALLENGE_NAME';
export const SET_TOP_CHALLENGE_DATA = 'SET_TOP_CHALLENGE_DATA';
export const SET_LOCKED_CHALLENGE_NAME = 'SET_LOCKED_CHALLENGE_NAME';
export const SET_REGISTRATION_CHALLENGE_ID = 'SET_REGISTRATION_CHALLENGE_ID';
export const SET_REWARD_STATUS_USER_CHALLENGE = 'SET_REWARD_STATUS_USER_CHALLENGE';
export const SET_IS_REGULAR_USER = 'SET_IS_REGULAR_USER';
export const SET_UC_TO_C_ID_MAP = 'SET_UC_TO_C_ID_MAP';

export interface ChallengesState {
  list: Record<string, UserChallenge>;
  /** True until the first load. */
  isLoading: boolean;
  /** The first live challenge; the others follow in `sortedLiveUserChallenges`. */
  topChallengeId: string;
  sortedLiveUserChallenges: string[];
  sortedExpiredChallenges: string[];
  sortedCompletedChallenges: string[];
  lockedChallenges: string[];
  /** Its progress rows. */
  topChallenge: TopChallengeRow[];
  /** The account set-up challenge. */
  registrationChallengeId: string;
  rewardStatusUserChallenge: RewardStatusUserChallenge;
  /** Spend challenges come before those for influencers and leaders. */
  isRegularUser: boolean;
  /** Between a challenge's id and that of the member's own copy of it. */
  ucToCIdMap: Record<string, string>;
}

const initialState = (): ChallengesState => ({
  list: {},
  isLoading: true,
  topChallengeId: '',
  sortedLiveUserChallenges: [],
  sortedExpiredChallenges: [],
  sortedCompletedChallenges: [],
  lockedChallenges: [],
  topChallenge: [],
  registrationChallengeId: '',
  rewardStatusUserChallenge: {},
  isRegularUser: true,
  ucToCIdMap: {},
});

const replace = replacer<ChallengesState>();

export default createReducer(initialState, {
  [SET_CHALLENGES]: replace('list', 'setChallenges'),
  [SET_CHALLENGES_LOADING_STATUS]: replace('isLoading', 'setLoadingStatus'),
  [SET_LIVE_CHALLENGE_NAME]: (state, { setLiveUserChallenges }: { setLiveUserChallenges: string[] }) => {
    const [topChallengeId = '', ...sortedLiveUserChallenges] = setLiveUserChallenges;
    return { ...state, topChallengeId, sortedLiveUserChallenges };
  },
  [SET_COMPLETED_CHALLENGE_NAME]: replace('sortedCompletedChallenges', 'setCompletedChallenges'),
  [SET_EXPIRED_CHALLENGE_NAME]: replace('sortedExpiredChallenges', 'setExpiredChallenges'),
  [SET_TOP_CHALLENGE_DATA]: replace('topChallenge', 'setTopChallengeData'),
  [SET_LOCKED_CHALLENGE_NAME]: replace('lockedChallenges', 'setLockedChallenges'),
  [SET_REGISTRATION_CHALLENGE_ID]: replace('registrationChallengeId', 'setRegistrationChallenge'),
  [SET_REWARD_STATUS_USER_CHALLENGE]: replace('rewardStatusUserChallenge', 'setRewardStatusUserChallenge'),
  [SET_IS_REGULAR_USER]: replace('isRegularUser', 'setRegularUser'),
  [SET_UC_TO_C_ID_MAP]: replace('ucToCIdMap', 'setUcToCIdMap'),
  RESET_CHALLENGE: initialState,
});

export const setChallenges = (setChallenges: ChallengesState['list']) =>
  ({ type: SET_CHALLENGES, setChallenges }) as const;
export const setChallengesLoadingStatus = (setLoadingStatus: boolean) =>
  ({ type: SET_CHALLENGES_LOADING_STATUS, setLoadingStatus }) as const;
export const setLiveChallengeIds = (setLiveUserChallenges: string[]) =>
  ({ type: SET_LIVE_CHALLENGE_NAME, setLiveUserChallenges }) as const;
export const setCompletedChallengeIds = (setCompletedChallenges: string[]) =>
  ({ type: SET_COMPLETED_CHALLENGE_NAME, setCompletedChallenges }) as const;
export const setExpiredChallengeIds = (setExpiredChallenges: string[]) =>
  ({ type: SET_EXPIRED_CHALLENGE_NAME, setExpiredChallenges }) as const;
export const setTopChallenge = (setTopChallengeData: ChallengesState['topChallenge']) =>
  ({ type: SET_TOP_CHALLENGE_DATA, setTopChallengeData }) as const;
export const setLockedChallengeIds = (setLockedChallenges: string[]) =>
  ({ type: SET_LOCKED_CHALLENGE_NAME, setLockedChallenges }) as const;
export const setRegistrationChallengeId = (setRegistrationChallenge: string) =>
  ({ type: SET_REGISTRATION_CHALLENGE_ID, setRegistrationChallenge }) as const;
export const setRewardStatusUserChallenge = (setRewardStatusUserChallenge: RewardStatusUserChallenge) =>
  ({ type: SET_REWARD_STATUS_USER_CHALLENGE, setRewardStatusUserChallenge }) as const;
export const setIsRegularUser = (setRegularUser: boolean) =>
  ({ type: SET_IS_REGULAR_USER, setRegularUser }) as const;
export const setUcToCIdMap = (setUcToCIdMap: Record<string, string>) =>
  ({ type: SET_UC_TO_C_ID_MAP, setUcToCIdMap }) as const;
