import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { Obstacle, PaymentMethod } from '@/store/records/funding';
import type { VirtualCardView } from '@/store/records/virtualCards';
import type { BankingState } from '@/store/slices/banking';
import { obstaclesTo } from '../funding/obstacles';

type CardWithFunding = Pick<VirtualCardView, 'paymentDetails' | 'virtualCard'>;

/** The member's bank accounts and what is known of them. */
export interface HeldBanks extends BankingState {
  achAccounts: readonly PaymentMethod[];
}

export const fundingOfCard = ({ paymentDetails }: CardWithFunding) => paymentDetails?.paymentMethodDetails;

type Accounts = Pick<HeldBanks, 'achAccounts' | 'verifyMembers'>;

const obstaclesFor = (account: PaymentMethod, { verifyMembers }: Pick<HeldBanks, 'verifyMembers'>) =>
  obstaclesTo(account, { transactionType: TransactionType.VIRTUAL_CARD, brokenLogins: verifyMembers });

/** The first thing that keeps a bank account from paying for a card, if anything. */
export const obstacleToFunding = (account: PaymentMethod, banks: Pick<HeldBanks, 'verifyMembers'>) =>
  obstaclesFor(account, banks)[0];

/** Linking the bank again mends these. */
const cutOff: readonly Obstacle[] = ['LOGIN_EXPIRED', 'LOGIN_BROKEN', 'DISABLED'];

/** Whether the bank still answers for an account. It may be unable to pay all the same. */
export const isLinked = (
  method: PaymentMethod | null | undefined,
  banks: Pick<HeldBanks, 'verifyMembers'>,
): boolean =>
  !!method?.bankInstitutionAuthId && !obstaclesFor(method, banks).some((each) => cutOff.includes(each));

/** Whether the account that funds a card is still one of the member's. What is no card passes. */
export function checkBankAccountExists(
  card: CardWithFunding,
  achAccounts: readonly PaymentMethod[],
): boolean {
  if (!card.virtualCard?.virtualCardId) return true;
  const funding = fundingOfCard(card);
  const id = funding?.payment_method_type === PaymentMethodType.BANK_ACCOUNT && funding.bankAccountId;
  return !!id && achAccounts.some(({ bankAccountId }) => bankAccountId === id);
}

type CanFund = (method: PaymentMethod | null | undefined, banks: Accounts) => boolean;

/** The card's own record of its bank account says too little, so the member's is asked. */
const ownAccount = (method: PaymentMethod | null | undefined, { achAccounts }: Accounts) =>
  achAccounts.find(({ bankAccountId }) => !!bankAccountId && bankAccountId === method?.bankAccountId);

/** Whether a bank account can pay for a card now. */
export const canFundCard: CanFund = (method, banks) => {
  const own = ownAccount(method, banks);
  return !!own?.bankInstitutionAuthId && !obstacleToFunding(own, banks);
};

const passing: readonly Obstacle[] = ['OVER_LIMIT', 'NO_ADDRESS'];

/** Whether the member may put it behind a card that lasts: such a card keeps its bank, and these obstacles pass. */
export const canStandBehindCard = (account: PaymentMethod, banks: Pick<HeldBanks, 'verifyMembers'>) =>
  obstaclesFor(account, banks).every((each) => passing.includes(each));

/** The app itself puts none there that is not linked. */
export const canFundLastingCard: CanFund = (method, banks) => {
  const own = ownAccount(method, banks);
  return !!own?.bankInstitutionAuthId && canStandBehindCard(own, banks);
};

/** Why none of the member's bank accounts can pay for a card. Nothing when one can. */
export function whyNoBankPays(banks: Accounts): 'NO_BANK' | 'CUT_OFF' | 'UNAVAILABLE' | undefined {
  if (banks.achAccounts.length === 0) return 'NO_BANK';
  if (banks.achAccounts.some((account) => canFundCard(account, banks))) return undefined;
  return banks.achAccounts.every((account) => isLinked(account, banks)) ? 'UNAVAILABLE' : 'CUT_OFF';
}

export type FundedBy = PaymentMethod & { amount?: number };

/**
 * The bank account that funds a new or changed card, with what lies on it; false when there is none. The wanted one has to
 * cover the card, as far as is known; whatever else is taken need not.
 */
export function chooseFunding(
  wanted: PaymentMethod | null | undefined,
  cardBalance: number | null,
  primary: PaymentMethod | undefined,
  banks: HeldBanks,
  canFund: CanFund = canFundCard,
): FundedBy | false {
  const balanceOf = ({ bankAccountId }: PaymentMethod) =>
    banks.bankBalances.find(({ bank_account_id }) => !!bankAccountId && bank_account_id === bankAccountId)
      ?.amount;
  const withAmount = (method: PaymentMethod): FundedBy => ({ ...method, amount: balanceOf(method) });

  const canPay = (method: PaymentMethod) => canFund(method, banks);

  const amount = wanted && balanceOf(wanted);
  // While one bank's login is broken, nobody tells what lies on the others: that takes no choice from the member.
  const isEnough = typeof amount !== 'number' || amount >= (cardBalance ?? 0);
  if (wanted && isEnough && canPay(wanted)) return withAmount(wanted);
  if (primary?.payment_method_type === PaymentMethodType.BANK_ACCOUNT && canPay(primary)) {
    return withAmount(primary);
  }

  const working = banks.achAccounts.filter(canPay).map(withAmount);
  const isChecking = ({ payment_method_sub_type }: FundedBy) => payment_method_sub_type === 'CHECKING';
  /** The later of two that hold the same, or of which nobody knows. */
  const richest = (accounts: FundedBy[]) =>
    accounts.reduce<FundedBy | undefined>(
      (best, each) => (best && Number(best.amount) > Number(each.amount) ? best : each),
      undefined,
    );
  return richest(working.filter(isChecking)) ?? richest(working.filter((each) => !isChecking(each))) ?? false;
}
