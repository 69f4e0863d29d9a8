import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { updatePrimaryPaymentMethod } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';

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

/** Lets this method pay unless the member picks another one. Answers whether the backend took it. */
export async function setPrimaryPaymentMethod(method: PaymentMethod): Promise<boolean> {
  const { data } = await graphqlClient.mutate({
    mutation: UPDATE_PREFERRED_PAYMENT_METHOD,
    variables: {
      input: {
        seatId: store.getState().accountSeats.selectedSeat.seatId ?? '',
        paymentMethodId: method.id ?? '',
        paymentMethodType: method.payment_method_type ?? '',
        paymentMethodRole: 'primary_payment_method',
      },
    },
  });
  if (!data) return false;
  store.dispatch(updatePrimaryPaymentMethod(method));
  return true;
}
