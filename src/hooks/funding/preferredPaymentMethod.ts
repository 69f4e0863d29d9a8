import { graphql } from '@/api/graphql/graphql';
import type { PaymentPreferenceOption } from '@/constants/appEnums';
import {
  updateBackupPaymentMethod,
  updateDepositsPaymentMethod,
  updateGiftCardsPaymentMethod,
  updateOneTimeCardsPaymentMethod,
  updatePrimaryPaymentMethod,
} from '@/store/actions';
import type { PaymentMethod, PreferredPaymentMethods } from '@/store/records/funding';
import { store } from '@/store/store';
import { changeSource } from './changeSource';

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

/**
 * Gives a role to one of the member's methods, which the wallet may not have named yet: then it brings the role too. Rejects unless
 * the backend has it so.
 */
export async function saveRole(
  method: Pick<PaymentMethod, 'id' | 'payment_method_type'>,
  role: PaymentPreferenceOption,
): Promise<void> {
  const input = {
    seatId: store.getState().accountSeats.selectedSeat.seatId ?? '',
    paymentMethodId: method.id ?? '',
    paymentMethodType: method.payment_method_type ?? '',
    paymentMethodRole: `${role}_payment_method`.toLowerCase(),
  };
  await changeSource({
    of: `role/${role}`,
    to: method.id,
    async send({ mutate }) {
      const data = await mutate(UPDATE_PREFERRED_PAYMENT_METHOD, { input });
      return data?.setPreferredPaymentMethodDetails ? true : undefined;
    },
    found({ preferredPaymentMethods }) {
      const { id = null, system_created } = preferredPaymentMethods[preferenceKeys[role]];
      // The member has chosen none yet.
      return system_created ? null : id;
    },
  });
}

/** The same for one that the member sees, and which shows in its role at once. */
export async function setPreferredPaymentMethod(
  method: PaymentMethod,
  role: PaymentPreferenceOption,
): Promise<void> {
  const { pickedIds: picksBefore } = store.getState().payment;
  await saveRole(method, role);
  store.dispatch({ ...updates[role](method), picksBefore });
}
