import { ApolloProvider } from '@apollo/client/react';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { store } from '@/store/store';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ApolloProvider client={graphqlClient}>{children}</ApolloProvider>
  </Provider>
);

/** Runs a hook as a screen does: with the app's store and its GraphQL client. */
export const renderAppHook = <Result, Props>(useResult: (props: Props) => Result, initialProps?: Props) =>
  renderHook(useResult, { wrapper, initialProps });
