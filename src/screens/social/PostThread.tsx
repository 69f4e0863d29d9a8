/*
 * Shows one post on top and, below it, the posts of those who earned on the same purchase. The
 * route param `post` is the page's store: answers from `getPostThread` and post events are both
 * written into it through `page.change`, and the render reads it back. On mount it puts in the
 * earners already held, then loads. Later loads through `renew` are quiet. The privacy sheet is
 * shared by the header's button and the cards, which pass it the chosen post.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { PlainPage } from '@/components/page/PlainPage';
import { reachAround, Touchable } from '@/components/primitives/Touchable';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { usePageParams } from '@/hooks/app/usePageParams';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { handlePostThreadEventStreamUpdate } from '@/hooks/social/postAppliers';
import { usePostChanges } from '@/hooks/social/socialEvents';
import { useGetPostThread } from '@/hooks/social/useGetPostThread';
import { isHidden, type Post, type RewardPost } from '@/store/records/social';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { EmptyText, HiddenNotice } from './notices';
import { PostPrivacyModal } from './PostPrivacyModal';
import { PostThreadPrimary } from './PostThreadPrimary';
import { PrivatePostCard, RewardPostCard } from './RewardPostCard';

export interface PostThreadParams {
  /** As the card had it. The page keeps here what it learns. */
  post: Post;
  /** Whether the member's own profile has it. A business's posts name nobody by whom it could be told. */
  isOwn?: boolean;
}

/** A post with all who earned on the same purchase. */
export function PostThread() {
  const { post, isOwn: isOnOwnProfile } = useRoute<'PostThread'>().params;
  const page = usePageParams<'PostThread'>();
  const ownUserId = useSelector(({ user }: RootState) => user.user.userId);
  const { getPostThread, heldEarners, loading, isKnown, hasFailed } = useGetPostThread(post.postId);
  const [chosenPost, setChosenPost] = useState<Post>();
  // Kept as the whole pair of value and setter, because `PostPrivacyModal` takes it in that form.
  // `sheet[1]` is the setter.
  const sheet = useState(false);

  // Merges over `page.now().post`, not over the `post` of this render: by the time an answer
  // arrives, an event may have changed the post, and the older copy would undo that. An undefined
  // answer spreads to nothing and leaves the post as it was.
  const join = (answer: Partial<Post> | undefined) =>
    page.change({ post: { ...page.now().post, ...answer } as Post });
  const load = async (isQuiet = false) => join(await getPostThread(isQuiet));
  const renew = () => load(true);
  // The held earners go in first so that rows can show while the load is under way. It runs once
  // per mount, with the `postId` the page opened with.
  useEffect(() => {
    const purchaserNetworkRewardPosts = heldEarners();
    if (purchaserNetworkRewardPosts) join({ purchaserNetworkRewardPosts });
    void load();
  }, []);
  // `undefined` means not known yet and `[]` means nobody. The list gets `[]` for an unknown value
  // only once `isKnown` is true. A hidden post has no earners to read.
  const earners = isHidden(post) ? [] : post.purchaserNetworkRewardPosts;
  // True only if a load failed and there is nothing to show. With three held earners a failure
  // leaves it false: the rows stay, and `useAskAgain` gets `renew` to try quietly. With none, the
  // list shows its failure instead.
  const isMissing = hasFailed && !isKnown && !earners;
  useKeepFresh(renew, isKnown);
  useAskAgain(hasFailed && !isMissing, renew);
  usePostChanges((event) => handlePostThreadEventStreamUpdate(event, page.now().post, page.change));

  const isPurchase = !isHidden(post) && post.rewardType === 'PURCHASER_REWARD';
  // The own profile vouches only for the post the page is about, hence the comparison of ids.
  // Other earners' posts in the list count as own by their author alone.
  const isOwnPost = ({ postId, author }: RewardPost) =>
    author?.userId === ownUserId || (isOnOwnProfile === true && postId === post.postId);
  const isOwn = !isHidden(post) && isOwnPost(post);
  // Both updates happen in one press and render together, so the sheet opens with the chosen post
  // already in place.
  const showPostPrivacyModal = (chosen: Post) => {
    setChosenPost(chosen);
    sheet[1](true);
  };
  // A row can be hidden even when the main post is not, so each is checked before its fields are
  // read.
  return (
    <PlainPage
      alignment="center"
      title={isPurchase ? "Who's Earning" : 'Post'}
      accessoryRight={
        isOwn ? (
          <Touchable
            accessibilityLabel="More"
            hitSlop={reachAround(22)}
            onPress={() => showPostPrivacyModal(post)}
          >
            <Icon type="Feather" name="more-horizontal" size={22} color={colors.black_300} />
          </Touchable>
        ) : undefined
      }
    >
      <PagedList
        rows={earners ?? (isKnown ? [] : undefined)}
        failed={isMissing && !loading ? 'rows' : undefined}
        keyOf={({ postId }) => postId}
        renderRow={(each) =>
          isHidden(each) ? (
            <PrivatePostCard post={each} />
          ) : (
            <RewardPostCard
              post={each}
              isOwningUser={isOwnPost(each)}
              handlePostMoreAction={showPostPrivacyModal}
            />
          )
        }
        ItemSeparatorComponent={Separator}
        showsVerticalScrollIndicator={false}
        onRefresh={() => void load()}
        empty={isPurchase ? <EmptyText text="Nobody else has earned on this yet." /> : null}
        top={
          <>
            {isHidden(post) ? (
              <HiddenNotice text="This post has been set to private." />
            ) : (
              <PostThreadPrimary post={post} isOwningUser={isOwn} />
            )}
            <View style={styles.divider}>
              <RuleDivider size="lg" />
            </View>
          </>
        }
      />
      <PostPrivacyModal post={chosenPost} visibleState={sheet} />
    </PlainPage>
  );
}

const Separator = () => <RuleDivider size="sm" />;

const styles = StyleSheet.create({ divider: { marginTop: size.fixed.small } });
