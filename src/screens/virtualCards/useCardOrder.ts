import { useState } from 'react';
import { hideAlert } from '@/api/alerts';
import { isRefusal } from '@/api/isRefusal';
import { currentSession } from '@/api/sessionState';
import { TransactionType } from '@/constants/appEnums';
import { NotPaidAgain } from '@/errors';
import { endPaid, named, ownPages, removePages, replacePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import type { SelectedFunding } from '@/hooks/funding/useSelectedFundingSource';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import type { OrderedCard } from '@/hooks/virtualCards/orderCard';
import type { RouteName } from '@/navigation/NavigationService';
import type { PostPrivacy } from '@/store/records/social';
import { formatCurrency } from '@/utils/money';

type Order = (token?: string, postPrivacy?: PostPrivacy) => Promise<OrderedCard>;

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

/** The pages on which a card is ordered, above that of the one that it replaces. None of them may lie below it. */
const roadToResult: RouteName[] = [
  'VirtualCardTransaction',
  'PurchaseVirtualCard',
  'VirtualCardConfirmation',
  'TransferConfirmation',
  'CheckPin',
];

/** Has the member prove themselves, orders a card, and opens it. */
export function useCardOrder() {
  const navigation = useNavigation();
  const { isSubmitting, confirm } = useTransferGate();
  const [isOrdering, setIsOrdering] = useState(false);

  async function submit({ order, onRefused }: Wanted, token?: string, privacy?: PostPrivacy): Promise<void> {
    const session = currentSession();
    const road = ownPages(navigation, roadToResult);
    hideAlert();
    setIsOrdering(true);
    const { success, virtualCard, error } = await order(token, privacy);
    setIsOrdering(false);
    if (session !== currentSession()) return;
    if (success) {
      replacePages(navigation, road, 'VirtualCardTransaction', { virtualCard });
      return;
    }
    const isLeft = error instanceof NotPaidAgain;
    // What was lost can be confirmed once more from where the member is.
    if (error && !isLeft && !isRefusal(error)) return;
    if (isLeft) {
      endPaid(navigation, road, 'VirtualCardConfirmation');
      return;
    }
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
