/*
 * Shows purchases and the network rewards on them as posts, and lets members like them or change
 * the privacy of their own. maySeePost decides whether a viewer gets the Post itself or a
 * HiddenPost, and how much the hidden one gives away depends on where it is shown: in a thread, on
 * a profile or alone. __resolveType then picks the GraphQL type, so RewardPost resolvers get full
 * posts and PrivatePost resolvers get hidden ones. Likes are kept in world.likes, as a set of user
 * ids for each post.
 */
import { refuse } from '../refusal.ts';
import { accountOf, avatarUrl } from '../world/accounts.ts';
import { dollarsOf } from '../world/balances.ts';
import { seedId } from '../world/ids.ts';
import type { Member } from '../world/members.ts';
import { findMerchant, logoUrl } from '../world/merchants.ts';
import {
  buyerFor,
  earningsFrom,
  findPost,
  hidePost,
  maySeePost,
  ownPost,
  type Post,
  postedAt,
  privacyOf,
  signatureOf,
} from '../world/posts.ts';
import { virtualCardOf } from '../world/virtualCards.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

/** What a viewer may know of a post that its author hides. */
interface HiddenPost {
  /**
   * The mere presence of this key tells the two kinds apart in __resolveType, so a full Post must
   * not have it.
   */
  hidden: true;
  /**
   * On a profile this is an id derived from the real one, not the real one itself.
   */
  postId: string;
  at: string;
  /** Only where the purchase is known anyway: among those who earned on it. */
  of?: Post;
}

/** In a thread everybody knows the purchase: who else earned on it stays without a name. */
export const inThread = (post: Post, { world, member }: GraphqlContext): Post | HiddenPost =>
  maySeePost(world, member, post)
    ? post
    : { hidden: true, postId: post.postId, at: postedAt(post), of: post };

/** On a profile its author is known, so nothing may tell which purchase it was. */
export const onProfile = (post: Post, { world, member }: GraphqlContext): Post | HiddenPost =>
  maySeePost(world, member, post)
    ? post
    : { hidden: true, postId: seedId(`place of ${post.postId}`), at: postedAt(post) };

/** Whoever asks for a single post may have seen whose it was before it was hidden. */
const onItsOwn = (post: Post, { world, member }: GraphqlContext): Post | HiddenPost =>
  maySeePost(world, member, post) ? post : { hidden: true, postId: post.postId, at: postedAt(post) };

function like(postId: string, isLiked: boolean, context: GraphqlContext) {
  const { world, member } = context;
  const post = findPost(world, postId);
  // A post that is hidden from the member is refused just as one that does not exist, so the
  // answer does not tell which it was.
  if (!post || !maySeePost(world, member, post)) throw refuse('ARG-0001');
  // A set holds a user once, so liking twice counts once, and taking back a like that was not
  // given changes nothing.
  const likes = world.likes.get(postId) ?? new Set<string>();
  if (isLiked) likes.add(member.userId);
  else likes.delete(member.userId);
  world.likes.set(postId, likes);
  return { success: true, post };
}

/** A card that pays anywhere was bought from its issuer: the shop is the one that charged it. */
const merchantOf = ({ postId, purchase }: Post, { world, host }: GraphqlContext) => {
  // Comes first, so that a post listed here shows no shop even if one could be found.
  if (world.postsWithoutShop.has(postId)) return null;
  const charged = virtualCardOf(world, purchase.purchaseId)?.payments[0];
  // The shop of the purchase goes first, and the one from the card's first payment is tried only
  // if that finds nothing. Without either, the merchant stays empty.
  const merchant = findMerchant(purchase.merchantId) ?? findMerchant(charged?.merchantId);
  return merchant && { name: merchant.name, logoUrl: logoUrl(host, merchant) };
};

export const posts: Resolvers = {
  Query: {
    getPostPrivacySetting: (_, named, { world, member }) => privacyOf(ownPost(world, member, named)),
    postByPostId: (_, { postId }, context) => {
      const post = findPost(context.world, postId);
      return post ? onItsOwn(post, context) : null;
    },
  },
  Mutation: {
    updatePostByPostId: (_, { updatePostInput }, { world, member }) => {
      const post = ownPost(world, member, updatePostInput);
      // Without a setting the post is returned unchanged and still counts as a success.
      if (updatePostInput.privacySetting) hidePost(post, updatePostInput.privacySetting);
      return { success: true, post };
    },
    likePostByPostId: (_, { postId }, context) => like(postId, true, context),
    unlikePostByPostId: (_, { postId }, context) => like(postId, false, context),
  },
  Post: {
    __resolveType: (post: Post | HiddenPost) => ('hidden' in post ? 'PrivatePost' : 'RewardPost'),
  },
  RewardPost: {
    author: signatureOf,
    privacySetting: privacyOf,
    createdAt: (post: Post) => ({ formatted: postedAt(post) }),
    isPostLikedByAuth: ({ postId }: Post, _, { world, member }) =>
      world.likes.get(postId)?.has(member.userId) ?? false,
    likesCount: ({ postId }: Post, _, { world }) => world.likes.get(postId)?.size ?? 0,
    purchaserNetworkRewardCount: (post: Post, _, { world }) => earningsFrom(world, post).length,
    // A post with a cashback shows what was earned on somebody's purchase, one without it the
    // buyer's own reward.
    rewardAmount: ({ purchase, cashback }: Post) => dollarsOf(cashback?.cents ?? purchase.rewardCents),
    rewardType: ({ cashback }: Post) => (cashback ? 'NETWORK_REWARD' : 'PURCHASER_REWARD'),
    usedVoucher: ({ purchase }: Post) => purchase.isBoosted === true,
    hasInviteReward: ({ cashback }: Post) => cashback?.type === 'INVITER',
    networkRewardCount: ({ cashback }: Post) => (cashback ? 1 : 0),
    purchase: (post: Post, _, context) => ({
      purchaser: buyerFor(context.world, context.member, post) ?? nobody,
      merchant: merchantOf(post, context),
    }),
    // The post itself is among the earnings when it is one, so it is taken out. The rest go
    // through inThread, which hides the author but keeps the purchase.
    purchaserNetworkRewardPosts: (post: Post, _, context) =>
      earningsFrom(context.world, post)
        .filter(({ postId }) => postId !== post.postId)
        .map((each) => inThread(each, context)),
  },
  PrivatePost: {
    privacySetting: () => 'PRIVATE',
    createdAt: ({ at }: HiddenPost) => ({ formatted: at }),
    // nobody is declared further down, which works because it is read only when a query runs,
    // after the module has loaded.
    author: () => nobody,
    // Only a hidden post from a thread has an of, and only a cashback counts: on a profile, alone,
    // or for a buyer's own reward the amount is 0.
    rewardAmount: ({ of }: HiddenPost) => dollarsOf(of?.cashback?.cents ?? 0),
    networkRewardCount: ({ of }: HiddenPost) => (of?.cashback ? 1 : 0),
    // Without an of both the buyer and the shop stay unknown; with one, buyerFor still decides
    // whether the buyer may be named.
    purchase: ({ of }: HiddenPost, _, context) => ({
      purchaser: (of && buyerFor(context.world, context.member, of)) ?? nobody,
      merchant: of && merchantOf(of, context),
    }),
  },
};

/** Stands where somebody must not be named. */
const nobody = { userId: '', userName: 'private', firstName: 'private', lastName: null } as Member;

/**
 * The picture belongs to the account, so a user without an account id, such as nobody, has none.
 */
export const pictureOf = (user: Member, { world, host }: GraphqlContext): string | null =>
  user.accountId ? avatarUrl(host, accountOf(world, user.accountId)) : null;
