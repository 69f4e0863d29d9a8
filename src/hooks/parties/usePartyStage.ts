import { PartyStage } from '@/constants/appEnums';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { useByClock } from '../app/useByClock';

const TICK_MS = 1000;

type PartyDates = Pick<PurchasePartyRecord, 'start_date' | 'end_date'>;

/** The instants of start and end themselves are live, and so is a party without dates. */
export function partyStageOf({ start_date, end_date }: PartyDates): PartyStage {
  if (start_date && Date.parse(start_date) > Date.now()) return PartyStage.UPCOMING;
  return end_date && Date.parse(end_date) < Date.now() ? PartyStage.ENDED : PartyStage.LIVE;
}

/** The stage by the clock, whether or not the party's record changes. */
export function usePartyStage(party: PartyDates): PartyStage;
export function usePartyStage(party: PartyDates | undefined): PartyStage | undefined;
export function usePartyStage(party: PartyDates | undefined): PartyStage | undefined {
  return useByClock(() => party && partyStageOf(party), TICK_MS);
}
