import { toCapitalCase, toTitleCase } from './text';
import { type NamedAccount, getTransferMessageByType as transferMessage } from './transferHelpers';

export { formatDateTime, getAccountNameByType, getTransferOptionSubtitleByType } from './transferHelpers';

/** As in `transferHelpers`, but for the days that a bank takes. */
export const getTransferMessageByType = (type: string, account: NamedAccount, email?: string): string =>
  type === 'BANK_ACH'
    ? 'Your transfer will be deposited in your bank account within 1-5 business days, depending on your institution.'
    : transferMessage(type, account, email);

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
