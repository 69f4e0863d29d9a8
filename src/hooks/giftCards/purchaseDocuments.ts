import { graphql, type ResultOf, type VariablesOf } from '@/api/graphql/graphql';

/** A card as its purchase hands it over. Its code is revealed later. */
export const GIFT_CARD = graphql(`
  fragment GiftCard on GiftCard {
    giftCardId
    purchaseValue
    completionStatus
    merchantByOfferingMerchantId {
      name
      logoUrl
    }
    offerByOfferId {
      externalOfferStoreId
      barcodeType
    }
    userPurchaseByPurchasedGiftCardId {
      purchaseId
      seatRewardValue
      vidazavuAmount
      status
      transactionDate
    }
  }
`);

export const PURCHASE_GIFT_CARD = graphql(
  `
    mutation purchaseGiftCard($input: PurchaseGiftCardInput!) {
      purchaseGiftCard(input: $input) {
        giftCard {
          ...GiftCard
        }
      }
    }
  `,
  [GIFT_CARD],
);

export type GiftCard = ResultOf<typeof GIFT_CARD>;
export type PurchaseGiftCardInput = VariablesOf<typeof PURCHASE_GIFT_CARD>['input'];
