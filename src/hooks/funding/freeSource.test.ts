import { PaymentMethodType } from '@/constants/appEnums';
import { findFreeSource } from './freeSource';

describe('a payment that costs a fee', () => {
  const { BANK_ACCOUNT, BANK_CARD } = PaymentMethodType;
  const bank = (id: string) => ({ id, payment_method_type: BANK_ACCOUNT });
  const card = { id: 'card', payment_method_type: BANK_CARD };
  const suggest = (available: object[], preferred = {}, source: object = card) =>
    findFreeSource({
      source,
      allowedTypes: [BANK_ACCOUNT, BANK_CARD],
      available,
      payment: {
        achAccounts: [bank('broken'), bank('first'), bank('second')],
        preferredPaymentMethods: { giftCardsPaymentMethod: {}, primaryPaymentMethod: {}, ...preferred },
      } as unknown as Parameters<typeof findFreeSource>[0]['payment'],
    });

  test('could come from a bank account that can pay, the preferred one first', () => {
    const available = [card, bank('first'), bank('second')];
    const preferred = { primaryPaymentMethod: { id: 'second' } };
    expect(suggest(available)).toEqual({ switchFundingSourceData: bank('first') });
    expect(suggest(available, preferred)).toEqual({ switchFundingSourceData: bank('second') });
    expect(suggest([card], preferred)).toEqual({ showAddFundingSource: true });
    expect(suggest(available, preferred, bank('first'))).toEqual({});
  });
});
