import { useState } from 'react';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { afterChanges } from '@/hooks/generic/change';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { choiceOf } from '@/hooks/social/socialChoices';
import { getPostPrivacy, updatePost } from '@/hooks/social/usePostActions';

/**
 * Who sees the post that a purchase made. The choice shows at once; when it cannot be saved, the former one comes back.
 * Nothing is chosen until the post's own setting is known.
 */
export function usePostPrivacy(purchaseId: string | null | undefined) {
  const [saved, setSaved] = useState<UserPrivacySetting>();
  const [chosen, setChosen] = useState<UserPrivacySetting>();

  const [isMissing, setIsMissing] = useState(false);

  async function ask(id: string): Promise<void> {
    const setting = await getPostPrivacy(undefined, id);
    if (setting) setSaved(setting);
    setIsMissing(!setting);
  }
  async function load(): Promise<void> {
    if (!purchaseId) return;
    // Whoever comes back soon sees their last choice, which may still be refused.
    const isOver = afterChanges(choiceOf.postPrivacy(purchaseId));
    await ask(purchaseId);
    if (await isOver) await ask(purchaseId);
  }
  useAskAgain(isMissing, load);

  async function choose(privacySetting: UserPrivacySetting): Promise<void> {
    if (!purchaseId) return;
    setChosen(privacySetting);
    const ending = await updatePost({}, { privacySetting }, purchaseId, 'Post privacy updated.');
    // A later choice, or the same one tapped before, still waits for its answer.
    if (ending === 'overtaken') return;
    if (ending === 'holds') setSaved(privacySetting);
    if (ending === 'unknown') {
      setSaved(undefined);
      setIsMissing(true);
    }
    setChosen(undefined);
  }

  return { load, privacy: [chosen ?? saved, choose] as const };
}
