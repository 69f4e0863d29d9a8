import { dollarsOf } from '../world/balances.ts';
import { seedId } from '../world/ids.ts';
import { findMerchant } from '../world/merchants.ts';
import { type CardPayment, usedCents, type VirtualCard } from '../world/virtualCards.ts';
import type { Resolvers } from './service.ts';

export const virtualCards: Resolvers = {
  VirtualCard: {
    initialAmount: ({ limitCents }: VirtualCard) => dollarsOf(limitCents),
    usedAmount: (card: VirtualCard) => dollarsOf(usedCents(card)),
    virtualCardTransactionActivitiesByVirtualCardIdList: ({ payments }: VirtualCard, { first }) =>
      payments.slice(0, first ?? undefined),
  },
  VirtualCardTransactionActivity: {
    transactionType: ({ isCollected }: CardPayment) => (isCollected ? 'CLEARING' : 'AUTHORIZATION'),
    transactionDate: ({ at }: CardPayment) => at,
    /** The merchant of a virtual card is known from the card network alone. */
    descriptorByDescriptorId: ({ merchantId }: CardPayment) => {
      const merchant = findMerchant(merchantId);
      return {
        descriptorId: seedId(`descriptor of ${merchantId}`),
        descriptor: merchant?.name.toUpperCase(),
        confirmedMerchantId: merchantId,
        merchantByConfirmedMerchantId: merchant,
        merchantCity: 'Los Angeles',
        merchantState: 'CA',
        merchantCountry: 'USA',
      };
    },
  },
};
