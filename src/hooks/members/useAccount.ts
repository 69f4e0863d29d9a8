import { memberRequest } from '@/api/memberRequest';

/** Asks the backend to delete the member's account. Only `success` true means that it took the request. */
export const deleteAccount = () =>
  memberRequest<{ success?: boolean }>('/user/account/delete', { method: 'POST', body: {} });

const operations = { deleteAccount };

export const useAccount = () => operations;
