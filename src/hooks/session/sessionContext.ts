import type { SelectableAccount } from '@/store/records/member';
import type { SessionContextChange } from './changeSessionContext';

export const UserProfileContext = { CONSUMER: 'CONSUMER', BUSINESS: 'BUSINESS' } as const;

export const isBusinessAccount = (account?: SelectableAccount | null): boolean =>
  account?.isBusiness === true;

/** The request to act as another account. Throws when the account has no id. */
export function getChangeSessionContextActionParams(
  account: SelectableAccount,
  userId: string,
): SessionContextChange {
  const sessionContext = isBusinessAccount(account)
    ? UserProfileContext.BUSINESS
    : UserProfileContext.CONSUMER;
  if (!account.accountId) {
    throw new Error(`Error switching accounts: Selected ${sessionContext} accountId is missing!`);
  }
  // The real refresh token travels beside this record.
  return { userId, sessionContext, sessionContextId: account.accountId, refreshToken: '' };
}
