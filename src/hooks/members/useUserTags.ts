import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/** The names of the tags that the backend has put on the member. */
export function useUserTags() {
  const memberships = useSelector(({ user }: RootState) => user.user.userTagsMembershipsByUserId);
  const tags = (memberships?.nodes ?? []).flatMap(({ userTagByUserTagId }) => userTagByUserTagId?.name ?? []);
  return {
    tags,
    currentUserHasTag: (name: string) => tags.some((tag) => tag.toLowerCase() === name.toLowerCase()),
  };
}
