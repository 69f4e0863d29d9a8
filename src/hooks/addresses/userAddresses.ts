import { withErrorOptions } from '@/api/graphql/reportFailure';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { loadBesideChanges, noteHeld } from '../generic/change';
import { askQuery } from '../generic/fetchQuery';
import { GET_USER_ADDRESSES } from './addressDocuments';

/** Screens that watch the addresses are not drawn again for an answer that brings nothing new. */
function storeAddresses(addressesBilling: FullAddressDetails[]): void {
  const addressLegal = addressesBilling.find(({ type }) => type === 'LEGAL') ?? {};
  const held = store.getState().user;
  const changes = {
    ...(!isSameData(addressesBilling, held.addressesBilling) && { addressesBilling }),
    ...(!isSameData(addressLegal, held.addressLegal) && { addressLegal }),
  };
  if (Object.keys(changes).length > 0) store.dispatch({ type: 'SET_USER_ADDRESS', ...changes });
}

/** What the backend has answered to a change of one. */
export function noteAddresses(addresses: FullAddressDetails[]): void {
  noteHeld('addresses', addresses);
  storeAddresses(addresses);
}

async function askAddresses(showNotification: boolean): Promise<FullAddressDetails[] | undefined> {
  const { data } = await askQuery(GET_USER_ADDRESSES, withErrorOptions({}, { showNotification }));
  return data?.getUserAddresses?.userAddresses ?? undefined;
}

/** Loads the member's addresses. Rejects when they cannot be had. */
export async function fetchUserAddress(showNotification = true): Promise<void> {
  const addresses = await loadBesideChanges(
    () => askAddresses(showNotification),
    (found, of, value) => (of === 'addresses' ? (value as FullAddressDetails[]) : found),
  );
  if (addresses) storeAddresses(addresses);
}
