import { graphql } from '@/api/graphql/graphql';

export const GET_WATCHED_MERCHANTS = graphql(`
  query getWatchedMerchants {
    getWatchedMerchants {
      merchantId
      merchantByMerchantId {
        name
        logoUrl
        primaryColor
        type
        preferredOfferType
      }
    }
  }
`);

const partyFields = `
  exclusiveRateId
  startDate
  endDate
  type
`;

/**
 * Of each followed merchant the party that ended last, the one that starts last, and the one that runs. By itself: a backend
 * that picks parties in another way refuses this document whole, and not the merchants with it.
 */
export const GET_WATCHED_PARTIES = graphql(`
  query getWatchedMerchantParties($currentTime: Datetime) {
    getWatchedMerchants {
      merchantId
      merchantByMerchantId {
        prevParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [END_DATE_DESC]
          filter: { type: { equalTo: "PARTY" }, endDate: { lessThan: $currentTime } }
        ) { ${partyFields} }
        nextParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [START_DATE_DESC]
          filter: { type: { equalTo: "PARTY" }, startDate: { greaterThan: $currentTime } }
        ) { ${partyFields} }
        currentParty: exclusiveRatesByMerchantIdList(
          first: 1
          orderBy: [END_DATE_DESC]
          filter: {
            type: { equalTo: "PARTY" }
            startDate: { lessThan: $currentTime }
            endDate: { greaterThan: $currentTime }
          }
        ) { ${partyFields} }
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
