import type { GiftCardMerchant } from '../../packages/backend-constants/src/giftCardAnswer.ts';
import type { Merchant } from './merchants.ts';

type BalanceCheck = Pick<
  GiftCardMerchant,
  'balanceCheckSteps' | 'balanceCheckUrl' | 'balanceCheckPhoneNumber'
>;

const phone = { balanceCheckPhoneNumber: '(800) 555-0142' };

const special: Record<string, (page: string) => Partial<BalanceCheck>> = {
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
  const nothing = { balanceCheckSteps: null, balanceCheckUrl: null, balanceCheckPhoneNumber: null };
  return { ...nothing, ...(special[name]?.(page) ?? { balanceCheckUrl: page }) };
};
