/** What amount pages show of their limits. */

export { AllTransactionLimitsModal } from './AllTransactionLimitsModal';
export { TransactionLimit } from './TransactionLimit';
