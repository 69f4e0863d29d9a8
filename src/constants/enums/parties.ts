import type { ValueOf } from './valueOf';

/** Where the party being viewed stands. */
export const PartyStage = { UPCOMING: 0, LIVE: 1, ENDED: 2 } as const;
export type PartyStage = ValueOf<typeof PartyStage>;

/** What a party's offer sells: cards of certain values, any amount, or any amount in whole dollars. */
export const PartyDenominationsType = {
  FIXED: 'FIXED',
  VARIABLE: 'VARIABLE',
  VARIABLENOCENTS: 'VARIABLENOCENTS',
} as const;
export type PartyDenominationsType = ValueOf<typeof PartyDenominationsType>;

/** How a member buys in a party: at once for the highest price, or for an amount that is still to be chosen. */
export const SelectAmountDenomType = {
  SINGLE_DENOMINATION: 'SINGLE_DENOMINATION',
  MULTIPLE_DENOMINATION: 'MULTIPLE_DENOMINATION',
} as const;
export type SelectAmountDenomType = ValueOf<typeof SelectAmountDenomType>;
