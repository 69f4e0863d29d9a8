import { book, type LedgerState } from './balances.ts';
import type { BankAccountsState } from './bankAccounts.ts';
import { bankAccountsOf } from './bankAccounts.ts';
import { DAY_MS } from './days.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';

const PAYS_CENTS = 500;
const OPEN_DAYS = 30;

const steps = [
  ['LOCATION_AND_PUSH', 'Turn on reminders', 'Hear about cashback while you are in the store.'],
  ['LINK_BANK_ACCOUNT', 'Link your bank account', 'Pay straight from your bank.'],
  ['SHARE_CONTACTS', 'Find your friends', 'See who already earns with you.'],
  ['PUSH_NOTIFICATION', 'Turn on notifications', 'Know at once when you earn.'],
  ['KYC_COMPLETE', 'Confirm who you are', 'Lift the limits on your account.'],
] as const;

type Step = (typeof steps)[number][0];

/** The phone alone knows these; the others are facts of the backend, whatever the app says. */
const reportedByTheApp: readonly string[] = ['LOCATION_AND_PUSH', 'SHARE_CONTACTS', 'PUSH_NOTIFICATION'];

type State = BankAccountsState & LedgerState;

function isDone(world: State, member: Member, step: Step): boolean {
  if (step === 'LINK_BANK_ACCOUNT') return bankAccountsOf(world, member).length > 0;
  if (step === 'KYC_COMPLETE') return member.kycStatus.startsWith('PASS');
  return member.setUpSteps.includes(step);
}

export const setUpChallengeId = seedId('five_dollar_v2');

export function reportStep(member: Member, step: string): void {
  if (reportedByTheApp.includes(step) && !member.setUpSteps.includes(step)) member.setUpSteps.push(step);
}

const endOf = (member: Member) => new Date(Date.parse(member.createdAt) + OPEN_DAYS * DAY_MS);

/** Pays once, when the last step is done in time. */
export function payWhenComplete(world: State, member: Member): void {
  if (member.setUpPaidAt || endOf(member).getTime() < Date.now()) return;
  if (!steps.every(([step]) => isDone(world, member, step))) return;
  member.setUpPaidAt = new Date().toISOString();
  book(world, { accountId: member.accountId, pocket: 'cash', cents: PAYS_CENTS, reason: 'Account setup' });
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
      name: 'five_dollar_v2',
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
        status: done ? 'COMPLETED' : 'IN_PROGRESS',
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
