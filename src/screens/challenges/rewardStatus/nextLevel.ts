import type { ImageSourcePropType } from 'react-native';
import { missingTo, picturesOf } from '@/components/challenges/rewardLevels';
import { nextYear, type RewardStatusSummary } from '@/hooks/challenges/rewardStatus';
import { formatCurrency, roundToCents } from '@/utils/money';

interface NextLevelInput
  extends Pick<
    RewardStatusSummary,
    'currentYearRewardLevelName' | 'isMaintainingStatus' | 'isMaintainingStatusInProgress'
  > {
  /** Of the level that is worked on. Missing when there is none. */
  goal?: number;
  current?: number;
}

interface NextLevelTexts {
  image: ImageSourcePropType;
  coin: ImageSourcePropType;
  spentText?: string;
  remainingText?: string;
  howToText: string;
}

/** By the level reached this year. */
const nextLevels: Record<string, string> = { silver: 'Gold', gold: 'Platinum' };

/** What the page says of the next level, to the cent. */
export function getSubCardPropertiesForRewardLevel({
  currentYearRewardLevelName: yearsLevel,
  goal,
  current = 0,
  isMaintainingStatus,
  isMaintainingStatusInProgress,
}: NextLevelInput): NextLevelTexts {
  const level = nextLevels[yearsLevel] ?? 'Silver';
  const verb = isMaintainingStatusInProgress ? 'maintain' : 'unlock';
  const span = isMaintainingStatus
    ? ` ${isMaintainingStatusInProgress ? 'through' : 'for'} ${nextYear()}`
    : '';
  const look = { image: picturesOf(level.toLowerCase()).pile, coin: picturesOf(yearsLevel).coin };
  if (goal === undefined) return { ...look, howToText: `Start spending to ${verb} ${level}${span}` };

  const missing = missingTo(goal, current);
  // Parts of a cent are cut, but on the way to Platinum they are rounded.
  const shown = (amount: number) => formatCurrency(yearsLevel === 'gold' ? roundToCents(amount) : amount);
  return {
    ...look,
    spentText: `${shown(current)} spent this year`,
    remainingText: `${shown(missing)} remaining`,
    howToText: `Spend ${formatCurrency(missing)} more to ${verb} ${level}${span}`,
  };
}
