import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import type { FullAddressDetails, PaymentMethod } from '@/store/records/funding';
import type { NewAddressState } from '@/store/slices/newAddress';
import { type RootState, store } from '@/store/store';
import { closePages, ownPages, removePages } from '../app/closePages';
import { useNavigation } from '../app/navigationHooks';
import { useUpdateBankCardAddress } from '../bankCards/useUpdateBankCardAddress';
import { useUpdateAchAccountStatus } from '../banks/useUpdateAchAccountStatus';
import { changeByRepeating } from '../generic/change';
import { useRunning } from '../generic/useRunning';
import { CREATE_USER_ADDRESS, UPDATE_USER_ADDRESS } from './addressDocuments';
import { type AddressFlow, addressPages } from './addressFlow';
import { tellAddressFailure } from './tellAddressFailure';
import { fetchUserAddress, noteAddresses } from './userAddresses';

export type AddressType = 'LEGAL' | 'BILLING' | 'BANK_ACCOUNT';

interface SavedAddress extends Omit<AddressFlow, 'addressDetails'> {
  type: AddressType;
  /** How many pages to take away after a change; a new address takes one more. Without it all address pages close. */
  step?: number;
}

const succeeded = (message: string) =>
  showAlert({ level: ZeltoNotificationLevel.SUCCESS, title: 'Success.', message });

/** Once it is saved. The member may have left, and be entering the next one. */
function forgetTyped(saved: NewAddressState): void {
  if (store.getState().newAddress === saved) store.dispatch({ type: 'RESET_ADDRESS_STATES' });
}

/** The address that was typed, as the backend takes it. */
function typedAddress(addressType: AddressType) {
  const { streetAddressLine1, streetAddressLine2, city, state, country, postalCode } =
    store.getState().newAddress;
  return {
    addressType,
    city: city ?? '',
    state: state ?? '',
    country: country.name,
    postal_code: postalCode ?? '',
    street_address_line_1: streetAddressLine1 ?? '',
    street_address_line_2: streetAddressLine2 || null,
  };
}

const orTold = <Answer>(request: Promise<Answer>) =>
  request.catch((error) => {
    tellAddressFailure(error);
    throw error;
  });

async function changeAddress(input: { addressId: string; addressType: AddressType }): Promise<void> {
  const change = changeByRepeating(`address/${input.addressId}`, async ({ mutate }) => {
    const data = await mutate(UPDATE_USER_ADDRESS, { input });
    const addresses = data?.updateUserAddress?.userAddresses;
    if (addresses) noteAddresses(addresses);
    return addresses && true;
  });
  await orTold(change);
}

async function createAddress(type: AddressType): Promise<FullAddressDetails | undefined> {
  const { data } = await orTold(
    graphqlClient.mutate({ mutation: CREATE_USER_ADDRESS, variables: { input: typedAddress(type) } }),
  );
  const { userAddress, userAddresses } = data?.createUserAddress ?? {};
  if (userAddresses) noteAddresses(userAddresses);
  return userAddress;
}

/** Opens the choice of a bank account's address. */
export function updateACHAddress(account: PaymentMethod): void {
  void NavigationService.navigate('SelectAddress', {
    addressDetails: { type: 'BANK_ACCOUNT', addressId: account.address?.addressId ?? null },
    paymentDetails: account,
    extraData: [account],
  });
}

/** Where an address is typed. */
const entryPages = ['AddressSearchSuggestion', 'AddressEntryForm'] as const;

/** The member's postal addresses: the one place where they are loaded and saved. */
export function useUserAddress() {
  const navigation = useNavigation();
  const reduxUserState = useSelector(({ user }: RootState) => user);
  const [loading, run] = useRunning();
  const { updateAchAccountStatus } = useUpdateAchAccountStatus();
  const { updateBankCardAddress } = useUpdateBankCardAddress();

  /** Gives the funding source its new address. Answers whether it has it, and has else told the member. */
  async function attach(addressId: string | null | undefined, to?: PaymentMethod | null): Promise<boolean> {
    if (!addressId || !to) return true;
    if (to.bankAccountId) return updateAchAccountStatus(to.bankAccountId, null, addressId);
    // PayPal alone knows the address of a PayPal account.
    if (!to.bankCardId) {
      tellAddressFailure(new Error('A PayPal account takes no address.'));
      return false;
    }
    return updateBankCardAddress(to.bankCardId, addressId).then(
      () => true,
      () => false,
    );
  }

  /** Call it before an address is saved. The answer tells whether the member is still there: it may lead them on then. */
  function noteForm(): () => boolean {
    const form = ownPages(navigation, ['AddressEntryForm']);
    const entry = ownPages(navigation, entryPages);
    return () => {
      if (navigation.isFocused()) return true;
      // Whoever has opened another page over the form would come back to an empty one.
      if (navigation.getState()?.routes.some(form)) removePages(navigation, entry);
      return false;
    };
  }

  async function addAddress(flow: SavedAddress): Promise<void> {
    const { type, paymentDetails, onUpdateAddress, bankRedirect } = flow;
    const isAwaited = noteForm();
    const typed = store.getState().newAddress;
    const address = await createAddress(type);
    succeeded('Your address has been added.');
    const isAttached = await attach(address?.addressId, paymentDetails);
    forgetTyped(typed);
    if (!isAwaited()) return;
    // The address is there now, to be chosen. And the result of a bank's link takes the place of the choice by itself.
    const staysAtChoice = !isAttached || bankRedirect;
    if (flow.step !== undefined && !staysAtChoice) NavigationService.pop(flow.step + 1);
    else closePages(navigation, staysAtChoice ? entryPages : addressPages);
    if (!isAttached) return;
    if (type === 'LEGAL' || bankRedirect) goOn(flow);
    else if (address) onUpdateAddress?.(address);
  }

  return {
    loading,
    reduxUserState,
    fetchUserAddress: () => run(() => fetchUserAddress()),

    /** Saves the address that was typed and moves on. Rejects, and stays, when it cannot be saved. */
    updateAddress: (flow: SavedAddress): Promise<void> =>
      run(async () => {
        const typed = store.getState().newAddress;
        const { addressId } = typed;
        if (!addressId) return addAddress(flow);
        const isAwaited = noteForm();
        await changeAddress({ ...typedAddress(flow.type), addressId });
        succeeded('Your address has been updated.');
        forgetTyped(typed);
        if (!isAwaited()) return;
        if (flow.nextRoute) void NavigationService.navigate(flow.nextRoute);
        else if (flow.step !== undefined) NavigationService.pop(flow.step);
        else closePages(navigation, addressPages);
      }),

    updateACHAddress,

    updateAddressType: (addressId: string, addressType: AddressType): Promise<void> =>
      run(() => changeAddress({ addressId, addressType })),
  };
}

function goOn({ bankRedirect, nextRoute, nextRouteParams }: SavedAddress): void {
  if (bankRedirect) bankRedirect();
  else if (nextRoute) void NavigationService.navigate(nextRoute, nextRouteParams);
}
