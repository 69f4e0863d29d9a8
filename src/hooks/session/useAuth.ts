import { store } from '@/store/store';
import { socialLogin } from '../signIn/socialLogin';
import { afterAuth } from './afterAuth';
import { changeSessionContext } from './changeSessionContext';
import { logoutUser } from './logout';
import { setToken } from './openSession';
import { changePassword, forgotPassword, login, register } from './signIn';
import { updateDeviceToken } from './updateDeviceToken';

/** What the last attribution link brought along. */
export function getBranchParams(): Record<string, unknown> | undefined {
  const { branchParams } = store.getState().attribution;
  return branchParams ? JSON.parse(branchParams) : undefined;
}

const operations = {
  login,
  socialLogin,
  forgotPassword,
  changePassword,
  register,
  afterAuth,
  updateDeviceToken,
  logoutUser,
  setToken,
  getBranchParams,
  changeSessionContext,
};

/** Every way into a session, and out of it. */
export const useAuth = () => operations;
