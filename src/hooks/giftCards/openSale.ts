import { TransactionType } from '@/constants/appEnums';
import { type AppRoutes, NavigationService, type OpenRoute } from '@/navigation/NavigationService';
import { removePages } from '../app/closePages';
import { mayClose } from '../app/mayClose';
import { areUnfinished } from '../app/useUnfinished';

const purchasePages: readonly string[] = ['GiftCardAmountEntry', 'PurchasePartyGiftCard'];

/** A party's own page chooses its shop anew whenever the member comes back to it: it may lie below, unless its sheet is open. */
function isPurchase({ name, key = '', params }: OpenRoute): boolean {
  if (name === 'Party') return areUnfinished([key]);
  const { transferConfirmationData: paid } = (params ?? {}) as Partial<AppRoutes['TransferConfirmation']>;
  return purchasePages.includes(name) || paid?.transactionType === TransactionType.GIFT_CARD;
}

/** What would open by the answer to the question that is open. */
let last: unknown;

/**
 * There is one purchase at a time: the store has one shop, one offer and one source for gift cards. Whatever leads to a shop or a
 * party opens it by this step, which closes the purchase that is open, and opens nothing when the member would rather stay with
 * that. What is on its way is paid all the same.
 */
export function openSale<Answer>(open: () => Answer): Answer | Promise<Answer | undefined> {
  const pages = NavigationService.upFrom(isPurchase);
  if (pages.length === 0) return open();
  last = open;
  return mayClose(pages).then((mayOpen) => {
    if (!mayOpen || last !== open) return undefined;
    removePages(NavigationService, ({ key }) => pages.includes(key));
    return open();
  });
}
