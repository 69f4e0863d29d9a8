import { useState } from 'react';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { loadAroundChanges } from '@/hooks/generic/change';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { choiceOf } from '@/hooks/social/socialChoices';
import { getPostPrivacy, updatePost } from '@/hooks/social/usePostActions';

/** Who sees the post that a purchase made. A choice shows once it is saved, and nothing until the post's own setting is known. */
export function usePostPrivacy(purchaseId: string | null | undefined) {
  const [saved, setSaved] = useState<UserPrivacySetting>();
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
    const ending = await updatePost({}, { privacySetting }, purchaseId, 'Post privacy updated.');
    if (ending === 'holds') setSaved(privacySetting);
    if (ending === 'unknown') {
      setSaved(undefined);
      setIsMissing(true);
    }
  }

  return { load, privacy: [saved, choose] as const };
}
