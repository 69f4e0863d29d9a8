/*
 * Runs the native calendar as on Android against a mocked library whose dialog answers "done"
 * without an id. An event therefore has to be found by looking through the calendar. Listed and
 * kept events are separate here, because a deleted event leaves the list first.
 */
import { Platform } from 'react-native';
import type { DeviceCalendar } from './types';

/** What stands in the phone's calendar; the dialog never tells what has become of it. */
const mockListed: { id: string; title: string; startDate: string; endDate: string }[] = [];
/** What the calendar still keeps of deleted events. */
const mockKept = new Map<string, { startDate: string; endDate: string }>();
let mockDialog = () => {};

jest.mock('expo-calendar/legacy', () => ({
  EntityTypes: { EVENT: 'event' },
  createEventInCalendarAsync: async () => {
    mockDialog();
    return { action: 'done', id: null };
  },
  getCalendarsAsync: async () => [{ id: 'own' }],
  getEventsAsync: async (_: string[], from: Date, to: Date) =>
    mockListed.filter(({ startDate, endDate }) => new Date(startDate) >= from && new Date(endDate) <= to),
  getEventAsync: async (id: string) => {
    const event = mockKept.get(id);
    if (!event) throw Object.assign(new Error('No such event'), { code: 'E_EVENT_NOT_FOUND' });
    return event;
  },
}));

const party = {
  title: 'Quickstep Party',
  startDate: '2027-03-08T19:00:00.000Z',
  endDate: '2027-03-09T19:00:00.000Z',
};

test('an event counts as saved once it stands in the calendar, and as gone once it is deleted', async () => {
  // Must come before the module is loaded, which reads the system once into a constant.
  jest.replaceProperty(Platform, 'OS', 'android');
  const { calendar }: { calendar: DeviceCalendar } = jest.requireActual('./index.native');
  // This dialog saves nothing, so all four looks, 250 ms apart, come back empty.
  expect(await calendar.addEvent(party)).toEqual({ action: 'CANCELED' });

  mockDialog = () => {
    mockKept.set('7', party);
    // The event appears after 300 ms: the look at 250 ms misses it and the one at about 500 ms
    // finds it.
    setTimeout(() => mockListed.push({ id: '7', ...party }), 300);
  };
  expect(await calendar.addEvent(party)).toEqual({ action: 'SAVED', calendarItemIdentifier: '7' });
  expect(await calendar.findEvent('7')).toEqual({ id: '7' });
  // Event 7 is still kept but listed no more, which counts as deleted. Event 8 was never kept, so
  // there the lookup itself throws.
  mockListed.length = 0;
  expect(await calendar.findEvent('7')).toBeNull();
  expect(await calendar.findEvent('8')).toBeNull();
});
