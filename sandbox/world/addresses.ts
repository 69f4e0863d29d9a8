/*
 * Finds the id of a member's first address, and gives a member without any a fixed home, so this
 * lookup can change the world.
 */
import { seedId } from './ids.ts';
import type { Address, MembersState } from './members.ts';

/** The id of the member's first address. Whoever has none moves in first. */
export function billingAddressOf(world: MembersState, userId: string): string | null {
  const member = world.members.get(userId);
  if (!member) return null;
  // The home stays in the list, so the next call finds it.
  if (member.addresses.length === 0) member.addresses.push(homeOf(userId));
  return member.addresses[0]?.addressId ?? null;
}

const homeOf = (userId: string): Address => ({
  addressId: seedId(`home of ${userId}`),
  type: 'BILLING',
  streetAddressLine1: '240 Harbor Street',
  streetAddressLine2: null,
  city: 'Los Angeles',
  state: 'CA',
  postalCode: '90012',
  country: 'United States',
});
