/*
 * Guards the app's own tables against drifting from the backend's package and from each other. A
 * failure here means that a value or member was changed on one side only.
 */
import { BackendConstants } from '@zelto/backend-constants';
import {
  BonusType,
  CardLinkedOfferCapType,
  CardLinkedOfferPromoStatus,
  CardLinkedOfferStatus,
  HomePageNextUpEnum,
  LimitsAndStats,
  Tier,
  TransactionLimitType,
  TransactionStatusType,
  TransactionType,
  VirtualCardStatus,
} from './appEnums';

test('tables that the app repeats are those of the backend', () => {
  const repeated = {
    CardLinkedOfferStatus,
    CardLinkedOfferPromoStatus,
    CardLinkedOfferCapType,
    VirtualCardStatus,
  };
  // toMatchObject allows the backend further tables and members, but each one repeated here must
  // exist there with the same value.
  expect(BackendConstants).toMatchObject(repeated);
});

test('limits speak of every kind of transaction and every period', () => {
  expect(LimitsAndStats.Type).toMatchObject(TransactionType);
  expect(LimitsAndStats.LimitType).toMatchObject(TransactionLimitType);
  // USER_SPEND belongs to the limits alone, which add it to the transaction types they spread.
  expect(TransactionType).not.toHaveProperty('USER_SPEND');
});

test('texts that the backend writes in its own way', () => {
  expect(TransactionStatusType.COMPLETE).toBe('AVAILABLE');
  expect(BonusType.PARTY).toBe('Zelto Party');
  expect(HomePageNextUpEnum.NEXT_MILESTONE).toBe('NEXT MILESTONE');
  expect(Tier.TIER_1).toBe(1);
});
