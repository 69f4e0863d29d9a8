import { tellSuccess } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { currentSession, SessionOverError } from '@/api/sessionState';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import {
  AlertType,
  PaymentMethodType,
  type TransactionType,
  ZeltoNotificationLevel,
} from '@/constants/appEnums';
import { BackendErrorCode, UnconfirmedError } from '@/errors';
import { getErrorRecord } from '@/errors/errorRecords';
import { NavigationService } from '@/navigation/NavigationService';
import { setNewlyAddedFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { addressPages } from '../addresses/addressFlow';
import { fetchUserAddress } from '../addresses/userAddresses';
import { closePages, ownPages, removePages } from '../app/closePages';
import { useNavigation } from '../app/navigationHooks';
import { leadBackTo, type ReturnRoute } from '../app/returnRoute';
import { reloadChallenges } from '../challenges/useChallenges';
import { loadFundingSources, loadWithSource } from '../funding/loadFundingSources';
import { useRunning } from '../generic/useRunning';
import { addToVault, newCardForm } from './cardVault';

interface NewCard {
  /** One of the member's addresses. Without it the card is billed to the address that was typed. */
  addressId?: string | null;
  /** The transaction for which the card is added: it then pays it, unless it only stands behind a bank payment. */
  transactionType?: TransactionType | 'UNKNOWN';
  isBackupPayment?: boolean;
  /** Changes nothing: the pages of the road close however many they were. */
  steps?: number;
  /** Where the card is wanted, which its end leads back to. */
  returnRoute?: ReturnRoute;
}

const loggerDetails = { fileName: 'useBankCard', functionName: 'linkBankCard' };

/** They close with the card's success, however many of them its road had. */
export const cardPages = ['AddNewFundingSource', 'CardNumber', 'CardDetails', ...addressPages] as const;

const { BankCard } = BackendErrorCode;

/** Where the member can mend what the vault refused. */
const pageOf: Record<string, 'CardNumber' | 'CardDetails' | undefined> = {
  [BankCard.UNABLE_TO_ADD_BANK_CARD]: 'CardNumber',
  [BankCard.ADD_CARD_DECLINED_CARD]: 'CardNumber',
  [BankCard.ADD_CARD_ALREADY_EXISTS]: 'CardNumber',
  [BankCard.ADD_CARD_EXPIRED_CARD]: 'CardDetails',
  [BankCard.ADD_CARD_INVALID_CVV]: 'CardDetails',
};

/** The card is the member's now. What fails from here on is no reason to enter it again. */
async function takeOver(
  bankCardId: string | undefined,
  cardNumber: string,
  transactionType?: NewCard['transactionType'],
): Promise<void> {
  store.dispatch(
    setNewlyAddedFundingSource(bankCardId ?? '', PaymentMethodType.BANK_CARD, transactionType ?? ''),
  );
  riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_ADDED);
  void reloadChallenges('LINK_BANK_ACCOUNT', 'SET_PREFERRED_ACCOUNT');
  // The member may be typing in another one by now.
  if (store.getState().newCard.cardNumber === cardNumber) store.dispatch({ type: 'RESET_CARD_STATES' });
  const session = currentSession();
  await soon(loadWithSource(bankCardId));
  if (session !== currentSession()) return;
  tellSuccess('Bank card successfully added.');
  fetchUserAddress(false).catch((error) => logError(error, loggerDetails));
}

function tellNotAdded(error: unknown): void {
  parseError(error, {
    loggerDetails,
    notificationOptions: { type: AlertType.ALERT, level: ZeltoNotificationLevel.DANGER, duration: 5000 },
  });
  tellFailureUnlessTold(error, {
    level: ZeltoNotificationLevel.DANGER,
    title: 'Add failed',
    message: 'Failed to add bank card.',
  });
  // The card may be there all the same: only the wallet tells.
  if (error instanceof UnconfirmedError) void loadFundingSources();
}

/** Turns the card that the member has typed in into a funding source. */
export function useAddBankCard() {
  const navigation = useNavigation();
  const [loading, run] = useRunning();

  function goToMend(error: unknown, addressId: string | null): void {
    // The member may have left while the vault was asked.
    if (!navigation.isFocused()) return;
    const code = getErrorRecord(error)?.errorCode ?? '';
    const page = pageOf[code];
    if (page) void NavigationService.navigate(page);
    else if (code === BankCard.ADD_CARD_PREPAID_NOT_ALLOWED && !addressId) {
      closePages(navigation, cardPages);
    }
  }

  return {
    loading,
    /** Rejects when the card was not added, and has then told the member. */
    linkBankCard: ({ addressId = null, transactionType, isBackupPayment = false, returnRoute }: NewCard) =>
      run(async () => {
        const road = ownPages(navigation, cardPages);
        const { cardNumber } = store.getState().newCard;
        let bankCardId: string | undefined;
        try {
          bankCardId = await addToVault(newCardForm(addressId, isBackupPayment));
        } catch (error) {
          if (!(error instanceof SessionOverError)) {
            tellNotAdded(error);
            goToMend(error, addressId);
          }
          throw error;
        }
        await takeOver(bankCardId, cardNumber, isBackupPayment ? undefined : transactionType);
        const isAwaited = navigation.isFocused();
        // Whoever has gone back to type in another card keeps its pages.
        if (!store.getState().newCard.cardNumber) removePages(navigation, road);
        if (isAwaited) leadBackTo(returnRoute);
      }),
  };
}
