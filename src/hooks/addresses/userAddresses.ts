import graphqlClient from '@/api/graphql/client';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';
import { GET_USER_ADDRESSES } from './addressDocuments';

/** The records come from one query: equal ones read the same. */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Screens that watch the addresses are not drawn again for an answer that brings nothing new. */
export function storeAddresses(addressesBilling: FullAddressDetails[]): void {
  const addressLegal = addressesBilling.find(({ type }) => type === 'LEGAL') ?? {};
  const held = store.getState().user;
  const changes = {
    ...(!isSame(addressesBilling, held.addressesBilling) && { addressesBilling }),
    ...(!isSame(addressLegal, held.addressLegal) && { addressLegal }),
  };
  if (Object.keys(changes).length > 0) store.dispatch({ type: 'SET_USER_ADDRESS', ...changes });
}

/** Loads the member's addresses. Rejects when they cannot be had. */
export async function fetchUserAddress(): Promise<void> {
  const { data } = await graphqlClient.query({ query: GET_USER_ADDRESSES, fetchPolicy: 'network-only' });
  const addresses = data?.getUserAddresses?.userAddresses;
  if (addresses) storeAddresses(addresses);
}
