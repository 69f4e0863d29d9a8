import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert, tellSuccess } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { currentSession } from '@/api/sessionState';
import { LinkingAnimation } from '@/components/overlays/LinkingAnimation';
import { Loader } from '@/components/panels/Loader';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { addressPages } from '@/hooks/addresses/addressFlow';
import { replacePages } from '@/hooks/app/closePages';
import { useFocusEffect, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { useBankLinking } from '@/hooks/banks/useBankLinking';
import type { BankLinkResult } from '@/hooks/banks/usePlaid';
import { reloadChallenges, useChallenges } from '@/hooks/challenges/useChallenges';
import { completePendingAction, openActions } from '@/hooks/verification/pendingActions';
import type { RouteName } from '@/navigation/NavigationService';
import type { PendingAction } from '@/store/records/standing';
import { colors } from '@/theme/colors';

export interface ACHLinkPlaidParams {
  /** The bank login to sign in to again, by either of its names. Without one a bank is linked anew. */
  memberId?: string | null;
  bankInstitutionAuthId?: string | null;
  /** What the backend asked of the member, and takes as done when the bank is linked. */
  pendingAction?: Pick<PendingAction, 'eventName' | 'pendingActionId' | 'bankInstitutionAuthId'>;
  /** Shows the result, and takes what `ACHLinkComplete` does. */
  nextRoute?: RouteName;
  returnRoute?: ReturnRoute;
}

const captions = [
  'Securing connection...',
  'Talking to bank...',
  'Encrypting...',
  'Finalizing...',
  'Almost there...',
];

const toAccounts: ReturnRoute = {
  route: 'AccountsAndCards',
  params: { returnRoute: { route: 'RESET' } },
};

/** Pages that lead to a linked bank. Whoever goes back from the result need not link it again. */
const roadToResult: RouteName[] = [
  'LinkBankCarousel',
  'AddNewFundingSource',
  'ACHIntroduction',
  'ACHIntroductionV2',
  'ACHLinkPlaid',
  'ACHLinkComplete',
  'ACHLinkCompleteV2',
  ...addressPages,
];

interface LastVisit {
  params?: ACHLinkPlaidParams;
  isOver: boolean;
  /** What is still to be done when the member comes back from the pages that follow. */
  finish?: () => void;
}

/** Opens the bank's pages and makes accounts of what the member signs in to. */
export function ACHLinkPlaid() {
  useUnfinished();
  const navigation = useNavigation();
  const { params } = useRoute<'ACHLinkPlaid'>();
  const [visit, setVisit] = useState(0);
  const lastVisit = useRef<LastVisit>({ params, isOver: false });

  // The page stays below the ones that follow. Opened anew it links anew; whoever only comes back has nothing to do here.
  const comeBack = useEffectEvent(() => {
    const { isOver, finish } = lastVisit.current;
    if (!isOver) return;
    if (lastVisit.current.params === params) {
      if (finish) finish();
      else navigation.goBack();
    } else {
      lastVisit.current = { params, isOver: false };
      setVisit(visit + 1);
    }
  });
  useFocusEffect(useCallback(() => comeBack(), []));

  return (
    <Visit
      key={visit}
      {...params}
      onOver={(finish) => {
        lastVisit.current = { ...lastVisit.current, isOver: true, finish };
      }}
    />
  );
}

function Visit({
  memberId,
  bankInstitutionAuthId,
  pendingAction,
  nextRoute = 'ACHLinkComplete',
  returnRoute = toAccounts,
  onOver,
}: ACHLinkPlaidParams & { onOver: (finish?: () => void) => void }) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useChallenges();
  const { isLinking } = useBankLinking({
    memberId,
    bankInstitutionAuthId,
    onLinked: finishLinking,
    onClosed: () => {
      // Below another page it closes when the member comes back.
      if (navigation.isFocused()) navigation.goBack();
      else onOver();
    },
  });

  function announce(isRenewal: boolean, hasAddress: boolean) {
    riskifiedLogRequest(isRenewal ? RISKIFIED_ACTION.PAYMENT_VERIFY : RISKIFIED_ACTION.PAYMENT_ADDED);
    if (hasAddress) return tellSuccess('Bank account successfully linked.');
    showAlert({
      level: ZeltoNotificationLevel.WARNING,
      title: 'Your bank is linked, but has no address yet.',
      message: 'You can add it in "Accounts & Cards".',
    });
  }

  /** Answers what shows the result, unless nobody waits for it any more. */
  async function complete(response: BankLinkResult, isRenewal: boolean, hasAddress: boolean) {
    const session = currentSession();
    if (response.bankAccountId) announce(isRenewal, hasAddress);
    void reloadChallenges('LINK_BANK_ACCOUNT', 'SET_PREFERRED_ACCOUNT');
    if (response.bankAccountId && pendingAction?.pendingActionId) {
      const { eventName, pendingActionId, bankInstitutionAuthId } = pendingAction;
      await completePendingAction(openActions(eventName, { bankInstitutionAuthId }), pendingActionId);
    }
    // Whoever has gone back meanwhile knows already.
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (session !== currentSession() || !isOpen) return undefined;
    const result = { response, returnRoute };
    return () => {
      onOver();
      const name = nextRoute as 'ACHLinkComplete';
      if (response.bankAccountId) replacePages(navigation, roadToResult, name, result);
      else navigation.navigate(name, result);
    };
  }

  async function finishLinking(response: BankLinkResult, isRenewal: boolean) {
    const { requiresAddress, bankInstitutionName, bankAccountId } = response;
    onOver();
    if (!requiresAddress || !navigation.isFocused()) {
      const show = await complete(response, isRenewal, !requiresAddress);
      // A member who has gone elsewhere stays there, and finds it on the way back.
      if (navigation.isFocused()) show?.();
      else onOver(show);
      return;
    }
    const finish = async (hasAddress: boolean) => {
      onOver();
      const show = await complete(response, isRenewal, hasAddress);
      show?.();
    };
    // The bank is linked, also for whoever goes back from the choice of its address.
    onOver(() => finish(false));
    navigation.navigate('SelectAddress', {
      addressDetails: { type: 'BANK_ACCOUNT' },
      paymentDetails: { bank: { name: bankInstitutionName }, bankAccountId },
      bankRedirect: () => finish(true),
    });
  }

  if (isLinking) return <LinkingAnimation rotateText={captions} />;
  return (
    <View style={styles.page}>
      <Loader size={40} type="ArcAlt" text="Initializing..." />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
