/*
 * Fills the general challenge card with the leader bonus and ties its button to the member's
 * record in the store. The record's status decides whether a press starts the challenge or opens
 * its details.
 */
import { useSelector } from 'react-redux';
import { challengeImages } from '@/components/images/challenges';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useStartChallenge } from '@/hooks/challenges/useStartChallenge';
import type { RootState } from '@/store/store';
import { Challenge, type ChallengeProps, LEADER_BONUS } from './Challenge';

/** The leader bonus. Whatever is given replaces its own. */
export function ChallengeLeaderBonus(props: ChallengeProps) {
  const navigation = useNavigation();
  const challenge = useSelector(({ challenges }: RootState) => challenges.list[LEADER_BONUS]);
  // Until the store has the record, the id passed here is undefined.
  const [startChallenge, isLoading] = useStartChallenge(challenge?.challengeId);
  const isComplete = challenge?.status === 'COMPLETED';
  // A completed challenge counts as started, so its button leads to the details too. The undefined
  // title then lets Challenge use its default, "See details". Any other status, or no record,
  // gives "Start now".
  const hasStarted = isComplete || challenge?.status === 'IN_PROGRESS';
  return (
    <Challenge
      sectionTitle="Become a leader."
      sectionSubtitle="Get rewarded for direct invites."
      orderNumber={2}
      thumbnail={challengeImages.LeaderBonus}
      title="Leader Bonus"
      subtitle="Help your friends become regulars."
      footerSubtitle="You earn:"
      footerTitle="$180"
      isComplete={isComplete}
      actionTitle={hasStarted ? undefined : 'Start now'}
      isLoading={isLoading}
      action={() => {
        if (hasStarted) navigation.navigate('ChallengeDetailLeaderBonus');
        else void startChallenge();
      }}
      {...props}
    />
  );
}
