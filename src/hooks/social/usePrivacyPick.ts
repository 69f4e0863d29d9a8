import { useRef } from 'react';
import type { SocialUser } from '@/store/records/social';
import { within } from '@/utils/within';

type Privacy = NonNullable<SocialUser['postPrivacySetting']>;

const PATIENCE_MS = 3000;

/**
 * Who sees something, as the member taps it. A tap on what is marked sends nothing, provided that it still holds: another phone may
 * have changed it since the page was opened, and nobody who taps "Private" may stay public.
 */
export function usePrivacyPick(
  ask: () => Promise<Privacy | null | undefined>,
  send: (picked: Privacy) => void,
) {
  const latest = useRef<object>(undefined);

  return async (picked: Privacy, marked: Privacy | null | undefined): Promise<void> => {
    const tap = {};
    latest.current = tap;
    if (picked === marked && (await within(PATIENCE_MS, ask()).catch(() => undefined)) === picked) return;
    if (latest.current === tap) send(picked);
  };
}
