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

const replaceWithFlag =
  <Field extends keyof AddressFields>(field: Field) =>
  (state: NewAddressState, action: Pick<AddressFields, Field> & WithFlag): NewAddressState => ({
    ...state,
    [field]: action[field],
    ...flagOf(action),
  });

const replace = replacer<NewAddressState>();

export default createReducer(initialState, {
  SET_STREET_ADDRESS_LINE_1: replace('streetAddressLine1'),
  SET_STREET_ADDRESS_LINE_2: replace('streetAddressLine2'),
  SET_COUNTRY: replaceWithFlag('country'),
  SET_POSTAL_CODE: replaceWithFlag('postalCode'),
  SET_ADDRESS_CITY: replaceWithFlag('city'),
  SET_ADDRESS_STATE: replaceWithFlag('state'),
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
