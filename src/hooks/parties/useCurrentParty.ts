import { useEffect, useState } from 'react';
import type { PartyRecord } from '@/store/records/parties';
import { DAY_MS } from '@/utils/dates';

/** When the party next opens for RSVPs, starts or ends. */
function nextTurn({ rsvp_start_date, start_date, end_date }: PartyRecord): number | undefined {
  const ahead = [rsvp_start_date, start_date, end_date]
    .map((date) => (date ? Date.parse(date) - Date.now() : 0))
    .filter((ms) => ms >= 0);
  return ahead.length > 0 ? Math.min(...ahead) : undefined;
}

/**
 * A party's state goes by the clock, and its record stays the same. So this answers a new one at each turn, for all that
 * shows the state to be worked out anew.
 */
export function useCurrentParty(party: PartyRecord): PartyRecord {
  const [held, setHeld] = useState({ party, current: party });
  const current = held.party === party ? held.current : party;

  useEffect(() => {
    const wait = nextTurn(current);
    // Nobody looks at one card for so long, and no timer lasts for weeks.
    if (wait === undefined || wait > DAY_MS) return;
    const timer = setTimeout(() => setHeld({ party, current: { ...party } }), wait + 1);
    return () => clearTimeout(timer);
  }, [current]);

  return current;
}
