import { graphql } from '@/api/graphql/graphql';

/** Of each followed merchant the party that ended last, the one that starts last, and the one that runs. */
export const GET_WATCHED_MERCHANTS = graphql(`
  query getWatchedMerchants($currentTime: Datetime) {
    getWatchedMerchants {
      merchantId
      merchantByMerchantId {
        name
        logoUrl
        primaryColor
        type
        preferredOfferType
        prevParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [END_DATE_DESC]
          filter: { type: { equalTo: "PARTY" }, endDate: { lessThan: $currentTime } }
        ) {
          exclusiveRateId
          startDate
          endDate
          type
        }
        nextParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [START_DATE_DESC]
          filter: { type: { equalTo: "PARTY" }, startDate: { greaterThan: $currentTime } }
        ) {
          exclusiveRateId
          startDate
          endDate
          type
        }
        currentParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [END_DATE_DESC]
          filter: {
            type: { equalTo: "PARTY" }
            startDate: { lessThan: $currentTime }
            endDate: { greaterThan: $currentTime }
          }
        ) {
          exclusiveRateId
          startDate
          endDate
          type
        }
      }
    }
  }
`);

export const UPDATE_WATCHED_MERCHANT_MUTATION = graphql(`
  mutation UpdateWatchedMerchant($input: updateWatchedMerchantInput!) {
    updateWatchedMerchant(input: $input) {
      success
    }
  }
`);
