import type { StackNavigationProp } from '@react-navigation/stack';
import type { AppRoutes, RouteName } from '@/navigation/NavigationService';
import type { Post } from '@/store/records/social';
import { useNavigation } from '../app/navigationHooks';

/**
 * Profiles, lists and threads lie on each other in the order in which they were visited, also two of the same member.
 * Only the page in front leads on, so the second tap of a double tap opens nothing.
 */
export function useSocialNavigation() {
  const navigation = useNavigation() as unknown as StackNavigationProp<AppRoutes>;

  function push<Name extends RouteName>(name: Name, params: AppRoutes[Name]) {
    // The library wants the parameters as a list that depends on the name.
    if (navigation.isFocused()) (navigation.push as (to: Name, with_: AppRoutes[Name]) => void)(name, params);
  }

  return {
    pushNewUserProfile: (targetUserId: string) => push('PublicProfile', { targetUserId }),
    pushNewPostThread: (post: Post, isOwn?: boolean) => push('PostThread', { post, isOwn }),
    pushFollowerList: (params: AppRoutes['FollowerNetwork']) => push('FollowerNetwork', params),
  };
}
