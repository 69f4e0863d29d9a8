import { toCapitalCase, toTitleCase } from './text';

/** The fields that name a funding source's kind. `type` is the list of the payment slice that holds it. */
export interface PaymentMethodKind {
  type?: string | null;
  cardType?: string | null;
  payment_method_sub_type?: string | null;
}

/** "Checking Account", "Debit card", "PayPal Account". */
export function getPaymentMethodsSubtitle({
  type,
  cardType,
  payment_method_sub_type,
}: PaymentMethodKind): string {
  switch (type) {
    case 'achAccounts':
      return payment_method_sub_type === 'SAVING' ? 'Savings Account' : 'Checking Account';
    case 'bankCards':
      return toCapitalCase(`${cardType || 'DEBIT'} CARD`);
    case 'paypalAccounts':
      return 'PayPal Account';
    default:
      return `${toTitleCase(cardType)} card`;
  }
}
