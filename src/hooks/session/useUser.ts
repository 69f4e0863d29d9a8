import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { identifyUser } from './identifyUser';
import { getAndUpdateUserToRedux, getUserByAuth, updateUserDataToRedux } from './loadMember';
import { logoutUserData } from './logout';

const haltedStatuses: (string | null | undefined)[] = [
  TrustStatus.REVIEW,
  TrustStatus.LOCKED,
  TrustStatus.FAIL,
];

/** Takes a step only when the member's standing allows it; otherwise nothing happens. */
export async function checkUserStatus(step: () => unknown): Promise<void> {
  if (!haltedStatuses.includes(store.getState().user.user.trustStatus)) await step();
}

const operations = {
  getAndUpdateUserToRedux,
  updateUserDataToRedux,
  getUserByAuth,
  identifyUser,
  logoutUserData,
  checkUserStatus,
};

/** The signed-in member's record. Read it from the `user` slice; these functions load, store and clear it. */
export const useUser = () => operations;
