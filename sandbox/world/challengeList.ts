/*
 * Holds the catalogue of challenges and the lookups into it. Each one is written as a short line,
 * and recordOf fills in defaults, ids and texts once, when the module loads. The finished records
 * are shared by every account: how far an account has come is kept in its runs in challenges.ts,
 * which refer to a record by its id.
 */
import { Refusal } from '../refusal.ts';
import { seedId } from './ids.ts';
import { merchantNamed } from './merchants.ts';

export type Audience = 'REGISTRATION' | 'INFLUENCER' | 'RESCUE' | 'SEASONAL' | 'LEADER' | 'SPEND';
/**
 * Decides where a reward goes, through the payers in challenges.ts. CASH is booked to the rewards
 * pocket and GIFT_CARD_PREPAYMENT to the giftCard pocket. For VOUCHER the amount is a number of
 * boosts, not dollars: a reward of 3 gives three boosts.
 */
export type RewardType = 'CASH' | 'VOUCHER' | 'GIFT_CARD_PREPAYMENT';

/** How a milestone counts: purchases, different shops, purchases or dollars at one shop, invitations. */
export type MilestoneType =
  | 'PURCHASE_COUNT'
  | 'MERCHANT_COUNT'
  | 'MERCHANT_TRANSACTION_COUNT'
  | 'PURCHASE_TOTAL_AT_MERCHANT'
  | 'INVITE_COUNT'
  | 'INVITEE_FIRST_PURCHASE';

/**
 * The target is in dollars for PURCHASE_TOTAL_AT_MERCHANT and a plain count otherwise. A milestone
 * without a reward gets 0, and nothing is paid for it.
 */
type MilestoneLine = [
  type: MilestoneType,
  target: number,
  title: string,
  more?: { shop?: string; reward?: number },
];

/**
 * What is written by hand for one challenge. Optional fields are best left out rather than set to
 * undefined, since a value given here replaces the default in recordOf.
 */
interface ChallengeLine {
  /** The service's own name for it. */
  name: string;
  /**
   * Also serves as the type of the bonus when the whole challenge pays; a milestone's bonus bears
   * the milestone's title.
   */
  displayName: string;
  audience: Audience;
  /**
   * SIMULTANEOUS unless given: one purchase can then count for several milestones. With SEQUENTIAL
   * a milestone counts only what came after the one before it was reached, so 'three_steps' takes
   * 1 + 3 + 5 = 9 purchases and pays 1 + 3 + 5 = 9 dollars.
   */
  activation?: 'SIMULTANEOUS' | 'SEQUENTIAL';
  rewardType?: RewardType;
  /** What the whole challenge pays at its end. Without it, the milestones pay. */
  reward?: number;
  color: string;
  picture?: string;
  description: string;
  /**
   * Without it, the title of the first milestone is used.
   */
  instructions?: string;
  /**
   * Left out, it becomes FINE_PRINT; null, as in 'plain', means that there is none.
   */
  fineprint?: string | null;
  /** The name of the challenge that has to be finished first. */
  after?: string;
  /**
   * The order matters: it sets ids, names and levels, the sequence of a SEQUENTIAL challenge, and
   * which entry of a gift's `done` belongs to which milestone.
   */
  milestones: MilestoneLine[];
}

const FINE_PRINT = 'Refunded purchases don’t count. Rewards are paid as soon as a purchase has gone through.';
/**
 * Goes into every record; a line cannot replace it.
 */
const TERMS =
  'Open to members in the United States whose account is in good standing. One reward per member. Zelto may end a challenge early and pays what was earned until then.';

/**
 * A line may name in `after` one that stands further down, as 'inner_circle' does, because the id
 * is derived from the name and not looked up. For the same reason a misspelled name raises no
 * error here: the challenge just stays locked.
 */
const lines: ChallengeLine[] = [
  {
    name: 'three_steps',
    displayName: 'Three steps to $9',
    audience: 'SPEND',
    activation: 'SEQUENTIAL',
    color: 'simple_2',
    picture: 'coins',
    description: 'Pay with Zelto three times over, and earn more with every step.',
    milestones: [
      ['PURCHASE_COUNT', 1, 'Make a purchase', { reward: 1 }],
      ['PURCHASE_COUNT', 3, 'Make three more', { reward: 3 }],
      ['PURCHASE_COUNT', 5, 'And another five', { reward: 5 }],
    ],
  },
  {
    name: 'around_town',
    displayName: 'Around town',
    audience: 'SPEND',
    reward: 12.5,
    color: 'multi3',
    picture: 'bag',
    description: 'Try new brands, and take it all home at the end.',
    milestones: [
      ['MERCHANT_COUNT', 3, 'Shop at three brands'],
      ['PURCHASE_COUNT', 5, 'Pay with Zelto five times'],
    ],
  },
  {
    name: 'cup_regular',
    displayName: 'Crumb & Cup regular',
    audience: 'SPEND',
    color: 'multi_2',
    picture: 'gift',
    description: 'Warm bread earns more for those who keep coming back.',
    milestones: [
      ['MERCHANT_TRANSACTION_COUNT', 3, 'Three visits to Crumb & Cup', { shop: 'Crumb & Cup', reward: 2 }],
      ['PURCHASE_TOTAL_AT_MERCHANT', 50, 'Spend $50', { shop: 'Crumb & Cup', reward: 5 }],
    ],
  },
  {
    name: 'tea_and_travel',
    displayName: 'Tea for the road',
    audience: 'SEASONAL',
    color: 'dual4',
    picture: 'plane',
    description: 'All that a weekend away needs.',
    milestones: [
      ['PURCHASE_TOTAL_AT_MERCHANT', 20, 'Spend $20 on tea', { shop: 'Kettle & Clove', reward: 2 }],
      ['PURCHASE_TOTAL_AT_MERCHANT', 50, 'Spend $50 on a bag', { shop: 'Wanderkit', reward: 5 }],
    ],
  },
  {
    name: 'boost_hunt',
    displayName: 'Boost hunt',
    audience: 'RESCUE',
    rewardType: 'VOUCHER',
    color: 'multi_1',
    picture: 'rocket',
    description: 'Boosts raise your cashback to as much as 25%.',
    milestones: [
      ['PURCHASE_COUNT', 2, 'Pay with Zelto twice', { reward: 1 }],
      ['MERCHANT_COUNT', 4, 'Shop at four brands', { reward: 3 }],
    ],
  },
  {
    name: 'bonus_card',
    displayName: 'A little on top',
    audience: 'SPEND',
    rewardType: 'GIFT_CARD_PREPAYMENT',
    reward: 10,
    color: 'dual2',
    picture: 'gift',
    description: 'A bonus that waits for your next gift card.',
    milestones: [['PURCHASE_COUNT', 4, 'Buy four gift cards']],
  },
  {
    name: 'leader_friends',
    displayName: 'Lead the way',
    audience: 'LEADER',
    activation: 'SEQUENTIAL',
    color: 'multi5',
    picture: 'crown',
    description: 'Your friends earn cashback, and so do you.',
    milestones: [
      ['INVITE_COUNT', 3, 'Three friends join', { reward: 15 }],
      ['INVITEE_FIRST_PURCHASE', 3, 'Three friends pay', { reward: 30 }],
    ],
  },
  {
    name: 'next_season',
    displayName: 'Ready for the season',
    audience: 'SEASONAL',
    color: 'multi9',
    picture: 'bag',
    description: 'It begins in a few days.',
    milestones: [['PURCHASE_COUNT', 2, 'Pay with Zelto twice', { reward: 4 }]],
  },
  {
    name: 'town_champion',
    displayName: 'Town champion',
    audience: 'SPEND',
    after: 'around_town',
    color: 'dual8',
    picture: 'crown',
    description: 'For those who know every shop.',
    milestones: [
      ['MERCHANT_COUNT', 6, 'Shop at six brands', { reward: 10 }],
      ['PURCHASE_COUNT', 10, 'Pay with Zelto ten times', { reward: 15 }],
    ],
  },
  {
    name: 'inner_circle',
    displayName: 'Inner circle',
    audience: 'INFLUENCER',
    after: 'first_circle',
    color: 'dual10',
    picture: 'crown',
    description: 'For those with many friends.',
    milestones: [['INVITE_COUNT', 10, 'Ten friends join', { reward: 50 }]],
  },
  {
    name: 'first_circle',
    displayName: 'First circle',
    audience: 'INFLUENCER',
    color: 'dual10',
    description: 'Bring your first friends.',
    milestones: [['INVITE_COUNT', 5, 'Five friends join', { reward: 25 }]],
  },
  {
    name: 'first_week',
    displayName: 'First week',
    audience: 'SPEND',
    reward: 5,
    color: 'simple2',
    picture: 'coins',
    description: 'A good start.',
    milestones: [['PURCHASE_COUNT', 2, 'Pay with Zelto twice']],
  },
  {
    name: 'rocket_start',
    displayName: 'Rocket start',
    audience: 'SPEND',
    rewardType: 'VOUCHER',
    reward: 1,
    color: 'multi1',
    picture: 'rocket',
    description: 'One purchase, one boost.',
    milestones: [['PURCHASE_COUNT', 1, 'Make a purchase']],
  },
  {
    name: 'birthday_bonus',
    displayName: 'Birthday bonus',
    audience: 'SEASONAL',
    rewardType: 'GIFT_CARD_PREPAYMENT',
    reward: 5,
    color: 'dual2',
    picture: 'gift',
    description: 'Something for the year to come.',
    milestones: [['PURCHASE_COUNT', 1, 'Make a purchase']],
  },
  {
    name: 'long_weekend',
    displayName: 'Long weekend',
    audience: 'SEASONAL',
    color: 'multi9',
    picture: 'plane',
    description: 'Three days, three purchases.',
    milestones: [
      ['PURCHASE_COUNT', 3, 'Pay with Zelto three times', { reward: 3 }],
      ['MERCHANT_COUNT', 3, 'Shop at three brands', { reward: 3 }],
    ],
  },
  {
    name: 'plain',
    displayName: 'Just because',
    audience: 'SPEND',
    color: 'dual6',
    fineprint: null,
    description: 'No hurry: this one stays.',
    milestones: [['PURCHASE_COUNT', 20, 'Pay with Zelto 20 times', { reward: 20 }]],
  },
];

/**
 * The name is all that the id depends on, so renaming a challenge gives it another id, while its
 * display name can change freely.
 */
const idOf = (name: string) => seedId(`challenge ${name}`);

function hintFor(type: MilestoneType, shop?: string): string {
  // The prefix covers both INVITE_COUNT and INVITEE_FIRST_PURCHASE.
  if (type.startsWith('INVIT')) return 'Share your invitation';
  return `Pay with Zelto at ${shop ?? 'any brand'}`;
}

/**
 * Defaults stand before the spread, so that the line can override them; what stands after it is
 * derived and wins. Milestones are numbered from 0 in the text behind their id but from 1 in name
 * and level: the second of 'tea_and_travel' comes from 'milestone 1 of tea_and_travel', is named
 * 'tea_and_travel_2' and has level 2. Level 0 would not work, since moveOn takes it for no level
 * given.
 */
const recordOf = ({ after, audience, picture, milestones, ...line }: ChallengeLine) => ({
  activation: 'SIMULTANEOUS' as const,
  rewardType: 'CASH' as const,
  fineprint: FINE_PRINT,
  instructions: milestones[0]?.[2],
  ...line,
  challengeId: idOf(line.name),
  audienceType: [audience],
  picture: picture && `challenge-${picture}.png`,
  termsAndConditions: TERMS,
  preRequisiteChallengeId: after ? idOf(after) : null,
  reward: line.reward ?? null,
  milestones: milestones.map(([type, target, title, { shop, reward = 0 } = {}], index) => ({
    milestoneId: seedId(`milestone ${index} of ${line.name}`),
    name: `${line.name}_${index + 1}`,
    type,
    target,
    title,
    reward,
    shortDescription: hintFor(type, shop),
    longDescription: `${title}, and the reward is yours.`,
    level: index + 1,
    merchantId: shop ? merchantNamed(shop).merchantId : null,
  })),
});

/**
 * Derived from recordOf, so a field added there shows up here by itself.
 */
export type Challenge = ReturnType<typeof recordOf>;
export type Milestone = Challenge['milestones'][number];

/**
 * Shops are resolved by merchantNamed at this point, while the module loads. Treat the records as
 * read-only, because a change to one would show in every run of it.
 */
export const challenges: Challenge[] = lines.map(recordOf);

/**
 * Gives undefined for an unknown id, and callers differ in what they make of it: startChallenge
 * refuses, definitionOf throws a plain Error.
 */
export const findChallenge = (challengeId: unknown) =>
  challenges.find((challenge) => challenge.challengeId === challengeId);

/**
 * For callers that hold a name, such as addRun with a gift. An unknown name ends in a 404 refusal,
 * so the result needs no check.
 */
export function challengeNamed(name: unknown): Challenge {
  const challenge = challenges.find((each) => each.name === name);
  if (!challenge) throw new Refusal(404, `No challenge ${name}.`);
  return challenge;
}
