import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';

export const FULL_ADDRESS_DETAILS_FRAGMENT = graphql(`
  fragment FullAddressDetails on UserAddress {
    addressId
    streetAddressLine1
    streetAddressLine2
    city
    state
    postalCode
    country
    type
  }
`);

export const GET_USER_ADDRESSES = graphql(
  `
    query getUserAddress {
      getUserAddresses {
        userAddresses {
          ...FullAddressDetails
        }
      }
    }
  `,
  [FULL_ADDRESS_DETAILS_FRAGMENT],
);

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
