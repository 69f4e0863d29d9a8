import { seedId } from './ids.ts';
import type { ListedShop } from './shopList.ts';

export const vendors = {
  cards: { vendorId: seedId('vendor of gift cards'), vendorName: 'Sandbox cards', checkStock: true },
  warehouse: { vendorId: seedId('gift-card warehouse'), vendorName: 'Card warehouse', checkStock: true },
  /** Tops its cards up to a round amount. */
  roundUp: { vendorId: seedId('vendor that rounds up'), vendorName: 'NGC', checkStock: false },
};

interface OfferSeed {
  denominationsType: 'FIXED' | 'VARIABLE' | 'VARIABLENOCENTS';
  /** The card values, or the lowest and highest amount. */
  denominations: number[];
  /** Per cent of the purchase that comes back. */
  reward: number;
  /** A higher rate for a while, which the app announces beside the old one. */
  specialReward?: number;
  status?: 'ON' | 'OFF';
  /** Cards left, by value. Without it they never run out. */
  stock?: Record<string, number>;
  /** Nothing listed allows everything. */
  allowedPaymentMethods?: string[];
  vendor?: keyof typeof vendors;
  /** What the warehouse takes off its price, in per cent. */
  warehouseDiscount?: number;
  isFlashDeal?: boolean;
  externalOfferStoreId?: string;
  prePurchasePopup?: string;
  /** The vendor makes a card once it is bought: so often is it opened before its code is there. */
  codeAfterLooks?: number;
}

const variable = (reward: number, more: Partial<OfferSeed> = {}): OfferSeed => ({
  denominationsType: 'VARIABLE',
  denominations: [5, 500],
  reward,
  ...more,
});

const fixed = (reward: number, denominations: number[], more: Partial<OfferSeed> = {}): OfferSeed => ({
  denominationsType: 'FIXED',
  denominations,
  reward,
  ...more,
});

/** Shops that a screen has to get right. */
const special: Record<string, (rate: number) => OfferSeed[]> = {
  'Trail & Tent': (rate) => [fixed(rate, [25, 50, 100]), variable(rate - 0.5)],
  // Nobody can buy here.
  'Marlow Street Shoes': (rate) => [variable(rate, { status: 'OFF' })],
  'Sugar Foundry': (rate) => [fixed(rate, [10, 25], { stock: { '10': 0, '25': 0 } })],
  // Card values with cents, and one that has run out.
  'Red Curtain Cinemas': (rate) => [fixed(rate, [100, 7.5, 25], { stock: { '100': 4, '7.5': 12, '25': 0 } })],
  // An offer of its own for each card value.
  'Corner Kick': (rate) =>
    [25, 50, 100].map((value, index) => fixed(rate + index, [value], { stock: { [value]: 400 } })),
  'Milepost Fuel': (rate) => [
    variable(rate, { denominationsType: 'VARIABLENOCENTS', denominations: [10, 200] }),
  ],
  'Big Crate Wholesale': (rate) => [
    fixed(rate, [50, 100, 250], {
      vendor: 'warehouse',
      warehouseDiscount: 3.5,
      stock: { '50': 3, '100': 1, '250': 0 },
    }),
    variable(rate - 1),
  ],
  'Peppermint Pharmacy': (rate) => [variable(rate, { allowedPaymentMethods: ['VIDAZAVU'] })],
  'Skylark Air': (rate) => [
    variable(rate, {
      denominations: [50, 1000],
      allowedPaymentMethods: ['BANK_ACCOUNT', 'CREDIT_CARD'],
      prePurchasePopup: 'Not valid for fares booked through a travel agent.',
    }),
  ],
  Quickstep: (rate) => [variable(rate - 4, { specialReward: rate, isFlashDeal: true })],
  // Flash deals beside ordinary cards, some of them outside the free range.
  'Puzzle Attic': (rate) => [
    variable(rate - 4, { denominations: [10, 200] }),
    fixed(rate - 3, [5, 25, 500]),
    fixed(rate + 3, [22, 40], { isFlashDeal: true, stock: { '22': 30, '40': 0 } }),
  ],
  'Sunday Skin': (rate) => [variable(rate - 5, { specialReward: rate })],
  'Pink Door Gelato': (rate) => [variable(rate - 2.5, { specialReward: rate })],
  'Still Lake Spa': (rate) => [variable(rate, { codeAfterLooks: 2 })],
  'Golden Skillet': (rate) => [variable(rate, { vendor: 'roundUp' })],
  'Anywhere Prepaid Card': (rate) => [
    fixed(rate, [25, 50, 100, 200], {
      externalOfferStoreId: 'VISA-STANDARD-ONE-CLICK-T2-E-USD',
      prePurchasePopup: 'An activation fee is added to each card.',
    }),
  ],
};

/** Most shops sell any amount; some also sell round cards, at a slightly better rate. */
function ordinary({ rate, name }: ListedShop): OfferSeed[] {
  return name.length % 3 === 0 ? [variable(rate), fixed(rate + 0.5, [25, 50, 100])] : [variable(rate)];
}

/** What a shop sells. The first one is its active offer. */
export const offersOf = (shop: ListedShop) =>
  (special[shop.name]?.(shop.rate) ?? ordinary(shop)).map(({ vendor = 'cards', ...offer }, index) => ({
    status: 'ON',
    allowedPaymentMethods: null,
    isFlashDeal: false,
    ...offer,
    offerId: seedId(`offer ${index} of ${shop.name}`),
    offeringMerchantId: seedId(shop.name),
    vendor: vendors[vendor],
    offeringVendorId: vendors[vendor].vendorId,
    /** Per cent on a purchase with a boost. */
    boostRate: shop.boostRate,
    type: 'GIFT_CARD_OFFER',
    currency: 'USD',
    barcodeType: 'C128',
    isArchived: false,
    termsAndConditions: `Redeemable at ${shop.name}. Not exchangeable for cash.`,
    updatedAt: new Date(Date.UTC(2025, 0, 28 - index)).toISOString(),
  }));

export type MerchantOffer = ReturnType<typeof offersOf>[number];

/** A regular customer earns a little more. */
const REGULAR_BONUS = 0.5;

/** The one place where a price is made: per cent for one member, whoever asks. */
export function rewardsOf(offer: MerchantOffer, isRegular: boolean) {
  const bonus = isRegular ? REGULAR_BONUS : 0;
  const base = offer.reward + bonus;
  return { base, special: offer.specialReward && offer.specialReward + bonus, boost: offer.boostRate };
}

export const inStock = ({ stock }: MerchantOffer, value: number) => !stock || (stock[value] ?? 0) > 0;

/** Whether anything of this offer can be bought. */
export const isAvailable = (offer: MerchantOffer) =>
  offer.status === 'ON' && (!offer.stock || Object.values(offer.stock).some((count) => count > 0));
