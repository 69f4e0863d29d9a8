import { memberRequest } from '@/api/memberRequest';

const operations = {
  /** Has the backend work out the member's network anew. Rejects with the failure of the request. */
  postNetwork: () => memberRequest('/user/network/set', { method: 'POST' }),
};

export const useRoyalties = () => operations;
