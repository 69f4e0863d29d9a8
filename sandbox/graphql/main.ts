import { accounts } from './accounts.ts';
import { addresses } from './addresses.ts';
import { bankAccounts } from './bankAccounts.ts';
import { bankCards } from './bankCards.ts';
import { challenges } from './challenges.ts';
import { devices } from './devices.ts';
import { funding } from './funding.ts';
import { limits } from './limits.ts';
import { members } from './members.ts';
import { merchants } from './merchants.ts';
import { payoutAccounts } from './payoutAccounts.ts';
import { pendingActions } from './pendingActions.ts';
import { purchases } from './purchases.ts';
import { graphqlService } from './service.ts';
import { wallet } from './wallet.ts';
import { withdrawals } from './withdrawals.ts';

export const mainGraphql = () =>
  graphqlService('main', [
    accounts,
    addresses,
    bankAccounts,
    bankCards,
    challenges,
    devices,
    funding,
    limits,
    members,
    merchants,
    payoutAccounts,
    pendingActions,
    purchases,
    wallet,
    withdrawals,
  ]);
