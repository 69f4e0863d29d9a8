import { PostThread } from '@/screens/social/PostThread';
import { PublicProfile } from '@/screens/social/PublicProfile';
import type { Route } from './routes';
import { missing } from './StandInScreen';

/** A member walks from profile to list to profile: each opens as a page of its own, also a second one of the same member. */
export const socialRoutes: Route[] = [
  {
    name: 'PublicProfile',
    getComponent: () => PublicProfile,
    getId: () => undefined,
    fromLinks: ['targetUserId'],
  },
  { name: 'FollowerNetwork', getComponent: missing('FollowerNetwork'), fromLinks: 'never' },
  { name: 'EditProfile', getComponent: missing('EditProfile'), fromLinks: [] },
  { name: 'EditBio', getComponent: missing('EditBio'), fromLinks: [] },
  { name: 'EditPostPrivacySettings', getComponent: missing('EditPostPrivacySettings'), fromLinks: [] },
  {
    name: 'EditPastPostPrivacySettings',
    getComponent: missing('EditPastPostPrivacySettings'),
    fromLinks: [],
  },
  { name: 'EditProfilePrivacySettings', getComponent: missing('EditProfilePrivacySettings'), fromLinks: [] },
  { name: 'PostThread', getComponent: () => PostThread, fromLinks: 'never' },
];
