/*
 * GraphQL mutations that change a one-time card or the member's card settings. The four card
 * mutations select the same purchase fragment that the card queries load, so orderCard can turn a
 * purchase or a cancellation into a view with the same viewOf as a fetched card.
 */
import { graphql } from '@/api/graphql/graphql';
import {
  USER_VIRTUAL_CARD_SETTINGS_FRAGMENT,
  VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT,
} from './fragmentDocuments';

/**
 * orderCard derives its input type from this document and strips BTDeviceData and token before
 * sending, since PurchaseVirtualCardInput does not take them.
 */
export const PURCHASE_VIRTUAL_CARD_MUTATION = graphql(
  `
    mutation purchaseVirtualCard($input: PurchaseVirtualCardInput!) {
      purchaseVirtualCard(input: $input) {
        virtualCard {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

export const CANCEL_VIRTUAL_CARD_MUTATION = graphql(
  `
    mutation cancelVirtualCard($input: CancelVirtualCardInput!) {
      cancelVirtualCard(input: $input) {
        virtualCard {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

export const UPDATE_VIRTUAL_CARD_BALANCE_MUTATION = graphql(
  `
    mutation updateVirtualCardBalance($input: UpdateVirtualCardBalanceInput!) {
      updateVirtualCardBalance(input: $input) {
        virtualCard {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

export const UPDATE_VIRTUAL_CARD_FUNDING_SOURCE_MUTATION = graphql(
  `
    mutation updateVirtualCardFundingSource($input: UpdateVirtualCardFundingSourceInput!) {
      updateVirtualCardFundingSource(input: $input) {
        virtualCard {
          ...VirtualCardPurchaseDetails
        }
      }
    }
  `,
  [VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT],
);

/**
 * The settings fragment is spliced in as text inside the braces, so it must be a bare field list,
 * not a fragment document passed in the array.
 */
export const UPDATE_USER_VIRTUAL_CARD_SETTINGS_MUTATION = graphql(`
  mutation updateUserVirtualCardSettings($input: UpdateUserVirtualCardSettingsInput!) {
    updateUserVirtualCardSettings(input: $input) {
      userVirtualCardSettings { ${USER_VIRTUAL_CARD_SETTINGS_FRAGMENT} }
    }
  }
`);
