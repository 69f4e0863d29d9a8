/*
 * Lists, adds and changes the addresses of the signed-in member. Both mutations rename the input
 * with `fieldsOf`, refuse an incomplete result before anything is stored, and then let
 * `keepOneLegal` settle which address is the LEGAL one.
 */
import { refuse } from '../refusal.ts';
import { newId } from '../world/ids.ts';
import type { Address, Member } from '../world/members.ts';
import { ownAddress } from '../world/ownership.ts';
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
      keepOneLegal(member, userAddress);
      return { userAddress, userAddresses: member.addresses };
    },
    updateUserAddress: (_, { input }, { member }) => {
      const address = ownAddress(member, input.addressId);
      // The change is tried on a copy, so a refused update leaves the stored address untouched. A
      // `city` sent as null overrides the old one and makes the address incomplete.
      const changed = { ...address, ...fieldsOf(input) };
      if (!isComplete(changed)) throw refuse('ARG-0001');
      // Writes into the stored object itself, as `keepOneLegal` tells the newest address from the
      // others by identity.
      Object.assign(address, changed);
      keepOneLegal(member, address);
      return { userAddresses: member.addresses };
    },
  },
};

/** A member lives at one address: the newest LEGAL one takes the place of the one before. */
function keepOneLegal({ addresses }: Member, newest: Address): void {
  // Any other type leaves the present LEGAL address alone.
  if (newest.type !== 'LEGAL') return;
  for (const address of addresses) {
    if (address !== newest && address.type === 'LEGAL') address.type = 'BILLING';
  }
}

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
  // Undefined is dropped, or spreading it would wipe the stored value. Null stays, so it can clear
  // the second street line.
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

/** Not every country has states and postal codes. */
const isComplete = ({ type, streetAddressLine1, city, state, postalCode, country }: Address) =>
  [
    type,
    streetAddressLine1,
    city,
    country,
    ...(country === 'United States' ? [state, postalCode] : []),
  ].every((value) => value?.trim());
