import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { PostPrivacy } from '@/store/records/social';
import { type RootState, store } from '@/store/store';
import { useAskAgain } from '../generic/useAskAgain';
import { useGetSocialUser } from './useGetSocialUser';

/**
 * What a payment says of the post that it makes: who was picked to see it, else whom the member usually lets see their posts. A
 * "Public" that nobody has picked is not sent: they may have gone private on another phone, and the server goes by that.
 */
export function privacyToSend(picked: PostPrivacy | null | undefined): PostPrivacy | undefined {
  const usual = store.getState().socialNetwork.user?.postPrivacySetting ?? undefined;
  return picked ?? (usual === 'PUBLIC' ? undefined : usual);
}

/**
 * Who will see the post of one purchase. The member's usual setting may have been changed on another phone: the page loads it anew,
 * and marks none before, so that whoever taps what they take for it has picked it.
 */
export function usePurchasePrivacy(makesPost = true) {
  const usual = useSelector(({ socialNetwork }: RootState) => socialNetwork.user?.postPrivacySetting);
  const { loadUserPublicProfile } = useGetSocialUser();
  const [picked, pick] = useState<PostPrivacy>();
  const [answer, setAnswer] = useState<'come' | 'missing'>();
  const load = () =>
    loadUserPublicProfile({ skipPublicProfile: true }).then(
      () => setAnswer('come'),
      () => setAnswer('missing'),
    );
  useEffect(() => {
    if (makesPost) void load();
  }, [makesPost]);
  useAskAgain(answer === 'missing', load);
  const shown = picked ?? (answer === 'come' ? usual : undefined);
  return { picked: makesPost ? picked : undefined, selectedState: [shown, pick] as const };
}
