/*
 * Runs addressProblem over a table of field, text, country and expected message, where undefined
 * means accepted.
 */
import { type AddressField, addressProblem } from './addressRules';

const letters = 'Please only use characters: a-Z 0-9 - . , /';

// An empty state fails in the United States and passes in Canada, and an empty postal code passes
// in France, which has no rule for it. The row with "#4 ’" shows that the second street line takes
// characters that the first one refuses.
test.each<[AddressField, string, string, string | undefined]>([
  ['streetAddressLine1', '12 Harbor St. 1/2', 'United States', undefined],
  ['streetAddressLine1', '12 Harbor #4', 'United States', letters],
  ['streetAddressLine1', '', 'France', 'Street address cannot be empty'],
  ['streetAddressLine2', '#4 ’', 'United States', undefined],
  ['city', '', 'United States', 'City cannot be empty'],
  ['state', '', 'United States', 'State cannot be empty'],
  ['state', '', 'Canada', undefined],
  ['state', 'CA 1', 'Canada', 'Please only use characters: a-Z -'],
  ['postalCode', '', 'United States', 'Zip Code cannot be empty'],
  [
    'postalCode',
    '94607-1234',
    'United States',
    'Please only use numbers, no spaces or special characters are allowed.',
  ],
  ['postalCode', '', 'Canada', 'Postal Code cannot be empty'],
  ['postalCode', 'M5V 1Z4', 'Canada', undefined],
  ['postalCode', 'E1#', 'United Kingdom', letters],
  ['postalCode', '', 'France', undefined],
])('%s "%s" in %s', (field, text, country, problem) => {
  expect(addressProblem(field, text, country)).toBe(problem);
});
