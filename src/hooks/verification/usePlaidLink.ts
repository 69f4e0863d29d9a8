import { useState } from 'react';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { waitBeforeRetry } from '@/api/rest';
import { currentSession } from '@/api/sessionState';
import { ClientError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { bankLink } from '@/platform/bankLink';
import type { BankLinkRequest } from '@/platform/bankLink/types';
import { delay } from '@/utils/dates';
import { removePages } from '../app/closePages';
import { useNavigation, useRoute } from '../app/navigationHooks';
import { noteShownId } from '../members/usePendingUserActions';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { identityFlowOf, showIdentityResult } from './identityFlow';
import { getPlaidToken, type PlaidToken, reportIdentity, updatePlaidLinkStatus } from './plaidRequests';
import { noteProven } from './verifyCIPDetails';

type Linked = Parameters<BankLinkRequest['onSuccess']>[0];

interface PlaidLink extends PlaidToken {
  /** The member has linked a bank. */
  onSuccess?: (linked: Linked) => void;
  /** Used for the first try, when the caller holds one already. */
  linkToken?: string;
  /** The pages show who the member is, in place of linking a bank. */
  isIDV?: boolean;
}

const LAST_ATTEMPT = 5;

/** A connection that works is reported as an error of the renewal. */
const worksAlready = ['item-no-error', 'ITEM_NO_ERROR'];

/**
 * Opens the bank-link service's pages for the screen that uses it, and for as long as the member stands there: nothing
 * opens, or leads on, over what they have gone to meanwhile.
 */
export function usePlaidLink() {
  const navigation = useNavigation();
  const flow = identityFlowOf(useRoute<'VerificationLoadingScreen'>().params);
  const [loading, setLoading] = useState(false);

  const leave = () => removePages(navigation, ['VerificationLoadingScreen']);

  async function showResult({ linkSessionId }: Linked, isKYC?: boolean) {
    const session = currentSession();
    try {
      const isVerified = await reportIdentity(linkSessionId, isKYC);
      if (session !== currentSession()) return;
      noteShownId(isVerified ? 'VERIFIED' : 'PENDING');
      if (isKYC && isVerified) noteProven();
      void getAndUpdateUserToRedux();
      if (isKYC) showIdentityResult(navigation, { statusType: isVerified ? 'SUCCESS' : undefined, ...flow });
      else if (navigation.isFocused()) void NavigationService.navigate('TabPay');
      else leave();
    } catch (cause) {
      if (session !== currentSession()) return;
      logError(cause, { fileName: 'usePlaid', functionName: 'sendRefIDForUser' });
      parseError(
        new ClientError("Cannot get user's IDV referenceID from Plaid.", {
          user_friendly: true,
          notification_details: { title: 'We couldn’t submit your ID.' },
        }),
      );
      leave();
    }
  }

  const identityHandlers = ({ isKYC }: PlaidLink) => ({
    onSuccess: (linked: Linked) => void showResult(linked, isKYC),
    onExit: leave,
  });

  const bankHandlers = ({ plaidCredentialId, onSuccess }: PlaidLink): Omit<BankLinkRequest, 'token'> => ({
    onSuccess(linked) {
      onSuccess?.(linked);
      setLoading(false);
    },
    onExit(error) {
      setLoading(false);
      if (!error) return;
      if (plaidCredentialId && worksAlready.includes(error.errorCode ?? '')) {
        void updatePlaidLinkStatus(plaidCredentialId);
      }
      const kind = plaidCredentialId ? 'UPDATE' : 'CREATE';
      logError(`Error linking plaid in ${kind}: ${JSON.stringify({ error })}`);
    },
  });

  async function open(link: PlaidLink, isWanted: () => boolean, attempt: number): Promise<void> {
    try {
      const token = link.linkToken ?? (await getPlaidToken(link));
      if (!isWanted()) return;
      if (!token) throw new ClientError('No plaid token generated');
      await bankLink.open({
        token,
        isIdentityCheck: link.isIDV,
        ...(link.isIDV ? identityHandlers(link) : bankHandlers(link)),
      });
      return;
    } catch (error) {
      if (attempt >= LAST_ATTEMPT) throw error;
    }
    await delay(waitBeforeRetry(attempt));
    if (isWanted()) await open({ ...link, linkToken: undefined }, isWanted, attempt + 1);
  }

  return {
    loading,
    /** Settles once the pages are open, or are no longer wanted. Rejects when they do not open after several tries. */
    openPlaidLink(link: PlaidLink): Promise<void> {
      setLoading(true);
      const session = currentSession();
      return open(link, () => session === currentSession() && navigation.isFocused(), 0);
    },
  };
}
