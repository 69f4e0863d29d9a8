import type { LedgerState } from './balances.ts';
import type { BankAccountsState } from './bankAccounts.ts';
import { bankAccountsOf } from './bankAccounts.ts';
import { DAY_MS } from './days.ts';
import { type EarningsState, payBonus } from './earnings.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';

const PAYS_CENTS = 500;
const OPEN_DAYS = 30;

/**
 * The app opens a step when the one before it is done. What a phone asks for, and its owner may refuse, therefore comes
 * last, and the birthday, which is known since the sign-up, first. Whoever has allowed notifications is asked for the
 * location alone.
 */
const steps = [
  ['SET_BIRTHDAY', 'Add your birthday', 'There may be a present.'],
  ['LINK_BANK_ACCOUNT', 'Link your bank', 'Pay straight from your bank.'],
  ['LEARN_TO_EARN', 'Learn to earn', 'See how cashback works.'],
  ['BUILD_CREDIT', 'Build your credit', 'Let your spending count.'],
  ['KYC_COMPLETE', 'Confirm who you are', 'Lift the limits on your account.'],
  ['ADD_CARD_TO_WALLET', 'Pay with your phone', 'Add a card to your wallet.'],
  ['SHARE_CONTACTS', 'Find your friends', 'See who already earns with you.'],
  ['PUSH_NOTIFICATION', 'Turn on notifications', 'Know at once when you earn.'],
  ['LOCATION_AND_PUSH', 'Share your location', 'Hear about cashback while you are in the store.'],
] as const;

type Step = (typeof steps)[number][0];

/** The phone alone knows these; the others are facts of the backend, whatever the app says. */
const reportedByTheApp: readonly string[] = [
  'LOCATION_AND_PUSH',
  'SHARE_CONTACTS',
  'PUSH_NOTIFICATION',
  'LEARN_TO_EARN',
];

type State = BankAccountsState & EarningsState & LedgerState;

function isDone(world: State, member: Member, step: Step): boolean {
  if (member.setUpSteps.includes(step)) return true;
  if (step === 'LINK_BANK_ACCOUNT') return bankAccountsOf(world, member).length > 0;
  if (step === 'KYC_COMPLETE') return member.kycStatus.startsWith('PASS');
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

export function reportStep(member: Member, step: string): void {
  if (reportedByTheApp.includes(step)) noteStep(member, step as Step);
}

/** As if the member had taken the next open step, or all of them. */
export function takeSteps(world: State, member: Member, all: boolean): void {
  const open = steps.filter(([step]) => !isDone(world, member, step)).map(([step]) => step);
  for (const step of all ? open : open.slice(0, 1)) {
    if (step === 'KYC_COMPLETE') member.kycStatus = 'PASS';
    else if (step === 'SET_BIRTHDAY') member.dateOfBirth = '1990-05-17T00:00:00.000Z';
    else noteStep(member, step);
  }
}

const endOf = (member: Member) => new Date(Date.parse(member.createdAt) + OPEN_DAYS * DAY_MS);

/** Pays once, when the last step is done in time. */
export function payWhenComplete(world: State, member: Member): void {
  if (member.setUpPaidAt || endOf(member).getTime() < Date.now()) return;
  if (!steps.every(([step]) => isDone(world, member, step))) return;
  member.setUpPaidAt = new Date().toISOString();
  const { accountId } = member;
  // As cash: a newcomer's rewards are still locked.
  payBonus(world, { accountId, type: 'Account Setup', category: 'CHALLENGE', cents: PAYS_CENTS }, 'cash');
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
    challengeProgressesByUserChallengeIdList: steps.map(([type, title, shortDescription], index) => {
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
    }),
  };
}
