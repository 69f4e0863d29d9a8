import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '@/api/logger';
import { currentSession, requireSession, SessionOverError } from '@/api/sessionState';
import { tellFailure } from '@/api/tellFailure';
import { UnconfirmedError } from '@/errors';
import { bankLink } from '@/platform/bankLink';
import { soon } from '@/utils/within';
import { useNavigation } from '../app/navigationHooks';
import { loadFundingSources, loadWithSource } from '../funding/loadFundingSources';
import { loginRenewed, memberIdOfLogin, updateBankBalances } from './bankData';
import {
  type BankLinkResult,
  createLinkToken,
  exchangePublicToken,
  getAccessTokenByMemberId,
  populateUserData,
} from './usePlaid';

interface Visit {
  /** The bank login to sign in to again, by either of its names. Without one a bank is linked anew. */
  memberId?: string | null;
  bankInstitutionAuthId?: string | null;
  /** The accounts are there. `isRenewal`: the login was known before. */
  onLinked: (result: BankLinkResult, isRenewal: boolean) => void;
  /** Nothing was linked, and the member has been told if something failed. */
  onClosed: () => void;
}

/** Takes the member through the bank's pages once, and turns what they did there into bank accounts. */
export function useBankLinking({
  memberId: askedFor,
  bankInstitutionAuthId: login,
  onLinked,
  onClosed,
}: Visit): { isLinking: boolean } {
  const navigation = useNavigation();
  const [isLinking, setIsLinking] = useState(false);
  const hasBegun = useRef(false);

  function fail(error: unknown, functionName: string) {
    if (error instanceof SessionOverError) return;
    logError(error, { fileName: 'useBankLinking', functionName });
    tellFailure(error);
    setIsLinking(false);
    // The bank may be linked all the same: only the wallet tells.
    if (error instanceof UnconfirmedError) void loadFundingSources();
    onClosed();
  }

  async function onAccountLinked(publicToken: string, memberId?: string) {
    const session = currentSession();
    setIsLinking(true);
    try {
      const item = await exchangePublicToken(publicToken);
      const result = await populateUserData(item?.access_token, item?.item_id, memberId);
      // The bank is linked. What the wallet says of it may come later, and is not to wait for a slow bank's balance.
      await soon(soon(updateBankBalances()).then(() => loadWithSource(result?.bankAccountId)));
      requireSession(session);
      loginRenewed(memberId);
      onLinked(result ?? {}, !!memberId);
    } catch (error) {
      fail(error, 'onAccountLinked');
    }
  }

  const begin = useEffectEvent(async () => {
    const session = currentSession();
    try {
      const memberId = askedFor || (login ? await memberIdOfLogin(login) : undefined);
      const accessToken = memberId && (await getAccessTokenByMemberId(memberId));
      const token = await createLinkToken(accessToken);
      // The bank's pages would come up over whatever the member does by now.
      if (!navigation.isFocused()) return onClosed();
      await bankLink.open({
        token,
        onSuccess: ({ publicToken }) => {
          // They stay open when the session ends below them.
          if (session === currentSession()) void onAccountLinked(publicToken, memberId);
        },
        onExit: () => onClosed(),
      });
    } catch (error) {
      fail(error, 'openBankPages');
    }
  });

  useEffect(() => {
    // React may mount a page twice; the bank's pages open once.
    if (hasBegun.current) return;
    hasBegun.current = true;
    void begin();
  }, []);

  return { isLinking };
}
