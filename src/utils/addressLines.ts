import { lowerCase, startCase, upperCase } from './text';

interface PostalAddress {
  streetAddressLine1?: string | null;
  streetAddressLine2?: string | null;
  city?: string | null;
  state?: string | null;
  postalCode?: string | null;
  country?: string | null;
}

/** An address as it is read, however it was typed. */
export function addressLines({
  streetAddressLine1,
  streetAddressLine2,
  city,
  state,
  postalCode,
  country,
}: PostalAddress) {
  const street = streetAddressLine2
    ? [streetAddressLine1, startCase(streetAddressLine2)].filter(Boolean).join(', ')
    : startCase(streetAddressLine1);
  const place = [startCase(lowerCase(city ?? '')), upperCase(state ?? '')].filter(Boolean);
  // A postal code alone says nothing.
  if (place.length > 0 && postalCode) place.push(upperCase(postalCode));
  return { street, place: place.join(', '), country: startCase(country) };
}
