import { CASH_BALANCE_DEPOSIT } from '@/constants/campaignNames';
import { useFirstAccess } from '../campaigns/useFirstAccess';

/** Whether deposits are open to the member. The end of the identity check may open them. */
export const useDepositAccess = (isKycVerified: boolean): boolean =>
  useFirstAccess(CASH_BALANCE_DEPOSIT, isKycVerified);
