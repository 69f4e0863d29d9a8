import { useState } from 'react';
import { showAlert } from '@/api/alerts';
import { getGraphQLError } from '@/api/graphqlErrors';
import { tellCouldNot } from '@/api/tellFailure';
import { TransactionType, VirtualCardDeclineType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { BackendErrorCode } from '@/errors';
import { errorInstanceOf } from '@/errors/errorRecords';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { refreshUserData } from '@/hooks/banks/bankData';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { askConfirmationPrompt } from '@/hooks/generic/useConfirmationPrompt';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useSteady } from '@/hooks/generic/useSteady';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { askCardAllowance } from '@/hooks/virtualCards/askCardAllowance';
import { canFundCard } from '@/hooks/virtualCards/cardFunding';
import { merchantOfOffer } from '@/hooks/virtualCards/cardOffer';
import { heldBanks, selectMerchantOfOffer } from '@/hooks/virtualCards/heldCards';
import { getVirtualCardMerchants } from '@/hooks/virtualCards/loadCards';
import { replacedLimit } from '@/hooks/virtualCards/orderCard';
import { determineFundingSource } from '@/hooks/virtualCards/useCardPages';
import { useVirtualCards } from '@/hooks/virtualCards/useVirtualCards';
import { setFundingSource } from '@/store/actions';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { store } from '@/store/store';
import { formatCurrency } from '@/utils/money';
import { soon, within } from '@/utils/within';
import { useCardOrder } from './useCardOrder';

/** The retries of a load can take a minute. */
const CHECK_MS = 10_000;

const { BACKUP_PAYMENT_REQUIRED, UNABLE_TO_RESET_CARD } = VirtualCardDeclineType;

/** The merchant that a card was made for, which the pages that led here may not have loaded. */
async function merchantOf({ offerId }: VirtualCardView) {
  const { virtualCards } = store.getState();
  if (virtualCards.virtualCardOffers.length === 0) await getVirtualCardMerchants();
  selectMerchantOfOffer(offerId);
  return merchantOfOffer(store.getState().virtualCards.virtualCardOffers, offerId) ?? null;
}

/** The id of a card that is still to be ended. The last try may have done that, and then come to nothing. */
function liveIdOf(card: VirtualCardView) {
  const { selectedVirtualCardPurchase: held } = store.getState().virtualCards;
  const { isActive, virtualCard } = held && held.purchaseId === card.purchaseId ? held : card;
  return isActive ? virtualCard?.virtualCardId : undefined;
}

/** As it was picked for the card that is to go, if it was. */
function pickedPrivacyOf({ virtualCard }: VirtualCardView) {
  const { pickedPrivacy } = store.getState().virtualCards;
  return pickedPrivacy?.virtualCardId === virtualCard?.virtualCardId ? pickedPrivacy?.postPrivacy : undefined;
}

/** Gives a member another number in place of the one that they have, for the same shop and limit. */
export function useCardReset(card: VirtualCardView) {
  const { recreateVirtualCard, tellIfNoBankPays } = useVirtualCards();
  const { loadUserPublicProfile } = useGetSocialUser();
  const navigation = useNavigation();
  const [isAsking, runAlone] = useOneAtATime();
  const { isOrdering, confirmOrder } = useCardOrder();
  const funding = useSelectedFundingSource({
    transactionType: TransactionType.VIRTUAL_CARD,
    allowVidazAvu: true,
  });
  const [failure, setFailure] = useState<VirtualCardDeclineType>();
  const spendLimit = Number(card.virtualCard?.initialAmount ?? 0);
  const { availableBalance } = funding;
  // One that is used up leaves everything to the bank.
  const balance = { availableBalance, applyBalance: funding.applyBalance && availableBalance > 0 };
  const newLimit = replacedLimit({ ...balance, spendLimit });

  const reset = useSteady(() =>
    confirmOrder({
      merchantName: card.merchant?.name,
      amount: newLimit,
      funding,
      order: async (token, _privacy, pages) =>
        recreateVirtualCard(
          {
            virtualCardId: liveIdOf(card),
            spendLimit,
            virtualCardMerchantOffer: await merchantOf(card),
            source: funding.selectedFundingSource,
            postPrivacy: pickedPrivacyOf(card),
            pages,
            ...balance,
          },
          token,
        ),
      onRefused: (error) =>
        setFailure(
          error &&
            errorInstanceOf(getGraphQLError(error), BackendErrorCode.BankAccount.MISSING_BACKUP_PAYMENT)
            ? BACKUP_PAYMENT_REQUIRED
            : UNABLE_TO_RESET_CARD,
        ),
    }),
  );

  /**
   * Settles what is to fund the new card while the old one still lives: the bank that the member knows of if it can, else the one
   * that a new card would take. Answers with the name of a bank that takes another's place, and nothing when the card stays as it
   * is, which the member has been told.
   */
  async function settleFunding(): Promise<{ otherBank?: string } | undefined> {
    const stop = (unknown: string) => {
      tellCouldNot(new Error(`Nobody tells ${unknown}.`), 'get a new card number');
      return undefined;
    };
    // Since the card was made a bank may have been restricted or removed or want a new login, and the member may have spent what
    // they may.
    const asked = Promise.all([
      loadFundingSources(),
      merchantOf(card).then((shop) => askCardAllowance(shop?.merchantId)),
      soon(refreshUserData()),
      // The new card's post is seen by whom the member lets see their posts now.
      soon(loadUserPublicProfile({ skipPublicProfile: true, isQuiet: true })),
    ]);
    const [hasCome, allowance] = await within(CHECK_MS, asked).catch(() => []);
    if (!navigation.isFocused()) return undefined;
    if (!hasCome || allowance === undefined) return stop('the sources or the limits');
    if (allowance < newLimit) {
      showAlert({
        level: ZeltoNotificationLevel.WARNING,
        title: `You can spend ${formatCurrency(allowance)} at the moment.`,
        message: 'Your card keeps its number. To get a new one, lower its limit first.',
      });
      return undefined;
    }
    const { fundingSources, preferredPaymentMethods } = store.getState().payment;
    const own = fundingSources.VIRTUAL_CARD.selectedFundingSource;
    const isSame = canFundCard(own, heldBanks());
    const bank = isSame ? own : determineFundingSource(preferredPaymentMethods.oneTimeCardsPaymentMethod);
    if (!bank) return tellIfNoBankPays() ? undefined : {};
    if (bank.backupPaymentMethodRequired === undefined) return stop('whether the bank needs a backup');
    if (isSame) return {};
    store.dispatch(setFundingSource(bank, TransactionType.VIRTUAL_CARD));
    return { otherBank: getPaymentMethodShortTitle(bank) };
  }

  async function ask(): Promise<void> {
    const settled = await settleFunding();
    if (!settled) return;
    const { otherBank } = settled;
    askConfirmationPrompt({
      title: 'Get a new card number?',
      description: [
        'The number that you have now will stop working.',
        ...(newLimit < spendLimit
          ? [`Your new card can spend ${formatCurrency(newLimit)}, which is your Zelto balance.`]
          : []),
        ...(otherBank ? [`${otherBank} will pay for it.`] : []),
      ].join(' '),
      denyButtonText: 'Keep it',
      denyButtonType: 'cancel',
      acceptButtonText: 'New number',
      onAccept: () => void reset(),
    });
  }

  return {
    isRunning: isOrdering,
    failure,
    forgetFailure: () => setFailure(undefined),
    /** What is to pay is being looked up. */
    isAsking,
    ask: () => void runAlone(ask),
  };
}
