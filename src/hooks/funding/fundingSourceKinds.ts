import { type PaymentMethodSubType, PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { thumbnails } from './paymentPictures';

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

const { BANK_ACCOUNT, BANK_CARD, APPLE_PAY, GOOGLE_PAY, PAYPAL, VIDAZAVU, CREDIT_CARD } = PaymentMethodType;

const card = (payment_method_sub_type: PaymentMethodSubType | 'PREPAID'): FundingSourceStaticField => ({
  payment_method_type: BANK_CARD,
  payment_method_sub_type,
  purchased: CREDIT_CARD,
  purchaseCredential: 'bankCardId',
});

export const FundingSourceStaticFields: readonly FundingSourceStaticField[] = [
  { payment_method_type: BANK_ACCOUNT, purchased: BANK_ACCOUNT, purchaseCredential: 'bankAccountId' },
  {
    payment_method_type: APPLE_PAY,
    purchased: APPLE_PAY,
    purchaseCredential: 'BTPaymentNonce',
    image: thumbnails.applePay,
    description: 'Zelto now accepts Apple Pay. If you already use Apple Pay, no setup is necessary. ',
  },
  {
    payment_method_type: GOOGLE_PAY,
    purchased: GOOGLE_PAY,
    purchaseCredential: 'BTPaymentNonce',
    image: thumbnails.googlePay,
    description: 'Zelto now accepts Google Pay. If you already use Google Pay, no setup is necessary. ',
  },
  card('DEBIT'),
  card('CREDIT'),
  card('PREPAID'),
  { payment_method_type: PAYPAL, purchased: PAYPAL, purchaseCredential: 'paypalVaultId' },
  { payment_method_type: VIDAZAVU, purchased: VIDAZAVU },
];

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
