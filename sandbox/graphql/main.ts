/*
 * Gathers the resolver sets of the separate areas, from accounts to withdrawals, and hands them as
 * one list to graphqlService under the name 'main'. The sets do not refer to one another here;
 * they meet in that list.
 */
import { accounts } from './accounts.ts';
import { addresses } from './addresses.ts';
import { bankAccounts } from './bankAccounts.ts';
import { bankCards } from './bankCards.ts';
import { boosts } from './boosts.ts';
import { challenges } from './challenges.ts';
import { deposits } from './deposits.ts';
import { devices } from './devices.ts';
import { funding } from './funding.ts';
import { giftCards } from './giftCards.ts';
import { history } from './history.ts';
import { limits } from './limits.ts';
import { members } from './members.ts';
import { merchants } from './merchants.ts';
import { money } from './money.ts';
import { network } from './network.ts';
import { parties } from './parties.ts';
import { payoutAccounts } from './payoutAccounts.ts';
import { pendingActions } from './pendingActions.ts';
import { purchases } from './purchases.ts';
import { graphqlService } from './service.ts';
import { virtualCards } from './virtualCards.ts';
import { withdrawals } from './withdrawals.ts';

/**
 * A function, so the service is built when it is called and not on import. A new resolver set must
 * be added to the list as well as imported, or the service does not receive it.
 */
export const mainGraphql = () =>
  graphqlService('main', [
    accounts,
    addresses,
    bankAccounts,
    bankCards,
    boosts,
    challenges,
    deposits,
    devices,
    funding,
    giftCards,
    history,
    limits,
    members,
    merchants,
    money,
    network,
    parties,
    payoutAccounts,
    pendingActions,
    purchases,
    virtualCards,
    withdrawals,
  ]);
