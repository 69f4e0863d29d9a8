import { getRateReductionAndSettlementDelay } from './dynamicRates';

const row = (payment_method_type: string, payment_method_sub_type: string, fee_percent: number) => ({
  payment_method_type,
  payment_method_sub_type,
  fee_percent,
});

test.each([
  ['BANK_CARD', 'DEBIT', 1],
  ['BANK_CARD', undefined, 2],
  ['BANK_CARD', 'CREDIT', 1],
  ['PAYPAL', undefined, undefined],
])('%s %s costs %s', (payment_method_type, payment_method_sub_type, fee) => {
  const rows = [
    row('BANK_ACCOUNT', 'UNKNOWN', 0),
    row('BANK_CARD', 'DEBIT', 1),
    row('BANK_CARD', 'UNKNOWN', 2),
  ];
  const found = getRateReductionAndSettlementDelay({ payment_method_type, payment_method_sub_type }, rows);
  expect(found?.fee_percent).toBe(fee);
});
