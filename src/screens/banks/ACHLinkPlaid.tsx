import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellSuccess } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { currentSession } from '@/api/sessionState';
import { LinkingAnimation } from '@/components/overlays/LinkingAnimation';
import { Loader } from '@/components/panels/Loader';
import { useChallenges, useNavigation, useRoute } from '@/hooks';
import { useFocusEffect } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useBankLinking } from '@/hooks/banks/useBankLinking';
import type { BankLinkResult } from '@/hooks/banks/usePlaid';
import { completePendingAction, openActions } from '@/hooks/verification/pendingActions';
import { NavigationService } from '@/navigation/NavigationService';
import type { PendingAction } from '@/store/records/standing';
import { colors } from '@/theme/colors';

export interface ACHLinkPlaidParams {
  /** The bank login to sign in to again, by either of its names. Without one a bank is linked anew. */
  memberId?: string | null;
  bankInstitutionAuthId?: string | null;
  /** What the backend asked of the member, and takes as done when the bank is linked. */
  pendingAction?: Pick<PendingAction, 'eventName' | 'pendingActionId' | 'bankInstitutionAuthId'>;
  nextRoute?: 'ACHLinkComplete' | 'ACHLinkCompleteV2';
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

/** Opens the bank's pages and makes accounts of what the member signs in to. */
export function ACHLinkPlaid() {
  const navigation = useNavigation();
  const { params } = useRoute<'ACHLinkPlaid'>();
  const [visit, setVisit] = useState(0);
  const lastVisit = useRef({ params, isOver: false });

  // The page stays below the ones that follow. Opened anew it links anew; whoever only comes back has nothing to do here.
  const comeBack = useEffectEvent(() => {
    if (!lastVisit.current.isOver) return;
    if (lastVisit.current.params === params) {
      navigation.goBack();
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
      onOver={() => {
        lastVisit.current.isOver = true;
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
}: ACHLinkPlaidParams & { onOver: () => void }) {
  const navigation = useNavigation();
  const { getChallenges } = useChallenges();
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

  function announce(isRenewal: boolean) {
    riskifiedLogRequest(isRenewal ? RISKIFIED_ACTION.PAYMENT_VERIFY : RISKIFIED_ACTION.PAYMENT_ADDED);
    tellSuccess('Bank account successfully linked.');
  }

  /** Also called when this page has been closed, by the pages that take an address. */
  async function complete(response: BankLinkResult, isRenewal: boolean) {
    const session = currentSession();
    if (response.bankAccountId) announce(isRenewal);
    getChallenges();
    if (response.bankAccountId && pendingAction?.pendingActionId) {
      const { eventName, pendingActionId, ...about } = pendingAction;
      await completePendingAction(
        openActions(eventName, { bankInstitutionAuthId: about.bankInstitutionAuthId }),
        pendingActionId,
      );
    }
    if (session !== currentSession()) return;
    void NavigationService.navigate(nextRoute, { response, returnRoute });
  }

  function finishLinking(response: BankLinkResult, isRenewal: boolean) {
    const { requiresAddress, bankInstitutionName, bankAccountId } = response;
    onOver();
    if (!navigation.isFocused()) {
      // The member has gone elsewhere: they are told, and stay there.
      if (bankAccountId) announce(isRenewal);
      return;
    }
    if (!requiresAddress) {
      void complete(response, isRenewal);
      return;
    }
    navigation.navigate('SelectAddress', {
      addressDetails: { type: 'BANK_ACCOUNT' },
      paymentDetails: { bank: { name: bankInstitutionName }, bankAccountId },
      bankRedirect: () => void complete(response, isRenewal),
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
