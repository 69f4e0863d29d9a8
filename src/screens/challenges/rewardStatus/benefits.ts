/*
 * Holds the fixed content of the reward program: the benefits with their texts and pictures, and
 * the tiers of the consumer and business programs. Each benefit is one object that both the table
 * rows and the explained lists refer to, so that a row can be traced to its explanation by
 * identity. createTier turns a sorted list of rows and a count into a tier, once, when the module
 * loads. programOf then picks the tiers and benefits that belong together.
 */
import type { ImageSourcePropType } from 'react-native';
import { rewardStatusImages } from '@/components/images/challenges';

/** Where a benefit's "Learn more" leads: a page of the app, one of our web site by its path, or a shop by its name. */
export type LearnMore =
  { route: 'Royalties' | 'PartyLanding' | 'TabVoucher' } | { path: string } | { merchant: string };

export interface Benefit {
  title: string;
  text: string;
  picture: ImageSourcePropType;
  /**
   * Missing for benefits that have no page to lead to, such as beta and talks.
   */
  learnMore?: LearnMore;
}

/**
 * Also the merchant in the uber benefit below, so a change here changes where that benefit leads.
 */
export const UBER = 'Uber';

/**
 * Used by both programs, so an edit to the text shows in both.
 */
const royalties: Benefit = {
  title: 'Unlimited referral royalties',
  text: 'Unlock royalties on unlimited transactions. Valid immediately upon achieving Silver status and through December 31 of the following year. Available for Silver, Gold, and Platinum members.',
  picture: rewardStatusImages.Royalties,
  learnMore: { route: 'Royalties' },
};
const rates: Benefit = {
  title: 'Exclusive rate offers',
  text: 'Unlock higher cashback rates from our top brands. Available for both Gold and Platinum members.',
  picture: rewardStatusImages.ExclusiveRates,
  learnMore: { path: '/us/buy-more-earn-more/' },
};
const parties: Benefit = {
  title: 'Exclusive parties',
  text: 'Earn higher cashback rates at exclusive parties and feel like the VIP you are. Available for Platinum members only.',
  picture: rewardStatusImages.Parties,
  learnMore: { route: 'PartyLanding' },
};
const beta: Benefit = {
  title: 'Beta feature access',
  text: 'Be one of the first to test-drive the newest features on Zelto. Available for Platinum members only.',
  picture: rewardStatusImages.BetaFeature,
};
/**
 * Has no row in either table; its line is drawn from the tier's boosts number, and this object
 * serves as the explanation.
 */
const boosts: Benefit = {
  title: 'Extra boosts for 25% cashback',
  text: 'Unlock more boosts and earn up to an additional 25% cashback on future purchases. Available for both Gold and Platinum members.',
  picture: rewardStatusImages.Boosts,
  learnMore: { route: 'TabVoucher' },
};
/**
 * The amount in this text is written by hand. The table takes its figure from bonus in
 * consumerTiers, so the two have to be changed together.
 */
const bonus: Benefit = {
  title: '$10 bonus to use on Zelto',
  text: 'Get ten bucks to use on a gift card at any of our brands. Available for Platinum members only.',
  picture: rewardStatusImages.CashBonus,
};
const sidekick: Benefit = {
  title: 'Zelto Sidekick',
  text: 'Enjoy top-tier support with a dedicated Zelto account manager. Available for Silver, Gold, and Platinum members.',
  picture: rewardStatusImages.Sidekick,
  learnMore: { path: '/us/sidekicks/' },
};
const uber: Benefit = {
  title: '$50 Uber credit',
  text: 'Take your next ride on us with a $50 Uber credit. Available for both Gold and Platinum members.',
  picture: rewardStatusImages.UberCredit,
  learnMore: { merchant: UBER },
};
const talks: Benefit = {
  title: 'Private AMAs',
  text: 'Get invited to private virtual events. At the AMAs, we’ll preview upcoming features followed by the opportunity to ask our team questions. Available for both Gold and Platinum members.',
  picture: rewardStatusImages.AMA,
};
const features: Benefit = {
  title: 'Expanded features',
  text: 'Access additional capabilities to help you earn more cashback. Available for Platinum members only.',
  picture: rewardStatusImages.ExpandedFeatures,
};

/**
 * The order is significant: a pressed row is reported as an index into one of these lists. Every
 * benefit that a row of the program uses has to be in its list, or the index becomes -1.
 */
const consumerBenefits = [royalties, rates, parties, beta, boosts, bonus];
/**
 * The cash bonus is absent, in keeping with the business tiers, which set no bonus.
 */
const businessBenefits = [sidekick, royalties, rates, uber, talks, features, boosts, beta];

/** A line of the table that says which level gives what. It names the benefit more shortly than the page below does. */
interface TierRow {
  name: string;
  benefit: Benefit;
}

/**
 * Rows that both tables contain, at different places: beta is last in each, while royalties come
 * first for a consumer and second for a business.
 */
const common = {
  royalties: { name: 'Referral Royalties', benefit: royalties },
  rates: { name: 'Exclusive rates', benefit: rates },
  beta: { name: 'Beta feature access', benefit: beta },
};

export interface Tier {
  /**
   * Also identifies the tab and, in lower case, selects the picture, so it is more than a label.
   */
  name: 'Silver' | 'Gold' | 'Platinum';
  /**
   * Display text only; nothing here calculates with it.
   */
  spend: string;
  rows: (TierRow & { isIncluded: boolean })[];
  boosts: number;
  /** In dollars. Missing where no level gives one. */
  bonus?: number;
}

/**
 * What has to be written out for each tier; the rows are left to createTier.
 */
type Figures = Omit<Tier, 'rows'>;

/** Each level gives what the one below gives, and then some: the rows are sorted by the level that brings them. */
const createTier = (rows: TierRow[], count: number, figures: Figures): Tier => ({
  ...figures,
  rows: rows.map((row, index) => ({ ...row, isIncluded: index < count })),
});

/**
 * A new row has to go in at the level that brings it, and the counts below have to follow, since a
 * tier includes the first rows up to its count.
 */
const consumerRows: TierRow[] = [
  common.royalties,
  common.rates,
  { name: 'Exclusive parties', benefit: parties },
  common.beta,
];
const businessRows: TierRow[] = [
  { name: 'Zelto Sidekick', benefit: sidekick },
  common.royalties,
  common.rates,
  { name: '$50 Uber credit', benefit: uber },
  { name: 'Private AMAs', benefit: talks },
  { name: 'Expanded features', benefit: features },
  common.beta,
];

/**
 * With the counts 1, 2 and 4, Silver has royalties, Gold adds rates, and Platinum adds parties and
 * beta together. A bonus of 0 is given on purpose in the lower tiers: it keeps the line visible,
 * where undefined would remove it.
 */
const consumerTiers = [
  createTier(consumerRows, 1, { name: 'Silver', spend: '$100 annually*', boosts: 0, bonus: 0 }),
  createTier(consumerRows, 2, { name: 'Gold', spend: '$1,000 annually*', boosts: 5, bonus: 0 }),
  createTier(consumerRows, 4, { name: 'Platinum', spend: '$2,500 annually*', boosts: 10, bonus: 10 }),
];
/**
 * The counts 2, 5 and 7 mean that Silver has the sidekick and royalties, Gold adds rates, the Uber
 * credit and the AMAs, and Platinum adds the last two rows.
 */
const businessTiers = [
  createTier(businessRows, 2, { name: 'Silver', spend: '$10,000 annually*', boosts: 5 }),
  createTier(businessRows, 5, { name: 'Gold', spend: '$100,000 annually*', boosts: 10 }),
  createTier(businessRows, 7, { name: 'Platinum', spend: '$250,000 annually*', boosts: 25 }),
];

/** What the levels give, and the benefits in the order in which the page explains them. */
export const programOf = (isBusiness: boolean) => ({
  tiers: isBusiness ? businessTiers : consumerTiers,
  benefits: isBusiness ? businessBenefits : consumerBenefits,
  boosts,
  bonus,
});
