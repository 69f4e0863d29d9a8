import { areUnfinished } from '@/hooks/app/useUnfinished';
import { type AppRoutes, NavigationService } from '@/navigation/NavigationService';

/**
 * After a transfer. The wallet may still be open where the transfer began, and is gone back to, unless that would end what the
 * member has begun over it since.
 */
export function goToWallet(wallet: NonNullable<AppRoutes['Wallet']>): void {
  const isCovered = areUnfinished(NavigationService.over('Wallet'));
  void NavigationService[isCovered ? 'openOver' : 'navigate']('Wallet', wallet);
}
