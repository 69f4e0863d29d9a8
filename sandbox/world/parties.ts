import { inDays } from './days.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { merchantNamed } from './merchants.ts';

/** A time in which a merchant pays more to those who join in. */
export interface Party {
  exclusiveRateId: string;
  merchantId: string;
  type: 'PARTY';
  startDate: string;
  endDate: string;
}

export interface PartiesState {
  parties: Party[];
}

declare module './world.ts' {
  interface World extends PartiesState {}
}

/** `from` and `to` are days from today. */
const party = (id: string, shop: string, from: number, to: number): Party => ({
  exclusiveRateId: seedId(id),
  merchantId: merchantNamed(shop).merchantId,
  type: 'PARTY',
  startDate: inDays(from),
  endDate: inDays(to),
});

export const domain: Domain<PartiesState> = {
  empty: () => ({ parties: [] }),
  seed: (world) => {
    world.parties.push(
      party('party', 'Quickstep', -1, 4),
      party('next party', 'Quickstep', 20, 25),
      party('past party', 'Harbor Coffee', -30, -25),
    );
  },
};
