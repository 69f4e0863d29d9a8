import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { Obstacle, PaymentMethod } from '@/store/records/funding';
import { amountLeft, exceedsTier1, ownTierLeft, TIER_LIMIT } from './tierRules';
import { validations } from './transactionValidations';

/** What a source is judged by, besides itself. */
export interface Circumstances {
  transactionType: TransactionType;
  /** Logins at banks that the member must renew. */
  brokenLogins: readonly { bankInstitutionAuthId: string }[];
  /** What the source is to be charged. Nothing while the amount is still being typed: that must not move the lists about. */
  chargeAmount?: Decimal | null;
  /** Spent with all sources of tier 1. */
  tier1Spent?: Decimal | null;
  /** The source's fee would eat more than the offer earns. */
  isRateNotAllowed?: (source: PaymentMethod) => boolean;
}

const isBank = ({ payment_method_type }: PaymentMethod) =>
  payment_method_type === PaymentMethodType.BANK_ACCOUNT;

const isAmex = ({ cardProcesser }: PaymentMethod) =>
  cardProcesser === 'Amex' || /american_express/i.test(cardProcesser ?? '');

/** No card of this network may pay into the balance. */
export const isRefusedForDeposit = (method: PaymentMethod, transactionType?: TransactionType): boolean =>
  transactionType === TransactionType.DEPOSIT &&
  method.payment_method_type === PaymentMethodType.BANK_CARD &&
  isAmex(method);

/** In tier 1 the amount decides, in tier 2 what the source has paid before. */
function isOverLimit(source: PaymentMethod, { tier1Spent, chargeAmount }: Circumstances): boolean {
  if (source.limitedTierLevel === 1) return exceedsTier1(tier1Spent, amountLeft(chargeAmount ?? 0));
  return source.limitedTierLevel === 2 && ownTierLeft(source) <= 0;
}

/** A broken login stops only what tells of it, and one-time cards, whose own pages do. */
function needsLogin(transactionType: TransactionType): boolean {
  const problems = validations[transactionType];
  return !problems || !!problems.ACCOUNT_UNLINKED;
}

/** In the order in which they are told. */
const checks: Record<Obstacle, (source: PaymentMethod, circumstances: Circumstances) => boolean> = {
  LOGIN_EXPIRED: (source) => isBank(source) && source.bank?.loginExpired === true,
  NO_ADDRESS: (source) => isBank(source) && !source.address?.addressId,
  DISABLED: (source) => isBank(source) && source.status === 'DISABLED',
  RESTRICTED: ({ isBlocked }) => isBlocked === true,
  UNAVAILABLE: ({ limitedTierLevel }) => limitedTierLevel === 0,
  OVER_LIMIT: isOverLimit,
  REFUSED: (source, { transactionType, isRateNotAllowed }) =>
    isRefusedForDeposit(source, transactionType) ||
    (transactionType === TransactionType.GIFT_CARD && !!isRateNotAllowed?.(source)),
  LOGIN_BROKEN: (source, { transactionType, brokenLogins }) =>
    isBank(source) &&
    needsLogin(transactionType) &&
    brokenLogins.some(({ bankInstitutionAuthId }) => bankInstitutionAuthId === source.bankInstitutionAuthId),
  CARD_EXPIRED: ({ cardStatus }) => cardStatus === 'EXPIRED',
  // It may be chosen all the same, which must not hide what keeps it from that.
  LIMIT_REACHED: ({ limitedTierLevel }, { tier1Spent }) =>
    limitedTierLevel === 1 && Number(tier1Spent ?? 0) >= TIER_LIMIT,
};

/**
 * What keeps a source from paying, if anything. The lists to choose from, the problems that are told, and what pays until
 * the member chooses all go by this.
 */
export const obstaclesTo = (source: PaymentMethod, circumstances: Circumstances): Obstacle[] =>
  (Object.keys(checks) as Obstacle[]).filter((obstacle) => checks[obstacle](source, circumstances));

/**
 * With these a source may be chosen all the same, where the transaction tells of them: its row says what is wrong, and the
 * choice leads to what mends it.
 */
export function isToldOfChoice(obstacle: Obstacle, transactionType: TransactionType): boolean {
  // The page tells of it with the amount.
  if (obstacle === 'LIMIT_REACHED') return true;
  const problems = validations[transactionType];
  if (obstacle === 'LOGIN_BROKEN') return !!problems?.ACCOUNT_UNLINKED;
  return obstacle === 'CARD_EXPIRED' && !!problems?.EXPIRED_PAYMENT;
}

/** What a row says in a word or two. The others say it on their second line, or cannot be helped. */
export const obstacleLabels: { readonly [obstacle in Obstacle]?: string } = {
  LOGIN_EXPIRED: 'Relink',
  LOGIN_BROKEN: 'Relink',
  NO_ADDRESS: '+ Address',
  DISABLED: 'Disabled',
  RESTRICTED: 'Restricted',
  UNAVAILABLE: 'Unavailable',
  OVER_LIMIT: 'Limit Exceeded',
};

/** What is wrong with a source itself, whatever it is to pay for, and what nobody can mend on its page. */
export function standingOf(source: PaymentMethod): string | undefined {
  const circumstances = { transactionType: TransactionType.GIFT_CARD, brokenLogins: [] };
  const [own] = obstaclesTo(source, circumstances).filter((obstacle) =>
    ['DISABLED', 'RESTRICTED', 'UNAVAILABLE', 'CARD_EXPIRED'].includes(obstacle),
  );
  // Where one chooses what pays, a card says it on its second line.
  return own === 'CARD_EXPIRED' ? 'Expired' : own && obstacleLabels[own];
}
