import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { SocialUser } from '@/store/records/social';
import type { RootState } from '@/store/store';
import { useGetSocialUser } from './useGetSocialUser';

type PostPrivacy = NonNullable<SocialUser['postPrivacySetting']>;

/**
 * Who will see the post of one purchase. Only what was picked for it is sent: without a pick the backend takes the member's
 * usual setting, which may have been changed on another phone. The page loads that anew, to show it.
 */
export function usePurchasePrivacy(makesPost = true) {
  const usual = useSelector(({ socialNetwork }: RootState) => socialNetwork.user?.postPrivacySetting);
  const { loadUserPublicProfile } = useGetSocialUser();
  const [picked, pick] = useState<PostPrivacy>();
  useEffect(() => {
    // A failure has been logged, and a purchase needs no answer.
    if (makesPost) loadUserPublicProfile({ skipPublicProfile: true }).catch(() => {});
  }, [makesPost]);
  return { picked: makesPost ? picked : undefined, selectedState: [picked ?? usual, pick] as const };
}
