import { memberRequest } from '@/api/memberRequest';

/** Has the backend work out the member's network anew. Rejects with the failure of the request. */
export const postNetwork = () => memberRequest('/user/network/set', { method: 'POST' });

const operations = { postNetwork };

export const useRoyalties = () => operations;
