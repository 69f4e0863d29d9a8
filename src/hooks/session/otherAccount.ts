import { hideAlert, showAlert } from '@/api/alerts';
import { reasonOf } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import type { SelectableAccount } from '@/store/records/member';
import { type RootState, store } from '@/store/store';
import { soon } from '@/utils/within';
import { areUnfinished } from '../app/useUnfinished';
import { askInDialog } from '../generic/askInDialog';
import { paymentsOver } from '../payments/runningPayments';
import { changeSessionContext, giveUpAccountChange } from './changeSessionContext';
import { getAndUpdateUserToRedux } from './loadMember';
import { getChangeSessionContextActionParams } from './sessionContext';

/** The member's account with this id, unless they act as it already. */
export function otherAccount(
  { user, selectedAccount }: Pick<RootState, 'user' | 'selectedAccount'>,
  accountId: unknown,
): SelectableAccount | undefined {
  if (!accountId || accountId === selectedAccount.selectedAccountId) return undefined;
  const { customerAccounts = [], businessAccounts = [] } = user.user.selectableAccounts ?? {};
  return [...customerAccounts, ...businessAccounts].find((account) => account.accountId === accountId);
}

export const nameOfAccount = ({ business }: SelectableAccount): string =>
  business?.businessName ?? 'your personal account';

/** Longer than a server in trouble is asked for. */
const LONGEST_CHANGE_MS = 60_000;

const notSwitched = {
  level: ZeltoNotificationLevel.DANGER,
  title: 'We couldn’t switch accounts.',
  message: 'You are still in the account you had open. Please try again.',
};

/** Answers whether the member acts as the account from now on. Why it could not be done has been told. */
export async function changeAccount(account: SelectableAccount): Promise<boolean> {
  const { userId } = store.getState().user.user;
  if (!userId) return false;
  try {
    return await changeSessionContext(getChangeSessionContextActionParams(account, userId));
  } catch (error) {
    logError(error, { fileName: 'otherAccount', functionName: 'changeAccount' });
    tellFailureUnlessTold(error, { ...notSwitched, message: reasonOf(error) ?? notSwitched.message });
    return false;
  }
}

export async function wantsChange(name: string): Promise<boolean> {
  const hasBegun = areUnfinished(NavigationService.openPages());
  const answer = await askInDialog({
    title: `This belongs to ${name}`,
    message: `Switch accounts to open it.${hasBegun ? ' What you have begun here would be lost.' : ''}`,
    buttons: [{ text: 'Not now', style: 'cancel' }, { text: 'Switch' }],
  });
  return answer === 'Switch';
}

const actsAs = (accountId: unknown) => store.getState().selectedAccount.selectedAccountId === accountId;

/** Says so for as long as it takes. The answer takes this away, and nothing else that is being told by then. */
function tellChanging(name: string): () => void {
  const title = `Switching to ${name}…`;
  showAlert({ level: ZeltoNotificationLevel.INFO, title, duration: LONGEST_CHANGE_MS });
  return () => {
    if (store.getState().alerts.alert?.title === title) hideAlert();
  };
}

async function offerChange(accountId: unknown): Promise<boolean> {
  const { userId } = store.getState().user.user;
  // Whoever has signed in since has been asked nothing, and has answered nothing.
  const isSomebodyElse = () => userId !== store.getState().user.user.userId;
  await paymentsOver();
  if (isSomebodyElse()) return false;
  // The member may have got the account only after the last look.
  if (!otherAccount(store.getState(), accountId)) await soon(getAndUpdateUserToRedux());
  if (isSomebodyElse()) return false;
  const account = otherAccount(store.getState(), accountId);
  if (!account) {
    showAlert({
      level: ZeltoNotificationLevel.INFO,
      title: 'This belongs to another account',
      message: 'Log in with that account to open it.',
    });
    return false;
  }
  const name = nameOfAccount(account);
  if (!(await wantsChange(name)) || isSomebodyElse()) return false;
  if (actsAs(accountId)) return true;
  const endNotice = tellChanging(name);
  const stay = NavigationService.onceLeft(() => {
    giveUpAccountChange();
    endNotice();
  });
  return changeAccount(account).finally(() => {
    stay();
    endNotice();
  });
}

const offers = new Map<unknown, Promise<boolean>>();

/**
 * Whether something may open that is about this account: the member acts as it, or has just changed to it. Whoever goes on to
 * another page while the change is on its way stays in the account that they had open. What comes meanwhile asks nothing more.
 */
export async function isInAccount(accountId: unknown): Promise<boolean> {
  if (actsAs(accountId)) return true;
  const offer = offers.get(accountId) ?? offerChange(accountId).finally(() => offers.delete(accountId));
  offers.set(accountId, offer);
  return offer;
}
