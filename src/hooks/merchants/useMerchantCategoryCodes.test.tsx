import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import graphqlClient from '@/api/graphql/client';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantCategories } from '../../../sandbox/world/categories.ts';
import { useMerchantCategoryCodes } from './useMerchantCategoryCodes';

const sandbox = sandboxForApp();
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={graphqlClient}>{children}</ApolloProvider>
);

test('the kinds of shop come by name, without those that are hidden', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderHook(useMerchantCategoryCodes, { wrapper });
  expect(result.current.merchantCategoryCodeList).toBeUndefined();
  await waitFor(() => expect(result.current.merchantCategoryCodeList).toBeDefined());
  const names = result.current.merchantCategoryCodeList?.map(({ displayDescription }) => displayDescription);
  const visible = merchantCategories.filter(({ isVisible }) => isVisible);
  expect(visible.length).toBeLessThan(merchantCategories.length);
  expect(names).toEqual(visible.map(({ displayDescription }) => displayDescription).sort());
});
