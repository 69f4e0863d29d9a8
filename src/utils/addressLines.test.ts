/*
 * Checks that a city loses its accents while a state keeps them, and that nulls give an empty
 * place.
 */
import { addressLines } from './addressLines';

test.each([
  ['MONTRÉAL', 'Québec', 'Montreal, QUÉBEC'],
  ['ESPAÑOLA', 'nm', 'Espanola, NM'],
  [null, null, ''],
])('the place %s, %s reads "%s"', (city, state, place) => {
  expect(addressLines({ city, state }).place).toBe(place);
});
