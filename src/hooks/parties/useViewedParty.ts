import { useEffect, useEffectEvent, useState } from 'react';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { getGraphQLError } from '@/api/graphqlErrors';
import { isRefusal } from '@/api/isRefusal';
import { currentSession } from '@/api/sessionState';
import { PartyStage } from '@/constants/appEnums';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { isSameData } from '@/utils/records';
import { useIsAppActive } from '../app/useIsAppActive';
import { loadBesideChanges } from '../generic/change';
import { askQuery } from '../generic/fetchQuery';
import { joiningOf } from './joinedParties';
import { PARTY_BY_PARTY_ID, type PartyAnswer } from './partyDocuments';
import { mapPurchaseParty } from './partyRecords';
import { partyStageOf } from './usePartyStage';

/** The last purchases and the final status reach the record a little after the end. */
const SETTLED_MS = 5000;

/**
 * Past the cache: the lists keep the same parties there without their guests' names. Null when the backend has no such party
 * for this member. Undefined when its answer got lost, which says nothing of the party.
 */
async function askForParty(exclusiveRateId: string): Promise<PartyAnswer | null | undefined> {
  const variables = withErrorOptions({ exclusiveRateId }, { showNotification: false });
  try {
    const answer = await loadBesideChanges(
      async () => (await askQuery(PARTY_BY_PARTY_ID, variables, 'no-cache')).data?.getPartyPurchaseData,
      (found, of, hasJoined) =>
        found && of === joiningOf(exclusiveRateId) ? { ...found, isRSVPed: hasJoined === true } : found,
    );
    return answer?.party ? answer : null;
  } catch (error) {
    // A server in trouble answers too.
    return getGraphQLError(error) && isRefusal(error) ? null : undefined;
  }
}

/** Asks for the party, and again so long after each answer, until it is over and settled. */
function followParty(
  partyId: string,
  everyMs: number,
  tell: (party: PurchasePartyRecord | null | undefined) => void,
): () => void {
  let isStopped = false;
  let isLast = false;
  let timer: ReturnType<typeof setTimeout>;

  async function ask() {
    const session = currentSession();
    const answer = await askForParty(partyId);
    if (isStopped) return;
    const party = answer && mapPurchaseParty(answer);
    // A recap that misses its last figures still tells the most.
    if (session === currentSession() && (party || !isLast)) tell(party);
    if (isLast) return;
    const end = party && partyStageOf(party) === PartyStage.ENDED && party.end_date;
    isLast = !!end;
    const pause = end ? Date.parse(end) + SETTLED_MS - Date.now() : everyMs;
    if (pause > 0) timer = setTimeout(ask, pause);
  }

  void ask();
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}

interface Viewing {
  everyMs: number;
  /** Asks for nothing while it is false. */
  isWatched?: boolean;
  /** The backend has refused it, or there is no such party. A lost answer is none: the next may come. */
  onFailed: () => void;
}

/** One party as it is now. An answer that brings nothing new is no new record. */
export function useViewedParty(
  partyId: string | null | undefined,
  { everyMs, isWatched = true, onFailed }: Viewing,
) {
  const [party, setParty] = useState<PurchasePartyRecord>();
  const [isLost, setIsLost] = useState(false);
  const [wishes, setWishes] = useState(0);
  // In the background phones cut connections, which says nothing of the party.
  const isAppActive = useIsAppActive();
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    if (!isWatched || !isAppActive) return;
    if (!partyId) return fail();
    return followParty(partyId, everyMs, (answer) => {
      setIsLost(answer === undefined);
      if (answer) setParty((held) => (isSameData(held, answer) ? held : answer));
      else if (answer === null) fail();
    });
  }, [partyId, everyMs, isWatched, isAppActive, wishes]);

  return {
    party,
    /** The last answer got lost. It is asked for again, by itself. */
    isLost,
    /** Asks at once, whatever an earlier request still waits for. */
    waitAgain() {
      setIsLost(false);
      setWishes((before) => before + 1);
    },
  };
}
