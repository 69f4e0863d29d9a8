/*
 * Decides by a milestone's type how its progress is worded, how it is classified and which screen
 * its button opens. The action table serves twice: it is looked up for the screen, and its keys,
 * less two, form the family of set-up steps. The other families take their keys from enums, and a
 * type that none of them has counts purchases.
 */
import {
  BrandChallengeMilestonePurchaseTotalType,
  BrandChallengeMilestoneTransactionCountType,
  InviteMilestoneType,
  MerchantCountMilestoneType,
  milestonesType,
} from '@/constants/enums/challenges';
import type { MilestoneAction } from '@/store/records/challenges';

/**
 * The key is the milestone's type. A new entry also joins the set-up steps, with a title such as
 * "0 of 1 step", unless it is taken out where setUpSteps is made. An entry without a title leaves
 * the button's wording to whoever uses it.
 */
const actions: Record<string, MilestoneAction> = {
  FIRST_PURCHASE: { navigateTo: 'TabPay', title: 'Pay now' },
  LOCATION_AND_PUSH: { navigateTo: 'GetPermissions', title: 'Enable' },
  NETWORK_GOAL: { navigateTo: 'SetGoalUserinputs', title: 'Set goal' },
  LINK_BANK_ACCOUNT: { navigateTo: 'ACHIntroduction', title: 'Link account' },
  PICK_FAVORITES: {
    navigateTo: 'PayMerchantsFullList',
    title: 'Pick five',
    params: { merchantsCategory: 'Pick five' },
  },
  SET_BIRTHDAY: { navigateTo: 'UpdateDateOfBirth' },
  LEARN_TO_EARN: { navigateTo: 'LearnToEarn' },
  SET_PREFERRED_ACCOUNT: {
    navigateTo: 'ACHIntroductionV2',
    params: { returnRoute: { route: 'ChallengeDetailPage' } },
  },
  BUILD_CREDIT: { navigateTo: 'BuildCredit' },
  KYC_COMPLETE: { navigateTo: 'MaximizeYourExperience' },
  SHARE_CONTACTS: { navigateTo: 'ContactAccountSetup' },
  PUSH_NOTIFICATION: { navigateTo: 'PushNotificationsPermission' },
  ADD_CARD_TO_WALLET: { navigateTo: 'DigitalWalletCards' },
};

/**
 * The merchant is used only in the titles of the two brand families.
 */
interface Progress {
  current: number;
  goal: number;
  merchant: string;
}

interface Family {
  /**
   * Only the keys are looked at, never the values.
   */
  types: object;
  /** How it is worked on in a shop or with friends. */
  milestoneType: milestonesType;
  isBrandMilestone: boolean;
  title: (progress: Progress) => string;
}

/**
 * The goal decides the plural, not the current count: "1 of 3 steps", but "0 of 1 step".
 */
const counted = ({ current, goal }: Progress, unit: string) =>
  `${current} of ${goal} ${unit}${goal > 1 ? 's' : ''}`;

/** Whatever else can be done for a challenge is done once, and without a shop. */
const { FIRST_PURCHASE: _, PICK_FAVORITES: __, ...setUpSteps } = actions;

/**
 * The first family that has the type wins, so the order matters should a type ever be in two of
 * them.
 */
const families: Family[] = [
  {
    types: setUpSteps,
    milestoneType: milestonesType.PURCHASE,
    isBrandMilestone: false,
    title: (progress) => counted(progress, 'step'),
  },
  {
    types: InviteMilestoneType,
    milestoneType: milestonesType.REFERRAL,
    isBrandMilestone: false,
    title: (progress) => counted(progress, 'qualified referral'),
  },
  {
    types: BrandChallengeMilestoneTransactionCountType,
    milestoneType: milestonesType.MERCHANT_PURCHASE,
    isBrandMilestone: true,
    title: (progress) => `${counted(progress, 'purchase')} at ${progress.merchant}`,
  },
  {
    types: BrandChallengeMilestonePurchaseTotalType,
    milestoneType: milestonesType.MERCHANT_PURCHASE,
    isBrandMilestone: true,
    // Amounts go in as they are, without rounding: 5 and 20 read "$5 of $20 spent at" the
    // merchant.
    title: ({ current, goal, merchant }) => `$${current} of $${goal} spent at ${merchant}`,
  },
  {
    types: MerchantCountMilestoneType,
    milestoneType: milestonesType.PURCHASE,
    isBrandMilestone: false,
    title: (progress) => counted(progress, 'brand'),
  },
];

/**
 * Kept out of the list because its empty types could match nothing; familyOf falls back to it by
 * name.
 */
const purchases: Family = {
  types: {},
  milestoneType: milestonesType.PURCHASE,
  isBrandMilestone: false,
  title: (progress) => counted(progress, 'purchase'),
};

/** What a milestone counts, by the backend's type of it. */
export const familyOf = (type: string | null | undefined): Family =>
  families.find(({ types }) => Object.hasOwn(types, type ?? '')) ?? purchases;

/** Where a milestone of this type is worked on. */
export const actionOf = (type: string | null | undefined): MilestoneAction =>
  actions[type ?? ''] ?? { navigateTo: 'Invite', title: 'Invite now' };
