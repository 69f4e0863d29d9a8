import type { Merchant } from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { setSelectedOffer } from '../merchants/selectedOffer';
import { chooseForPurchase } from '../merchants/useMerchant';

/** Whose shop, offer and source the store holds: those of a page's view, or of the party in front. */
let seller: object | 'party' | undefined;

/** A party's pages choose anew whenever they come to the front. */
export function sellInParty(): void {
  seller = 'party';
}

/**
 * The store has one shop, one offer and one source for gift cards, and a notification may open another sale over an open one.
 * A page that sells therefore has a view of the store: as long as another page has the sale, or another shop is selected, it
 * goes on showing what was chosen on it. `resume` gives the store that back when the member does.
 */
export function createSale(merchant: Merchant) {
  let held = store.getState();
  let hasBegun = false;
  const isOwn = ({ giftCard }: RootState) =>
    seller === view && giftCard.selectedGiftCardMerchant.merchantId === merchant.merchantId;

  const view: typeof store = {
    ...store,
    getState() {
      const now = store.getState();
      if (isOwn(now)) held = now;
      return held;
    },
  };

  return {
    view,

    resume(): void {
      if (isOwn(store.getState())) return;
      if (hasBegun) setSelectedOffer(held.giftCard.selectedGiftCardOffer);
      hasBegun = true;
      seller = view;
      chooseForPurchase(merchant);
    },

    end(): void {
      if (seller !== view) return;
      seller = undefined;
      setSelectedOffer({});
    },
  };
}
