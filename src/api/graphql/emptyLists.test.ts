import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { execute } from '@apollo/client/link';
import { firstValueFrom, of } from 'rxjs';
import graphqlClient from './client';
import { emptyLists } from './emptyLists';

const question = gql`
  query Anything {
    cards: getActiveZeltoCards { purchaseId }
    getMerchantCategories { categories { merchantIds showIn } }
    getFeaturedBanners { showIn }
    getPosts { ...Rows }
    getAccountBalance { totalBalance }
  }
  fragment Rows on Posts { posts { ... on RewardPost { purchase { id } users { id } } } }
` as TypedDocumentNode;

function answered(result: ApolloLink.Result) {
  const link = emptyLists.concat(new ApolloLink(() => of(result)));
  return firstValueFrom(execute(link, { query: question }, { client: graphqlClient }));
}

const nothing = () => ({
  cards: null,
  getMerchantCategories: { categories: [{ merchantIds: null, showIn: null }] },
  getFeaturedBanners: [{ showIn: null }],
  getPosts: { posts: [{ purchase: null, users: null }] },
  getAccountBalance: null,
});

it('takes null for an empty list wherever a list stands, and nowhere else', async () => {
  expect(await answered({ data: nothing() })).toEqual({
    data: {
      cards: [],
      getMerchantCategories: { categories: [{ merchantIds: [], showIn: [] }] },
      getFeaturedBanners: [{ showIn: null }],
      getPosts: { posts: [{ purchase: null, users: [] }] },
      getAccountBalance: null,
    },
  });
});

it('leaves what could not be answered', async () => {
  const errors = [{ message: 'The cards are out of reach.' }];
  expect(await answered({ data: nothing(), errors })).toEqual({ data: nothing(), errors });
});
