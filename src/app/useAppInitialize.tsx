import { useEffect, useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { useKeepAppFresh } from '@/hooks/app/useKeepFresh';
import { useOnAppReturn } from '@/hooks/app/useOnAppReturn';
import { updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { useChallenges } from '@/hooks/challenges/useChallenges';
import { renewSources } from '@/hooks/funding/loadFundingSources';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { tellEarlierOutcomes } from '@/hooks/payments/earlierMovements';
import { useAfterPayments } from '@/hooks/payments/runningPayments';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { isSignedIn } from '@/hooks/session/logout';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import { triggerAppOpen } from '@/hooks/session/useAppOpen';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { useEventHandlers } from '@/hooks/startup/useEventHandlers';
import { useFirstSeat } from '@/hooks/startup/useFirstSeat';
import { useIterable } from '@/hooks/startup/useIterable';
import { useMemberIdentity } from '@/hooks/startup/useMemberIdentity';
import { useNewBankCard } from '@/hooks/startup/useNewBankCard';
import { usePaymentGateway } from '@/hooks/startup/usePaymentGateway';
import { postNetwork } from '@/hooks/startup/useRoyalties';
import { useSetUpChallenge } from '@/hooks/startup/useSetUpChallenge';
import { useUpdateRefresh } from '@/hooks/startup/useUpdateRefresh';
import { renewBalance, useBalance } from '@/hooks/wallet/useBalance';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import type { RootState } from '@/store/store';
import { showPausedAccount } from './linkedRoutes';
import { useDeepLinks } from './useDeepLinks';
import { useNotifications, useTapsFromBackground } from './useNotificationTaps';
import { usePausedAccount } from './usePausedAccount';
import { usePendingLinks } from './usePendingLinks';

function useCheckedPermissions() {
  const { checkPermissions } = usePermissions();
  return () => {
    checkPermissions().catch((error) =>
      logError(error, { fileName: 'appProvider', functionName: 'checkPermissions' }),
    );
  };
}

/** What an account needs as soon as it is known. Nobody who only looks at the walkthrough waits for it. */
function AccountStart() {
  const { getCampaignsWithAccessLevel } = useCampaignsWithAccessLevel();
  const { loadUserPublicProfile } = useGetSocialUser();
  const { getChallenges, getRewardChallenge } = useChallenges();
  const checkPermissions = useCheckedPermissions();
  const [isProfileMissing, setIsProfileMissing] = useState(false);
  const loadProfile = () =>
    loadUserPublicProfile({ skipPublicProfile: true, isQuiet: true }).then(
      () => setIsProfileMissing(false),
      // It has logged its failure, and nobody waits for the profile here.
      () => setIsProfileMissing(true),
    );
  useAskAgain(isProfileMissing, loadProfile);
  useKeepAppFresh(() => {
    void getCampaignsWithAccessLevel();
    void updateCashBackVouchers();
    void getAndUpdateUserToRedux();
    void loadProfile();
    // A refer code that was changed on another phone invites to nobody.
    void getAndUpdateSeatsToRedux();
    void renewSources();
    getChallenges();
    getRewardChallenge();
  });
  // A purchase counts for the member's status.
  useAfterPayments(getRewardChallenge);
  useLayoutEffect(() => {
    checkPermissions();
    void getCampaignsWithAccessLevel();
    void loadProfile();
  }, []);
  useEffect(() => {
    void NavigationService.attached().then(tellEarlierOutcomes);
  }, []);
  useBalance();
  // A shop may have charged a card, or somebody have sent money.
  useOnAppReturn(() => renewBalance());
  return null;
}

/** The member may have changed a permission in the phone's settings meanwhile. */
function useReturnToFront() {
  useOnAppReturn(useCheckedPermissions());
}

function useSessionStart() {
  // Phones keep the app for days, so whoever comes back from another one has opened it too.
  useEffect(() => {
    let wasAway = false;
    return system.onAppState((state) => {
      if (state === 'active' && wasAway && isSignedIn()) void triggerAppOpen();
      if (state !== 'inactive') wasAway = state === 'background';
    });
  }, []);

  useEffect(() => {
    // A visitor has nothing to load, and no token to ask with.
    if (!isSignedIn()) return;
    void triggerAppOpen();
    showPausedAccount();
    void NavigationService.attached().then(getAndUpdateSeatsToRedux);
    // The first screen comes before it.
    NavigationService.attached()
      .then(postNetwork)
      .catch((error) =>
        logError(error, { fileName: 'appProvider', functionName: 'getDescendantsNetworkList' }),
      );
  }, []);
}

/**
 * Starts and stops everything that runs beside the screens. The order counts: links must find their listener, and
 * what stands in a layout effect happens before the first drawing.
 */
export function useAppInitialize(): void {
  useSetUpChallenge();
  useUpdateRefresh();
  // One for both: a link and what it leaves behind name the same merchant, whose page opens once.
  const { fetchAndSelectMerchantByMerchantId } = useMerchant();
  const isInviteLink = useDeepLinks(fetchAndSelectMerchantByMerchantId);
  useTapsFromBackground();
  useMemberIdentity();

  useIterable();
  useEventHandlers();
  useNewBankCard();
  useNotifications();
  useReturnToFront();
  useSessionStart();
  usePausedAccount();
  usePaymentGateway();
  useFirstSeat();
  usePendingLinks(isInviteLink, fetchAndSelectMerchantByMerchantId);
}

/** The same as an element of the root component. A child's effects run before its parent's. */
export function AppInitialize() {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  useAppInitialize();
  // Another account is another start.
  return accountId ? <AccountStart key={accountId} /> : null;
}
