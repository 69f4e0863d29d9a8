import { ClientError } from '@/errors';
import { IS_IOS } from '@/utils/device';
import { clearBankVerification, initUserBankLink, refreshUserData, updateBankBalances } from './bankData';
import { askIdentityService } from './identityService';

/** What became of a link at the bank. */
export interface BankLinkResult {
  /** Missing when nothing was linked. */
  bankAccountId?: string;
  bankInstitutionName?: string;
  /** The member must say where the account's bills go. */
  requiresAddress?: boolean;
}

/** What opens the bank's pages. With an access token they renew the login to which it belongs. */
export async function createLinkToken(accessToken?: string): Promise<string> {
  const data = await askIdentityService<{ link_token?: string }>('/plaid/create-link-token', {
    accessToken,
    deviceOs: IS_IOS ? 'IOS' : 'ANDROID',
  });
  if (!data?.link_token) throw new ClientError('Cannot get a token for the bank’s pages');
  return data.link_token;
}

export async function getAccessTokenByMemberId(memberId: string): Promise<string> {
  const data = await askIdentityService<{ token?: string }>('/plaid/access-token', { memberId });
  if (!data?.token) throw new ClientError('Cannot get access to the bank login');
  return data.token;
}

export const exchangePublicToken = (publicToken: string) =>
  askIdentityService<{ access_token: string; item_id: string }>('/plaid/exchange-public-token', {
    publicToken,
  });

/** Turns what the member signed in to into bank accounts of theirs. */
export const populateUserData = (accessToken?: string, itemId?: string, memberId?: string) =>
  askIdentityService<BankLinkResult>('/plaid/populate-user-data', { accessToken, memberId, itemId });

const operations = {
  createLinkToken,
  refreshUserData,
  initUserBankLink,
  populateUserData,
  updateBankBalances,
  exchangePublicToken,
  clearBankVerification,
  getAccessTokenByMemberId,
};

/** The member's banks: linking one, and reading what is there. */
export const usePlaid = () => operations;
