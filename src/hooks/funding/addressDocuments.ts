/*
 * The query for a user's addresses, built on an exported fragment that names the fields of one
 * address.
 */
import { graphql } from '@/api/graphql/graphql';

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

/**
 * The text only spreads the fragment by name; the array supplies its definition.
 */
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
