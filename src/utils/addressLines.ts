import { startCase } from './text';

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
  const place = [startCase(city?.toLowerCase()), state?.toUpperCase()].filter(Boolean);
  // A postal code alone says nothing.
  if (place.length > 0 && postalCode) place.push(postalCode.toUpperCase());
  return { street, place: place.join(', '), country: startCase(country) };
}
