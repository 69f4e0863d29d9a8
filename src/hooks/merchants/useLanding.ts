import { useEffect, useState } from 'react';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { updates } from '@/platform/updates';
import { store } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { updateCashBackVouchers } from '../boosts/useVoucher';
import { useAskAgain } from '../generic/useAskAgain';
import { useRunning } from '../generic/useRunning';
import { loadFirstParties } from '../parties/loadParties';
import { getAndUpdateUserToRedux, isMemberFresh } from '../session/loadMember';
import { getMerchantsAndOffersRSBatched } from './rateBatches';
import { initCategories, initFeaturedBanners } from './useMerchants';
import { loadWatchedMerchants } from './useWatchedMerchants';

/** New collections ask for their rates themselves. Those that failed before would never come. */
function askForMissingRates(): void {
  const { merchantCategories } = store.getState().merchants;
  const shops = merchantCategories.flatMap(({ merchants }) => merchants);
  void getMerchantsAndOffersRSBatched(shops.map(({ merchantId }) => merchantId));
}

/**
 * Loads what the Discover tab shows. The tab is made when the app starts, so all of this runs at every start: nothing
 * in it may wait for another part. The bank data come with the member, of whom the last run may have told something else.
 */
export function useLanding() {
  const [loading, run] = useRunning();
  const [failed, setFailed] = useState(false);
  const { getCampaignsWithAccessLevel } = useCampaignsWithAccessLevel();

  async function loadShops(): Promise<void> {
    askForMissingRates();
    setFailed(!(await run(initCategories)));
  }

  function loadLists(isAnew: boolean): void {
    void loadShops();
    void initFeaturedBanners(isAnew);
    void loadFirstParties();
  }

  useEffect(() => {
    loadLists(false);
    void loadWatchedMerchants();
    // A sign-in has just brought the member.
    if (!isMemberFresh()) void getAndUpdateUserToRedux();
    // Sign-up had forbidden it.
    updates.allowRestart();
  }, []);

  useAskAgain(failed, loadShops);
  useKeepFresh(() => {
    loadLists(true);
    void loadWatchedMerchants();
  });

  function refresh(): void {
    loadLists(true);
    // They may have failed as well, and "0 boosts" would stay.
    void updateCashBackVouchers();
    void getCampaignsWithAccessLevel();
  }

  return { loading, failed, refresh };
}
