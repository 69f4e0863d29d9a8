/*
 * Sends money between members and reads or changes the records of such transfers, with a check of
 * whether the member may use this at all. A transfer goes through `pay`, which calls back `send`
 * with the headers for the request; the other operations ask the server directly. The operations
 * are built once for the module, so they stay the same functions between renders, while
 * `isP2pAllowed` is made anew from the current access and verification type.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { lowerCase } from '@/utils/text';
import { useCampaignsWithAccessLevel } from '../campaigns/useCampaignsWithAccessLevel';
import { pay } from '../payments/pay';
import { type MovementContext, requireOutcome } from '../payments/sendMovement';
import { ask, getTransactionsByUserId, type P2PTransferRecord } from './transferRequests';

interface Transfer {
  receiver_user_id: string;
  /** Dollars. */
  amount: number | string;
  note?: string;
  token?: string | null;
}

/**
 * The token is split off here, so it goes to `pay` and not into the body that `send` posts.
 */
async function handleTransactionTransfer({ token, ...input }: Transfer): Promise<P2PTransferRecord> {
  const send = async (transfer: Transfer, { headers }: MovementContext) => ({
    data: await ask<P2PTransferRecord>('handleTransactionTransfer', 'transfer', 'POST', transfer, headers),
  });
  return requireOutcome((await pay('transferMoney', { input, send }, token)).data);
}

/** Links bring ids, and one with a slash would ask for something else. */
const pathOf = (id: string) => encodeURIComponent(id);

const operations = {
  getTransactionsByUserId,
  getTransactionById: (id: string) => ask<P2PTransferRecord>('getTransactionById', pathOf(id)),
  hasTransactedBefore: (members: object) =>
    ask<unknown>('hasTransactedBefore', 'has-transacted', 'POST', members),
  patchTransactionById: (id: string, changes: object) =>
    ask<P2PTransferRecord>('patchTransactionById', pathOf(id), 'PATCH', changes),
  /** Moves money, with the PIN token in the record, or else after a PIN. */
  handleTransactionTransfer,
  // Only the id is encoded, not the suffix: 'a/b' gives 'a%2Fb/cancel'.
  handleTransactionCancelById: (id: string, userId: string) =>
    ask<P2PTransferRecord>('handleTransactionCancelById', `${pathOf(id)}/cancel`, 'POST', { userId }),
};

/** Payments between members. */
export function useP2P() {
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const verificationType = useSelector(({ user }: RootState) => user.user.verificationType);
  // A missing type counts as '', which is not 'business', so it does not bar the member; access
  // must be exactly true.
  const isP2pAllowed = () =>
    hasCampaignAccessActive('P2P_PAYMENTS') === true && lowerCase(verificationType ?? '') !== 'business';
  return { isP2pAllowed, ...operations };
}
