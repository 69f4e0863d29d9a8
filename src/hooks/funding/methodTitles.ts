import { PaymentMethodType, VidazavuOptions } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { base64Image } from '@/utils/base64Image';
import { bankCardProcessorEnumToName } from '@/utils/cardNetworks';
import { toTitleCase } from '@/utils/text';
import { balanceParts, getSmallCardIcon, smallIcons } from './paymentPictures';

/** A funding source, or only its kind. */
type MethodOrType = PaymentMethod | PaymentMethodType | 'BANK_CARD_GENERAL' | null | undefined;

type Icon = number | { uri: string };

const recordOf = (method: MethodOrType): PaymentMethod => (typeof method === 'object' && method) || {};
const typeOf = (method: MethodOrType) => (typeof method === 'object' ? method?.payment_method_type : method);

const withDigits = (name: string, digits: string) => `${toTitleCase(name)} ••••${digits}`;

function bankTitle({ nickname, accountName, lastFour }: PaymentMethod): string {
  if (nickname) return lastFour ? withDigits(nickname, lastFour) : toTitleCase(nickname);
  return accountName && lastFour ? withDigits(accountName, lastFour) : 'Bank account';
}

function cardTitle({ nickname, cardProcesser, lastFourDigits }: PaymentMethod): string {
  if (!lastFourDigits) return 'Bank card';
  if (nickname) return withDigits(nickname, lastFourDigits);
  if (!cardProcesser) return 'Bank card';
  return withDigits(bankCardProcessorEnumToName[cardProcesser] ?? 'BANK CARD', lastFourDigits);
}

/** The name of a source in one line: "Travel ••••4242". */
export function getPaymentMethodShortTitle(method: MethodOrType): string | undefined {
  const record = recordOf(method);
  switch (typeOf(method)) {
    case PaymentMethodType.BANK_ACCOUNT:
    case PaymentMethodType.BANK_ACH:
      return bankTitle(record);
    case PaymentMethodType.BANK_CARD:
      return cardTitle(record);
    case PaymentMethodType.PAYPAL:
      return record.email || 'PayPal';
    case PaymentMethodType.APPLE_PAY:
      return 'Apple Pay';
    case PaymentMethodType.GOOGLE_PAY:
      return 'Google Pay';
    case PaymentMethodType.CASH_BALANCE:
    case PaymentMethodType.VIDAZAVU:
      return 'Zelto Balance';
    default:
      return undefined;
  }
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
): Icon | undefined {
  if (problems?.length) return smallIcons.problem;
  const { bank, cardProcesser } = recordOf(method);
  switch (typeOf(method)) {
    case PaymentMethodType.BANK_ACCOUNT:
      return base64Image(bank?.logo) ?? smallIcons.bank;
    case PaymentMethodType.BANK_CARD:
      return getSmallCardIcon(cardProcesser);
    case 'BANK_CARD_GENERAL':
      return smallIcons.card;
    case PaymentMethodType.PAYPAL:
      return smallIcons.paypal;
    case PaymentMethodType.APPLE_PAY:
      return smallIcons.applePay;
    case PaymentMethodType.GOOGLE_PAY:
      return smallIcons.googlePay;
    case PaymentMethodType.CASH_BALANCE:
    case PaymentMethodType.VIDAZAVU:
      return smallIcons.balance;
    default:
      return undefined;
  }
}

const countInWords = ['Zero', 'One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine'];

/** What the closed selector shows of all that pays. */
export function getPaymentMethodSelectorLabels(
  sourcesInUse: readonly PaymentMethod[],
  balancePays: boolean,
  _offered?: readonly PaymentMethod[] | null,
  problems?: readonly unknown[] | null,
): { paymentLabelIconList: Icon[]; paymentLabelText: string } {
  const paymentLabelIconList: Icon[] = balancePays ? [smallIcons.balance] : [];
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
