import type { LedgerState } from './balances.ts';
import { DAY_MS } from './days.ts';
import { type EarningsState, payBonus } from './earnings.ts';
import { type FundingState, hasSource } from './funding.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';

const PAYS_CENTS = 500;
const OPEN_DAYS = 30;

/**
 * The app opens a step when the one before it is done. A newcomer's are those that everybody can take, on any phone and
 * whatever they allow it. The identity check comes last, since its answer can take days.
 */
const newcomersSteps = [
  ['SET_BIRTHDAY', 'Add your birthday', 'There may be a present.'],
  ['LINK_BANK_ACCOUNT', 'Add a way to pay', 'Your bank, or a card.'],
  ['BUILD_CREDIT', 'Build your credit', 'Let your spending count, or not.'],
  ['LEARN_TO_EARN', 'Learn to earn', 'See how cashback works.'],
  ['KYC_COMPLETE', 'Confirm who you are', 'Lift the limits on your account.'],
] as const;

/** The other kinds that the app knows. A phone may have no wallet, and its owner may refuse what these ask for. */
const otherSteps = [
  ['ADD_CARD_TO_WALLET', 'Pay with your phone', 'Add a card to your wallet.'],
  ['SHARE_CONTACTS', 'Find your friends', 'See who already earns with you.'],
  ['PUSH_NOTIFICATION', 'Turn on notifications', 'Know at once when you earn.'],
  ['LOCATION_AND_PUSH', 'Share your location', 'Hear about cashback while you are in the store.'],
] as const;

const everyStep = [...newcomersSteps, ...otherSteps];

const stepsOf = ({ hasEverySetUpStep }: Member) => (hasEverySetUpStep ? everyStep : newcomersSteps);

type Step = (typeof everyStep)[number][0];

/** The phone alone knows these; the others are facts of the backend, whatever the app says. */
const reportedByTheApp: readonly string[] = [
  'LOCATION_AND_PUSH',
  'SHARE_CONTACTS',
  'PUSH_NOTIFICATION',
  'LEARN_TO_EARN',
];

type State = FundingState & EarningsState & LedgerState;

function isDone(world: State, member: Member, step: Step): boolean {
  if (member.setUpSteps.includes(step)) return true;
  if (step === 'LINK_BANK_ACCOUNT') return hasSource(world, member.accountId);
  if (step === 'SET_BIRTHDAY') return member.dateOfBirth !== null;
  return false;
}

/** The service's own name for it. */
export const SET_UP_CHALLENGE = 'five_dollar_v2';
export const setUpChallengeId = seedId(SET_UP_CHALLENGE);

/** The backend itself has seen that a step was taken. */
export function noteStep(member: Member, step: Step): void {
  if (!member.setUpSteps.includes(step)) member.setUpSteps.push(step);
}

/** Whoever has proven who they are still has to say so: the step counts by its report, and only from then on. */
export function reportStep(member: Member, step: string): void {
  const isProven = step === 'KYC_COMPLETE' && member.kycStatus.startsWith('PASS');
  if (isProven || reportedByTheApp.includes(step)) noteStep(member, step as Step);
}

/** As if the member had taken the next open step, or all of them. */
export function takeSteps(world: State, member: Member, all: boolean): void {
  const open = stepsOf(member)
    .filter(([step]) => !isDone(world, member, step))
    .map(([step]) => step);
  for (const step of all ? open : open.slice(0, 1)) {
    if (step === 'KYC_COMPLETE') member.kycStatus = 'PASS';
    if (step === 'SET_BIRTHDAY') member.dateOfBirth = '1990-05-17T00:00:00.000Z';
    else noteStep(member, step);
  }
}

const endOf = (member: Member) => new Date(Date.parse(member.createdAt) + OPEN_DAYS * DAY_MS);

/** Pays once, when the last step is done in time. */
export function payWhenComplete(world: State, member: Member): void {
  if (member.setUpPaidAt || endOf(member).getTime() < Date.now()) return;
  if (!stepsOf(member).every(([step]) => isDone(world, member, step))) return;
  member.setUpPaidAt = new Date().toISOString();
  const { accountId } = member;
  payBonus(world, { accountId, type: 'Account Setup', category: 'CHALLENGE', cents: PAYS_CENTS });
}

/** The member's own run of the challenge, as the app reads it. */
export function setUpChallengeOf(world: State, member: Member) {
  const isOver = endOf(member).getTime() < Date.now();
  return {
    userChallengeId: seedId(`set-up of ${member.userId}`),
    challengeId: setUpChallengeId,
    status: member.setUpPaidAt ? 'COMPLETED' : isOver ? 'EXPIRED' : 'IN_PROGRESS',
    accountId: member.accountId,
    seatId: null,
    startDate: member.createdAt,
    endDate: endOf(member).toISOString(),
    challengeByChallengeId: {
      challengeId: setUpChallengeId,
      audienceType: ['REGISTRATION'],
      name: SET_UP_CHALLENGE,
      milestoneActivation: 'SIMULTANEOUS',
      updatedAt: member.createdAt,
      reward: PAYS_CENTS / 100,
      rewardType: 'CASH',
      color: 'dual6',
      displayName: '$5 Account Setup',
      description: 'Set up your account and earn $5.',
      payoutOnChallengeComplete: true,
      payoutOnMilestoneComplete: false,
    },
    challengeProgressesByUserChallengeIdList: stepsOf(member).map(
      ([type, title, shortDescription], index) => {
        const done = isDone(world, member, type);
        return {
          challengeProgressId: seedId(`${type} of ${member.userId}`),
          milestoneId: seedId(type),
          current: done ? 1 : 0,
          target: 1,
          status: done ? 'COMPLETED' : isOver ? 'EXPIRED' : 'IN_PROGRESS',
          updatedAt: member.createdAt,
          challengeMilestoneByMilestoneId: {
            milestoneId: seedId(type),
            name: type.toLowerCase(),
            title,
            shortDescription,
            level: index + 1,
            type,
            rewardType: 'CASH',
          },
        };
      },
    ),
  };
}
