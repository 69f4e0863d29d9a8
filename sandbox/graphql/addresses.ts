import { refuse } from '../refusal.ts';
import { newId } from '../world/ids.ts';
import type { Address } from '../world/members.ts';
import { notYours } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

export const addresses: Resolvers = {
  Query: {
    getUserAddresses: (_, _args, { member }) => ({ userAddresses: member.addresses }),
  },
  Mutation: {
    createUserAddress: (_, { input }, { member }) => {
      const userAddress = { ...fieldsOf(input), addressId: newId() } as Address;
      if (!isComplete(userAddress)) throw refuse('ARG-0001');
      member.addresses.push(userAddress);
      return { userAddress, userAddresses: member.addresses };
    },
    updateUserAddress: (_, { input }, { member }) => {
      const address = member.addresses.find(({ addressId }) => addressId === input.addressId);
      if (!address) throw notYours();
      const changed = { ...address, ...fieldsOf(input) };
      if (!isComplete(changed)) throw refuse('ARG-0001');
      Object.assign(address, changed);
      return { userAddresses: member.addresses };
    },
  },
};

/** The fields that were sent, under the names in which they are kept. */
function fieldsOf(input: Record<string, string | null | undefined>): Partial<Address> {
  const fields = {
    type: input.addressType,
    streetAddressLine1: input.street_address_line_1,
    streetAddressLine2: input.street_address_line_2,
    city: input.city,
    state: input.state,
    postalCode: input.postal_code,
    country: input.country,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

const isComplete = ({ type, streetAddressLine1, city, state, postalCode, country }: Address) =>
  [type, streetAddressLine1, city, state, postalCode, country].every((value) => value?.trim());
