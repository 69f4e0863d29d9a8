import { type PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import type { FundingSourceOption, Obstacle, PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { updateACHAddress } from '../addresses/useUserAddress';
import type { ReturnRoute } from '../app/returnRoute';
import { isToldOfChoice, obstacleLabels, obstaclesTo } from './obstacles';

/** Where a member mends what keeps a source from paying. Nothing where they can do nothing about it. */
export function mendingOf(
  source: PaymentMethod,
  obstacle: Obstacle | undefined,
  returnRoute?: ReturnRoute,
): (() => void) | undefined {
  if (obstacle === 'NO_ADDRESS') return () => updateACHAddress(source);
  if (obstacle !== 'LOGIN_EXPIRED' && obstacle !== 'LOGIN_BROKEN') return undefined;
  const { bankInstitutionAuthId } = source;
  return () => void NavigationService.navigate('ACHIntroduction', { bankInstitutionAuthId, returnRoute });
}

/** What an option says that cannot be chosen, and what a press on these words does. */
export const restrictionBy = (
  source: PaymentMethod,
  obstacle: Obstacle | undefined,
): Pick<FundingSourceOption, 'label' | 'labelAction'> => ({
  label: (obstacle && obstacleLabels[obstacle]) ?? null,
  labelAction: mendingOf(source, obstacle),
});

interface BankState {
  loginExpired?: boolean;
  hasAddress?: boolean;
  isBankAccountDisabledByUser?: boolean;
}

/** The same for a source by itself, whatever it is to pay. Of a bank its state may be given, which then holds over its record. */
export function getPaymentMethodLabelRestriction(
  payment_method_type: PaymentMethodType,
  source: PaymentMethod,
  bank?: BankState,
) {
  const transactionType = TransactionType.GIFT_CARD;
  const tier1Spent = store.getState().user.user.totalTier1LimitSpent;
  const state = bank && {
    bank: { loginExpired: bank.loginExpired },
    address: bank.hasAddress ? { addressId: 'known' } : null,
    status: bank.isBankAccountDisabledByUser ? 'DISABLED' : null,
  };
  const [obstacle] = obstaclesTo(
    { ...source, ...state, payment_method_type },
    { transactionType, brokenLogins: [], tier1Spent },
  ).filter((each) => !isToldOfChoice(each, transactionType));
  return { ...restrictionBy(source, obstacle), isDisabled: !!obstacle };
}
