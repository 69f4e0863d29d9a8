import { settings } from '@/constants/settings';
import { logError } from './logger';
import { patchedFetch } from './rest';

const fileName = 'google-places-api';

export interface Prediction {
  place_id: string;
  structured_formatting: { main_text: string; secondary_text?: string };
}

interface AddressComponent {
  types: string[];
  long_name: string;
  short_name: string;
}

export interface PlaceAddressDetails {
  street_address_line_1: string | null;
  country: string | null;
  cca2: string | null;
  state: string | null;
  city: string | null;
  postalCode: string | null;
}

interface GeocodedLocality {
  postal_code?: string;
  state?: string;
  city?: string;
  country?: string;
  country_iso2?: string;
}

/**
 * One question to the place service. The address of the request holds what the member types and the service's key:
 * it must reach no log. A failed fetch does not name it.
 */
async function ask<Answer>(path: string, question: Record<string, string>, token: string): Promise<Answer> {
  const query = { ...question, key: settings.placesKey, sessiontoken: token };
  const text = Object.entries(query)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const response = await patchedFetch(`${settings.placesHost}/maps/api/${path}/json?${text}`);
  return response.json();
}

const inEnglish = { language: 'en', region: 'US' };

async function loggingFailure<Answer>(functionName: string, work: () => Promise<Answer>) {
  try {
    return await work();
  } catch (error) {
    logError(error, { fileName, functionName });
    return undefined;
  }
}

/** The first of these kinds that the address has. */
function pick(components: AddressComponent[] | undefined, ...types: string[]) {
  for (const type of types) {
    const found = components?.find((component) => component.types.includes(type));
    if (found) return found;
  }
  return undefined;
}

interface SuggestionRequest {
  addressToSearch: string;
  /** Groups the requests of one app run for the service. */
  sessionUUID: string;
}

export const getAddressSuggestions = ({ addressToSearch, sessionUUID }: SuggestionRequest) =>
  loggingFailure('getAddressSuggestions', async () => {
    const question = { input: addressToSearch, types: 'address', ...inEnglish };
    const { predictions } = await ask<{ predictions?: Prediction[] }>(
      'place/autocomplete',
      question,
      sessionUUID,
    );
    // One odd entry must not cost the others.
    return predictions?.filter((place) => place?.structured_formatting);
  });

interface LocalityRequest {
  postalCode?: string;
  locality?: string;
  country?: string;
  sessionUUID: string;
}

/** The place as a letter would name it: the details of an address often name a district instead of its city. */
export const getReverseGeocodingPlaceDetailsByAddress = (request: LocalityRequest) =>
  loggingFailure('getReverseGeocodingPlaceDetailsByAddress', async (): Promise<GeocodedLocality> => {
    const { postalCode, locality, country = '', sessionUUID } = request;
    const before = [postalCode, locality].map((part) => (part ? `${part}, ` : '')).join('');
    const question = { address: (before + country).trim(), ...inEnglish };
    type Answer = { results: { address_components?: AddressComponent[] }[] };
    const { results } = await ask<Answer>('geocode', question, sessionUUID);
    const components = results[0]?.address_components;
    const found = pick(components, 'country');
    return {
      postal_code: pick(components, 'postal_code')?.short_name,
      state: pick(components, 'administrative_area_level_1')?.long_name,
      city: pick(components, 'locality', 'sublocality', 'neighborhood')?.long_name,
      country: found?.long_name,
      country_iso2: found?.short_name,
    };
  });

/** Letters that the address form would refuse. */
const isStreetInEnglish = (street: string) => /^[A-Za-z0-9]+$/.test(street.replace(/[/,._\- ]/g, ''));

interface DetailsRequest {
  placeId: string;
  sessionUUID: string;
  /** The street as the suggestion named it. */
  streetLine1: string;
}

/** The fields of a suggested address. */
export const getAddressDetailsByPlaceId = ({ placeId, sessionUUID, streetLine1 }: DetailsRequest) =>
  loggingFailure('getAddressDetailsByPlaceId', async (): Promise<PlaceAddressDetails> => {
    const question = { place_id: placeId, fields: 'address_component', ...inEnglish };
    type Answer = { result: { address_components: AddressComponent[] } };
    const { result } = await ask<Answer>('place/details', question, sessionUUID);
    const components = result.address_components;

    const country = pick(components, 'country');
    const stateName = pick(components, 'administrative_area_level_1')?.long_name;
    const locality = pick(components, 'locality', 'sublocality', 'neighborhood')?.long_name;
    const postalCode = pick(components, 'postal_code')?.short_name;
    const route = pick(components, 'route')?.long_name;
    const ownStreet = [pick(components, 'street_number')?.short_name, route].filter(Boolean).join(' ');

    const letter = await getReverseGeocodingPlaceDetailsByAddress({
      postalCode,
      locality,
      country: country?.long_name,
      sessionUUID,
    });
    return {
      street_address_line_1: route && !isStreetInEnglish(streetLine1) ? ownStreet : streetLine1,
      country: letter?.country ?? country?.long_name ?? null,
      cca2: letter?.country_iso2 ?? country?.short_name ?? null,
      state: letter?.city || locality ? (letter?.state ?? stateName ?? null) : null,
      city: letter?.city ?? locality ?? stateName ?? null,
      postalCode: letter?.postal_code ?? postalCode ?? null,
    };
  });
