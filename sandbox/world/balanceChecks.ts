import type { Merchant } from './merchants.ts';

interface BalanceCheck {
  balanceCheckSteps?: string;
  balanceCheckUrl?: string;
  balanceCheckPhoneNumber?: string;
}

const phone = { balanceCheckPhoneNumber: '(800) 555-0142' };

const special: Record<string, (page: string) => BalanceCheck> = {
  'Harbor Coffee': (page) => ({
    balanceCheckSteps: `Ask at any counter, or see ${page} for the shops near you.`,
    balanceCheckUrl: page,
    ...phone,
  }),
  'Pink Door Gelato': () => phone,
  // Nobody there can tell what is left on a card.
  Northfold: () => ({}),
};

/** How a shop tells what is left on its cards. */
export const balanceCheckOf = ({ name }: Merchant, host: string): BalanceCheck => {
  const page = `${host}/gift-card-balance`;
  return special[name]?.(page) ?? { balanceCheckUrl: page };
};
