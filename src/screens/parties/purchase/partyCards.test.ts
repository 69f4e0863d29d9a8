/*
 * Pins down which amounts a party offers, which of them are left, and how stock information
 * changes both.
 */
import type { RateServiceOfferEntry } from '@/store/records/merchants';
import { amountsLeft, amountsOf, cardsOf } from './partyCards';

/**
 * Denominations mix strings and numbers on purpose; the results are plain strings such as "25".
 * The offer_id has to pick the second of the shop's two offers.
 */
const party = { denominations: ['25.00', '50.00', 100], denominations_type: 'FIXED', offer_id: 'own' };
const shopWith = (entry: Partial<RateServiceOfferEntry>) => ({
  merchant_id: 'shop',
  mappedRateServiceOffers: {
    giftCardOffers: [{ offer: { offer_id: 'other' } }, { offer: { offer_id: 'own' }, ...entry }],
  },
});
/**
 * 50 is not listed at all, while 100 is listed with none left. So 25 and 100 are offered, but only
 * 25 can be sold.
 */
const counted = { has_stock_info: true, stockInfo: { 25: '3', 100: '0' } };

test.each([
  ['all cards where nobody counts them', {}, ['25', '50', '100']],
  ['all cards while stock does not count', { ...counted, has_stock_info: false }, ['25', '50', '100']],
  ['the cards that the shop keeps', counted, ['25', '100']],
  ['none where nothing is known of what is counted', { has_stock_info: true }, []],
  [
    'all of a large stock between the first and the last',
    { isBypassVendor: true, stockInfo: [10, 25, 60, 100, 200] },
    ['25', '60', '100'],
  ],
  [
    'them from the lowest on, however they are counted',
    { isBypassVendor: true, stockInfo: { '60.00': '1', '27.50': '1', 100: '2' } },
    ['27.5', '60', '100'],
  ],
])('a party offers %s', (_, entry, expected) => {
  // With isBypassVendor the denominations act as bounds: from 25 to 100, the stock 10, 25, 60,
  // 100, 200 leaves 25, 60 and 100.
  expect(amountsOf(party, shopWith(entry))).toEqual(expected);
});

test('a card that has run out is shown, and not sold', () => {
  const cards = cardsOf(party, shopWith(counted), 12);
  expect(cards).toMatchObject({
    25: { inStock: true, rateServiceRate: 12 },
    100: { inStock: false, rateServiceRate: 12 },
  });
  expect(amountsLeft(party, shopWith(counted))).toEqual(['25']);
});

test('free amounts need no stock, nor do cards of which the rates say nothing', () => {
  expect(amountsOf({ ...party, denominations_type: 'VARIABLE' }, undefined)).toEqual(['25', '50', '100']);
  expect(amountsLeft({ ...party, offer_id: 'unheard-of' }, shopWith(counted))).toEqual(['25', '50', '100']);
});
