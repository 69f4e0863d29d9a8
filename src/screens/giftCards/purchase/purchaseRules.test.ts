/*
 * Checks which card findFlashDeal offers beside an amount whose own offer has a rate of 5.
 */
import { findFlashDeal } from './purchaseRules';

const deal = (rateServiceRate: number, more = {}) => ({
  rateServiceRate,
  inStock: true,
  isFlashDeal: true,
  ...more,
});

// Each row ends with the expected card and the dollars to add. From 16.99, card 22 is 5.01 away
// and card 10 lies below, so neither counts.
test.each([
  ['the next one that earns more', '20', { 22: deal(12), 25: deal(15) }, ['22', 2]],
  ['to the cent', '19.30', { 22: deal(12) }, ['22', 2.7]],
  ['not one that is sold out', '20', { 22: deal(12, { inStock: false }), 25: deal(15) }, ['25', 5]],
  ['not one that earns no more', '20', { 22: deal(5) }, undefined],
  ['not an ordinary card', '20', { 22: deal(12, { isFlashDeal: false }) }, undefined],
  ['nothing further than $5 away, nor less', '16.99', { 10: deal(12), 22: deal(12) }, undefined],
])('a flash deal is offered: %s', (_, amount, fixed, expected) => {
  const found = findFlashDeal(fixed, { rateServiceRate: '5.00' }, amount);
  expect(found && [found.denominationForEarnMore, found.amountToAdd]).toEqual(expected);
});
