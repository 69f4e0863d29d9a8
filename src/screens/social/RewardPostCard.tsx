import { PURCHASE_PRIVACY_SETTING } from '@/components/social/privacySettings';
import { useByClock } from '@/hooks/app/useByClock';
import { likePost, undoLikePost } from '@/hooks/social/usePostActions';
import { useSocialNavigation } from '@/hooks/social/useSocialNavigation';
import type { PrivatePost, RewardPost } from '@/store/records/social';
import { formatMomentDate } from '@/utils/dates';
import { PostCard } from './PostCard';
import { hiddenPurchaseTexts, postColours, purchaseTexts } from './postTexts';
import { socialDate } from './socialDates';

export interface RewardPostCardProps {
  post: RewardPost;
  /** Whether it is the signed-in member's own. */
  isOwningUser: boolean;
  handlePostMoreAction: (post: RewardPost) => void;
  /** On the profile of this member the picture of theirs leads nowhere. */
  profileOwnerUserId?: string;
}

/** What a member earned, in a list. A tap opens its thread. */
export function RewardPostCard({
  post,
  isOwningUser,
  handlePostMoreAction,
  profileOwnerUserId,
}: RewardPostCardProps) {
  const { pushNewPostThread, pushNewUserProfile } = useSocialNavigation();
  const { postId, author, isPostLikedByAuth } = post;
  const userId = author?.userId;
  const isPurchase = post.rewardType === 'PURCHASER_REWARD';
  const showMore = isOwningUser ? () => handlePostMoreAction(post) : undefined;
  return (
    <PostCard
      author={author ?? {}}
      age={useByClock(() => socialDate(post.createdAt, formatMomentDate))}
      tip={isOwningUser ? PURCHASE_PRIVACY_SETTING[post.privacySetting]?.tip : undefined}
      purchase={purchaseTexts(post, postColours.card)}
      merchantLogo={isPurchase ? post.purchase?.merchant?.logoUrl : undefined}
      earnersCount={isPurchase ? post.purchaserNetworkRewardCount : undefined}
      likesCount={post.likesCount}
      isLiked={isPostLikedByAuth}
      onPress={() => pushNewPostThread(post, isOwningUser)}
      onLongPress={showMore}
      onAuthorPress={
        // A business has no profile.
        !userId || userId === profileOwnerUserId ? undefined : () => pushNewUserProfile(userId)
      }
      onMorePress={showMore}
      onLikePress={() => (isPostLikedByAuth ? undoLikePost(postId) : likePost(postId))}
    />
  );
}

/** In the place of a post that the viewer may not see: it opens nothing and names nobody. */
export const PrivatePostCard = ({ post }: { post: PrivatePost }) => (
  <PostCard
    age={useByClock(() => socialDate(post.createdAt, formatMomentDate))}
    tip="This post has been set to private."
    purchase={hiddenPurchaseTexts(post)}
  />
);
