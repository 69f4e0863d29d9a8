import { useSelector } from 'react-redux';
import { PaymentMethodType, PaymentPreferenceOption, TransactionType } from '@/constants/appEnums';
import { useStoreAwareRedirects } from '@/hooks';
import type { RootState } from '@/store/store';
import { PlusButton } from './PlusButton';
import { PreferenceRow } from './PreferenceRow';

/** What pays when the preferred source does not. */
export function BackupFundingSourceRow() {
  const { backupFundingSource } = useStoreAwareRedirects();
  const backup = useSelector(({ payment }: RootState) => payment.preferredPaymentMethods.backupPaymentMethod);
  const choose = () =>
    backupFundingSource({
      transactionType: TransactionType.GIFT_CARD,
      allowedPaymentMethodTypes: [PaymentMethodType.BANK_CARD],
      paymentOption: PaymentPreferenceOption.BACKUP,
      isBackupPayment: true,
    });

  if (backup.id) return <PreferenceRow title="Backup account" source={backup} onPress={choose} />;
  return <PreferenceRow title="Set backup account" right={<PlusButton />} onPress={choose} />;
}
