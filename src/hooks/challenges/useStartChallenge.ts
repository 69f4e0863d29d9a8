import { graphql } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { tellFailureInDialog } from '@/api/tellFailure';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { changeByRepeating } from '../generic/change';
import { useOneAtATime } from '../generic/useOneAtATime';
import { reloadChallenges, useChallenges } from './useChallenges';

const START_CHALLENGE = graphql(`
  mutation startChallenge($seatId: UUID!, $accountId: UUID!, $challengeId: UUID!) {
    startChallenge(input: { seatId: $seatId, accountId: $accountId, challengeId: $challengeId }) {
      challengeId
    }
  }
`);

/** Starts a challenge for the member. How it went shows in the challenges, or in a dialog. */
export function useStartChallenge(usualChallengeId?: string) {
  const { isLoading } = useChallenges();
  const [isStarting, runAlone] = useOneAtATime();

  async function start(ids: { seatId: string; accountId: string; challengeId: string }) {
    try {
      await changeByRepeating(`challenge/${ids.challengeId}`, async ({ mutate }) => {
        const data = await mutate(START_CHALLENGE, withErrorOptions(ids, { showNotification: false }));
        return data?.startChallenge ? true : undefined;
      });
      await soon(reloadChallenges());
    } catch (error) {
      // The client has logged it.
      tellFailureInDialog(
        error,
        'Server error',
        'Now we are not able to activate the challenge. Please try this operation later. ',
        [{ text: 'OK' }],
        { cancelable: true },
      );
    }
  }

  async function startChallenge(challengeId = usualChallengeId): Promise<void> {
    const { selectedSeat, account } = store.getState().accountSeats;
    if (!selectedSeat.seatId || !account.accountId || !challengeId) return;
    const ids = { seatId: selectedSeat.seatId, accountId: account.accountId, challengeId };
    await runAlone(() => start(ids));
  }

  return [startChallenge, isStarting || isLoading] as const;
}
