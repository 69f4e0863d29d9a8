/*
 * Plays the phone's calendar in a browser. addEvent shows the event's details and lets the person
 * at the screen add, cancel or fail it; an added event goes into the calendarEvents setting, where
 * findEvent looks it up by its id.
 */
import { ask } from '../standIns/ask';
import { changeSetting, setting } from '../standIns/settings';
import type { DeviceCalendar } from './types';

/** A small calendar of the browser's own. `zeltoStandIns.set('calendarEvents', [])` deletes what is in it. */
export const calendar: DeviceCalendar = {
  async findEvent(id) {
    return setting('calendarEvents').find((event) => event.id === id) ?? null;
  },
  async addEvent({ title, startDate, endDate, notes, url }) {
    // Missing notes or a missing link add no line to the text, as joining an empty list adds
    // nothing.
    const answer = await ask({
      facility: 'calendar',
      title,
      text: [new Date(startDate), new Date(endDate)]
        .map((date) => date.toLocaleString())
        .concat(notes ?? [], url ?? [])
        .join('\n'),
      choices: [
        { answer: 'succeed', label: 'Add' },
        { answer: 'cancel', label: 'Cancel' },
        { answer: 'fail', label: 'Let it fail', destructive: true },
      ],
      backdrop: 'cancel',
    });
    if (answer === 'fail') throw new Error('The calendar could not open.');
    if (answer === 'cancel') return { action: 'CANCELED' };
    const id = crypto.randomUUID();
    // Writes a new list with the event at its end. The end time, notes and link are shown in the
    // dialog but not kept.
    changeSetting('calendarEvents', [...setting('calendarEvents'), { id, title, startDate }]);
    return { action: 'SAVED', calendarItemIdentifier: id };
  },
};
