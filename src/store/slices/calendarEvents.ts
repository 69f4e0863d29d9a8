import { createReducer } from '../createReducer';

export const ADD_CALENDAR_EVENT = 'ADD_CALENDAR_EVENT';

/** The phone's calendar event by party. */
export type CalendarEventsState = Record<string, string>;

const initialState = (): CalendarEventsState => ({});

export const calendarEventReducer = createReducer(initialState, {
  [ADD_CALENDAR_EVENT]: (state, { payload }: { payload: { partyId: string; eventId: string } }) => ({
    ...state,
    [payload.partyId]: payload.eventId,
  }),
});

export const addCalendarEvent = (partyId: string, eventId: string) =>
  ({ type: ADD_CALENDAR_EVENT, payload: { partyId, eventId } }) as const;
