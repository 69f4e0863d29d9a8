import { TransferLanding } from '@/screens/transfers/TransferLanding';
import { BalanceDetails } from '@/screens/wallet/BalanceDetails';
import { Wallet } from '@/screens/wallet/Wallet';
import { WalletFilter } from '@/screens/wallet/WalletFilter';
import type { Route } from './routes';
import { shared } from './sharedRoutes';

/** The wallet and what it leads to, inside a route of the root stack that is called "Wallet" as well. */
export const walletRoutes: Route[] = [
  { name: 'Wallet', getComponent: () => Wallet, fromLinks: [] },
  { name: 'TransferLanding', getComponent: () => TransferLanding, fromLinks: [] },
  shared('WithdrawLanding'),
  shared('TransactionHistory'),
  shared('TransactionDetail'),
  { name: 'BalanceDetails', getComponent: () => BalanceDetails, fromLinks: [] },
  { name: 'WalletFilter', getComponent: () => WalletFilter, fromLinks: [] },
];
