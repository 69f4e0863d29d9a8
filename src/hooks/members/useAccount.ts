import { memberRequest } from '@/api/memberRequest';

const operations = {
  /** Asks the backend to delete the member's account. Only `success` true means that it took the request. */
  deleteAccount: () =>
    memberRequest<{ success?: boolean }>('/user/account/delete', { method: 'POST', body: {} }),
};

export const useAccount = () => operations;
