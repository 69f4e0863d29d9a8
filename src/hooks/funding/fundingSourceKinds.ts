import { type PaymentMethodSubType, PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { SourceType } from '@/constants/fundingSources';
import type { PaymentMethod } from '@/store/records/funding';
import { base64Image } from '@/utils/base64Image';
import { bankCardProcessorEnumToName } from '@/utils/cardNetworks';
import { toTitleCase } from '@/utils/text';
import { getSmallCardIcon, smallIcons, thumbnails } from './paymentPictures';

const { BANK_ACCOUNT, APPLE_PAY, GOOGLE_PAY, PAYPAL, VIDAZAVU, CREDIT_CARD } = PaymentMethodType;

/** What is fixed for a kind of funding source. */
export interface FundingSourceStaticField {
  payment_method_type: PaymentMethodType;
  payment_method_sub_type?: PaymentMethodSubType | 'PREPAID';
  /** The name under which an offer's list of allowed methods knows it. */
  purchased: PaymentMethodType;
  /** The field of a payment request that carries the source, and the source's own field that holds it. */
  purchaseCredential?: 'bankAccountId' | 'bankCardId' | 'paypalVaultId' | 'BTPaymentNonce';
  image?: number;
  description?: string;
}

export type SourcePicture = number | { uri: string };

interface SourceKind extends Pick<FundingSourceStaticField, 'purchased' | 'image' | 'description'> {
  /** Only the balance pays without one, so that each kind has to say. */
  purchaseCredential: FundingSourceStaticField['purchaseCredential'] | undefined;
  subTypes?: readonly (PaymentMethodSubType | 'PREPAID')[];
  /** The source in one line: "Travel ••••4242". */
  title: (source: PaymentMethod) => string;
  picture: (source: PaymentMethod) => SourcePicture;
  /** What stands below its title, where that does not tell the kind. */
  remark?: (source: PaymentMethod) => string;
}

const withMask = (name: string, digits: string) => `${toTitleCase(name)} ••••${digits}`;

function bankTitle({ nickname, accountName, lastFour }: PaymentMethod): string {
  if (nickname) return lastFour ? withMask(nickname, lastFour) : toTitleCase(nickname);
  return accountName && lastFour ? withMask(accountName, lastFour) : 'Bank account';
}

function cardTitle({ nickname, cardProcesser, lastFourDigits }: PaymentMethod): string {
  if (!lastFourDigits) return 'Bank card';
  if (nickname) return withMask(nickname, lastFourDigits);
  if (!cardProcesser) return 'Bank card';
  return withMask(bankCardProcessorEnumToName[cardProcesser] ?? 'BANK CARD', lastFourDigits);
}

function cardRemark({ cardStatus, payment_method_sub_type }: PaymentMethod): string {
  if (cardStatus === 'EXPIRED') return 'Payment method expired';
  return payment_method_sub_type === 'CREDIT' ? 'Credit Card' : 'Debit Card';
}

/** All that can pay. A new kind does not compile before it says here what a payment request calls it. */
export const sourceKinds: Readonly<Record<SourceType, SourceKind>> = {
  BANK_ACCOUNT: {
    purchased: BANK_ACCOUNT,
    purchaseCredential: 'bankAccountId',
    title: bankTitle,
    picture: ({ bank }) => base64Image(bank?.logo) ?? smallIcons.bank,
  },
  APPLE_PAY: {
    purchased: APPLE_PAY,
    purchaseCredential: 'BTPaymentNonce',
    image: thumbnails.applePay,
    description: 'Zelto now accepts Apple Pay. If you already use Apple Pay, no setup is necessary. ',
    title: () => 'Apple Pay',
    picture: () => smallIcons.applePay,
    remark: () => 'Digital Wallet',
  },
  GOOGLE_PAY: {
    purchased: GOOGLE_PAY,
    purchaseCredential: 'BTPaymentNonce',
    image: thumbnails.googlePay,
    description: 'Zelto now accepts Google Pay. If you already use Google Pay, no setup is necessary. ',
    title: () => 'Google Pay',
    picture: () => smallIcons.googlePay,
    remark: () => 'Digital Wallet',
  },
  BANK_CARD: {
    purchased: CREDIT_CARD,
    purchaseCredential: 'bankCardId',
    subTypes: ['DEBIT', 'CREDIT', 'PREPAID'],
    title: cardTitle,
    picture: ({ cardProcesser }) => getSmallCardIcon(cardProcesser),
    remark: cardRemark,
  },
  PAYPAL: {
    purchased: PAYPAL,
    purchaseCredential: 'paypalVaultId',
    title: ({ email }) => email || 'PayPal',
    picture: () => smallIcons.paypal,
    remark: () => 'PayPal Account',
  },
  VIDAZAVU: {
    purchased: VIDAZAVU,
    purchaseCredential: undefined,
    title: () => 'Zelto Balance',
    picture: () => smallIcons.balance,
  },
};

/** The backend may name a kind that the app does not know. */
export const isSourceType = (type: string | null | undefined): type is SourceType =>
  Object.hasOwn(sourceKinds, type ?? '');

export const FundingSourceStaticFields: readonly FundingSourceStaticField[] = Object.keys(sourceKinds)
  .filter(isSourceType)
  .flatMap((payment_method_type) => {
    const { purchased, purchaseCredential, image, description, subTypes } = sourceKinds[payment_method_type];
    const row = { payment_method_type, purchased, purchaseCredential, image, description };
    return subTypes?.map((payment_method_sub_type) => ({ ...row, payment_method_sub_type })) ?? [row];
  });

/** The first row of the kind. What it says of a debit card holds for every card. */
export const getMethodByPaymentMethodType = (type: string | null | undefined) =>
  FundingSourceStaticFields.find((row) => row.payment_method_type === type);

export const getFundingSourceStaticFieldsByType = getMethodByPaymentMethodType;

interface Heading {
  title: string;
  subtitle?: string;
}
type Headings = { readonly [type in TransactionType]?: Heading };

const choose = { title: 'Choose a funding source' };
const add = { title: 'Add a funding source' };

/** Heads the page on which a member chooses what pays. */
export const FundingSource: Headings = {
  [TransactionType.DEPOSIT]: choose,
  [TransactionType.GIFT_CARD]: choose,
  [TransactionType.P2P_DEPOSIT]: choose,
  [TransactionType.VIRTUAL_CARD]: choose,
};

/** Heads the page on which a member adds a source during a transaction. */
export const NewFundingSource: Headings = {
  [TransactionType.DEPOSIT]: add,
  [TransactionType.GIFT_CARD]: { ...add, subtitle: 'Cashback offers may vary by funding source.' },
  [TransactionType.P2P_DEPOSIT]: add,
  [TransactionType.VIRTUAL_CARD]: add,
};

/** The source in use when the in-app balance pays everything. */
export const balanceAlone: Pick<PaymentMethod, 'payment_method_type'> = { payment_method_type: VIDAZAVU };
