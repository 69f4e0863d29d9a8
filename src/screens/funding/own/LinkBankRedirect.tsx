import { useEffect, useEffectEvent, useRef } from 'react';
import { parseError } from '@/api/parseError';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { PlainPage } from '@/components/page/PlainPage';
import { useIsFocused, useNavigation } from '@/hooks/app/navigationHooks';
import { setPreferredPaymentMethod } from '@/hooks/funding/preferredPaymentMethod';
import { useKnownSources } from '@/store/known';
import { store } from '@/store/store';
import { sourcesFor } from './rolesOfSources';

/** Back to the account set-up from linking a bank: the best source becomes the preferred one without a question. */
export const LinkBankRedirect = () => (
  <PlainPage>
    <LoadedWallet>
      <Redirect />
    </LoadedWallet>
  </PlainPage>
);

function Redirect() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const achAccounts = useKnownSources((sources) => sources.achAccounts);
  const bankCards = useKnownSources((sources) => sources.bankCards);
  /** Nothing more is decided once the challenge has opened, whatever else is linked later. */
  const progress = useRef<'asking' | 'choosing' | 'done'>(undefined);

  function openChallenge() {
    progress.current = 'done';
    navigation.navigate('ChallengeDetailPage');
  }

  const decide = useEffectEvent(async () => {
    if (progress.current === 'asking' || progress.current === 'done') return;
    const { payment } = store.getState();
    if (payment.preferredPaymentMethods.primaryPaymentMethod.id) return openChallenge();
    // Those that may be preferred for deposits are the ones, best first.
    const [best] = sourcesFor('DEPOSITS', payment);
    if (!best) {
      progress.current = 'choosing';
      navigation.navigate('SelectFundingSource');
      return;
    }
    progress.current = 'asking';
    try {
      await setPreferredPaymentMethod(best, 'PRIMARY');
      return openChallenge();
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'LinkBankRedirect', functionName: 'onPressPaymentMethod' },
        isAwaited: true,
      });
    }
    progress.current = undefined;
  });
  useEffect(() => void decide(), [achAccounts, bankCards]);

  /** Whoever comes back must not stand before an empty page. */
  const comeBack = useEffectEvent(() => {
    const { primaryPaymentMethod } = store.getState().payment.preferredPaymentMethods;
    if (progress.current === 'choosing' && primaryPaymentMethod.id) openChallenge();
    else if (progress.current === 'choosing' || progress.current === 'done') navigation.goBack();
  });
  const wasLeft = useRef(false);
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) comeBack();
  }, [isFocused]);

  return null;
}
