/*
 * Chooses the title, pictures and sentence for a reward level. Two levels play a part: the one
 * shown decides the title and the pile, while the one reached this year decides which level comes
 * next and what the sentence says. The amount in that sentence is the goal less what was spent,
 * never below zero.
 */
import type { ImageSourcePropType } from 'react-native';
import { nextYear, type RewardStatusSummary } from '@/hooks/challenges/rewardStatus';
import { addAmounts, formatCurrency } from '@/utils/money';
import { rewardStatusImages } from '../images/challenges';

interface LevelPictures {
  pile: ImageSourcePropType;
  coin: ImageSourcePropType;
}

const silver: LevelPictures = { pile: rewardStatusImages.PileSilver, coin: rewardStatusImages.CoinSilver };
const gold: LevelPictures = { pile: rewardStatusImages.PileGold, coin: rewardStatusImages.CoinGold };
const platinum: LevelPictures = {
  pile: rewardStatusImages.PilePlatinum,
  coin: rewardStatusImages.CoinPlatinum,
};
/**
 * The keys are lower case, so a level name has to be lowered before it is looked up.
 */
const pictures: Record<string, LevelPictures> = { silver, gold, platinum };

/** Whoever has no status sees the first one to reach. */
export const picturesOf = (level: string): LevelPictures => pictures[level] ?? silver;

/** What is missing to a goal, which may have been passed by now. */
export const missingTo = (goal: number, current: number) => Math.max(0, addAmounts(goal, -current));

/**
 * Silver has no entry: it gets its title from the fallback in getPropertiesForRewardLevel, as does
 * any name not listed here.
 */
const titles: Record<string, string> = {
  no_status: 'UNLOCK SILVER',
  gold: 'GOLD STATUS',
  platinum: 'PLATINUM STATUS',
};

interface RewardLevelInput
  extends Pick<
    RewardStatusSummary,
    'currentRewardLevelName' | 'currentYearRewardLevelName' | 'isMaintainingStatusInProgress'
  > {
  /** Of the level that is worked on. Missing when there is none. */
  goal?: number;
  current?: number;
}

interface RewardLevelTexts {
  title: string;
  image: ImageSourcePropType;
  nextLevel?: string;
  nextLevelIcon?: ImageSourcePropType;
  subTitle: string;
}

/** What the reward status card says. Its amount is in whole dollars. */
export function getPropertiesForRewardLevel({
  currentRewardLevelName: shownLevel,
  currentYearRewardLevelName,
  isMaintainingStatusInProgress: isMaintaining,
  goal,
  current = 0,
}: RewardLevelInput): RewardLevelTexts {
  // Lowered once here, since the comparison and the lookup below both expect lower case.
  const yearsLevel = currentYearRewardLevelName.toLowerCase();
  // The goal is rounded before the subtraction: 4999.6 with 1250 spent leaves 3750. Without a goal
  // the amount stays undefined, which selects the sentences that name no sum.
  const amount = goal === undefined ? undefined : formatCurrency(missingTo(Math.round(goal), current), 0);
  const look = {
    title: titles[shownLevel] ?? 'SILVER STATUS',
    image: picturesOf(shownLevel).pile,
  };
  // Nothing is left to reach in this case, so neither a next level nor a coin is returned.
  if (yearsLevel === 'platinum') {
    return { ...look, subTitle: `You have Platinum status through ${nextYear()}.` };
  }
  // Only silver and gold have a successor here. Any other level gives undefined and falls through
  // to the silver texts at the end.
  const next = { silver: 'Gold', gold: 'Platinum' }[yearsLevel];
  if (next) {
    const verb = isMaintaining ? 'maintain' : 'unlock';
    return {
      ...look,
      nextLevel: next,
      nextLevelIcon: isMaintaining ? undefined : picturesOf(next.toLowerCase()).coin,
      subTitle: amount
        ? `Spend ${amount} more this year to ${verb} ${next}.`
        : `Keep spending to ${verb} ${next}.`,
    };
  }
  // The silver coin is shown only to someone who holds a status and is not maintaining it. With no
  // status, the pile already shows silver through picturesOf.
  const hasNone = shownLevel === 'no_status';
  return {
    ...look,
    nextLevelIcon: isMaintaining || hasNone ? undefined : silver.coin,
    subTitle: silverLine(amount, isMaintaining, hasNone),
  };
}

/**
 * The missing amount is checked first, so the other sentences can rely on having one.
 */
function silverLine(amount: string | undefined, isMaintaining: boolean, hasNone: boolean) {
  if (!amount) return 'Start spending to unlock Silver status.';
  if (isMaintaining) return `Spend ${amount} more this year to maintain Silver.`;
  return hasNone
    ? `Spend ${amount} to unlock Silver status.`
    : `Spend ${amount} more this year to unlock Silver.`;
}
