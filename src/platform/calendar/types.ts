export interface NewEvent {
  title: string;
  startDate: string;
  endDate: string;
  notes?: string | null;
  url?: string;
}

/** The phone's own calendar. The app needs full access to it: with leave to write alone nothing can be found. */
export interface DeviceCalendar {
  /** Null when the member has deleted it. */
  findEvent(id: string): Promise<{ id: string } | null>;
  /** Opens the calendar's own page for a new event, where the member decides. */
  addEvent(
    event: NewEvent,
  ): Promise<{ action: 'SAVED'; calendarItemIdentifier: string } | { action: 'CANCELED' }>;
}
