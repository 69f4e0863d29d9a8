import { graphql } from '@/api/graphql/graphql';

/** A purchase as the lists of bought cards show it. */
export const ZELTO_CARD_LIMITED_DETAILS_FRAGMENT = graphql(`
  fragment ZeltoCardLimitedDetailsFragment on UserPurchase {
    purchaseId
    type
    transactionDate
    giftCardByPurchasedGiftCardId {
      giftCardId
      status
      currentValue
    }
    virtualCardByVirtualCardId {
      virtualCardId
      status
      initialAmount
      usedAmount
    }
    offerByPurchaseOfferId {
      offerId
      externalOfferStoreId
      barcodeType
      merchantByOfferingMerchantId {
        merchantId
        name
        logoUrl
        balanceCheckSteps
        balanceCheckPhoneNumber
        balanceCheckUrl
      }
    }
    refundByPurchaseId {
      refundId
      status
    }
  }
`);

export const GET_ACTIVE_ZELTO_CARDS_QUERY = graphql(
  `
    query getActiveZeltoCards($offset: Int, $limit: Int, $type: String) {
      getActiveZeltoCards(offset: $offset, limit: $limit, type: $type) {
        ...ZeltoCardLimitedDetailsFragment
      }
    }
  `,
  [ZELTO_CARD_LIMITED_DETAILS_FRAGMENT],
);

export const GET_INACTIVE_ZELTO_CARDS_QUERY = graphql(
  `
    query getInactiveZeltoCards($offset: Int, $limit: Int, $type: String) {
      getInactiveZeltoCards(offset: $offset, limit: $limit, type: $type) {
        ...ZeltoCardLimitedDetailsFragment
      }
    }
  `,
  [ZELTO_CARD_LIMITED_DETAILS_FRAGMENT],
);

export const UPDATE_GIFT_CARD_DETAILS = graphql(`
  mutation updateGiftCardDetails($input: UpdateGiftCardDetailsInput!) {
    updateGiftCardDetails(input: $input) {
      giftCard {
        status
        giftCardId
        currentValue
        purchaseValue
      }
    }
  }
`);
