/*
 * GraphQL queries for one-time cards, their merchants, their activity and the member's card
 * settings. loadCards sends the two card queries and the merchant query with no-cache, and maps
 * both kinds of card answer through viewOf, which is why both select the same purchase fragment.
 */
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { CARD_LINKED_OFFERS_FRAGMENT } from '../merchants/merchantDocuments';
import {
  USER_VIRTUAL_CARD_SETTINGS_FRAGMENT,
  VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT,
  VIRTUAL_CARD_TRANSACTION_ACTIVITY_FRAGMENT,
} from './fragmentDocuments';

/**
 * The input is nullable because getActiveVirtualCard sends no variables. An answer without a card
 * becomes null there, which means that the member has no live card, not that the request failed.
 */
export const GET_ACTIVE_VIRTUAL_CARD = graphql(
  `
    query getActiveVirtualCard($input: GetVirtualCardInput) {
      getVirtualCard(input: $input) {
        activeVirtualCard {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

/**
 * Asks the same getVirtualCard field as the active card query, but here the input is required. An
 * answer without a card becomes undefined in getVirtualCardById, which counts as a failure.
 */
export const GET_VIRTUAL_CARD_BY_ID = graphql(
  `
    query getVirtualCardById($input: GetVirtualCardInput!) {
      getVirtualCard(input: $input) {
        virtualCardById {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

/** The active offer of a merchant is here the one of its one-time card. */
export const GET_VIRTUAL_CARD_MERCHANTS_QUERY = graphql(
  `
    query getVirtualCardMerchants {
      getVirtualCardMerchants {
        virtualCardMerchants {
          merchantId
          logoUrl
          name
          type
          merchantSettingsByMerchantIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
            merchantStatus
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
            offerId
            status
            prePurchasePopup
            denominationsType
            userRewardValue
            offerRatesByOfferIdList(first: 20, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
              displayBoostReward
              denominations
              maxUserRewardValue
              boostRewardValue
              allowedPaymentMethods
              cashbackVoucherRewardValue
            }
          }
        }
      }
    }
  `,
  [CARD_LINKED_OFFERS_FRAGMENT],
);

export const GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY = graphql(`
  query getVirtualCardTransactionActivity($input: GetVirtualCardTransactionActivityInput) {
    getVirtualCardTransactionActivity(input: $input) {
      virtualCardTransactionActivity { ${VIRTUAL_CARD_TRANSACTION_ACTIVITY_FRAGMENT} }
    }
  }
`);

export const GET_USER_VIRTUAL_CARD_SETTINGS = graphql(`
  query getUserVirtualCardSettings($input: GetUserVirtualCardSettingsInput!) {
    getUserVirtualCardSettings(input: $input) {
      userVirtualCardSettings { ${USER_VIRTUAL_CARD_SETTINGS_FRAGMENT} }
    }
  }
`);

/**
 * The root field may be null, and a nullable type cannot be indexed, so null is taken off first.
 */
type CardActivities = NonNullable<
  ResultOf<typeof GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY>['getVirtualCardTransactionActivity']
>;
/**
 * Indexing with [number] gives the type of one list element. It follows the selection: a field
 * added to the activity fragment appears here too.
 */
export type CardActivityRow = CardActivities['virtualCardTransactionActivity'][number];
