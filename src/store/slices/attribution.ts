import { withoutLinkSecrets } from '@/utils/linkSecrets';
import { createReducer, replacer } from '../createReducer';

export const SET_GIFT_CARD_MERCHANT_ID = 'SET_GIFT_CARD_MERCHANT_ID';
export const RESET_GIFT_CARD_MERCHANT_ID = 'RESET_GIFT_CARD_MERCHANT_ID';
export const SET_BRANCH_PARAMS = 'SET_BRANCH_PARAMS';

const textNames = [
  'referral_link_id',
  'account_avatar_url',
  'business_name',
  'firstName',
  'lastName',
  'seat_id',
  'user_full_name',
] as const;

/** The parameters of an invitation link. */
export interface Referral extends Partial<Record<(typeof textNames)[number], string | null>> {
  [parameter: string]: unknown;
}

/** What links brought along, waiting until it can be used. */
export interface AttributionState {
  referralId: string | null;
  referral: Referral | null;
  /** A party to open. */
  exclusiveRateId: string | null;
  exclusiveRate: { exclusiveRateId?: string | null } | null;
  /** A merchant whose gift card to select. */
  giftCardMerchantId: string | null;
  /** The last link's parameters as one JSON text, for the sign-in portal. */
  branchParams: string | null;
}

const initialState = (): AttributionState => ({
  referralId: null,
  referral: null,
  exclusiveRateId: null,
  exclusiveRate: null,
  giftCardMerchantId: null,
  branchParams: null,
});

const replace = replacer<AttributionState>();

/** The slice is stored in clear and goes to the sign-in portal: a link may carry tokens, its copy here may not. */
const withoutSecrets = (referral: Referral | null): Referral | null =>
  referral && JSON.parse(withoutLinkSecrets(JSON.stringify(referral)));

/** Links bring numbers too, and what held a comma as the list of its parts. */
function textOfLink(value: unknown): string | null {
  if (Array.isArray(value)) return value.join(',');
  return typeof value === 'string' || typeof value === 'number' ? String(value) : null;
}

/** What the app reads of an invitation is text, however the link or an earlier version has told it. */
export const plainReferral = (referral: Referral | null): Referral | null =>
  referral && {
    ...referral,
    ...Object.fromEntries(
      textNames.filter((name) => name in referral).map((name) => [name, textOfLink(referral[name])]),
    ),
  };

export default createReducer(initialState, {
  SET_REFERRAL: (
    state,
    { referral, referralId }: { referral: Referral | null; referralId?: string | null },
  ) => ({
    ...state,
    referral: withoutSecrets(plainReferral(referral)),
    referralId: referralId || plainReferral(referral)?.referral_link_id || null,
  }),
  RESET_REFERRAL: (state) => ({ ...state, referral: null, referralId: null }),
  SET_REFERRAL_EXCLUSIVE_RATE: (
    state,
    {
      exclusiveRate,
      exclusiveRateId,
    }: { exclusiveRate?: AttributionState['exclusiveRate']; exclusiveRateId?: string | null },
  ) => ({
    ...state,
    exclusiveRate: exclusiveRate ?? null,
    exclusiveRateId: exclusiveRateId || exclusiveRate?.exclusiveRateId || null,
  }),
  RESET_REFERRAL_EXCLUSIVE_RATE: (state) => ({ ...state, exclusiveRate: null, exclusiveRateId: null }),
  [SET_GIFT_CARD_MERCHANT_ID]: replace('giftCardMerchantId'),
  [RESET_GIFT_CARD_MERCHANT_ID]: (state) => ({ ...state, giftCardMerchantId: null }),
  [SET_BRANCH_PARAMS]: (state, { branchParams }: { branchParams: string }) => ({
    ...state,
    branchParams: withoutLinkSecrets(branchParams),
  }),
});

export const setGiftCardMerchantId = (giftCardMerchantId: string) =>
  ({ type: SET_GIFT_CARD_MERCHANT_ID, giftCardMerchantId }) as const;
export const resetGiftCardMerchantId = () => ({ type: RESET_GIFT_CARD_MERCHANT_ID }) as const;
export const setBranchParams = (branchParams: string) => ({ type: SET_BRANCH_PARAMS, branchParams }) as const;
