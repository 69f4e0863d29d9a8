import { inDays } from './days.ts';
import { seedId } from './ids.ts';
import { type Merchant, merchantNamed, merchants } from './merchants.ts';
import { shelfNames, slugOf } from './shopList.ts';

const row = 'DiscoverLanding';
const strip = 'DiscoverCategoriesMobile';
const tags = 'Featured';

const idsOf = (list: Merchant[]) => list.map(({ merchantId }) => merchantId);

const rate = ({ offers }: Merchant) =>
  Math.max(...offers.map((offer) => offer.specialReward ?? offer.reward));

/** In no category at all: found by search alone. */
const unlisted = ['Thimble & Twine'];

const shelves = shelfNames.map((name, index) => ({
  name,
  showIn: index < 3 ? [row, strip, tags] : index % 3 ? [strip, tags] : [row, tags],
  merchantIds: idsOf(merchants.filter(({ shelf, name: shop }) => shelf === name && !unlisted.includes(shop))),
}));

const best = merchants.toSorted((one, other) => rate(other) - rate(one)).slice(0, 12);

/** The collections of the Discover tab, in its order. */
export const discoverCategories = [
  { name: 'Top rates', showIn: [row], merchantIds: idsOf(best) },
  ...shelves,
  { name: 'For You', showIn: ['ChallengeMerchants'], merchantIds: idsOf(merchants.slice(0, 20)) },
  { name: 'Gift cards', showIn: ['WithdrawToGiftCardOptions'], merchantIds: idsOf(merchants.slice(5, 25)) },
  { name: 'Opening soon', showIn: [row, strip], merchantIds: [] },
  { name: 'Winter sale', showIn: [row, strip, tags], merchantIds: idsOf(best.slice(0, 5)), isActive: false },
].map((category, index) => ({
  isActive: true,
  ...category,
  rank: index,
  categoryId: seedId(`collection ${category.name}`),
  picture: `category-${slugOf(category.name)}`,
}));

/** `from` and `to` are days from today. */
const banner = (
  shop: string,
  title: string,
  subTitle: string,
  { from, to, showIn = 'MOBILE_DISCOVER' }: { from?: number; to?: number; showIn?: string } = {},
) => ({
  title,
  subTitle,
  merchant: merchantNamed(shop),
  rewardAmount: null,
  showIn,
  startDate: from === undefined ? null : inDays(from),
  endDate: to === undefined ? null : inDays(to),
  isActive: true,
});

/** What the Discover tab puts at the top, made anew so that the dates stay around today. */
export const featuredBanners = () => [
  banner('Quickstep', 'Run, don’t walk', 'Double cashback on sneakers', { from: -2, to: 5 }),
  banner('Pink Door Gelato', 'One more scoop', 'A sweeter rate all summer', { from: -10 }),
  banner('Wanderkit', 'Pack light', 'Luggage for the long weekend'),
  banner('Sunday Skin', 'Five bottles', 'Everything your skin needs', { to: 20 }),
  // None of these shows: over, not begun, nothing to buy, another place.
  banner('Velvet Fern', 'Spring dresses', 'Last season’s best', { from: -40, to: -10 }),
  banner('Snowline Ski', 'First snow', 'Rent early, pay less', { from: 30 }),
  banner('Sugar Foundry', 'Sold out', 'Back next week'),
  banner('Harbor Coffee', 'Coffee at home', 'For the web site', { showIn: 'WEB_HOME' }),
  // No banner at all: this month's prize.
  {
    title: 'Giveaway Amount',
    subTitle: null,
    merchant: null,
    rewardAmount: 1000,
    showIn: 'MOBILE_GIVEAWAY',
    startDate: null,
    endDate: null,
    isActive: true,
  },
];
