import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import {
  PaymentMethodType,
  TransactionType,
  VirtualCardLoadingType,
  VirtualCardReviewType,
  ZeltoNotificationLevel,
} from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import type { PostPrivacy } from '@/store/records/social';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { type RootState, store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { loadFundingSources, loadMissingSources } from '../funding/loadFundingSources';
import { tellIfLong } from '../generic/tellIfLong';
import {
  type canFundCard,
  checkBankAccountExists,
  chooseFunding,
  type FundedBy,
  fundingOfCard,
  isLinked,
  whyNoBankPays,
} from './cardFunding';
import type { CardDetails, CardOptions, CloDetails, TabState } from './cardRoutes';
import { heldBanks, holdCard, setCardStatus } from './heldCards';
import { virtualCardLinkBankCarouselData } from './linkBankSlides';
import { getActiveVirtualCard, getVirtualCardById } from './loadCards';
import { cancelVirtualCard } from './orderCard';

const reviews = VirtualCardReviewType;

/** The bank account that funds a new or changed card, with its latest known balance as `amount`, as of this moment. */
export function determineFundingSource(
  wanted?: PaymentMethod | null,
  canFund?: typeof canFundCard,
): FundedBy | false {
  const { payment, virtualCards } = store.getState();
  const { primaryPaymentMethod } = payment.preferredPaymentMethods;
  return chooseFunding(wanted, virtualCards.cardBalance, primaryPaymentMethod, heldBanks(), canFund);
}

/** The same for a page, which hears of each balance and account that comes later. */
export function useCardBank(wanted: PaymentMethod | null): FundedBy | undefined {
  const banking = useSelector((state: RootState) => state.banking);
  const cardBalance = useSelector(({ virtualCards }: RootState) => virtualCards.cardBalance);
  const sources = useKnownSources(({ achAccounts, preferredPaymentMethods }) => ({
    achAccounts,
    primary: preferredPaymentMethods.primaryPaymentMethod,
  }));
  const { achAccounts = [], primary } = sources ?? {};
  return chooseFunding(wanted, cardBalance, primary, { ...banking, achAccounts }) || undefined;
}

/** A card in full, or as a list or a pending action names it. */
type AnyCard = VirtualCardView | { cardId?: string | null };

/** Where a member goes with a one-time card, and what keeps them from it. */
export function useCardPages() {
  const navigation = useNavigation();

  function review(
    reviewType: VirtualCardReviewType,
    params: Omit<CardDetails, 'virtualCard' | 'reviewType'>,
  ): void {
    const notice = { reviewType, ...params };
    // The card that a member has in view stays below what is said of it.
    if (NavigationService.isInFront('VirtualCardTransaction')) {
      navigation.push('VirtualCardTransaction', notice);
    } else {
      navigation.navigate('VirtualCardTransaction', notice);
    }
  }

  /** Links a bank, or renews the login that is given. */
  function navigateToLinkACH(isVirtualCard = true, bankInstitutionAuthId?: string | null): void {
    const params = {
      bankInstitutionAuthId,
      returnRoute: {
        route: 'VirtualCardEntry',
        params: { forceRefresh: Date.now(), linkACH: true },
      } as const,
      hideAddOtherPayment: true,
      carouselData: virtualCardLinkBankCarouselData,
      isVirtualCard,
    };
    const { walletLoaded, achAccounts } = store.getState().payment;
    // Before the wallet has come, nobody knows that there is no bank.
    if (walletLoaded && achAccounts.length === 0) navigation.navigate('LinkBankCarousel', params);
    else navigation.navigate('ACHIntroduction', params);
  }

  /** Without an account it is the first that has to be linked again. */
  function navigateToReLinkBank(cloDetails?: CloDetails, wanted?: PaymentMethod): void {
    const banks = heldBanks();
    const held = banks.achAccounts.filter(
      (account) => account.status !== 'DISABLED' && !isLinked(account, banks),
    );
    const account = held.find(({ bankAccountId }) => bankAccountId === wanted?.bankAccountId) ?? held[0];
    setCardStatus(VirtualCardLoadingType.LOADED);
    review(reviews.RELINK_BANK_ACCOUNT, {
      reviewAction: () => navigateToLinkACH(true, account?.bankInstitutionAuthId),
      cloDetails,
    });
  }

  const browseStores = () => navigation.navigate('PayMerchantsFullList');

  /** Why no bank can pay for a card, and the way to mend it. Answers whether there was anything to tell. */
  function tellIfNoBankPays(): boolean {
    const trouble = whyNoBankPays(heldBanks());
    if (trouble === 'NO_BANK') navigateToLinkACH();
    if (trouble === 'CUT_OFF') navigateToReLinkBank();
    if (trouble === 'UNAVAILABLE') {
      review(reviews.NO_VALID_ACCOUNTS, {
        reviewAction: () =>
          navigation.navigate('UnavailableFundingSource', {
            transactionType: TransactionType.VIRTUAL_CARD,
            allowedPaymentMethodTypes: [PaymentMethodType.BANK_ACCOUNT],
            unavailableFundingSources: heldBanks().achAccounts,
          }),
      });
    }
    return !!trouble;
  }

  /**
   * Opens a card. One that can still be used needs a bank behind it: without, the member is asked to link it again. What
   * could not be asked opens nothing, and the member hears so.
   */
  async function goToVirtualCardDetail(record: AnyCard, options: CardOptions = {}): Promise<void> {
    const session = currentSession();
    const load = () => {
      if ('paymentDetails' in record && record.paymentDetails) return record;
      const id = 'virtualCard' in record ? record.virtualCard?.virtualCardId : undefined;
      const named = 'cardId' in record ? record.cardId : id;
      const doThis = 'open this card';
      return named ? getVirtualCardById(named, {}, doThis) : getActiveVirtualCard(doThis);
    };
    // Whoever went elsewhere meanwhile does not want it any more.
    const isAwaited = () => session === currentSession() && navigation.isFocused();
    const [card] = await tellIfLong(() => Promise.all([load(), loadMissingSources()]), isAwaited);
    if (!card || !isAwaited()) return;
    const banks = heldBanks();
    const isOver = card.isUsed || card.isExpired || card.isCancelled;
    const canPay = checkBankAccountExists(card, banks.achAccounts) && isLinked(fundingOfCard(card), banks);
    if (!isOver && !canPay && store.getState().payment.walletLoaded) {
      navigateToReLinkBank(options.cloDetails, fundingOfCard(card) ?? undefined);
      return;
    }
    holdCard(card);
    navigation.navigate('VirtualCardTransaction', { virtualCard: card, ...options });
  }

  return {
    determineFundingSource,
    goToVirtualCardDetail,
    navigateToLinkACH,
    navigateToReLinkBank,
    tellIfNoBankPays,

    /** Ends a card whose bank account was removed. False once that is done. */
    async cancelCardIfNoBankAccount(card: VirtualCardView): Promise<boolean> {
      // What is held may be from before the bank was linked again.
      const hasCome = await loadFundingSources();
      const { achAccounts } = store.getState().payment;
      const virtualCardId = card.virtualCard?.virtualCardId;
      if (!hasCome || !virtualCardId || checkBankAccountExists(card, achAccounts)) return true;
      showAlert({
        level: ZeltoNotificationLevel.WARNING,
        title: 'Failed to find existing funding source',
      });
      return !(await cancelVirtualCard({ virtualCardId }));
    },

    navigateToConfirmationPage(
      onSuccess: (postPrivacy?: PostPrivacy) => unknown,
      isReviewed: boolean,
      cloDetails?: CloDetails,
    ): void {
      try {
        navigation.navigate('VirtualCardConfirmation', {
          virtualCardConfirmationDetails: { onSuccess, isReviewed },
          cloDetails,
        });
      } catch (error) {
        logError(error, {
          fileName: 'VirtualCardConfirmation',
          functionName: 'navigateToConfirmationPage',
        });
      }
    },

    navigateToCIPVerificationPrompt: (
      spendLimitType?: string,
      tabSelection?: TabState['tabSelection'],
      setTabSelection?: TabState['setTabSelection'],
      cloDetails?: CloDetails,
    ) =>
      review(reviews.CIP_VERIFICATION, {
        reviewAction: () => navigation.navigate('VerifyCIPEntry'),
        cloDetails,
        spendLimitType,
        tabSelection,
        setTabSelection,
      }),
    navigateToIdentityVerification: (
      tabSelection?: TabState['tabSelection'],
      setTabSelection?: TabState['setTabSelection'],
      cloDetails?: CloDetails,
      onLeave?: (isOpen: false) => void,
    ) =>
      review(reviews.IDENTITY_VERIFICATION, {
        reviewAction: () => {
          onLeave?.(false);
          navigation.navigate('AccountResolutionCenter', { displayResolutionCenter: true });
        },
        cloDetails,
        tabSelection,
        setTabSelection,
      }),
    navigateToMaintenance: (cloDetails?: CloDetails) =>
      review(reviews.MAINTENANCE, { reviewAction: browseStores, cloDetails }),
    navigateToInReview: (
      tabSelection?: TabState['tabSelection'],
      setTabSelection?: TabState['setTabSelection'],
      cloDetails?: CloDetails,
    ) => review(reviews.IN_REVIEW, { cloDetails, tabSelection, setTabSelection }),
    navigateToLockedAccount: (
      tabSelection?: TabState['tabSelection'],
      setTabSelection?: TabState['setTabSelection'],
      cloDetails?: CloDetails,
    ) => review(reviews.LOCKED_ACCOUNT, { cloDetails, tabSelection, setTabSelection }),
    navigateToFailedCreateCard: (cloDetails?: CloDetails) =>
      review(reviews.UNABLE_TO_CREATE_CARD, { reviewAction: browseStores, cloDetails }),
  };
}
