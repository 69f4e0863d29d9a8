/*
 * Holds the GraphQL documents that read merchants and their offers. Fragments name the shared
 * fields, and the queries differ mainly in how they find the merchant: by id, by name, or by id
 * together with a party's vendor. A document that spreads a fragment also lists it in the array
 * after its text, and the two must be kept in step. A field added to a shared fragment is
 * therefore requested by each query that reaches it.
 */
import { graphql } from '@/api/graphql/graphql';

/**
 * Spread for the active offer, for the fixed offers and for a party's offers, so these have the
 * same shape. Status is among the fields because the active offer is read without a filter,
 * whereas the other two lists ask for offers that are ON. Rates are limited to those of the mobile
 * app.
 */
export const OFFER_FRAGMENT = graphql(`
  fragment OfferFragment on Offer {
    vendor {
      vendorName
      checkStock
    }
    offerRatesByOfferIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
      displayBoostReward
      denominations
      maxUserRewardValue
      boostRewardValue
      allowedPaymentMethods
      cashbackVoucherRewardValue
    }
    status
    offerId
    denominationsType
    type
    currency
    prePurchasePopup
    barcodeType
    externalOfferStoreId
    termsAndConditions
  }
`);

/**
 * The merchant page reads these newest first, at most 20, without filtering them. Ended or
 * archived ones can thus be among them, and a reader has to look at status and isArchived.
 */
export const CARD_LINKED_OFFERS_FRAGMENT = graphql(`
  fragment CardLinkedOffers on CardLinkedOffer {
    cardLinkedOfferId
    highlightedRequirements
    status
    isArchived
    userReward
    promoBaseReward
    promoReward
    promoStatus
    capType
    promoMaxCap
  }
`);

/** What the history knows of a shop: enough to show it, and to open its page. */
export const HISTORY_MERCHANT_FRAGMENT = graphql(`
  fragment HistoryMerchant on Merchant {
    merchantId
    name
    logoUrl
    offerByActiveOffer {
      offerId
      prePurchasePopup
      denominationsType
    }
  }
`);

/** All that a merchant's own page shows. */
const MERCHANT_PAGE_FRAGMENT = graphql(
  `
    fragment MerchantPage on Merchant {
      merchantSettingsByMerchantIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
        merchantCategoryCodeDisplayName
        merchantStatus
        dailyLimitAmount
        limitStatus
        ccGatewayMerchantAccountId
        merchantCategoryCodeList(first: 1) {
          displayDescription
          logoUrl
          isVisible
          code
        }
      }
      merchantId
      name
      description
      logoUrl
      images
      type
      primaryColor
      preferredOfferType
      fixedOfferDetails: offersByOfferingMerchantIdList(
        first: 20
        filter: { status: { equalTo: "ON" }, denominationsType: { equalTo: "FIXED" }, isArchived: { equalTo: false } }
      ) {
        ...OfferFragment
      }
      offerByActiveOffer {
        ...OfferFragment
      }
      cardLinkedOffersByMerchantIdList(first: 20, orderBy: [CREATED_AT_DESC]) {
        ...CardLinkedOffers
      }
    }
  `,
  [OFFER_FRAGMENT, CARD_LINKED_OFFERS_FRAGMENT],
);

/**
 * Selects the same fragment as the query by name, so code that reads the merchant can treat both
 * answers alike, apart from the name of the top field.
 */
export const MERCHANT_BY_MERCHANT_ID = graphql(
  `
    query merchantByMerchantId($merchantId: UUID!) {
      merchantByMerchantId(merchantId: $merchantId) {
        ...MerchantPage
      }
    }
  `,
  [MERCHANT_PAGE_FRAGMENT],
);

/**
 * Finds one merchant by its name rather than searching for a part of it; the answer is a single
 * record, not a list.
 */
export const MERCHANT_BY_NAME = graphql(
  `
    query merchantByName($name: String!) {
      merchantByName(name: $name) {
        ...MerchantPage
      }
    }
  `,
  [MERCHANT_PAGE_FRAGMENT],
);

/** The merchant of a party, with the offers that one vendor sells for it. */
export const PARTY_MERCHANT_BY_MERCHANT_ID = graphql(
  `
    query partyMerchantByMerchantId($merchantId: UUID!, $vendorId: UUID!, $denominationsType: String!, $first: Int!) {
      merchantByMerchantId(merchantId: $merchantId) {
        merchantSettingsByMerchantIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
          merchantCategoryCodeDisplayName
          merchantStatus
          dailyLimitAmount
          limitStatus
          merchantCategoryCodeList(first: 1) {
            displayDescription
            logoUrl
            isVisible
            code
          }
        }
        merchantId
        name
        description
        logoUrl
        images
        type
        primaryColor
        partyOffer: offersByOfferingMerchantIdList(
          first: $first
          orderBy: [UPDATED_AT_DESC]
          filter: {
            status: { equalTo: "ON" }
            isArchived: { equalTo: false }
            offeringVendorId: { equalTo: $vendorId }
            denominationsType: { equalTo: $denominationsType }
          }
        ) {
          ...OfferFragment
        }
      }
    }
  `,
  [OFFER_FRAGMENT],
);
