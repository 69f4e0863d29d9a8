/*
 * Shows the backup funding source, or an invitation to set one, and opens the same choice in both
 * cases.
 */
import { PaymentMethodType, PaymentPreferenceOption, TransactionType } from '@/constants/appEnums';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { useKnownSources } from '@/store/known';
import { PlusButton } from './PlusButton';
import { PreferenceRow } from './PreferenceRow';

/** What pays when the preferred source does not. */
export function BackupFundingSourceRow() {
  const { backupFundingSource } = useStoreAwareRedirects();
  const backup = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.backupPaymentMethod,
  );
  // The choice is limited to bank cards, and the backup option together with the flag marks it as
  // one for the backup and not for the preferred source.
  const choose = () =>
    backupFundingSource({
      transactionType: TransactionType.GIFT_CARD,
      allowedPaymentMethodTypes: [PaymentMethodType.BANK_CARD],
      paymentOption: PaymentPreferenceOption.BACKUP,
      isBackupPayment: true,
    });

  // The id is tested and not just the record, so a backup entry without an id counts as not set.
  if (backup?.id) return <PreferenceRow title="Backup account" source={backup} onPress={choose} />;
  return <PreferenceRow title="Set backup account" right={<PlusButton />} onPress={choose} />;
}
