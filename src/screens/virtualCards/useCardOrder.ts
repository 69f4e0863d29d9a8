import { useState } from 'react';
import { hideAlert } from '@/api/alerts';
import { isRefusal } from '@/api/isRefusal';
import { currentSession } from '@/api/sessionState';
import { TransactionType } from '@/constants/appEnums';
import { NotPaidAgain } from '@/errors';
import { type IsOwn, named, removePages, replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useOwnPages } from '@/hooks/app/useOwnPages';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import type { SelectedFunding } from '@/hooks/funding/useSelectedFundingSource';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import type { OrderedCard } from '@/hooks/virtualCards/orderCard';
import type { RouteName } from '@/navigation/NavigationService';
import type { PostPrivacy } from '@/store/records/social';
import { formatCurrency } from '@/utils/money';

/** Hands on the pages on which it is ordered. */
type Order = (token?: string, postPrivacy?: PostPrivacy, pages?: IsOwn) => Promise<OrderedCard>;

interface Wanted {
  merchantName?: string | null;
  amount: number;
  funding: SelectedFunding;
  /** As it was picked for this card, if it was. */
  postPrivacy?: PostPrivacy;
  order: Order;
  /** Tells the member that there is no card. */
  onRefused: (error: unknown) => void;
}

/** The pages on which a card is ordered. */
const orderPages: RouteName[] = ['PurchaseVirtualCard', 'VirtualCardConfirmation', 'TransferConfirmation'];
/** None of them may lie below it, nor that of the card which it replaces. */
const roadToResult: RouteName[] = ['VirtualCardTransaction', ...orderPages];

/** Has the member prove themselves, orders a card, and opens it. */
export function useCardOrder() {
  const navigation = useNavigation();
  const { isSubmitting, confirm } = useTransferGate();
  const ownOrder = useOwnPages(orderPages);
  const ownRoad = useOwnPages(roadToResult);
  const [isOrdering, setIsOrdering] = useState(false);

  async function submit({ order, onRefused }: Wanted, token?: string, privacy?: PostPrivacy): Promise<void> {
    const session = currentSession();
    const road = ownRoad();
    hideAlert();
    setIsOrdering(true);
    const { success, virtualCard, error } = await order(token, privacy, ownOrder());
    setIsOrdering(false);
    if (session !== currentSession()) return;
    if (success) {
      replacePages(navigation, road, 'VirtualCardTransaction', { virtualCard });
      return;
    }
    // What was lost can be confirmed once more from where the member is. What was paid already has ended its pages.
    if (error instanceof NotPaidAgain || (error && !isRefusal(error))) return;
    removePages(navigation, named(road, 'VirtualCardConfirmation', 'TransferConfirmation'));
    onRefused(error);
  }

  return {
    isOrdering: isOrdering || isSubmitting,
    confirmOrder: (wanted: Wanted) =>
      confirm({
        submit: (token, privacy) => submit(wanted, token, privacy),
        isBackupValid: wanted.funding.isBackupValid,
        transferConfirmationData: {
          transferInformation: [
            { title: 'Card limit', subTitle: formatCurrency(wanted.amount) },
            { title: 'Store', subTitle: wanted.merchantName ?? '' },
            {
              title: 'Payment Method',
              subTitle: getPaymentMethodShortTitle(wanted.funding.selectedFundingSource) ?? '',
            },
          ],
          selectedTransactionPrivacy: wanted.postPrivacy,
          loadingText: 'Creating your card',
          transactionType: TransactionType.VIRTUAL_CARD,
        },
      }),
  };
}
