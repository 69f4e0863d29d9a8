import { PartyStage } from '@/constants/appEnums';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { DAY_MS, type DateInput, differenceInUnitOfTime } from '@/utils/dates';
import { useByClock } from '../app/useByClock';
import { type PartyDates, partyStageOf, untilNextOf } from './usePartyStage';

export type PartyDisplayStatus = 'PAUSED' | 'PARTY FULL' | 'UPCOMING' | 'ENDED' | 'LIVE';

/** What the rules read of a party, whichever record it comes in. */
export type PartyFacts = Partial<
  Pick<PartyRecord, 'isRsvped' | 'partyTotalParticipants'> &
    Pick<PurchasePartyRecord, 'is_rsvp' | 'is_paused' | 'rsvp_max' | 'rsvp_start_date'> & {
      /** Of the home page's party. */
      is_rsvped: boolean | null;
      users: readonly unknown[];
    }
> &
  PartyDates;

const stageTexts = {
  [PartyStage.UPCOMING]: 'UPCOMING',
  [PartyStage.LIVE]: 'LIVE',
  [PartyStage.ENDED]: 'ENDED',
} as const satisfies Record<PartyStage, PartyDisplayStatus>;

/** The status that a party's label shows. It counts the people it was told of, and takes a maximum of 0 for one. */
export function getPartyStatus(party: PartyFacts): PartyDisplayStatus {
  if (party.is_paused) return 'PAUSED';
  const isRsvped = party.isRsvped === true || party.is_rsvp === true;
  if (!isRsvped && typeof party.rsvp_max === 'number' && (party.users?.length ?? 0) >= party.rsvp_max) {
    return 'PARTY FULL';
  }
  return stageTexts[partyStageOf(party)];
}

const presentations = {
  party_watching: {
    theme: 'party_watching',
    label: undefined,
    presentation: undefined,
    showLabel: false,
    buttonText: 'View party recap',
    status: 'past',
  },
  party_watch: {
    theme: 'party_watch',
    label: undefined,
    presentation: undefined,
    showLabel: false,
    buttonText: 'View party recap',
    status: 'past',
  },
  party_upcoming_going: {
    theme: 'multi9',
    label: 'dual4',
    presentation: 'gradient-border-horizontal',
    showLabel: true,
    buttonText: 'Going',
    status: 'upcoming',
  },
  party_upcoming_rsvp: {
    theme: 'party_upcoming_rsvp',
    label: 'dual4',
    presentation: 'light',
    showLabel: true,
    buttonText: 'RSVP',
    status: 'upcoming',
  },
  party_live_pay: {
    theme: 'party_live_pay',
    label: 'simple3',
    presentation: 'gradient',
    showLabel: true,
    buttonText: 'Earn now',
    status: 'live',
  },
  party_live_join: {
    theme: 'multi9',
    label: 'simple3',
    presentation: 'gradient-horizontal',
    showLabel: true,
    buttonText: 'Join party',
    status: 'live',
  },
  party_paused: {
    theme: 'party_live_pay',
    label: 'simple5',
    presentation: 'gradient',
    showLabel: true,
    buttonText: 'PAUSED',
    status: 'paused',
  },
  party_full: {
    theme: 'gray',
    label: 'simple5',
    presentation: 'heavy',
    showLabel: true,
    buttonText: 'PARTY FULL',
    status: 'full',
  },
} as const;

export type PartyPresentation = keyof typeof presentations;
export type PartyCardConfig = (typeof presentations)[PartyPresentation];

function presentationOf(party: PartyFacts, isWatched: boolean): PartyPresentation | undefined {
  const isRsvped = party.isRsvped === true || party.is_rsvped === true;
  const stage = partyStageOf(party);
  if (stage === PartyStage.ENDED) return isWatched ? 'party_watching' : 'party_watch';
  if (party.is_paused) return 'party_paused';
  const isFull = Boolean(party.rsvp_max) && (party.partyTotalParticipants ?? 0) >= (party.rsvp_max ?? 0);
  if (isFull && party.is_rsvp !== true && !isRsvped) return 'party_full';
  if (stage === PartyStage.UPCOMING) {
    const hasOpened = !!party.rsvp_start_date && Date.parse(party.rsvp_start_date) < Date.now();
    if (!hasOpened) return undefined;
    return isRsvped ? 'party_upcoming_going' : 'party_upcoming_rsvp';
  }
  if (!party.start_date || !party.end_date) return undefined;
  return isRsvped ? 'party_live_pay' : 'party_live_join';
}

/** How a card shows a party to this member, and what its button does. Undefined before its RSVPs open. */
export function partyCardConfig(
  party: PartyFacts | null | undefined,
  isWatched = false,
): PartyCardConfig | undefined {
  const name = party && presentationOf(party, isWatched);
  return name ? presentations[name] : undefined;
}

/** How long until the party next opens for RSVPs, starts or ends. */
export const untilNextTurn = ({ rsvp_start_date, start_date, end_date }: PartyFacts) =>
  untilNextOf([rsvp_start_date, start_date, end_date]);

/** The same for components, which stay when the party begins or ends. */
export const usePartyConfig = (party: PartyFacts | null | undefined, isWatched = false) =>
  useByClock(
    () => partyCardConfig(party, isWatched),
    () => untilNextTurn(party ?? {}),
  );

export const usePartyStatus = (party: PartyFacts) =>
  useByClock(
    () => getPartyStatus(party),
    () => untilNextTurn(party),
  );

/**
 * Which units a countdown shows: whole days while there are any, then hours, minutes and seconds. Each goes by what is
 * left in all, so that two hours and five seconds are "2h 0m 5s".
 */
export function getPartyTimerConfig(end: DateInput) {
  // Like the figures beside them by the time that is left: a day of the calendar can have 23 or 25 hours.
  const days = Math.trunc(differenceInUnitOfTime(end, 'ms') / DAY_MS);
  const isWithinTheDay = days < 1;
  return {
    displayOneDay: days === 1,
    displayDays: days > 1,
    displayHours: isWithinTheDay && differenceInUnitOfTime(end, 'hour') > 0,
    displayMinutes: isWithinTheDay && differenceInUnitOfTime(end, 'minute') > 0,
    displaySeconds: isWithinTheDay && differenceInUnitOfTime(end, 'second') > 0,
    textAfterHours: 'h ',
    textAfterMinutes: 'm ',
    textAfterSeconds: 's ',
    textAfterDays: ' days ',
    textAfterOneDay: ' day ',
  };
}
