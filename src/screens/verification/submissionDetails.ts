import { countryNames } from '@/constants/countryNames';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';

/** A date as it is typed, MM/DD/YYYY: the slashes come by themselves, and what is deleted stays deleted. */
export function typedDate(typed: string, before: string): string {
  if (typed.length < before.length) return typed;
  return [...typed]
    .map((character, index) => {
      if (!/[\d/]/.test(character)) return '';
      return (index === 2 || index === 5) && character !== '/' ? `/${character}` : character;
    })
    .join('');
}

/** The country as the address form knows it; an unknown one is left for the member to pick. */
function countryOf(name: string | null | undefined) {
  const wanted = name?.trim().toLowerCase();
  const known = Object.entries(countryNames).find(([, country]) => country.toLowerCase() === wanted);
  return known ? { name: name ?? '', cca2: known[0] } : { name: '', cca2: '' };
}

/** Fills the address form with the legal address. Without one the form is as empty as for a new address. */
export function holdForEditing({ addressId, ...address }: Partial<FullAddressDetails>): void {
  if (!addressId) {
    store.dispatch({ type: 'RESET_ADDRESS_STATES' });
    return;
  }
  const { streetAddressLine1, streetAddressLine2, city, state, postalCode, country } = address;
  store.dispatch({
    type: 'SET_ADDRESS_DEFAULT_DETAILS',
    addressId,
    streetAddressLine1: streetAddressLine1 ?? '',
    streetAddressLine2: streetAddressLine2 ?? null,
    city: city ?? null,
    state: state ?? null,
    postalCode: postalCode ?? null,
    country: countryOf(country),
    addressAutoCompleted: true,
  });
}
