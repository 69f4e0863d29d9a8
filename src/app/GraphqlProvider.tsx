import { getApolloContext } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { graphqlClient } from '@/api/graphql/client';

/** The client is made when a page first asks for it. The walkthrough never does, and its reader need not wait for it. */
const whenAsked = {
  get client() {
    return graphqlClient;
  },
};

export function GraphqlProvider({ children }: { children: ReactNode }) {
  const Context = getApolloContext();
  return <Context value={whenAsked}>{children}</Context>;
}
