import { ArgumentsErrorCode } from './backend/argumentsErrorCode';
import { AuthErrorCode } from './backend/authErrorCode';
import { BankAccountErrorCode } from './backend/bankAccountErrorCode';
import { BankCardErrorCode } from './backend/bankCardErrorCode';
import { BraintreeErrorCode } from './backend/braintreeErrorCode';
import { CashbackVoucherErrorCode } from './backend/cashbackVoucherErrorCode';
import { GenericErrorCode } from './backend/genericErrorCode';
import { MerchantErrorCode } from './backend/merchantErrorCode';
import { PaymentErrorCode } from './backend/paymentErrorCode';
import { PaymentGatewayErrorCode } from './backend/paymentGatewayErrorCode';
import { UserErrorCode } from './backend/userErrorCode';

/** The backend's codes that the app names. It may send others: those are handled by their record alone. */
export const BackendErrorCode = {
  Arguments: ArgumentsErrorCode,
  Auth: AuthErrorCode,
  BankAccount: BankAccountErrorCode,
  BankCard: BankCardErrorCode,
  Braintree: BraintreeErrorCode,
  CashbackVoucher: CashbackVoucherErrorCode,
  Generic: GenericErrorCode,
  Merchant: MerchantErrorCode,
  Payment: PaymentErrorCode,
  PaymentGateway: PaymentGatewayErrorCode,
  User: UserErrorCode,
} as const;
