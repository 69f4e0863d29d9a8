import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/**
 * A challenge by its key in `challenges.list`, and the key that it has now: one that was locked when its page opened goes by
 * the member's own run of it once it has begun.
 */
export function useChallengeRecord(id: string) {
  const shownId = useSelector(({ challenges: { list, ucToCIdMap } }: RootState) =>
    list[id] ? id : (ucToCIdMap[id] ?? id),
  );
  const record = useSelector(({ challenges }: RootState) => challenges.list[shownId]);
  return { shownId, record };
}
