/** An address as the outside place service knows it. */
interface Place {
  /**
   * suggestPlaces gives this out as place_id and placeDetails takes it back, so it must be unique.
   */
  id: string;
  /**
   * Missing for "garden", whose address is then the street alone.
   */
  number?: string;
  street: string;
  /** A place in the open country has none. */
  city?: string;
  /**
   * The order counts: the pair is spread into component as long name and short name.
   */
  state: [name: string, code: string];
  postalCode: string;
  country: [name: string, code: string];
}

const unitedStates: Place['country'] = ['United States', 'US'];
const california: Place['state'] = ['California', 'CA'];

/** Few, but of every shape: letters outside A to Z, no city, abroad. */
const places: Place[] = [
  {
    id: 'harbor-12',
    number: '12',
    street: 'Harbor Street',
    city: 'Oakland',
    state: california,
    postalCode: '94607',
    country: unitedStates,
  },
  {
    id: 'harbor-340',
    number: '340',
    street: 'Harbor Street',
    city: 'San Francisco',
    state: california,
    postalCode: '94103',
    country: unitedStates,
  },
  {
    id: 'grand-88',
    number: '88',
    street: 'Grand Avenue',
    city: 'Los Angeles',
    state: california,
    postalCode: '90012',
    country: unitedStates,
  },
  {
    id: 'lake-501',
    number: '501',
    street: 'Lake Shore Drive',
    city: 'Chicago',
    state: ['Illinois', 'IL'],
    postalCode: '60601',
    country: unitedStates,
  },
  {
    id: 'mercer-77',
    number: '77',
    street: 'Mercer Street',
    city: 'New York',
    state: ['New York', 'NY'],
    postalCode: '10001',
    country: unitedStates,
  },
  {
    id: 'garden',
    street: 'Garden Lane',
    city: 'Austin',
    state: ['Texas', 'TX'],
    postalCode: '73301',
    country: unitedStates,
  },
  {
    id: 'canon-9',
    number: '9',
    street: 'Cañon Road',
    city: 'Santa Fe',
    state: ['New Mexico', 'NM'],
    postalCode: '87501',
    country: unitedStates,
  },
  {
    id: 'ranch-4100',
    number: '4100',
    street: 'Ranch Road',
    state: ['Montana', 'MT'],
    postalCode: '59001',
    country: unitedStates,
  },
  {
    id: 'queen-200',
    number: '200',
    street: 'Queen Street West',
    city: 'Toronto',
    state: ['Ontario', 'ON'],
    postalCode: 'M5V 1Z4',
    country: ['Canada', 'CA'],
  },
  {
    id: 'orchard-3',
    number: '3',
    street: 'Orchard Row',
    city: 'London',
    state: ['England', 'England'],
    postalCode: 'E1 6AN',
    country: ['United Kingdom', 'GB'],
  },
];

/**
 * Answers a list of one entry or none, so that callers can spread it and a missing city or number
 * leaves no trace. Without a short name the long one serves as both.
 */
const component = (type: string, long_name: string | undefined, short_name = long_name) =>
  long_name === undefined ? [] : [{ types: [type], long_name, short_name }];

/**
 * The part that placeDetails and geocode share: everything but the street and its number.
 */
const localityOf = ({ city, state, postalCode, country }: Place) => [
  ...component('locality', city),
  ...component('administrative_area_level_1', ...state),
  ...component('postal_code', postalCode),
  ...component('country', ...country),
];

const streetOf = ({ number, street }: Place) => [number, street].filter(Boolean).join(' ');
/**
 * Empty parts are dropped before joining, so the ranch reads "MT, United States" without a stray
 * comma.
 */
const regionOf = ({ city, state, country }: Place) => [city, state[1], country[0]].filter(Boolean).join(', ');

/**
 * NFD splits an accented letter into its base and a mark, and the marks are then removed: "Cañon"
 * becomes "canon". Typed text and places both pass through here, so either spelling matches.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Places in which every typed word begins some word. */
export function suggestPlaces(typed: string) {
  // Punctuation only separates words; match gives null when there are none, hence the empty list.
  const words = plain(typed).match(/[\p{L}\p{N}]+/gu) ?? [];
  // `every` is true for an empty list, so without this line blank input would suggest the first
  // five places.
  if (words.length === 0) return [];
  // The space put before the text lets its first word match like the others. "har 12" finds 12
  // Harbor Street in either word order, while "arbor" finds nothing. Postal codes are not
  // searched.
  return places
    .filter((place) =>
      words.every((word) => ` ${plain(`${streetOf(place)} ${regionOf(place)}`)}`.includes(` ${word}`)),
    )
    .slice(0, 5)
    .map((place) => ({
      place_id: place.id,
      description: `${streetOf(place)}, ${regionOf(place)}`,
      structured_formatting: { main_text: streetOf(place), secondary_text: regionOf(place) },
    }));
}

/**
 * Gives undefined for an unknown id.
 */
export function placeDetails(id: string | undefined) {
  const place = places.find((each) => each.id === id);
  if (!place) return undefined;
  return [
    ...component('street_number', place.number),
    ...component('route', place.street),
    ...localityOf(place),
  ];
}

/** What a postal code or a city stands for. */
export function geocode(address: string) {
  // Parts are compared whole and with their case: "Oakland, CA" finds Oakland, "oakland" does not.
  const parts = address.split(',').map((part) => part.trim());
  // The first match in the order of the list wins.
  const place = places.find(
    ({ postalCode, city }) => parts.includes(postalCode) || (city && parts.includes(city)),
  );
  return place && localityOf(place);
}
