import { useEffect, useEffectEvent, useState } from 'react';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { currentSession } from '@/api/sessionState';
import { PartyStage } from '@/constants/appEnums';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { isSameData } from '@/utils/records';
import { useIsAppActive } from '../app/useIsAppActive';
import { fetchQuery } from '../generic/fetchQuery';
import { PARTY_BY_PARTY_ID } from './partyDocuments';
import { mapPurchaseParty } from './partyRecords';
import { partyStageOf } from './usePartyStage';

/** The last purchases and the final status reach the record a little after the end. */
const SETTLED_MS = 5000;

/** Past the cache: the lists keep the same parties there without their guests' names. */
async function loadParty(exclusiveRateId: string): Promise<PurchasePartyRecord | undefined> {
  const variables = withErrorOptions({ exclusiveRateId }, { showNotification: false });
  const answer = await fetchQuery(PARTY_BY_PARTY_ID, variables, 'no-cache');
  return answer?.getPartyPurchaseData?.party ? mapPurchaseParty(answer.getPartyPurchaseData) : undefined;
}

/** Asks for the party, and again so long after each answer, until it is over and settled. */
function followParty(
  partyId: string,
  everyMs: number,
  tell: (party: PurchasePartyRecord | undefined) => void,
): () => void {
  let isStopped = false;
  let isLast = false;
  let timer: ReturnType<typeof setTimeout>;

  async function ask() {
    const session = currentSession();
    const party = await loadParty(partyId);
    if (isStopped) return;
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
  /** Also when there is no such party. */
  onFailed: () => void;
}

/** One party as it is now. An answer that brings nothing new is no new record. */
export function useViewedParty(
  partyId: string | null | undefined,
  { everyMs, isWatched = true, onFailed }: Viewing,
): PurchasePartyRecord | undefined {
  const [party, setParty] = useState<PurchasePartyRecord>();
  // In the background phones cut connections, which says nothing of the party.
  const isAppActive = useIsAppActive();
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    if (!isWatched || !isAppActive) return;
    if (!partyId) return fail();
    return followParty(partyId, everyMs, (answer) => {
      if (answer) setParty((held) => (isSameData(held, answer) ? held : answer));
      else fail();
    });
  }, [partyId, everyMs, isWatched, isAppActive]);

  return party;
}
