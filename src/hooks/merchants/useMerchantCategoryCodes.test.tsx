/*
 * Checks against the sandbox's own list that the hook gives the visible kinds of shop, in the
 * order of their names.
 */
import { waitFor } from '@testing-library/react-native';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantCategories } from '../../../sandbox/world/categories.ts';
import { useMerchantCategoryCodes } from './useMerchantCategoryCodes';

const sandbox = sandboxForApp();

test('the kinds of shop come by name, without those that are hidden', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(useMerchantCategoryCodes);
  // The first render has no answer yet, and the list must then be undefined rather than empty.
  expect(result.current.merchantCategoryCodeList).toBeUndefined();
  await waitFor(() => expect(result.current.merchantCategoryCodeList).toBeDefined());
  const names = result.current.merchantCategoryCodeList?.map(({ displayDescription }) => displayDescription);
  const visible = merchantCategories.filter(({ isVisible }) => isVisible);
  // Without a hidden category in the sandbox, the next check would pass even if nothing were
  // filtered.
  expect(visible.length).toBeLessThan(merchantCategories.length);
  expect(names).toEqual(visible.map(({ displayDescription }) => displayDescription).sort());
});
