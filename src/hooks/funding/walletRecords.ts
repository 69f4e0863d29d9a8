import type { ResultOf } from '@/api/graphql/graphql';
import { PaymentMethodType } from '@/constants/appEnums';
import type {
  PaymentMethod,
  PreferredPaymentMethods,
  ServerBankAccount,
  ServerBankCard,
  ServerPaypalAccount,
} from '@/store/records/funding';
import { maskedDigits, toCapitalCase } from '@/utils/text';
import { bankPicture, getCardIcon, thumbnails } from './paymentPictures';
import type { GET_WALLET } from './walletDocuments';

type Wallet = NonNullable<ResultOf<typeof GET_WALLET>['getWallet']>;

type BlockedTypes = readonly string[];

/** The wallet may go on naming what the member has removed. */
export const isHeld = (source: { status?: string | null; cardStatus?: string | null }): boolean =>
  source.status !== 'REMOVED' && source.cardStatus !== 'PENDING_REMOVAL';

const isRestricted = ({ restrictionStatus }: { restrictionStatus: string | null }) =>
  restrictionStatus === 'RESTRICTED';
const isLimited = ({ restrictionStatus }: { restrictionStatus: string | null }) =>
  restrictionStatus === 'LIMITED';

export function bankAccountRecord(
  { type, ...account }: ServerBankAccount,
  blocked: BlockedTypes,
  backupPaymentMethodRequired: boolean | undefined,
): PaymentMethod {
  const record: PaymentMethod = {
    ...account,
    type: 'achAccounts',
    id: account.bankAccountId,
    payment_method_type: PaymentMethodType.BANK_ACCOUNT,
    payment_method_sub_type: type,
    title: account.accountName,
    text: maskedDigits(account.lastFour),
    lastFourDigits: account.lastFour,
    isBlocked: blocked.includes(PaymentMethodType.BANK_ACCOUNT) || isRestricted(account),
    isLimited: isLimited(account),
    backupPaymentMethodRequired,
  };
  if (account.bank) return record;
  // Newer links have no login of their own: the bank stands in for it.
  const image = bankPicture(account.bankInstitution?.logo);
  return { ...record, bank: { ...account.bankInstitution, loginExpired: false }, image, paymentIcon: image };
}

/** In whichever order a card's checks come: a newer one begins only after the old one has failed. */
const checkStates = ['VERIFIED', 'PENDING', 'FAILED'];

function lastCheck({ userVerificationsByBankCardIdList: checks }: ServerBankCard): string {
  const found = (checks ?? []).map(({ status }) => status);
  return checkStates.find((state) => found.includes(state)) ?? found[0] ?? 'UNVERIFIED';
}

/** The hold whose amount is asked for comes first. */
const latestFirst = (holds: ServerBankCard['bankChargeVerificationsByBankCardIdList']) =>
  [...(holds ?? [])].sort(
    (one, other) =>
      (Date.parse(other.bankChargeExpiry ?? '') || 0) - (Date.parse(one.bankChargeExpiry ?? '') || 0),
  );

/** A restriction shows only once the card is verified: until then, verifying it is what there is to do. */
function bankCardStatus(card: ServerBankCard, { isBlocked, isLimited }: PaymentMethod): string {
  const status = card.authChargeVerified ? 'VERIFIED' : lastCheck(card);
  if (status !== 'VERIFIED') return status;
  if (isLimited) return 'LIMITED';
  return isBlocked ? 'BLOCKED' : 'VERIFIED';
}

export function bankCardRecord(card: ServerBankCard, blocked: BlockedTypes): PaymentMethod {
  const { cardProcesser, lastFourDigits } = card;
  const typeIsBlocked = blocked.includes(PaymentMethodType.BANK_CARD);
  const record: PaymentMethod = {
    ...card,
    bankChargeVerificationsByBankCardIdList: latestFirst(card.bankChargeVerificationsByBankCardIdList),
    type: 'bankCards',
    id: card.bankCardId,
    payment_method_type: PaymentMethodType.BANK_CARD,
    payment_method_sub_type: card.cardType,
    title: cardProcesser === 'AMERICAN_EXPRESS' ? 'Amex' : toCapitalCase(cardProcesser || 'Card'),
    text: maskedDigits(lastFourDigits),
    image: getCardIcon(cardProcesser),
    isBlocked: typeIsBlocked || isRestricted(card),
    isLimited: !typeIsBlocked && isLimited(card),
  };
  return { ...record, bankCardStatus: bankCardStatus(card, record) };
}

/** A PayPal account as far as the payment gateway tells of it. */
export type GatewayAccount = Pick<ServerPaypalAccount, 'status' | 'email' | 'paypalVaultId'>;

export const gatewayPaypalRecord = (account: GatewayAccount): PaymentMethod => ({
  ...account,
  type: 'paypalAccounts',
  id: account.paypalVaultId,
  payment_method_type: PaymentMethodType.PAYPAL,
  title: 'PayPal',
  text: account.email,
  lastFourDigits: account.email,
  image: thumbnails.paypal,
  paymentIcon: thumbnails.paypal,
});

export const paypalRecord = (account: ServerPaypalAccount, blocked: BlockedTypes): PaymentMethod => ({
  ...gatewayPaypalRecord(account),
  isBlocked: blocked.includes(PaymentMethodType.PAYPAL) || isRestricted(account),
  isLimited: isLimited(account),
});

const roles: Record<string, keyof PreferredPaymentMethods> = {
  primary_payment_method: 'primaryPaymentMethod',
  backup_payment_method: 'backupPaymentMethod',
  gift_cards_payment_method: 'giftCardsPaymentMethod',
  one_time_cards_payment_method: 'oneTimeCardsPaymentMethod',
  deposits_payment_method: 'depositsPaymentMethod',
};

/** The backend names roles that have a method; every other role gets an empty record. */
export function preferredMethods(
  rows: Wallet['preferredPaymentMethods'],
  held: Record<'achAccounts' | 'bankCards' | 'paypalAccounts', PaymentMethod[]>,
): PreferredPaymentMethods {
  const preferred: PreferredPaymentMethods = {
    primaryPaymentMethod: {},
    backupPaymentMethod: {},
    giftCardsPaymentMethod: {},
    oneTimeCardsPaymentMethod: {},
    depositsPaymentMethod: {},
  };
  const listOf = (type: string | null) => {
    if (type === PaymentMethodType.BANK_ACCOUNT) return held.achAccounts;
    return type === PaymentMethodType.PAYPAL ? held.paypalAccounts : held.bankCards;
  };
  for (const row of rows ?? []) {
    const role = roles[row?.payment_method_role ?? ''];
    if (!role) continue;
    const { payment_method_id, payment_method_type, system_created } = row;
    const method = listOf(payment_method_type).find(({ id }) => id && id === payment_method_id);
    preferred[role] = { ...method, ...(role === 'backupPaymentMethod' && { system_created }) };
  }
  return preferred;
}
