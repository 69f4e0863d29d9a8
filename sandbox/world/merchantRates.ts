/*
 * Works out what one account can earn and buy at one merchant, and shapes it for the rate service.
 * The merchant's offers get their remaining stock and are sorted by the member's rate, highest
 * first. Every later choice leans on that order: the seller of each fixed card value, the one
 * variable offer and the best offer are each the first match in it. Whether the account is a
 * regular is settled once and enters each rate through rewardsOf.
 */
import { inStock, isAvailable, type MerchantOffer, rewardsOf } from './merchantOffers.ts';
import { logoUrl, type Merchant, shopPicture } from './merchants.ts';
import { isRegular, type PurchasesState, stockLeft } from './purchases.ts';

/** The rate service writes decimals as text, as its database does. */
const decimal = (value: number) => value.toFixed(2);

/** The rates one member gets at a merchant, with everything that a purchase needs to know. */
export function merchantRates(world: PurchasesState, accountId: string, merchant: Merchant, host: string) {
  const regular = isRegular(world, accountId, merchant.merchantId);

  // A special rate replaces the base. For a reward of 4 with a special of 8, a regular gets 8.5
  // here, while record still writes 4.50 as the base.
  const rateOf = (offer: MerchantOffer) => {
    const { base, special } = rewardsOf(offer, regular);
    return special ?? base;
  };

  // Tests for undefined, so a discount of 0 would still yield details.
  const warehouseOf = ({ warehouseDiscount, offeringVendorId }: MerchantOffer) =>
    warehouseDiscount === undefined
      ? undefined
      : { gc_warehouse_merchant_id: offeringVendorId, discount_rate: decimal(warehouseDiscount) };

  const record = (offer: MerchantOffer) => {
    const { base, special, boost } = rewardsOf(offer, regular);
    return {
      offer_id: offer.offerId,
      offering_merchant_id: merchant.merchantId,
      offering_vendor_id: offer.offeringVendorId,
      denominations_type: offer.denominationsType,
      status: offer.status,
      currency: offer.currency,
      external_offer_store_id: offer.externalOfferStoreId ?? null,
      pre_purchase_popup: offer.prePurchasePopup ?? null,
      offer_rates: [
        {
          denominations: offer.denominations,
          max_user_reward_value: decimal(base),
          cashback_voucher_reward_value: decimal(boost),
          display_boost_reward: special !== undefined,
          allowed_payment_methods: offer.allowedPaymentMethods,
        },
      ],
    };
  };

  // The caller decides isInStock, because a fixed card depends on its own value and a variable
  // offer on its status.
  const priced = (offer: MerchantOffer, isInStock: boolean) => ({
    ...record(offer),
    rateServiceRate: rateOf(offer),
    isFlashDeal: offer.isFlashDeal,
    inStock: isInStock,
    warehouseOfferDetails: warehouseOf(offer),
  });

  // Works on copies, so the shared merchant keeps its seeded stock. Stock must be replaced before
  // anything below asks about it. Equal rates keep the merchant's own order.
  const onSale = merchant.offers
    .filter((offer) => !offer.isArchived)
    .map((offer) => ({ ...offer, stock: stockLeft(world, offer) }))
    .toSorted((one, other) => rateOf(other) - rateOf(one));
  const fixedOffers = onSale.filter(({ denominationsType }) => denominationsType === 'FIXED');
  const variable = onSale.find(({ denominationsType }) => denominationsType !== 'FIXED');
  // Several offers may hold the same card: the best one that has it sells it.
  const fixed = Object.fromEntries(
    [...new Set(fixedOffers.flatMap(({ denominations }) => denominations))].map((value) => {
      // Never empty, since each value was collected from these same offers. A value that is sold
      // out everywhere therefore stays listed under the best-paying one, marked as not in stock.
      const sellers = fixedOffers.filter(({ denominations }) => denominations.includes(value));
      const seller = sellers.find((offer) => inStock(offer, value)) ?? (sellers[0] as MerchantOffer);
      // Values become text keys, and whole numbers come first in ascending order: 100, 7.5, 25 is
      // read back as 25, 100, 7.5.
      return [value, priced(seller, seller.status === 'ON' && inStock(seller, value))];
    }),
  );
  // Undefined when nothing can be bought, and then bestOffer is too.
  const best = onSale.find(isAvailable);

  return {
    merchant_id: merchant.merchantId,
    name: merchant.name,
    logo_url: logoUrl(host, merchant),
    primary_color: merchant.primaryColor,
    type: merchant.type,
    merchant_settings: [
      {
        merchant_status: merchant.settings.merchantStatus,
        ach_gateway_merchant_account_id: merchant.settings.ccGatewayMerchantAccountId,
        cc_gateway_merchant_account: {
          mcc_code: merchant.settings.merchantCategoryCodeList.map((category) => ({
            display_description: category.displayDescription,
            is_visible: category.isVisible,
            logo_url: shopPicture(host, category.picture),
          }))[0],
        },
      },
    ],
    mappedRateServiceOffers: {
      giftCardOffers: onSale.map((offer) => ({
        type: 'GIFT_CARD_OFFER',
        has_stock_info: !!offer.stock,
        stockInfo:
          offer.stock &&
          Object.fromEntries(Object.entries(offer.stock).map(([value, count]) => [value, String(count)])),
        offer: record(offer),
        rate: rateOf(offer),
        warehouseOfferDetails: warehouseOf(offer),
        isFlashDeal: offer.isFlashDeal,
      })),
      fixedAndVariableOffers: { fixed, variable: variable && priced(variable, variable.status === 'ON') },
      bestOffer: best && priced(best, true),
    },
  };
}
