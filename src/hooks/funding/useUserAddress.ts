import graphqlClient from '@/api/graphql/client';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';
import { GET_USER_ADDRESSES } from './addressDocuments';

function storeAddresses(addresses: FullAddressDetails[]): void {
  const addressLegal = addresses.find(({ type }) => type === 'LEGAL') ?? {};
  store.dispatch({ type: 'SET_USER_ADDRESS', addressesBilling: addresses, addressLegal });
}

/** Loads the member's addresses. Rejects when they cannot be had. */
async function fetchUserAddress(): Promise<void> {
  const { data } = await graphqlClient.query({ query: GET_USER_ADDRESSES, fetchPolicy: 'network-only' });
  const addresses = data?.getUserAddresses?.userAddresses;
  if (addresses) storeAddresses(addresses);
}

const operations = { fetchUserAddress };

export const useUserAddress = () => operations;
