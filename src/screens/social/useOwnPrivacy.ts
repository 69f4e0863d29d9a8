import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { UserPrivacySetting } from '@/components/social/privacySettings';
import { useLoadAtVisits } from '@/hooks/app/useKeepFresh';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { usePrivacyPick } from '@/hooks/social/usePrivacyPick';
import { useUpdateSocialUser } from '@/hooks/social/useUpdateSocialUser';
import { type RootState, store } from '@/store/store';

/**
 * One of the member's privacy settings and its setter. Only a pick is ever sent: what has been changed on another phone, or
 * on another page, moves the mark. Nothing is marked before it is known: the phone may remember "Private" of what is public now.
 */
export function useOwnPrivacy(field: 'postPrivacySetting' | 'privacySetting') {
  const held = useSelector(({ socialNetwork }: RootState) => socialNetwork.user?.[field]);
  const { updateSocialUser } = useUpdateSocialUser();
  const { loadUserPublicProfile } = useGetSocialUser();
  const [isKnown, setIsKnown] = useState(false);

  const load = useLoadAtVisits(() =>
    loadUserPublicProfile().then(
      () => setIsKnown(true),
      () => false,
    ),
  );

  async function save(setting: UserPrivacySetting) {
    setIsKnown(true);
    // Without an answer nobody knows what holds, and nothing is marked.
    if (!(await updateSocialUser({ [field]: setting }))) void load();
  }
  async function ask() {
    await loadUserPublicProfile();
    return store.getState().socialNetwork.user?.[field];
  }
  const pick = usePrivacyPick(ask, save);
  const marked = isKnown ? held : undefined;
  return [marked, (setting: UserPrivacySetting) => pick(setting, marked)] as const;
}
