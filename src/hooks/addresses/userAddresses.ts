import { withErrorOptions } from '@/api/graphql/reportFailure';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { askQuery } from '../generic/fetchQuery';
import { GET_USER_ADDRESSES } from './addressDocuments';

/** Screens that watch the addresses are not drawn again for an answer that brings nothing new. */
export function storeAddresses(addressesBilling: FullAddressDetails[]): void {
  const addressLegal = addressesBilling.find(({ type }) => type === 'LEGAL') ?? {};
  const held = store.getState().user;
  const changes = {
    ...(!isSameData(addressesBilling, held.addressesBilling) && { addressesBilling }),
    ...(!isSameData(addressLegal, held.addressLegal) && { addressLegal }),
  };
  if (Object.keys(changes).length > 0) store.dispatch({ type: 'SET_USER_ADDRESS', ...changes });
}

/** Loads the member's addresses. Rejects when they cannot be had. */
export async function fetchUserAddress(showNotification = true): Promise<void> {
  const { data } = await askQuery(GET_USER_ADDRESSES, withErrorOptions({}, { showNotification }));
  const addresses = data?.getUserAddresses?.userAddresses;
  if (addresses) storeAddresses(addresses);
}
