import { useNavigation } from '@/hooks/app/navigationHooks';
import { mapChallengeDetails } from '@/hooks/challenges/mapChallengeDetails';
import { store } from '@/store/store';

/** Opens the page of a challenge, or that of its milestone when it has no other. Takes the challenge's key in the store. */
export function useOpenChallenge() {
  const navigation = useNavigation();
  return (userChallengeId: string) => {
    const { list, registrationChallengeId } = store.getState().challenges;
    const challenge = list[userChallengeId];
    if (!challenge) return;
    if (userChallengeId === registrationChallengeId) {
      // Its steps lead through other pages back to it, and those know it outside the tab only.
      navigation.getParent()?.navigate('ChallengeDetailPage', { userChallengeId });
      return;
    }
    const [milestone, ...others] = mapChallengeDetails(challenge).mappedList;
    if (milestone?.id && others.length === 0) {
      navigation.navigate('MilestoneDetail', { milestoneId: milestone.id, userChallengeId });
    } else navigation.navigate('ChallengeDetailPage', { userChallengeId });
  };
}
