/*
 * Picks the screen and its parameters for linking a bank account or a backup payment method, from
 * what the store's payment state says of backups.
 */
import { useSelector } from 'react-redux';
import type { StoreState } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';

/** Opens the screens that link a bank account or a backup payment method. */
export function useAchFlow() {
  const navigation = useNavigation();
  const hasAchBackup = useSelector((state: StoreState) => state.payment.hasAchBackup);
  const accountsWithoutBackup = useSelector(
    (state: StoreState) =>
      state.payment.achAccounts.filter((account) => account.backupPaymentMethodRequired).length,
  );

  return {
    startAchVanillaFlow: () => navigation.navigate('ACHIntroduction', { backupOnly: false }),
    // Without a backup `backupOnly` carries a count, not a boolean: 2 for two accounts that
    // require one, and 0, which is falsy, for none.
    startAchFlow: () =>
      navigation.navigate('ACHIntroduction', { backupOnly: hasAchBackup ? false : accountsWithoutBackup }),
    // `params` reach only the screen for adding a backup; the summary gets none.
    startBackupFlow: (params?: object) =>
      hasAchBackup
        ? navigation.navigate('VerifyBackupPaymentMethodSummery')
        : navigation.navigate('VerifyBackupPaymentMethod', params),
  };
}
