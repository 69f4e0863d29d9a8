/*
 * Guards the merged record against silent loss and against well-meant corrections of its values.
 * Two totals catch a table or member that disappears, while samples pin values that do not follow
 * from their keys. The fee table and the alert records have their own checks because they are
 * shaped unlike the plain name-to-text tables.
 */
import { BackendConstants } from './index';

/**
 * The alert records are read through `keys()` and `get()`, so `Object.keys` would not count them
 * as members. They are taken out here and checked by themselves below.
 */
const { KountStatusCodes, ...tables } = BackendConstants;

test('no table and no member got lost', () => {
  // `Number('0.02')` is a number, so that key is dropped; `Number('ZELTO_INTERNATIONAL_FEE')` is
  // NaN, so that one is counted.
  const members = Object.entries(tables).flatMap(([name, table]) =>
    // The fees also answer by their numbers; those entries are no members.
    Object.keys(table).filter((member) => name !== 'VirtualCardFee' || Number.isNaN(Number(member))),
  );
  // Two groups that export the same table name leave one key after the spread, which lowers this
  // total. Adding a table or a member on purpose means raising the totals here.
  expect(Object.keys(tables)).toHaveLength(321);
  expect(members).toHaveLength(1996);
});

test('values are the texts of the backend, its slips included', () => {
  expect(BackendConstants.PaymentMethodRole.PRIMARY).toBe('primary_payment_method');
  expect(BackendConstants.MarqetaIdentificationType.TIN).toBe('TIM');
  expect(BackendConstants.EnrollmentCampaignNames.BULK_PURCHASE).toBe('BULK_PURCHASES');
  expect(BackendConstants.TabapayLiabilityType['Gas / Oil Card']).toBe('Gas / Oil Card');
  expect(BackendConstants.MarqetaTransactionResponseCodes.CARD_NOT_PRESENT2).toBe('1850');
  expect(BackendConstants.MarqetaTransactionTypes.TOKEN_ACTIVATION_REQUEST).toBe('token.activation-request');
  // An empty table still counts as one of the tables above, but adds nothing to the members.
  expect(BackendConstants.FraudEvent).toEqual({});
});

test('fees answer both ways', () => {
  expect(BackendConstants.VirtualCardFee.ZELTO_INTERNATIONAL_FEE).toBe(0.02);
  expect(BackendConstants.VirtualCardFee['0.02']).toBe('ZELTO_INTERNATIONAL_FEE');
});

test('every alert code has its record, in the order of the backend', () => {
  // The order is compared unsorted. A plain object would list such integer-like keys in ascending
  // order, '100', '900', '902', '950', '957', and so lose this one.
  expect([...KountStatusCodes.keys()]).toEqual(['100', '950', '957', '900', '902']);
  // Both sides are sorted because only the set of codes matters here: a code without a record
  // fails, and so does a record without a code.
  expect([...KountStatusCodes.keys()].sort()).toEqual(
    Object.values(BackendConstants.KountVerifiResponseStatusCode).sort(),
  );
  expect(KountStatusCodes.get('902')).toEqual({
    comment: 'Unmatched Case - Unable to locate Original Transaction',
    ethocaDisputeStatusCode: 'notfound',
    ethocaFraudStatusCode: 'notfound',
    refundedMessage: 'not refunded',
  });
});
