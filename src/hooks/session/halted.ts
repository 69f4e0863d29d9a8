import { currentSession } from '@/api/sessionState';
import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { getAndUpdateUserToRedux } from './loadMember';

const haltedStatuses: (string | null | undefined)[] = [
  TrustStatus.REVIEW,
  TrustStatus.LOCKED,
  TrustStatus.FAIL,
];

/** Whether a member of this standing may neither pay nor see their cards. */
export const isHaltedStatus = (trustStatus: string | null | undefined): boolean =>
  haltedStatuses.includes(trustStatus);

/** Asked before anybody is turned away: a stored "yes" may be from before the account was approved. */
export async function isHalted(): Promise<boolean> {
  const session = currentSession();
  const isHeldSo = () => isHaltedStatus(store.getState().user.user.trustStatus);
  if (!isHeldSo()) return false;
  await soon(getAndUpdateUserToRedux());
  return session !== currentSession() || isHeldSo();
}
