/*
 * Lists the social pages as data, each route pairing a name with a function that hands over its
 * screen. Profiles, follower lists and post threads also carry `pageOf`, which draws from the
 * route's params the id that tells one such page from another. The edit pages have no such id.
 */
import { EditBio } from '@/screens/social/EditBio';
import { EditPastPostPrivacySettings } from '@/screens/social/EditPastPostPrivacySettings';
import {
  EditPostPrivacySettings,
  EditProfilePrivacySettings,
} from '@/screens/social/EditPostPrivacySettings';
import { EditProfile } from '@/screens/social/EditProfile';
import { FollowerNetwork } from '@/screens/social/FollowerNetwork';
import { PostThread } from '@/screens/social/PostThread';
import { PublicProfile } from '@/screens/social/PublicProfile';
import type { Route } from './routes';

/** A member walks from profile to list to profile: each opens as a page of its own, also a second one of the same member. */
export const socialRoutes: Route[] = [
  {
    name: 'PublicProfile',
    getComponent: () => PublicProfile,
    pageOf: ({ targetUserId }) => targetUserId,
    opensAnew: true,
    fromLinks: ['targetUserId'],
  },
  {
    name: 'FollowerNetwork',
    getComponent: () => FollowerNetwork,
    pageOf: ({ targetUserId }) => targetUserId,
    fromLinks: 'never',
  },
  { name: 'EditProfile', getComponent: () => EditProfile, fromLinks: [] },
  { name: 'EditBio', getComponent: () => EditBio, fromLinks: [] },
  { name: 'EditPostPrivacySettings', getComponent: () => EditPostPrivacySettings, fromLinks: [] },
  {
    name: 'EditPastPostPrivacySettings',
    getComponent: () => EditPastPostPrivacySettings,
    fromLinks: [],
  },
  { name: 'EditProfilePrivacySettings', getComponent: () => EditProfilePrivacySettings, fromLinks: [] },
  {
    name: 'PostThread',
    getComponent: () => PostThread,
    // Without a `post` the answer is undefined rather than an error, but the params object itself
    // must be there, since it is taken apart.
    pageOf: ({ post }) => post?.postId,
    fromLinks: 'never',
  },
];
