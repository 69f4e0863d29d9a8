import { ProgressCard, type ProgressCardProps } from '@/components/challenges/ProgressCard';
import type { MilestoneData } from '@/store/records/challenges';

interface MilestoneProgressCardProps extends ProgressCardProps {
  milestone: MilestoneData;
}

/** A milestone's card, which opens its page. How it looks once it is done or over is up to the page. */
export const MilestoneProgressCard = ({ milestone, ...card }: MilestoneProgressCardProps) => (
  <ProgressCard
    theme={milestone.theme}
    title={milestone.title}
    instructions={milestone.shortDescription ?? milestone.instructions}
    progress={milestone.progress}
    leftLabel={milestone.leftLabel}
    rightLabel={milestone.rightLabel}
    topRightLabel={milestone.topRightLabel}
    shouldShowProgressBar={milestone.shouldShowProgressBar}
    reward={milestone.reward}
    milestoneId={milestone.id}
    {...card}
  />
);
