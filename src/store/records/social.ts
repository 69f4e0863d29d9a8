import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_PUBLIC_PROFILE } from '@/hooks/social/socialDocuments';

type Profile = NonNullable<ResultOf<typeof GET_PUBLIC_PROFILE>['socialUserByUserId']>;

/** A member's profile on the social service, under the same user id. Their posts stay in the cache. */
export type SocialUser = Partial<Omit<Profile, 'posts'>>;
