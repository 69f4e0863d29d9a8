import { milestoneActivation, rewardTypeEnum } from '@/constants/enums/challenges';
import type {
  ChallengeMilestone,
  EarnBadge,
  MilestoneData,
  SmallCardChallengeData,
  TopChallengeRow,
  UserChallenge,
} from '@/store/records/challenges';
import { mapChallengeDetails, withDate } from './mapChallengeDetails';
import { actionOf, familyOf } from './milestoneTypes';

const isDone = ({ status }: Pick<ChallengeMilestone, 'status'>) => status === 'COMPLETED';

/** In per cent. A goal of nothing is never neared. */
const share = (part: number, whole: number) => (whole > 0 ? (part / whole) * 100 : 0);

const ownPicture = ['SET_BIRTHDAY', 'LINK_BANK_ACCOUNT', 'KYC_COMPLETE', 'ADD_CARD_TO_WALLET'];

/** A row for each milestone, as pages and sliders show it. */
export function toMilestonesData(challenge: UserChallenge): MilestoneData[] {
  const details = mapChallengeDetails(challenge);
  const { theme, rewardType, challengeIsLocked, challengeIsUpComing } = details;
  return details.milestones.map((milestone): MilestoneData => {
    const { status, milestoneId, name: _, challengeProgressId: __, ...shown } = milestone;
    const { type, goal, reward, merchantByMerchantId } = milestone;
    const { milestoneType, isBrandMilestone, title } = familyOf(type);
    const current = milestone.current && goal != null ? Math.min(milestone.current, goal) : milestone.current;
    const isCompleted = isDone(milestone);
    const isExpired = status === 'EXPIRED';
    const isTall = rewardType === rewardTypeEnum.VOUCHER;
    const badge: EarnBadge = { theme, isTall, reward, rewardType, isCompleted, isExpired };
    const isCash = rewardType === rewardTypeEnum.CASH;
    return {
      ...shown,
      id: milestoneId,
      current,
      theme,
      registrationLeftLabel: type && ownPicture.includes(type) ? type : undefined,
      leftLabel: !isCompleted,
      progress: goal == null ? undefined : Math.round(share(current ?? 0, goal)),
      topRightLabel: isCash && badge,
      rightLabel: !isCash && badge,
      isCompleted,
      isExpired,
      shouldShowProgressBar: !isCompleted && !challengeIsLocked && !challengeIsUpComing,
      action: actionOf(type),
      challengeIsLocked,
      challengeIsUpComing,
      isBrandMilestone,
      milestoneType,
      detailPageProgressBarTitle: title({
        current: current ?? 0,
        goal: goal ?? 0,
        merchant: merchantByMerchantId?.name ?? 'merchant',
      }),
    };
  });
}

/** An amount as the phone's region groups it. */
export const rewardText = (reward: number | null | undefined) => (reward ?? 0).toLocaleString();

const formats = new Map<number, Intl.NumberFormat>();

/** A format takes far longer to make than to use, and a member's challenges name some hundred amounts. */
function formatWith(digits: number): Intl.NumberFormat {
  const known = formats.get(digits);
  if (known) return known;
  const made = new Intl.NumberFormat(undefined, {
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  formats.set(digits, made);
  return made;
}

/** "$1,000", and "$12.50" where there are cents. */
export function rewardDollars(reward: number | null | undefined): string {
  const dollars = Number(reward ?? 0);
  return `$${formatWith(Number.isInteger(dollars) ? 0 : 2).format(dollars)}`;
}

function rewardLine({ reward, rewardType, status }: UserChallenge): string {
  const amount = rewardDollars(reward);
  switch (rewardType) {
    case rewardTypeEnum.CASH:
      if (status === 'COMPLETED') return `${amount} EARNED`;
      return status === 'EXPIRED' ? amount : `EARN ${amount}`;
    case rewardTypeEnum.VOUCHER:
      return `${rewardText(reward)} ${reward === 1 ? 'BOOST' : 'BOOSTS'}`;
    case rewardTypeEnum.GIFT_CARD_PREPAYMENT:
      return `${amount} BONUS`;
    default:
      return '';
  }
}

/** The parts of a small card's bar: one for all when only the end pays, else one for each milestone. */
function segmentsOf(challenge: UserChallenge): SmallCardChallengeData['milestones'] {
  const { theme, milestones, challengeIsLocked } = mapChallengeDetails(challenge);
  if (challengeIsLocked) return [{ percentComplete: 0, isComplete: false }];
  if (challenge.payoutOnChallengeComplete) {
    const percentComplete = Math.round(share(milestones.filter(isDone).length, milestones.length));
    const isComplete = percentComplete === 100;
    const { reward, rewardType } = challenge;
    const ToYouMilestoneCard = { theme, isTall: false, reward, rewardType, isCompleted: isComplete };
    return [{ percentComplete, isComplete, ToYouMilestoneCard }];
  }
  if (!challenge.payoutOnMilestoneComplete) return [];
  return milestones.map((milestone) => {
    const isComplete = isDone(milestone);
    const reached = Math.round(share(milestone.current ?? 0, milestone.goal ?? 0));
    return { isComplete, percentComplete: isComplete ? 100 : reached };
  });
}

function descriptionOf({ status, updatedAt, endDate, instructions }: UserChallenge) {
  if (status === 'COMPLETED') return withDate('Completed', updatedAt);
  return status === 'EXPIRED' ? withDate('Expired', endDate) : instructions;
}

/** What a card in a list of challenges shows. */
export function toSmallCardChallengeData(challenge: UserChallenge): SmallCardChallengeData {
  const { status, startDate, endDate } = challenge;
  return {
    milestones: segmentsOf(challenge),
    label: rewardLine(challenge),
    title: challenge.displayName,
    description: descriptionOf(challenge),
    isNew: status !== 'LOCKED' && !!challenge.isNew,
    startsAt: startDate ? new Date(startDate) : undefined,
    endsAt: endDate ? new Date(endDate) : new Date(2100, 0, 1),
    isCompleted: status === 'COMPLETED',
    isExpired: status === 'EXPIRED',
    isLocked: status === 'LOCKED',
    isUpComing: status === 'UPCOMING',
  };
}

/** Adds to a challenge what pages and cards show of it. */
export function detailShowChallenge(challenge: UserChallenge): UserChallenge {
  const milestonesData = toMilestonesData(challenge);
  const isBrandChallenge = milestonesData.every(
    ({ isBrandMilestone, merchantId }) => isBrandMilestone && merchantId === milestonesData[0]?.merchantId,
  );
  return {
    ...challenge,
    isBrandChallenge,
    milestonesData,
    smallCardChallengeData: toSmallCardChallengeData(challenge),
  };
}

/** The progress rows of the top challenge's card. Without a challenge there are none. */
export function getTopChallengeData(challenge: UserChallenge): TopChallengeRow[] {
  const {
    reward,
    rewardType,
    challengeId,
    challengeMilestonesByChallengeIdList: milestones = [],
  } = challenge;
  if (challenge.milestoneActivation === milestoneActivation.SIMULTANEOUS) {
    const progress = share(milestones.filter(isDone).length, milestones.length);
    return [{ id: challengeId, progress, rightLabel: { reward, rewardType } }];
  }
  if (challenge.milestoneActivation !== milestoneActivation.SEQUENTIAL) return [];
  const isTall = milestones.length > 1;
  return milestones
    .filter((milestone) => !isDone(milestone))
    .map((milestone): TopChallengeRow => {
      const badge = { isTall, rewardType, reward: milestone.reward };
      const isBesideTitle = isTall && rewardType === rewardTypeEnum.CASH;
      return {
        id: milestone.milestoneId,
        progress: share(milestone.current ?? 0, milestone.goal ?? 0),
        ...(isTall && { title: milestone.name, shortDescription: milestone.shortDescription }),
        ...(isBesideTitle ? { topRightLabel: badge } : { rightLabel: badge }),
      };
    });
}

export const useDetailShowChallenge = () => detailShowChallenge;
export const useGetTopChallengeData = () => getTopChallengeData;
