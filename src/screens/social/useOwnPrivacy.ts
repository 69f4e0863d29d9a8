import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { useFocusEffect } from '@/hooks/app/navigationHooks';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useSteady } from '@/hooks/generic/useSteady';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { useUpdateSocialUser } from '@/hooks/social/useUpdateSocialUser';
import type { RootState } from '@/store/store';

/**
 * One of the member's privacy settings and its setter. Only a pick is ever sent: what has been changed on another phone, or
 * on another page, moves the mark. A pick that could not be saved leaves it where it was.
 */
export function useOwnPrivacy(field: 'postPrivacySetting' | 'privacySetting') {
  const held = useSelector(({ socialNetwork }: RootState) => socialNetwork.user?.[field]);
  const { updateSocialUser } = useUpdateSocialUser();
  const { loadUserPublicProfile } = useGetSocialUser();
  const [picked, setPicked] = useState<UserPrivacySetting>();
  const [isMissing, setIsMissing] = useState(false);
  const latestPick = useRef<{ setting: UserPrivacySetting }>(undefined);

  const loadMissing = useSteady(() => {
    if (held) return;
    loadUserPublicProfile().then(
      () => setIsMissing(false),
      () => setIsMissing(true),
    );
  });
  useFocusEffect(loadMissing);
  useAskAgain(isMissing, loadMissing);

  async function pick(setting: UserPrivacySetting) {
    if (setting === (latestPick.current?.setting ?? held)) return;
    const own = { setting };
    latestPick.current = own;
    setPicked(setting);
    await updateSocialUser({ [field]: setting });
    if (own !== latestPick.current) return;
    latestPick.current = undefined;
    setPicked(undefined);
  }

  return [picked ?? held, pick] as const;
}
