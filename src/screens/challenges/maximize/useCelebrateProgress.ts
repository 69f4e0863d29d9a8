import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { openNotificationPromptModal } from '@/hooks/appSheet/promptSheets';
import { type RootState, store } from '@/store/store';

const PROMPT_AFTER_MS = 300;

/**
 * How far each challenge was when it was last looked at, by its id. It outlives the tab, so that the tab also notices what
 * has happened in the meantime. As text, where all that is no number reads the same.
 */
const lastSeen = new Map<string, string>();

async function celebrate(session: number): Promise<void> {
  if (session !== currentSession()) return;
  try {
    await openNotificationPromptModal({ textKey: 'CelebrateYourWins' });
  } catch (error) {
    logError(error, { fileName: 'useCelebrateProgress', functionName: 'celebrate' });
  }
}

function noteProgress(ids: string[]): boolean {
  const { list } = store.getState().challenges;
  let hasMoved = false;
  for (const id of ids) {
    const parts = list[id]?.smallCardChallengeData?.milestones;
    if (!parts) continue;
    const progress = JSON.stringify(parts.map(({ percentComplete }) => percentComplete));
    const before = lastSeen.get(id);
    if (before !== undefined && before !== progress) hasMoved = true;
    lastSeen.set(id, progress);
  }
  return hasMoved;
}

/** Offers to tell the member of their wins when a challenge has moved on, however many have. */
export function useCelebrateProgress(): void {
  const ids = useSelector(({ challenges }: RootState) => challenges.sortedLiveUserChallenges);
  useEffect(() => {
    if (noteProgress(ids)) setTimeout(celebrate, PROMPT_AFTER_MS, currentSession());
  }, [ids]);
}
