import { useRunning } from '../generic/useRunning';
import { loadFirstParties } from './loadParties';
import { addUserToParty } from './useParty';

/** Joins a party, and then has the lists loaded that tell of it. */
export function useJoinParty() {
  const [isLoading, run] = useRunning();
  return {
    isLoading,
    addUser: (partyId: string) =>
      run(async () => {
        const hasJoined = await addUserToParty(partyId);
        if (hasJoined) void loadFirstParties();
        return hasJoined;
      }),
  };
}
