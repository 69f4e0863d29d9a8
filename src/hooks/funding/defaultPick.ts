import { TransactionType } from '@/constants/appEnums';
import type { AvailableTransactionType, FundingSourceOption } from '@/store/records/funding';
import type { PaymentState } from '@/store/slices/payment';

type Held = Pick<
  PaymentState,
  'fundingSources' | 'preferredPaymentMethods' | 'preferredBankCardMcc' | 'achAccounts' | 'bankCards'
>;

/** The first of the member's preferences that is set, whether it can pay or not. */
function preferredId(
  transactionType: TransactionType,
  { preferredPaymentMethods: preferred, achAccounts, bankCards }: Held,
) {
  const { giftCardsPaymentMethod, depositsPaymentMethod, primaryPaymentMethod } = preferred;
  return [
    transactionType === TransactionType.GIFT_CARD ? giftCardsPaymentMethod : depositsPaymentMethod,
    primaryPaymentMethod,
    achAccounts[0],
    bankCards.find((card) => card.payment_method_sub_type === 'DEBIT'),
  ].find((method) => method?.id)?.id;
}

/** What pays while the member has not chosen. Nothing when the choice that is there can stay. */
export function defaultPick(
  transactionType: AvailableTransactionType,
  available: readonly FundingSourceOption[],
  held: Held,
): FundingSourceOption | undefined {
  // Whoever opens a virtual card decides what stands behind it.
  if (transactionType === TransactionType.VIRTUAL_CARD) return undefined;
  const picked = held.fundingSources[transactionType].selectedFundingSource;
  if (picked?.id && available.some(({ id }) => id === picked.id)) return undefined;
  const wanted = preferredId(transactionType, held);
  return available.find(({ id }) => id === wanted) ?? available[0];
}

/** The card that the member prefers for this category of shops. Only the first such card is looked at. */
export function cardForCategory(
  categoryId: string,
  available: readonly FundingSourceOption[],
  { preferredBankCardMcc }: Held,
): FundingSourceOption | undefined {
  const [cardId] = Object.entries(preferredBankCardMcc).find(([, mcc]) => mcc === categoryId) ?? [];
  return available.find(({ id }) => id === cardId);
}
