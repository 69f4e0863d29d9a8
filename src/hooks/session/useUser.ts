import { isHalted } from '@/store/records/member';
import { identifyUser } from './identifyUser';
import { getAndUpdateUserToRedux, getUserByAuth, stillHolds, updateUserDataToRedux } from './loadMember';
import { logoutUserData } from './logout';

/** Takes a step only when the member's standing allows it; otherwise nothing happens. */
export async function checkUserStatus(step: () => unknown): Promise<void> {
  if (!(await stillHolds(isHalted))) await step();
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
