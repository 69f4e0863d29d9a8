/*
 * Shows one member's profile as a single paged list: the nav bar, the head and the "Posts" heading
 * or privacy notice form its top, and the posts are its rows. Profile takes the member from
 * useProfile and derives whether the page is private; that, isUnknown and failed decide what each
 * part shows. Taps navigate, follow at once, or open one of two sheets. Profile owns the
 * visibility of both sheets, so the nav bar and the post cards only get callbacks that open them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ButtonProps } from '@/components/buttons/Button';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { PagedList } from '@/components/lists/PagedList';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { PROFILE_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { followUser, unfollowUser } from '@/hooks/social/useFollowUser';
import { useSocialNavigation } from '@/hooks/social/useSocialNavigation';
import { NavigationService } from '@/navigation/NavigationService';
import { isHidden, type RewardPost, type SocialUser } from '@/store/records/social';
import type { RootState } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { localeNumber } from '@/utils/numbers';
import { EmptyText, HiddenNotice } from './notices';
import { PostPrivacyModal } from './PostPrivacyModal';
import { ProfileHead } from './ProfileHead';
import { RewardPostCard } from './RewardPostCard';
import { socialDate } from './socialDates';
import { shownName } from './socialNames';
import { FOLLOWER_NETWORK_TABS } from './socialTabs';
import { UnfollowUserModal } from './UnfollowUserModal';
import { useProfile } from './useProfile';

export interface PublicProfileParams {
  /** The signed-in member when it is missing. */
  targetUserId?: string;
  /** As the page has loaded it. */
  user?: SocialUser;
  /** Where the way back leads, instead of to the page before. */
  returnRoute?: ReturnRoute;
}

/** A member's page: who they are, and what they earned. For another member it starts afresh. */
export function PublicProfile() {
  const { params } = useRoute<'PublicProfile'>();
  // Another targetUserId is another key, so React mounts a new Profile, and an open sheet or a
  // chosen post is not carried over to the next member.
  return <Profile key={params?.targetUserId} />;
}

function Profile() {
  const { user, isOwningUser, refresh, failed, isUnknown, isLoadingMore, onNextPage } = useProfile();
  // The pair is kept whole because the modal takes it as visibleState: [0] says whether the sheet
  // shows, [1] sets it.
  const unfollowSheet = useState(false);
  const postSheet = useState(false);
  // Undefined until the first pick. Closing the sheet does not clear it here; the next pick
  // replaces it.
  const [chosenPost, setChosenPost] = useState<RewardPost>();

  // False while the user is still loading, so a page is not called private before that is known.
  // INVITE does not count as private: its posts are listed, and only the text for an empty list
  // differs.
  const isPrivate = !isOwningUser && user?.privacySetting === 'PRIVATE';
  // Spread into both nav bars, the one in the page and the one that comes over it, so that they
  // offer the same button.
  const navigation = { user, isOwningUser, askToUnfollow: () => unfollowSheet[1](true) };
  const changeVisibility = (post: RewardPost) => {
    setChosenPost(post);
    postSheet[1](true);
  };
  // Hidden posts are filtered out before the list gets them: three posts with one hidden make two
  // rows. rows is undefined until there are posts to filter, whereas a private or unknown profile
  // gets an empty array at once and no onNextPage. An unknown profile is explained by the empty
  // text, so failed is withheld from the list; a private one is explained by the notice in top, so
  // empty is null. The error takes the place of the head only when no user is held; otherwise the
  // head stays.
  return (
    <PageSafeArea>
      <PagedList
        rows={isPrivate || isUnknown ? [] : user?.posts?.filter((post) => !isHidden(post))}
        keyOf={({ postId }) => postId}
        renderRow={(post) =>
          isHidden(post) ? null : (
            <RewardPostCard
              post={post}
              isOwningUser={isOwningUser}
              profileOwnerUserId={user?.userId}
              handlePostMoreAction={changeVisibility}
            />
          )
        }
        ItemSeparatorComponent={Separator}
        testID="posts"
        showsVerticalScrollIndicator={false}
        failed={isUnknown ? undefined : failed}
        isLoadingMore={isLoadingMore}
        onRefresh={refresh}
        onNextPage={isPrivate || isUnknown ? undefined : onNextPage}
        empty={
          isPrivate ? null : <EmptyText text={isUnknown ? 'There is no such profile.' : noPosts(user)} />
        }
        header={<PublicProfileNavigation {...navigation} title={user?.displayName} />}
        showHeaderAfter={56}
        top={
          <>
            <PublicProfileNavigation {...navigation} />
            {failed === 'rows' && !user ? (
              <View style={styles.failure}>
                <Loader loading={false} hasError />
              </View>
            ) : (
              <PublicProfileInfoSection
                userInView={user}
                isOwningUser={isOwningUser}
                isPrivateProfile={isPrivate}
              />
            )}
            <RuleDivider size="lg" />
            {isPrivate ? (
              <PrivateProfileNotice user={user} />
            ) : isUnknown ? null : (
              <Text accessibilityRole="header" style={styles.heading}>
                Posts
              </Text>
            )}
          </>
        }
      />
      <UnfollowUserModal
        visibleState={unfollowSheet}
        username={user?.username}
        unfollow={() => user && void unfollowUser(user)}
      />
      <PostPrivacyModal post={chosenPost} visibleState={postSheet} />
    </PageSafeArea>
  );
}

/**
 * The list can be empty although posts is not: with two posts, both hidden, length is 2 and the
 * text says that there are none to see. INVITE gets the same words even without posts, so the page
 * does not claim that the member has none.
 */
const noPosts = (user?: SocialUser) =>
  user?.posts?.length || user?.privacySetting === 'INVITE' ? 'There are no posts to see.' : 'No posts yet.';

const Separator = () => <RuleDivider size="sm" />;

interface NavigationProps {
  /**
   * Given only to the bar that shows after scrolling; at the top of the page the name stands in
   * the head just below.
   */
  title?: string;
  user?: SocialUser;
  isOwningUser: boolean;
  askToUnfollow: () => void;
}

/** Once at the top of the page, and once more over it when it has scrolled. */
function PublicProfileNavigation({ title, user, isOwningUser, askToUnfollow }: NavigationProps) {
  const navigation = useNavigation();
  const { params } = useRoute<'PublicProfile'>();
  const returnRoute = params?.returnRoute;

  // Called only once there is a user, so the bar has no button before that. Unfollow merely opens
  // the sheet that asks, while Follow acts straight away.
  function actionFor(shown: SocialUser): ButtonProps {
    if (isOwningUser) {
      return { title: 'Edit profile', onPress: () => navigation.navigate('EditProfile') };
    }
    return shown.isUserFollowedByAuth
      ? { title: 'Unfollow', theme: 'black_500', onPress: askToUnfollow }
      : { title: 'Follow', theme: 'blue', onPress: () => void followUser(shown) };
  }
  return (
    <NavBarTop
      alignment="center"
      title={title}
      titleStyle={styles.title}
      buttonAction={user && actionFor(user)}
      goBackAction={
        returnRoute &&
        (() => {
          // Leaves this page first, so that going back from the return route does not lead here
          // again.
          navigation.goBack();
          void NavigationService.navigate(returnRoute.route, returnRoute.params);
        })
      }
    />
  );
}

interface InfoSectionProps {
  userInView?: SocialUser;
  isOwningUser: boolean;
  isPrivateProfile: boolean;
}

function PublicProfileInfoSection({ userInView, isOwningUser, isPrivateProfile }: InfoSectionProps) {
  const navigation = useNavigation();
  // targetUserId goes on to the follower list as it came, so it stays undefined where the route
  // named nobody.
  const { params } = useRoute<'PublicProfile'>();
  const { pushNewUserProfile, pushFollowerList } = useSocialNavigation();
  // Used on the member's own page only, where the id then need not wait for userInView.
  const account = useSelector(({ user }: RootState) => user.user.selectedAccount);
  const { bio, referrer, createdAt } = userInView ?? {};
  // The row needs createdAt as well, since its title is the date of joining. The spread below
  // keeps the inviter's id, name and picture for the avatar.
  const inviter = referrer?.inviter;
  const editBio = () => navigation.navigate('EditBio');
  // The counts follow the order of FOLLOWER_NETWORK_TABS, and each opens the list at its own tab.
  // On a private profile the numbers still show but lead nowhere.
  return (
    <ProfileHead
      userId={isOwningUser ? account?.accountId : userInView?.userId}
      displayName={isOwningUser ? shownName(userInView, account) : userInView?.displayName}
      avatarUrl={userInView?.avatarUrl}
      username={userInView?.username}
      bio={bio}
      bioInvitation={isOwningUser ? '+ Add Bio' : undefined}
      onBioPress={isOwningUser ? editBio : undefined}
      inviter={
        inviter && createdAt
          ? {
              ...inviter,
              title: `Joined ${socialDate(createdAt, (date) => formatDate(date, 'MMM D, Y'))}`,
              subtitle: `Invited by ${inviter.displayName}`,
              // A business has no profile.
              onPress: inviter.userId ? () => pushNewUserProfile(inviter.userId) : undefined,
            }
          : undefined
      }
      counts={FOLLOWER_NETWORK_TABS.map(({ type, dataKey, profileTab }) => ({
        value: countText(userInView?.[dataKey]),
        label: profileTab,
        onPress:
          userInView && !isPrivateProfile
            ? () => pushFollowerList({ targetUserId: params?.targetUserId, tab: type, user: userInView })
            : undefined,
      }))}
    />
  );
}

/**
 * Zero is a known count and is formatted. Only undefined is passed on, which ProfileHead draws as
 * not known yet.
 */
const countText = (count?: number) => (count === undefined ? undefined : localeNumber(count));

function PrivateProfileNotice({ user }: { user?: SocialUser }) {
  // The title is put in lower case because it ends a sentence. PRIVATE fills in where user is
  // missing, which the type allows.
  const setting = PROFILE_PRIVACY_SETTING[user?.privacySetting ?? 'PRIVATE'].title.toLowerCase();
  return (
    <HiddenNotice
      text={`${user?.username ? `@${user.username}` : 'This member'} has set their profile to ${setting}.`}
    />
  );
}

const styles = StyleSheet.create({
  title: { maxWidth: 140 },
  failure: { ...layout.center, padding: size.fixed.large },
  heading: { ...typo.h7, padding: size.fixed.regular, paddingBottom: 0 },
});
