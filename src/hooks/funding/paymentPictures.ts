import { base64Image } from '@/utils/base64Image';

type Picture = number;

const small = {
  AMERICAN_EXPRESS: require('../../../assets/images/funding-source/amex-fill.jpg') as Picture,
  VISA: require('../../../assets/images/funding-source/visa-fill.jpg') as Picture,
  MASTERCARD: require('../../../assets/images/funding-source/mastercard-fill.jpg') as Picture,
  DISCOVER: require('../../../assets/images/funding-source/discover-fill.jpg') as Picture,
  DINERS: require('../../../assets/images/funding-source/diners-fill.jpg') as Picture,
  PAYPAL: require('../../../assets/images/funding-source/paypal-fill.jpg') as Picture,
  VENMO: require('../../../assets/images/funding-source/venmo-fill.jpg') as Picture,
};

const large = {
  AMERICAN_EXPRESS: require('../../../assets/images/payment-methods/amex-thumbnail.png') as Picture,
  VISA: require('../../../assets/images/payment-methods/visa-thumbnail.png') as Picture,
  MASTERCARD: require('../../../assets/images/payment-methods/mastercard-thumbnail.png') as Picture,
  DISCOVER: require('../../../assets/images/payment-methods/discover-thumbnail.png') as Picture,
  DINERS: require('../../../assets/images/payment-methods/diners-thumbnail.png') as Picture,
  JCB: require('../../../assets/images/payment-methods/jcb-tumbnail.png') as Picture,
};

const otherSmall = require('../../../assets/images/quarla/wallet/black-bank.png') as Picture;
const otherLarge = require('../../../assets/images/payment-methods/bank-card-thumbnail.png') as Picture;

const find = (pictures: Record<string, Picture>, name: string | null | undefined) =>
  Object.hasOwn(pictures, name ?? '') ? pictures[name ?? ''] : undefined;

/** The small picture of a card's network, or of PayPal and Venmo. */
export const getSmallCardIcon = (processor?: string | null): Picture => find(small, processor) ?? otherSmall;

/** The picture of a card by its network. */
export const getCardIcon = (processor?: string | null): Picture => find(large, processor) ?? otherLarge;

export const smallIcons = {
  /** Any card, where none is chosen yet. */
  card: require('../../../assets/images/funding-source/card-fill.jpg') as Picture,
  bank: require('../../../assets/images/funding-source/bank-fill.jpg') as Picture,
  paypal: small.PAYPAL,
  applePay: require('../../../assets/images/funding-source/applepay-fill.jpg') as Picture,
  googlePay: require('../../../assets/images/funding-source/gpay-fill.jpg') as Picture,
  balance: require('../../../assets/images/funding-source/zelto-balance.jpg') as Picture,
  problem: require('../../../assets/images/funding-source/orange-alert-md.jpg') as Picture,
};

export const thumbnails = {
  bank: require('../../../assets/images/payment-methods/bank-front-thumbnail.png') as Picture,
  paypal: require('../../../assets/images/payment-methods/paypal-thumbnail.png') as Picture,
  applePay: require('../../../assets/images/payment-methods/apple-pay-thumbnail.png') as Picture,
  googlePay: require('../../../assets/images/payment-methods/google-pay-thumbnail.png') as Picture,
  balance: require('../../../assets/images/payment-methods/vidazavu.png') as Picture,
};

/** The bank's own logo, which it sends as a PNG in Base64. */
export const bankPicture = (logo: string | null | undefined): { uri: string } | Picture =>
  base64Image(logo) ?? thumbnails.bank;

export const balanceParts = {
  giftCard: require('../../../assets/wallet/card_img.png') as Picture,
  cash: require('../../../assets/wallet/cash_fold_angled.png') as Picture,
  rewards: require('../../../assets/wallet/blue_gemstone.png') as Picture,
};
