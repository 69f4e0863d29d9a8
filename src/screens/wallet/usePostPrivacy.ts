import { useState } from 'react';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { loadAroundChanges } from '@/hooks/generic/change';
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

  async function load(): Promise<void> {
    if (!purchaseId) return;
    await loadAroundChanges(choiceOf.postPrivacy(purchaseId), async () => {
      const setting = await getPostPrivacy(undefined, purchaseId);
      if (setting) setSaved(setting);
      setIsMissing(!setting);
    });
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
