import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { calendar } from '@/platform/calendar';
import type { NewEvent } from '@/platform/calendar/types';
import { system } from '@/platform/system';
import { addCalendarEvent } from '@/store/slices/calendarEvents';
import { type RootState, store } from '@/store/store';
import { useOneAtATime } from '../generic/useOneAtATime';
import { askForCalendar, usePermissions } from '../permissions/usePermissions';

/** An event of the phone's calendar, by the party that it reminds of. */
export interface PartyEvent extends NewEvent {
  id: string;
}

/** What the phone's calendar says of an event. Without an answer nobody knows. */
const isListed = async (eventId: string): Promise<boolean | undefined> => {
  try {
    return (await calendar.findEvent(eventId)) !== null;
  } catch {
    // The calendar may be closed to the app by now, and the member hears of that when they add something.
    return undefined;
  }
};

/** Puts a party into the phone's calendar, once. Looks again whenever the member comes back to the app. */
export function useAddToCalendar({ id, ...event }: PartyEvent) {
  const { openSettings } = usePermissions();
  const storedId = useSelector(({ calendarEvents }: RootState) => calendarEvents[id]);
  // Not just whether: an answer about an event that has been deleted must not speak for the one that took its place.
  const [foundId, setFoundId] = useState<string>();
  const [, addAlone] = useOneAtATime();

  async function look(eventId: string): Promise<boolean> {
    const isThere = await isListed(eventId);
    if (isThere) setFoundId(eventId);
    else if (isThere === false) setFoundId((found) => (found === eventId ? undefined : found));
    return isThere === true;
  }

  useEffect(() => {
    if (!storedId) return;
    void look(storedId);
    return system.onAppState((state) => {
      if (state === 'active') void look(storedId);
    });
  }, [storedId]);

  const addEventToCalendar = () =>
    addAlone(async () => {
      const permission = await askForCalendar();
      if (permission === 'blocked') return openSettings();
      if (permission !== 'granted') return;
      // The member may have deleted the event, or the first look has not answered yet.
      if (storedId && (await look(storedId))) return;
      try {
        const result = await calendar.addEvent(event);
        if (result.action !== 'SAVED') return;
        store.dispatch(addCalendarEvent(id, result.calendarItemIdentifier));
        setFoundId(result.calendarItemIdentifier);
      } catch {
        await openSettings();
      }
    });

  return { isAdded: storedId !== undefined && storedId === foundId, addEventToCalendar };
}
