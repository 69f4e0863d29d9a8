import { useRef } from 'react';
import type { PostPrivacy } from '@/store/records/social';
import { within } from '@/utils/within';

const PATIENCE_MS = 3000;

/**
 * Who sees something, as the member taps it. A tap on what is marked sends nothing, provided that it still holds: another phone may
 * have changed it since the page was opened, and nobody who taps "Private" may stay public.
 */
export function usePrivacyPick(
  ask: () => Promise<PostPrivacy | null | undefined>,
  send: (picked: PostPrivacy) => void,
) {
  const latest = useRef<object>(undefined);

  return async (picked: PostPrivacy, marked: PostPrivacy | null | undefined): Promise<void> => {
    const tap = {};
    latest.current = tap;
    if (picked === marked && (await within(PATIENCE_MS, ask()).catch(() => undefined)) === picked) return;
    if (latest.current === tap) send(picked);
  };
}
