// The newer half of the library looks for events by another id than its own dialog answers on iOS.
import {
  createEventInCalendarAsync,
  EntityTypes,
  type Event,
  getCalendarsAsync,
  getEventAsync,
  getEventsAsync,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import { keepRunningDuring } from '../updates/holds';
import type { DeviceCalendar, NewEvent } from './types';

const isAndroid = Platform.OS === 'android';
const MINUTE_MS = 60_000;
/** Android's calendar saves in the background once its page has closed. */
const SAVED_WITHIN = { tries: 4, everyMs: 250 };

const time = (date: string | Date) => new Date(date).getTime();

/** Android lists only what also ends within the time that is asked for. */
async function eventsDuring({ startDate, endDate }: Pick<Event, 'startDate' | 'endDate'>): Promise<Event[]> {
  const calendars = await getCalendarsAsync(EntityTypes.EVENT);
  const ids = calendars.map(({ id }) => id);
  return ids.length === 0
    ? []
    : getEventsAsync(ids, new Date(time(startDate) - MINUTE_MS), new Date(time(endDate) + MINUTE_MS));
}

/** Android tells neither what the member did nor the event's id, so the calendar is asked. */
async function findSaved({ title, startDate, endDate }: NewEvent): Promise<string | undefined> {
  for (let attempt = 0; attempt < SAVED_WITHIN.tries; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, SAVED_WITHIN.everyMs));
    const found = (await eventsDuring({ startDate, endDate })).find(
      (event) => event.title === title && time(event.startDate) === time(startDate),
    );
    if (found) return found.id;
  }
  return undefined;
}

export const calendar: DeviceCalendar = {
  async findEvent(id) {
    let event: Event;
    try {
      event = await getEventAsync(id);
    } catch (error) {
      if (/EVENT_NOT_FOUND/.test(String((error as { code?: unknown }).code))) return null;
      throw error;
    }
    // Android keeps a deleted event until its account has heard of it, but lists it no more.
    if (isAndroid && !(await eventsDuring(event)).some((listed) => listed.id === id)) return null;
    return { id };
  },

  async addEvent(event) {
    const { title, startDate, endDate, notes, url } = event;
    const details = {
      title,
      startDate: new Date(startDate),
      endDate: new Date(endDate),
      // Events have no link on Android.
      notes: (isAndroid ? [notes, url].filter(Boolean).join('\n') : notes) ?? '',
      url: isAndroid ? undefined : url,
    };
    const { action, id } = await keepRunningDuring(() =>
      // Otherwise Android answers before the member has.
      createEventInCalendarAsync(details, { startNewActivityTask: false }),
    );
    const saved = isAndroid ? await findSaved(event) : action === 'saved' ? id : undefined;
    return saved ? { action: 'SAVED', calendarItemIdentifier: saved } : { action: 'CANCELED' };
  },
};
