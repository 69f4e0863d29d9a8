/*
 * Sends the application for a business account and keeps its outcome in two places. Success goes
 * to the store, where each user of the hook sees it; `loading` and `isError` belong to the one
 * component that asked. A failure opens a dialog only if the hook was given a merchant name.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { graphql } from '@/api/graphql/graphql';
import { tellFailureInDialog } from '@/api/tellFailure';
import { type RootState, store } from '@/store/store';
import { changeByRepeating } from '../generic/change';

export const UPGRADE_TO_BUSINESS_ACCOUNT = graphql(`
  mutation upgradeToBusinessAccount($merchantName: String) {
    upgradeToBusinessAccount(input: { merchantName: $merchantName }) {
      isLinkedBusinessAccount
    }
  }
`);

/**
 * Reads the store at the time of the call, as the value from the last render may be out of date.
 */
const isStoredAsUpgraded = () => store.getState().user.upgradedToBusinessAccount;

/** Applies for a business account, once: the answer stands in the store for every screen. */
export function useUpgradeToBusinessAccount(ownMerchantName?: string) {
  const isUpgraded = useSelector(({ user }: RootState) => user.upgradedToBusinessAccount);
  const [loading, setLoading] = useState(false);
  const [isError, setIsError] = useState(false);

  async function upgradeToBusinessAccount(merchantName = ownMerchantName): Promise<void> {
    if (isStoredAsUpgraded()) return;
    setLoading(true);
    setIsError(false);
    try {
      await changeByRepeating('business account', async ({ mutate }) => {
        const data = await mutate(UPGRADE_TO_BUSINESS_ACCOUNT, { merchantName });
        // Null becomes undefined, meaning no answer, while false stays an answer: it ends the
        // change without marking the account as upgraded.
        const isUpgraded = data?.upgradeToBusinessAccount?.isLinkedBusinessAccount ?? undefined;
        if (isUpgraded) store.dispatch({ type: 'UPGRADED_TO_BUSINESS_ACCOUNT', isUpgraded });
        // Also the answer that there is none yet has taken the wish.
        return isUpgraded === undefined ? undefined : true;
      });
    } catch (error) {
      setIsError(true);
      // The hook's own name decides, not the one passed to the call.
      if (ownMerchantName) tellOfFailure(error);
    }
    setLoading(false);
  }

  return { upgradeToBusinessAccount, loading, isUpgraded, isError };
}

function tellOfFailure(cause: unknown) {
  tellFailureInDialog(
    cause,
    'Server error',
    'Now we are not able to upgrade to a business account. Please try this operation later.',
    [{ text: 'OK' }],
    { cancelable: true },
  );
}
