import { useEffect, useEffectEvent, useState } from 'react';
import { PartyStage } from '@/constants/appEnums';
import type { PurchasePartyRecord } from '@/store/records/parties';

const TICK_MS = 1000;

type PartyDates = Pick<PurchasePartyRecord, 'start_date' | 'end_date'>;

/** The instants of start and end themselves are live, and so is a party without dates. */
export function partyStageOf({ start_date, end_date }: PartyDates): PartyStage {
  if (start_date && Date.parse(start_date) > Date.now()) return PartyStage.UPCOMING;
  return end_date && Date.parse(end_date) < Date.now() ? PartyStage.ENDED : PartyStage.LIVE;
}

/** The stage by the clock, whether or not the party's record changes. What has ended stays so. */
export function usePartyStage(party: PartyDates | undefined): PartyStage | undefined {
  const [stage, setStage] = useState<PartyStage>();
  const tick = useEffectEvent(() => party && setStage(partyStageOf(party)));

  // One clock for all records: in a busy party one could arrive before every tick of its own.
  const mayTurn = !!party && stage !== PartyStage.ENDED;
  useEffect(() => {
    if (!mayTurn) return;
    const clock = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(clock);
  }, [mayTurn]);

  return stage;
}
