import type { GiftCardPurchase, NetworkCard } from '@zelto/backend-constants/giftCardAnswer';
import { paymentMethodsOf } from '@/hooks/funding/historyTitles';

/** One way in which a card was paid for, or would have been. */
export interface PaymentRow {
  title: 'Payment Method' | 'Backup Method';
  text: string;
  /** The network of a payment card, or "PAYPAL". */
  network?: string;
  /** A PNG in Base64; empty when the bank has none. */
  bankLogo?: string;
}

const BALANCE = 'VIDAZAVU';

function cardRow(title: PaymentRow['title'], card: NetworkCard | null | undefined): PaymentRow[] {
  const { cardProcesser, lastFourDigits } = card ?? {};
  return cardProcesser && lastFourDigits
    ? [{ title, text: ` ****${lastFourDigits}`, network: cardProcesser }]
    : [];
}

function bankRows({ achTransactionsByPurchaseIdList }: Partial<GiftCardPurchase>): PaymentRow[] {
  const [debit] = achTransactionsByPurchaseIdList ?? [];
  if (!debit?.achStatus || debit.achStatus === 'CANCELLED') return [];
  const { lastFour, plaidCredentialByPlaidCredentialId: bank } = debit.bankAccountByBankAccountId ?? {};
  return [
    { title: 'Payment Method', text: `****${lastFour ?? ''}`, bankLogo: bank?.institutionLogo ?? '' },
    // Until the bank has paid, the backup may still be charged.
    ...(debit.achStatus === 'SETTLED' ? [] : cardRow('Backup Method', debit.bankCardByBackupBankCardId)),
  ];
}

/** How a gift card was paid for. The balance is named only when it paid alone. */
export function paymentRows(purchase: Partial<GiftCardPurchase>): PaymentRow[] {
  const kinds = paymentMethodsOf({ paymentMethods: purchase.paymentMethod });
  const title = 'Payment Method';
  if (kinds.length === 1 && kinds[0] === BALANCE) return [{ title, text: 'Zelto Balance' }];
  const email = purchase.paypalByPaypalVaultId?.email;
  return [
    ...cardRow(title, purchase.bankCardByPurchaseBankCardId),
    ...(kinds.includes('APPLE_PAY') ? [{ title, text: 'Apple Pay' } as const] : []),
    ...(kinds.includes('GOOGLE_PAY') ? [{ title, text: 'Google Pay' } as const] : []),
    ...(email ? [{ title, text: email, network: 'PAYPAL' } as const] : []),
    ...bankRows(purchase),
  ];
}
