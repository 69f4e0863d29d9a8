/*
 * Defines the GraphQL documents that read, create and update a member's addresses. They share one
 * fragment, so an address has the same fields in every answer, and both changes return the whole
 * list, which can replace the held one without another query.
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

/**
 * The new address also comes by itself, since the list does not tell which entry was just added.
 */
export const CREATE_USER_ADDRESS = graphql(
  `
    mutation createUserAddress($input: CreateUserAddressInput!) {
      createUserAddress(input: $input) {
        userAddress {
          ...FullAddressDetails
        }
        userAddresses {
          ...FullAddressDetails
        }
      }
    }
  `,
  [FULL_ADDRESS_DETAILS_FRAGMENT],
);

export const UPDATE_USER_ADDRESS = graphql(
  `
    mutation updateUserAddress($input: UpdateAddressInput!) {
      updateUserAddress(input: $input) {
        userAddresses {
          ...FullAddressDetails
        }
      }
    }
  `,
  [FULL_ADDRESS_DETAILS_FRAGMENT],
);
