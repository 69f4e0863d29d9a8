/*
 * Holds the GraphQL queries for merchant categories, featured banners and merchant category codes.
 * They are only declared here; sending them is up to whoever imports them.
 */
import { graphql } from '@/api/graphql/graphql';
import { CARD_LINKED_OFFERS_FRAGMENT } from './merchantDocuments';

/**
 * Sets no filter of its own: `isActive` and `showIn` come with each category for the caller to
 * judge.
 */
export const getMerchantCategories = graphql(`
  query getMerchantCategories {
    getMerchantCategories {
      categories {
        name
        rank
        merchantIds
        isActive
        categoryId
        showIn
        primaryImageUrl
        thumbnailImageUrl
      }
    }
  }
`);

/**
 * Takes at most 20 settings, for the mobile app only, with one category code each, and the 20
 * newest card-linked offers. The fragment spread inside needs its document in the list at the end.
 */
export const getFeaturedBanners = graphql(
  `
    query getFeaturedBanners {
      getFeaturedBanners {
        title
        subTitle
        bannerUrl
        merchantId
        rewardAmount
        showIn
        endDate
        startDate
        isActive
        merchantByMerchantId {
          primaryColor
          type
          preferredOfferType
          merchantSettingsByMerchantIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
            merchantCategoryCodeList(first: 1) {
              displayDescription
              logoUrl
              isVisible
              code
            }
          }
          cardLinkedOffersByMerchantIdList(first: 20, orderBy: [CREATED_AT_DESC]) {
            ...CardLinkedOffers
          }
          offerByActiveOffer {
            status
            offerId
            prePurchasePopup
            denominationsType
          }
        }
      }
    }
  `,
  [CARD_LINKED_OFFERS_FRAGMENT],
);

export const allMerchantCategoryCodesList = graphql(`
  query allMerchantCategoryCodesList {
    allMerchantCategoryCodesList {
      id
      displayDescription
      isVisible
      logoUrl
    }
  }
`);
