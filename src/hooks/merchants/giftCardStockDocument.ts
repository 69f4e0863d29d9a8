/*
 * Defines the GraphQL query that reads gift card stock for one input.
 */
import { graphql } from '@/api/graphql/graphql';

const getGiftCardStock = graphql(`
  query getGiftCardStock($input: GetGiftCardStockInput!) {
    getGiftCardStock(input: $input) {
      giftCardStock
    }
  }
`);

export default getGiftCardStock;
