import { PartyStage } from '@/constants/appEnums';
import { useByClock } from '../app/useByClock';

export interface PartyDates {
  start_date?: string | null;
  end_date?: string | null;
}

/**
 * Where a party stands: everything that shows or decides something by it asks here. A new stage does not compile without its
 * page and its words. The instants of start and end themselves are live, and so is a party without dates.
 */
export function partyStageOf({ start_date, end_date }: PartyDates): PartyStage {
  if (start_date && Date.parse(start_date) > Date.now()) return PartyStage.UPCOMING;
  return end_date && Date.parse(end_date) < Date.now() ? PartyStage.ENDED : PartyStage.LIVE;
}

/** How long until the next of these dates. One that is missing never comes. */
export function untilNextOf(dates: readonly (string | null | undefined)[]): number | undefined {
  const ahead = dates.map((date) => Date.parse(date ?? '') - Date.now()).filter((ms) => ms >= 0);
  // The instant itself still belongs to what was before.
  return ahead.length > 0 ? Math.min(...ahead) + 1 : undefined;
}

/** The stage by the clock, whether or not the party's record changes. */
export function usePartyStage(party: PartyDates): PartyStage;
export function usePartyStage(party: PartyDates | null | undefined): PartyStage | undefined;
export function usePartyStage(party: PartyDates | null | undefined): PartyStage | undefined {
  return useByClock(
    () => (party ? partyStageOf(party) : undefined),
    () => untilNextOf([party?.start_date, party?.end_date]),
  );
}

/** Whether a party sells at this moment. Its host may end or pause it at any time. */
export const useIsSelling = (party: PartyDates & { is_paused?: boolean | null }): boolean =>
  usePartyStage(party) === PartyStage.LIVE && !party.is_paused;
