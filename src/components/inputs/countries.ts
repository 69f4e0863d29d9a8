import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js';
import { countryNames } from '@/constants/countryNames';

export interface Country {
  code: CountryCode;
  name: string;
  /** "+44" */
  callingCode: string;
}

/** "Åland Islands" stands among the other A's and is found by "aland". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export const countries: Country[] = Object.entries(countryNames)
  .map(([code, name]) => ({
    code: code as CountryCode,
    name,
    callingCode: `+${getCountryCallingCode(code as CountryCode)}`,
  }))
  .sort((one, other) => (plain(one.name) < plain(other.name) ? -1 : 1));

const letterOf = ({ name }: Country) => plain(name).charAt(0).toUpperCase();

/** The letters of the index, each with the place of its first country. */
export const letters: [letter: string, position: number][] = countries.flatMap((country, position) => {
  const previous = countries[position - 1];
  const letter = letterOf(country);
  return previous && letterOf(previous) === letter ? [] : [[letter, position] as [string, number]];
});

/** By any word of the name, the two-letter code or the start of the calling code. */
export function findCountries(query: string): Country[] {
  const wanted = plain(query.trim());
  if (!wanted) return countries;
  return countries.filter(
    ({ code, name, callingCode }) =>
      ` ${plain(name)}`.includes(` ${wanted}`) ||
      code.toLowerCase() === wanted ||
      callingCode.startsWith(`+${wanted.replace(/^\+/, '')}`),
  );
}
