import { TransferLanding } from '@/screens/transfers/TransferLanding';
import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { BalanceDetails } from '@/screens/wallet/BalanceDetails';
import { TransactionDetail } from '@/screens/wallet/TransactionDetail';
import { TransactionHistory } from '@/screens/wallet/TransactionHistory';
import { Wallet } from '@/screens/wallet/Wallet';
import { WalletFilter } from '@/screens/wallet/WalletFilter';
import { ownTransaction, type Route } from './routes';

/** The wallet and what it leads to, inside a route of the root stack that is called "Wallet" as well. */
export const walletRoutes: Route[] = [
  { name: 'Wallet', getComponent: () => Wallet },
  { name: 'TransferLanding', getComponent: () => TransferLanding },
  { name: 'WithdrawLanding', getComponent: () => WithdrawLanding },
  { name: 'TransactionHistory', getComponent: () => TransactionHistory, fromLinks: ['initialTab'] },
  {
    name: 'TransactionDetail',
    getComponent: () => TransactionDetail,
    getId: ownTransaction,
    fromLinks: 'never',
  },
  { name: 'BalanceDetails', getComponent: () => BalanceDetails },
  { name: 'WalletFilter', getComponent: () => WalletFilter },
];
