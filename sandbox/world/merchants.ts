import { merchantCategories } from './categories.ts';
import { seedId } from './ids.ts';

interface Offer {
  status: 'ON' | 'OFF';
  denominationsType: 'FIXED' | 'VARIABLE' | 'VARIABLENOCENTS';
  denominations: number[];
  /** Per cent of the purchase that comes back. */
  reward: number;
}

interface Seed {
  name: string;
  description: string;
  primaryColor: string;
  type: 'ONLINE' | 'PHYSICAL' | 'ONLINEANDPHYSICAL';
  category: string;
  merchantStatus?: 'ACTIVE' | 'MAINTENANCE';
  /** The first one is the merchant's active offer. */
  offers: Offer[];
}

const variable = (reward: number, denominations = [5, 500]): Offer => ({
  status: 'ON',
  denominationsType: 'VARIABLE',
  denominations,
  reward,
});

const fixed = (reward: number, denominations: number[]): Offer => ({
  status: 'ON',
  denominationsType: 'FIXED',
  denominations,
  reward,
});

const seeds: Seed[] = [
  {
    name: 'Harbor Coffee',
    description: 'Coffee roasted by the water, since 1998.',
    primaryColor: '#1f4e5f',
    type: 'PHYSICAL',
    category: 'Restaurants',
    offers: [variable(6)],
  },
  {
    name: 'Trail & Tent',
    description: 'Everything for a night outside.',
    primaryColor: '#3f6b35',
    type: 'ONLINEANDPHYSICAL',
    category: 'Department stores',
    offers: [fixed(4.5, [25, 50, 100]), variable(4)],
  },
  {
    name: 'Night Owl Books',
    description: 'Closed for stocktaking: nothing can be bought.',
    primaryColor: '#4b2e83',
    type: 'ONLINE',
    category: 'Department stores',
    merchantStatus: 'MAINTENANCE',
    offers: [variable(8)],
  },
];

const recordOf = ({ category, merchantStatus = 'ACTIVE', offers, ...merchant }: Seed) => ({
  ...merchant,
  merchantId: seedId(merchant.name),
  preferredOfferType: 'REGULAR',
  settings: {
    merchantCategoryCodeDisplayName: category,
    merchantStatus,
    limitStatus: 'OFF',
    ccGatewayMerchantAccountId: seedId(`gateway account of ${merchant.name}`),
    merchantCategoryCodeList: merchantCategories.filter((entry) => entry.displayDescription === category),
  },
  offers: offers.map((offer, index) => ({
    ...offer,
    offerId: seedId(`offer ${index} of ${merchant.name}`),
    vendor: { vendorName: 'Sandbox cards', checkStock: false },
    type: 'GIFT_CARD_OFFER',
    currency: 'USD',
    barcodeType: 'C128',
    isArchived: false,
  })),
});

export type Merchant = ReturnType<typeof recordOf>;
export type MerchantOffer = Merchant['offers'][number];

/** The shops of this world. */
export const merchants: Merchant[] = seeds.map(recordOf);

export const findMerchant = (merchantId: unknown) =>
  merchants.find((merchant) => merchant.merchantId === merchantId);
