import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import type { NewAddressState } from '@/store/slices/newAddress';
import { type RootState, store } from '@/store/store';
import { type AddressField, type AddressTexts, addressFields, addressProblem } from './addressRules';

const heldAddress = () => store.getState().newAddress;

const textsOf = (address: NewAddressState) =>
  Object.fromEntries(addressFields.map((field) => [field, address[field] ?? ''])) as AddressTexts;

function hold(texts: Partial<AddressTexts>): void {
  const values = Object.entries(texts).map(([field, text]) => [field, text || null]);
  store.dispatch({ type: 'SET_ADDRESS_DEFAULT_DETAILS', ...heldAddress(), ...Object.fromEntries(values) });
}

/**
 * The address being entered. The store's copy follows the typing after a pause, and is what the form is judged by: no
 * message comes up in the middle of a word.
 */
export function useAddressForm() {
  const address = useSelector((state: RootState) => state.newAddress);
  const isFocused = useIsFocused();
  const { control, getValues, reset } = useForm({ defaultValues: textsOf(address) });
  const [checked, setChecked] = useState<readonly AddressField[]>([]);
  const country = address.country.name;

  const problemOf = (field: AddressField) => addressProblem(field, address[field] ?? '', country);
  const check = (...fields: AddressField[]) => setChecked((before) => [...before, ...fields]);

  useEffect(() => {
    if (!isFocused) return;
    const texts = textsOf(heldAddress());
    reset(texts);
    setChecked(addressFields.filter((field) => texts[field]));
  }, [isFocused]);

  return {
    address,
    control,
    isValid: !!country && !addressFields.some(problemOf),
    /** What is wrong with a field that the member has been at. */
    messageOf: (field: AddressField) => (checked.includes(field) ? problemOf(field) : undefined),

    onSettled(field: AddressField, text: string) {
      // A page that closes has handed its address over.
      if (!isFocused || text === (heldAddress()[field] ?? '')) return;
      hold({ [field]: text });
      check(field);
    },
    chooseCountry(name: string, cca2: string) {
      store.dispatch({ type: 'SET_COUNTRY', country: { name, cca2 } });
      check('state', 'postalCode');
    },
    /** Takes over what was typed to the last letter. Answers whether the address may be sent. */
    finish(): boolean {
      const texts = getValues();
      hold(texts);
      check(...addressFields);
      return !addressFields.some((field) => addressProblem(field, texts[field], country));
    },
  };
}
