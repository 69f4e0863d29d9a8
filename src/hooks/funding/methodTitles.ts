import { PaymentMethodType, VidazavuOptions } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { isSourceType, type SourcePicture, sourceKinds } from './fundingSourceKinds';
import { balanceParts, smallIcons } from './paymentPictures';

/** A funding source, or only its kind. */
type MethodOrType = PaymentMethod | PaymentMethodType | 'BANK_CARD_GENERAL' | null | undefined;

const recordOf = (method: MethodOrType): PaymentMethod => (typeof method === 'object' && method) || {};
const typeOf = (method: MethodOrType) => (typeof method === 'object' ? method?.payment_method_type : method);

/** What came from the cash balance came from the balance. */
const kindNamed = (type: ReturnType<typeof typeOf>) =>
  type === PaymentMethodType.CASH_BALANCE ? PaymentMethodType.VIDAZAVU : type;

/** The name of a source in one line: "Travel ••••4242". */
export function getPaymentMethodShortTitle(method: MethodOrType): string | undefined {
  const type = typeOf(method);
  const kind = type === PaymentMethodType.BANK_ACH ? PaymentMethodType.BANK_ACCOUNT : kindNamed(type);
  return isSourceType(kind) ? sourceKinds[kind].title(recordOf(method)) : undefined;
}

/** As it was linked: "Everyday Checking ****4242". */
export const linkedName = ({ title, text }: PaymentMethod): string =>
  [title || 'your account', text].filter(Boolean).join(' ');

/** When a card expires, as it is printed on it: "03/30". Empty when nobody knows. */
export const expiryOf = ({ expirationMonth, expirationYear }: PaymentMethod): string =>
  expirationMonth && expirationYear
    ? `${String(expirationMonth).padStart(2, '0')}/${String(expirationYear).slice(2)}`
    : '';

/** The small picture of a source. A source with problems shows that instead. */
export function getPaymentMethodIconFromPaymentMethod(
  method: MethodOrType,
  problems?: readonly unknown[] | null,
): SourcePicture | undefined {
  if (problems?.length) return smallIcons.problem;
  const type = typeOf(method);
  if (type === 'BANK_CARD_GENERAL') return smallIcons.card;
  const kind = kindNamed(type);
  return isSourceType(kind) ? sourceKinds[kind].picture(recordOf(method)) : undefined;
}

const countInWords = ['Zero', 'One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine'];

/** What the closed selector shows of all that pays. */
export function getPaymentMethodSelectorLabels(
  sourcesInUse: readonly PaymentMethod[],
  balancePays: boolean,
  _offered?: readonly PaymentMethod[] | null,
  problems?: readonly unknown[] | null,
): { paymentLabelIconList: SourcePicture[]; paymentLabelText: string } {
  const paymentLabelIconList: SourcePicture[] = balancePays ? [smallIcons.balance] : [];
  let paymentLabelText = balancePays ? 'Zelto Balance' : 'Link account';
  for (const source of sourcesInUse) {
    const icon = getPaymentMethodIconFromPaymentMethod(source, problems);
    const title = getPaymentMethodShortTitle(source);
    if (!icon || !title) continue;
    paymentLabelIconList.push(icon);
    paymentLabelText = title;
  }
  if (balancePays && sourcesInUse.length > 0) {
    const count = sourcesInUse.length + 1;
    paymentLabelText = `${countInWords[count] ?? count} funding sources`;
  }
  return { paymentLabelIconList, paymentLabelText };
}

const partsOfBalance: Record<string, { title: string; logo: number } | undefined> = {
  [VidazavuOptions.GIFT_CARD_BALANCE]: { title: 'Gift Card Balance', logo: balanceParts.giftCard },
  [VidazavuOptions.CASH_BALANCE]: { title: 'Cash Balance', logo: balanceParts.cash },
  [VidazavuOptions.REWARDS_BALANCE]: { title: 'Rewards Balance', logo: balanceParts.rewards },
};

/** The part of the balance that paid for a purchase. */
export function getVidazAvuDetails<Amount>({
  purchaseAmount,
  withdrawSource,
}: {
  purchaseAmount: Amount;
  withdrawSource?: string | null;
}) {
  const part = partsOfBalance[withdrawSource ?? ''];
  return part && { amount: purchaseAmount, ...part };
}
