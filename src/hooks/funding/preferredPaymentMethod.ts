import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import type { PaymentPreferenceOption } from '@/constants/appEnums';
import {
  updateBackupPaymentMethod,
  updateDepositsPaymentMethod,
  updateGiftCardsPaymentMethod,
  updateOneTimeCardsPaymentMethod,
  updatePrimaryPaymentMethod,
} from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import type { PreferredPaymentMethods } from '@/store/slices/payment';
import { store } from '@/store/store';
import { loadFundingSources } from './loadFundingSources';

export const UPDATE_PREFERRED_PAYMENT_METHOD = graphql(`
  mutation setPreferredPaymentMethodDetails($input: setPreferredPaymentMethodInput!) {
    setPreferredPaymentMethodDetails(input: $input) {
      paymentPreferenceId
      userId
      paymentMethodId
      paymentMethodType
      paymentMethodRole
    }
  }
`);

const updates = {
  PRIMARY: updatePrimaryPaymentMethod,
  BACKUP: updateBackupPaymentMethod,
  GIFT_CARDS: updateGiftCardsPaymentMethod,
  ONE_TIME_CARDS: updateOneTimeCardsPaymentMethod,
  DEPOSITS: updateDepositsPaymentMethod,
} satisfies Record<PaymentPreferenceOption, unknown>;

/** The entry of the payment slice that holds the method of a role. */
export const preferenceKeys = {
  PRIMARY: 'primaryPaymentMethod',
  BACKUP: 'backupPaymentMethod',
  GIFT_CARDS: 'giftCardsPaymentMethod',
  ONE_TIME_CARDS: 'oneTimeCardsPaymentMethod',
  DEPOSITS: 'depositsPaymentMethod',
} satisfies Record<PaymentPreferenceOption, keyof PreferredPaymentMethods>;

/** Gives a role to one of the member's methods. Answers whether the backend took it; a refusal reaches the caller. */
export async function setPreferredPaymentMethod(
  method: PaymentMethod,
  role: PaymentPreferenceOption,
): Promise<boolean> {
  const input = {
    seatId: store.getState().accountSeats.selectedSeat.seatId ?? '',
    paymentMethodId: method.id ?? '',
    paymentMethodType: method.payment_method_type ?? '',
    paymentMethodRole: `${role}_payment_method`.toLowerCase(),
  };
  const change = graphqlClient.mutate({ mutation: UPDATE_PREFERRED_PAYMENT_METHOD, variables: { input } });
  const { data } = await change.catch((error) => {
    // It may have happened all the same: only the wallet tells.
    void loadFundingSources();
    throw error;
  });
  if (!data) return false;
  store.dispatch(updates[role](method));
  return true;
}
