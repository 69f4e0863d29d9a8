/*
 * Turns the shop list into the sandbox's merchants once, when the module loads, so all worlds
 * share the same records. Ids are derived from shop names, which ties a shop's name to everything
 * stored under its id. Lookup by id returns undefined for an unknown shop, while lookup by name
 * throws, so a misspelt seed fails at once.
 */
import { merchantCategories } from './categories.ts';
import { seedId } from './ids.ts';
import { offersOf } from './merchantOffers.ts';
import { type ListedShop, shopList } from './shopList.ts';

/** Shops that are not quite like the others. */
const inMaintenance = ['Night Owl Books'];
/**
 * Shops named here get the category 'Unsorted', and their code list holds only entries described
 * that way.
 */
const withoutCategory = ['Thimble & Twine'];
/**
 * The colour loses its first character for these.
 */
const withBareColor = ['Kettle & Clove'];
const withoutLogo = ['Humming Ear Audio'];

/**
 * The rank is the position in shopList, from 0, so reordering that list changes it.
 */
const recordOf = (shop: ListedShop, rank: number) => {
  const { name, slug, color, type, description } = shop;
  const category = withoutCategory.includes(name) ? 'Unsorted' : shop.category;
  return {
    merchantId: seedId(name),
    name,
    description,
    type,
    rank,
    slug,
    hasLogo: !withoutLogo.includes(name),
    shelf: shop.shelf,
    primaryColor: withBareColor.includes(name) ? color.slice(1) : color,
    preferredOfferType: 'REGULAR',
    settings: {
      merchantCategoryCodeDisplayName: category,
      merchantStatus: inMaintenance.includes(name) ? 'MAINTENANCE' : 'ACTIVE',
      limitStatus: 'OFF',
      ccGatewayMerchantAccountId: seedId(`gateway account of ${name}`),
      merchantCategoryCodeList: merchantCategories.filter((entry) => entry.displayDescription === category),
    },
    offers: offersOf(shop),
  };
};

export type Merchant = ReturnType<typeof recordOf>;

/** The shops of this world, the best known first. */
export const merchants: Merchant[] = shopList.map(recordOf);

/**
 * Compares strictly, so an id that is not a string finds nothing.
 */
export const findMerchant = (merchantId: unknown) =>
  merchants.find((merchant) => merchant.merchantId === merchantId);

/** The one named so, for seeds. */
export function merchantNamed(name: string): Merchant {
  const merchant = merchants.find((each) => each.name === name);
  if (!merchant) throw new Error(`No shop ${name}`);
  return merchant;
}

/** `host` is the address at which the sandbox was asked. */
export const shopPicture = (host: string, file: string) => `${host}/sandbox/shops/${file}.webp`;

export const logoUrl = (host: string, { slug, hasLogo }: Merchant) =>
  hasLogo ? shopPicture(host, `${slug}-logo`) : null;
