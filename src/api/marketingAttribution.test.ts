/*
 * Feeds link parameters to the attribution module and reads them back as headers, as event
 * properties and from storage. The module keeps its record in a variable that outlives a test, so
 * each test begins by overwriting it. The clock is faked, which makes the time of receipt
 * predictable and lets campaigns expire by advancing it.
 */
import { asyncStore } from '@/platform/asyncStore';
import { standIns } from '@/platform/standIns';
import {
  extractAndStoreAttributionInfo,
  getAttributionData,
  getAttributionDataHeaders,
  loadAttributionInfo,
} from './marketingAttribution';

const stored = async () => JSON.parse((await asyncStore.get('attribution-info')) ?? 'null');
const impact = { $3p: 'a_impact_radius', '~click_id': 'c1' };

beforeEach(() => {
  standIns.reset();
  // Months count from zero, so this is 1 July, 13:05 local time.
  jest.useFakeTimers({ now: new Date(2026, 6, 1, 13, 5) });
  // A partner other than the affiliate one yields an empty record, which still replaces the old
  // one. Parameters without any partner or campaign would leave the last test's record in place.
  extractAndStoreAttributionInfo({ $3p: 'another partner' });
});
afterEach(() => jest.useRealTimers());

// A `utm_` name wins over its link name, so source "a" beats channel "b", while the feature "c"
// fills the empty medium. The lone surrogate becomes U+FFFD, sent as %EF%BF%BD; the percent sign
// in "50% off" is printable and stays. Of the last row, the long text is cut to 200 characters,
// the object is dropped and the number becomes text.
test.each([
  [
    'link names',
    { '~campaign': 'spring', '~channel': 'email' },
    { 'utm-campaign': 'spring', 'utm-source': 'email' },
  ],
  [
    'both kinds of names',
    { utm_source: 'a', '~channel': 'b', '~feature': 'c' },
    { 'utm-source': 'a', 'utm-medium': 'c' },
  ],
  ['an affiliate click', impact, { 'impact-click-id': 'c1' }],
  ['a list, as links inside messages bring it', { utm_campaign: ['a', 'b'] }, { 'utm-campaign': 'a,b' }],
  [
    'text that no header can hold',
    { utm_campaign: 'Été\r\nx: 1 \ud800', utm_source: '50% off' },
    {
      'utm-campaign': '%C3%89t%C3%A9%0D%0Ax: 1 %EF%BF%BD',
      'utm-source': '50% off',
    },
  ],
  [
    'more than a header can hold, and what is no text',
    { utm_campaign: 'x'.repeat(16_000), utm_source: { a: 1 }, utm_medium: 7 },
    { 'utm-campaign': 'x'.repeat(200), 'utm-medium': '7' },
  ],
])('headers from %s', (_, params, headers) => {
  extractAndStoreAttributionInfo(params);
  expect(getAttributionDataHeaders()).toEqual(headers);
});

test('a link replaces the record whole, and one without campaign or partner leaves it', async () => {
  extractAndStoreAttributionInfo({ utm_campaign: 'spring', ...impact });
  extractAndStoreAttributionInfo({ screen: 'Party' });
  expect(getAttributionDataHeaders()).toEqual({ 'utm-campaign': 'spring', 'impact-click-id': 'c1' });
  extractAndStoreAttributionInfo({ utm_campaign: 'summer' });
  expect(await stored()).toEqual({
    utm_campaign: 'summer',
    receivedDateTime: '07/01/2026 01:05:00 pm',
    expires: '7d',
  });
});

// The month row counts 31 days because it runs from 1 July to 1 August. The unit is
// case-sensitive: "M" is a month, "m" a minute.
test.each([
  ['7d', 7 * 24],
  ['12h', 12],
  ['1M', 31 * 24],
])('a campaign that expires after %s lasts %i hours; the click stays', async (expires, hours) => {
  extractAndStoreAttributionInfo({ utm_campaign: 'spring', expires, ...impact });
  // Reads the record back, so that expiry is judged by the time as it was stored.
  await loadAttributionInfo();
  jest.advanceTimersByTime(hours * 3_600_000);
  // At the exact end the campaign still counts, since `isAfter` is strict; one second later it is
  // over.
  expect(getAttributionData()).toEqual({ utmCampaign: 'spring', ImpactClickId: 'c1' });

  jest.advanceTimersByTime(1000);
  // The order of these checks matters: headers do not look at the expiry, so the campaign is still
  // there until the next line's `getAttributionData` removes it.
  expect(getAttributionDataHeaders()).toHaveProperty('utm-campaign');
  expect(getAttributionData()).toEqual({ ImpactClickId: 'c1' });
  expect(getAttributionDataHeaders()).toEqual({ 'impact-click-id': 'c1' });
  expect(await stored()).toEqual({ impact_click_id: 'c1' });
});

test('what an earlier version stored of such a link is cut when it is read', async () => {
  // Turning this `utm_source` into text would throw, because its `toString` is no function. It is
  // dropped by its type before that can happen.
  const record = { utm_campaign: 'x'.repeat(16_000), utm_source: { toString: 'no function' }, expires: '7d' };
  await asyncStore.set('attribution-info', JSON.stringify(record));
  await loadAttributionInfo();
  expect(getAttributionDataHeaders()).toEqual({ 'utm-campaign': 'x'.repeat(200) });
});

test('a link that opens the app is not undone by what was stored before', async () => {
  extractAndStoreAttributionInfo({ utm_campaign: 'spring' });
  // Not awaited on purpose: the load has noted the spring record and waits for storage while the
  // summer link replaces it. Finding another record than it noted, the load leaves that one alone.
  const loading = loadAttributionInfo();
  extractAndStoreAttributionInfo({ utm_campaign: 'summer' });
  await loading;
  expect(getAttributionDataHeaders()).toEqual({ 'utm-campaign': 'summer' });
});

test('a lifetime without a number never ends and is logged', () => {
  extractAndStoreAttributionInfo({ utm_campaign: 'spring', expires: 'soon' });
  // More than 31 years pass. "soon" has no digits, so the expiry check throws, and the logged
  // failure counts as not expired.
  jest.advanceTimersByTime(1e12);
  expect(getAttributionData()).toEqual({ utmCampaign: 'spring' });
  expect(String(standIns.calls('sessionReplay')[0]?.args[1])).toContain(
    'Error checking if attribution info is expired',
  );
});
