/*
 * Adapts the general account menu to payout accounts: it passes the details on as `account` and
 * reports removals to the fraud beacon on their way to the caller's handler.
 */
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import {
  type AccountOperations,
  MoveMoneyListItemContextMenuModal,
} from '@/components/banks/MoveMoneyListItemContextMenuModal';
import type { PayoutAccount } from '@/hooks/transfers/payoutAccounts';

interface Props extends AccountOperations {
  isVisible: boolean;
  onClose: () => void;
  paymentMethodDetails: PayoutAccount;
  type: string;
}

/** What can be done with a payout account. */
export const ConnectedAccountContextMenuModal = ({
  paymentMethodDetails,
  updateAchAccountStatus,
  ...rest
}: Props) => (
  <MoveMoneyListItemContextMenuModal
    {...rest}
    account={paymentMethodDetails}
    updateAchAccountStatus={(bankAccountId, status) => {
      // Logged before the update runs, so it records the wish to remove, whatever the outcome.
      // Other statuses pass unlogged.
      if (status === 'REMOVED') riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
      return updateAchAccountStatus(bankAccountId, status);
    }}
  />
);
