import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { ownTransaction, type Route } from './routes';
import { missing } from './StandInScreen';

/** The wallet and what it leads to, inside a route of the root stack that is called "Wallet" as well. */
export const walletRoutes: Route[] = [
  { name: 'Wallet', getComponent: missing('Wallet') },
  { name: 'TransferLanding', getComponent: missing('TransferLanding') },
  { name: 'WithdrawLanding', getComponent: () => WithdrawLanding },
  { name: 'TransactionHistory', getComponent: missing('TransactionHistory') },
  { name: 'TransactionDetail', getComponent: missing('TransactionDetail'), getId: ownTransaction },
  { name: 'BalanceDetails', getComponent: missing('BalanceDetails') },
  { name: 'WalletFilter', getComponent: missing('WalletFilter') },
];
