import { hideAlert, showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import type { SelectableAccount } from '@/store/records/member';
import { type RootState, store } from '@/store/store';
import { soon } from '@/utils/within';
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
    tellFailure(error, notSwitched);
    return false;
  }
}

async function wantsChange(name: string): Promise<boolean> {
  const answer = await askInDialog({
    title: `This belongs to ${name}`,
    message: 'Switch accounts to open it.',
    buttons: [{ text: 'Not now', style: 'cancel' }, { text: 'Switch' }],
  });
  return answer === 'Switch';
}

const actsAs = (accountId: unknown) => store.getState().selectedAccount.selectedAccountId === accountId;

async function offerChange(accountId: unknown): Promise<boolean> {
  await paymentsOver();
  // The member may have got the account only after the last look.
  if (!otherAccount(store.getState(), accountId)) await soon(getAndUpdateUserToRedux());
  const { userId } = store.getState().user.user;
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
  // Who has signed in since the question was asked has not answered it.
  if (!(await wantsChange(name)) || userId !== store.getState().user.user.userId) return false;
  if (actsAs(accountId)) return true;
  showAlert({ level: ZeltoNotificationLevel.INFO, title: `Switching to ${name}…` });
  const stay = NavigationService.onceLeft(() => {
    giveUpAccountChange();
    hideAlert();
  });
  return changeAccount(account).finally(stay);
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
