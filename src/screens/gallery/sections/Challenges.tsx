/*
 * Shows reward labels, progress cards and small challenge cards in their various states. The data
 * is fixed: short tables pair a label with a few differing fields, and the page spreads those
 * fields over common ones while rendering. The labels cover each pairing of reward and state,
 * whereas the small cards apply one change at a time to a base challenge. The page is handed to
 * WithRoutes, which renders it.
 */
import { ScrollView } from 'react-native';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { EarnLabel } from '@/components/challenges/EarnLabel';
import { ProgressCard } from '@/components/challenges/ProgressCard';
import { AccountSetupProgressCard } from '@/screens/challenges/AccountSetupProgressCard';
import { SmallChallengeCard } from '@/screens/challenges/SmallChallengeCard';
import type { EarnBadge, SmallCardChallengeData } from '@/store/records/challenges';
import { Group, Specimen } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

/**
 * The tuple type is spelled out because an inferred one would widen rewardType to string and turn
 * each pair into a loose array.
 */
const rewards: [string, EarnBadge][] = [
  ['cash', { rewardType: 'CASH', reward: 12.5 }],
  ['gift card', { rewardType: 'GIFT_CARD_PREPAYMENT', reward: 10 }],
  ['boosts', { rewardType: 'VOUCHER', reward: 3 }],
  ['tall boosts', { rewardType: 'VOUCHER', reward: 3, isTall: true }],
];
/**
 * These carry only flags and no reward fields, so spreading one over a reward adds a state without
 * replacing the amount or the type.
 */
const states: [string, EarnBadge][] = [
  ['open', {}],
  ['earned', { isCompleted: true }],
  ['run out', { isExpired: true }],
];

const cash: EarnBadge = { theme: 'dual6', rewardType: 'CASH', reward: 3 };
const boosts: EarnBadge = { theme: 'multi1', rewardType: 'VOUCHER', reward: 1, isTall: true };

/**
 * The base is open and new, with all four state flags false. Months in the Date constructor count
 * from zero, so 5 means June, at midnight local time.
 */
const smallCard: SmallCardChallengeData = {
  milestones: [
    { percentComplete: 100, isComplete: true },
    { percentComplete: 40, isComplete: false },
  ],
  label: 'EARN $7',
  description: 'Pay with Zelto at any brand',
  isNew: true,
  endsAt: new Date(2024, 5, 1),
  isCompleted: false,
  isExpired: false,
  isLocked: false,
  isUpComing: false,
};
/**
 * Partial lets an entry name just what differs. The merge is shallow, so the milestones of 'Done'
 * replace the base list entirely, leaving one finished milestone instead of two. Titles serve as
 * keys and must differ.
 */
const smallCards: [title: string, state: Partial<SmallCardChallengeData>][] = [
  ['New', {}],
  ['Done', { isCompleted: true, milestones: [{ percentComplete: 100, isComplete: true }] }],
  ['Locked', { isLocked: true }],
  ['Upcoming', { isUpComing: true }],
  ['Run out', { isExpired: true }],
];

/**
 * Four rewards times three states give twelve labels, with keys such as 'cash earned'. Order
 * matters in the spreads: later fields win, so a state's fields override those of the base card.
 */
const Cards = () => (
  <ScrollView>
    <Group row title="Rewards">
      {rewards.flatMap(([label, reward]) =>
        states.map(([state, badge]) => (
          <Specimen key={`${label} ${state}`} label={`${label}, ${state}`}>
            <EarnLabel theme="dual6" {...reward} {...badge} />
          </Specimen>
        )),
      )}
    </Group>
    <Group title="Milestones">
      <ProgressCard
        theme="dual6"
        title="Shop at three brands"
        instructions="Pay with Zelto at any brand"
        progress={33}
        reward={3}
        payoutOnMilestoneComplete
        topRightLabel={cash}
      />
      <ProgressCard
        theme="multi1"
        title="Make a purchase"
        instructions="Done without a reward of its own"
        isCompleted
        shouldShowProgressBar={false}
        rightLabel={boosts}
      />
      <ProgressCard
        theme="multi1"
        title="Pay with Zelto twice"
        instructions="Pay with Zelto at any brand"
        progress={50}
        reward={1}
        payoutOnMilestoneComplete
        rightLabel={boosts}
      />
    </Group>
    <Group title="Steps of the account set-up">
      <AccountSetupProgressCard title="Add your birthday" registrationLeftLabel="SET_BIRTHDAY" isCompleted />
      <AccountSetupProgressCard title="Link your bank account" registrationLeftLabel="LINK_BANK_ACCOUNT" />
      <AccountSetupProgressCard title="Learn to earn" isUpcoming />
    </Group>
    <Group row title="Small cards">
      {smallCards.map(([title, state]) => (
        <SmallChallengeCard key={title} theme="multi2" challenge={{ ...smallCard, title, ...state }} />
      ))}
    </Group>
    <Group title="Refer a friend">
      <ReferBannerCard />
    </Group>
  </ScrollView>
);

export const Challenges = () => <WithRoutes Page={Cards} />;
