import { sandboxForApp } from '../../sandbox/appTesting';
import { getAddressDetailsByPlaceId, getAddressSuggestions } from './placeLookup';

const sandbox = sandboxForApp();
const sessionUUID = 'one run';

async function lookUp(typed: string) {
  const [place] = (await getAddressSuggestions({ addressToSearch: typed, sessionUUID })) ?? [];
  if (!place) return undefined;
  const streetLine1 = place.structured_formatting.main_text;
  return getAddressDetailsByPlaceId({ placeId: place.place_id, streetLine1, sessionUUID });
}

test.each([
  ['12 Harbor', ['12 Harbor Street', 'Oakland', 'California', '94607', 'United States', 'US']],
  // Without a town the state stands in for it.
  ['Ranch Road', ['4100 Ranch Road', 'Montana', null, '59001', 'United States', 'US']],
  ['Queen Street', ['200 Queen Street West', 'Toronto', 'Ontario', 'M5V 1Z4', 'Canada', 'CA']],
])('"%s" is completed into an address', async (typed, expected) => {
  const found = await lookUp(typed);
  const { street_address_line_1, city, state, postalCode, country, cca2 } = found ?? {};
  expect([street_address_line_1, city, state, postalCode, country, cca2]).toEqual(expected);
});

test('the details alone do when the town cannot be asked for', async () => {
  await sandbox.fault({ on: '/maps/api/geocode/json', status: 500 });
  expect(await lookUp('12 Harbor')).toMatchObject({ city: 'Oakland', state: 'California' });
});

test('what is typed reaches the service whole, and no log', async () => {
  await sandbox.fault({ on: '/maps/api/place/autocomplete/json', status: 500 });
  expect(await getAddressSuggestions({ addressToSearch: '5 A&B #2', sessionUUID })).toBeUndefined();
  const [{ query } = {}] = await sandbox.requests('/maps/api/place/autocomplete/json');
  expect(query).toMatchObject({ input: '5 A&B #2', types: 'address', region: 'US' });
  let logged = '';
  while (!logged.includes('getAddressSuggestions')) {
    logged = JSON.stringify((await sandbox.requests('/api/v2/app-client/logger')).map(({ body }) => body));
  }
  expect(logged).not.toMatch(/A&B|sandbox-places/);
});
