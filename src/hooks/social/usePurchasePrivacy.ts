import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { PostPrivacy } from '@/store/records/social';
import type { RootState } from '@/store/store';
import { useAskAgain } from '../generic/useAskAgain';
import { useGetSocialUser } from './useGetSocialUser';

/**
 * Who will see the post of one purchase. Only what was picked for it is sent: without a pick the backend takes the member's
 * usual setting, which may have been changed on another phone. The page loads that anew, and marks none before: whoever taps
 * what they take for their usual setting has picked it.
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
