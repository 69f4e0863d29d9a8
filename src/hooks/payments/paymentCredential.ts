import { getRiskifiedDeviceID } from '@/api/fraudBeacon';
import type { Json } from '@/api/graphql/graphql';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import type { AvailableTransactionType, FundingSourceOption, PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { isValidBackup } from '../funding/findProblems';
import { getMethodByPaymentMethodType } from '../funding/fundingSourceKinds';
import type { NativePayResult } from './devicePay';

/** How a request that moves money names what pays. One stored source, or the three fields of a pay sheet. */
export interface PaymentCredential {
  bankAccountId?: string;
  bankCardId?: string;
  paypalVaultId?: string;
  BTPaymentNonce?: string;
  BTBilling?: Json;
  BTInstrumentType?: string;
}

/** The card that pays when a bank does not: the one picked for this payment, else the preferred one. */
function backupOf({ payment }: ReturnType<typeof store.getState>, transactionType: AvailableTransactionType) {
  const picked = payment.fundingSources[transactionType].selectedBackupFundingSource;
  return picked ?? payment.preferredPaymentMethods.backupPaymentMethod;
}

/** No request is sent, so that nobody else would tell the member. */
function cannotBeCharged(reason: string): ClientError {
  const error = new ClientError(reason);
  tellFailure(error, {
    level: ZeltoNotificationLevel.DANGER,
    title: 'Nothing was paid',
    message: 'This funding source can’t be charged. Please choose another one.',
  });
  return error;
}

/**
 * The part of a payment's input that pays. Device pay opens the phone's sheet first: rejects when nothing came of it.
 * The balance needs no credential.
 */
export async function paymentCredential(
  source: FundingSourceOption | PaymentMethod | null,
  transactionType: AvailableTransactionType,
  openPaySheet: () => Promise<NativePayResult | undefined>,
): Promise<PaymentCredential> {
  const type = source?.payment_method_type;
  if (!type) throw new ClientError('payment_method_type cannot be null for the funding source in use.');
  const kind = getMethodByPaymentMethodType(type);
  if (!kind) throw cannotBeCharged(`Nothing can be charged to ${type}.`);
  const field = kind.purchaseCredential;
  if (!field) return {};
  if (field === 'BTPaymentNonce') {
    const approved = await openPaySheet();
    if (!approved) throw new ClientError('The member has not paid on the phone’s sheet.');
    const { nonce, billingContact } = approved;
    return { BTPaymentNonce: nonce, BTBilling: billingContact as Json, BTInstrumentType: type };
  }
  if (!source[field]) throw cannotBeCharged(`The funding source has no ${field}.`);
  const credential = { [field]: source[field] };
  if (field !== 'bankAccountId') return credential;
  const backup = backupOf(store.getState(), transactionType);
  // A shop charges a one-time card later, when nobody can be asked for another source.
  const isWelcome = transactionType === 'VIRTUAL_CARD' && isValidBackup(backup);
  return source.backupPaymentMethodRequired || isWelcome
    ? { ...credential, bankCardId: backup.bankCardId }
    : credential;
}

/** By which the fraud checks know the phone. */
export async function deviceMarks(getDeviceCollector: () => Promise<string | null>) {
  const [BTDeviceData, rskfdToken] = await Promise.all([getDeviceCollector(), getRiskifiedDeviceID()]);
  return { BTDeviceData, rskfdToken };
}
