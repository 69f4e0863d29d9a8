import { TransactionType, TransactionTypeErrors, TransactionValidationEntry } from '@/constants/appEnums';

/** A route, or what the pages of funding sources open themselves: the login of the source's bank, a backup. */
type ActionLocation =
  | 'ChooseFundingSource'
  | 'AddNewFundingSource'
  | 'AddFundingSource'
  | 'LimitsAndVerifications'
  | 'RelinkBank'
  | 'SetBackup';

/** What the app says of a problem with the funding of a transaction, and where it leads. */
export interface TransactionValidation {
  title?: string;
  message: string;
  /** One line below the source in the closed selector. */
  shortMessage?: string;
  actionType: 'navigate';
  actionLocation: ActionLocation;
  /** A further button and its route. */
  button?: string;
  buttonLocation?: 'UnavailableFundingSource' | 'MaximizeYourExperience';
  /** Shown in the selector before the member confirms, and on the confirmation sheet. */
  validationLocation: TransactionValidationEntry[];
}

export interface TransactionValidationError extends TransactionValidation {
  type: TransactionTypeErrors;
}

const { PRE_CONFIRM, CONFIRM } = TransactionValidationEntry;

const entries = {
  INSUFFICIENT_FUNDS: {
    title: 'Insufficient funds',
    message: 'Please change your funding source or enter a lower amount.',
    actionType: 'navigate',
    actionLocation: 'ChooseFundingSource',
    validationLocation: [CONFIRM],
  },
  ACCOUNT_UNLINKED: {
    title: 'Please relink your bank',
    message:
      'We lost connection with your bank. It’s a quick fix. You’ll be asked to enter a few details about your account.',
    shortMessage: 'Not synced',
    actionType: 'navigate',
    actionLocation: 'RelinkBank',
    validationLocation: [PRE_CONFIRM, CONFIRM],
  },
  BACKUP_REQUIRED: {
    title: 'Let’s add a backup',
    message: 'Hey big spender. Please add a backup or switch your funding source to continue.',
    shortMessage: 'Backup payment method required',
    actionType: 'navigate',
    actionLocation: 'SetBackup',
    // Whoever is known needs none.
    button: 'Or get verified',
    buttonLocation: 'MaximizeYourExperience',
    validationLocation: [PRE_CONFIRM, CONFIRM],
  },
  EXPIRED_PAYMENT: {
    title: 'Update your card information',
    message: 'Your card has expired. Please update it or change your funding source.',
    shortMessage: 'Payment method expired',
    actionType: 'navigate',
    actionLocation: 'ChooseFundingSource',
    validationLocation: [PRE_CONFIRM],
  },
  NO_VALID_ACCOUNTS: {
    message:
      'It looks like all of your funding sources are unavailable for this offer. Please add a new one.',
    actionType: 'navigate',
    actionLocation: 'AddNewFundingSource',
    button: 'See details',
    buttonLocation: 'UnavailableFundingSource',
    validationLocation: [PRE_CONFIRM],
  },
  NO_ACCOUNTS: {
    message: 'To make a transaction on Zelto, let’s add a funding source.',
    actionType: 'navigate',
    actionLocation: 'AddNewFundingSource',
    validationLocation: [PRE_CONFIRM],
  },
  VIOLATES_MAX_LIMIT: {
    title: 'You have reached a spending limit',
    message: 'Please enter a lower amount, verify yourself or wait until your limit expires.',
    actionType: 'navigate',
    actionLocation: 'LimitsAndVerifications',
    validationLocation: [CONFIRM],
  },
  IS_TIER_LIMITED: {
    title: 'Your payment method is limited',
    message: 'Please change your funding source or enter a lower amount.',
    actionType: 'navigate',
    actionLocation: 'ChooseFundingSource',
    validationLocation: [CONFIRM],
  },
} satisfies Record<TransactionTypeErrors, TransactionValidation>;

const forGiftCards = {
  ...entries,
  NO_ACCOUNTS: {
    ...entries.NO_ACCOUNTS,
    message: 'To make a gift card purchase on Zelto, let’s add a funding source.',
  },
};

/** These can only be mended before the confirmation. */
const backupBeforeConfirming = { ...entries.BACKUP_REQUIRED, validationLocation: [PRE_CONFIRM] };

const { INSUFFICIENT_FUNDS, ACCOUNT_UNLINKED, EXPIRED_PAYMENT } = entries;
const { NO_VALID_ACCOUNTS, NO_ACCOUNTS, VIOLATES_MAX_LIMIT, IS_TIER_LIMITED } = entries;

type Problems = { readonly [problem in TransactionTypeErrors]?: TransactionValidation };

/** The problems that can stop each kind of transaction. */
export const validations: { readonly [type in TransactionType]?: Problems } = {
  [TransactionType.PARTY]: forGiftCards,
  [TransactionType.GIFT_CARD]: forGiftCards,
  [TransactionType.CARD_LINKED_OFFER]: entries,
  [TransactionType.P2P_DEPOSIT]: { ...entries, BACKUP_REQUIRED: backupBeforeConfirming },
  [TransactionType.DEPOSIT]: {
    INSUFFICIENT_FUNDS,
    // Nothing but the sheet that confirms keeps an expired card from being charged.
    EXPIRED_PAYMENT: { ...EXPIRED_PAYMENT, validationLocation: [PRE_CONFIRM, CONFIRM] },
    NO_ACCOUNTS,
    VIOLATES_MAX_LIMIT,
    IS_TIER_LIMITED,
  },
  [TransactionType.WITHDRAW]: { NO_ACCOUNTS, IS_TIER_LIMITED },
  [TransactionType.P2P_WITHDRAW]: { ACCOUNT_UNLINKED, EXPIRED_PAYMENT, NO_VALID_ACCOUNTS, NO_ACCOUNTS },
  [TransactionType.RESERVE_DEPOSIT]: {
    ACCOUNT_UNLINKED,
    BACKUP_REQUIRED: backupBeforeConfirming,
    EXPIRED_PAYMENT,
    NO_VALID_ACCOUNTS,
    NO_ACCOUNTS,
  },
};

/**
 * What is known before the member confirms keeps a source from paying. Only a missing backup does not: on the way to the PIN the
 * member is asked for one.
 */
export const stopsPayment = ({ type, validationLocation }: TransactionValidationError): boolean =>
  type !== TransactionTypeErrors.BACKUP_REQUIRED && validationLocation.includes(PRE_CONFIRM);

const spending: readonly TransactionType[] = [
  TransactionType.GIFT_CARD,
  TransactionType.VIRTUAL_CARD,
  TransactionType.PARTY,
  TransactionType.CARD_LINKED_OFFER,
];

/** The balance that a transaction may draw on: what is spent here may come from all of it. */
export const getAvailableBalanceForTransaction = <Amount>(
  transactionType: TransactionType,
  totalAvailable: Amount,
  totalWithdrawable: Amount,
): Amount => (spending.includes(transactionType) ? totalAvailable : totalWithdrawable);
