import { BackendErrorCode } from '@/errors';
import type { DeclineAlert } from '@/store/records/alerts';
import { createDeclineAlert, dismissDeclineAlert } from '@/store/slices/declineAlert';
import { store } from '@/store/store';
import { ofSession } from './sessionState';

/** The remedy that the decline sheet offers. Also maps each number back to its name. */
export const AlertModalErrorActionsEnum = {
  FUNDING_SOURCE_CHANGE: 0,
  RETRY: 1,
  OTHER: 2,
  0: 'FUNDING_SOURCE_CHANGE',
  1: 'RETRY',
  2: 'OTHER',
} as const;

export const AlertModalErrorCodesEnum = {
  DECLINED: BackendErrorCode.BankCard.DECLINED,
  PAYMENT_DECLINED: BackendErrorCode.PaymentGateway.PAYMENT_DECLINED,
  INSUFFICIENT_FUNDS: BackendErrorCode.BankCard.INSUFFICIENT_FUNDS,
  REQUEST_TIMED_OUT: BackendErrorCode.Generic.REQUEST_TIMED_OUT,
  UNABLE_TO_GET_STOCK: 'M-0006',
} as const;

const { FUNDING_SOURCE_CHANGE, RETRY, OTHER } = AlertModalErrorActionsEnum;

const declineAlerts: DeclineAlert[] = [
  {
    action: FUNDING_SOURCE_CHANGE,
    code: AlertModalErrorCodesEnum.DECLINED,
    title: 'Your bank declined this transaction',
    message: 'Contact your bank to resolve or switch your funding source to complete this transaction.',
  },
  {
    action: FUNDING_SOURCE_CHANGE,
    code: AlertModalErrorCodesEnum.PAYMENT_DECLINED,
    title: 'Transaction declined by payment processor',
    message: 'Switch your funding source to continue this transaction.',
  },
  {
    action: FUNDING_SOURCE_CHANGE,
    code: AlertModalErrorCodesEnum.INSUFFICIENT_FUNDS,
    title: "We can't complete this transaction",
    message:
      'This funding source has insufficient funds. Switch your funding source to complete this transaction.',
  },
  {
    action: RETRY,
    code: AlertModalErrorCodesEnum.REQUEST_TIMED_OUT,
    // The vendor may have sold it all the same.
    title: "We couldn't confirm this transaction",
    message:
      "We're having trouble connecting with this vendor, and it may still go through. Please look at your history before you pay another way. If you try again, you pay only once.",
  },
  {
    action: OTHER,
    code: AlertModalErrorCodesEnum.UNABLE_TO_GET_STOCK,
    title: 'Out of stock',
    message:
      "We're working to get {merchant} gift cards back as soon as possible. Opt in to push notifications and we'll let you know when they're back!",
  },
];

/** The backend codes that a member can act on: they raise the decline sheet instead of a banner. */
export const AlertModalErrors: ReadonlyMap<string, DeclineAlert> = new Map(
  declineAlerts.map((alert) => [alert.code, alert]),
);

/** How a decline is told that the sheet has not shown yet. */
interface Telling {
  onSeen?: () => void;
  showBanner: () => void;
}

/** Over the next member's screens nobody tells it any more. */
const owed = ofSession((): { telling?: Telling } => ({}));

const pages: object[] = [];

/** The purchase page on which a decline would be explained now: the last one that has opened. */
export const declinePage = (): object | undefined => pages.at(-1);

/**
 * For as long as such a page is there. It neither begins with a decline nor leaves one to the next shop's: what its sheet has
 * not shown by then, the banner tells.
 */
export function openDeclinePage(): () => void {
  const page = {};
  pages.push(page);
  tellDeclineElsewhere();
  return () => {
    pages.splice(pages.indexOf(page), 1);
    tellDeclineElsewhere();
  };
}

export function showDeclineAlert(alert: DeclineAlert, telling?: Telling): void {
  owed().telling = telling;
  store.dispatch(createDeclineAlert(alert));
}

/** Whether the sheet waits on its page. */
export const isDeclined = (): boolean => store.getState().declineAlert.alert !== null;

/** The sheet stands in front of the member. */
export function noteDeclineSeen(): void {
  const { telling } = owed();
  owed().telling = undefined;
  telling?.onSeen?.();
}

export function removeDeclineAlert(): void {
  owed().telling = undefined;
  store.dispatch(dismissDeclineAlert());
}

/** What the vendor had left open is known by now: its sheet would buy once more. */
export function endUnclearDecline(): void {
  if (store.getState().declineAlert.alert?.action === RETRY) removeDeclineAlert();
}

/** The member is on another page, and may be paying the shop in another way already. */
export function tellDeclineElsewhere(): void {
  const { telling } = owed();
  removeDeclineAlert();
  telling?.showBanner();
}
