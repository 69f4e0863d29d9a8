import { createReducer, replacer } from '../createReducer';

interface AddressFields {
  addressId: string | null;
  streetAddressLine1: string | null;
  streetAddressLine2: string | null;
  city: string | null;
  state: string | null;
  country: { name: string; cca2: string };
  postalCode: string | null;
}

/** The address being typed in or picked from the look-up. */
export interface NewAddressState extends AddressFields {
  /** The fields came from the address look-up. */
  addressAutoCompleted: boolean;
}

const initialState = (): NewAddressState => ({
  addressId: null,
  streetAddressLine1: '',
  streetAddressLine2: null,
  city: null,
  state: null,
  country: { name: 'United States', cca2: 'US' },
  postalCode: null,
  addressAutoCompleted: false,
});

/** An action that says nothing about the look-up leaves the flag as it was. */
interface WithFlag {
  addressAutoCompleted?: boolean | null;
}

const flagOf = ({ addressAutoCompleted }: WithFlag) =>
  typeof addressAutoCompleted === 'boolean' ? { addressAutoCompleted } : {};

const replace = replacer<NewAddressState>();

export default createReducer(initialState, {
  SET_STREET_ADDRESS_LINE_1: replace('streetAddressLine1'),
  SET_STREET_ADDRESS_LINE_2: replace('streetAddressLine2'),
  SET_COUNTRY: (state, action: Pick<AddressFields, 'country'> & WithFlag) => ({
    ...state,
    country: action.country,
    ...flagOf(action),
  }),
  SET_POSTAL_CODE: (state, action: Pick<AddressFields, 'postalCode'> & WithFlag) => ({
    ...state,
    postalCode: action.postalCode,
    ...flagOf(action),
  }),
  SET_ADDRESS_CITY: (state, action: Pick<AddressFields, 'city'> & WithFlag) => ({
    ...state,
    city: action.city,
    ...flagOf(action),
  }),
  SET_ADDRESS_STATE: (state, action: Pick<AddressFields, 'state'> & WithFlag) => ({
    ...state,
    state: action.state,
    ...flagOf(action),
  }),
  SET_ADDRESS_ID: replace('addressId'),
  SET_ADDRESS_DEFAULT_DETAILS: (
    state,
    action: Partial<Omit<AddressFields, 'country'>> & Pick<AddressFields, 'country'> & WithFlag,
  ) => ({
    addressId: action.addressId ?? null,
    streetAddressLine1: action.streetAddressLine1 ?? null,
    streetAddressLine2: action.streetAddressLine2 ?? null,
    city: action.city ?? null,
    state: action.state ?? null,
    country: { name: action.country.name, cca2: action.country.cca2 },
    postalCode: action.postalCode ?? null,
    addressAutoCompleted: state.addressAutoCompleted,
    ...flagOf(action),
  }),
  SET_ADDRESS_AUTO_COMPLETION_STATUS: replace('addressAutoCompleted', 'addressAutoComplete'),
  RESET_ADDRESS_STATES: initialState,
});
